/*
 * Drives the portal's will forms through three stories: a will recorded and then changed by a
 * codicil, a will filled in with legatees, and a will revoked before a testament is declared the
 * last. Each test signs in, opens a form and answers it section by section, with goOn between the
 * pages, in the order in which the form presents them. The helpers hold the parts that several
 * forms share, and finishWill has to come after the pages of the will itself. What the service has
 * recorded is read from service.state, which yields both the numbers that later forms ask for and
 * the data to check.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FrameLocator, Page } from 'playwright-core';
import { signIn } from './phone.ts';
import { type Answers, answer, apply, applyStandard, atHome, goOn, send, submit } from './portal-form.ts';

/** Two witnesses, each of whom is asked what the list asks of them. */
async function answerOfWitnesses(form: FrameLocator, consent: string, number: string, answers: Answers) {
  // The witness's number plus one is the last digit of the Aadhaar number: witness 1 gets
  // 123412341232 and witness 2 gets 123412341233. Both differ from the testator's 123412341234.
  for (const witness of [1, 2]) {
    // Add comes before the answers, which look for a section headed by this witness's number.
    await form.getByRole('button', { name: /^Add/ }).click();
    // The labels of the consent and the number are parameters because the forms word them
    // differently. The caller's answers are spread after these two, so an entry with the same
    // label would replace them.
    await answer(form, `Details of Witness ${witness}`, {
      [consent]: 'I, hereby',
      [number]: `12341234123${witness + 1}`,
      ...answers,
      'Self Declaration': 'paper',
    });
  }
  await goOn(form);
}

/** Fills in who registers their will, and where. */
async function answerAsTestator(form: FrameLocator, way: string) {
  // The way decides which pages follow: "By recording" leads to the upload of a video, "By
  // filling" to executors, legatees and property.
  await answer(form, 'Registration Details', { 'How would you prefer to register your will?': way });
  await goOn(form);
  await answer(form, 'Details of Jurisdiction', {
    District: 'Devantal',
    Tehsil: 'Simalkot',
    Area: 'Cantonment',
    'Cantonment Board': 'Devantal',
    'Full Address': '1 Court Road',
  });
  await goOn(form);
  await answer(form, 'Details of testator', {
    'Consent of Testator for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Testator': '123412341234',
    'Select Document for Age proof': 'Passport',
    'Upload proof of Age': 'paper',
    Nationality: 'Indian',
    Religion: 'Hindu',
    Category: 'General',
    'Occupation of Testator': 'Business',
    'Mobile Number of Testator (Linked with Aadhaar)': '9876501234',
    'PAN Number of Testator': 'ABCDE1234F',
    'Upload the copy of PAN': 'paper',
    'Whether the Testator is Resident of Veldoria?': 'No',
  });
  await answer(form, "Testator's Present Address", atHome);
  // With this answer no second address has to be filled in.
  await answer(form, "Testator's Permanent Address", { 'Is Permanent Address same as Present Address': 'yes' });
  await goOn(form);
}

/** Fills in what follows the will itself, and sends it. */
async function finishWill(page: Page, form: FrameLocator) {
  // Both callers have just gone on from their last answered page, so this passes a page on which
  // nothing is answered.
  await goOn(form);
  // These answers go unchanged to both witnesses, so the photograph's label says 1 in the second
  // section too.
  await answerOfWitnesses(form, 'Consent of Witness for using Aadhaar', 'Aadhaar Number of Witness', {
    'Relationship with Testator': 'Wife',
    'Mobile No': '9876505555',
    'Photograph of Witness 1': 'photo',
  });
  await answer(form, 'Upload Document', { "Testator's Passport Size Photo": 'photo' });
  await goOn(form);
  await answer(form, 'Declaration', { 'Self Declaration': 'paper' });
  await send(page, form, 'Registration of Will');
}

