import type { z } from 'zod';

/** Control characters and halves of characters, which no keyboard types and databases refuse. */
const UNSTORABLE = /(?![\t\n\r])[\p{Cc}\p{Cs}]/u;

/** No field stands deeper in a form, and no answer holds more lists in lists. */
const DEEPEST_FIELD = 7;
const DEEPEST = 50;

/** Refuses texts that no database takes, and answers that end the programs which look into them. */
export function refuseUnstorable(answers: unknown, context: z.RefinementCtx) {
  // Grows while it is read.
  const left: [value: unknown, path: string[], depth: number][] = [[answers, [], 0]];
  for (const [value, path, depth] of left) {
    if (depth > DEEPEST || (typeof value === 'string' && UNSTORABLE.test(value))) {
      context.addIssue({ code: 'custom', path, message: 'Please type this again: it holds signs that nobody can see' });
    } else if (typeof value === 'object' && value !== null) {
      for (const [key, inner] of Object.entries(value)) {
        const below = path.length < DEEPEST_FIELD ? [...path, key] : path;
        left.push([UNSTORABLE.test(key) ? key : inner, below, depth + 1]);
      }
    }
  }
}
