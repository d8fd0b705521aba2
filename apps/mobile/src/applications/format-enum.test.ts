/*
 * Checks formatEnum on values of two words and of one, and on empty, null and undefined input.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { formatEnum } from './format-enum.ts';

test('enumeration values read as words', () => {
  const cases = [
    ['APPEAL_PENDING', 'Appeal Pending'],
    ['DRAFT', 'Draft'],
    ['', ''],
    [null, ''],
    [undefined, ''],
  ] as const;
  for (const [value, words] of cases) assert.equal(formatEnum(value), words);
});
