/*
 * Fills in the portal's form for ending a live-in relationship, starting from a registration the
 * service already holds. The registration number is looked up and submitted first, since the later
 * pages show what it brings up. After that the test confirms the woman's identity, steps through
 * the pages that are only read, gives the details of the termination and sends the form.
 */
import { test } from 'node:test';
import { signIn } from './phone.ts';
import { answer, apply, goOn, send } from './portal-form.ts';

const SERVICE = 'Termination of Live-in Relationship';

test('a woman ends her registered relationship', async (t) => {
  const { page, service } = await signIn(t);
  const { registrationNumber } = service.state.applications.find((each) => each.registrationNumber?.includes('LR'))!;
  const form = await apply(page, SERVICE);
  await answer(form, 'Statement Details', {
    'Person(s) submitting the statement of termination of live-in relationship': 'Woman',
  });
  await answer(form, 'Live-in Registration Number', {
    'Registration Number of statement of live-in relationship': registrationNumber!,
  });
  // Submitting the number brings up the earlier registration. Its region has to be there before
  // the form can go on.
  await form.getByRole('button', { name: 'Submit' }).click();
  await form.getByRole('region', { name: 'Previous Registration Details' }).waitFor();
  await goOn(form);
  await answer(form, "Woman's Details", {
    'Consent of Woman for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Woman': '123412341232',
  });

  // What the registration has told is only to be read.
  for (const title of [
    "Man's Details",
    'Parents/ Guardian Details',
    'Details of children (if Any)',
    'Details of Shared Household within Veldoria',
    'Termination and Children Details',
  ]) {
    // Goes on one page at a time and waits for the new heading, so that no step is taken before
    // the last one is done. The final title is the page filled in next.
    await goOn(form);
    await form.getByRole('heading', { name: title }).first().waitFor();
  }

  await answer(form, 'Termination and Children Details', {
    'Date of Termination': '2026-12-01',
    'Time of Termination': '10:30',
    'Place of Termination': 'Devantal',
    'Is there any child born of this live-in relationship (if not registered on this protal yet)?': 'No$',
  });
  await goOn(form);
  await form.getByRole('heading', { name: 'Documents' }).waitFor();
  await goOn(form);
  await send(page, form, SERVICE);
});
