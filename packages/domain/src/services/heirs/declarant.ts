import type { Subform } from '../../form-kit/compile.ts';
import { all, has, is, not } from '../../form-kit/conditions.ts';
import { entries, file, image, lookedUpSelect, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { cascade, onlyWhen } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { ageProof } from './age-proof.ts';
import { branches } from './branches.ts';
import { declarantIdentity } from './declarant-identity.ts';
import { isForeign, isResident } from './jurisdiction.ts';
import { residency } from './residency.ts';

const guardians = () =>
  branches(
    'declarantGuardianType',
    'Select Guardian type',
    {
      parents: [
        'Parents',
        text('declarantMotherName', "Mother's Name", { colSpan: 6, needed: 'Please enter the name of the mother.' }),
        text('declarantFatherName', "Father's Name", { colSpan: 6, needed: 'Please enter the name of the father.' }),
      ],
      'legal-guardian': [
        'Legal Guardian',
        entries(
          'declarentLegalGuardianDetails',
          'Legal Guardian Details',
          [
            text('declarantLegalGuardianName', 'Legal Guardian Name', {
              needed: 'Legal Guardian Name is required for guardian.',
            }),
          ],
          { optional: true, needed: 'Please provide legal guardian details.' },
        ),
      ],
    },
    { colSpan: 6, needed: REQUIRED },
  );

const RELIGIONS = {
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
};

const nationality = () => {
  const isIndian = is('declarantNationality', '97');
  const fields = [
    lookedUpSelect(
      'declarantNationality',
      'Nationality',
      { ...nationalities('Failed to fetch nationalities'), alsoAfter: ['typeOfDeclaration'] },
      { options: { labelKey: 'nameEnglish', valueKey: 'code' }, disabled: isResident, needed: REQUIRED },
    ),
    ...onlyWhen(all(has('declarantNationality'), not(isIndian)), [
      text('fullAddressOfCountry', 'Full address of the country of origin ', {
        placeholder: 'Full address',
        needed: 'Please enter the full address of the country.',
      }),
      file('extractOfPassport', 'Upload Extract of Passport', { needed: 'Please upload the extract of the passport.' }),
    ]),
    select('declarantReligion', 'Religion', RELIGIONS, {
      colSpan: 6,
      needed: REQUIRED,
      onChange: clears('declarantSpecifyOtherReligion'),
    }),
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
  ];
  return cascade(['declarantNationality'], fields);
};

const contact = () => {
  const mobileNumber = { colSpan: 6, maxLength: 10 } as const;
  return [
    text('declarantAadhaarMobileNumber', 'Mobile Number (Linked with Aadhaar)', {
      ...mobileNumber,
      when: not(isForeign),
      placeholder: 'Mobile Number linked with Aadhaar',
      needed: 'Please enter the mobile number of the declarant.',
    }),
    text('declarantMobileNumber', 'Mobile Number', {
      ...mobileNumber,
      when: isForeign,
      needed: 'Mobile number is required.',
    }),
    text('declarantAlternateMobileNo', 'Alternate Mobile No.', {
      ...mobileNumber,
      placeholder: 'Alternate Mobile Number',
      optional: true,
    }),
    text('declarantEmailId', 'E-mail Id ', { colSpan: 6, placeholder: 'E-mail Id', optional: true }),
  ];
};

export const declarant = (): Subform => ({
  id: 'registration-details',
  name: 'Registration Details',
  fields: [
    ...declarantIdentity(),
    ...ageProof(),
    ...guardians(),
    image('declarantUploadPhoto', "Declarant's Passport Size Photo", { needed: REQUIRED }),
    ...nationality(),
    ...contact(),
    ...onlyWhen(isResident, residency()),
  ],
});
