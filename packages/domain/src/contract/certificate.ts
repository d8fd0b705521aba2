/*
 * Declares the certificate routes, whose schemas are built when first read. Starting a download
 * and resending its OTP share one answer, a mobile number, while verifying the OTP answers with an
 * array of whole forms.
 */
import { z } from 'zod';
import { formSchema } from '../records/form.ts';
import { lazy } from '../records/lazy.ts';
import { get, ok, post, router } from './builder.ts';
import { otpRequestSchema } from './otp.ts';

const sentTo = lazy(() => z.object({ mobileNumber: z.string() }));

/**
 * The public list picks three form fields and adds applicantName, so a field added to the form
 * schema does not enter it by itself. The resend route names no body and gets the builder's empty
 * one.
 */
export const certificate = router('/certificate', {
  getAllCertificates: get('/', () => ({ responses: ok(z.array(formSchema), 403) })),
  getCertificateForPublicUser: get('/public', () => ({
    responses: ok(
      z.array(formSchema.pick({ id: true, applicationId: true, service: true }).extend({ applicantName: z.string() })),
      403,
    ),
  })),
  initiateDownloadCertifcate: post('/download/initiate', () => ({ body: otpRequestSchema, responses: ok(sentTo) })),
  resendDownloadCertificateOtp: post('/resend-otp', () => ({ responses: ok(sentTo) })),
  verifyDownloadCertificateOtp: post('/download/verify', () => ({
    body: z.object({ otp: z.string().min(1) }),
    responses: ok(z.array(formSchema)),
  })),
});
