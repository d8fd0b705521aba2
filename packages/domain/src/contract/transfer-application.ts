/*
 * Declares the routes that pass an application on to another officer and that list the transferred
 * and the received ones.
 */
import { z } from 'zod';
import { receivedApplicationSchema, transferredApplicationsSchema } from '../records/transfer.ts';
import { designationSchema } from '../records/user.ts';
import { created, get, ok, post, router } from './builder.ts';

/**
 * A comment of 49 characters fails the body schema and one of 50 passes; spaces count, as nothing
 * trims it.
 */
export const transferApplication = router('/transfer-application', {
  transferApplication: post('/:formId', () => ({
    body: z.object({
      toOfficerId: z.string(),
      toOfficerDesignation: designationSchema,
      comment: z.string().min(50, 'Comment should be at least 50 characters'),
    }),
    responses: created(z.object({ success: z.boolean() })),
  })),
  getTransferredApplications: get('/', () => ({ responses: ok(z.array(transferredApplicationsSchema)) })),
  getReceivedApplications: get('/receive', () => ({ responses: ok(z.array(receivedApplicationSchema)) })),
});
