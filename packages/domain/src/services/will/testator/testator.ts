import { consentTo } from '../../../form-kit/blocks/witness.ts';
import type { Subform } from '../../../form-kit/compile.ts';
import { is } from '../../../form-kit/conditions.ts';
import { identified, identityIds } from '../../../form-kit/ekyc.ts';
import { checkbox, choices, file, select, text } from '../../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../../form-kit/handlers.ts';
import { amend } from '../../../form-kit/revise.ts';
import { ageProof, ageProofIds } from '../party/age-proof.ts';
import { guardians } from '../party/guardians.ts';
import { category, nationality, religion } from '../party/origin.ts';
import { residencyOfTestator } from './residency.ts';

const identity = identityIds`
  testatorAadhaarNumber testatorName testatorBirthDate testatorAge testatorGender testatorAadharAddress`;

const proof = ageProofIds`
  testatorSelectAgeProof testatorBirthAgeProofSelection testatorBirthCertificateRegistrationNumber
  testatorBirthActionButton testatorBirthCertificateRegistrationName
  testatorBirthCertificateRegistrationDateOfBirth testatorUploadAgeProof`;

const occupation = () => [
  select(
    'testatorOccupation',
    'Occupation of Testator',
    {
      'government-service': 'Government Service',
      'private-sector-service': 'Private Sector Service',
      'agricultural-operation': 'Agricultural Operation',
      business: 'Business',
      'self-employed': 'Self Employed',
      other: 'Other',
    },
    { colSpan: 6, needed: 'Please provide Testator occupation', onChange: clears('testatorOtherOccupation') },
  ),
  text('testatorOtherOccupation', 'Specify Occupation', {
    when: is('testatorOccupation', 'other'),
    needed: 'Please provide Testator other occupation',
  }),
];

const contacts = () => [
  text('testatorMobileNumber', 'Mobile Number of Testator (Linked with Aadhaar)', {
    colSpan: 6,
    maxLength: 10,
    needed: 'Please provide Testator mobile number',
  }),
  text('testatorAlternateMobileNumber', 'Alternate Mobile Number of Testator', {
    colSpan: 6,
    maxLength: 10,
    optional: true,
  }),
  text('testatorEmailId', 'E-mail ID of Testator', {
    placeholder: 'E-mail Id of Testator',
    colSpan: 6,
    optional: true,
  }),
  text('testatorPanNumber', 'PAN Number of Testator', {
    colSpan: 6,
    maxLength: 10,
    needed: 'Please provide Testator PAN number',
  }),
  file('testatorUploadPan', 'Upload the copy of PAN', { needed: 'Please upload PAN' }),
];

export const testator = (): Subform => ({
  id: 'testator-details',
  name: 'Details of testator',
  fields: amend(
    [
      checkbox(
        'testatorAadhaarConsent',
        'Consent of Testator for Using Aadhaar',
        consentTo('Online Registration of will.'),
        { needed: 'Please provide Aadhaar consent' },
      ),
      ...identified(identity, 'Testator'),
      ...ageProof(proof, 'Testator'),
      ...nationality(
        'testatorNationality',
        'testatorAddressOfOriginCountry',
        'testatorUploadPassport',
        'testatorCategory',
      ),
      ...religion('testatorReligion', 'testatorOtherReligion'),
      category('testatorCategory', 'testatorNationality'),
      ...guardians('testatorSelectGuardianType', 'testatorMotherName', 'testatorFatherName', 'testatorLegalGuardian'),
      ...occupation(),
      ...contacts(),
      ...residencyOfTestator(),
    ],
    {
      testatorAadhaarNumber: { needed: 'Please provide Aadhaar number' },
      testatorName: { name: 'Name of the Testator', needed: 'Please provide Testator name' },
      testatorBirthDate: { needed: 'Please provide Testator birth date' },
      testatorAge: { needed: 'Please provide Testator age' },
      testatorGender: { needed: 'Please provide Testator gender' },
      testatorAadharAddress: { needed: 'Please provide Testator Aadhar address' },
      testatorSelectAgeProof: {
        name: 'Select Document for Age proof',
        options: choices({
          'birth-certificate': 'Birth Certificate',
          '10th-class-marksheet': '10th class marksheet',
          'pan-card': 'PAN Card',
          passport: 'Passport',
        }),
        needed: 'Please select an age proof',
        onChange: clears(proof.birthProof, proof.number, proof.name, proof.birthDate, proof.upload),
      },
      testatorBirthCertificateRegistrationNumber: { needed: 'Please provide birth certificate registration number' },
      testatorBirthCertificateRegistrationName: {
        placeholder: 'Name of the Testator',
        needed: 'Please provide birth certificate registration name',
      },
      testatorBirthCertificateRegistrationDateOfBirth: {
        placeholder: 'Date of Birth of Testator',
        needed: 'Please provide birth certificate registration date of birth',
      },
      testatorUploadAgeProof: { name: 'Upload proof of Age', needed: 'Please upload age proof' },
      testatorNationality: {
        needed: 'Please provide Testator nationality',
        onChange: [
          clears('testatorAddressOfOriginCountry', 'testatorUploadPassport', 'testatorCategory'),
          clears('testatorReligion', 'testatorOtherReligion'),
          resetsSubforms('present-address-of-testator', 'permanent-address-testator'),
        ],
      },
      testatorAddressOfOriginCountry: { needed: 'Please provide Testator address of origin country' },
      testatorUploadPassport: { needed: 'Please upload passport' },
      testatorReligion: { needed: 'Please provide Testator religion' },
      testatorOtherReligion: { needed: 'Please provide Testator other religion' },
      testatorCategory: { needed: 'Please provide Testator category' },
      testatorSelectGuardianType: {
        options: choices({ parents: 'Parents', 'legal-guardians': 'Legal Guardians' }),
        optional: true,
      },
      testatorMotherName: { optional: true },
      testatorFatherName: { optional: true },
      testatorLegalGuardian: { optional: true },
    },
  ),
});
