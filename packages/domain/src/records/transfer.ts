import { z } from 'zod';
import { stepStatusSchema } from './form.ts';
import { lazy } from './lazy.ts';
import { timestamp } from './values.ts';

/** An application that an officer has handed to another. */
export const transferredApplicationsSchema = lazy(() =>
  z.object({
    id: z.string(),
    createdAt: timestamp,
    applicationId: z.string(),
    isApplyingForTatkal: z.boolean(),
    serviceName: z.string(),
    officerName: z.string(),
    officerDesignation: z.string(),
    officerEmail: z.string(),
    officerMobileNumber: z.string(),
  }),
);

/** An application that an officer has taken over from another. */
export const receivedApplicationSchema = lazy(() =>
  z.object({
    id: z.string(),
    formId: z.string(),
    receivedAt: timestamp,
    publishedAt: timestamp,
    isApplyingForTatkal: z.boolean(),
    applicationId: z.string(),
    serviceName: z.string(),
    status: stepStatusSchema,
    createdBy: z.string(),
  }),
);
