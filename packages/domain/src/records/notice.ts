import { z } from 'zod';
import { lazy } from './lazy.ts';
import { user } from './user.ts';
import { file, timestamp } from './values.ts';

/** How the person answers a notice. */
export const noticeDataSchema = lazy(() => z.object({ explanation: z.string().optional(), file: file.nullish() }));

/** A notice that an officer issues against a person, about an application or a complaint. */
export const notice = lazy(() =>
  z.object({
    id: z.string(),
    noticeAgainst: user,
    noticeAgainstId: z.string(),
    noticeBy: user,
    noticeById: z.string(),
    noticeData: noticeDataSchema,
    status: z.enum(['PENDING', 'REJECTED', 'APPROVED']),
    serviceName: z.string(),
    applicationId: z.string(),
    complaintId: z.string().nullable(),
    formId: z.string().nullable(),
    serviceSlug: z.string(),
    createdAt: timestamp,
    updatedAt: timestamp,
  }),
);