test('a testator records a will, and changes it by a codicil', async (t) => {
  const { page, service } = await signIn(t);
  const will = await applyStandard(page, 'Registration of Will');
  await answerAsTestator(will, 'By recording');
  await answer(will, 'Upload/Record Will', { 'Record Video': 'paper' });
  await goOn(will);
  await finishWill(page, will);

  // The will just sent is expected at the head of the list. The assertion stops the test here if
  // it has no number, which the codicil's form needs.
  const { applicationId } = service.state.applications[0]!;
  assert(applicationId);
  const form = await applyStandard(page, 'Registration of Codicil');
  await answer(form, 'Previous Registration Details', {
    'Who is the designated party responsible for the registration of Codocil?': 'Testator',
    'Registration Number of Previously Registered Will': applicationId,
  });
  // By default Playwright matches a part of a button's name; exact keeps longer names with
  // "Submit" in them out.
  await form.getByRole('button', { name: 'Submit', exact: true }).click();
  // These words were chosen in the first form, so their appearing shows that the earlier will was
  // found. Going on before that would leave the form without it.
  await form.getByText('By recording').waitFor();
  await goOn(form);
  await answer(form, 'Details Of Decleration For Codocil', {
    'Consent of Testator for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Testator': '123412341234',
    'Name of the Testator': 'Asha Rawat',
    'Date of Birth': '1994-05-17',
    'Self Declaration': 'paper',
  });
  await goOn(form);
  // No answer in this test contains this word: the page has to bring it by itself.
  await form.getByText('Female').waitFor();
  await goOn(form);
  await answer(form, 'Upload/Record Will', { 'Record Video': 'paper' });
  await goOn(form);
  // Here both witnesses stand in one section and there is no Add to press. The consent and the
  // photograph carry the witness's number in their labels.
  for (const witness of [1, 2]) {
    await answer(form, 'Details of witnesses', {
      [`Consent of Witness ${witness} for using Aadhaar`]: 'I, hereby',
      [`Photograph of Witness ${witness}`]: 'photo',
    });
    const witnessed = {
      'Aadhaar Number': `12341234123${witness + 1}`,
      Name: 'Leela Pant',
      'Relationship with Testator': 'Wife',
      'Mobile No': '9876505555',
      'Full Address': '7 Upper Bazaar',
      'Self Declaration': 'paper',
    };
    // The other labels are the same for both witnesses, so a position tells them apart: 0 for
    // witness 1, 1 for witness 2.
    await answer(form, 'Details of witnesses', witnessed, witness - 1);
  }
  await goOn(form);
  // The name has to be there before the executor's photograph is given, so it can't come from that
  // upload.
  await form.getByText('photo.png').waitFor();
  await answer(form, 'Upload Document', { 'Photograph of Executor': 'photo' });
  await submit(page, form, 'Registration of Codicil');
});

