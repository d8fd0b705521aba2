import { relationship } from '../../form-kit/blocks/relations.ts';
import type { Subform } from '../../form-kit/compile.ts';
import { any, is } from '../../form-kit/conditions.ts';
import { identified, identityIds } from '../../form-kit/ekyc.ts';
import { checkbox, choices, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../form-kit/handlers.ts';
import { amend, cascade, onlyWhen } from '../../form-kit/revise.ts';
import { isFilledIn, isUploaded } from './modes.ts';
import { guardians } from './party/guardians.ts';
import { category, nationality, religion } from './party/origin.ts';
import { partyRelations } from './party/relations.ts';

const identity = identityIds`
  executorAadhaarNumber executorName executorBirthDate executorAge executorGender executorAadharAddress`;

/** Who registers an uploaded will as its executor need not be asked whether there is one. */
export const hasExecutor = any(is('anyExecutorForWill', 'yes'), isUploaded);

const resetsAddresses = resetsSubforms('present-address-of-executor', 'permanent-address-executor');

const contacts = () => [
  text('executorMobileNumber', 'Mobile Number of Executor (Linked with Aadhaar)', {
    placeholder: 'Aadhaar linked Mobile Number of Executor',
    colSpan: 6,
    maxLength: 10,
    needed: 'Mobile Number of Executor is required',
  }),
  text('executorAlternateMobileNumber', 'Alternate Mobile Number of Executor', {
    colSpan: 6,
    maxLength: 10,
    optional: true,
  }),
  text('executorEmail', 'E-mail ID of Executor', {
    placeholder: 'E-mail Id of Executor',
    colSpan: 6,
    optional: true,
  }),
];

const particulars = () =>
  amend(
    [
      ...identified(identity, 'Executor'),
      ...guardians(
        'executorSelectGuardianType',
        'executorMotherName',
        'executorFatherName',
        'executorLegalGuardianName',
      ),
      ...nationality(
        'executorNationality',
        'executorAddressOfOriginCountry',
        'executorUploadPassport',
        'executorCategory',
      ),
      ...religion('executorReligion', 'executorOtherReligion'),
      category('executorCategory', 'executorNationality'),
      ...relationship('executorDefineRelation', 'executorSpecifyRelation'),
      ...contacts(),
    ],
    {
      executorAadhaarNumber: { needed: 'Aadhaar Number of Executor is required' },
      executorName: { name: 'Name of the Executor', needed: 'Name of the Executor is required' },
      executorBirthDate: { needed: 'Date of Birth is required' },
      executorAge: { needed: 'Age is required' },
      executorGender: { needed: 'Ggender is required' },
      executorAadharAddress: { needed: 'Address is required' },
      executorSelectGuardianType: {
        name: 'Select Guardian Type',
        options: choices({ parents: 'Parents', 'legal-guardians': 'Legal Guardians' }),
        needed: 'Guardian Type is required',
      },
      executorMotherName: { name: 'Mother’s Name', placeholder: "Mother's Name", needed: "Mother's Name is required" },
      executorFatherName: { name: 'Father’s Name', placeholder: "Father's Name", needed: "Father's Name is required" },
      executorLegalGuardianName: {
        name: 'Legal Guardian’s Name',
        placeholder: "Legal Guaridan's Name",
        needed: "Legal Guardian's Name is required",
      },
      executorNationality: {
        needed: 'Nationality is required',
        onChange: [
          clears('executorAddressOfOriginCountry', 'executorUploadPassport', 'executorCategory'),
          clears('executorReligion', 'executorOtherReligion'),
          resetsAddresses,
        ],
      },
      executorAddressOfOriginCountry: { needed: 'Full address of country is required' },
      executorUploadPassport: { needed: 'Upload Extracts of Passport is required' },
      executorReligion: { needed: 'Religion is required', onChange: undefined },
      executorOtherReligion: { needed: 'Specify Religion is required' },
      executorCategory: { needed: 'Please select category' },
      executorDefineRelation: {
        name: 'Specify the relationship with the Testator',
        options: choices(partyRelations).map((each) => ({
          ...each,
          value: each.value.replace('brother-in-law', 'Brother-in-law'),
        })),
        needed: 'Specify the relationship with the Testator is required',
      },
      executorSpecifyRelation: { name: 'Specify Relationship', needed: 'Specify Relationship is required' },
    },
  );

export const executor = (): Subform => ({
  id: 'executor-details',
  name: 'Executors Details',
  fields: cascade(
    ['anyExecutorForWill'],
    [
      select('anyExecutorForWill', 'Is there any executor for your will?', YES_NO, {
        when: isFilledIn,
        needed: 'please select any executor for your will',
        onChange: resetsAddresses,
      }),
      checkbox(
        'executorAadhaarConsent',
        'Consent of Executor for Using Aadhaar',
        'I hereby give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for the Online Registration of will.',
        { when: isUploaded, needed: 'please check Consent of Executor for Using Aadhaar' },
      ),
      ...onlyWhen(hasExecutor, particulars()),
    ],
  ),
});
