/*
 * Checks that a typed day survives a change of time zone between storing and reading, and which
 * pairs of answers count as the same for each field type.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FieldType } from '../form-model/types.ts';
import { answerOf, dayOf, saysTheSame } from './typed.ts';

test('a date is the same day for whoever types or reads it', () => {
  const date = { id: 'date', name: { en: 'Date' }, type: 'date' } as const;
  for (const zone of ['Asia/Kolkata', 'America/New_York', 'Asia/Tokyo']) {
    process.env.TZ = zone;
    // New York's own midnight, 05:00 UTC on the 27th, is later than the State's, and Tokyo's is
    // earlier, so there the State's 18:30 UTC on the 26th is stored. Either moment falls on the
    // 27th for both readers.
    const answer = answerOf(date, '2025-01-27');
    for (const reader of [zone, 'Asia/Kolkata']) {
      process.env.TZ = reader;
      assert.equal(dayOf(answer), '2025-01-27', `${zone}, ${reader}`);
    }
  }
  assert.deepEqual(['05-01-1990', '0202-02-03', 'soon', undefined].map(dayOf), ['1990-01-05', '0202-02-03', '', '']);
});

test('what is told again in other words is the same, and a new name is not', () => {
  const place = (en: string) => ({ value: 'P1', label: { en } });
  // Order counts in a list of texts but not among ticked boxes, and a missing number is not 0,
  // while a missing text equals an empty one.
  const cases: [type: FieldType, one: unknown, other: unknown, isSame: boolean][] = [
    ['date', '2025-01-27', '27-01-2025', true],
    ['date', '2025-01-27', '2025-01-28', false],
    ['checkbox', undefined, false, true],
    ['checkbox', true, false, false],
    ['string', undefined, '', true],
    ['number', undefined, 0, false],
    ['select', place('Hill'), { ...place('Hill'), description: { en: 'High' } }, true],
    ['select', place('Hill'), place('New Hill'), false],
    ['multi-select', [place('Hill'), place('Lake')], [place('Lake'), place('Hill')], true],
    ['string', ['Asha', 'Ravi'], ['Ravi', 'Asha'], false],
  ];
  for (const [type, one, other, isSame] of cases)
    assert.equal(
      saysTheSame({ id: 'id', name: { en: '' }, type }, one, other),
      isSame,
      `${type} ${JSON.stringify(one)}`,
    );
});
