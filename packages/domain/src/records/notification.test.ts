/*
 * Runs one table of type and metadata pairs through both notification schemas, so that the record
 * to be stored and the stored one are held to the same rules. Each pair is also tried without an
 * id, which the stored schema must refuse.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createNotificationSchema, notification } from './notification.ts';

test('each type of notification has its own metadata, stored or not', () => {
  const form = { formId: 'f1', applicationId: 'A-1', serviceName: 'Will' };
  const appeal = { ...form, appealId: 'a1', appealApplicationId: 'P-1' };
  const time = '2025-01-27T10:00:00.000Z';

  // The refused rows fail for one reason each: no `registrationNumber`, a `time` that is no
  // date-time, a null `appealRejectedAt`, and a type that the schemas do not know.
  const cases: [type: string, metadata: object, accepted: boolean][] = [
    ['APPLICATION_COMPLETED', form, true],
    ['APPLICATION_APPROVED', form, false],
    ['APPLICATION_APPROVED', { ...form, registrationNumber: 'R-1' }, true],
    ['COMPLAINT_APPROVED', { complaintId: 'c1', applicationId: 'A-1' }, true],
    ['ONLINE_SESSION_SCHEDULED', { sessionId: 's1', time, officerName: 'O', citizenName: 'C' }, true],
    ['HEARING_SCHEDULED', { hearingId: 'h1', time: 'tomorrow', officerName: 'O', citizenName: 'C' }, false],
    ['APPEAL_APPROVED', { ...appeal, appealApprovedAt: null }, true],
    ['APPEAL_REJECTED', { ...appeal, appealRejectedAt: null }, false],
    ['APPEAL_LOST', form, false],
  ];
  for (const [type, metadata, accepted] of cases) {
    const created = { receiverId: 'u1', type, metadata };
    assert.equal(createNotificationSchema.safeParse(created).success, accepted, `${type} to be stored`);
    assert.equal(notification.safeParse({ ...created, id: 'n1', readAt: null }).success, accepted, `${type}, stored`);
    assert.equal(notification.safeParse(created).success, false, `${type} without an id`);
  }
});
