/*
 * Sets up the present and permanent address sections for the testator, the executor and the
 * authorised person. All of them come from two shared builders, `presentAddress` and
 * `permanentAddressOf`, and differ in ids, messages, level settings and what a change clears. A
 * permanent address depends on that person's nationality being Indian and is linked to the ids of
 * the same person's present address.
 */
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { isResident } from './conditions.ts';
import { mayHaveExecutor } from './executor.ts';
import { clearsTypedWards, permanentAddressOf, presentAddress } from './party/address.ts';
import {
  authorisedPermanent,
  authorisedPresent,
  executorPermanent,
  executorPresent,
  testatorPermanent,
  testatorPresent,
} from './party/address-ids.ts';
import { BODIES, isRequired, pleaseSelect } from './party/address-messages.ts';

/** An urban body that is demanded once its kind is chosen, whatever the area. */
const ofAnyArea = { neededWhen: undefined };
/**
 * Shared by the present addresses of the testator and the executor, so a change here alters both.
 */
const gramPanchayat = { name: 'Gram panchayat', list: 'Gram Panchayat' };

/**
 * `ward: undefined` has to come after the spread, since it takes the ward's message out of the
 * common set. A change of either listed body clears the ward in both its forms.
 */
export const presentAddressOfTestator = (): Subform => ({
  id: 'present-address-of-testator',
  name: "Testator's Present Address",
  fields: presentAddress({
    ids: testatorPresent,
    clears: { nagarPalika: ['wardNumber', 'ward'], nagarNigam: ['wardNumber', 'ward'] },
    messages: { ...isRequired, ward: undefined },
    levels: { state: { optional: false }, gramPanchayat },
  }),
});

/**
 * For a resident testator the state is fixed, and the question whether both addresses are the same
 * is not asked. That question belongs to the shared builder's fields, which is why its condition
 * is added afterwards through `amend`.
 */
export const permanentAddressOfTestator = (): Subform => ({
  id: 'permanent-address-testator',
  name: "Testator's Permanent Address",
  when: isIndian('testatorNationality'),
  fields: amend(
    permanentAddressOf({
      ids: testatorPermanent,
      present: testatorPresent,
      sameAsPresent: 'testatorSameAsPresentAddress',
      isStateFixed: isResident,
      messages: { ...isRequired, area: undefined },
      levels: { tehsil: { list: 'tehsils' } },
    }),
    { testatorSameAsPresentAddress: { when: not(isResident) } },
  ),
});

/**
 * The condition is wider than a registration by the executor: it comes from the executor's own
 * module, so the section appears and disappears along with what is decided there.
 */
export const presentAddressOfExecutor = (): Subform => ({
  id: 'present-address-of-executor',
  name: "Executor's Present Address",
  when: mayHaveExecutor,
  fields: presentAddress({
    ids: executorPresent,
    clears: clearsTypedWards,
    messages: {
      ...pleaseSelect('gramPanchayat', 'village', 'municipalArea', 'cantonmentBoard', ...BODIES),
      ward: undefined,
      fullAddress: undefined,
    },
    levels: { gramPanchayat },
  }),
});

/**
 * The three messages after the spread replace the common ones for state, area and full address;
 * placed before it, they would be overwritten.
 */
export const permanentAddressOfExecutor = (): Subform => ({
  id: 'permanent-address-executor',
  name: "Executor's Permanent Address",
  when: isIndian('executorNationality'),
  fields: permanentAddressOf({
    ids: executorPermanent,
    present: executorPresent,
    sameAsPresent: 'executorSameAsPresentAddress',
    notCopied: [],
    clears: clearsTypedWards,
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
});

/**
 * Has no condition of its own. The three urban bodies take `ofAnyArea`, whose explicit `undefined`
 * stands in place of a condition for demanding them.
 */
export const presentAddressOfAuthorisedPerson = (): Subform => ({
  id: 'authorisedPersonPresentAddress',
  name: 'Present Address (Authorised Person)',
  fields: presentAddress({
    ids: authorisedPresent,
    clears: { nagarNigam: ['municipalWardNumber', 'ward'] },
    messages: { ...pleaseSelect(...BODIES), fullAddress: 'Please enter an address.' },
    levels: { nagarPalika: ofAnyArea, nagarPanchayat: ofAnyArea, nagarNigam: ofAnyArea },
  }),
});

/**
 * Reads the authorised person's nationality, which another subform asks for, so the id here must
 * stay equal to the one used there.
 */
export const permanentAddressOfAuthorisedPerson = (): Subform => ({
  id: 'authorisedPersonPermanentAddress',
  name: 'Permanent Address (Authorised Person)',
  when: isIndian('authorisedPersonNationality'),
  fields: permanentAddressOf({
    ids: authorisedPermanent,
    present: authorisedPresent,
    sameAsPresent: 'authorisedPersonPermanentSamePresent',
    notCopied: [],
    clears: clearsTypedWards,
    asksAlone: true,
    messages: { ...pleaseSelect('cantonmentBoard'), fullAddress: 'Please enter a valid address.' },
  }),
});
