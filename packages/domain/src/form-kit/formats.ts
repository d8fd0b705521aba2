import { z } from 'zod';
import * as values from '../records/values.ts';

const text = z.string();

/** A box that must be ticked: its message shows for an empty box as well as for an absent answer. */
export const tick = (message: string) => z.literal(true, message);

export type Pattern = [pattern: RegExp, message: string];

/** The common rules of typed texts. */
export const WITHOUT_SPACE: Pattern = [values.NO_LEADING_WHITESPACE_REGEX, 'This field cannot start with whitespace'];
export const LETTERS_AND_DIGITS: Pattern = [
  values.NO_LEADING_SPACE_ALPHANUMERIC_REGEX,
  'This field cannot start with whitespace or contain special characters',
];
export const DIGITS: Pattern = [values.NUMERIC_REGEX, 'This field must contain only numeric characters'];

export const startsWithoutSpace = text.regex(...WITHOUT_SPACE);
export const lettersAndDigits = text.regex(...LETTERS_AND_DIGITS);
export const digits = text.regex(...DIGITS);

export const mobileNumber = digits.length(10, 'Mobile Number must be of 10 digits');
export const photo = values.file.refine(
  ({ mimeType }) => mimeType === 'image/png' || mimeType === 'image/jpeg',
  'Only PNG and JPEG files are allowed',
);
export const beforeCode = z.iso
  .datetime()
  .refine((date) => Date.parse(date) < Date.UTC(2025, 0, 26), 'The selected date must be before 27 January 2025.');

/** An answer that rules alone look into. A list of them is as short as any other. */
export const unchecked = z.any().refine((answer) => !Array.isArray(answer) || answer.length <= 500, {
  error: 'There can be at most 500 entries',
  abort: true,
});
