/*
 * Adapts the present and permanent address blocks to a codicil, where wards are typed. Both
 * exports pass the caller's address through withTypedWards before the shared builders see it. The
 * order of the spreads decides who wins: the caller's clears override the defaults, but the state,
 * district and cantonment board levels here override the caller's.
 */
import { type Address, address } from '../../form-kit/address.ts';
import { levelsFrom } from '../../form-kit/address-levels.ts';
import { permanentAddress } from '../../form-kit/blocks/permanent-address.ts';
import type { Field } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';
import { SAME_AS_PRESENT } from '../will/party/address.ts';
import { BODIES } from '../will/party/address-messages.ts';

/** A will has its wards chosen from a list; in a codicil they are typed, in the field for their kind of body. */
const withTypedWards = <Own extends Address>(own: Own): Own => ({
  ...own,
  ids: { ...own.ids, ward: undefined },
  unguarded: ['block', 'municipalArea', ...BODIES],
  clears: {
    tehsil: [],
    municipalArea: levelsFrom('nagarPalika', 'municipalWardNumber'),
    nagarPalika: ['wardNumber'],
    nagarPanchayat: ['wardNumber'],
    nagarNigam: ['municipalWardNumber'],
    ...own.clears,
  },
  levels: {
    ...own.levels,
    state: { list: 'state.', optional: true },
    district: { list: 'district.' },
    tehsil: { list: 'tehsil.', ...own.levels?.tehsil },
    cantonmentBoard: { list: 'Cantonment Boards.' },
  },
});

export const presentAddress = (own: Address): Field[] => address(withTypedWards(own));

/**
 * The box's id comes from the caller, so the amendment is keyed by own.sameAsPresent and works for
 * whichever party's address is being built.
 */
export const permanentAddressOf = (own: Parameters<typeof permanentAddress>[0]): Field[] =>
  amend(permanentAddress(withTypedWards(own)), { [own.sameAsPresent]: SAME_AS_PRESENT });
