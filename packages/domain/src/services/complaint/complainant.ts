import { religions } from '../../form-kit/blocks/nationality.ts';
import { all, has, is, not } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, file, type Subform, select, serverSelect, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { moved } from '../../form-kit/revise.ts';
import { asDay } from '../../form-model/dates.ts';
import { isAgainstIndividuals } from './conditions.ts';

const isIndian = is('complainantNationality', '97');
const isForeign = all(has('complainantNationality'), not(isIndian));

const identity: IdentityIds = {
  aadhaarNumber: 'complainantAadhaarNumber',
  name: 'complainantName',
  birthDate: 'complainantBirthDate',
  age: 'complainantAge',
  gender: 'complainantGender',
  address: 'complainantFullAddress',
};

export const complainant = (): Subform => ({
  id: 'complainant-personal-details',
  name: 'Details of Complainant',
  when: isAgainstIndividuals,
  fields: [
    checkbox(
      'complainantAadhaarConsent',
      'Consent of Complainant for Using Aadhaar',
      ' I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for filing a Complaint',
      { needed: 'Consent of Complainant for Using Aadhaar is required' },
    ),
    ...moved(
      identified(
        identity,
        'Complainant',
        {
          aadhaarNumber: { needed: 'Aadhaar Number of Complainant is required' },
          name: { needed: 'Name of Complainant is required' },
          birthDate: { placeholder: 'Birth date', needed: 'Birth Date is required' },
          age: { needed: 'Age is required' },
          gender: { needed: 'Gender is required' },
          address: { name: 'Full Address', needed: 'Full Address is required' },
        },
        { given: ['complainantAadhaarConsent'], writeDate: asDay },
      ),
      identity.gender,
      identity.name,
    ),
    text('complainantFatherOrHusbandName', 'Name of Father/Husband', { colSpan: 6 }),
    serverSelect('complainantNationality', 'Nationality', nationalities('Failed to fetch Nationalities.'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
      needed: 'Nationality is required',
      onChange: clears('complainantFullAddressOfCountryOrigin', 'complainantUploadPassport', 'complainantCategory'),
    }),
    text('complainantFullAddressOfCountryOrigin', 'Full Address of your Country of Origin', {
      when: isForeign,
      neededWhen: not(isIndian),
      needed: 'Full Address of Country Origin is required',
    }),
    file('complainantUploadPassport', 'Upload Extracts of Passport', {
      when: isForeign,
      neededWhen: not(isIndian),
      needed: 'Upload Passport is required',
    }),
    select('complainantReligion', 'Religion', religions(), {
      colSpan: 6,
      needed: 'Religion is required',
      onChange: clears('complainantSpecifyReligion'),
    }),
    text('complainantSpecifyReligion', 'Specify Religion', {
      when: is('complainantReligion', 'other'),
      colSpan: 6,
      needed: 'Specify Religion is required',
    }),
    select(
      'complainantCategory',
      'Category',
      { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
      { when: isIndian, colSpan: 6, needed: 'Category is required' },
    ),
    text('complainentMobileNumber', 'Mobile Number of Complainant (Linked with Aadhaar)', {
      colSpan: 6,
      maxLength: 10,
      needed: 'Mobile Number is required',
    }),
    text('complainentEmailId', 'E-mail ID of Complainant', { colSpan: 6, optional: true }),
    select(
      'complainentRelationshipWithParties',
      'Relationship to the Involved Parties',
      { neighbours: 'Neighbours', relative: 'Relative', friend: 'Friend', other: 'Other' },
      {
        colSpan: 6,
        needed: 'Relationship with Parties is required',
        onChange: clears('complainentOtherRelationshipWithParties'),
      },
    ),
    text('complainentOtherRelationshipWithParties', 'Specify Relationship', {
      when: is('complainentRelationshipWithParties', 'other'),
      colSpan: 6,
      needed: 'Other Relationship with Parties is required',
    }),
  ],
});
