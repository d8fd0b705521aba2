/*
 * Builds the subform for exactly two witnesses to a declaration of heirs. Each witness has a fixed
 * set of ids, and one shared builder turns a set into identity fields, a contact number and a
 * video recording. The consent box is added outside that builder, ahead of each witness's fields,
 * because its wording and options differ between the two.
 */
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, recording, type Subform, text } from '../../form-kit/fields.ts';
import { statementOfWitness } from './statements.ts';

/**
 * Holds only the sentence common to both boxes. Each checkbox puts its own beginning before it: a
 * single space for witness 1, a phrase naming the witness for witness 2.
 */
const CONSENT =
  'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for witnessing the declaration of legal heirs.';

/**
 * Adds to the identity ids the three that the identity block has no key for. Record makes each of
 * them mandatory, so a set that leaves one out doesn't compile.
 */
type WitnessIds = IdentityIds & Record<'consent' | 'contactNumber' | 'recorded', string>;

/**
 * The answers of both witnesses lie side by side in one form, not in a list of entries, so no id
 * here may recur in the other set.
 */
const one: WitnessIds = {
  consent: 'declarantWitnessOneAadhaarConsent',
  aadhaarNumber: 'declarantWitnessOneAadhaarNumber',
  name: 'declarantWitnessOneName',
  birthDate: 'declarantWitnessOneBirthDate',
  age: 'declarantWitnessOneAge',
  gender: 'declarantWitnessOneGender',
  address: 'declarantWitnessOneFullAddress',
  contactNumber: 'declarantWitnessOneContactNo',
  recorded: 'declarantWitnessOneSelfVideoRecord',
};
/**
 * Has the same keys as the first set; a further witness would need another such set, plus a
 * checkbox and a witness call in the subform.
 */
const two: WitnessIds = {
  consent: 'declarantWitnessTwoAadhaarConsent',
  aadhaarNumber: 'declarantWitnessTwoAadhaarNumber',
  name: 'declarantWitnessTwoName',
  birthDate: 'declarantWitnessTwoBirthDate',
  age: 'declarantWitnessTwoAge',
  gender: 'declarantWitnessTwoGender',
  address: 'declarantWitnessTwoFullAddress',
  contactNumber: 'declarantWitnessTwoContactNo',
  recorded: 'declarantWitnessTwoSelfVideoRecord',
};

/**
 * The recording is handed the id of the name field, not a name, since no answers exist while the
 * form is being built. The person label goes to the identity block alone; the placeholders are the
 * same for both witnesses. A maxLength of 10 caps the contact number, but nothing here sets a
 * lower bound.
 */
const witness = (ids: WitnessIds, person: string) => [
  ...identified(
    ids,
    person,
    {
      name: { name: 'Name', placeholder: 'Name of witness' },
      birthDate: { placeholder: 'Date of Birth of witness' },
      age: { placeholder: 'Age of witness' },
      gender: { placeholder: 'Gender of witness' },
      address: { name: 'Full Address', placeholder: 'Full Address of witness' },
    },
    { given: [ids.consent, ids.contactNumber, ids.recorded] },
  ),
  text(ids.contactNumber, 'Contact Number', {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Contact Number of witness',
  }),
  recording(ids.recorded, statementOfWitness(ids.name), { durationSeconds: 30 }),
];

/**
 * Only the second consent box is marked optional. The fields after it come from the same builder
 * as those of witness 1, so that mark doesn't carry over to them.
 */
export const witnesses = (): Subform => ({
  id: 'details-of-witnesses',
  name: 'Details of Witnesses',
  fields: [
    checkbox(one.consent, 'Consent of witness 1 for using Aadhaar', ` ${CONSENT}`),
    ...witness(one, 'Witness 1'),
    checkbox(two.consent, 'Detail of Witness 2', `Consent of witness 2 for using Aadhaar - ${CONSENT}`, {
      optional: true,
    }),
    ...witness(two, 'Witness 2'),
  ],
});
