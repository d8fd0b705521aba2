/*
 * Fills in two whole applications, a complaint and a marriage, the way a citizen does in the app.
 * Two places are at work: the page holds the app's own screens and buttons, and the frame inside
 * it holds the portal's form. A test opens a service with apply, alternates between answers and
 * goOn, and ends with send, which leaves the frame and looks for the application in the app's
 * list.
 */
import { test } from 'node:test';
import type { FrameLocator, Page } from 'playwright-core';
import { openScreen, seen, signIn } from './phone.ts';
import { answer } from './portal-form.ts';

/** Chooses a service; the application is filled in in the portal's frame. */
async function apply(page: Page, service: string) {
  await openScreen(page, 'Services');
  await seen(page, service).click();
  // A frame locator is looked up anew at each use, so it can be returned before the frame is
  // there. The marriage test relies on that.
  return page.frameLocator('iframe[title=Portal]');
}

/**
 * This doesn't wait for the next step to appear. Whatever comes after it has to wait for its own
 * section.
 */
const goOn = (form: FrameLocator) => form.getByRole('button', { name: 'Continue' }).click();

/** Declares all that is to be declared, sends the application, and finds it in the list. */
async function send(page: Page, form: FrameLocator, service: string) {
  const declarations = form.getByRole('region', { name: 'Declaration' }).getByRole('checkbox');
  // all() doesn't wait and gives an empty list when nothing is there yet. Without this line the
  // loop could tick nothing and go on.
  await declarations.first().waitFor();
  // The space bar toggles a box, so this counts on all of them being empty at the start.
  for (const box of await declarations.all()) await box.press('Space');
  await form.getByRole('button', { name: 'Submit application' }).click();
  await form.getByText('Your application has been submitted').waitFor();
  // From here on it is the page and no longer the form, because the button to close belongs to the
  // app around the frame.
  await page.getByRole('button', { name: 'Close' }).click();
  await openScreen(page, 'My Applications');
  // The name goes into the pattern as it is, so it must not hold characters with a meaning there.
  // "Complaints" gives /Complaints.*Pending/is, which also matches across line breaks. Several
  // applications may fit, and waiting for more than one element would be an error.
  await page
    .getByRole('button', { name: new RegExp(`${service}.*Pending`, 'is') })
    .first()
    .waitFor();
}

/**
 * A place outside Veldoria, for people who don't live there. It is kept apart from the full
 * address because some sections have another label for that.
 */
const inSurajgarh = { State: 'Kaldesh', District: 'Surajgarh', Tehsil: 'Surajgarh' };
const atHome = { ...inSurajgarh, 'Full Address': '4 Fort Road' };

test('a citizen files a complaint, and mends what was wrong with it', async (t) => {
  const { page } = await signIn(t);
  const form = await apply(page, 'Complaints');
  const problem = (text: string) => form.getByText(text).waitFor();

  await answer(form, 'Complainant Type', { 'Select the type of complaint': 'Complaint against individuals' });
  await answer(form, 'Details of Complainant', {
    'Consent of Complainant for Using Aadhaar': 'I, hereby',
    'Aadhaar Number of Complainant': '1234',
  });
  // Four digits are reported right away, without an attempt to go on.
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
  // Besides the short mobile number this counts the question about residence, which is still open.
  await problem('2 answers need your attention');
  await problem('Mobile Number must be of 10 digits');
  // Only the wrong answer is given again. The others in this section have to be still there for
  // the form to go on.
  await answer(form, 'Details of Complainant', {
    'Mobile Number of Complainant (Linked with Aadhaar)': '9876501234',
  });
  await answer(form, 'Complainant Address', {
    'Whether the Complainant is the resident of Veldoria?': 'No',
    ...atHome,
  });
  await goOn(form);

  await answer(form, 'Details of Complaint', {
    'Complaint in relation of': 'Testamentary',
    'Specify type of Complaint for Registration of Will': '1 -',
    'Detailed Description of the Complaint': 'The will is forged',
    'Upload Supporting Documents (If any)': 'paper',
  });
  await goOn(form);
  // The list of individuals starts without an entry. The section "Individual 1" exists only after
  // this tap.
  await form.getByRole('button', { name: 'Add' }).click();
  await answer(form, 'Provide the details of Individual 1', {
    'Full Name of Individual': 'Ram Singh',
    Gender: 'Male',
    'Mobile Number (Linked with Aadhaar)': '9876501235',
    ...inSurajgarh,
    Area: 'Cantonment',
    'Cantonment Board': 'Surajgarh',
    'Full Address': '9 Mall Road',
  });
  await goOn(form);
  await send(page, form, 'Complaints');
});

