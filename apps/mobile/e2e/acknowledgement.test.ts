/*
 * Answers what only an acknowledgement asks at the start, leaves the long common part to
 * answerAsCouple, and sends the form. There is no step forward before that call, because
 * answerAsCouple begins with more questions of the same section.
 */
import { test } from 'node:test';
import { answerAsCouple } from './couple.ts';
import { signIn } from './phone.ts';
import { answer, apply, send } from './portal-form.ts';

test('a couple has its marriage acknowledged, which was registered under another Act', async (t) => {
  const { page } = await signIn(t);
  const form = await apply(page, 'Acknowledgement of Registered Marriage');
  await answer(form, 'Registration Details', {
    'Whether there are Multiple Spouses in the Marriage to be Acknowledged': 'No',
    'Date of Marriage': '2016-05-04',
    'Marriage registered under which Act/Rules?': 'Any other',
    'Name of the Act/Rules': 'Marriage Rules of 1999',
  });
  // The same year, typed anew, takes away nothing that was chosen for it.
  await form.getByLabel('Date of Marriage', { exact: true }).focus();
  // Two arrows lead from the first part of the date field to the year. Typed digit by digit, the
  // year passes through values such as 0002 and 0201 before it is 2016 again.
  for (const key of ['ArrowRight', 'ArrowRight', ...'2016']) await page.keyboard.press(key);
  await answerAsCouple(form, 'Detials of Children', {
    'Marriage Registration Number': '17/2016',
    'Date of Marriage Registration': '2016-06-01',
    'Upload Marriage Registration Certificate': 'paper',
  });
  await send(page, form, 'Acknowledgement of Registered Marriage');
});
