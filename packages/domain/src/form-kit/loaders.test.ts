/*
 * Runs fetchChoices against stubbed requests that answer wrongly or not at all, and checks which
 * message the failure carries.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import { fetchChoices } from './loaders.ts';

test('a list that cannot be fetched fails with its own words', async () => {
  // Even with ownErrors on, a 404 or a 200 whose body is no array fails with the list's words;
  // only a rejected request can pass on its own, as the last two rows show.
  const requests: [getStates: () => Promise<unknown>, ownErrors: boolean, message: string][] = [
    [async () => ({ status: 404, body: { error: 'None' } }), true, 'Failed to fetch states'],
    [async () => ({ status: 200, body: '<h1>Sign in to this Wi-Fi</h1>' }), true, 'Failed to fetch states'],
    [() => Promise.reject(new Error('Offline')), false, 'Failed to fetch states'],
    [() => Promise.reject(new Error('Offline')), true, 'Offline'],
  ];
  for (const [getStates, ownErrors, message] of requests) {
    const list = { route: 'getStates', failure: 'Failed to fetch states', ownErrors } as const;
    const fetched = fetchChoices(list, () => undefined, { choices: { getStates } } as ApiClient);
    await assert.rejects(fetched, { message });
  }
});
