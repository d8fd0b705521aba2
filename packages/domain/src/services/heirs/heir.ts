import { religions } from '../../form-kit/blocks/nationality.ts';
import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import { identified, identityIds } from '../../form-kit/ekyc.ts';
import type { Field } from '../../form-kit/field.ts';
import { checkbox, date, file, heading, lookedUpSelect, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { byId } from '../../form-kit/ids.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { answersIn, cascade, onlyWhen } from '../../form-kit/revise.ts';
import { calculateAge, readDate } from '../../form-model/dates.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { branches } from './branches.ts';
import { permanentAddressOfHeir, presentAddressOfHeir } from './heir-address.ts';

const identityByPaper = () => [
  ...branches(
    'legalHeirSelectIdentityOfProof',
    'Select Proof Of Identity',
    {
      pan: ['PAN', file('legalHeirPanIdentityProof', 'Upload Copy of PAN', { needed: 'Please upload the PAN card.' })],
      passport: [
        'Passport',
        file('legalHeirPassportIdentityProof', 'Upload Copy of Passport', { needed: 'Please upload the Passport.' }),
      ],
    },
    { needed: 'Please select identity proof.' },
  ),
  text('legalHeirName', 'Name', { colSpan: 6, placeholder: 'Name of legal heir', needed: 'Please enter the name.' }),
  date('legalHeirBirthDate', 'Date of Birth', {
    colSpan: 6,
    needed: 'Please enter the date of birth.',
    onChange: (editor) => {
      const born = editor.here.legalHeirBirthDate;
      editor.set('legalHeirAge', readDate(born) && calculateAge(born).month());
    },
  }),
  text('legalHeirAge', 'Age', { colSpan: 6, placeholder: 'Age of legal heir', disabled: true }),
];

const aadhaarIds = identityIds`
  legalHeirAadhaarNumber legalHeirNameAadhaar legalHeirBirthDateAadhaar legalHeirAgeAadhaar legalHeirGenderAadhaar
  legalHeirFullAddressAadhaar`;

const identityByAadhaar = () => [
  checkbox(
    'legalHeirAadhaarConsent',
    'Consent of Legal Heir for using Aadhaar',
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity as a Legal Heirs.',
    { optional: true, needed: 'Please select the consent.' },
  ),
  ...identified(
    aadhaarIds,
    'Legal Heir',
    byId(aadhaarIds, {
      aadhaarNumber: { name: 'Aadhaar Number', needed: 'Aadhaar number is required.' },
      name: {
        name: 'Name  aadhaar',
        placeholder: 'Name of legal heir',
        needed: 'Name as per Aadhaar is required.',
      },
      birthDate: { needed: 'Date of birth as per Aadhaar is required.' },
      age: { type: 'string', placeholder: 'Age of legal heir', needed: 'Age as per Aadhaar is required.' },
      gender: { placeholder: 'Gender of legal heir', needed: 'Gender is required.' },
      address: {
        name: 'Full Address',
        placeholder: 'Full Address of legal heir',
        needed: 'Address as per Aadhaar is required.',
      },
    }),
    { writeAge: (born) => calculateAge(born).month() },
  ),
];

/** What depends on where the heir comes from, but for the permanent address. */
const origin = (): Field[] => {
  const isIndian = is('legalHeirNationality', '97');
  return [
    select(
      'legalHeirCateogry',
      'Category',
      { general: 'General', obc: 'OBC', sc: 'SC', st: 'ST' },
      { when: isIndian, colSpan: 6, needed: 'Please select the category.' },
    ),
    text('legalHeirFullAddress', 'Full Address of country of origin', {
      when: all(has('legalHeirNationality'), not(isIndian)),
      placeholder: 'Full Address',
      needed: 'Please enter the full address.',
    }),
    select('legalHeirReligion', 'Religion', religions(), {
      when: isIndian,
      colSpan: 6,
      needed: 'Please select the religion.',
      onChange: clears('legalHeirSpecifyReligion'),
    }),
    text('legalHeirSpecifyReligion', 'Specify Religion', {
      when: is('legalHeirReligion', 'other'),
      needed: 'Please specify your religion.',
    }),
  ];
};

const contact = () => [
  text('legalHeirMobileNumber', 'Mobile Number', { colSpan: 6, maxLength: 10, needed: REQUIRED }),
  text('legalHeirEmailId', 'E-mail Id', { colSpan: 6, optional: true }),
  file('legalHeirUploadPhoto', 'Upload Photograph', { needed: REQUIRED }),
];

const person = () => {
  const [originFields, permanentAddress] = [origin(), permanentAddressOfHeir()];
  return [
    lookedUpSelect('legalHeirNationality', 'Nationality', nationalities('Error fetching nationalities'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
      needed: REQUIRED,
      onChange: clears(...answersIn([...originFields, ...permanentAddress])),
    }),
    ...originFields,
    ...contact(),
    ...presentAddressOfHeir(),
    ...permanentAddress,
  ];
};

const isRelated = any(has('classOneHeirs'), has('classTwoHeirs'), is('selectClassOfLegalHeirs', 'other-relatives'));

/** Who the heir is, asked once the relation is given. */
export const heir = () => {
  const isVerified = (answer: string) => is('legalHeirAadhaarVerified', answer);
  const fields = [
    heading('legalHeirDetails', 'Legal Heir Details'),
    select(
      'legalHeirAadhaarVerified',
      "Whether the declarant's wants to get this Legal Heir Aadhaar Verified?",
      YES_NO,
      { optional: true, allowClear: true, needed: REQUIRED },
    ),
    ...onlyWhen(isVerified('no'), identityByPaper()),
    ...onlyWhen(isVerified('yes'), identityByAadhaar()),
    ...onlyWhen(has('legalHeirAadhaarVerified'), person()),
  ];
  return onlyWhen(isRelated, cascade(['legalHeirAadhaarVerified'], fields));
};
