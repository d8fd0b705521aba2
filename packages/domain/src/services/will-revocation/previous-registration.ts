/*
 * Asks whether a will is to be revoked or revived, then for its registration number and a
 * declaration. The first answer steers the whole form: the other two fields wait for it, and
 * changing it resets the testator and both witnesses.
 */
import { has } from '../../form-kit/conditions.ts';
import { checkbox, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../form-kit/handlers.ts';

/**
 * A change of action clears the registration number but keeps the declaration's tick, whose
 * wording covers both actions. The ids given to `resetsSubforms` must match those of the subforms.
 */
export const previousRegistration = (): Subform => ({
  id: 'detailsPreviousRegistration',
  name: 'Details Previous Registration ',
  fields: [
    select(
      'doesTestatorWantsToRevokeOrRevive',
      'Does the Testator want to revoke or revive a will or codicil?',
      { revoke: 'Revoke', revive: 'Revive' },
      {
        // Whoever testified to a revocation has not testified to a revival.
        onChange: inTurn(
          resetsSubforms('detailsTestatorDecleration', 'detailsWitness1', 'detailsWitness2'),
          clears('registrationNumberForRevocationRevival'),
        ),
      },
    ),
    text('registrationNumberForRevocationRevival', 'Registration Number of Previously Registered Will/Codocil', {
      when: has('doesTestatorWantsToRevokeOrRevive'),
      maxLength: 21,
      needed: 'Registration number for revision is required',
    }),
    checkbox(
      'revokeRevivePreviouslyRegisteredWillOrCodocil',
      'Self Declaration',
      'Revoke/Revive the Previously Registered Will/Codocil',
      { when: has('doesTestatorWantsToRevokeOrRevive'), needed: 'Please check the box.' },
    ),
  ],
});
