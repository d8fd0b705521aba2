/*
 * Runs sets of answers through the finished will configuration and compares the ids of the steps
 * left visible with an expected list. The conditions are thus tested together with the order in
 * which the steps appear. The two opening and four closing steps are added to every case, so a row
 * spells out just what lies between them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ids } from '../../form-kit/ids.ts';
import { chosen } from '../../testing/issues.ts';
import { willRegistrationFormConfig } from './index.ts';

const FILLED_IN = { registrationType: 'filling-out-a-detailed-form' };
const RECORDED = { registrationType: 'recording-a-self-video-stating' };
const UPLOADED = { registrationType: 'uploading-a-signed-copy-of-handwritten' };
const uploadedBy = (whoIsRegisteringTheWill: string) => ({ ...UPLOADED, whoIsRegisteringTheWill });

test('how a will is registered, and by whom, decides what is asked', () => {
  const always = ids`other-details witnesses-details documents declaration`;
  const estate = 'immovable-estate movable-estate others-estate';
  const cases: [answers: Record<string, string>, steps: string][] = [
    [{}, ''],
    [FILLED_IN, `testator-details executor-details details-of-legatees-for-filling-form ${estate}`],
    [RECORDED, 'testator-details recordTheVideo'],
    [UPLOADED, 'recordTheVideo'],
    [uploadedBy('testator'), 'testator-details recordTheVideo'],
    [uploadedBy('executor'), 'designated-testator-details executor-details recordTheVideo'],
    [uploadedBy('legatee'), 'designated-testator-details details-of-legatees recordTheVideo'],
    [uploadedBy('other'), 'designated-testator-details authorized-person-details-for-filling-form recordTheVideo'],
  ];
  const { steps } = willRegistrationFormConfig().formConfig;
  for (const [answers, expected] of cases) {
    // A step without a hidden test counts as shown, because the optional call yields undefined and
    // its negation is true.
    const shown = steps.filter(({ hidden }) => !hidden?.(chosen(answers))).map(({ id }) => id);
    // Splitting an empty string gives one empty entry, which the filter drops; without it the row
    // for no answers would expect a step with an empty id.
    const between = expected.split(' ').filter(Boolean);
    assert.deepEqual(shown, ['registration-details', 'jurisdiction-details', ...between, ...always]);
  }
});
