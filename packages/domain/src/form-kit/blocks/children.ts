/*
 * Builds the form fields for a couple's children. `childrenOfMarriage` asks whether there are any
 * and opens a list, where the kind of an entry shows one of two sets of fields, each made by
 * `child` from its own ids. Within a set a child is either born, with a birth record or details by
 * hand, or adopted, with details once a source is chosen. The plain fields are made first; the
 * calls wrapped around them then add conditions and clearing, and rely on the order of the fields.
 */
import { calculateAge } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';
import { all, any, chosenIn, has, is, not } from '../conditions.ts';
import { date, entries, type Field, file, select, text, YES_NO } from '../fields.ts';
import type { Handler } from '../handlers.ts';
import { lookup } from '../lookup.ts';
import { births, numberHint } from '../registries.ts';
import { alike, amend, clearsDownTo, idsIn, moved, onlyWhen } from '../revise.ts';

/**
 * Two sets of these ids stand in the same entry, so an id used in both would make two fields share
 * one answer.
 */
export type ChildIds = Record<
  | ('adoptedOrBorn' | 'mode' | 'certificateNumber' | 'button' | 'foundName' | 'foundMother')
  | ('foundFather' | 'foundGender' | 'foundBirthDate' | 'foundAge' | 'foundPlace' | 'source')
  | ('adoptionNumber' | 'name' | 'gender' | 'birthDate' | 'age' | 'birthPlace' | 'birthCertificate')
  | 'adoptionCertificate',
  string
>;

/** Counts the ages of all children in the list anew, each from its own date. */
const countsAges =
  (list: string, { birthDate, age }: Pick<ChildIds, 'birthDate' | 'age'>): Handler =>
  ({ form, operations }) => {
    // The handler gets the whole form, not just the entry that changed, so it writes to each entry
    // by its index: the second child's age goes to the path that starts with the list's id and
    // `.1.`. An entry without answers passes on an undefined date.
    (form[list] as FormValues[]).forEach((child, index) => {
      operations.setField(`${list}.${index}.${age}`, calculateAge(child?.[birthDate]).month());
    });
  };

/**
 * An adopted child, or a born one with its birth record or with details by hand, for an entry of the list. The births of
 * all its children can be looked up `together`, by one press.
 */
export function child(ids: ChildIds, list: string, together = false): Field[] {
  const isBorn = is(ids.adoptedOrBorn, 'born');
  const isAdopted = is(ids.adoptedOrBorn, 'adopted');
  // Looks at the mode alone. It relies on the mode being cleared when the first answer changes: a
  // mode left over from a born child would show an adopted child's details before the source is
  // chosen.
  const isByHand = is(ids.mode, 'by-providing-all-details');
  const isBornNumbered = all(isBorn, is(ids.mode, 'by-providing-birth-certificate-number'));
  const isBornByHand = all(isBorn, isByHand);
  // False for an adopted child until a source is chosen, which holds back the adoption number and
  // the upload.
  const hasSource = all(isAdopted, has(ids.source));
  const isThroughCara = is(ids.source, 'adopt-through-cara');
  // Nobody is asked for them: the number says enough, also where the register doesn't answer.
  const found = { when: isBornNumbered, colSpan: 6 } as const;
  // Details are shared by both kinds of child. Born and by hand: shown and demanded. Adopted with
  // a source: the same. Born with a certificate number: neither part of `any` holds, so they stay
  // hidden and the found fields stand in for them.
  const described = {
    when: all(has(ids.adoptedOrBorn), any(isByHand, has(ids.source))),
    neededWhen: any(isBornByHand, hasSource),
    colSpan: 6,
  } as const;
  // The order counts, as the clearing below works on ranges of this list: a field moved behind the
  // birth certificate would no longer be cleared by the mode.
  const fields = [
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
          when: isBornNumbered,
          needed: 'Birth Certificate Number is required',
        }),
      ],
      buttons: [{ id: ids.button, registry: births, list: together ? list : undefined }],
      results: {
        coupleChildBeforeChildName: text(ids.foundName, 'Name of the Child', found),
        coupleChildBeforeMotherName: text(ids.foundMother, "Mother's Name", found),
        coupleChildBeforeFatherName: text(ids.foundFather, "Father's Name", found),
        coupleChildBeforeChildGender: text(ids.foundGender, 'Gender', found),
        coupleChildBeforeChildBirthDate: text(ids.foundBirthDate, 'Date of Birth', { ...found, age: ids.foundAge }),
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
      // Who adopts in another way may have a certificate without a number.
      optional: not(isThroughCara),
      needed: 'Adoption Certificate Number is required',
      neededWhen: all(isAdopted, isThroughCara),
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
      age: ids.age,
      onChange: countsAges(list, ids),
    }),
    text(ids.age, 'Age', { ...described, disabled: true, needed: 'Age is required' }),
    text(ids.birthPlace, 'Place of Birth', { when: isBornByHand, needed: 'Place of birth is required' }),
    file(ids.birthCertificate, 'Upload Birth Certificate/Class 10th Certificate or Marksheet', {
      when: isBornByHand,
      needed: 'Birth Certificate is required',
    }),
    file(ids.adoptionCertificate, 'Upload Adoption Certificate/Class 10th Certificate or Marksheet', {
      when: hasSource,
      needed: 'Adoption Certificate is required',
    }),
  ];
  const last = ids.adoptionCertificate;
  // Switching between adopted and born empties everything after that question, whichever branch
  // was filled in.
  const ofBorn = clearsDownTo(fields, { [ids.adoptedOrBorn]: last });
  // The birth certificate lies within this range but belongs to a born child, so the source leaves
  // it alone.
  const ofAdopted = clearsDownTo(ofBorn, { [ids.source]: last }, [ids.birthCertificate]);
  // The range from the mode to the birth certificate runs across the source and adoption number,
  // which don't depend on the mode and are therefore excepted.
  return clearsDownTo(ofAdopted, { [ids.mode]: ids.birthCertificate }, [ids.source, ids.adoptionNumber]);
}

