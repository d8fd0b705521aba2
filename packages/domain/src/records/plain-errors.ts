import type { z } from 'zod';

const FORMATS: Record<string, string> = {
  email: 'Please enter an e-mail address',
  url: 'Please enter a web address',
  date: 'Please enter a date',
  datetime: 'Please enter a date',
};

/** What is said of a missing answer that has no words of its own. */
export const REQUIRED = 'This is required';

/** A limit of a text's length or of a number. */
function limitOf({ origin, exact, minimum, maximum }: z.core.$ZodRawIssue) {
  const bound = exact ? 'exactly' : minimum === undefined ? 'at most' : 'at least';
  return `Please enter ${bound} ${minimum ?? maximum}${origin === 'string' ? ' characters' : ''}`;
}

/**
 * What people read where a schema has no message of its own. Whoever checks their answers passes this along:
 * `schema.safeParse(answers, { error: plainErrors })`.
 */
export function plainErrors(issue: z.core.$ZodRawIssue): string {
  const { code, input, format } = issue;
  const isSize = code === 'too_small' || code === 'too_big';
  if (input === undefined || (isSize && (input as unknown[]).length === 0)) return REQUIRED;
  return isSize ? limitOf(issue) : (FORMATS[format as string] ?? 'Please check this answer');
}
