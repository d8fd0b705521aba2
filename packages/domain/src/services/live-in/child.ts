/*
 * Builds the flat list of form fields for one child from ids that the caller supplies. The first
 * answer, born or adopted, opens a second question, the mode or the source, and the two answers
 * together pick one of four branches whose fields carry that branch's condition. The fields that
 * lookup returns are taken apart and spliced back in, so that the number inputs stand before the
 * button and the fetched record after it. The assembled list then passes through clearsDownTo,
 * which ties the first question to the last field.
 */
import { all, type Condition, has, is } from '../../form-kit/conditions.ts';
import { date, type Field, file, select, text } from '../../form-kit/fields.ts';
import { clears, countsAge } from '../../form-kit/handlers.ts';
import { lookup } from '../../form-kit/lookup.ts';
import { births } from '../../form-kit/registries.ts';
import { clearsDownTo } from '../../form-kit/revise.ts';
import { calculateAge } from '../../form-model/dates.ts';

/**
 * The keys form one required set, so a caller has to give ids for the branches its user never
 * opens too. The values are plain strings: the compiler does not notice when two keys are given
 * the same id.
 */
export type ChildIds = Record<
  | ('adoptedOrBorn' | 'mode' | 'source' | 'certificateNumber' | 'caraNumber' | 'otherNumber' | 'button')
  | ('foundName' | 'foundMother' | 'foundFather' | 'foundGender' | 'foundBirthDate' | 'foundAge')
  | ('foundPlace' | 'bornName' | 'bornGender' | 'bornBirthDate' | 'bornAge' | 'bornPlace' | 'caraName')
  | ('caraGender' | 'caraBirthDate' | 'caraAge' | 'otherName' | 'otherGender' | 'otherBirthDate')
  | ('otherAge' | 'birthCertificate' | 'adoptionCertificate'),
  string
>;

/** The genders in the order in which a born and an adopted child are asked for them. */
const BORN = { female: 'Female', male: 'Male', other: 'Other' };
/**
 * Holds the same keys and labels as BORN; only the insertion order differs, so merging the two
 * would change the order of the options for one kind of child.
 */
const ADOPTED = { male: 'Male', female: 'Female', other: 'Other' };

type Age = ReturnType<typeof calculateAge>;

interface Child {
  /** The list in which one press of a button looks up all children. */
  list?: string;
  /**
   * Turns a calculated age into the value of an age field. The looked-up record uses it through
   * derive and the three branches filled in by hand through countsAge, so one child's ages share
   * one form. By default it is the result of month().
   */
  writesAge?(age: Age): unknown;
}

/** A child that a partner tells about by hand. */
const described = (
  when: Condition,
  genders: Record<string, string>,
  [name, gender, birthDate, age]: [string, string, string, string],
  writesAge: Child['writesAge'],
): Field[] => [
  text(name, 'Name of the child', { when, colSpan: 6, needed: 'Children name is required' }),
  select(gender, 'Gender', genders, { when, colSpan: 6, needed: 'Children gender is required' }),
  date(birthDate, 'Date of Birth', {
    when,
    colSpan: 6,
    needed: 'Children date of birth is required',
    ...countsAge(birthDate, age, writesAge),
  }),
  text(age, 'Age', { when, colSpan: 6, disabled: true, placeholder: undefined }),
];

