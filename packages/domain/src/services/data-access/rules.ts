/*
 * Lists what a data request must satisfy before it is accepted, as rules grouped by request
 * category. Much of it is taken from the form's own fields through demands(), so a field changed
 * in its builder changes here as well. Checks that fields don't express, such as exact lengths and
 * the order of dates, are written out by id. asks() joins the groups and puts each one under the
 * condition of its category.
 */
import { all, type Condition, has, is, not } from '../../form-kit/conditions.ts';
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
import { openAccessSubsets, reportRange } from './open-access.ts';
import type { PersonIds } from './person.ts';
import { request } from './request.ts';
import { restrictedAccessSubsets, womanIds } from './restricted-access.ts';
import { declarant, testator, willApplicantIds } from './searches.ts';
import { subRegistrar } from './sub-registrar.ts';

const missing = (id: string, message: string): Rule => wrong(id, message, not(has(id)));

/**
 * An unanswered field becomes '' and so has length 0, which fails a length check instead of
 * throwing. A number is counted by its written form: 9876543210 gives 10.
 */
const textOf = (answer: unknown) => String(answer ?? '');

/** Asks for a number with so many signs; `unit` is what they are called. */
const numbered = (id: string, name: string, length: number, unit: string): Rule =>
  wrong(
    id,
    `${name} is required and must be exactly ${length} ${unit}.`,
    ({ here }) => textOf(here[id]).length !== length,
  );

/**
 * `unit` changes the wording of the messages and not the checks. A name of blanks counts as
 * missing because it is trimmed first. E-mail has no rule here, in keeping with its optional
 * field.
 */
const demandsOfPerson = (ids: PersonIds, unit: string): Rule[] => [
  missing(ids.consent, 'Consent for using Aadhaar is required.'),
  missing(ids.aadhaarNumber, `Aadhaar Number is required and must be exactly 12 ${unit}.`),
  wrong(ids.name, 'Name is required.', ({ here }) => textOf(here[ids.name]).trim() === ''),
  numbered(ids.mobileNumber, 'Mobile Number', 10, unit),
];

/**
 * Equal dates pass because the comparison is strict: 2024-05-02 to 2024-05-02 is accepted, while
 * 2024-05-03 to 2024-05-02 is refused.
 */
const endsBeforeItBegins: Condition = ({ here }) => readDate(here.fromReportDate)! > readDate(here.toReportDate)!;

/**
 * The comparison of dates comes after the demands on the report range, so a missing date is asked
 * for first. Its message is attached to the 'To' date.
 */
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

/**
 * A partner list that is absent and one that is empty are both refused, since neither has a length
 * above 0; ['woman'] passes.
 */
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

/**
 * The applicant is checked by id through demandsOfPerson, because willApplicant marks the name and
 * mobile number fields as optional.
 */
const testamentarySearch = (): Rule[] => [
  numbered('aadhaarNumberOfTestator', 'Aadhaar Number of Testator', 12, 'characters long'),
  numbered('mobileNumberOfTestator', 'Mobile Number of Testator', 10, 'characters long'),
  demands(testator().fields),
  ...demandsOfPerson(willApplicantIds, 'characters long'),
];

const legalHeirSearch = (): Rule[] => [
  numbered('aadhaarNumberOfDeclarant', 'Aadhaar Number of Declarant', 12, 'characters long'),
  numbered('mobileNumberOfDeclarant', 'Mobile Number of Declarant', 10, 'characters long'),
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
