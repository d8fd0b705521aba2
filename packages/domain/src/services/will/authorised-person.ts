import { relationship } from '../../form-kit/blocks/relations.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { identified, identityIds } from '../../form-kit/ekyc.ts';
import { checkbox, choices, text } from '../../form-kit/fields.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { amend } from '../../form-kit/revise.ts';
import { ageProof, ageProofIds } from './party/age-proof.ts';
import { CONSENT } from './party/consent.ts';
import { guardians } from './party/guardians.ts';
import { category, nationality, religion } from './party/origin.ts';
import { partyRelations } from './party/relations.ts';

const identity = identityIds`
  authorisedPersonAadhaarNumber authorisedPersonName authorisedPersonBirthDate authorisedPersonAge
  authorisedPersonGender authorisedPersonAadharAddress`;

const proof = ageProofIds`
  authorisedPersonSelectAgeProof authorisedPersonBirthAgeProofSelection
  authorisedPersonBirthCertificateRegistrationNumber authorisedPersonBirthActionButton
  authorisedPersonBirthCertificateRegistrationName authorisedPersonBirthCertificateRegistrationDateOfBirth
  authorisedPersonUploadAgeProof`;

const contacts = () => [
  text('authorisedPersonAadhaarMobileNumber', 'Mobile Number of Authorized Person (Linked with Aadhaar)', {
    placeholder: 'Aadhaar linked Mobile No.',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number is required.',
  }),
  text('authorisedPersonAlternateMobileNumber', 'Alternate Mobile Number', {
    placeholder: 'Alternate Monile No',
    colSpan: 6,
    maxLength: 10,
    optional: true,
  }),
  text('authorisedPersonEmailId', 'E-mail ID of Authorized Person', {
    placeholder: 'E-mail ID',
    colSpan: 6,
    optional: true,
  }),
];

/** Somebody else whom the will names, and who registers it after the testator's death. */
export const authorisedPerson = (): Subform => ({
  id: 'authorized-person-details',
  name: 'Details of Authorized Person',
  fields: amend(
    [
      checkbox('authorisedPersonAadhaarConsent', 'Consent of Authorized Person for Using Aadhaar', CONSENT, {
        optional: true,
        needed: 'Please select the consent box.',
      }),
      ...identified(identity, 'Authorized Person'),
      ...ageProof(proof, 'Authorised Person'),
      ...religion('authorisedPersonReligion', 'authorisedPersonSpecifyReligion'),
      ...nationality(
        'authorisedPersonNationality',
        'authorisedPersonFullAddressOrigin',
        'authorisedPersonUploadPassport',
        'authorisedPersonCategory',
      ),
      category('authorisedPersonCategory', 'authorisedPersonNationality'),
      ...guardians(
        'authorisedPersonSelectGuardianType',
        'authorisedPersonMotherName',
        'authorisedPersonFatherName',
        'authorisedPersonGuardianName',
      ),
      ...contacts(),
      ...relationship('authorisedPersonRelationshipWithTestator', 'specifyAuthorisedPersonRelationshipWithTestator'),
    ],
    {
      authorisedPersonAadhaarNumber: { needed: 'Aadhaar Number is required' },
      authorisedPersonName: { name: 'Name of the Authorized Person' },
      authorisedPersonSelectAgeProof: { needed: 'Please select the age proof.' },
      authorisedPersonBirthAgeProofSelection: { needed: 'Please Select an option to provide the proof.' },
      authorisedPersonBirthCertificateRegistrationNumber: {
        name: 'Birth Registration Number',
        needed: 'Please Select an Birth Registration Number.',
      },
      authorisedPersonBirthCertificateRegistrationName: { placeholder: 'Name of the Authorised Person' },
      authorisedPersonBirthCertificateRegistrationDateOfBirth: {
        placeholder: 'Date of Birth of Authorised Person',
        needed: 'Please Select an Date of Birth of Authorised Person.',
      },
      authorisedPersonUploadAgeProof: { name: 'Proof of Age', needed: 'Proof of Age is required.' },
      authorisedPersonReligion: {
        options: choices({
          hindu: 'Hinduism',
          christian: 'Christianity',
          islam: 'Islam',
          sikh: 'Sikhism',
          jain: 'Jainism',
          buddhism: 'Buddhism',
          zoroastrian: 'Zoroastrianism',
          judaism: 'Judaism',
          atheism: 'Atheism',
          others: 'Others',
        }),
        needed: 'Religion is required.',
      },
      authorisedPersonSpecifyReligion: { needed: 'Please specify the religion.' },
      authorisedPersonNationality: {
        load: nationalities('Failed to fetch nationaSlities.'),
        needed: 'Please select nationality.',
      },
      authorisedPersonFullAddressOrigin: {
        placeholder: undefined,
        needed: 'Full address of the country of origin is required.',
      },
      authorisedPersonUploadPassport: { needed: 'Passport extracts are required.' },
      authorisedPersonCategory: { needed: 'Please select the category.' },
      authorisedPersonSelectGuardianType: {
        name: 'Select Guardian Type',
        needed: 'Please select the guardian type.',
      },
      authorisedPersonMotherName: { needed: "Mother's name is required." },
      authorisedPersonFatherName: { needed: "Father's name is required." },
      authorisedPersonGuardianName: {
        name: 'Legal Guardian’s Name',
        placeholder: "Legal Guardian's Name",
        needed: "Legal Guardian's name is required.",
      },
      authorisedPersonRelationshipWithTestator: {
        name: 'Specify the relationship with the Testator',
        options: choices(partyRelations),
        needed: 'Relationship with the testator is required.',
      },
      specifyAuthorisedPersonRelationshipWithTestator: {
        name: 'Specify Relationship',
        needed: 'Please specify the relationship with the testator.',
      },
    },
  ),
});
