/*
 * Builds the two open access subforms: the choice of service with its category, and the range of
 * dates to report on. Answers depend on one another from top to bottom, so a change resets what
 * follows it: service, category, range, then data fields.
 */
import { has, is } from '../../form-kit/conditions.ts';
import { date, heading, radio, type Subform, select } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';
import { idsIn } from '../../form-kit/revise.ts';
import { informationCategories, resetsReport } from './information.ts';

/**
 * informationCategories() is called twice, once for the ids to clear and once for the fields to
 * show. A category added there is thus cleared on a change of service without an edit here.
 */
export const openAccessSubsets = (): Subform => ({
  id: 'subsets-for-open-access',
  name: 'Subsets for Open Access',
  fields: [
    select(
      'selectServiceForOpenAccess',
      'Select the service',
      {
        'application-for-registration-of-marriage': 'Registration of Marriage',
        'acknowledgement-of-registered-marriage': 'Acknowledgement of Registered Marriage',
        'application-for-registration-of-divorce': 'Registration of Divorce/Nullity of Marriage',
        'application-for-live-in-relationship': 'Registration of Live-in Relationship',
        'application-termination-of-live-in-relationship': 'Termination of Live-in Relationship',
        'application-for-will': 'Testamentary Succession - Registration of Wills',
        'application-for-intestate-succession': 'Intestate Succession - Declaration of Legal Heirs',
      },
      {
        colSpan: 12,
        needed: 'Service for Open Access is required.',
        onChange: inTurn(clears(...idsIn(informationCategories())), resetsReport),
      },
    ),
    ...informationCategories(),
  ],
});

const resetsDataFields = resetsSubforms('selection-data-fields');
const isDateRange = is('reportRange', 'date-range');
/**
 * Shared by both dates, so that either one shows under the same condition and changing it resets
 * the data fields. It is spread first, and each date adds its own message.
 */
const boundary = { when: isDateRange, colSpan: 6, placeholder: 'YYYY-MM-DD', onChange: resetsDataFields } as const;

/**
 * Stays away until a service has been chosen.
 */
export const reportRange = (): Subform => ({
  id: 'report-range',
  name: 'Report Range',
  when: has('selectServiceForOpenAccess'),
  fields: [
    radio(
      'reportRange',
      'Report Range',
      { 'date-range': 'Date Range' },
      { colSpan: 6, needed: 'Report Range is required.', onChange: resetsDataFields },
    ),
    heading('dateRange', 'Date Range', { when: isDateRange, optional: false }),
    date('fromReportDate', 'From', {
      ...boundary,
      needed: "From Date is required when 'Date Range' is selected.",
    }),
    date('toReportDate', 'To', { ...boundary, needed: "To Date is required when 'Date Range' is selected." }),
  ],
});
