/*
 * Fills in the portal's form for stating a live-in relationship, from the registration details to
 * the documents, and sends it. answer fills in one titled section and goOn leads to the next page,
 * so the calls must follow the order of the form. Answers that come up more than once are kept in
 * constants and spread into the sections.
 */
import { test } from 'node:test';
import { signIn } from './phone.ts';
import { answer, applyStandard, atHome, goOn, send } from './portal-form.ts';

const SERVICE = 'Live-in Relationship Statement';

/**
 * Serves both as the woman's permanent address and as the shared household, so its labels have to
 * fit both sections.
 */
const household = {
  District: 'Devantal',
  Tehsil: 'Simalkot',
  Area: 'Cantonment',
  'Cantonment Board': 'Devantal',
  'Full Address': '7 Mall Road',
  'Select Police Station / Patwari Chowki': 'Police',
  'Police Station': 'Simalkot',
};
const family = { 'Select Guardian Type': 'Parents', "Mother's Name": 'Lata', "Father's Name": 'Mohan' };
/**
 * Kept apart from family because the man's section has Nationality between the two.
 */
const origin = { Religion: 'Hindu', Category: 'General' };

test('a couple that lives together states its relationship', async (t) => {
  const { page } = await signIn(t);
  const form = await applyStandard(page, SERVICE);
  await answer(form, 'Registration Details', {
    'Status of live-in relationship': 'Partners already',
    'Select the location of the registrants': 'Persons staying within',
    'Which of the partner(s) is the resident of Veldoria?': 'Woman',
    'Select the category of Residency for Woman': 'Permanent resident',
    'Select Proof of Permanent Residency': 'Domicile',
    'Upload Domicile Certificate': 'paper',
  });
  await goOn(form);

  // The keys are the labels of the form. The Aadhaar label has two spaces before "of" here, unlike
  // the one in the termination form, and the man's labels differ from the woman's in capitals.
  await answer(form, "Woman's Details", {
    'Consent of Woman for Using Aadhaar': 'I, hereby',
    'Aadhaar Number  of Woman': '123412341234',
    'Select Document for Age proof': 'Passport',
    'Upload Proof of Age': 'paper',
    ...family,
    ...origin,
    'Previous Relationship Status of Woman': 'Never',
    'Mobile Number of Woman (Linked with Aadhaar)': '9876501234',
  });
  // The address belongs to the same page as the details above, so goOn comes only after both are
  // answered.
  await answer(form, "Woman's Permanent Address", household);
  await goOn(form);

  await answer(form, "Man's Details", {
    'Consent of Man for using Aadhaar': 'I, hereby',
    'Aadhaar Number  of Man': '123412341235',
    'Select document for Age proof': 'Passport',
    'Upload Proof of Age': 'paper',
    ...family,
    Nationality: 'Indian',
    ...origin,
    'Previous Relationship Status of Man': 'Never',
    'Mobile Number of Man (Linked with Aadhaar)': '9876501235',
  });
  // The man's address uses the answers of atHome instead of household, and its police station
  // label has no spaces around the slash.
  await answer(form, "Man's Permanent Address", {
    ...atHome,
    'Select Police Station/Patwari Chowki': 'Police',
    'Police Station': 'Surajgarh',
  });
  await goOn(form);

  // The date of entering is given because the first page said that the partners already live
  // together.
  await answer(form, 'Details of Shared Household within Veldoria', {
    'Date of Entering into a live-in relationship': '2026-04-20',
    ...household,
    'Ownership status of the Shared Household': 'Owned',
    'Property Owned Status': 'By Woman',
    'Select the Document Proof': 'Last Electricity Bill or Water Bill of Utility',
    'Upload the Document Proof': 'paper',
  });
  await goOn(form);
  await answer(form, 'Details of children (if Any)', { 'Does either or both partners have any children?': 'No' });
  await goOn(form);
  await answer(form, 'Declaration for Prohibited Relationship', {
    'Any Relationship between Woman and Man prior to the current live-in relationship?': 'No',
  });
  await goOn(form);
  await answer(form, 'Documents', { "Woman's Passport Size Photo": 'photo', "Man's Passport Size Photo": 'photo' });
  await goOn(form);
  await send(page, form, SERVICE);
});
