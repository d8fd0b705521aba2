import { needsInHomeState } from '../../form-kit/address-needs.ts';
import { type Condition, is } from '../../form-kit/conditions.ts';
import { given, needs, type Rule, wrong } from '../../form-kit/rules.ts';
import { readDate } from '../../form-model/dates.ts';
import { distributionReportLocationRule } from '../../records/report-location.ts';
import { isDeclaredAlone } from './declaration.ts';
import { informationCategories } from './information.ts';
import { isDateRange } from './open-access.ts';
import {
  isCertifiedExtract,
  isOpenAccess,
  isRestrictedAccess,
  needsTypeOfReport,
  searchesLegalHeirs,
  searchesWill,
} from './request.ts';
import { isOtherHeir, wantsCopyOfDeclaration, wantsCopyOfWill } from './searches.ts';
import { subRegistrarIds } from './sub-registrar.ts';

const typed = (answer: unknown) => (typeof answer === 'string' ? answer : '');

const needsLength = (id: string, length: number, message: string) =>
  wrong(id, message, ({ here }) => typed(here[id]).length !== length);

/** The people whose data is handed out, and those who ask for it, are named by consent, numbers and name. */
const needsPerson = ([consent, aadhaarNumber, name, mobileNumber]: [string, string, string, string], unit: string) => [
  needs({
    [consent]: 'Consent for using Aadhaar is required.',
    [aadhaarNumber]: `Aadhaar Number is required and must be exactly 12 ${unit}.`,
  }),
  wrong(name, 'Name is required.', ({ here }) => typed(here[name]).trim() === ''),
  needsLength(mobileNumber, 10, `Mobile Number is required and must be exactly 10 ${unit}.`),
];

const subRegistrar = [
  needs({
    subRegistrarPresentState: 'State is required',
    subRegistrarPresentVdDistrict: 'District is required',
    subRegistrarPresentVdTehsil: 'Tehsil is required',
  }),
  needsInHomeState(subRegistrarIds, {
    messages: {
      gramPanchayat: 'Gram Panchayat is required',
      nagarPanchayat: 'Nagar Panchayat is required',
      nagarPalika: 'Nagar Palika is required',
      nagarNigam: 'Nagar Nigam is required',
      ward: 'Ward Number is required',
      cantonmentBoard: 'Cantonment Board is required',
    },
    wardAfterBody: true,
  }),
];

const placeOfReport: Rule = ({ here }, report) => {
  const lacking = distributionReportLocationRule(here);
  if (lacking) report(lacking.path, lacking.message);
};

const endsBeforeItBegins: Condition = ({ here }) => readDate(here.fromReportDate)! > readDate(here.toReportDate)!;

const openAccess = [
  needs({
    typeOfReport: 'Type of Report is required when the Request Category is "Open Access".',
    reportType: 'Report Type is required',
    district: 'District is required',
  }),
  placeOfReport,
  needs({ selectServiceForOpenAccess: 'Service for Open Access is required.' }),
  ...informationCategories.map(({ id, when }) => given(when!, needs({ [id]: 'Field is required' }))),
  needs({ reportRange: 'Report Range is required.' }),
  given(
    isDateRange,
    needs({
      fromReportDate: "From Date is required when 'Date Range' is selected.",
      toReportDate: "To Date is required when 'Date Range' is selected.",
    }),
    wrong('toReportDate', "'To Date' cannot be earlier than 'From Date'.", endsBeforeItBegins),
  ),
  given(
    is('reportRange', 'select-interval'),
    needs({ selectInterval: "Select Interval is required when 'Select Interval' is chosen." }),
  ),
  given(
    is('ageFieldType', 'range'),
    needs({ fromAgeByRange: 'From Age is required', toAgeByRange: 'To Age is required' }),
  ),
  given(is('ageFieldType', 'manual'), needs({ manualAge: 'Age is required' })),
];

