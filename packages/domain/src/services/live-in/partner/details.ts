import { ageProof } from '../../../form-kit/blocks/age-proof.ts';
import { nationality, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { identified } from '../../../form-kit/ekyc.ts';
import type { Field } from '../../../form-kit/field.ts';
import { checkbox, text } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { births } from '../../../form-kit/registries.ts';
import { amend } from '../../../form-kit/revise.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { INDIAN_NATIONALITY_OPTION } from '../../../records/values.ts';
import { guardians } from './guardians.ts';
import { isResident, type Partner } from './partner.ts';
import { previousRelationship } from './previous-relationship.ts';

const DOCUMENTS = {
  'birth-certificate': 'Birth Certificate',
  highschool: '10th class marksheet',
  pancard: 'PAN Card',
  passport: 'Passport',
};

export const CONSENT =
  'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Compulsory Registration of Live-in Relationship.';

const identity = ({ identity: ids, consent, name }: Partner): Field[] => [
  checkbox(consent, `Consent of ${name} for using Aadhaar`, CONSENT, { needed: 'Checkbox is required' }),
  ...identified(ids, name, {
    [ids.aadhaarNumber]: { name: `Aadhaar Number  of ${name}`, needed: REQUIRED },
    [ids.name]: { name: `Name of the ${name}` },
  }),
];

const proofOfAge = ({ ageProof: ids, name: person }: Partner): Field[] =>
  amend(
    ageProof({
      ids,
      person,
      documents: DOCUMENTS,
      registry: { ...births, empty: 'Birth Registration Number is required' },
    }),
    {
      [ids.document]: { needed: REQUIRED },
      [ids.birthProof]: { colSpan: undefined, needed: 'Birth Certificate is required' },
      [ids.number]: {
        name: 'Birth Registration Number',
        placeholder: 'Birth registration number',
        needed: 'Birth registration number is required',
      },
      [ids.name]: { placeholder: `Name of ${person.toLowerCase()}` },
      [ids.upload]: { name: 'Upload Proof of Age', needed: 'Age Proof Document is required' },
    },
  );

const origin = (partner: Partner): Field[] => {
  const { nationality: ids } = partner;
  return amend(nationality({ ids, religions: RELIGIONS }), {
    [ids.nationality]: {
      ...fixed(ids.nationality, INDIAN_NATIONALITY_OPTION, isResident(partner)),
      needed: REQUIRED,
      onChange: clears(ids.religion, ids.otherReligion, ids.category),
    },
    [ids.countryOfOrigin]: { placeholder: 'Full address' },
    [ids.passport]: { needed: undefined },
    [ids.otherReligion]: { needed: 'Specify Religion is required' },
  });
};

const contacts = ({ contacts: ids, name }: Partner): Field[] => [
  text(ids.mobileNumber, `Mobile Number of ${name} (Linked with Aadhaar)`, {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Mobile Number',
    needed: REQUIRED,
  }),
  text(ids.otherNumber, `Alternate Mobile No. of ${name}`, {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Alternate Mobile Number',
    optional: true,
  }),
  text(ids.email, `E-mail ID of ${name}`, { colSpan: 6, placeholder: 'E-mail ID', optional: true }),
];

/** What a partner's page asks; what does not fit the other partner is laid over it. */
export const details = (partner: Partner): Field[] =>
  amend(
    [
      ...identity(partner),
      ...proofOfAge(partner),
      ...guardians(partner),
      ...origin(partner),
      ...previousRelationship(partner),
      ...contacts(partner),
    ],
    partner.differences,
  );
