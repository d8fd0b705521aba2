import { religions } from '../../form-kit/blocks/nationality.ts';
import { branches } from '../../form-kit/branches.ts';
import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import { type Field, file, heading, select, serverSelect, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { answersIn, cascade, onlyWhen } from '../../form-kit/revise.ts';
import { REQUIRED } from '../../records/plain-errors.ts';
import { permanentAddressOfHeir, presentAddressOfHeir } from './heir-address.ts';
import { identityByAadhaar, identityByPaper } from './heir-identity.ts';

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
    serverSelect('legalHeirNationality', 'Nationality', nationalities('Error fetching nationalities'), {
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
  const fields = [
    heading('legalHeirDetails', 'Legal Heir Details'),
    ...branches(
      'legalHeirAadhaarVerified',
      "Whether the declarant's wants to get this Legal Heir Aadhaar Verified?",
      { yes: ['Yes', ...identityByAadhaar()], no: ['No', ...identityByPaper()] },
      { optional: true, allowClear: true, needed: REQUIRED },
    ),
    ...onlyWhen(has('legalHeirAadhaarVerified'), person()),
  ];
  return onlyWhen(isRelated, cascade(['legalHeirAadhaarVerified'], fields));
};
