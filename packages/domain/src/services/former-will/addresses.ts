/*
 * Builds pairs of address steps, present and permanent, for the testator, the executor and the
 * authorised person. Shared builders make the fields from a set of ids, messages and adjustments
 * to single levels. The permanent address also receives the ids of the present one and a box for
 * taking it over, and it is asked of Indians only. Ticking that box can in turn make parts of the
 * present address needed.
 */
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { has, is, not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { amend } from '../../form-kit/revise.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';
import { hasExecutor } from './executor.ts';
import { permanentAddressOf, presentAddress } from './party/address.ts';
import {
  authorisedPermanent,
  authorisedPresent,
  executorPermanent,
  executorPresent,
  testatorPermanent,
  testatorPresent,
} from './party/address-ids.ts';
import { BODIES, isRequired, pleaseSelect } from './party/address-messages.ts';

/**
 * Used three times for the permanent address: it fixes the state, tells the builder so, and
 * withdraws the box for copying.
 */
const isResident = is('whetherTestatorResidentOfVeldoria', 'yes');

/**
 * Adjusts the present address of testator and executor; the authorised person's keeps the
 * builder's wording.
 */
const gramPanchayat = { name: 'Gram panchayat', list: 'Gram Panchayat' };

/** What the present address is asked for while the permanent one, which needs it, is a copy. */
const askedIfCopied = (box: string) => ({ optional: not(has(box)), neededWhen: has(box) });

/**
 * A resident testator has the permanent state set to the home state, so the box is hidden: a
 * copied present address could lie in another state. Setting `area` to undefined after the spread
 * removes that one message from the common set. Ticking the box makes the ward of the present
 * address needed, and unticking makes it optional again.
 */
export const addressesOfTestator = (): Subform[] => [
  {
    id: 'present-address-of-testator',
    name: "Testator's Present Address",
    fields: presentAddress({
      ids: testatorPresent,
      messages: isRequired,
      levels: { state: { optional: false }, gramPanchayat, ward: askedIfCopied('testatorSameAsPresentAddress') },
    }),
  },
  {
    id: 'permanent-address-testator',
    name: "Testator's Permanent Address",
    when: isIndian('testatorNationality'),
    fields: amend(
      permanentAddressOf({
        ids: testatorPermanent,
        present: testatorPresent,
        box: 'testatorSameAsPresentAddress',
        isStateFixed: isResident,
        messages: { ...isRequired, area: undefined },
        levels: { state: fixed(testatorPermanent.state, HOME_STATE_OPTION, isResident), tehsil: { list: 'tehsils' } },
      }),
      { testatorSameAsPresentAddress: { when: not(isResident) } },
    ),
  },
];

/**
 * The present address depends on there being an executor, the permanent one on the executor's
 * nationality. With the box ticked, ward and full address are both needed, but only the ward
 * changes its `optional` flag. The single messages stand after the spread because they replace the
 * common ones for state, area and full address.
 */
export const addressesOfExecutor = (): Subform[] => [
  {
    id: 'present-address-of-executor',
    name: "Executor's Present Address",
    when: hasExecutor,
    fields: presentAddress({
      ids: executorPresent,
      messages: {
        ...pleaseSelect('gramPanchayat', 'village', 'municipalArea', 'cantonmentBoard', ...BODIES),
        fullAddress: 'Please enter a full address.',
      },
      levels: {
        gramPanchayat,
        ward: askedIfCopied('executorSameAsPresentAddress'),
        fullAddress: { neededWhen: has('executorSameAsPresentAddress') },
      },
    }),
  },
  {
    id: 'permanent-address-executor',
    name: "Executor's Permanent Address",
    when: isIndian('executorNationality'),
    fields: permanentAddressOf({
      ids: executorPermanent,
      present: executorPresent,
      box: 'executorSameAsPresentAddress',
      unguarded: ['block', 'municipalArea', 'nagarPanchayat', 'nagarNigam'],
      messages: {
        ...isRequired,
        state: 'Please select a state.',
        area: 'Please select an area checkbox.',
        fullAddress: 'Please enter a full address.',
      },
      levels: {
        tehsil: { list: 'tehsils' },
        nagarPanchayat: { list: 'Nagar Palika' },
        nagarNigam: { list: 'Nagar Palika' },
      },
    }),
  },
];

/**
 * The plainest pair: no level is adjusted and no state is fixed, so ticking the box adds no demand
 * on the ward here, unlike for the other two persons.
 */
export const addressesOfAuthorisedPerson = (): Subform[] => [
  {
    id: 'authorisedPersonPresentAddress',
    name: 'Present Address (Authorised Person)',
    fields: presentAddress({
      ids: authorisedPresent,
      messages: { ...pleaseSelect(...BODIES), fullAddress: 'Please enter an address.' },
    }),
  },
  {
    id: 'authorisedPersonPermanentAddress',
    name: 'Permanent Address (Authorised Person)',
    when: isIndian('authorisedPersonNationality'),
    fields: permanentAddressOf({
      ids: authorisedPermanent,
      present: authorisedPresent,
      box: 'authorisedPersonPermanentSamePresent',
      messages: { ...pleaseSelect('cantonmentBoard'), fullAddress: 'Please enter a valid address.' },
    }),
  },
];
