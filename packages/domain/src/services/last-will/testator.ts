/*
 * Builds the testator's part of the last will declaration: consent, the identity fields filled
 * around an Aadhaar number, and a recorded statement. The statement reads the testator's name from
 * the form's answers when it is composed, through the same id that the identity block uses.
 */
import { consentTo } from '../../form-kit/blocks/witness.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, recording, type Subform } from '../../form-kit/fields.ts';
import { named } from '../../form-kit/spoken.ts';

/**
 * Exported because the witnesses tick the same text; a change of wording here alters their box as
 * well.
 */
export const CONSENT = consentTo('Online Declaration of the Last Registered Will/Codicil/Revocation/Revival.');

/**
 * The name id is also read by the witnesses' statement, which spells it out as
 * form.declareTestatorName, so the two must stay equal.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'declareTestatorAadhaarNumber',
  name: 'declareTestatorName',
  birthDate: 'declareTestatorDateOfBirth',
  age: 'declareTestatorAge',
  gender: 'declareTestatorGender',
  address: 'declareTestatorAddress',
};

/**
 * An unticked consent passes, but the config lists it as required, so an absent answer doesn't.
 * The code is trimmed before it goes into the text, so ' 1234 ' is read out as '1234'. The limit
 * of 1800 seconds is half an hour.
 */
export const testator = (): Subform => ({
  id: 'testatorDeclarationDetails',
  name: 'Details of Testator Declaration',
  fields: [
    checkbox('declareTestatorAadhaarConsent', 'Consent of Testator for Using Aadhaar', CONSENT, { optional: true }),
    ...identified(
      identity,
      'Testator',
      {
        aadhaarNumber: { name: 'Aadhaar Number' },
        name: { name: 'Name of the Testator' },
        age: { optional: true, maxLength: 2 },
        address: { name: 'Full Address of Testator as per Aadhaar' },
      },
      { given: ['declareTestatorAadhaarConsent', 'declareTestatorSelfDeclaration'] },
    ),
    recording(
      'declareTestatorSelfDeclaration',
      ({ form }, code) =>
        `\n* My verification code is ${code.trim()}\n* I hereby declare that the testator that is ${named(form[identity.name])} that this Will/Codicil or statement for Revocation/Revival of Will/Codicil is the last Will/Codicil or statement for Revocation/Revival of Will/Codicil. I maintain good health, and possess a sound mind. This last declaration is made by  of my own independent decision and free volition. me I have not been influenced or coerced in any manner whatsoever.\n`,
      { name: 'Self Declaration ', durationSeconds: 1800, needed: 'Self Declaration is required.' },
    ),
  ],
});