test('a testator fills in a will, and shares property equally among two legatees', async (t) => {
  const { page, service } = await signIn(t);
  const form = await applyStandard(page, 'Registration of Will');
  await answerAsTestator(form, 'By filling');
  await answer(form, 'Executors Details', { 'Is there any executor for your will?': 'No' });
  await goOn(form);
  const legatees = ['Hill School', 'Orchard Trust'];
  // Positions start at 0 and headings at 1: "Hill School" goes into "Legatee Details 1", "Orchard
  // Trust" into "Legatee Details 2".
  for (const [at, name] of legatees.entries()) {
    await form.getByRole('button', { name: /^Add/ }).click();
    await answer(form, `Legatee Details ${at + 1}`, {
      'Type of Legatee': 'Trust',
      'Name of Trust': name,
      'Registration No. of the Trust': '12',
      'Name of Chairperson': 'Leela Pant',
      'Contact No. of Trust': '9876508888',
      'Registered Address of Trust': '7 Upper Bazaar',
    });
  }
  await goOn(form);
  await answer(form, 'Details Of Immovable Property', { 'Does the Testator has any Immovable Property': 'No' });
  await goOn(form);
  await answer(form, 'Details Of Movable Property', { 'Does the Testator has any Movable Property': 'No' });
  await goOn(form);
  await answer(form, 'Details Of Other Property', {
    'Does the Testator possess any properties other than immovable or movable assets?': 'Yes',
  });
  await form.getByRole('button', { name: /^Add/ }).click();
  const property = 'Other Property Details 1';
  await answer(form, property, {
    'Specify the details': 'Twelve hives of bees',
    'Is there any outstanding liabilities or debts associated with this Property?': 'No',
  });
  // An object holds one value for a label, so each legatee is selected by a call of its own. Both
  // must be selected before the property is distributed.
  for (const name of legatees) await answer(form, property, { 'Select legatees': name });
  await form.getByRole('button', { name: 'Distribute Property Equally' }).click();
  await goOn(form);
  await finishWill(page, form);
  const { othersEstate } = service.state.applications[0]!.formData as { othersEstate: object[] };
  // Compares only the fields named here, so the recorded estate may hold more. Two equal parts of
  // a hundred make 50 for each legatee.
  assert.partialDeepStrictEqual(othersEstate, [
    {
      otherEstateDistributionForLegatee: legatees.map((otherEstateLegateeName) => ({
        otherEstateLegateeName,
        otherEstateDistribution: 50,
      })),
    },
  ]);
});

test('a testator revokes a will, and declares which testament is the last', async (t) => {
  const { page, service } = await signIn(t);
  // Starts from a will that the service already holds as completed, where the codicil's test sends
  // one first.
  const will = service.state.applications.find(
    (each) => each.service.slug === 'application-for-will' && each.status === 'COMPLETED',
  );
  assert(will?.registrationNumber);
  const { registrationNumber } = will;

  const revocation = await apply(page, 'Revocation or Revival of Will');
  await answer(revocation, 'Details Previous Registration', {
    'Does the Testator want to revoke or revive a will or codicil?': 'Revoke',
    'Registration Number of Previously Registered Will/Codocil': registrationNumber,
    'Self Declaration': 'Revoke',
  });
  await goOn(revocation);
  await answer(revocation, 'Details of Testator Declaration', {
    'Consent of Testator for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Testator': '123412341234',
    'Self Declaration': 'paper',
  });
  await goOn(revocation);
  for (const witness of [1, 2]) {
    // The heading has "st" after either number, so the second section is looked for as "Details Of
    // 2st Witness".
    await answer(revocation, `Details Of ${witness}st Witness`, {
      [`Consent of Witness ${witness} for using Aadhaar`]: 'I, hereby',
      'Aadhaar Number': `12341234123${witness + 1}`,
      'Relationship with Testator': 'Wife',
      'Mobile No': '9876505555',
      [`Photograph of Witness ${witness}`]: 'photo',
      'Self Declaration': 'paper',
    });
  }
  await submit(page, revocation, 'Revocation or Revival of Will');

  const form = await apply(page, 'Declaration of Last Will');
  // This is the number of the same will that was revoked above.
  await answer(form, 'Details of Registration', {
    'Application Number of Registered Will/Codocil/Revocation/Revival': registrationNumber,
    'Final Testament Declaration': 'Declare',
  });
  await goOn(form);
  await answer(form, 'Details of Testator Declaration', {
    'Consent of Testator for Using Aadhaar': 'I, hereby',
    'Aadhaar Number': '123412341234',
    'Self Declaration': 'paper',
  });
  await goOn(form);
  await answerOfWitnesses(form, 'Consent of Witness for using Aadhaar', 'Aadhaar Number', {
    'Relationship with Witness': 'Wife',
    'Mobile No (linked with Aadhaar)': '9876505555',
    'Photograph of Witness': 'photo',
  });
  await send(page, form, 'Declaration of Last Will');
});
