/*
 * Builds the testator's part: consent, identity and a recorded declaration. Consent and
 * declaration exist once per action, each under its own condition, while the identity fields
 * between them serve both. The name from the identity flows into the declaration's text, and
 * through `testatorIn` into those of the witnesses as well.
 */
import { consentTo } from '../../form-kit/blocks/witness.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, recording, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Scope } from '../../form-kit/scope.ts';
import { named, spoken } from '../../form-kit/spoken.ts';
import { isRevival, isRevocation } from './conditions.ts';

/**
 * Both actions share these ids, so they stay the same whichever is chosen.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'revokeReviveTestatorAadhaarNumber',
  name: 'revokeReviveTestatorName',
  birthDate: 'revokeReviveTestatorBirthDate',
  age: 'revokeReviveTestatorAge',
  gender: 'revokeReviveTestatorGender',
  address: 'testatorAadhaarAddress',
};

/**
 * Reads the name from the current answers each time, so a statement follows a changed identity.
 */
export const testatorIn = ({ form }: Scope) => named(form[identity.name]);

/**
 * Works in two stages: the wording is fixed when the field is built, and the name and code are
 * filled in when the statement is needed. `statement` must end so that "made by me" can follow, as
 * in "This revocation is" made by me.
 */
const declares = (statement: string, end: string) => (scope: Scope, code: string) =>
  spoken(
    testatorIn(scope),
    code,
    `I hereby declare that the testator that is ${testatorIn(scope)} ${statement} made by me of my own independent decision and free volition. I have not been influenced or coerced in any manner whatsoever.${end}`,
  );

/**
 * The consents and recordings of both actions are passed under `given`, so a new one belongs there
 * as well as in the field list. Gender is demanded for a revival alone. A recording's 1800 seconds
 * are 30 minutes.
 */
export const testator = (): Subform => ({
  id: 'detailsTestatorDecleration',
  name: 'Details of Testator Declaration ',
  fields: [
    checkbox(
      'revokeTestatorAadhaarConsent',
      'Consent of Testator for Using Aadhaar',
      consentTo('Online Revocation of Will/Codocil'),
      { when: isRevocation, needed: 'You must provide Aadhaar consent to proceed with revocation.' },
    ),
    checkbox(
      'reviveTestatorAadhaarConsent',
      'Consent of Testator for Using Aadhaar',
      consentTo('Online Revival of Revoked Will/Codocil'),
      { when: isRevival, needed: 'You must provide Aadhaar consent to proceed with revival.' },
    ),
    ...identified(
      identity,
      'Testator',
      {
        aadhaarNumber: { needed: 'Aadhaar Number of Testator is Required.' },
        name: { name: 'Testator Name', needed: 'Testator Name is Required.' },
        gender: { needed: 'Testator Gender is Required.', neededWhen: isRevival },
        address: { name: 'Full Address of Testator as per Aadhaar' },
      },
      {
        given: ids`
          revokeTestatorAadhaarConsent reviveTestatorAadhaarConsent
          revokeTestatorDeclaration reviveTestatorDeclaration`,
      },
    ),
    recording(
      'revokeTestatorDeclaration',
      declares(
        'revoke this Will/Codicil made by me. I maintain good health, and possess a sound mind. This revocation is',
        '\n      ',
      ),
      { when: isRevocation, durationSeconds: 1800, needed: 'Self Declaration for revocation is required.' },
    ),
    recording(
      'reviveTestatorDeclaration',
      declares(
        'revive this Will/Codicil that was earlier revoked by me. I maintain good health, and possess a sound mind. This revival is',
        '\n',
      ),
      { when: isRevival, durationSeconds: 1800, needed: 'Self Declaration for revival is required.' },
    ),
  ],
});
