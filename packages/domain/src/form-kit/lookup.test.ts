/*
 * Plays a fake registry against forms built from lookup, by filling in answers, pressing the
 * button and reading the session's values, errors and issues. The typed number picks how the
 * registry behaves, from a full record to a rejected request; two tests swap in a registry that
 * tells the same whatever is asked. Where the look-up stands in the entries of a list, the paths
 * also show which entry is filled or blamed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor } from '../testing/fill-in.ts';
import { issuesIn } from '../testing/issues.ts';
import { serviceOf } from '../testing/service-of.ts';
import { has, not } from './conditions.ts';
import { entries, text } from './fields.ts';
import { lettersAndDigits } from './formats.ts';
import { lookup, type Registry } from './lookup.ts';
import { demands } from './rules.ts';

const answers: Record<string, () => ReturnType<Registry['find']>> = {
  ram: async () => ({ status: 200, body: { deceased: 'Ram', year: '2020' } }),
  unknown: async () => ({ status: 404, body: { error: 'Not found' } }),
  page: async () => ({ status: 200, body: '<h1>Sign in to this Wi-Fi</h1>' }),
  offline: () => Promise.reject(new Error('Offline')),
};
const registry: Registry = {
  empty: 'Number is required',
  failure: 'Failed to fetch death',
  // A number without a key in the table throws a TypeError at once instead of rejecting, so it
  // would not become the registry's failure message.
  find: (_, [number]) => answers[number!]!(),
};
const deathsBy = (list?: string) =>
  serviceOf([
    entries('deaths', 'Deaths', [
      text('paper', 'Paper'),
      ...lookup({
        numbers: [text('number', 'Number', { when: not(has('paper')) })],
        buttons: [{ id: 'find', registry, list }],
        results: { deceased: text('name', 'Name'), year: text('year', 'Year') },
      }),
    ]),
  ]);
const ram = { number: 'ram', name: 'Ram', year: '2020' };

test('a look-up fills its own entry, and a changed number clears what was found by the old one', async () => {
  const session = await applicationFor(deathsBy(), { deaths: [{ number: 'ram' }, { number: 'ram', find: true }] });
  assert.deepEqual(session.values.deaths, [{ number: 'ram' }, ram]);
  session.change('deaths.1.number', 'unknown');
  // Strict deepEqual tells a missing key from one that holds undefined, so name and year must be
  // gone, not just blank.
  assert.deepEqual(session.values.deaths, [{ number: 'ram' }, { number: 'unknown' }]);
});

test('one press can look up the numbers of all entries that show one, and fails as a whole beside the button', async () => {
  // Entry 1 has a paper, which hides its number, so it yields undefined and is not filled. It
  // still keeps its place among the results, and the third record lands in entry 2.
  const found = await applicationFor(deathsBy('deaths'), {
    deaths: [{ number: 'ram' }, { paper: 'lost' }, { number: 'ram', find: true }],
  });
  assert.deepEqual(found.values.deaths, [ram, { paper: 'lost' }, ram]);
  // Entry 1 has no number, which rejects the whole batch: entry 0 stays without a name although
  // its number is known.
  const failed = await applicationFor(deathsBy('deaths'), { deaths: [{ number: 'ram' }, { find: true }] });
  assert.deepEqual(failed.values.deaths, [{ number: 'ram' }, {}]);
  assert.deepEqual([...failed.errors], [['deaths.1.number', 'Number is required']]);
});

test("what a register doesn't know isn't asked for, but what was never looked up is", async () => {
  const spouse = text('spouse', 'Spouse', { needed: 'Who was it?' });
  const register: Registry = { ...registry, find: async () => ({ status: 200, body: { spouse: '' } }) };
  const fields = lookup({
    numbers: [text('number', 'Number')],
    buttons: [{ id: 'find', registry: register }],
    results: { spouse },
  });
  const session = await applicationFor(serviceOf(fields, { asks: [demands(fields)] }), { number: '7' });
  // The number is '7' before and after the press, so only the fill with an empty spouse ends the
  // demand.
  assert.deepEqual(session.issues(), [{ path: 'spouse', message: 'Who was it?' }]);
  await session.press('find');
  assert.deepEqual(session.issues(), []);
});

test('how a register spells what it tells is not refused, and what people type is', async () => {
  const register: Registry = { ...registry, find: async () => ({ status: 200, body: { landlord: 'Smt. Kamla Sah' } }) };
  const fields = lookup({
    numbers: [text('number', 'Number')],
    buttons: [{ id: 'find', registry: register }],
    results: { landlord: text('landlord', 'Landlord') },
  });
  const form = serviceOf([...fields, text('tenant', 'Tenant')], {
    formats: [[lettersAndDigits, ['landlord', 'tenant']]],
  });
  // Both names start with 'Smt.', yet only the typed one is an issue: landlord counts as told
  // while the number has an answer.
  const session = await applicationFor(form, { number: '7', find: true, tenant: 'Smt. Lata' });
  assert.deepEqual(
    session.issues().map(({ path }) => path),
    ['tenant'],
  );
  // Nobody has told this one.
  assert.equal(issuesIn(form.validationSchema, { landlord: 'Smt. Kamla Sah' }).length, 1);
});

test('a look-up that finds nothing says so at the number', async () => {
  // The blank number fails before the registry is asked. The other three reach it and end alike: a
  // 404, a 200 with text for a body, and a rejection.
  for (const number of ['', 'unknown', 'page', 'offline']) {
    const session = await applicationFor(deathsBy(), { deaths: [{ number, find: true }] });
    const message = number ? 'Failed to fetch death' : 'Number is required';
    assert.deepEqual([...session.errors], [['deaths.0.number', message]]);
  }
});
