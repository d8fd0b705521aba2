/*
 * Assembles a partner's page from its sections and derives from it the rules that demand the
 * answers. Each section takes the ids and name from the Partner, builds its fields with a shared
 * block and amends them to suit this form. details joins the sections in page order, then lays the
 * partner's differences over the whole. demandsOfDetails starts from that same result, so its
 * rules see the fields as they appear, and lists the ids in the order of the messages.
 */
import { ageProof } from '../../../form-kit/blocks/age-proof.ts';
import { nationality, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { any, is, not } from '../../../form-kit/conditions.ts';
import { identified } from '../../../form-kit/ekyc.ts';
import { checkbox, type Field, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { births } from '../../../form-kit/registries.ts';
import { amend, idsIn, moved } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { guardians } from './guardians.ts';
import { isResident, type Partner } from './partner.ts';
import { demandsOfPreviousRelationship, previousRelationship } from './previous-relationship.ts';

/**
 * The birth certificate must stay first: proofOfAge drops the first key and treats the remaining
 * ones as documents to upload.
 */
const DOCUMENTS = {
  'birth-certificate': 'Birth Certificate',
  highschool: '10th class marksheet',
  pancard: 'PAN Card',
  passport: 'Passport',
};

export const CONSENT =
  'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Compulsory Registration of Live-in Relationship.';

/**
 * Consent stands before the identity fields. Its id, the photo's and those of the age proof are
 * handed to identified() together as given.
 */
const identity = ({ identity: ids, ageProof, consent, photo, name }: Partner): Field[] => [
  checkbox(consent, `Consent of ${name} for using Aadhaar`, CONSENT),
  ...identified(
    ids,
    name,
    { aadhaarNumber: { name: `Aadhaar Number  of ${name}` }, name: { name: `Name of the ${name}` } },
    { given: [consent, photo, ...Object.values(ageProof)] },
  ),
];

function proofOfAge({ ageProof: ids, name: person }: Partner): Field[] {
  // Leaves highschool, pancard and passport. A document added at the end of DOCUMENTS joins them
  // without a change here.
  const [, ...others] = Object.keys(DOCUMENTS);
  // A passport asks for the upload directly. A birth certificate does so only when
  // other-proof-of-age is chosen; with birth-certificate-number the registration number is needed
  // instead.
  const isUploaded = any(is(ids.document, ...others), is(ids.birthProof, 'other-proof-of-age'));
  return amend(
    ageProof({
      ids,
      person,
      documents: DOCUMENTS,
      registry: { ...births, empty: 'Birth Registration Number is required' },
    }),
    ids,
    {
      birthProof: { colSpan: undefined, needed: 'Birth Certificate is required' },
      number: {
        name: 'Birth Registration Number',
        placeholder: 'Birth registration number',
        needed: 'Birth registration number is required',
        neededWhen: is(ids.birthProof, 'birth-certificate-number'),
      },
      name: { placeholder: `Name of ${person.toLowerCase()}` },
      upload: { name: 'Upload Proof of Age', needed: 'Age Proof Document is required', when: isUploaded },
    },
  );
}

function origin(partner: Partner): Field[] {
  // Renamed to ids because the imported nationality() is called below, and a local of the same
  // name would hide it.
  const { nationality: ids } = partner;
  // The answer is compared as a string. When it matches, religion is needed; otherwise the country
  // of origin is, so the two demands never hold together.
  const isIndian = is(ids.nationality, '97');
  // A change of nationality clears religion and category, since they were answered for the former
  // one. Setting the religion's onChange to undefined takes away a handler that the shared block
  // may have given it.
  return amend(nationality({ ids, religions: RELIGIONS }), ids, {
    nationality: { disabled: isResident(partner), onChange: clears(ids.religion, ids.category) },
    countryOfOrigin: { placeholder: 'Full address', neededWhen: not(isIndian) },
    religion: { neededWhen: isIndian, onChange: undefined },
    otherReligion: { needed: 'Specify Religion is required' },
  });
}

/**
 * The first number is the only one of the three contacts that is not marked optional.
 */
const contacts = ({ contacts: ids, name }: Partner): Field[] => [
  text(ids.mobileNumber, `Mobile Number of ${name} (Linked with Aadhaar)`, {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Mobile Number',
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
  // This order is the order of the page. The messages follow the separate order in
  // demandsOfDetails.
  const fields = [
    ...identity(partner),
    ...proofOfAge(partner),
    ...guardians(partner),
    ...origin(partner),
    ...previousRelationship(partner),
    ...contacts(partner),
  ];
  // The partner's differences are keyed by field id and applied once all sections are joined, so
  // they can reach a field of any section. The move comes after them and names its two ids
  // literally instead of taking them from the partner.
  return moved(amend(fields, partner.differences), 'womanAnnulledDiaryNumber', 'womanAnnulledCNRNumber');
}

/** What is demanded of a partner's page, in the order in which people are told. */
export function demandsOfDetails(partner: Partner): Rule[] {
  // These locals hold ids and hide the imported functions of the same names within this function.
  const { ageProof, nationality } = partner;
  const fields = details(partner);
  // The guardians' ids are collected from the fields themselves, so a field added to guardians()
  // is covered here without being listed. The first two groups must be kept up by hand.
  return [
    demands(fields, [ageProof.upload, ageProof.birthProof, ageProof.number, ...idsIn(guardians(partner))]),
    demands(fields, [
      nationality.religion,
      nationality.category,
      nationality.otherReligion,
      nationality.countryOfOrigin,
    ]),
    ...demandsOfPreviousRelationship(partner, fields),
  ];
}
