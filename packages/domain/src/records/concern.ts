import { z } from 'zod';
import { lazy } from './lazy.ts';
import { user } from './user.ts';
import { formValues, timestamp } from './values.ts';

/** A complaint form as a citizen filed it. Officers decide on the complaints that it leads to. */
export const concernSchema = lazy(() =>
  z.object({
    id: z.string(),
    concernData: formValues,
    createdBy: user,
    published: z.boolean(),
    publishedAt: timestamp.nullable(),
    registrationNumber: z.string().nullable(),
    createdAt: timestamp,
    updatedAt: timestamp,
    complaint: z.array(z.object({ id: z.string() })),
  }),
);
