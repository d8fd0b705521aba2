/*
 * Registers one test per sample will and expects no issues at all, so a new entry in `wills` is
 * tested without a change here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor } from '../../testing/fill-in.ts';
import { wills } from '../../testing/wills.ts';
import { willRegistrationFormConfig } from './index.ts';

const form = willRegistrationFormConfig();

for (const [name, answers] of Object.entries(wills)) {
  test(`a will can be registered: ${name}`, async () => {
    const session = await applicationFor(form, answers);
    assert.deepEqual(session.issues(), []);
  });
}
