import { branches } from '../../form-kit/branches.ts';
import { is } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, date, file, select, text } from '../../form-kit/fields.ts';
import { countsAge } from '../../form-kit/handlers.ts';
import { clearsDownTo, onlyWhen } from '../../form-kit/revise.ts';
import { calculateAge } from '../../form-model/dates.ts';

const proofOfIdentity = () =>
  clearsDownTo(
    branches(
      'legalHeirSelectIdentityOfProof',
      'Select Proof Of Identity',
      {
        pan: [
          'PAN',
          file('legalHeirPanIdentityProof', 'Upload Copy of PAN', { needed: 'Please upload the PAN card.' }),
        ],
        passport: [
          'Passport',
          file('legalHeirPassportIdentityProof', 'Upload Copy of Passport', { needed: 'Please upload the Passport.' }),
        ],
      },
      { needed: 'Please select identity proof.' },
    ),
    { legalHeirSelectIdentityOfProof: 'legalHeirPassportIdentityProof' },
  );

const ids: IdentityIds = {
  aadhaarNumber: 'legalHeirAadhaarNumber',
  name: 'legalHeirNameAadhaar',
  birthDate: 'legalHeirBirthDateAadhaar',
  age: 'legalHeirAgeAadhaar',
  gender: 'legalHeirGenderAadhaar',
  address: 'legalHeirFullAddressAadhaar',
};

const verified = () =>
  identified(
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
  );

/** Who the heir is, as the e-KYC tells it or by a paper. */
export function identityOfHeir() {
  const byAadhaar = is('legalHeirAadhaarVerified', 'yes');
  const byPaper = is('legalHeirAadhaarVerified', 'no');
  const [aadhaarNumber, ...told] = verified();
  return [
    select(
      'legalHeirAadhaarVerified',
      "Whether the declarant's wants to get this Legal Heir Aadhaar Verified?",
      { yes: 'Yes', no: 'No' },
      { optional: true, allowClear: true },
    ),
    ...onlyWhen(byPaper, proofOfIdentity()),
    ...onlyWhen(byAadhaar, [
      checkbox(
        'legalHeirAadhaarConsent',
        'Consent of Legal Heir for using Aadhaar',
        'I, hereby, give my consent to the Government of Veldoria to use my Aadhaar number to establish and authenticate my identity as a Legal Heirs.',
        { optional: true, needed: 'Please select the consent.' },
      ),
      aadhaarNumber!,
    ]),
    text('legalHeirName', 'Name', {
      when: byPaper,
      colSpan: 6,
      placeholder: 'Name of legal heir',
      needed: 'Please enter the name.',
    }),
    ...onlyWhen(byAadhaar, told),
    date('legalHeirBirthDate', 'Date of Birth', {
      when: byPaper,
      colSpan: 6,
      needed: 'Please enter the date of birth.',
      ...countsAge('legalHeirBirthDate', 'legalHeirAge', ({ month }) => month()),
    }),
    text('legalHeirAge', 'Age', { when: byPaper, colSpan: 6, placeholder: 'Age of legal heir', disabled: true }),
  ];
}
