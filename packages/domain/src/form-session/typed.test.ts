import assert from 'node:assert/strict';
import { test } from 'node:test';
import { answerOf, dayOf } from './typed.ts';

test('a date is the same day for whoever types or reads it', () => {
  const date = { id: 'date', name: { en: 'Date' }, type: 'date' } as const;
  for (const zone of ['Asia/Kolkata', 'America/New_York', 'Asia/Tokyo']) {
    process.env.TZ = zone;
    const answer = answerOf(date, '2025-01-27');
    for (const reader of [zone, 'Asia/Kolkata']) {
      process.env.TZ = reader;
      assert.equal(dayOf(answer), '2025-01-27', `${zone}, ${reader}`);
    }
  }
  assert.deepEqual(['05-01-1990', '0202-02-03', 'soon', undefined].map(dayOf), ['1990-01-05', '0202-02-03', '', '']);
});
