import { z } from 'zod';
import { lazy } from './lazy.ts';
import { user } from './user.ts';
import { file, timestamp } from './values.ts';

/** A notice that an officer issues against a person, about an application or a complaint. */
export const notice = lazy(() =>
  z.object({
    id: z.string(),
    noticeAgainst: user,
    noticeAgainstId: z.string(),
    noticeBy: user,
    noticeById: z.string(),
    /** The person's answer. */
    noticeData: z.object({ explanation: z.string().optional(), file: file.nullish() }),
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