/** A born child with its birth record or with details by hand, or an adopted one. */
export function child(ids: ChildIds, { list, writesAge = ({ month }) => month() }: Child = {}): Field[] {
  // The spread comes first so that the messages and derive below it win over those of births,
  // which itself stays unchanged for its other users. It is built on each call because derive
  // needs this call's writesAge.
  const registry = {
    ...births,
    empty: 'Birth Certificate Number are required',
    failure: 'Failed to fetch Birth Details',
    // The key age returned here has to match the key age in results below, which leads to
    // ids.foundAge.
    derive: ({ coupleChildBeforeChildBirthDate: born }: Record<string, unknown>) => ({
      age: writesAge(calculateAge(born)),
    }),
  };
  const isBorn = is(ids.adoptedOrBorn, 'born');
  const isAdopted = is(ids.adoptedOrBorn, 'adopted');
  // Both answers must fit: if mode still held 'certificate-number' while the first answer was
  // 'adopted', this would be false and the number input would stay away.
  const byNumber = all(isBorn, is(ids.mode, 'certificate-number'));
  const byHand = all(isBorn, is(ids.mode, 'all-details'));
  const byCara = all(isAdopted, is(ids.source, 'cara'));
  // Differs from the CARA branch in its number, which is optional here and required there.
  const byOther = all(isAdopted, is(ids.source, 'other'));
  const found = { when: byNumber, colSpan: 6 } as const;
  // The placeholder is set to undefined rather than left out, because a key that is present
  // overrides an earlier one in a spread even when its value is undefined.
  const unhinted = { ...found, placeholder: undefined };
  // Taken apart by position: one number input, one button, then the record. A second entry in
  // numbers or buttons would shift the rest, so the destructuring has to change with them.
  const [certificateNumber, button, ...record] = lookup({
    numbers: [
      text(ids.certificateNumber, 'Birth Certificate Number', {
        when: byNumber,
        needed: 'Please enter the birth certificate number',
      }),
    ],
    buttons: [{ id: ids.button, registry, list }],
    results: {
      coupleChildBeforeChildName: text(ids.foundName, 'Name of the child', found),
      coupleChildBeforeMotherName: text(ids.foundMother, 'Mother Name', found),
      coupleChildBeforeFatherName: text(ids.foundFather, 'Father Name', found),
      coupleChildBeforeChildGender: text(ids.foundGender, 'Gender', unhinted),
      coupleChildBeforeChildBirthDate: text(ids.foundBirthDate, 'Date of Birth', { ...unhinted, age: ids.foundAge }),
      age: text(ids.foundAge, 'Age', found),
      coupleChildBeforeChildBirthPlace: text(ids.foundPlace, 'Place of Birth', unhinted),
    },
  });
  // The record's ids are read from its fields, so a result added to the lookup is also cleared
  // when the mode changes.
  const bornByNumber = [ids.certificateNumber, ...record.map(({ id }) => id)];
  const bornByHand = [ids.bornName, ids.bornGender, ids.bornBirthDate, ids.bornAge, ids.bornPlace];
  // Covers both sources, ten ids in total. Going from 'cara' to 'other' empties both sides, and
  // the handler adds the adoption certificate, which the two share.
  const adopted = [
    ...[ids.caraNumber, ids.caraName, ids.caraGender, ids.caraBirthDate, ids.caraAge],
    ...[ids.otherNumber, ids.otherName, ids.otherGender, ids.otherBirthDate, ids.otherAge],
  ];
  // The range ends at the adoption certificate, the last field of the list; a field appended after
  // it would lie outside. That upload is shown as soon as the source has a value, without asking
  // whether the child is adopted, so it relies on the source being emptied when the first answer
  // changes.
  return clearsDownTo(
    [
      select(
        ids.adoptedOrBorn,
        'Whether the child is adopted or born?',
        { born: 'Born', adopted: 'Adopted' },
        { needed: 'Please select wether children is adopted or born' },
      ),
      select(
        ids.mode,
        'Select the mode to provide Born Child Details',
        {
          'certificate-number': 'By Providing Birth Certificate Number',
          'all-details': 'By Providing all Details',
        },
        {
          when: isBorn,
          needed: 'Please select the mode of child details',
          onChange: clears(...bornByNumber, ...bornByHand, ids.birthCertificate),
        },
      ),
      select(
        ids.source,
        'From where did the adoption of the child take place?',
        { cara: 'CARA', other: 'Other' },
        {
          when: isAdopted,
          needed: 'Please select the place of adoption of child',
          onChange: clears(...adopted, ids.adoptionCertificate),
        },
      ),
      certificateNumber!,
      text(ids.caraNumber, 'Adoption Certificate Number', {
        when: byCara,
        needed: 'Please enter the adoption certificate number',
      }),
      text(ids.otherNumber, 'Adoption Certificate Number', { when: byOther, optional: true }),
      button!,
      ...record,
      ...described(byHand, BORN, [ids.bornName, ids.bornGender, ids.bornBirthDate, ids.bornAge], writesAge),
      text(ids.bornPlace, 'Place of Birth', {
        when: byHand,
        colSpan: 6,
        placeholder: 'Birth place of child',
        needed: 'Children place of birth is required',
      }),
      ...described(byCara, ADOPTED, [ids.caraName, ids.caraGender, ids.caraBirthDate, ids.caraAge], writesAge),
      ...described(byOther, ADOPTED, [ids.otherName, ids.otherGender, ids.otherBirthDate, ids.otherAge], writesAge),
      file(ids.birthCertificate, 'Upload Birth Certificate/Class 10th Certificate or Marksheet', { when: byHand }),
      file(ids.adoptionCertificate, 'Upload Adoption Certificate/Class 10th Certificate or Marksheet', {
        when: has(ids.source),
        needed: 'Please upload the adoption certificate',
        neededWhen: isAdopted,
      }),
    ],
    { [ids.adoptedOrBorn]: ids.adoptionCertificate },
  );
}
