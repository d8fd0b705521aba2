/*
 * Declares two company lookups, one by CIN alone and one by DIN and CIN together. Both answer with
 * the same company fields, and the first adds a list of directors' names.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { get, ok, router } from './builder.ts';

/**
 * The contact number may be null, but the email must be a valid address, so an empty one fails.
 */
const directorInfoSchema = lazy(() =>
  z.object({
    companyName: z.string(),
    companyCurrentAddress: z.string(),
    companyContactNumber: z.string().nullable(),
    companyEmail: z.email(),
  }),
);

/** The ministry's register of companies and their directors. */
export const mca = router('/mca', {
  getCINInfo: get('/cin-info/:cin', () => ({
    responses: ok(directorInfoSchema.extend({ companyDirectorName: z.array(z.string()) }), 400, 500),
  })),
  getDINDetailInfo: get('/din-detail-info', () => ({
    query: z.object({ din: z.string(), cin: z.string() }),
    responses: ok(directorInfoSchema, 400, 500),
  })),
});
