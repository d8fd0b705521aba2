/*
 * Builds the questions about a couple's children as a list, each entry of which describes one
 * child born or adopted before the marriage, or between it and its memorandum. The same builder
 * makes the child's fields for both periods, from two sets of ids. Conditions on earlier answers
 * decide which fields show, and the ranges given to clearsDownTo tie each choice to the fields
 * below it, so the order of the arrays matters. A separate handler counts the ages of a whole list
 * anew.
 */
import { calculateAge } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';
import { all, any, chosenIn, has, is } from '../conditions.ts';
import { date, entries, type Field, file, select, text, YES_NO } from '../fields.ts';
import { countsAge, type Handler } from '../handlers.ts';
import { lookup } from '../lookup.ts';
import { births, numberHint } from '../registries.ts';
import { amend, clearsDownTo, onlyWhen } from '../revise.ts';

/**
 * Every id must be given, as a Record over these keys allows no gaps. Two sets that stand in the
 * same list entry need different ids, because an entry keeps its answers by id and equal ones
 * would share an answer.
 */
export type ChildIds = Record<
  | ('adoptedOrBorn' | 'mode' | 'certificateNumber' | 'button' | 'foundName' | 'foundMother')
  | ('foundFather' | 'foundGender' | 'foundBirthDate' | 'foundAge' | 'foundPlace' | 'source')
  | ('adoptionNumber' | 'name' | 'gender' | 'birthDate' | 'age' | 'birthPlace' | 'birthCertificate')
  | 'adoptionCertificate',
  string
>;

/** An adopted child, or a born one with its birth record or with details by hand. */
export function child(ids: ChildIds): Field[] {
  const isBorn = is(ids.adoptedOrBorn, 'born');
  const isAdopted = is(ids.adoptedOrBorn, 'adopted');
  // The mode is asked only of a born child, so both conditions on it include isBorn.
  const byNumber = all(isBorn, is(ids.mode, 'by-providing-birth-certificate-number'));
  const byHand = all(isBorn, is(ids.mode, 'by-providing-all-details'));
  const hasSource = all(isAdopted, has(ids.source));
  // Name, gender, birth date and age are the same fields for a born child described by hand and an
  // adopted one whose source is told. Birth place and birth certificate stay with byHand, the
  // adoption papers with hasSource.
  const isDescribed = any(byHand, hasSource);
  // Goes unchanged to all seven results of the look-up, which therefore have no message for a
  // missing answer.
  const found = { when: byNumber, colSpan: 6 } as const;
  // Is spread into each field instead, since each adds a message of its own.
  const described = { when: isDescribed, colSpan: 6 } as const;
  // All three choices below name the adoption certificate as the end of their range, because it is
  // the last field. A field added after it needs these ends moved along.
  return clearsDownTo(
    [
      select(
        ids.adoptedOrBorn,
        'Whether the child is adopted or born?',
        { adopted: 'Adopted', born: 'Born' },
        { needed: 'Whether the child is adopted or born is required' },
      ),
      select(
        ids.mode,
        'Select the mode to provide Born Child Details',
        {
          'by-providing-birth-certificate-number': 'By Providing Birth Certificate Number',
          'by-providing-all-details': 'By Providing all Details',
        },
        { when: isBorn, needed: 'Select the mode to provide Born Child Details is required' },
      ),
      ...lookup({
        numbers: [
          text(ids.certificateNumber, 'Birth Certificate Number', {
            placeholder: numberHint('Birth'),
            when: byNumber,
            needed: 'Birth Certificate Number is required',
          }),
        ],
        buttons: [{ id: ids.button, registry: births }],
        results: {
          coupleChildBeforeChildName: text(ids.foundName, 'Name of the Child', found),
          coupleChildBeforeMotherName: text(ids.foundMother, "Mother's Name", found),
          coupleChildBeforeFatherName: text(ids.foundFather, "Father's Name", found),
          coupleChildBeforeChildGender: text(ids.foundGender, 'Gender', found),
          coupleChildBeforeChildBirthDate: text(ids.foundBirthDate, 'Date of Birth', found),
          age: text(ids.foundAge, 'Age', found),
          coupleChildBeforeChildBirthPlace: text(ids.foundPlace, 'Place of Birth', found),
        },
      }),
      select(
        ids.source,
        'From where did the adoption of the child take place?',
        { 'adopt-through-cara': 'CARA', 'adopt-through-other-source': 'Other' },
        { when: isAdopted, needed: 'From where did the adoption of the child take place is required' },
      ),
      text(ids.adoptionNumber, 'Adoption Certificate Number', {
        when: hasSource,
        needed: 'Adoption Certificate Number is required',
        neededWhen: is(ids.source, 'adopt-through-cara'),
      }),
      text(ids.name, 'Name of the child', { ...described, needed: 'Name of the child is required' }),
      select(
        ids.gender,
        'Gender',
        { female: 'Female', male: 'Male', other: 'Other' },
        { ...described, needed: 'Gender is required' },
      ),
      date(ids.birthDate, 'Date of Birth', {
        ...described,
        needed: 'Date of birth is required',
        onChange: countsAge(ids.birthDate, ids.age, ({ month }) => month()),
      }),
      text(ids.age, 'Age', { ...described, disabled: true, needed: 'Age is required' }),
      text(ids.birthPlace, 'Place of Birth', { when: byHand, needed: 'Place of birth is required' }),
      file(ids.birthCertificate, 'Upload Birth Certificate/Class 10th Certificate or Marksheet', {
        when: byHand,
        needed: 'Birth Certificate is required',
      }),
      file(ids.adoptionCertificate, 'Upload Adoption Certificate/Class 10th Certificate or Marksheet', {
        when: hasSource,
        needed: 'Adoption Certificate is required',
      }),
    ],
    {
      [ids.adoptedOrBorn]: ids.adoptionCertificate,
      [ids.mode]: ids.adoptionCertificate,
      [ids.source]: ids.adoptionCertificate,
    },
  );
}

