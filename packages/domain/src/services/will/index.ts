/*
 * Puts the complete will registration form together from the subforms, rules, formats and steps of
 * the service, and derives a second, smaller form for corrections. The second is built from the
 * first, so a change to one of the listed fields reaches both. The address subforms are entered
 * separately from the people they belong to, beside the executor, the testator and the authorised
 * person.
 */
import { ids } from '../../form-kit/ids.ts';
import { once } from '../../form-kit/once.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import * as addresses from './addresses.ts';
import { authorisedPerson } from './authorised-person.ts';
import { deceasedTestator } from './deceased-testator.ts';
import { declarations } from './declarations.ts';
import { documents, instructions, recordedWill } from './documents.ts';
import { immovableEstate, movableEstate, othersEstate, sparse, testatorsEstate } from './estate/index.ts';
import { executor } from './executor.ts';
import { formats, required } from './formats.ts';
import { jurisdiction } from './jurisdiction.ts';
import { legatees } from './legatees/legatees.ts';
import { registeringLegatee } from './registering-legatee/registering-legatee.ts';
import { registration } from './registration.ts';
import { asks } from './rules.ts';
import { steps } from './steps.ts';
import { testator } from './testator/testator.ts';
import { witnesses } from './witnesses.ts';

/**
 * The default for jurisdictionState is needed, not a convenience: the answer is required, yet the
 * jurisdiction subform disables that field, so a user could not supply it. Handlers elsewhere name
 * subforms and answers by id, as the executor's nationality does, so a subform's id can't be
 * changed in its own module alone.
 */
export const willRegistrationFormConfig = serviceForm(() => ({
  formats: formats(),
  sparse,
  required,
  asks: asks(),
  subforms: [
    registration(),
    jurisdiction(),
    testator(),
    addresses.presentAddressOfTestator(),
    addresses.permanentAddressOfTestator(),
    executor(),
    addresses.presentAddressOfExecutor(),
    addresses.permanentAddressOfExecutor(),
    registeringLegatee(),
    legatees(),
    authorisedPerson(),
    addresses.presentAddressOfAuthorisedPerson(),
    addresses.permanentAddressOfAuthorisedPerson(),
    testatorsEstate(),
    deceasedTestator(),
    immovableEstate(),
    movableEstate(),
    othersEstate(),
    witnesses(),
    recordedWill(),
    documents(),
    instructions(),
    declarations(),
  ],
  steps: steps(),
  defaults: { jurisdictionState: HOME_STATE_OPTION },
}));

/** A registered will is corrected in these answers alone. */
export const willRegistrationUpdationFormConfig = once(() =>
  createFormUpdationConfig(
    willRegistrationFormConfig(),
    ids`testatorReligion testatorMobileNumber testatorAlternateMobileNumber testatorEmailId recordVideo`,
  ),
);
