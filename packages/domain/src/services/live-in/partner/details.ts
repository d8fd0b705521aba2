import { ageProof } from '../../../form-kit/blocks/age-proof.ts';
import { nationality, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { identified } from '../../../form-kit/ekyc.ts';
import { checkbox, type Field, text } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { births } from '../../../form-kit/registries.ts';
import { amend, moved } from '../../../form-kit/revise.ts';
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

const identity = ({ identity: ids, ageProof, consent, photo, name }: Partner): Field[] => [
  checkbox(consent, `Consent of ${name} for using Aadhaar`, CONSENT, { needed: 'Checkbox is required' }),
  ...identified(
    ids,
    name,
    {
      aadhaarNumber: { name: `Aadhaar Number  of ${name}`, needed: REQUIRED },
      name: { name: `Name of the ${name}` },
    },
    { given: [consent, photo, ...Object.values(ageProof)] },
  ),
];

const proofOfAge = ({ ageProof: ids, name: person }: Partner): Field[] =>
  amend(
    ageProof({
      ids,
      person,
      documents: DOCUMENTS,
      registry: { ...births, empty: 'Birth Registration Number is required' },
    }),
    ids,
    {
      document: { needed: REQUIRED },
      birthProof: { colSpan: undefined, needed: 'Birth Certificate is required' },
      number: {
        name: 'Birth Registration Number',
        placeholder: 'Birth registration number',
        needed: 'Birth registration number is required',
      },
      name: { placeholder: `Name of ${person.toLowerCase()}` },
      upload: { name: 'Upload Proof of Age', needed: 'Age Proof Document is required' },
    },
  );

const origin = (partner: Partner): Field[] => {
  const { nationality: ids, address } = partner;
  const { nationality: question, ...below } = ids;
  return amend(nationality({ ids, religions: RELIGIONS }), ids, {
    nationality: {
      ...fixed(question, INDIAN_NATIONALITY_OPTION, isResident(partner), [below.countryOfOrigin, below.passport]),
      needed: REQUIRED,
      onChange: clears(...Object.values({ ...below, ...address })),
    },
    countryOfOrigin: { placeholder: 'Full address' },
    passport: { needed: undefined },
    otherReligion: { needed: 'Specify Religion is required' },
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
export function details(partner: Partner): Field[] {
  const fields = [
    ...identity(partner),
    ...proofOfAge(partner),
    ...guardians(partner),
    ...origin(partner),
    ...previousRelationship(partner),
    ...contacts(partner),
  ];
  return moved(amend(fields, partner.differences), 'womanAnnulledDiaryNumber', 'womanAnnulledCNRNumber');
}
