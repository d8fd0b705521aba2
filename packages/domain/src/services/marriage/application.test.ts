/*
 * Registers one test per sample marriage and expects the form to find no issue in its answers.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { issuesOfMarriage, marriages } from '../../testing/marriages.ts';
import { marriageRegistrationFormConfig } from './index.ts';

for (const [who, answers] of Object.entries(marriages())) {
  test(`a marriage is registered by ${who}`, async () => {
    assert.deepEqual(await issuesOfMarriage(marriageRegistrationFormConfig(), answers), []);
  });
}
