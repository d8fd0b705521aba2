/*
 * Registers a marriage by the standard service: the test answers the first page itself,
 * answerAsCouple takes over up to the children's details, and send hands the form in.
 */
import { test } from 'node:test';
import { answerAsCouple } from './couple.ts';
import { signIn } from './phone.ts';
import { answer, applyStandard, send } from './portal-form.ts';

test('a couple registers its marriage', async (t) => {
  const { page } = await signIn(t);
  const form = await applyStandard(page, 'Registration of Marriage');
  await answer(form, 'Registration Details', {
    'Whether there are multiple spouses in the marriage to be registered?': 'No',
    'Date of Marriage': '2016-05-04',
  });
  await answerAsCouple(form, 'Details of Children');
  await send(page, form, 'Registration of Marriage');
});
