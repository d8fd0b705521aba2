/*
 * Checks the words that `plainErrors` gives for common failures, by passing it to `safeParse` the
 * way that callers do.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { plainErrors } from './plain-errors.ts';

/**
 * An empty e-mail address fails by its format, not by its size, so it gets the words for the
 * format and not `REQUIRED`. The last row shows that a schema's own message goes before
 * `plainErrors`.
 */
const cases: [schema: z.ZodType, value: unknown, message: string][] = [
  [z.string(), undefined, 'This is required'],
  [z.literal(true), undefined, 'This is required'],
  [z.string().min(1), '', 'This is required'],
  [z.array(z.string()).min(1), [], 'This is required'],
  [z.string().length(16), 'VDDT', 'Please enter exactly 16 characters'],
  [z.string().max(7), 'VDDT0100', 'Please enter at most 7 characters'],
  [z.number().min(18), 17, 'Please enter at least 18'],
  [z.email(), '', 'Please enter an e-mail address'],
  [z.iso.datetime(), '3 May', 'Please enter a date'],
  [z.union([z.string(), z.object({})]), 5, 'Please check this answer'],
  [z.string('Name, please').min(1, 'Name is required'), '', 'Name is required'],
];

test('people read plain words where a schema has none', () => {
  for (const [schema, value, message] of cases) {
    const { error } = schema.safeParse(value, { error: plainErrors });
    assert.deepEqual(
      error?.issues.map((issue) => issue.message),
      [message],
    );
  }
});
