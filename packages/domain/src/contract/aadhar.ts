/*
 * Describes the calls about Aadhaar verification and about the officer in charge of a place: their
 * paths, what they accept and what they answer. The e-KYC takes two calls: sendVerificationOTP
 * gets the encrypted number, and ekyc then gets nothing but the OTP. The number must therefore be
 * remembered between them, for which the local service's session has a field.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { created, get, ok, post, router } from './builder.ts';

const aadhaarVerificationRequestSchema = lazy(() => {
  // Both variants extend this, so neither passes without consent: false is refused just like a
  // missing value.
  const consent = z.object({ contest: z.literal(true, 'Please accept the consent.') });
  // The type decides which number is required; "VID" with only an aadharNumber is refused.
  return z.discriminatedUnion('type', [
    consent.extend({ type: z.literal('AADHAR'), aadharNumber: z.string().length(12, 'Invalid aadhar number') }),
    consent.extend({ type: z.literal('VID'), virtualIdNumber: z.string().length(12, 'Invalid vid number') }),
  ]);
});

/**
 * Only name, address and advRef are sure to be there. The address itself may be an empty object,
 * so readers must cope without any of its parts.
 */
const aadhaarEkycResultSchema = lazy(() =>
  z.object({
    dob: z.string().optional(),
    gender: z.enum(['M', 'F', 'T']).optional(),
    name: z.string(),
    address: z.object({
      co: z.string().optional(),
      house: z.string().optional(),
      street: z.string().optional(),
      lm: z.string().optional(),
      loc: z.string().optional(),
      vtc: z.string().optional(),
      subdist: z.string().optional(),
      dist: z.string().optional(),
      state: z.string().optional(),
      country: z.string().optional(),
      pc: z.string().optional(),
      po: z.string().optional(),
    }),
    imagePath: z.string().optional(),
    /** The reference of the verified Aadhaar. */
    advRef: z.string(),
  }),
);

export const aadhar = router('/aadhar', {
  requestVerification: post('/request-verification', () => ({
    body: aadhaarVerificationRequestSchema,
    responses: ok(z.object({ success: z.boolean() }), 400),
  })),
  knowYourOfficerJurisdiction: get('/know-your-officer-jurisdiction', () => ({
    query: z.object({ service: z.string(), district: z.string(), tehsil: z.string() }),
    responses: ok(
      z.object({
        name: z.string(),
        designation: z.string(),
        address: z.string(),
        contactNumber: z.string(),
        emailId: z.string(),
      }),
    ),
  })),
  sendVerificationOTP: post('/send-otp', () => ({
    body: z.object({ encryptedAadhaar: z.string() }),
    responses: created(z.object({ success: z.boolean(), email: z.string().optional(), mobile: z.string().optional() })),
  })),
  ekyc: post('/ekyc', () => ({ body: z.object({ otp: z.string() }), responses: ok(aadhaarEkycResultSchema) })),
});
