import { any, is } from '../../form-kit/conditions.ts';
import { choices, file, select, text } from '../../form-kit/fields.ts';
import { lookup } from '../../form-kit/lookup.ts';
import { births } from '../../form-kit/registries.ts';
import { cascade } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { isAbroad } from './jurisdiction.ts';

const DOCUMENTS = choices({
  'birth-certificate': 'Birth Certificate',
  '10th-class-mark-sheet': '10th Class Marksheet',
  'pan-card': 'PAN Card',
  passport: 'Passport',
});

const byNumber = is('declarantBirthAgeProofSelection', 'birth-certificate-number');
const byUpload = any(
  is('declarantBirthAgeProofSelection', 'other-proof-of-age'),
  is('declarantAgeProofSelection', '10th-class-mark-sheet', 'pan-card', 'passport'),
);

/** How old the declarant is: by the record of a birth certificate, fetched by its number, or by an upload. */
export const ageProof = () =>
  cascade(
    ['declarantAgeProofSelection', 'declarantBirthAgeProofSelection'],
    [
      select(
        'declarantAgeProofSelection',
        'Select document for Age proof',
        (scope) => (isAbroad(scope) ? DOCUMENTS.slice(-1) : DOCUMENTS),
        { colSpan: 6, needed: REQUIRED },
      ),
      select(
        'declarantBirthAgeProofSelection',
        'Select an option to provide the proof ',
        { 'birth-certificate-number': 'Birth Certificate Number', 'other-proof-of-age': 'Other Proof of Age' },
        {
          when: is('declarantAgeProofSelection', 'birth-certificate'),
          colSpan: 6,
          needed: 'Please select the type of birth certificate.',
        },
      ),
      ...lookup({
        numbers: [
          text('declarantCertificateRegistrationNumber', 'Birth Certificate Registration Number ', {
            when: byNumber,
            placeholder: 'Birth Certificate Registration Number of declarant',
            needed: 'Please enter the registration number of the birth certificate.',
          }),
        ],
        buttons: [
          {
            id: 'birthCertificateActionButton',
            registry: { ...births, empty: 'Birth Registration Number is required' },
          },
        ],
        results: {
          coupleChildBeforeChildName: text('declarantBirthCertificateRegistrationName', 'Name of the Person', {
            when: byNumber,
            colSpan: 6,
            needed: 'Please enter the name on the birth certificate.',
          }),
          coupleChildBeforeChildBirthDate: text('declarantBirthCertificateRegistrationDateOfBirth', 'Date of Birth', {
            when: byNumber,
            colSpan: 6,
            needed: 'Please enter the date of birth on the birth certificate.',
          }),
        },
      }),
      file('declarantUploadAgeProof', 'Upload Proof of Age ', {
        when: byUpload,
        needed: 'Please upload the age proof document.',
      }),
    ],
  );
