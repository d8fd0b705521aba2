/*
 * Declares the routes that send, resend and verify a one-time password. Sending answers with an
 * id, which the caller must hand back as `otpId` together with the six-character code.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { requiredMobileNumber } from '../records/values.ts';
import { ok, post, router } from './builder.ts';

const otpReasonSchema = lazy(() =>
  z.enum(['DOWNLOAD_CERTIFICATE', 'SIGNUP', 'FORGOT_PASSWORD', 'LOGIN', 'GET_HVN_ID']),
);

/**
 * Shared by `send` and `resend`, so a resend repeats the number and reason instead of naming the
 * earlier id.
 */
export const otpRequestSchema = lazy(() => z.object({ mobileNumber: requiredMobileNumber, reason: otpReasonSchema }));

/** What `verify` takes back as `otpId`. */
const sentOtp = lazy(() => z.object({ id: z.string() }));

export const otp = router('/otp', {
  send: post('/send', () => ({ body: otpRequestSchema, responses: ok(sentOtp, 400, 404) })),
  verify: post('/verify', () => ({
    body: z.object({ otp: z.string().length(6, 'Invalid otp!'), otpId: z.string(), reason: otpReasonSchema }),
    responses: ok(z.object({ success: z.boolean() }), 400),
  })),
  resend: post('/resend', () => ({ body: otpRequestSchema, responses: ok(sentOtp) })),
});
