import { religions } from '../../../form-kit/blocks/nationality.ts';
import { relationship } from '../../../form-kit/blocks/relations.ts';
import { identified, identityIds } from '../../../form-kit/ekyc.ts';
import type { Field } from '../../../form-kit/field.ts';
import { choices, text } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import { guardians } from '../party/guardians.ts';
import { category, nationality, religion } from '../party/origin.ts';

const identity = identityIds`
  individualAadharNumber individualName individualBirthDate individualAge individualGender individualAadharAddress`;

export const individual = (): Field[] =>
  amend(
    [
      ...identified(identity, 'Individual'),
      ...religion('individualReligion', 'individualSpecifyReligion'),
      ...nationality(
        'individualNationality',
        'individualFullAddressOfCountry',
        'individualUploadPassport',
        'individualCategory',
      ),
      category('individualCategory', 'individualNationality'),
      ...guardians(
        'individualSelectGuardianType',
        'individualMothersName',
        'individualFathersName',
        'individualGuardianNameTable',
      ),
      text('individualMobileNumber', 'Mobile No of Individual', {
        placeholder: 'Mobile No.',
        colSpan: 6,
        maxLength: 10,
        needed: 'Please provide the mobile number of the individual.',
      }),
      text('individualEmailId', 'E-mail ID of Individual', { placeholder: 'E-mail ID', colSpan: 6, optional: true }),
      ...relationship('individualRelationshipWithTestator', 'individualSpecifyRelationshipWithTestator'),
    ],
    {
      individualAadharNumber: {
        name: 'Aadhaar Number',
        needed: 'Please provide the Aadhaar number for the individual.',
      },
      individualName: {
        name: 'Individual Name',
        placeholder: 'Name',
        needed: 'Please provide the name of the individual.',
      },
      individualBirthDate: { needed: 'Please provide the date of birth for the individual.' },
      individualAge: { needed: 'Please specify the age of the individual.' },
      individualGender: { needed: 'Please specify the gender of the individual.' },
      individualAadharAddress: { needed: 'Please specify Full Address as per Aadhaar.' },
      individualReligion: {
        options: choices(religions('zoros')),
        needed: 'Please specify the Religion of the individual.',
      },
      individualSpecifyReligion: { needed: 'Please Specify Religion.' },
      individualNationality: { needed: 'Please select the nationality of the individual.' },
      individualFullAddressOfCountry: { needed: 'Full Address of your Country of Origin is required.' },
      individualUploadPassport: { needed: 'Upload Extracts of Passport is required.' },
      individualCategory: {
        options: choices({ general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' }),
        needed: 'Category is required.',
      },
      individualSelectGuardianType: { needed: 'Please select Guardian type.' },
      individualMothersName: { needed: 'Please provide the mother name of the individual.' },
      individualFathersName: { needed: 'Please provide the father name of the individual.' },
      individualGuardianNameTable: {
        name: 'Add Legal Guardian',
        type: 'object',
        colSpan: undefined,
        optional: true,
        fields: [text('individualLegalGuardianName', "Legal Guardian's Name")],
        needed: 'Please provide details of the legal guardian.',
      },
      individualRelationshipWithTestator: { needed: 'Please specify the Relationship with Testator.' },
      individualSpecifyRelationshipWithTestator: {
        placeholder: 'Specify Relationship',
        needed: 'Please Specify Relationship with Testator.',
      },
    },
  );
