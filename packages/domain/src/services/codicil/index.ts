import { never } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { neededWhen } from '../../form-kit/revise.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { sparse } from '../former-will/estate/index.ts';
import { addresses } from './addresses.ts';
import { declarations } from './declarations.ts';
import { immovableEstate, movableEstate, othersEstate } from './estate/index.ts';
import { executor } from './executor.ts';
import { formats } from './formats.ts';
import { legatees, registeringLegatee } from './legatees.ts';
import { authorisedPerson, deceasedTestator, documents, instructions, recordedWill } from './others.ts';
import { codicilText, previousRegistration } from './previous-registration.ts';
import { steps } from './steps.ts';
import { testator } from './testator.ts';
import { witnesses } from './witnesses.ts';

/** A codicil changes a registered will, whose answers are complete: it demands none of them, only the will. */
const undemanding = (subform: Subform): Subform => ({ ...subform, fields: neededWhen(never, subform.fields) });

export const codicilRegistrationFormConfig = serviceForm(() => {
  const addressesOf = addresses();
  return {
    formats: formats(),
    sparse,
    subforms: [
      previousRegistration(),
      ...[
        declarations(),
        witnesses(),
        testator(),
        ...addressesOf.testator,
        executor(),
        ...addressesOf.executor,
        registeringLegatee(),
        legatees(),
        authorisedPerson(),
        ...addressesOf.authorisedPerson,
        deceasedTestator(),
        immovableEstate(),
        movableEstate(),
        othersEstate(),
        instructions(),
        recordedWill(),
        documents(),
        ...codicilText(),
      ].map(undemanding),
    ],
    steps: steps(),
    defaults: { jurisdictionState: HOME_STATE_OPTION },
  };
});
