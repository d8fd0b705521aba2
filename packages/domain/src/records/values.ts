import { z } from 'zod';
import { lazy } from './lazy.ts';

export const SANITIZE_REGEX = /^[\p{L}\p{M}\p{N}\s&'()*,\-./:@_]+$/u;

export const NO_LEADING_WHITESPACE_REGEX = /^\S/;
export const NO_LEADING_SPACE_ALPHANUMERIC_REGEX = /^(?! )[A-Za-z0-9 ]*$/;
export const NUMERIC_REGEX = /^[0-9]+$/;
export const CAPITALISED_WORDS_REGEX = /^$|^\s?[A-Z][a-z]*(?:\s[A-Z][a-z]*)*$/;
export const MOBILE_NUMBER_REGEX = /^[6-9][0-9]{9}$/;

export const mobileNumber = lazy(() => z.string().regex(MOBILE_NUMBER_REGEX, 'Invalid mobile number'));

/** The stricter rule of the one-time-password routes: an empty number is told apart from a wrong one. */
export const requiredMobileNumber = lazy(() =>
  z
    .string()
    .min(1, 'Mobile number is required!')
    .length(10, 'Invalid mobile number!')
    .regex(MOBILE_NUMBER_REGEX, 'Invalid mobile number!'),
);

export const personNameSchema = lazy(() =>
  z
    .string()
    .min(1, 'Name must be at least 1 character long')
    .max(50, 'Name must be at most 50 characters long')
    .regex(/^[A-Za-z\s]+$/, 'Name can only contain letters and spaces'),
);

export const dateTimeText = lazy(() => z.iso.datetime());

/** Dates travel as ISO texts: a record accepts its own JSON as well as what a program holds. */
export const timestamp = lazy(() =>
  z.union([z.date(), z.iso.datetime({ offset: true }).transform((text) => new Date(text))]),
);

/** Values of a service's form, keyed by field id. */
export const formValues = lazy(() => z.record(z.string(), z.unknown()));

export const labelSchema = lazy(() =>
  z.object({ en: z.string().regex(SANITIZE_REGEX, 'Invalid value!') }).catchall(z.string()),
);

export const option = lazy(() =>
  z.object({
    value: z.string().regex(SANITIZE_REGEX, 'Invalid value!'),
    label: labelSchema,
    description: labelSchema.optional(),
  }),
);
export type Option = z.input<typeof option>;

export const file = lazy(() => z.object({ mimeType: z.string().optional() }).catchall(z.string()));
export type StoredFile = z.input<typeof file>;

export const HOME_STATE_OPTION: Option = { value: 'ST34', label: { en: 'Veldoria' } };
export const INDIAN_NATIONALITY_OPTION: Option = { value: '97', label: { en: 'Indian' } };