/** Counts the ages of all children in the list anew, each from its own date. */
export const countsAges =
  (list: string, { birthDate, age }: Pick<ChildIds, 'birthDate' | 'age'>): Handler =>
  ({ form, operations }) => {
    // The list must hold an array by now, as a missing one has no entries() to call. The index is
    // the child's place in it and becomes part of the path.
    for (const [index, child] of (form[list] as FormValues[]).entries()) {
      // For a list "children" and an age id "age", the second child's age goes to
      // "children.1.age". It is taken from month(), as in the handler on the birth date, so both
      // ways of counting agree.
      operations.setField(`${list}.${index}.${age}`, calculateAge(child[birthDate]).month());
    }
  };

/**
 * The ids of the whole block. Only haveAny and list stand on the page itself; the others belong to
 * the fields inside each entry.
 */
export interface ChildrenOfMarriage {
  haveAny: string;
  list: string;
  kind: string;
  /** Whose child it is, if it was there before the marriage. */
  owner: string;
  /**
   * Both sets are built into every entry, and the kind chosen there decides which of them is
   * asked.
   */
  before: ChildIds;
  between: ChildIds;
}

/** The couple's children: those from before the marriage, and those from between it and its memorandum. */
export function childrenOfMarriage(ids: ChildrenOfMarriage): Field[] {
  // Kept in a constant because it is needed twice: as the first field of an entry, and as the
  // source of the two conditions below.
  const kind = select(
    ids.kind,
    'Provide the details of child/children',
    {
      'yes-born-before-marriage': 'Before this marriage',
      'yes-born-between-marriage-and-memorandum':
        'Between the date of marriage and the date of submission of memorandum',
    },
    { allowClear: true },
  );
  // The conditions are taken by position: the first belongs to "Before this marriage", the second
  // to the option after it. Whoever reorders the options must reorder these names too.
  const [isBefore, isBetween] = chosenIn(kind);
  // The owner is asked first, and amend makes the first question about the child wait for that
  // answer. The questions after it depend on it in turn, so they wait as well. The range of the
  // owner ends at the last field of this set.
  const before = clearsDownTo(
    [
      select(
        ids.owner,
        'Whom does the child belong?',
        { wife: 'Wife', husband: 'Husband', both: 'Both' },
        { needed: 'Whom does the child belong is required' },
      ),
      ...amend(child(ids.before), ids.before, { adoptedOrBorn: { when: has(ids.owner) } }),
    ],
    { [ids.owner]: ids.before.adoptionCertificate },
  );
  // The later set comes last, so its adoption certificate closes the entry. The range of the kind
  // ends there and thereby spans the owner and both sets, whichever way the choice changes.
  const fields = [kind, ...onlyWhen(isBefore, before), ...onlyWhen(isBetween, child(ids.between))];
  return [
    select(ids.haveAny, 'Does both or either of the parties to marriages have child/children?', YES_NO, {
      needed: 'Does both or either of the parties to marriages have child/children is required',
    }),
    entries(ids.list, 'Add the details', clearsDownTo(fields, { [ids.kind]: ids.between.adoptionCertificate }), {
      when: is(ids.haveAny, 'yes'),
      needed: 'At least one entry is required',
    }),
  ];
}
