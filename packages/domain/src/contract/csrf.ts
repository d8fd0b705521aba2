/*
 * Declares a single POST route that answers with a CSRF token as JSON.
 */
import { z } from 'zod';
import { ok, post, router } from './builder.ts';

export const csrf = router('/csrf', {
  getCSRFToken: post('/token', () => ({
    contentType: 'application/json',
    responses: ok(z.object({ token: z.string() })),
  })),
});
