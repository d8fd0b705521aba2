import { isIndian, religions } from '../../form-kit/blocks/nationality.ts';
import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import { type Field, file, heading, select, serverSelect, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { clearsDownTo, shownWhen } from '../../form-kit/revise.ts';
import { permanentAddressOfHeir, presentAddressOfHeir } from './heir-address.ts';
import { identityOfHeir } from './heir-identity.ts';

export const isIndianHeir = isIndian('legalHeirNationality');

export const originOfHeir = (): Field[] => [
  select(
    'legalHeirCateogry',
    'Category',
    { general: 'General', obc: 'OBC', sc: 'SC', st: 'ST' },
    { when: isIndianHeir, colSpan: 6, needed: 'Please select the category.' },
  ),
  text('legalHeirFullAddress', 'Full Address of country of origin', {
    when: all(has('legalHeirNationality'), not(isIndianHeir)),
    placeholder: 'Full Address',
    needed: 'Please enter the full address.',
    neededWhen: not(isIndianHeir),
  }),
  select('legalHeirReligion', 'Religion', religions(), {
    when: isIndianHeir,
    colSpan: 6,
    needed: 'Please select the religion.',
    onChange: clears('legalHeirSpecifyReligion'),
  }),
  text('legalHeirSpecifyReligion', 'Specify Religion', {
    when: is('legalHeirReligion', 'other'),
    needed: 'Please specify your religion.',
  }),
];

const contact = () => [
  text('legalHeirMobileNumber', 'Mobile Number', { colSpan: 6, maxLength: 10 }),
  text('legalHeirEmailId', 'E-mail Id', { colSpan: 6, optional: true }),
  file('legalHeirUploadPhoto', 'Upload Photograph'),
];

const isRelated = any(has('classOneHeirs'), has('classTwoHeirs'), is('selectClassOfLegalHeirs', 'other-relatives'));

/** Who the heir is, asked once the relation is given. */
export const heir = () => {
  const person = [
    serverSelect('legalHeirNationality', 'Nationality', nationalities('Error fetching nationalities'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
    }),
    ...originOfHeir(),
    ...contact(),
    ...presentAddressOfHeir(),
  ];
  return clearsDownTo(
    [
      ...shownWhen(isRelated, [heading('legalHeirDetails', 'Legal Heir Details'), ...identityOfHeir()]),
      ...shownWhen(has('legalHeirAadhaarVerified'), person),
      ...shownWhen(all(isRelated, isIndianHeir), permanentAddressOfHeir()),
    ],
    { legalHeirAadhaarVerified: 'legalHeirPermanentAddressLandmarkVD' },
    ['sameAsPresentAddressOfLegalHeir'],
  );
};
