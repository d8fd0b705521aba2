/*
 * Lists all that is demanded of a will as one array of rules. Each subform is built only for its
 * fields, which are wrapped in demands, and in given where they matter under a condition. The
 * place in the array is the order in which people are told, so moving a rule changes what they
 * hear first. The permanent addresses hang on an Indian nationality, while the present ones hang
 * on who registers or on there being an executor.
 */
import { demandsOfAddress } from '../../form-kit/address.ts';
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import type { Field } from '../../form-kit/fields.ts';
import { moved } from '../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../form-kit/rules.ts';
import * as addresses from './addresses.ts';
import { authorisedPerson } from './authorised-person.ts';
import { hasExecutor, isFilledIn, isRegisteredByAnother, isRegisteredByTestator, isUploadedBy } from './conditions.ts';
import { deceasedTestator } from './deceased-testator.ts';
import { declarations } from './declarations.ts';
import { documents, recordedWill } from './documents.ts';
import { immovableEstate, movableEstate } from './estate/index.ts';
import { asksOfOthersEstate } from './estate/others.ts';
import { executor } from './executor.ts';
import { jurisdiction } from './jurisdiction.ts';
import { legatees } from './legatees/legatees.ts';
import { authorisedPermanent, authorisedPresent } from './party/address-ids.ts';
import { asksOfRegisteringLegatee } from './registering-legatee/registering-legatee.ts';
import { registration } from './registration.ts';
import { testator } from './testator/testator.ts';
import { witnesses } from './witnesses.ts';

/**
 * Splits the executor's fields into three rules, since each part has its own condition: the
 * opening question is demanded of everyone, the consent only when the executor uploads the will,
 * and the rest once there is an executor.
 */
function asksOfExecutor(): Rule[] {
  // The split goes by position, and the cast stops the compiler from noticing a change. The
  // executor's subform must keep its question first and its consent second; a field put before
  // them would be demanded in the wrong rule.
  const [question, consent, ...fields] = executor().fields as [Field, Field, ...Field[]];
  return [
    demands([question]),
    given(isUploadedBy('executor'), demands([consent])),
    given(hasExecutor, demands(moved(fields, 'executorCategory', 'executorNationality'))),
  ];
}

/** What is asked of a will, in the order in which people are told. */
export const asks = (): Rule[] => [
  demands(registration().fields),
  demands(jurisdiction().fields),
  demands(witnesses().fields),
  demands(documents().fields),
  given(isUploadedBy('legatee'), ...asksOfRegisteringLegatee()),
  demands(recordedWill().fields),
  given(
    isRegisteredByTestator,
    demands(moved(testator().fields, 'testatorCategory', 'testatorNationality')),
    demands(addresses.presentAddressOfTestator().fields),
  ),
  given(isIndian('testatorNationality'), demands(addresses.permanentAddressOfTestator().fields)),
  ...asksOfExecutor(),
  given(isIndian('executorNationality'), demands(addresses.permanentAddressOfExecutor().fields)),
  given(hasExecutor, demands(addresses.presentAddressOfExecutor().fields)),
  given(isRegisteredByAnother, demands(deceasedTestator().fields)),
  given(isFilledIn, demands(legatees().fields)),
  given(isUploadedBy('other'), demands(authorisedPerson().fields)),
  given(
    isIndian('authorisedPersonNationality'),
    demandsOfAddress(addresses.permanentAddressOfAuthorisedPerson().fields, authorisedPermanent),
  ),
  given(
    isUploadedBy('other'),
    demandsOfAddress(addresses.presentAddressOfAuthorisedPerson().fields, authorisedPresent),
  ),
  demands(declarations().fields),
  given(isFilledIn, demands(movableEstate().fields), asksOfOthersEstate(), demands(immovableEstate().fields)),
];
