import { calculateAge } from '../../form-model/dates.ts';
import { all, any, type Condition, has, is, isEmptyList } from '../conditions.ts';
import { cascade, date, entries, file, onlyWhen, select, text, YES_NO } from '../fields.ts';
import { idsFor } from '../ids.ts';
import { lookup } from '../lookup.ts';
import { births, numberHint } from '../registries.ts';
import { eachEntry, given, needs, wrong } from '../rules.ts';
import type { Block } from './block.ts';

export const childIds = idsFor([
  ...(['adoptedOrBorn', 'mode', 'certificateNumber', 'button'] as const),
  ...(['foundName', 'foundMother', 'foundFather', 'foundGender', 'foundBirthDate', 'foundAge', 'foundPlace'] as const),
  ...(['source', 'adoptionNumber', 'name', 'gender', 'birthDate', 'age', 'birthPlace'] as const),
  ...(['birthCertificate', 'adoptionCertificate'] as const),
]);
type ChildIds = ReturnType<typeof childIds>;

/**
 * An adopted child, or a born one with its birth record or with details by hand; asked about when `isAsked` holds.
 * Of an adopted child the number of its certificate is missed before its details, or after them if `numberLast`.
 */
function child(ids: ChildIds, isAsked: Condition, numberLast = false): Block {
  const isBorn = is(ids.adoptedOrBorn, 'born');
  const isAdopted = is(ids.adoptedOrBorn, 'adopted');
  const byNumber = all(isBorn, is(ids.mode, 'by-providing-birth-certificate-number'));
  const byHand = all(isBorn, is(ids.mode, 'by-providing-all-details'));
  const hasSource = all(isAdopted, has(ids.source));
  const isDescribed = any(byHand, hasSource);
  const found = { when: byNumber, colSpan: 6 } as const;
  const withoutHint = { ...found, placeholder: undefined };
  const details = needs({
    [ids.name]: 'Name of the child is required',
    [ids.gender]: 'Gender is required',
    [ids.birthDate]: 'Date of birth is required',
    [ids.age]: 'Age is required',
  });
  const adoptionNumber = given(
    is(ids.source, 'adopt-through-cara'),
    needs({ [ids.adoptionNumber]: 'Adoption certificate number is required' }),
  );
  return {
    fields: cascade(
      [ids.adoptedOrBorn, ids.mode, ids.source],
      [
        select(
          ids.adoptedOrBorn,
          'Whether the child is adopted or born?',
          { adopted: 'Adopted', born: 'Born' },
          { when: isAsked },
        ),
        select(
          ids.mode,
          'Select the mode to provide Born Child Details',
          {
            'by-providing-birth-certificate-number': 'By Providing Birth Certificate Number',
            'by-providing-all-details': 'By Providing all Details',
          },
          { when: isBorn },
        ),
        ...lookup({
          number: text(ids.certificateNumber, 'Birth Certificate Number', {
            placeholder: numberHint('Birth'),
            when: byNumber,
          }),
          button: ids.button,
          registry: births,
          results: {
            coupleChildBeforeChildName: text(ids.foundName, 'Name of the Child', found),
            coupleChildBeforeMotherName: text(ids.foundMother, "Mother's Name", found),
            coupleChildBeforeFatherName: text(ids.foundFather, "Father's Name", found),
            coupleChildBeforeChildGender: text(ids.foundGender, 'Gender', found),
            coupleChildBeforeChildBirthDate: text(ids.foundBirthDate, 'Date of Birth', withoutHint),
            age: text(ids.foundAge, 'Age', withoutHint),
            coupleChildBeforeChildBirthPlace: text(ids.foundPlace, 'Place of Birth', found),
          },
        }),
        select(
          ids.source,
          'From where did the adoption of the child take place?',
          { 'adopt-through-cara': 'CARA', 'adopt-through-other-source': 'Other' },
          { when: isAdopted },
        ),
        text(ids.adoptionNumber, 'Adoption Certificate Number', { when: hasSource }),
        text(ids.name, 'Name of the child', { when: isDescribed, colSpan: 6 }),
        select(
          ids.gender,
          'Gender',
          { female: 'Female', male: 'Male', other: 'Other' },
          { when: isDescribed, colSpan: 6 },
        ),
        date(ids.birthDate, 'Date of Birth', {
          when: isDescribed,
          colSpan: 6,
          onChange: (editor) => editor.set(ids.age, calculateAge(editor.here[ids.birthDate]).month()),
        }),
        text(ids.age, 'Age', { when: isDescribed, colSpan: 6, disabled: true }),
        text(ids.birthPlace, 'Place of Birth', { when: byHand }),
        file(ids.birthCertificate, 'Upload Birth Certificate/Class 10th Certificate or Marksheet', { when: byHand }),
        file(ids.adoptionCertificate, 'Upload Adoption Certificate/Class 10th Certificate or Marksheet', {
          when: hasSource,
        }),
      ],
    ),
    rules: [
      given(isAsked, needs({ [ids.adoptedOrBorn]: 'Whether the child is adopted or born is required' })),
      given(isBorn, needs({ [ids.mode]: 'Select the mode to provide Born Child Details is required' })),
      given(byNumber, needs({ [ids.certificateNumber]: 'Birth Certificate Number is required' })),
      given(
        byHand,
        details,
        needs({
          [ids.birthPlace]: 'Place of birth is required',
          [ids.birthCertificate]: 'Birth Certificate is required',
        }),
      ),
      given(isAdopted, needs({ [ids.source]: 'From where did the adoption of the child take place is required' })),
      given(
        hasSource,
        ...(numberLast ? [details, adoptionNumber] : [adoptionNumber, details]),
        needs({ [ids.adoptionCertificate]: 'Adoption Certificate is required' }),
      ),
    ],
  };
}

