/*
 * Builds the present and permanent address subforms of either spouse in a divorce application,
 * together with the rules that check them. Ids come from spouseIds, so the same code serves wife
 * and husband. Settings common to both addresses are spread first, and each address then adds or
 * replaces its own. The rules are derived from the same fields that the form shows.
 */
import { type Address, address, demandsOfAddress } from '../../form-kit/address.ts';
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { amend, moved } from '../../form-kit/revise.ts';
import { given, type Rule } from '../../form-kit/rules.ts';
import { type Party, spouseIds } from './parties.ts';
import { isResident } from './residency.ts';

/**
 * Because this is spread first, a later `messages` replaces the whole object and doesn't merge
 * with it. presentAddress therefore spreads these messages again before unsetting some of them.
 */
const common: Pick<Address, 'unguarded' | 'messages'> = {
  unguarded: ['block', 'municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam'],
  messages: {
    gramPanchayat: 'Gram panchayat is required',
    municipalArea: 'Municipal area is required',
    ward: 'Ward number is required',
    nagarPanchayat: 'Nagar panchayat is required',
    nagarPalika: 'Nagar palika is required',
    nagarNigam: 'Nagar nigam is required',
    cantonmentBoard: 'Cantonment board is required',
    fullAddress: 'Full address is required',
  },
};
const cantonmentBoard = { list: 'Cantonment Boards.' };

/** What lists are called when they can't be fetched. */
const lists: Record<Party, Record<'present' | 'permanent', Address['levels']>> = {
  wife: {
    present: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' } },
    permanent: { cantonmentBoard },
  },
  husband: {
    present: { district: { list: 'districts.' }, tehsil: { list: 'tehsils.' }, cantonmentBoard },
    permanent: { state: { list: 'states.' }, tehsil: { list: 'tehsils' }, cantonmentBoard },
  },
};

/** Where a spouse lives now. */
export const presentAddress = (party: Party): Subform => ({
  ...spouseIds[party].subforms.present,
  fields: address({
    ...common,
    ids: spouseIds[party].present,
    levels: lists[party].present,
    // They must be there before anything else is asked.
    messages: { ...common.messages, state: undefined, district: undefined, tehsil: undefined, fullAddress: undefined },
  }),
});

/** The permanent address, which only Indians have. */
export function permanentAddressOf(party: Party): Subform {
  const { subforms, present, permanent, nationality, sameAsPresent } = spouseIds[party];
  // Used twice below: it fixes the state, and it disables the same-as-present field, which could
  // otherwise bring in a different state.
  const isStateFixed = isResident(party);
  const fields = permanentAddress({
    ...common,
    ids: permanent,
    levels: lists[party].permanent,
    sameAsPresent,
    present,
    isStateFixed,
  });
  // The field to amend is found by its id, which differs per spouse, hence the computed key.
  return {
    ...subforms.permanent,
    when: isIndian(nationality.nationality),
    fields: amend(fields, { [sameAsPresent]: { disabled: isStateFixed } }),
  };
}

/**
 * The present address is demanded of both nationalities, the permanent one just of Indians, under
 * the same condition that shows its subform.
 */
export function asksOfAddresses(party: Party): Rule[] {
  const { present, permanent, nationality } = spouseIds[party];
  const { fields } = permanentAddressOf(party);
  // Moving the full address relative to the tehsil concerns the list handed to the rules. The form
  // itself takes its fields from permanentAddressOf, where no such move is made.
  return [
    demandsOfAddress(presentAddress(party).fields, present),
    given(
      isIndian(nationality.nationality),
      demandsOfAddress(moved(fields, permanent.fullAddress, permanent.tehsil), permanent),
    ),
  ];
}
