import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { LEVEL_ORDER, type Level } from '../../form-kit/address-levels.ts';
import { never } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { HOME_STATE_OPTION } from '../../records/values.ts';

/** The ids of an address with the police station or patwari chowki that is responsible there. */
export type PlaceIds = AddressIds<
  'wardNumber' | 'municipalWardNumber' | 'stationType' | 'policeStation' | 'patwariChowki'
>;

/** The same in another State, where a patwari chowki can only be typed. */
export type PlaceElsewhereIds = { patwariChowki?: string } & Record<
  | ('state' | 'district' | 'tehsil' | 'city' | 'pinCode' | 'fullAddress' | 'landmark')
  | ('stationType' | 'policeStation' | 'typedPatwariChowki'),
  string
>;

const LEVELS: NonNullable<Address['levels']> = {
  state: { list: 'States' },
  tehsil: { list: 'Tehsil', clearsTo: 'cantonmentBoard' },
  block: { list: 'Block' },
  // Wards are chosen; typed ones may stand in stored applications.
  wardNumber: { shows: () => never, maxLength: 6 },
  municipalWardNumber: { shows: () => never, maxLength: 6 },
  ward: { optional: true },
  cantonmentBoard: { list: 'Cantonment Board', needs: ['state'] },
};

/** An address with the police station or patwari chowki that is responsible there. */
export function place({ levels = {}, messages, unguarded = [], ...own }: Address): Field[] {
  const levelsOf = (level: Level) => [level, { ...LEVELS[level], ...levels[level] }];
  return address({
    ...own,
    unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam', ...unguarded],
    messages: { ward: 'Ward is required', ...messages },
    levels: Object.fromEntries(LEVEL_ORDER.map(levelsOf)),
  });
}

/** An address in the home state, which nobody can change. */
export const placeAtHome = ({ levels, ...own }: Address & { ids: { state: string } }): Field[] =>
  place({
    ...own,
    levels: {
      area: { shows: undefined },
      district: { clearsTo: 'cantonmentBoard' },
      ...levels,
      state: fixed(own.ids.state, HOME_STATE_OPTION),
    },
  });

/** An address in another State. */
export const placeElsewhere = ({ levels, messages, ...own }: Address): Field[] =>
  place({
    ...own,
    // The police stations of other States may be unknown.
    messages: { policeStation: undefined, ...messages },
    levels: {
      tehsil: { clearsTo: 'landmark' },
      city: { name: 'City/Town', shows: undefined },
      ...levels,
      state: { list: 'States', keep: ({ uid }) => uid !== 'ST34', ...levels?.state },
    },
  });
