/*
 * Declares the routes that read and change a user's record, most of which answer with that record,
 * and two lookups beside them.
 */
import { z } from 'zod';
import { officerLocationMappingSchema, user as userRecord } from '../records/user.ts';
import { mobileNumber, personNameSchema } from '../records/values.ts';
import { get, ok, post, router } from './builder.ts';

/**
 * In an update each field may be left out; the email and mobile number may also be null, but the
 * name may not. The record's schema is imported as `userRecord` because this router takes the name
 * `user`.
 */
export const user = router('/user', {
  getCurrentUser: get('/me', () => ({ responses: ok(userRecord) })),
  updateUser: post('/update', () => ({
    body: z.object({
      name: personNameSchema.optional(),
      email: z.string().nullish(),
      mobileNumber: mobileNumber.nullish(),
    }),
    responses: ok(userRecord, 404, 403),
  })),
  changePassword: post('/update/password', () => ({
    body: z.object({ currentPassword: z.string(), newPassword: z.string() }),
    responses: ok(userRecord, 404, 403),
  })),
  verifyCitizen: post('/verify-citizen', () => ({
    body: z.object({ hvnId: z.string(), encryptedAadhaar: z.string(), profilePicturePath: z.string().optional() }),
    responses: ok(userRecord),
  })),
  getCurrentUserLocationMapping: get('/location-mapping', () => ({
    responses: ok(z.array(officerLocationMappingSchema)),
  })),
  getHvnIdByMobileNumber: get('/hvn-id', () => ({
    query: z.object({ mobileNumber }),
    responses: ok(z.object({ hvnId: z.string() })),
  })),
});
