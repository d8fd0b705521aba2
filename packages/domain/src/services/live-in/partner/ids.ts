/** Who stands for a partner's family, from the age of 21 on and below it. */
export type GuardianIds = Record<
  | ('typeAbove' | 'typeBelow' | 'motherAbove' | 'fatherAbove' | 'listAbove' | 'nameAbove')
  | ('motherBelow' | 'fatherBelow' | 'listBelow' | 'nameBelow'),
  string
>;

export type NationalityIds = Record<
  'nationality' | 'countryOfOrigin' | 'passport' | 'religion' | 'otherReligion' | 'category',
  string
>;

const _DECREE = [
  ...(['date', 'way', 'proof', 'court', 'mode', 'cnrNumber', 'highCourtButton', 'districtCourtButton'] as const),
  ...(['courtAddress', 'filingDate', 'caseType', 'caseStatus', 'objection', 'finalOrder'] as const),
  ...(['state', 'district', 'complex', 'establishment', 'districtCourt', 'highCourt', 'supremeCourt'] as const),
  ...(['caseNumber', 'caseYear'] as const),
];
const _UPLOADS = [
  ...(['upload', 'certificateNumber', 'organization', 'organizationAddress', 'organizationProof'] as const),
];
export type DecreeIds = Record<
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrNumber' | 'highCourtButton')
  | ('districtCourtButton' | 'courtAddress' | 'filingDate' | 'caseType' | 'caseStatus' | 'objection')
  | ('finalOrder' | 'state' | 'district' | 'complex' | 'establishment' | 'districtCourt' | 'highCourt')
  | ('supremeCourt' | 'caseNumber' | 'caseYear' | 'diaryNumber' | 'cnrOnDecree' | 'upload')
  | ('certificateNumber' | 'organization' | 'organizationAddress' | 'organizationProof'),
  string
>;
/** The same with the CNR number before the diary number. */
export type DecreeIdsByCnr = Record<
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrNumber' | 'highCourtButton')
  | ('districtCourtButton' | 'courtAddress' | 'filingDate' | 'caseType' | 'caseStatus' | 'objection')
  | ('finalOrder' | 'state' | 'district' | 'complex' | 'establishment' | 'districtCourt' | 'highCourt')
  | ('supremeCourt' | 'caseNumber' | 'caseYear' | 'cnrOnDecree' | 'diaryNumber' | 'upload')
  | ('certificateNumber' | 'organization' | 'organizationAddress' | 'organizationProof'),
  string
>;

export type ParentIds = Record<
  | ('heading' | 'name' | 'mobileNumber' | 'address' | 'email' | 'guardianHeading' | 'guardians')
  | ('guardianName' | 'guardianMobileNumber' | 'guardianAddress' | 'guardianEmail'),
  string
>;
