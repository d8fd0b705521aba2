import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, recording, type Subform, text } from '../../form-kit/fields.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { statementOfWitness } from './statements.ts';

const CONSENT =
  'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for witnessing the declaration of legal heirs.';
const needsConsent = { needed: 'Please provide your consent by checking the box for using Aadhaar.' };

const one: IdentityIds = {
  aadhaarNumber: 'declarantWitnessOneAadhaarNumber',
  name: 'declarantWitnessOneName',
  birthDate: 'declarantWitnessOneBirthDate',
  age: 'declarantWitnessOneAge',
  gender: 'declarantWitnessOneGender',
  address: 'declarantWitnessOneFullAddress',
};
const two: IdentityIds = {
  aadhaarNumber: 'declarantWitnessTwoAadhaarNumber',
  name: 'declarantWitnessTwoName',
  birthDate: 'declarantWitnessTwoBirthDate',
  age: 'declarantWitnessTwoAge',
  gender: 'declarantWitnessTwoGender',
  address: 'declarantWitnessTwoFullAddress',
};

const witness = (ids: IdentityIds, person: string, contactNumber: string, recorded: string) => [
  ...identified(ids, person, {
    aadhaarNumber: { needed: REQUIRED },
    name: { name: 'Name', placeholder: 'Name of witness', needed: REQUIRED },
    birthDate: { placeholder: 'Date of Birth of witness', needed: REQUIRED },
    age: { placeholder: 'Age of witness' },
    gender: { placeholder: 'Gender of witness', needed: REQUIRED },
    address: { name: 'Full Address', placeholder: 'Full Address of witness', needed: REQUIRED },
  }),
  text(contactNumber, 'Contact Number', {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Contact Number of witness',
    needed: REQUIRED,
  }),
  recording(recorded, statementOfWitness(ids.name), { durationSeconds: 30, needed: REQUIRED }),
];

export const witnesses = (): Subform => ({
  id: 'details-of-witnesses',
  name: 'Details of Witnesses',
  fields: [
    checkbox(
      'declarantWitnessOneAadhaarConsent',
      'Consent of witness 1 for using Aadhaar',
      ` ${CONSENT}`,
      needsConsent,
    ),
    ...witness(one, 'Witness 1', 'declarantWitnessOneContactNo', 'declarantWitnessOneSelfVideoRecord'),
    checkbox(
      'declarantWitnessTwoAadhaarConsent',
      'Detail of Witness 2',
      `Consent of witness 2 for using Aadhaar - ${CONSENT}`,
      { ...needsConsent, optional: true },
    ),
    ...witness(two, 'Witness 2', 'declarantWitnessTwoContactNo', 'declarantWitnessTwoSelfVideoRecord'),
  ],
});
