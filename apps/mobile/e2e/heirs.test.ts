/*
 * Declares two legal heirs, who share most of their answers and differ in name, birth and
 * relation. The function heir puts both kinds together, and the test adds an entry for each person
 * before it fills it in. The witnesses are handled apart from that, field by field through the ids
 * in the page. The form is sent once the declarant's own recording is in place.
 */
import { test } from 'node:test';
import { signIn } from './phone.ts';
import { type Answers, answer, apply, atHome, goOn, send } from './portal-form.ts';

/** An heir who shows a passport instead of an Aadhaar number, and lives where the declarant does. */
const heir = (name: string, born: string, relation: Answers): Answers => ({
  'Select the Class of Legal Heirs': 'Class 1',
  ...relation,
  "Whether the declarant's wants to get this Legal Heir Aadhaar Verified?": 'No',
  'Select Proof Of Identity': 'Passport',
  'Upload Copy of Passport': 'paper',
  Name: name,
  'Date of Birth': born,
  'Mobile Number': '9876501235',
  'Upload Photograph': 'photo',
  ...atHome,
  Nationality: 'Indian',
  Category: 'General',
  Religion: 'Hindu',
  'Is Permanent Address same as Present Address': 'yes',
});

test('a citizen declares a widow and a son as the legal heirs', async (t) => {
  const { page } = await signIn(t);
  const form = await apply(page, 'Declaration of Legal Heirs');

  // The permanent address decides on the office, so it is the one below that names a district and
  // a tehsil of its own instead of using atHome.
  await answer(form, 'Jurisdiction Details', {
    'Type of Declarant': 'Resident',
    'Select Sub-Registrar': 'Sub-Registrar having jurisdiction over the place of Permanent',
  });
  await answer(form, 'Registration Details', {
    'Consent of Declarant for using Aadhaar': 'I, hereby',
    'Aadhaar Number of Declarant': '123412341235',
    'Select document for Age proof': 'Passport',
    'Upload Proof of Age': 'paper',
    'Select Guardian type': 'Parents',
    "Mother's Name": 'Lata',
    "Father's Name": 'Mohan',
    "Declarant's Passport Size Photo": 'photo',
    Religion: 'Hindu',
    Category: 'General',
    'Mobile Number (Linked with Aadhaar)': '9876501234',
    'Declarant Resident Category': 'Is a permanent employee of the State',
    'Select Proof of permanent employment State Government': 'Certificate',
    'Upload Certificate from Employer': 'paper',
  });
  await answer(form, 'Present Address (Declarant)', atHome);
  await answer(form, 'Permanent Address (Declarant)', {
    District: 'Devantal',
    Tehsil: 'Simalkot',
    Area: 'Cantonment',
    'Cantonment Board': 'Devantal',
    'Full Address': '7 Mall Road',
  });
  await goOn(form);

  await answer(form, 'Details of Legal Heirs', { 'Does the declarant have any legal heirs?': 'Yes' });
  // Each relation asks for its own proof: the widow for a marriage certificate, the son for the
  // number and a copy of a birth certificate. These answers are placed right after the class of
  // heir.
  const heirs = [
    heir('Asha', '1994-05-17', {
      'Class 1 Heirs': 'Widow .Wife',
      'Upload copy of Marriage Certificate': 'paper',
    }),
    heir('Arun', '2016-08-09', {
      'Class 1 Heirs': 'Son$',
      'Birth Certificate Number/Adoption Certificate Number': 'B-2016-ST34-00004711',
      'Upload the copy of Birth Certificate/Adoption Certificate': 'paper',
    }),
  ];
  // An entry has to be added before its section exists. The index starts at 0 and the headings at
  // 1, so the first person goes into "Details of Legal Heirs 1".
  for (const [index, answers] of heirs.entries()) {
    await form.getByRole('button', { name: 'Add' }).click();
    await answer(form, `Details of Legal Heirs ${index + 1}`, answers);
  }
  await goOn(form);

  for (const [number, aadhaarNumber] of Object.entries({ One: '123412341236', Two: '123412341237' })) {
    // The id tells whose field it is. For the first witness and "AadhaarNumber" it is
    // #declarantWitnessOneAadhaarNumber.
    const field = (name: string) => form.locator(`#declarantWitness${number}${name}`);
    const type = async (name: string, text: string) => {
      await field(name).getByRole('textbox').fill(text);
      // Filling in changes the text but leaves the field in focus. Enter makes the browser report
      // the change as finished.
      await field(name).getByRole('textbox').press('Enter');
    };
    await field('AadhaarConsent').getByRole('checkbox').press('Space');
    await type('AadhaarNumber', aadhaarNumber);
    await type('ContactNo', '9876501236');
    // A sample takes the place of a recording, so no camera is needed for the witnesses.
    await field('SelfVideoRecord').getByRole('button', { name: 'Use a sample' }).click();
  }
  await goOn(form);
  await answer(form, 'Declaration', { 'Self Declaration': 'recording' });
  await send(page, form, 'Declaration of Legal Heirs');
});
