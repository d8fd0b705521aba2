import assert from 'node:assert/strict';
import { test } from 'node:test';
import { signIn } from './phone.ts';

test('scratch', async (t) => {
  const { page } = await signIn(t);
  assert.ok(page);
});
