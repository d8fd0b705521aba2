/*
 * Builds the present and permanent address subforms of the testator, the executor and the
 * authorised person from the id sets of the will. Each permanent address also gets the ids of the
 * present one and the id of its "same as present" box, and shows only for an Indian national.
 */
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { is, not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { isResident } from '../will/conditions.ts';
import {
  authorisedPermanent,
  authorisedPresent,
  executorPermanent,
  executorPresent,
  testatorPermanent,
  testatorPresent,
} from '../will/party/address-ids.ts';
import { permanentAddressOf, presentAddress } from './party-address.ts';

/**
 * Used for the present addresses of the testator and the executor.
 */
const gramPanchayat = { name: 'Gram panchayat', list: 'Gram Panchayat' };
/**
 * Used for the permanent addresses of the same two.
 */
const tehsil = { list: 'tehsils' };
/** Another area leaves the cantonment board. */
const keepsCantonment = { area: levelsFrom('block', 'municipalWardNumber') };

/**
 * For a resident the State of the permanent address is fixed, and the "same as present" box is
 * hidden by the amendment; both hang on `isResident` and should change together.
 */
export const addressesOfTestator = (): Subform[] => [
  {
    id: 'present-address-of-testator',
    name: "Testator's Present Address",
    fields: presentAddress({ ids: testatorPresent, levels: { gramPanchayat } }),
  },
  {
    id: 'permanent-address-testator',
    name: "Testator's Permanent Address",
    when: isIndian('testatorNationality'),
    fields: amend(
      permanentAddressOf({
        ids: testatorPermanent,
        present: testatorPresent,
        sameAsPresent: 'testatorSameAsPresentAddress',
        isStateFixed: isResident,
        levels: { tehsil },
      }),
      { testatorSameAsPresentAddress: { when: not(isResident) } },
    ),
  },
];

/**
 * The present address depends on there being an executor, the permanent one on the executor's
 * nationality. Unlike the testator's, it passes `keepsCantonment`.
 */
export const addressesOfExecutor = (): Subform[] => [
  {
    id: 'present-address-of-executor',
    name: "Executor's Present Address",
    when: is('anyExecutorForWill', 'yes'),
    fields: presentAddress({ ids: executorPresent, levels: { gramPanchayat } }),
  },
  {
    id: 'permanent-address-executor',
    name: "Executor's Permanent Address",
    when: isIndian('executorNationality'),
    fields: permanentAddressOf({
      ids: executorPermanent,
      present: executorPresent,
      sameAsPresent: 'executorSameAsPresentAddress',
      clears: keepsCantonment,
      levels: { tehsil },
    }),
  },
];

/**
 * The present address has no condition, and the permanent one makes the PIN code mandatory.
 */
export const addressesOfAuthorisedPerson = (): Subform[] => [
  {
    id: 'authorisedPersonPresentAddress',
    name: 'Present Address (Authorised Person)',
    fields: presentAddress({ ids: authorisedPresent }),
  },
  {
    id: 'authorisedPersonPermanentAddress',
    name: 'Permanent Address (Authorised Person)',
    when: isIndian('authorisedPersonNationality'),
    fields: permanentAddressOf({
      ids: authorisedPermanent,
      present: authorisedPresent,
      sameAsPresent: 'authorisedPersonPermanentSamePresent',
      clears: keepsCantonment,
      levels: { pinCode: { optional: false } },
    }),
  },
];