interface ChildrenOfMarriage {
  haveAny: string;
  list: string;
  kind: string;
  /** Whose child it is, if it was there before the marriage. */
  owner: string;
  before: ChildIds;
  between: ChildIds;
}

/** The couple's children: those from before the marriage, and those from between it and its memorandum. */
export function childrenOfMarriage(ids: ChildrenOfMarriage): Block {
  const haveAny = is(ids.haveAny, 'yes');
  const isBefore = is(ids.kind, 'yes-born-before-marriage');
  const isBetween = is(ids.kind, 'yes-born-between-marriage-and-memorandum');
  const before = child(ids.before, has(ids.owner), true);
  const between = child(ids.between, isBetween);

  const fields = [
    select(
      ids.kind,
      'Provide the details of child/children',
      {
        'yes-born-before-marriage': 'Before this marriage',
        'yes-born-between-marriage-and-memorandum':
          'Between the date of marriage and the date of submission of memorandum',
      },
      { allowClear: true },
    ),
    ...onlyWhen(
      isBefore,
      cascade(
        [ids.owner],
        [
          select(ids.owner, 'Whom does the child belong?', { wife: 'Wife', husband: 'Husband', both: 'Both' }),
          ...before.fields,
        ],
      ),
    ),
    ...onlyWhen(isBetween, between.fields),
  ];

  return {
    fields: [
      select(ids.haveAny, 'Does both or either of the parties to marriages have child/children?', YES_NO),
      entries(ids.list, 'Add the details', cascade([ids.kind], fields), { when: haveAny }),
    ],
    rules: [
      needs({ [ids.haveAny]: 'Does both or either of the parties to marriages have child/children is required' }),
      given(
        haveAny,
        wrong(ids.list, 'At least one entry is required', isEmptyList(ids.list)),
        eachEntry(
          ids.list,
          given(isBefore, needs({ [ids.owner]: 'Whom does the child belong is required' }), ...before.rules),
          given(isBetween, ...between.rules),
        ),
      ),
    ],
  };
}