test('a couple registers its marriage', async (t) => {
  const { page } = await signIn(t);
  const form = await apply(page, 'Registration of Marriage');
  // The app asks this on its own page before the form is filled in, hence page and not form.
  await page.getByRole('button', { name: 'Standard Service' }).click();

  // Several of these questions follow from the answer before: the wife is the resident, so her
  // category is asked, then the proof for it, then the upload of that proof.
  await answer(form, 'Registration Details', {
    'Whether there are multiple spouses in the marriage to be registered?': 'No',
    'Whether the memorandum is being submitted jointly or singly?': 'Jointly',
    'Date of Marriage': '2016-05-04',
    'Which of the parties to Marriage is a resident of Veldoria?': 'Wife',
    'Select one of the following categories to state that the registrant Wife': 'Residing',
    'Select Proof of  Residency': 'Atleast',
    'Upload atleast one year old electricity/water bill': 'paper',
  });
  await goOn(form);
  const over = 'Sub-Registrar having jurisdiction over the place of';
  // Gives "… over the place of Present" for the kind of address and "… over the place of present
  // address of Wife" for the person. The capital letter differs between the two.
  await answer(form, 'Jurisdiction of Sub-Registrar', {
    'Select Sub-Registrar': `${over} Present`,
    'Specify the Jurisdiction within Veldoria': `${over} present address of Wife`,
  });
  await goOn(form);

  await answer(form, 'Details of Wife', {
    'Consent of Wife for using Aadhaar': 'I, hereby',
    'Aadhaar Number of Wife': '123412341234',
    'Would you like to add a surname to your name on the marriage certificate?': 'No',
    Nationality: 'Indian',
    Religion: 'Hindu',
    Category: 'General',
    'Select Document for Age proof': 'Passport',
    'Upload proof of Age': 'paper',
    'Select Guardian Type': 'Parents',
    "Wife's previous relationship status at the time of Marriage": 'Never',
    'Mobile Number of Wife (Linked with Aadhaar)': '9876501234',
  });
  const parents = { "Mother's Name": 'Lata', "Father's Name": 'Mohan', "Mother/Father's Mobile Number": '9876505678' };
  await answer(form, "Wife's Parents Details", { ...parents, ...atHome });
  // The address of the wife starts with the district, while the husband's below starts with a
  // State, as he lives in Kaldesh.
  await answer(form, "Wife's Present Address", {
    District: 'Devantal',
    Tehsil: 'Simalkot',
    Area: 'Cantonment',
    'Cantonment Board': 'Devantal',
    'Full Address': '7 Mall Road',
  });
  // With this answer neither husband nor wife has to give a permanent address of their own.
  const samePlace = { 'Is Permanent Address same as Present Address?': 'yes' };
  await answer(form, "Wife's Permanent Address", samePlace);
  await goOn(form);

  await answer(form, 'Details of Husband', {
    'Consent of Husband for using Aadhaar': 'I, hereby',
    'Aadhaar Number of Husband': '123412341235',
    Nationality: 'Indian',
    Religion: 'Hindu',
    Category: 'General',
    'Select Document for Age proof': 'Passport',
    'Upload proof of Age': 'paper',
    'Select Guardian type': 'Parents',
    "Husband's previous relationship status at the time of Marriage": 'Never',
    'Mobile Number of Husband (Linked with Aadhaar)': '9876501235',
  });
  await answer(form, "Husband's Parents Details", { ...parents, ...atHome });
  await answer(form, "Husband's Present Address", atHome);
  await answer(form, "Husband's Permanent Address", samePlace);
  await goOn(form);

  // Takes inSurajgarh and not atHome, because the address has a label of its own here, "Full
  // Address of Marriage Place".
  await answer(form, 'Marriage Registration Details', {
    'Type of Marriage Ceremony': 'Saptapadi',
    'Select either of the one for Marriage Ceremony': 'Self',
    'Self-Declaration (As per Annexure 2) for Saptapadi Marriage Ceremony': 'We, hereby',
    'Place of Marriage': 'Outside',
    ...inSurajgarh,
    'Full Address of Marriage Place': '1 Temple Road',
    'Any Relationship between Wife and Husband prior to their Marriage?': 'No',
  });
  await goOn(form);
  await answer(form, 'Details of Children', {
    'Does both or either of the parties to marriages have child/children?': 'No',
  });
  await goOn(form);
  await answer(form, 'Notice Details (if any)', {
    'Whether a Notice has been issued for Registration/Acknowledgement?': 'No',
  });
  await goOn(form);

  // The numbers end in 6 and 7, after the 4 of the wife and the 5 of the husband, so all four
  // people differ.
  for (const number of [1, 2]) {
    await answer(form, `Details of witness ${number}`, {
      [`Consent of Witness ${number} for using Aadhaar`]: 'I, hereby',
      [`Aadhaar Number of Witness ${number}`]: `12341234123${5 + number}`,
      'Contact Number': '9876501236',
      'Self Declaration': 'recording',
    });
  }
  await goOn(form);
  await answer(form, 'Documents', {
    "Wife's Passport Size Photo": 'photo',
    "Husband's Passport Size Photo": 'photo',
    'Couple Photo': 'photo',
  });
  // Leads to the declarations, which send expects to find.
  await goOn(form);
  await send(page, form, 'Registration of Marriage');
});
