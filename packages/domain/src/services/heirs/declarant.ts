import type { Subform } from '../../form-kit/compile.ts';
import { all, has, is, not } from '../../form-kit/conditions.ts';
import { identified, identityIds } from '../../form-kit/ekyc.ts';
import { checkbox, date, entries, file, image, lookedUpSelect, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { byId } from '../../form-kit/ids.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { cascade, onlyWhen } from '../../form-kit/revise.ts';
import { calculateAge, readDate } from '../../form-model/dates.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { ageProof } from './age-proof.ts';
import { isAbroad, isForeign, isResident } from './jurisdiction.ts';
import { residency } from './residency.ts';

const aadhaarIds = identityIds`
  declarantAadhaarNumber declarantNameAadhaar declarantDateOfBirthAadhaar declarantAgeAadhaar declarantGenderAadhaar
  declarantFullAddressAadhaar`;

const verifiedIdentity = () => [
  checkbox(
    'declarantAadhaarConsent',
    'Consent of Declarant for using Aadhaar',
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity for the Declaration of Legal Heirs.',
    { optional: true, needed: 'Please provide your consent by checking the box for using Aadhaar.' },
  ),
  ...identified(
    aadhaarIds,
    'Declarant',
    byId(aadhaarIds, {
      aadhaarNumber: { needed: 'Please enter the Aadhaar number of the declarant.' },
      name: { placeholder: 'Name of declarant', needed: 'Please enter the name of the declarant.' },
      birthDate: {
        placeholder: 'Date of Birth of declarant',
        needed: 'Please enter the date of birth of the declarant.',
      },
      age: { name: 'Age ', placeholder: 'Age of declarant', needed: 'Please enter the age of the declarant.' },
      gender: {
        name: 'Gender ',
        placeholder: 'Gender of declarant',
        needed: 'Please select the gender of the declarant.',
      },
      address: { needed: 'Please enter the full address of the declarant.' },
    }),
  ),
];

const typedIdentity = () => [
  text('declarantName', 'Name of Declarant', {
    colSpan: 6,
    placeholder: 'Name of declarant',
    needed: 'Please enter the name of the declarant.',
  }),
  date('declarantDateOfBirth', 'Date of Birth', {
    colSpan: 6,
    placeholder: 'Date of Birth of declarant',
    needed: 'Please enter the date of birth of the declarant.',
    onChange: (editor) => {
      const born = editor.here.declarantDateOfBirth;
      editor.set('declarantAge', readDate(born) && calculateAge(born).year);
    },
  }),
  text('declarantAge', 'Age ', {
    colSpan: 6,
    placeholder: 'Age of declarant',
    disabled: true,
    needed: 'Please enter the age of the declarant.',
  }),
  select(
    'declarantGender',
    'Gender ',
    { woman: 'Woman', man: 'Man', other: 'Other' },
    { colSpan: 6, placeholder: 'Gender of declarant', needed: 'Please select the gender of the declarant.' },
  ),
];

const guardians = () => {
  const isParents = is('declarantGuardianType', 'parents');
  return cascade(
    ['declarantGuardianType'],
    [
      select(
        'declarantGuardianType',
        'Select Guardian type',
        { parents: 'Parents', 'legal-guardian': 'Legal Guardian' },
        { colSpan: 6, needed: REQUIRED },
      ),
      text('declarantMotherName', "Mother's Name", {
        when: isParents,
        colSpan: 6,
        needed: 'Please enter the name of the mother.',
      }),
      text('declarantFatherName', "Father's Name", {
        when: isParents,
        colSpan: 6,
        needed: 'Please enter the name of the father.',
      }),
      entries(
        'declarentLegalGuardianDetails',
        'Legal Guardian Details',
        [
          text('declarantLegalGuardianName', 'Legal Guardian Name', {
            needed: 'Legal Guardian Name is required for guardian.',
          }),
        ],
        {
          when: is('declarantGuardianType', 'legal-guardian'),
          optional: true,
          needed: 'Please provide legal guardian details.',
        },
      ),
    ],
  );
};

const nationality = () => {
  const isIndian = is('declarantNationality', '97');
  const isForeigner = all(has('declarantNationality'), not(isIndian));
  return cascade(
    ['declarantNationality'],
    [
      lookedUpSelect(
        'declarantNationality',
        'Nationality',
        { ...nationalities('Failed to fetch nationalities'), alsoAfter: ['typeOfDeclaration'] },
        { options: { labelKey: 'nameEnglish', valueKey: 'code' }, disabled: isResident, needed: REQUIRED },
      ),
      text('fullAddressOfCountry', 'Full address of the country of origin ', {
        when: isForeigner,
        placeholder: 'Full address',
        needed: 'Please enter the full address of the country.',
      }),
      file('extractOfPassport', 'Upload Extract of Passport', {
        when: isForeigner,
        needed: 'Please upload the extract of the passport.',
      }),
      select(
        'declarantReligion',
        'Religion',
        {
          hinduism: 'Hinduism',
          christianity: 'Christianity',
          islam: 'Islam',
          sikhism: 'Sikhism',
          jainism: 'Jainism',
          buddhism: 'Buddhism',
          zoroastrianism: 'Zoroastrianism',
          judaism: 'Judaism',
          atheism: 'Atheism',
          others: 'Others',
        },
        { colSpan: 6, needed: REQUIRED, onChange: clears('declarantSpecifyOtherReligion') },
      ),
      text('declarantSpecifyOtherReligion', 'Specify Religion', {
        when: is('declarantReligion', 'others'),
        colSpan: 6,
        needed: 'Please specify the religion.',
      }),
      select(
        'declarantCategory',
        'Category',
        { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
        { when: isIndian, colSpan: 6, needed: 'Please select your category' },
      ),
    ],
  );
};

const contact = () => [
  text('declarantAadhaarMobileNumber', 'Mobile Number (Linked with Aadhaar)', {
    when: not(isForeign),
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Mobile Number linked with Aadhaar',
    needed: 'Please enter the mobile number of the declarant.',
  }),
  text('declarantMobileNumber', 'Mobile Number', {
    when: isForeign,
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile number is required.',
  }),
  text('declarantAlternateMobileNo', 'Alternate Mobile No.', {
    colSpan: 6,
    maxLength: 10,
    placeholder: 'Alternate Mobile Number',
    optional: true,
  }),
  text('declarantEmailId', 'E-mail Id ', { colSpan: 6, placeholder: 'E-mail Id', optional: true }),
];

export const declarant = (): Subform => ({
  id: 'registration-details',
  name: 'Registration Details',
  fields: [
    ...onlyWhen(not(isAbroad), verifiedIdentity()),
    ...onlyWhen(isAbroad, typedIdentity()),
    ...ageProof(),
    ...guardians(),
    image('declarantUploadPhoto', "Declarant's Passport Size Photo", { needed: REQUIRED }),
    ...nationality(),
    ...contact(),
    ...onlyWhen(isResident, residency()),
  ],
});
