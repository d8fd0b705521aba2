/*
 * Assembles the subform for the testator's personal details out of blocks shared with other people
 * in the form. Tables of ids tell each block which fields to make, and the objects passed beside
 * them change labels, messages and handlers for the testator. The fields run from consent and
 * identity through proof of age, personal details, occupation and contacts to PAN and residency,
 * in the order they are spread. The nationality answer reaches beyond this subform, as it resets
 * both address subforms and then restores a resident's home state.
 */
import type { AgeProofIds } from '../../../form-kit/blocks/age-proof.ts';
import { consentTo } from '../../../form-kit/blocks/witness.ts';
import { is } from '../../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../../form-kit/ekyc.ts';
import { checkbox, choices, type Field, file, type Subform, select, text } from '../../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../../form-kit/handlers.ts';
import { relabelled } from '../../../form-kit/revise.ts';
import { ageProof } from '../party/age-proof.ts';
import { type PersonIds, person } from '../party/person.ts';
import { livesAtHome, residencyOfTestator } from './residency.ts';

/**
 * The keys are the roles that the identity block knows, and the overrides passed to it use the
 * same keys, so a message is matched to its field by role and not by id.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'testatorAadhaarNumber',
  name: 'testatorName',
  birthDate: 'testatorBirthDate',
  age: 'testatorAge',
  gender: 'testatorGender',
  address: 'testatorAadharAddress',
};

/**
 * Used twice: to build the questions on proof of age and, through its values, in the given list of
 * the identity block. An id added here therefore joins that list as well.
 */
const proof: AgeProofIds = {
  document: 'testatorSelectAgeProof',
  birthProof: 'testatorBirthAgeProofSelection',
  number: 'testatorBirthCertificateRegistrationNumber',
  button: 'testatorBirthActionButton',
  name: 'testatorBirthCertificateRegistrationName',
  birthDate: 'testatorBirthCertificateRegistrationDateOfBirth',
  upload: 'testatorUploadAgeProof',
};

/**
 * Checking with satisfies rejects a key that is not a role of a person, yet keeps the type of
 * these entries as present. Annotating the object as Partial would make ids.passport and its
 * neighbours possibly undefined where the nationality handler passes them to clears.
 */
const ids = {
  nationality: 'testatorNationality',
  originCountry: 'testatorAddressOfOriginCountry',
  passport: 'testatorUploadPassport',
  religion: 'testatorReligion',
  otherReligion: 'testatorOtherReligion',
  category: 'testatorCategory',
  guardianType: 'testatorSelectGuardianType',
  mother: 'testatorMotherName',
  father: 'testatorFatherName',
  guardian: 'testatorLegalGuardian',
} satisfies Partial<PersonIds>;

/**
 * Kept apart from the other personal ids because the person block is called twice, with the
 * occupation between the two calls. Moving an entry from one table to the other moves its field in
 * the form.
 */
const contacts = {
  mobileNumber: 'testatorMobileNumber',
  alternateNumber: 'testatorAlternateMobileNumber',
  email: 'testatorEmailId',
} satisfies Partial<PersonIds>;

/**
 * The free text is asked for just when the occupation is other. Any change of occupation clears
 * it, so going from other to business doesn't leave the old description behind a field that is no
 * longer shown.
 */
const occupation = (): Field[] => [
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

/**
 * The id is the one by which the testator's step refers to this subform. In the nationality
 * handler the order counts: the answers that follow from nationality are cleared, the address
 * subforms are reset, and livesAtHome comes last because the reset covers the permanent address
 * whose state it fills in.
 */
export const testator = (): Subform => ({
  id: 'testator-details',
  name: 'Details of testator',
  fields: [
    checkbox(
      'testatorAadhaarConsent',
      'Consent of Testator for Using Aadhaar',
      consentTo('Online Registration of will.'),
      { needed: 'Please provide Aadhaar consent' },
    ),
    ...identified(
      identity,
      'Testator',
      {
        aadhaarNumber: { needed: 'Please provide Aadhaar number' },
        name: { name: 'Name of the Testator', needed: 'Please provide Testator name' },
        birthDate: { needed: 'Please provide Testator birth date' },
        age: { needed: 'Please provide Testator age' },
        gender: { needed: 'Please provide Testator gender' },
        address: { needed: 'Please provide Testator Aadhar address' },
      },
      {
        given: [
          ...['testatorAadhaarConsent', ...Object.values(proof), 'photoOfTestator', 'recordVideo'],
          ...['firstTestatorDeclarationKyc', 'secondTestatorDeclarationKyc', 'thirdTestatorDeclarationKyc'],
        ],
      },
    ),
    ...ageProof(proof, 'Testator', {
      // This entry is a function and not a plain object because the relabelling has to start from
      // the existing field. The relabelled field is spread first so that the name and message
      // after it take precedence.
      document: (field) => ({
        ...relabelled({ '10th-class-marksheet': '10th class marksheet' })(field),
        name: 'Select Document for Age proof',
        needed: 'Please select an age proof',
      }),
      number: { needed: 'Please provide birth certificate registration number' },
      name: { placeholder: 'Name of the Testator', needed: 'Please provide birth certificate registration name' },
      birthDate: {
        placeholder: 'Date of Birth of Testator',
        needed: 'Please provide birth certificate registration date of birth',
      },
      upload: { name: 'Upload proof of Age', needed: 'Please upload age proof' },
    }),
    ...person(
      ids,
      'Testator',
      {
        nationality: {
          needed: 'Please provide Testator nationality',
          onChange: inTurn(
            clears(ids.originCountry, ids.passport, ids.religion, ids.otherReligion, ids.category),
            resetsSubforms('present-address-of-testator', 'permanent-address-testator'),
            livesAtHome,
          ),
        },
        originCountry: { needed: 'Please provide Testator address of origin country' },
        passport: { needed: 'Please upload passport' },
        religion: { needed: 'Please provide Testator religion' },
        otherReligion: { needed: 'Please provide Testator other religion' },
        category: { needed: 'Please provide Testator category' },
        guardianType: {
          options: choices({ parents: 'Parents', 'legal-guardians': 'Legal Guardians' }),
          optional: true,
        },
        mother: { optional: true },
        father: { optional: true },
        guardian: { optional: true },
      },
      ['nationality', 'religion', 'category', 'guardians'],
    ),
    ...occupation(),
    ...person(contacts, 'Testator', {
      mobileNumber: { needed: 'Please provide Testator mobile number' },
      email: { placeholder: 'E-mail Id of Testator' },
    }),
    text('testatorPanNumber', 'PAN Number of Testator', {
      colSpan: 6,
      maxLength: 10,
      needed: 'Please provide Testator PAN number',
    }),
    file('testatorUploadPan', 'Upload the copy of PAN', { needed: 'Please upload PAN' }),
    ...residencyOfTestator(),
  ],
});
