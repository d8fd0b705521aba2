/*
 * Checks the shared patterns and value schemas by example. Each pattern has texts that must pass
 * and texts that must not; most refusals of the schemas are compared as `issuesIn` writes them,
 * with the path, a colon and the message.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { z } from 'zod';
import { issuesIn } from '../testing/issues.ts';
import {
  CAPITALISED_WORDS_REGEX,
  file,
  labelSchema,
  MOBILE_NUMBER_REGEX,
  NO_LEADING_SPACE_ALPHANUMERIC_REGEX,
  NO_LEADING_WHITESPACE_REGEX,
  NUMERIC_REGEX,
  option,
  personNameSchema,
  requiredMobileNumber,
  SANITIZE_REGEX,
  timestamp,
} from './values.ts';

/**
 * The failing texts mark the edges: "12\n" shows that `$` without the flag `m` does not let a
 * final line break through, and the full-width and Devanagari digits show that `[0-9]` means ASCII
 * only.
 */
const patterns: Record<string, [pattern: RegExp, passes: string[], fails: string[]]> = {
  SANITIZE_REGEX: [
    SANITIZE_REGEX,
    ['Flat 4-B, Lane No. 3 (Rear)', 'मोहन कुमारी', '½', 'x²', 'a\nb', '\u00a0\u1680\u2028\u3000\ufeff', "&'()*,-./:@_"],
    ['', '50%', 'A+B', 'x#1', 'Hello!', '₹ 100', 'a 🙂', 'a–b', 'a\u200bb', 'a\u0085b', 'a\ud800', '\udc00a'],
  ],
  NO_LEADING_WHITESPACE_REGEX: [NO_LEADING_WHITESPACE_REGEX, ['abc ', '?'], ['', ' abc', '\tabc', '\ufeffabc']],
  NO_LEADING_SPACE_ALPHANUMERIC_REGEX: [
    NO_LEADING_SPACE_ALPHANUMERIC_REGEX,
    ['', 'Plot 12', 'Plot  12 '],
    [' Plot', 'Plot-12', 'Plot\t12', 'Plot\n', 'é'],
  ],
  NUMERIC_REGEX: [NUMERIC_REGEX, ['007'], ['', '12.5', '-3', '12\n', '１２', '१२']],
  CAPITALISED_WORDS_REGEX: [
    CAPITALISED_WORDS_REGEX,
    ['', 'Abc Def', 'A B C', ' Abc', 'Abc\tDef'],
    [' ', 'abc', 'ABC', 'Abc ', 'Abc  Def', '  Abc', 'Élan'],
  ],
  MOBILE_NUMBER_REGEX: [
    MOBILE_NUMBER_REGEX,
    ['6000000000', '9876543210'],
    ['', '5000000000', '60000000001', '+916000000000', '6000000000\n'],
  ],
};

for (const [name, [pattern, passes, fails]] of Object.entries(patterns)) {
  test(name, () => {
    // Filtering both lists at once tests both directions: a wrongly refused text goes missing from
    // the result, and a wrongly accepted one appears at its end.
    assert.deepEqual(
      [...passes, ...fails].filter((text) => pattern.test(text)),
      passes,
    );
  });
}

test('a name and a mobile number report every rule that they break', () => {
  // Zod goes on after a failed check, so an empty mobile number breaks the minimum, the length and
  // the pattern and gives three messages. Three spaces pass as a name, because the pattern permits
  // `\s`.
  const cases: [z.ZodType, string, string[]][] = [
    [personNameSchema, 'a'.repeat(50), []],
    [personNameSchema, '   ', []],
    [personNameSchema, '', ['Name must be at least 1 character long', 'Name can only contain letters and spaces']],
    [personNameSchema, 'a'.repeat(51), ['Name must be at most 50 characters long']],
    [personNameSchema, 'Anne-Marie', ['Name can only contain letters and spaces']],
    [personNameSchema, 'José', ['Name can only contain letters and spaces']],
    [requiredMobileNumber, '', ['Mobile number is required!', 'Invalid mobile number!', 'Invalid mobile number!']],
    [requiredMobileNumber, '5000000000', ['Invalid mobile number!']],
  ];
  for (const [schema, text, messages] of cases) {
    assert.deepEqual(
      issuesIn(schema, text),
      messages.map((message) => `: ${message}`),
      text,
    );
  }
});

test('an option drops keys that it does not know, its label and a file keep theirs', () => {
  // Only `label.en` is held to the pattern; the "!" in the Hindi text would fail it, yet any text
  // passes there.
  const label = { en: 'Yes', hi: 'हाँ!' };
  assert.deepEqual(option.parse({ value: 'yes', label, id: 7 }), { value: 'yes', label });
  const stored = { id: '1', mimeType: 'application/pdf', bucket: 'b', filename: 'a.pdf' };
  assert.deepEqual(file.parse(stored), stored);

  assert.deepEqual(issuesIn(option, { value: 'a?b', label }), ['value: Invalid value!']);
  assert.deepEqual(issuesIn(option, { value: 'a', label: { en: '' } }), ['label.en: Invalid value!']);
  assert.match(issuesIn(option, { value: 'a', label: {} })[0] ?? '', /^label\.en: /);
  assert.match(issuesIn(labelSchema, { en: 'Yes', hi: 1 })[0] ?? '', /^hi: /);
  assert.match(issuesIn(file, { ...stored, size: 12 })[0] ?? '', /^size: /);
});

test('a timestamp is a date or the text that JSON makes of it', () => {
  const noon = new Date('2025-01-27T12:00:00Z');
  // 17:30 at an offset of 5:30 is noon in UTC, so all three stand for the same moment.
  for (const value of [noon, noon.toJSON(), '2025-01-27T17:30:00+05:30'])
    assert.deepEqual(timestamp.parse(value), noon);
  // 30 February has the shape of a date-time but is no day, and `new Date('today')` is a Date
  // without a valid time.
  for (const value of [null, '', 0, 'today', '2025-02-30T00:00:00Z', new Date('today')]) {
    assert.equal(timestamp.safeParse(value).success, false, String(value));
  }
});
