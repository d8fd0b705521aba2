import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor } from '../testing/fill-in.ts';
import { serviceOf } from '../testing/service-of.ts';
import { entries, text } from './fields.ts';
import { lookup, type Registry } from './lookup.ts';

const answers: Record<string, () => ReturnType<Registry['find']>> = {
  known: async () => ({ status: 200, body: { deceased: 'Ram', year: '2020' } }),
  unknown: async () => ({ status: 404, body: { error: 'Not found' } }),
  offline: () => Promise.reject(new Error('Offline')),
};
const death = lookup({
  numbers: [text('number', 'Number')],
  buttons: [
    {
      id: 'find',
      registry: {
        empty: 'Number is required',
        failure: 'Failed to fetch death',
        find: (_, [number]) => answers[number!]!(),
      },
    },
  ],
  results: { deceased: text('name', 'Name'), year: text('year', 'Year') },
});
const form = serviceOf([{ id: 'deaths', name: 'Deaths', fields: [entries('deaths', 'Deaths', death)] }]);

test('a look-up fills its own entry, and a changed number clears what was found by the old one', async () => {
  const session = await applicationFor(form, { deaths: [{ number: 'known' }, { number: ' known ', find: true }] });
  assert.deepEqual(session.values.deaths, [{ number: 'known' }, { number: ' known ', name: 'Ram', year: '2020' }]);

  session.change('deaths.1.number', 'unknown');
  assert.deepEqual(session.values.deaths, [{ number: 'known' }, { number: 'unknown' }]);
});

test('a record that comes after its number was changed is left out', async () => {
  const session = await applicationFor(form, { deaths: [{ number: 'known' }] });
  const pressed = session.press('deaths.0.find');
  session.change('deaths.0.number', 'unknown');
  await pressed;
  assert.deepEqual(session.values.deaths, [{ number: 'unknown' }]);
});

test('a look-up that finds nothing says so at the number', async () => {
  const failures = { '': 'Number is required', unknown: 'Failed to fetch death', offline: 'Failed to fetch death' };
  for (const [number, message] of Object.entries(failures)) {
    const session = await applicationFor(form, { deaths: [{ number, find: true }] });
    assert.deepEqual([...session.errors], [['deaths.0.number', message]]);
  }
});
