/*
 * Builds the fields for an individual legatee who registers a handwritten will. They run from
 * identity and consent through proof of age and personal particulars to the addresses, each group
 * coming from a shared builder that receives ids and wording from here. Nationality links the last
 * two groups: it decides whether a permanent address is asked for, and changing it clears that
 * address.
 */
import type { AgeProofIds } from '../../../form-kit/blocks/age-proof.ts';
import { isIndian, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { choices, type Field, heading } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { onlyWhen } from '../../../form-kit/revise.ts';
import { permanentAddressOf, presentAddress } from '../party/address.ts';
import { legateePermanent, legateePresent } from '../party/address-ids.ts';
import { ageProof } from '../party/age-proof.ts';
import { type PersonIds, person } from '../party/person.ts';
import { speaker } from './speaker.ts';

const identity = {
  consent: 'legateeAsAPartyIndividualAdharConsent',
  aadhaarNumber: 'legateeAsAPartyIndividualAdharNumber',
  name: 'legateeAsAPartyIndividualName',
  birthDate: 'legateeAsAPartyIndividualBirthDate',
  age: 'legateeAsAPartyIndividualAge',
  gender: 'legateeAsAPartyIndividualGender',
  address: 'legateeAsAPartyIndividualAddress',
};

/**
 * These ids serve twice: the age proof fields are built from them, and their values are also
 * handed to the speaker as given. An id added here therefore reaches both.
 */
const proof: AgeProofIds = {
  document: 'legateeAsAPartyIndividualDocumentProofSelect',
  birthProof: 'legateeAsAPartyIndividualBirthAgeProofSelection',
  number: 'legateeAsAPartyIndividualBirthCertificateRegistrationNumber',
  button: 'legateeAsAPartyIndividualBirthActionButton',
  name: 'legateeAsAPartyIndividualBirthCertificateRegistrationName',
  birthDate: 'legateeAsAPartyIndividualBirthCertificateRegistrationDateOfBirth',
  upload: 'legateeAsAPartyIndividualAgeProof',
};

/**
 * With satisfies, the keys are checked against PersonIds while the object keeps its exact shape,
 * so ids.passport is a plain string below and not possibly undefined.
 */
const ids = {
  religion: 'legateeAsAPartyIndividualReligion',
  otherReligion: 'legateeAsAPartyIndividualOtherReligion',
  nationality: 'legateeAsAPartyIndividualNationality',
  originCountry: 'legateeAsAPartyIndividualOtherNationAddress',
  passport: 'legateeAsAPartyIndividualOtherNationPassport',
  category: 'legateeAsAPartyIndividualCategory',
  guardianType: 'legateeAsAPartyIndividualGuardian',
  mother: 'legateeAsAPartyIndividualMother',
  father: 'legateeAsAPartyIndividualFather',
  guardian: 'legateeAsAPartyIndividualLegalGuardian',
  mobileNumber: 'legateeAsAPartyIndividualMobileNumber',
  alternateNumber: 'legateeAsAPartyIndividualAlternateMobileNumber',
  email: 'legateeAsAPartyIndividualMail',
  relation: 'legateeAsAPartyIndividualDefineRelation',
  otherRelation: 'legateeAsAPartyIndividualSpecifyRelation',
} satisfies Partial<PersonIds>;

/**
 * Ticking this box copies the present address. The id is shared by the permanent address and by
 * the clearing on a change of nationality, which must name the same field.
 */
const BOX = 'legateeAsAPartyIndividualPermanentSamePresent';

/**
 * Takes three religions out of the options for this person; the rest pattern makes a new object,
 * so the shared RELIGIONS stays whole for its other users.
 */
const { zoroastrianism, judaism, atheism, ...religions } = RELIGIONS;

/**
 * The permanent address shows for Indian nationality alone, so a change of nationality clears it
 * together with its box, the country of origin, the passport and the category. Otherwise answers
 * given under the former nationality would stay behind in hidden fields. The present address does
 * not depend on nationality and is kept.
 */
const particulars = () =>
  person(ids, 'Individual', {
    religion: { options: choices(religions), needed: 'Religion is required' },
    otherReligion: { needed: 'Specify Religion is required' },
    nationality: {
      needed: 'Nationality is required',
      onChange: clears(ids.originCountry, ids.passport, ids.category, BOX, ...Object.values(legateePermanent)),
    },
    originCountry: { needed: 'Full Address of your Country of Origin is required' },
    passport: { needed: 'Upload Extracts of Passport is required' },
    category: { needed: 'Category is required' },
    guardianType: { needed: 'Please Select Guardian type' },
    mother: { needed: 'Mother Name is required' },
    father: { needed: 'Father Name is required' },
    guardian: { needed: 'Legal Guardian Name is required' },
    mobileNumber: {
      name: 'Mobile No of Individual (Linked with Aadhaar)',
      placeholder: 'Aadhaar linked Mobile Number',
      needed: 'Mobile Number is required',
    },
    alternateNumber: { name: 'Alternate Mobile No. of Indiviual', placeholder: 'Alternate Mobile No of Individual' },
    relation: { needed: 'Please Specify the relationship with the Testator' },
    otherRelation: { needed: 'Please Specify the Relationship' },
  });

/**
 * The present address is asked of everybody, the permanent one of Indians. While the box has no
 * answer, the permanent fields are needed by their own rules; once it is ticked,
 * permanentAddressOf lifts the demand, since gaps can then be filled in the present address alone.
 * The placeholder for municipalWardNumber is merged into the defaults and leaves in place the
 * condition that hides the field.
 */
const addresses = (): Field[] => [
  heading('legateeAsAPartyPresentStateHeading', 'Present Address of Individual', { colSpan: 12 }),
  ...presentAddress({
    ids: legateePresent,
    messages: { state: 'State is required', nagarNigam: 'Nagar Nigam is required', ward: 'Ward is required' },
    levels: {
      nagarNigam: { optional: true },
      municipalWardNumber: { placeholder: 'Munivipal Ward Number' },
    },
  }),
  ...onlyWhen(isIndian(ids.nationality), [
    heading('legateeAsAPartyIndividualPermanentAddressHeading', 'Permanent Address of Individual'),
    ...permanentAddressOf({
      ids: legateePermanent,
      present: legateePresent,
      box: BOX,
      // The State is demanded although it bears no mark: the districts, which are demanded too, are listed by it.
      messages: { nagarNigam: undefined, ward: undefined, cantonmentBoard: undefined, fullAddress: undefined },
      levels: { tehsil: { list: 'tehsils' } },
    }),
  ]),
];

/**
 * The order of the spreads is the order of the fields on the form. The last argument of ageProof
 * narrows the ways of proving a birth to two, a certificate number or another proof.
 */
export const individual = (): Field[] => [
  ...speaker({
    ids: identity,
    consent: 'Consent of Individual for Using Aadhaar',
    party: 'Individual',
    given: Object.values(proof),
    differences: { age: { needed: 'age is required' } },
  }),
  ...ageProof(
    proof,
    'Individual',
    {
      document: { colSpan: undefined, needed: 'Please Select Document for Age Proof' },
      birthProof: { needed: 'Please Select an option to provide the proof' },
      number: { needed: 'Birth Registration Number is required' },
      name: { needed: 'Name of the Individual as per Birth Certificate is required' },
      birthDate: { needed: 'Date of Birth of Individual as per Birth Certificate is required' },
      upload: { needed: 'Please provide the proof' },
    },
    { 'birth-certificate-number': 'Birth Certificate Number', 'other-proof-age': 'Other Proof of Age' },
  ),
  ...particulars(),
  ...addresses(),
];
