/*
 * Declares the routes that create, update and read the clarifications of forms and appeals. The
 * request for an appeal extends the one for a form, so a rule added to the form's request reaches
 * both.
 */
import { z } from 'zod';
import { clarificationSchema } from '../records/clarification.ts';
import { lazy } from '../records/lazy.ts';
import { formValues } from '../records/values.ts';
import { get, ok, post, router } from './builder.ts';

/**
 * The list needs at least one entry: [] fails with the message below.
 */
const clarificationRequest = lazy(() =>
  z.object({
    formId: z.string(),
    clarificationFields: z
      .array(z.object({ fieldId: z.string(), comment: z.string().optional(), document: z.string().optional() }))
      .min(1, 'Atleast add a single comment or document requirement'),
  }),
);

/** The answer has no body when there is no clarification. */
const latest = () => ({ responses: ok(clarificationSchema.optional()) });

/**
 * In an update, updatedFormData may be absent or null, so {} is a valid body and the client lets a
 * caller leave it out. The latest-clarification paths have three segments, so `/:formId`, with
 * one, can't match them.
 */
export const clarification = router('/clarification', {
  createClarification: post('/', () => ({ body: clarificationRequest, responses: ok(clarificationSchema) })),
  getAllClarifications: get('/', () => ({ responses: ok(z.array(clarificationSchema)) })),
  getAllClarificationsByFormId: get('/:formId', () => ({ responses: ok(z.array(clarificationSchema)) })),
  updateClarification: post('/update/:formId', () => ({
    body: z.object({ updatedFormData: formValues.nullish() }),
    responses: ok(clarificationSchema),
  })),
  fetchLatestClarificationByFormId: get('/latest/form/:formId', latest),
  fetchLatestClarificationByAppealId: get('/latest/appeal/:appealId', latest),
  createClarificationForAppeal: post('/appeal', () => ({
    body: clarificationRequest.extend({ appealId: z.string() }),
    responses: ok(clarificationSchema),
  })),
});
