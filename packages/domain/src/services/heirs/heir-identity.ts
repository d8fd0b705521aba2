import { branches } from '../../form-kit/branches.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, date, file, text } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { calculateAge } from '../../form-model/dates.ts';

export const identityByPaper = () => [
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
    onChange: countsAge('legalHeirBirthDate', 'legalHeirAge', ({ month }) => month()),
  }),
  text('legalHeirAge', 'Age', { colSpan: 6, placeholder: 'Age of legal heir', disabled: true }),
];

const ids: IdentityIds = {
  aadhaarNumber: 'legalHeirAadhaarNumber',
  name: 'legalHeirNameAadhaar',
  birthDate: 'legalHeirBirthDateAadhaar',
  age: 'legalHeirAgeAadhaar',
  gender: 'legalHeirGenderAadhaar',
  address: 'legalHeirFullAddressAadhaar',
};

export const identityByAadhaar = () => [
  checkbox(
    'legalHeirAadhaarConsent',
    'Consent of Legal Heir for using Aadhaar',
    'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity as a Legal Heirs.',
    { optional: true, needed: 'Please select the consent.' },
  ),
  ...identified(
    ids,
    'Legal Heir',
    {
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
    },
    { given: ['legalHeirAadhaarConsent', 'legalHeirUploadPhoto'], writeAge: (born) => calculateAge(born).month() },
  ),
];
