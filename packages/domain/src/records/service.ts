/*
 * Describes a service with its names and descriptions in English and Hindi, its charge and its
 * lists of details. A missing `baseCharge` is read as 0, while a null one is refused.
 */
import { z } from 'zod';
import { lazy } from './lazy.ts';

/**
 * Unlike in `metaDataItems`, both texts must be there, though either may be empty.
 */
const details = lazy(() => z.array(z.object({ label: z.string(), value: z.string() })));

/**
 * Only `label` is required; a missing `value` or `href` is fine, but null is not, since `optional`
 * admits just undefined.
 */
const metaDataItems = lazy(() =>
  z.array(
    z.object({
      label: z.string(),
      description: z.string().optional(),
      value: z.string().optional(),
      href: z.string().optional(),
    }),
  ),
);

/** A service that citizens can apply for. */
export const serviceSchema = lazy(() =>
  z.object({
    id: z.string(),
    slug: z.string(),
    nameEnglish: z.string(),
    nameHindi: z.string(),
    descriptionEnglish: z.string(),
    descriptionHindi: z.string(),
    code: z.string().optional(),
    isTatkalSewaAvailable: z.boolean(),
    standardDetails: details.optional(),
    tatkalDetails: details.optional(),
    baseCharge: z.number().default(0),
    metaData: z
      .array(
        z.object({
          id: z.string(),
          section: z.string(),
          documents: metaDataItems.optional(),
          details: metaDataItems.optional(),
        }),
      )
      .optional(),
    order: z.number().nullable(),
    serviceType: z
      .object({
        id: z.string(),
        slug: z.string(),
        nameEnglish: z.string(),
        nameHindi: z.string(),
        order: z.number(),
      })
      .nullish(),
  }),
);
