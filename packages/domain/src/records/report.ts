/*
 * Holds the kinds of report and of file, and the record of an ordered report with its job's state.
 * That record takes its days as ISO dates without a time, so a full date-time is refused there.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';
import { formValues } from './values.ts';

export const reportTypeSchema = lazy(() =>
  z.enum(['APPLICATION_STATUS', 'APPLICATION_DISTRIBUTION', 'APPLICATION_PENDING_REPORT', 'NODAL_MONITORING_FORMS']),
);

export const reportDownloadTypeSchema = lazy(() => z.enum(['EXCEL', 'PDF']));

/** A report file that an officer ordered, and how far its making has come. */
export const reportSchema = lazy(() =>
  z.object({
    id: z.string(),
    type: reportTypeSchema,
    name: z.string(),
    downloadType: reportDownloadTypeSchema,
    jobStatus: z.enum(['PENDING', 'COMPLETED', 'FAILED']),
    error: z.string().nullish(),
    dto: formValues.nullish(),
    createdAt: z.iso.date(),
    updatedAt: z.iso.date(),
  }),
);
