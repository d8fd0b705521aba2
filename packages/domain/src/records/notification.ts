/*
 * Builds the two schemas of a notification, one for creating it and one for the stored record,
 * from a single table of metadata by type. `ofEveryType` turns each entry of the table into an
 * object schema and joins them into a union that is told apart by `type`. A new type thus needs
 * only a new entry in the table.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import { dateTimeText, timestamp } from './values.ts';

/** What a notification of each type tells. */
function metadataByType() {
  const text = z.string();
  const application = z.object({ formId: text, applicationId: text, serviceName: text });
  const registration = application.extend({ registrationNumber: text });
  const clarification = application.extend({ clarificationId: text });
  const appeal = application.extend({ appealId: text, appealApplicationId: text });
  const meeting = z.object({ time: dateTimeText, officerName: text, citizenName: text });
  const hearing = meeting.extend({ hearingId: text });
  const rescheduling = hearing.extend({ requestId: text });

  return {
    APPLICATION_PUBLISHED: application,
    APPLICATION_COMPLETED: application,
    CLARIFICATION_REQUESTED: clarification,
    CLARIFICATION_RESPONSE: clarification,
    APPLICATION_UPDATED: registration,
    COMPLAINT_APPROVED: z.object({ complaintId: text, applicationId: text, comment: text.optional() }),
    HEARING_SCHEDULED: hearing,
    HEARING_RESCHEDULE_REQUEST_RAISED: rescheduling,
    HEARING_RESCHEDULE_REQUEST_APPROVED: rescheduling,
    HEARING_RESCHEDULE_REQUEST_REJECTED: rescheduling,
    ONLINE_SESSION_SCHEDULED: meeting.extend({ sessionId: text }),
    APPEAL_RAISED: appeal.extend({ appealRaisedAt: dateTimeText }),
    APPEAL_APPROVED: appeal.extend({ appealApprovedAt: dateTimeText.nullable() }),
    APPEAL_REJECTED: appeal.extend({ appealRejectedAt: dateTimeText }),
    APPLICATION_APPROVED: registration,
    APPLICATION_REJECTED: application,
    APPEAL_CLARIFICATION: clarification,
    APPLICATION_ISSUE_NOTICE: application.extend({ noticeId: text }),
    TRANSFER_APPLICATION: application.extend({ fromOfficerName: text, fromOfficerDesignation: text }),
  };
}

type Metadata = ReturnType<typeof metadataByType>;
/**
 * Maps each key to its object schema and then indexes by all the keys, which gives a union with
 * `type` tied to its own metadata.
 */
type Kind<Shape> = {
  [Type in keyof Metadata]: z.ZodObject<
    Shape & { receiverId: z.ZodString; type: z.ZodLiteral<Type>; metadata: Metadata[Type] }
  >;
}[keyof Metadata];

/** A union with one record for each type, all of them with the fields of `shape`. */
function ofEveryType<Shape extends z.ZodRawShape>(shape: Shape) {
  const kinds = Object.entries(metadataByType()).map(([type, metadata]) =>
    z.object({ ...shape, receiverId: z.string(), type: z.literal(type), metadata }),
  );
  // `Object.entries` loses the tie between a type and its metadata, and the cast puts it back. The
  // compiler does not check it, so `Kind` must be kept in step with the objects built above.
  return z.discriminatedUnion('type', kinds as unknown as [Kind<Shape>, ...Kind<Shape>[]]);
}

/**
 * The empty shape adds no fields: an `id` or `readAt` that is sent along is dropped, not refused.
 */
export const createNotificationSchema = lazy(() => ofEveryType({}));

/** A stored notification; `readAt` is null while it is unread. */
export const notification = lazy(() => ofEveryType({ id: z.string(), readAt: timestamp.nullable() }));
