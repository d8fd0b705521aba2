/*
 * Lays stubbed records over one form, number after number, and checks what each change leaves
 * behind. The steps share a session, so each expectation builds on the record brought before it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import type { FormValues } from '../form-model/types.ts';
import { applicationFor, fillIn } from '../testing/fill-in.ts';
import { serviceOf } from '../testing/service-of.ts';
import { text } from './fields.ts';
import { registeredRecord } from './registered-record.ts';

const records: Record<string, FormValues> = {
  'registration 1': { name: 'Asha', phone: '12345' },
  'registration 2': { name: 'Ravi' },
};
const api = {
  form: {
    async getFormDataByRegistrationNumber({ params }: { params: Record<string, string> }) {
      const body = records[`${params.slug} ${params.registrationNumber}`];
      return body ? { status: 200, body } : { status: 404, body: { error: 'Not found' } };
    },
  },
} as unknown as ApiClient;

const form = serviceOf([
  ...registeredRecord({ number: text('number', 'Number'), button: 'fetch', slug: 'registration' }),
  ...['name', 'phone', 'own'].map((id) => text(id, id)),
]);

test('a registered record is laid over the form, and leaves with its number', async () => {
  const session = await applicationFor(form, { name: 'Typed', own: 'Own', number: '1', fetch: true }, api);
  const answers = () => {
    // The button's answer is the list of ids that the record brought, ['name', 'phone'] after
    // number 1, and is left out of the comparison.
    const { fetch, ...others } = session.values;
    return others;
  };
  assert.deepEqual(answers(), { own: 'Own', number: '1', name: 'Asha', phone: '12345' });

  await fillIn(session, { number: '2', fetch: true });
  // Record 2 has no phone, so '12345' goes only because the noted ids are cleared; own was never
  // noted and stays.
  assert.deepEqual(answers(), { own: 'Own', number: '2', name: 'Ravi' });

  await fillIn(session, { number: '3', fetch: true });
  // Changing the number already takes Ravi away, so the failed fetch leaves no name.
  assert.deepEqual(answers(), { own: 'Own', number: '3' });
  assert.deepEqual([...session.errors], [['number', 'Failed to fetch registration']]);
});
