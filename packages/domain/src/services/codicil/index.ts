import { demands } from '../../form-kit/rules.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { sparse } from '../will/estate/index.ts';
import { addressesOfAuthorisedPerson, addressesOfExecutor, addressesOfTestator } from './addresses.ts';
import { authorisedPerson } from './authorised-person.ts';
import { deceasedTestator } from './deceased-testator.ts';
import { declarations } from './declarations.ts';
import { codicilText, documents, instructions, recordedWill } from './documents.ts';
import { immovableEstate, movableEstate, othersEstate } from './estate/index.ts';
import { executor } from './executor.ts';
import { formats } from './formats.ts';
import { legatees, registeringLegatee } from './legatees.ts';
import { previousRegistration } from './previous-registration.ts';
import { steps } from './steps.ts';
import { testator } from './testator.ts';
import { witnesses } from './witnesses.ts';

/** A codicil changes a registered will, whose answers are complete: it demands the will, and none of them. */
export const codicilRegistrationFormConfig = serviceForm(() => ({
  formats: formats(),
  sparse,
  asks: [demands(previousRegistration().fields, ['actionButton'])],
  subforms: [
    previousRegistration(),
    declarations(),
    witnesses(),
    testator(),
    ...addressesOfTestator(),
    executor(),
    ...addressesOfExecutor(),
    registeringLegatee(),
    legatees(),
    authorisedPerson(),
    ...addressesOfAuthorisedPerson(),
    deceasedTestator(),
    immovableEstate(),
    movableEstate(),
    othersEstate(),
    instructions(),
    recordedWill(),
    documents(),
    ...codicilText(),
  ],
  steps: steps(),
  defaults: { jurisdictionState: HOME_STATE_OPTION },
}));
