/*
 * Checks how `cn` flattens and merges class values, and how `formatEnum` turns an enumeration
 * value into words, with empty text for null and undefined.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { cn } from './cn.ts';
import { formatEnum } from './format-enum.ts';

test('of two classes that set the same property the later one stays', () => {
  assert.equal(
    cn('p-2 text-base', ['font-medium', { underline: true, hidden: false }], null, 'p-4'),
    'text-base font-medium underline p-4',
  );
  // `text-lg` displaces `text-base` but not the colour, though both begin with `text-`.
  assert.equal(
    cn('text-foreground text-base', 'text-primary-foreground', 'text-lg'),
    'text-primary-foreground text-lg',
  );
});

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
