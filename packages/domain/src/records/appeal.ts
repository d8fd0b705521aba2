/*
 * Schemas for an appeal, which carries the whole application and both users along with the
 * appeal's own data, so a change to formSchema reaches appeals too.
 */
import { z } from 'zod';
import { formSchema } from './form.ts';
import { lazy } from './lazy.ts';
import { user } from './user.ts';
import { file, timestamp } from './values.ts';

/**
 * The copy of the rejection order must be there; the additional document may be null or absent.
 */
export const appealDataSchema = lazy(() =>
  z.object({ message: z.string(), rejectionOrderCopy: file, additionalDocument: file.nullish() }),
);

/** An appeal against the rejection of an application. */
export const appealSchema = lazy(() =>
  z.object({
    id: z.string(),
    formId: z.string(),
    appealData: appealDataSchema,
    fromUser: user,
    fromUserId: z.string(),
    toUser: user,
    toUserId: z.string(),
    form: formSchema,
    status: z.string(),
    completedAt: timestamp.nullable(),
    rejectedAt: timestamp.nullable(),
    applicationId: z.string().nullable(),
    createdAt: timestamp,
    updatedAt: timestamp,
  }),
);
