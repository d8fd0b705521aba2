/*
 * Declares two lookups, one for a birth and one for a death, each by a registration number in the
 * path. Both answers consist of texts, dates and ages included.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { get, ok, router } from './builder.ts';

/**
 * Replaces the builder's default, which takes a text of any length, because a definition's own
 * pathParams are spread last. Lengths of 19 and 22 pass, 18 and 23 fail. The key must match
 * `:registrationNumber`, by which the client fills the path.
 */
const certificateKey = lazy(() => z.object({ registrationNumber: z.string().min(19).max(22) }));

/** The register of births and deaths. */
export const crs = router('/crs', {
  getBirthDetails: get('/birthDetails/:registrationNumber', () => ({
    pathParams: certificateKey,
    responses: ok(
      z.object({
        coupleChildBeforeChildName: z.string(),
        coupleChildBeforeMotherName: z.string(),
        coupleChildBeforeFatherName: z.string(),
        coupleChildBeforeChildGender: z.string(),
        coupleChildBeforeChildBirthDate: z.string(),
        coupleChildBeforeChildBirthPlace: z.string(),
      }),
      400,
      500,
    ),
  })),
  getDeathDetails: get('/deathDetails/:registrationNumber', () => ({
    pathParams: certificateKey,
    responses: ok(
      z.object({
        singlyWidowWidoweDeceasedName: z.string(),
        singlyWidowWidoweSpouseName: z.string(),
        singlyWidowWidowerDateOfDeath: z.string(),
        singlyWidowWidowerDeceasedAge: z.string(),
        singlyWidowWidowerDeeasedGender: z.string(),
        singlyWidowWidowerDeathRegistrationDate: z.string(),
      }),
      400,
      500,
    ),
  })),
});
