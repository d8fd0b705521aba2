import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import type { FormValues } from '../form-model/types.ts';
import { applicationFor, fillIn } from '../testing/fill-in.ts';
import { serviceOf } from '../testing/service-of.ts';
import { type Condition, is } from './conditions.ts';
import { checkbox, entries, select, text, YES_NO } from './fields.ts';
import { clears } from './handlers.ts';
import { type FetchedRecord, registeredRecord } from './registered-record.ts';

const isTold =
  (id: string): Condition =>
  ({ form }) =>
    (form.fetch as FetchedRecord | undefined)?.filled.includes(id) ?? false;

const told = () => [
  text('name', 'Name', { disabled: isTold('name') }),
  text('phone', 'Phone', { disabled: isTold('phone') }),
  text('reason', 'Reason'),
  text('state', 'State', { onChange: clears('district') }),
  text('district', 'District', { optional: true }),
  checkbox('agreed', 'Agreed?', 'I agree'),
  entries('children', 'Children', [text('childName', 'Name'), text('childPhone', 'Phone')]),
];
const registration = serviceOf([{ id: 'told', name: 'Told', fields: told() }]);
const form = serviceOf([
  {
    id: 'record',
    name: 'Record',
    fields: [
      select('isRegistered', 'Registered?', YES_NO, { onChange: clears('number') }),
      ...registeredRecord({
        number: text('number', 'Number', { when: is('isRegistered', 'yes') }),
        button: 'fetch',
        slug: 'registration',
        form: () => registration,
        except: ['reason'],
      }),
      text('own', 'Own'),
      ...told(),
    ],
  },
]);

const records: Record<string, FormValues> = {
  'registration one': {
    name: 'Asha',
    phone: '',
    reason: 'Old',
    children: [null, { childName: 'Tara', childPhone: '' }],
  },
  'registration two': { phone: '98765', children: [] },
};
const api = {
  form: {
    getFormDataByRegistrationNumber: async ({ params }: { params: Record<string, string> }) => {
      const body = records[`${params.slug} ${params.registrationNumber}`];
      return body ? { status: 200, body } : { status: 404, body: { error: 'Not found' } };
    },
  },
} as unknown as ApiClient;

const answersOf = ({ isRegistered, fetch, ...answers }: FormValues) => answers;
const typed = { name: 'Typed', own: 'Own', reason: 'New', children: [{ childPhone: '1' }] };

test('a registered record replaces all that it can hold, and goes with its number', async () => {
  const session = await applicationFor(form, { isRegistered: 'yes', ...typed, number: 'one', fetch: true }, api);
  const kept = { own: 'Own', reason: 'New' };
  const first = { ...kept, number: 'one', name: 'Asha', children: [{}, { childName: 'Tara' }] };
  assert.deepEqual(answersOf(session.values), first);

  await fillIn(session, { phone: '12345', children: [{}, { childName: 'Tara Devi' }], number: 'one ', fetch: true });
  const changed = { ...first, phone: '12345', number: 'one ', children: [{}, { childName: 'Tara Devi' }] };
  assert.deepEqual(answersOf(session.values), changed, 'fetched again');

  await fillIn(session, { number: 'two', fetch: true });
  assert.deepEqual(answersOf(session.values), { ...kept, number: 'two', phone: '98765', children: [] });

  await fillIn(session, { isRegistered: 'no' });
  assert.deepEqual(session.values, { ...kept, isRegistered: session.values.isRegistered, children: [] });
});

test('fetched again, a record fills in what is empty by now, as far as it fits', async () => {
  const address = { state: 'Veldoria', district: 'Hilltown' };
  const told = { name: 'Asha', ...address, agreed: true };
  const get = async () => ({ status: 200, body: told });
  const server = { form: { getFormDataByRegistrationNumber: get } } as unknown as ApiClient;
  const cases: [change: FormValues, then: FormValues][] = [
    [{ state: '' }, told],
    [{ state: 'Elsewhere' }, { ...told, state: 'Elsewhere', district: undefined }],
    [{ district: '' }, told],
    [{ agreed: '' }, { ...told, agreed: undefined }],
  ];
  for (const [change, then] of cases) {
    const session = await applicationFor(form, { isRegistered: 'yes', number: 'one', fetch: true }, server);
    await fillIn(session, { ...change, fetch: true });
    const now = Object.fromEntries(Object.keys(told).map((id) => [id, session.values[id]]));
    assert.deepEqual(now, then, JSON.stringify(change));
  }
});

test('the form learns what the record has told', async () => {
  const session = await applicationFor(form, { isRegistered: 'yes', number: 'one', fetch: true }, api);
  const locked = () => ['name', 'phone'].filter((id) => session.field(id)!.disabled);
  assert.deepEqual(locked(), ['name']);

  // A portal drops what it hides: whoever is asked again types the first letter, and must be able to go on.
  session.values = { ...session.values, name: undefined };
  session.change('own', 'Own');
  session.change('name', 'A');
  assert.deepEqual(locked(), []);

  await fillIn(session, { number: 'unknown', fetch: true });
  assert.deepEqual(locked(), []);
  assert.deepEqual([...session.errors], [['number', 'Failed to fetch registration']]);
});
