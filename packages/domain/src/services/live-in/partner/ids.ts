import { idsFor } from '../../../form-kit/ids.ts';

/** Who stands for a partner's family, from the age of 21 on and below it. */
export const guardianIds = idsFor([
  ...(['typeAbove', 'typeBelow', 'motherAbove', 'fatherAbove', 'listAbove', 'nameAbove'] as const),
  ...(['motherBelow', 'fatherBelow', 'listBelow', 'nameBelow'] as const),
]);

export const nationalityIds = idsFor([
  ...(['nationality', 'countryOfOrigin', 'passport', 'religion', 'otherReligion', 'category'] as const),
]);

const DECREE = [
  ...(['date', 'way', 'proof', 'court', 'mode', 'cnrNumber', 'highCourtButton', 'districtCourtButton'] as const),
  ...(['courtAddress', 'filingDate', 'caseType', 'caseStatus', 'objection', 'finalOrder'] as const),
  ...(['state', 'district', 'complex', 'establishment', 'districtCourt', 'highCourt', 'supremeCourt'] as const),
  ...(['caseNumber', 'caseYear'] as const),
];
const UPLOADS = [
  ...(['upload', 'certificateNumber', 'organization', 'organizationAddress', 'organizationProof'] as const),
];
export const decreeIds = idsFor([...DECREE, 'diaryNumber', 'cnrOnDecree', ...UPLOADS]);
/** The same with the CNR number before the diary number. */
export const decreeIdsByCnr = idsFor([...DECREE, 'cnrOnDecree', 'diaryNumber', ...UPLOADS]);

export const parentIds = idsFor([
  ...(['heading', 'name', 'mobileNumber', 'address', 'email'] as const),
  ...(['guardianHeading', 'guardians', 'guardianName', 'guardianMobileNumber'] as const),
  ...(['guardianAddress', 'guardianEmail'] as const),
]);
