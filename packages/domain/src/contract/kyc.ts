import { z } from 'zod';
import { ok, post, router } from './builder.ts';

export const kyc = router('/kyc', {
  /** The code that a person reads out in a video statement. */
  generateVerificationCode: post('/generate', () => ({ responses: ok(z.object({ code: z.string().length(6) })) })),
});