/**
 * `haveAny` and `list` are fields of the form itself; the other ids belong to fields inside an
 * entry.
 */
export interface ChildrenOfMarriage {
  haveAny: string;
  list: string;
  kind: string;
  /** Whose child it is, if it was there before the marriage. */
  owner: string;
  /**
   * These fields follow the question of whose child it is, which the other set doesn't ask.
   */
  before: ChildIds;
  between: ChildIds;
}

/** The couple's children: those from before the marriage, and those from between it and its memorandum. */
export function childrenOfMarriage(ids: ChildrenOfMarriage): Field[] {
  // There is no message that demands this answer, and it can be taken back; without it neither set
  // of fields shows.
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
  // The conditions come in the order of the options above, so swapping the options would swap the
  // two sets.
  const [isBefore, isBetween] = chosenIn(kind);
  const { before, between } = ids;
  // Either answer is enough to demand the details: by hand for a born child, or a source for an
  // adopted one.
  const isDescribed = any(is(before.mode, 'by-providing-all-details'), has(before.source));
  // The owner is asked first, and the question of adopted or born waits for it. The details' own
  // `neededWhen` is replaced by the condition above.
  const ofBefore = [
    select(
      ids.owner,
      'Whom does the child belong?',
      { wife: 'Wife', husband: 'Husband', both: 'Both' },
      { needed: 'Whom does the child belong is required' },
    ),
    ...amend(child(before, ids.list), before, {
      adoptedOrBorn: { when: has(ids.owner) },
      ...alike(['name', 'gender', 'birthDate', 'age'], { neededWhen: isDescribed }),
    }),
  ];
  // The changes to the first set are made after `onlyWhen`, so the demand for adopted or born
  // rests on the owner alone. That works because a changed kind clears the owner too.
  const fields = [
    kind,
    ...amend(onlyWhen(isBefore, clearsDownTo(ofBefore, { [ids.owner]: before.adoptionCertificate })), before, {
      adoptedOrBorn: { neededWhen: has(ids.owner) },
      adoptionNumber: { needed: 'Adoption certificate number is required' },
    }),
    ...onlyWhen(isBetween, child(between, ids.list)),
  ];
  // People are told of an adoption after the child's details, if it was before the marriage.
  const inOrder = moved(fields, [before.source, before.adoptionNumber], before.birthCertificate);
  // The entry's fields keep their own order, and only `order` takes the moved one: source and
  // adoption number come after the place of birth there. Clearing by kind runs to the last field
  // of the second set, so it empties both sets.
  return [
    select(ids.haveAny, 'Does both or either of the parties to marriages have child/children?', YES_NO, {
      needed: 'Does both or either of the parties to marriages have child/children is required',
    }),
    entries(ids.list, 'Add the details', clearsDownTo(fields, { [ids.kind]: between.adoptionCertificate }), {
      when: is(ids.haveAny, 'yes'),
      needed: 'At least one entry is required',
      order: idsIn(inOrder),
    }),
  ];
}
