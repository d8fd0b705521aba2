/*
 * Leads through the marriage form with fixed answers, from the registration details to the photos.
 * Each goOn closes a step, so the calls have to keep the order of the form. The caller has opened
 * the form and answered what is particular to its service, such as the date of marriage. It gets
 * the form back at the declarations, ready to be sent.
 */
import type { FrameLocator } from 'playwright-core';
import { type Answers, answer, atHome, goOn, inSurajgarh } from './portal-form.ts';

/**
 * Fills in, up to the declarations, what a couple that applies jointly is asked about a marriage of 2016, be it to
 * register it or to have its earlier registration acknowledged.
 */
export async function answerAsCouple(form: FrameLocator, childrenSection: string, earlierRegistration: Answers = {}) {
  // These answers join those that the caller has given in the same section. That is why no step
  // forward may come between the two.
  await answer(form, 'Registration Details', {
    'Whether the memorandum is being submitted jointly or singly?': 'Jointly',
    'Which of the parties to Marriage is a resident of Veldoria?': 'Wife',
    'Select one of the following categories to state that the registrant Wife': 'Residing',
    'Select Proof of  Residency': 'Atleast',
    'Upload atleast one year old electricity/water bill': 'paper',
  });
  await goOn(form);
  const over = 'Sub-Registrar having jurisdiction over the place of';
  // The first answer says which kind of address decides on the office, the second whose it is. The
  // wife is the one who was named as a resident above.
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
  // One set of parents, with one address, serves both husband and wife.
  const parents = { "Mother's Name": 'Lata', "Father's Name": 'Mohan', "Mother/Father's Mobile Number": '9876505678' };
  await answer(form, "Wife's Parents Details", { ...parents, ...atHome });
  await answer(form, "Wife's Present Address", {
    District: 'Devantal',
    Tehsil: 'Simalkot',
    Area: 'Cantonment',
    'Cantonment Board': 'Devantal',
    'Full Address': '7 Mall Road',
  });
  const samePlace = { 'Is Permanent Address same as Present Address?': 'yes' };
  await answer(form, "Wife's Permanent Address", samePlace);
  await goOn(form);

  // The labels aren't those of the wife with another name put in: it is "Guardian type" here and
  // "Guardian Type" there, and the question about a surname is hers alone. One shared set of
  // answers would miss a field.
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

  // The answers about an earlier registration come first, and by default there are none. A label
  // that is repeated further down would replace the caller's answer.
  await answer(form, 'Marriage Registration Details', {
    ...earlierRegistration,
    'Type of Marriage Ceremony': 'Saptapadi',
    'Select either of the one for Marriage Ceremony': 'Self',
    'Self-Declaration (As per Annexure 2) for Saptapadi Marriage Ceremony': 'We, hereby',
    'Place of Marriage': 'Outside',
    ...inSurajgarh,
    'Full Address of Marriage Place': '1 Temple Road',
    'Any Relationship between Wife and Husband prior to their Marriage?': 'No',
  });
  await goOn(form);
  await answer(form, childrenSection, {
    'Does both or either of the parties to marriages have child/children?': 'No',
  });
  await goOn(form);
  await answer(form, 'Notice Details (if any)', {
    'Whether a Notice has been issued for Registration/Acknowledgement?': 'No',
  });
  await goOn(form);

  // Both witnesses are on one step, hence a single goOn after the loop. Their numbers end in 5 + 1
  // = 6 and 5 + 2 = 7, following the 4 of the wife and the 5 of the husband, so that no two people
  // share one.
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
  // This last step forward brings the form to the declarations, where the caller takes over.
  await goOn(form);
}
