import { all, type Condition, has, is } from '../../form-kit/conditions.ts';
import { demands, given, type Rule, wrong } from '../../form-kit/rules.ts';
import { readDate } from '../../form-model/dates.ts';
import {
  isCertifiedExtract,
  isOpenAccess,
  isRestrictedAccess,
  searchesLegalHeirs,
  searchesWill,
} from './conditions.ts';
import { dataFields, placeOfReport } from './data-fields.ts';
import { declarations } from './declarations.ts';
import { demandsOfPerson, missing, TEN_SIGNS, TWELVE_SIGNS, typed } from './identity.ts';
import { openAccessSubsets, reportRange } from './open-access.ts';
import { request } from './request.ts';
import { restrictedAccessSubsets, womanIds } from './restricted-access.ts';
import { declarant, testator, willApplicantIds } from './searches.ts';
import { subRegistrar } from './sub-registrar.ts';

const endsBeforeItBegins: Condition = ({ here }) => readDate(here.fromReportDate)! > readDate(here.toReportDate)!;

const openAccess = (): Rule[] => [
  missing('typeOfReport', 'Type of Report is required when the Request Category is "Open Access".'),
  demands(dataFields().fields),
  placeOfReport,
  demands(openAccessSubsets().fields),
  demands(reportRange().fields),
  given(
    is('reportRange', 'date-range'),
    wrong('toReportDate', "'To Date' cannot be earlier than 'From Date'.", endsBeforeItBegins),
  ),

  // Answers that stored requests may still hold although no field asks for them.
  given(
    is('reportRange', 'select-interval'),
    missing('selectInterval', "Select Interval is required when 'Select Interval' is chosen."),
  ),
  given(
    is('ageFieldType', 'range'),
    missing('fromAgeByRange', 'From Age is required'),
    missing('toAgeByRange', 'To Age is required'),
  ),
  given(is('ageFieldType', 'manual'), missing('manualAge', 'Age is required')),
];

const restrictedAccess = (): Rule[] => [
  ...demandsOfPerson(womanIds, 'digits'),
  demands(restrictedAccessSubsets().fields),
  given(
    has('selectCategoryForRestrictedAccess'),
    wrong(
      'selectPartner',
      'You must select at least one partner when a category for restricted access is chosen.',
      ({ here }) => !(here.selectPartner as unknown[] | undefined)?.length,
    ),
  ),
];

const testamentarySearch = (): Rule[] => [
  typed(
    'aadhaarNumberOfTestator',
    TWELVE_SIGNS,
    'Aadhaar Number of Testator is required and must be exactly 12 characters long.',
  ),
  typed(
    'mobileNumberOfTestator',
    TEN_SIGNS,
    'Mobile Number of Testator is required and must be exactly 10 characters long.',
  ),
  demands(testator().fields),
  ...demandsOfPerson(willApplicantIds, 'characters long'),
];

const legalHeirSearch = (): Rule[] => [
  typed(
    'aadhaarNumberOfDeclarant',
    TWELVE_SIGNS,
    'Aadhaar Number of Declarant is required and must be exactly 12 characters long.',
  ),
  typed(
    'mobileNumberOfDeclarant',
    TEN_SIGNS,
    'Mobile Number of Declarant is required and must be exactly 10 characters long.',
  ),
  demands(declarant().fields),
];

/** What is asked of a request, in the order in which people are told. */
export const asks = (): Rule[] => [
  demands(request().fields),
  given(all(isOpenAccess, isCertifiedExtract), demands(subRegistrar().fields)),
  given(isOpenAccess, ...openAccess()),
  given(isRestrictedAccess, ...restrictedAccess()),
  given(searchesWill, ...testamentarySearch()),
  given(searchesLegalHeirs, ...legalHeirSearch()),
  demands(declarations().fields),
];
