/*
 * Checks that `getErrorMessage` passes on the server's text, and otherwise returns the standard
 * words or the caller's fallback.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getErrorMessage } from './toast.ts';

test('a failure is told in the words of the server, or in ours where it gave none', () => {
  assert.equal(getErrorMessage({ status: 400, body: { error: 'No such form' } }), 'No such form');
  // A thrown error, a body that isn't an object, an `error` that isn't text, and null.
  const failures = [new Error('fetch failed'), { body: '<h1>502</h1>' }, { body: { error: 7 } }, { body: null }, null];
  for (const failure of failures) assert.equal(getErrorMessage(failure), 'Something went wrong. Please try again');
  assert.equal(getErrorMessage(null, 'Try later'), 'Try later');
});