const restrictedAccess = [
  ...needsPerson(
    [
      'womanRestrictedAccessAadhaarConsent',
      'womanRestrictedAccessAadhaarNumber',
      'womanRestrictedAccessName',
      'womanRestrictedAccessMobileNumber',
    ],
    'digits',
  ),
  ...needsPerson(
    [
      'manRestrictedAccessAadhaarConsent',
      'manRestrictedAccessAadhaarNumber',
      'manRestrictedAccessName',
      'manRestrictedAccessMobileNumber',
    ],
    'digits',
  ),
  needs({ selectCategoryForRestrictedAccess: 'This field is required when access is restricted.' }),
  wrong(
    'selectPartner',
    'You must select at least one partner when a category for restricted access is chosen.',
    ({ here: { selectCategoryForRestrictedAccess: categories, selectPartner: partners } }) =>
      Boolean(categories) && !(partners as unknown[] | undefined)?.length,
  ),
];

const willSearch = [
  needsLength(
    'aadhaarNumberOfTestator',
    12,
    'Aadhaar Number of Testator is required and must be exactly 12 characters long.',
  ),
  needsLength(
    'mobileNumberOfTestator',
    10,
    'Mobile Number of Testator is required and must be exactly 10 characters long.',
  ),
  needs({ relationshipWithTestator: 'Relationship with Testator is required.' }),
  given(
    wantsCopyOfWill,
    needs({
      certifiedCopyUploadDeathCertificateOfTestator:
        'Death Certificate of Testator must be uploaded if certified copy is requested.',
    }),
  ),
  ...needsPerson(
    [
      'applicantSearchRegisteredWillAadhaarConsent',
      'applicantSearchRegisteredWillAadhaarNumber',
      'applicantSearchRegisteredWillName',
      'applicantSearchRegisteredWillMobileNumber',
    ],
    'characters long',
  ),
];

const legalHeirSearch = [
  needsLength(
    'aadhaarNumberOfDeclarant',
    12,
    'Aadhaar Number of Declarant is required and must be exactly 12 characters long.',
  ),
  needsLength(
    'mobileNumberOfDeclarant',
    10,
    'Mobile Number of Declarant is required and must be exactly 10 characters long.',
  ),
  needs({ relationshipWithDeclarantAsLegalHeir: 'Relationship with Declarant as a Legal Heir is required.' }),
  given(
    isOtherHeir,
    needs({ relationshipWithDeclarantSpecify: 'Specify the Relationship is required when "Other" is selected.' }),
  ),
  given(
    wantsCopyOfDeclaration,
    needs({
      certifiedCopyUploadDeathCertificateOfDeclarant:
        'Death Certificate of Declarant must be uploaded if certified copy is requested.',
    }),
  ),
  ...needsPerson(
    [
      'applicantSearchLegalHeirAadhaarConsent',
      'applicantSearchLegalHeirAadhaarNumber',
      'applicantSearchLegalHeirName',
      'applicantSearchLegalHeirMobileNumber',
    ],
    'characters long',
  ),
];

export const rules: Rule[] = [
  needs({ selectRequestCategory: 'Select the Request Category is required.' }),
  given(
    needsTypeOfReport,
    needs({ typeOfReport: 'Select the Type of Report is required for the chosen Request Category.' }),
  ),
  given(isCertifiedExtract, given(isOpenAccess, ...subRegistrar)),
  given(
    searchesWill,
    needs({
      willDoYouWantCertifiedCopy: 'Select whether you want a Certified Copy for the Last Testamentary Document.',
    }),
  ),
  given(
    searchesLegalHeirs,
    needs({
      legalHeirDoYouWantCertifiedCopy: 'Select whether you want a Certified Copy for the Legal Heir Declaration.',
    }),
  ),
  given(isOpenAccess, ...openAccess),
  given(isRestrictedAccess, ...restrictedAccess),
  given(searchesWill, ...willSearch),
  given(searchesLegalHeirs, ...legalHeirSearch),
  given(isDeclaredAlone, needs({ commonIDeclaration: 'You must agree to the declaration.' })),
  given(isRestrictedAccess, needs({ commonWeDeclaration: 'You must agree to the declaration.' })),
];
