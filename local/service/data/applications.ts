/*
 * Builds one citizen's sample applications from a table of days, services, statuses and form data.
 * Each row becomes a new application that takes the row's id, times and data and is then moved to
 * the row's status, while drafts stop before that move. The finished list is also what the
 * clarifications are raised from.
 */
import { liveIn, provisionalLiveIn } from '../../../packages/domain/src/testing/samples/live-in.ts';
import { acknowledgement, marriage } from '../../../packages/domain/src/testing/samples/marriage.ts';
import { option } from '../../../packages/domain/src/testing/samples/values.ts';
import { filledInWill, recordedWill } from '../../../packages/domain/src/testing/samples/wills.ts';
import { type Application, clarify, moveTo, newApplication } from '../applications.ts';
import type { User } from './people.ts';

/**
 * The seventeen rows below can't number higher than 200416, so 200417 matches none of them, which
 * is what clarificationsOf asks about.
 */
export const complaint = {
  typeOfComplaint: option(
    'complaint-against-sub-registrar',
    'Complaint against Sub-registrar for failure to take action within the provided timeline',
  ),
  inactionApplicationId: 'IS-2026-200417',
  inactionDetailedDescriptionOfComplaint: 'No answer for six weeks',
  declarationOne: true,
};

type Row = [day: string, service: string, status: Application['status'], formData?: Application['formData']];

/** The newest first. */
const ROWS: Row[] = [
  ['2026-11-30', 'application-for-access-data-information', 'DRAFT'],
  ['2026-11-27', 'application-for-complaints', 'DRAFT', { typeOfComplaint: complaint.typeOfComplaint }],
  ['2026-11-12', 'application-for-intestate-succession', 'PENDING'],
  ['2026-10-21', 'application-for-complaints', 'CLARIFICATION', complaint],
  ['2026-10-05', 'application-for-complaints', 'APPEAL_CLARIFICATION', complaint],
  ['2026-09-18', 'application-for-access-data-information', 'REJECTED'],
  ['2026-09-02', 'application-for-codocil-registration', 'APPEAL_PENDING'],
  ['2026-08-14', 'application-for-registration-of-divorce', 'APPEAL_REJECTED'],
  ['2026-08-03', 'provisional-live-in-registration', 'AUTO_APPEAL'],
  ['2026-07-22', 'application-for-registration-of-marriage', 'UPDATION', marriage],
  ['2026-06-09', 'acknowledgement-of-registered-marriage', 'UPDATION', acknowledgement],
  ['2026-05-11', 'application-for-live-in-relationship', 'COMPLETED', liveIn],
  ['2026-04-16', 'application-for-will', 'COMPLETED', filledInWill],
  ['2026-03-20', 'application-for-will', 'UPDATED', recordedWill],
  ['2026-02-25', 'application-for-declaration-of-last-registered', 'COMPLETED'],
  ['2026-02-10', 'application-for-registration-of-marriage', 'COMPLETED', marriage],
  ['2026-01-28', 'application-for-live-in-relationship', 'COMPLETED', provisionalLiveIn],
];

export const applicationsOf = (user: User): Application[] =>
  ROWS.map(([day, slug, status, formData = {}], index) => {
    // Counts down because the newest row comes first: the oldest gets 0. At index 3 of 17 rows,
    // the complaint of 2026-10-21 becomes application-13 with a number ending in 200413.
    const number = ROWS.length - 1 - index;
    const createdAt = `${day}T06:15:00.000Z`;
    const id = `application-${number}`;
    // The row's values come after the spread so that they win over those of newApplication. Both
    // marriage rows hold the same sample object, so replace form data rather than change it in
    // place.
    const application = { ...newApplication(slug, user), id, createdAt, updatedAt: createdAt, formData };
    if (status === 'DRAFT') return application;
    application.applicationId = `${application.service.code}-2026-${200400 + number}`;
    moveTo(application, status, createdAt);
    return application;
  });

/**
 * The ending matches CLARIFICATION and APPEAL_CLARIFICATION alike, and both rows carry the
 * complaint whose field is questioned.
 */
export const clarificationsOf = (applications: Application[]) =>
  applications
    .filter(({ status }) => status.endsWith('CLARIFICATION'))
    .map((application) =>
      clarify(application, 'inactionApplicationId', 'Please check the application number: there is none like it'),
    );
