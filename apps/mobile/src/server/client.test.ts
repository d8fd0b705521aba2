import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { standIn } from '../../stand-in.ts';
import { isRefusal, succeeded } from './succeeded.ts';

const getItemAsync = mock.fn(async (): Promise<string | null> => null);
standIn('expo-secure-store', { getItemAsync, setItemAsync: mock.fn(), deleteItemAsync: mock.fn() });
const { client } = await import('./client.ts');

test('a request carries the token that is stored at that moment', async (t) => {
  const fetch = t.mock.method(globalThis, 'fetch', async () => Response.json({}));
  const stored = [
    async () => 'token-1',
    async () => null,
    async () => {
      throw new Error('Could not decrypt');
    },
  ];
  for (const read of stored) {
    getItemAsync.mock.mockImplementation(read);
    await client.user.getCurrentUser();
  }
  const sent = fetch.mock.calls.map(({ arguments: [, init] }) => new Headers(init?.headers).get('x-csrf-token'));
  assert.deepEqual(sent, ['token-1', null, null]);
});

test('answers from 200 to 299 succeed, all others are the error that is reported', async () => {
  for (const status of [200, 201, 204]) await succeeded(Promise.resolve({ status, body: 1 }));
  for (const status of [304, 400, 500]) {
    const answer = { status, body: { error: 'No such form' } };
    await assert.rejects(succeeded(Promise.resolve(answer)), answer);
  }
  await assert.rejects(succeeded(Promise.resolve({ status: 200, body: '<h1>Closed for maintenance</h1>' })));
});

test('a refusal is an answer that says no, not a failure on the way', () => {
  for (const status of [400, 401, 403, 404]) assert.ok(isRefusal({ status }), String(status));
  assert.ok(isRefusal({ status: 401, body: 'Unauthorized' }));
  const page = { status: 403, body: '<h1>Forbidden</h1>' };
  for (const failure of [{ status: 429 }, { status: 502 }, page, new TypeError('fetch failed')])
    assert.ok(!isRefusal(failure));
});
