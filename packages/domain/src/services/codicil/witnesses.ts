/*
 * Builds the subform in which two witnesses identify themselves and record a testimony. One
 * function makes the fields for both, given the ids of each, and adds four recordings of which the
 * registering party picks the one to show. The text to be spoken is put together from the form's
 * current answers, so it follows the names typed there.
 */
import { relationship, shortRelations } from '../../form-kit/blocks/relations.ts';
import { consentTo } from '../../form-kit/blocks/witness.ts';
import {
  checkbox,
  choices,
  date,
  type Field,
  file,
  heading,
  recording,
  type Subform,
  text,
} from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { amend } from '../../form-kit/revise.ts';
import { named, spoken } from '../../form-kit/spoken.ts';
import { isCodicilBy } from './conditions.ts';
import { marked, PARTIES } from './declarations.ts';

/**
 * A Record over these keys makes the compiler demand an id for every part of a witness. The last
 * four keys are also the names of the parties, by which the recordings look up their id, testimony
 * and condition. The age isn't among them, because only the first witness has one.
 */
type WitnessIds = Record<
  | ('heading' | 'consent' | 'aadhaarNumber' | 'name' | 'birthDate' | 'relation' | 'otherRelation')
  | ('mobileNumber' | 'email' | 'address' | 'photo' | 'testator' | 'executor' | 'legatee' | 'other'),
  string
>;

/**
 * Begins with a comma and no space, since it is joined straight to the party's name. The
 * testator's own statement begins with a space instead.
 */
const ABOUT_ANOTHER =
  ', is capable of making a Codicil to their previously registered Will and has voluntarily created the Codicil and is submitting it online for registration.';

/** What a witness says of who registers the codicil, before and after the name. */
const TESTIMONIES = {
  testator: [
    'testator that is',
    ' is capable of making a Codicil to her/his previously registered Will and she/he herself/himself has voluntarily created the Codicil and is submitting it online for registration.',
  ],
  executor: ['Executor that is', ABOUT_ANOTHER],
  legatee: ['Legatee that is', ABOUT_ANOTHER],
  other: ['Other Authorized Person, that is', ABOUT_ANOTHER],
} as const;

/**
 * Without an age id there is no age field, and the birth date is a plain date that counts nothing:
 * spreading an undefined value adds no keys. With one, the age is read-only and is counted from
 * the birth date.
 */
function witness(number: 1 | 2, title: string, own: WitnessIds, age?: string): Field[] {
  const fields = [
    heading(own.heading, title),
    checkbox(
      own.consent,
      `Consent of Witness ${number} for using Aadhaar`,
      consentTo('Online Registration of Codocil.'),
    ),
    text(own.aadhaarNumber, 'Aadhaar Number', { colSpan: 6, maxLength: 12 }),
    text(own.name, 'Name', { colSpan: 6 }),
    date(own.birthDate, 'Date of Birth', {
      colSpan: 6,
      optional: true,
      ...(age && countsAge(own.birthDate, age)),
    }),
    ...(age ? [text(age, 'Age', { colSpan: 6, disabled: true })] : []),
    ...relationship(own.relation, own.otherRelation),
    text(own.mobileNumber, 'Mobile No', { colSpan: 6, maxLength: 10 }),
    text(own.email, 'E-mail Id', { colSpan: 6, optional: true }),
    text(own.address, 'Full Address'),
    file(own.photo, `Photograph of Witness ${number}`),
    ...(['testator', 'executor', 'legatee', 'other'] as const).map((party) => {
      const [who, statement] = TESTIMONIES[party];
      return recording(
        own[party],
        ({ form }, code) =>
          spoken(
            marked(form[own.name]),
            marked(code.trim()),
            `I hereby declare that the ${who} ${named(form[PARTIES[party].ids.name])}${statement}`,
          ),
        { when: isCodicilBy(party), durationSeconds: 1800 },
      );
    }),
  ];
  // The differences are keyed by part, and own translates them into the ids of this witness:
  // relation stands for relationOfWitnessOneWithTestatorCodocil in the first call. The same two
  // differences therefore serve both witnesses.
  return amend(fields, own, {
    relation: { options: choices(shortRelations) },
    otherRelation: { colSpan: undefined, optional: true },
  });
}

/**
 * Only the first call passes an age id. The placeholder of the second witness's Aadhaar number is
 * amended from outside, by its full id, because that difference isn't shared with the first.
 */
export const witnesses = (): Subform => ({
  id: 'details-of-witness',
  name: 'Details of witnesses',
  fields: [
    ...witness(
      1,
      'Details of 1st Witness',
      {
        heading: 'witnessOneSubheading',
        consent: 'aadhaarConsentOfWitnessOneCodocil',
        aadhaarNumber: 'aadhaarNumberOfWitnessOneCodocil',
        name: 'nameOfWitnessOneCodocil',
        birthDate: 'birthDateOfWitnessOneCodocil',
        relation: 'relationOfWitnessOneWithTestatorCodocil',
        otherRelation: 'specifyRelationOfWitnessOneWithTestaorCodocil',
        mobileNumber: 'mobileNumberOfWitnessOneCodocil',
        email: 'emailIdOfWitnessOneCodocil',
        address: 'fullAddressOfWitnessOneCodocil',
        photo: 'photographOfWitnessOneCodocil',
        testator: 'witnessOneCodocilFirstDeclaration',
        executor: 'witnessOneCodocilSecondDeclaration',
        legatee: 'witnessOneCodocilThirdDeclaration',
        other: 'witnessOneCodocilFourthDeclaration',
      },
      'ageOfWitnessOneCodocil',
    ),
    ...amend(
      witness(2, 'Details of 2nd Witness', {
        heading: 'witnessTwoSubheading',
        consent: 'aadhaarConsentOfWitnessTwoCodocil',
        aadhaarNumber: 'aadhaarNumberOfWitnessTwoCodocil',
        name: 'nameOfWitnessTwoCodocil',
        birthDate: 'birthDateOfWitnessTwoCodocil',
        relation: 'relationOfWitnessTwoWithTestatorCodocil',
        otherRelation: 'specifyRelationOfWitnessTwoWithTestaorCodocil',
        mobileNumber: 'mobileNumberOfWitnessTwoCodocil',
        email: 'emailIdOfWitnessTwoCodocil',
        address: 'fullAddressOfWitnessTwoCodocil',
        photo: 'photographOfWitnessTwoCodocil',
        testator: 'witnessTwoCodocilFirstDeclaration',
        executor: 'witnessTwoCodocilSecondDeclaration',
        legatee: 'witnessTwoCodocilThirdDeclaration',
        other: 'witnessTwoCodocilFourthDeclaration',
      }),
      { aadhaarNumberOfWitnessTwoCodocil: { placeholder: undefined } },
    ),
  ],
});
