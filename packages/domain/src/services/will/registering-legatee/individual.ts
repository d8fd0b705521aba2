import { isIndian, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { relationship } from '../../../form-kit/blocks/relations.ts';
import { identified, identityIds } from '../../../form-kit/ekyc.ts';
import type { Field } from '../../../form-kit/field.ts';
import { checkbox, choices, heading, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { permanentAddressOf, presentAddress } from '../party/address.ts';
import { legateePermanent, legateePresent } from '../party/address-ids.ts';
import { ageProof, ageProofIds } from '../party/age-proof.ts';
import { CONSENT } from '../party/consent.ts';
import { guardians } from '../party/guardians.ts';
import { category, nationality, religion } from '../party/origin.ts';

const identity = identityIds`
  legateeAsAPartyIndividualAdharNumber legateeAsAPartyIndividualName legateeAsAPartyIndividualBirthDate
  legateeAsAPartyIndividualAge legateeAsAPartyIndividualGender legateeAsAPartyIndividualAddress`;

const proof = ageProofIds`
  legateeAsAPartyIndividualDocumentProofSelect legateeAsAPartyIndividualBirthAgeProofSelection
  legateeAsAPartyIndividualBirthCertificateRegistrationNumber legateeAsAPartyIndividualBirthActionButton
  legateeAsAPartyIndividualBirthCertificateRegistrationName
  legateeAsAPartyIndividualBirthCertificateRegistrationDateOfBirth legateeAsAPartyIndividualAgeProof`;

const { zoroastrianism, judaism, atheism, ...religions } = RELIGIONS;

const contacts = () => [
  text('legateeAsAPartyIndividualMobileNumber', 'Mobile No of Individual (Linked with Aadhaar)', {
    placeholder: 'Aadhaar linked Mobile Number',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number is required',
  }),
  text('legateeAsAPartyIndividualAlternateMobileNumber', 'Alternate Mobile No. of Indiviual', {
    placeholder: 'Alternate Mobile No of Individual',
    colSpan: 6,
    maxLength: 10,
    optional: true,
  }),
  text('legateeAsAPartyIndividualMail', 'E-mail ID of Individual', { colSpan: 6, optional: true }),
];

const BOX = 'legateeAsAPartyIndividualPermanentSamePresent';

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
  ...onlyWhen(isIndian('legateeAsAPartyIndividualNationality'), [
    heading('legateeAsAPartyIndividualPermanentAddressHeading', 'Permanent Address of Individual'),
    ...permanentAddressOf({
      ids: legateePermanent,
      present: legateePresent,
      box: BOX,
      messages: {
        state: undefined,
        nagarNigam: undefined,
        ward: undefined,
        cantonmentBoard: undefined,
        fullAddress: undefined,
      },
      levels: { tehsil: { list: 'tehsils' } },
    }),
  ]),
];

export const individual = (): Field[] =>
  amend(
    [
      checkbox('legateeAsAPartyIndividualAdharConsent', 'Consent of Individual for Using Aadhaar', CONSENT, {
        needed: 'Please check Consent of Individual for Using Aadhaar',
      }),
      ...identified(identity, 'Individual'),
      ...ageProof(proof, 'Individual', {
        'birth-certificate-number': 'Birth Certificate Number',
        'other-proof-age': 'Other Proof of Age',
      }),
      ...religion('legateeAsAPartyIndividualReligion', 'legateeAsAPartyIndividualOtherReligion'),
      ...nationality(
        'legateeAsAPartyIndividualNationality',
        'legateeAsAPartyIndividualOtherNationAddress',
        'legateeAsAPartyIndividualOtherNationPassport',
        'legateeAsAPartyIndividualCategory',
      ),
      category('legateeAsAPartyIndividualCategory', 'legateeAsAPartyIndividualNationality'),
      ...guardians(
        'legateeAsAPartyIndividualGuardian',
        'legateeAsAPartyIndividualMother',
        'legateeAsAPartyIndividualFather',
        'legateeAsAPartyIndividualLegalGuardian',
      ),
      ...contacts(),
      ...relationship('legateeAsAPartyIndividualDefineRelation', 'legateeAsAPartyIndividualSpecifyRelation'),
      ...addresses(),
    ],
    {
      legateeAsAPartyIndividualAdharNumber: { name: 'Aadhaar Number', needed: 'Aadhaar Number is required' },
      legateeAsAPartyIndividualName: { name: 'Name', needed: 'Name is required' },
      legateeAsAPartyIndividualBirthDate: { needed: 'Date of Birth is required' },
      legateeAsAPartyIndividualAge: { needed: 'age is required' },
      legateeAsAPartyIndividualGender: { needed: 'Gender is required' },
      legateeAsAPartyIndividualAddress: { needed: 'Full Address as per Aadhaar is required' },
      legateeAsAPartyIndividualDocumentProofSelect: {
        colSpan: undefined,
        needed: 'Please Select Document for Age Proof',
      },
      legateeAsAPartyIndividualBirthAgeProofSelection: {
        needed: 'Please Select an option to provide the proof',
      },
      legateeAsAPartyIndividualBirthCertificateRegistrationNumber: {
        needed: 'Birth Registration Number is required',
      },
      legateeAsAPartyIndividualBirthCertificateRegistrationName: {
        needed: 'Name of the Individual as per Birth Certificate is required',
      },
      legateeAsAPartyIndividualBirthCertificateRegistrationDateOfBirth: {
        needed: 'Date of Birth of Individual as per Birth Certificate is required',
      },
      legateeAsAPartyIndividualAgeProof: { needed: 'Please provide the proof' },
      legateeAsAPartyIndividualReligion: { options: choices(religions), needed: 'Religion is required' },
      legateeAsAPartyIndividualOtherReligion: { needed: 'Specify Religion is required' },
      legateeAsAPartyIndividualNationality: {
        needed: 'Nationality is required',
        onChange: clears(
          'legateeAsAPartyIndividualOtherNationAddress',
          'legateeAsAPartyIndividualOtherNationPassport',
          'legateeAsAPartyIndividualCategory',
          BOX,
          ...Object.values(legateePermanent),
        ),
      },
      legateeAsAPartyIndividualOtherNationAddress: { needed: 'Full Address of your Country of Origin is required' },
      legateeAsAPartyIndividualOtherNationPassport: { needed: 'Upload Extracts of Passport is required' },
      legateeAsAPartyIndividualCategory: { needed: 'Category is required' },
      legateeAsAPartyIndividualGuardian: { needed: 'Please Select Guardian type' },
      legateeAsAPartyIndividualMother: { needed: 'Mother Name is required' },
      legateeAsAPartyIndividualFather: { needed: 'Father Name is required' },
      legateeAsAPartyIndividualLegalGuardian: { needed: 'Legal Guardian Name is required' },
      legateeAsAPartyIndividualDefineRelation: {
        name: 'Specify the relationship with the Testator',
        needed: 'Please Specify the relationship with the Testator',
      },
      legateeAsAPartyIndividualSpecifyRelation: {
        name: 'Specify Relationship',
        needed: 'Please Specify the Relationship',
      },
    },
  );
