import { z } from 'zod';
import { formSchema, formUpdationHistorySchema } from './form.ts';
import { lazy } from './lazy.ts';
import { formValues, timestamp } from './values.ts';

/** An officer's questions about fields of an application, and the applicant's answer. */
export const clarificationSchema = lazy(() =>
  z.object({
    id: z.string(),
    formId: z.string(),
    clarificationFields: z.array(
      z.object({ fieldId: z.string(), comment: z.string().nullish(), document: z.string().optional() }),
    ),
    updatedFormData: formValues.nullish(),
    fromUserId: z.string(),
    toUserId: z.string(),
    form: formSchema,
    completed: z.boolean(),
    completedAt: timestamp.nullable(),
    createdAt: timestamp,
    updatedAt: timestamp,
    userClarificationDeadline: timestamp.nullable(),
    formUpdationHistory: formUpdationHistorySchema.optional(),
  }),
);
