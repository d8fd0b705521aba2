/*
 * Makes a citizen's sample notifications out of the sample applications, so that the form ids,
 * numbers and service names in them lead to applications that exist in the same list. Helpers pick
 * the application for a status and cut it down to the metadata that notices share. The list of
 * notices is then completed with ids, the receiver and the time of reading.
 */
import type { notification } from '@hvn/domain';
import type { z } from 'zod';
import type { Application } from '../applications.ts';

/**
 * The shape before the schema parses it, so times are written as the schema takes them in.
 */
export type Notification = z.input<typeof notification>;

/** One of each type; every third has been read. */
export function notificationsOf(applications: Application[]): Notification[] {
  // The first application's creator receives everything, so the list must not be empty.
  const { id: receiverId, name: citizenName } = applications[0]!.createdBy;
  const officerName = 'Meera Joshi';
  // Takes the first match, which is the newest in a list sorted that way: for COMPLETED the
  // live-in relationship of 2026-05-11. A status used below but absent from the list makes the
  // caller fail on undefined.
  const first = (status: Application['status']) => applications.find((application) => application.status === status)!;
  const about = (status: Application['status']) => {
    // Drafts are no use here, as the sample rows give them no application number.
    const { id, applicationId, service } = first(status);
    return { formId: id, applicationId: applicationId!, serviceName: service.nameEnglish };
  };
  const registered = { ...about('COMPLETED'), registrationNumber: first('COMPLETED').registrationNumber! };
  // Shared by the hearing notices, so that the schedule and the three reschedule requests speak of
  // one hearing.
  const hearing = { hearingId: 'hearing-1', officerName, citizenName };
  const requestId = 'request-1';
  const time = '2027-01-14T05:30:00.000Z';
  const laterTime = '2027-01-21T09:00:00.000Z';
  const appeal = { appealId: 'appeal-1', appealApplicationId: 'AP-2026-000118' };

  // The closing "as const" keeps each type a literal, which TypeScript needs to match each entry
  // with its own kind of metadata.
  const told = [
    { type: 'APPLICATION_PUBLISHED', metadata: about('PENDING') },
    { type: 'CLARIFICATION_REQUESTED', metadata: { ...about('CLARIFICATION'), clarificationId: 'clarification-1' } },
    { type: 'HEARING_SCHEDULED', metadata: { ...hearing, time } },
    { type: 'APPLICATION_APPROVED', metadata: registered },
    { type: 'APPLICATION_REJECTED', metadata: about('REJECTED') },
    {
      type: 'APPEAL_CLARIFICATION',
      metadata: { ...about('APPEAL_CLARIFICATION'), clarificationId: 'clarification-2' },
    },
    { type: 'HEARING_RESCHEDULE_REQUEST_RAISED', metadata: { ...hearing, requestId, time: laterTime } },
    { type: 'HEARING_RESCHEDULE_REQUEST_APPROVED', metadata: { ...hearing, requestId, time: laterTime } },
    { type: 'HEARING_RESCHEDULE_REQUEST_REJECTED', metadata: { ...hearing, requestId, time: laterTime } },
    {
      type: 'APPEAL_RAISED',
      metadata: { ...about('APPEAL_PENDING'), ...appeal, appealRaisedAt: '2026-09-10T07:00:00Z' },
    },
    {
      type: 'APPEAL_APPROVED',
      metadata: { ...about('COMPLETED'), ...appeal, appealApprovedAt: '2026-08-30T07:00:00Z' },
    },
    {
      type: 'APPEAL_REJECTED',
      metadata: { ...about('APPEAL_REJECTED'), ...appeal, appealRejectedAt: '2026-08-28T07:00:00Z' },
    },
    { type: 'COMPLAINT_APPROVED', metadata: { complaintId: 'CP-2026-200390', applicationId: 'MR-2026-200113' } },
    { type: 'APPLICATION_ISSUE_NOTICE', metadata: { ...about('AUTO_APPEAL'), noticeId: 'notice-1' } },
    { type: 'APPLICATION_COMPLETED', metadata: about('COMPLETED') },
    { type: 'CLARIFICATION_RESPONSE', metadata: { ...about('CLARIFICATION'), clarificationId: 'clarification-1' } },
    { type: 'APPLICATION_UPDATED', metadata: { ...registered, ...about('UPDATED') } },
    { type: 'ONLINE_SESSION_SCHEDULED', metadata: { sessionId: 'session-1', time, officerName, citizenName } },
    {
      type: 'TRANSFER_APPLICATION',
      metadata: { ...about('PENDING'), fromOfficerName: officerName, fromOfficerDesignation: 'SUB_REGISTRAR' },
    },
  ] as const;

  // Ids count from 1 and the remainder from 0, so notification-3, notification-6 and so on are
  // read and the first two are not.
  return told.map((each, index) => ({
    ...each,
    id: `notification-${index + 1}`,
    receiverId,
    readAt: index % 3 === 2 ? '2026-12-01T04:45:00.000Z' : null,
  }));
}
