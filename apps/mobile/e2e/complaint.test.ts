/*
 * Takes one complaint from the first question to the sent application, with two wrong numbers on
 * the way. One is reported as soon as it is answered, the other after the attempt to go on. The
 * helpers of portal-form.ts fill in and move, while the test itself waits for the messages.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { signIn } from './phone.ts';
import { answer, apply, atHome, goOn, inSurajgarh, send } from './portal-form.ts';

test('a citizen files a complaint, and mends what was wrong with it', async (t) => {
  const { page } = await signIn(t);
  const form = await apply(page, 'Complaints');
  const problem = (text: string) => form.getByText(text).waitFor();

  await answer(form, 'Complainant Type', { 'Select the type of complaint': 'Complaint against individuals' });
  await answer(form, 'Details of Complainant', {
    'Consent of Complainant for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Complainant': '1234',
  });
  await problem('Invalid aadhar number');
  await answer(form, 'Details of Complainant', {
    'Aadhaar Number of Complainant': '123412341234',
    'Name of Father/Husband': 'Mohan',
    Nationality: 'Indian',
    Religion: 'Hindu',
    Category: 'General',
    'Mobile Number of Complainant (Linked with Aadhaar)': '98765',
    'Relationship to the Involved Parties': 'Friend',
  });
  await goOn(form);
  // The two are the mobile number of five digits and the question about residence, which has no
  // answer yet.
  await problem('2 answers need your attention');
  await problem('Mobile Number must be of 10 digits');
  // A handle stays with this very element. A locator would look the field up again and so would
  // also find a replacement, which would hide that the form was rebuilt.
  const typed = await form.getByLabel('Name of Father/Husband').elementHandle();
  await answer(form, 'Details of Complainant', {
    'Mobile Number of Complainant (Linked with Aadhaar)': '9876501234',
  });
  await answer(form, 'Complainant Address', {
    'Whether the Complainant is the resident of Veldoria?': 'No',
    ...atHome,
  });
  // Without the last problem the form isn't built anew: somebody may be typing.
  assert.ok(await typed?.evaluate((field) => field.isConnected));
  await goOn(form);

  await answer(form, 'Details of Complaint', {
    'Complaint in relation of': 'Testamentary',
    'Specify type of Complaint for Registration of Will': '1 -',
    'Detailed Description of the Complaint': 'The will is forged',
    'Upload Supporting Documents (If any)': 'paper',
  });
  await goOn(form);
  await form.getByRole('button', { name: 'Add' }).click();
  // A rural area is asked for down to the village. The same entry in forms.test.ts chooses a
  // cantonment and needs just its board.
  await answer(form, 'Provide the details of Individual 1', {
    'Full Name of Individual': 'Ram Singh',
    Gender: 'Male',
    'Mobile Number (Linked with Aadhaar)': '9876501235',
    ...inSurajgarh,
    Area: 'Rural',
    Block: 'Surajgarh',
    'Gram Panchayat': 'Surajgarh',
    Village: 'Surajgarh',
    'Full Address': '9 Mall Road',
  });
  await goOn(form);
  await send(page, form, 'Complaints');
});
