import { type Address, type AddressIds, address } from '../../form-kit/address.ts';
import { LEVEL_ORDER, type Level, levelsFrom } from '../../form-kit/address-levels.ts';
import { all, never } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';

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

/** All from a level on, but for typed wards, which stand in stored applications alone, and the cantonment of an area. */
export const levelsBelow = (first: Level, ...but: Level[]) =>
  levelsFrom(first, 'typedPatwariChowki', 'wardNumber', 'municipalWardNumber', 'cantonmentBoard', ...but);

const TYPED = levelsFrom('pinCode', 'landmark');
const CLEARS: NonNullable<Address['clears']> = {
  state: levelsBelow('district', ...TYPED),
  district: levelsBelow('tehsil', ...TYPED),
  tehsil: levelsBelow('area', ...TYPED),
  area: levelsFrom('block', 'cantonmentBoard', 'wardNumber', 'municipalWardNumber'),
  block: [],
  gramPanchayat: [],
  municipalArea: levelsFrom('nagarPalika', 'ward', 'wardNumber', 'municipalWardNumber'),
  nagarPalika: [],
  nagarPanchayat: [],
  nagarNigam: [],
};

const LEVELS: NonNullable<Address['levels']> = {
  state: { list: 'States' },
  tehsil: { list: 'Tehsil' },
  block: { list: 'Block' },
  nagarPalika: { shows: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID02')) },
  nagarPanchayat: { shows: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID01')) },
  nagarNigam: { shows: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID03')) },
  wardNumber: { shows: () => never, maxLength: 6 },
  municipalWardNumber: { shows: () => never, maxLength: 6 },
  ward: { optional: true, asked: (at) => at('area', 'AR02') },
  cantonmentBoard: { list: 'Cantonment Board', needs: ['state'] },
  // The police stations of other States may be unknown.
  policeStation: { asked: (at) => all(at('stationType', 'police-station'), at('state', 'ST34')) },
};

/** Where a ward is typed instead of chosen, none is in a cantonment, and a chowki is found by its tehsil as well. */
const TYPED_WARD: NonNullable<Address['levels']> = {
  area: { keep: ({ uid }) => uid !== 'AR03' },
  wardNumber: { shows: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID01', 'UID02')), maxLength: 6 },
  municipalWardNumber: { shows: (at) => all(at('area', 'AR02'), at('municipalArea', 'UID03')), maxLength: 6 },
  patwariChowki: { by: { districtUid: 'district', tehsilUid: 'tehsil' } },
};

export interface Place extends Address {
  hasTypedWard?: boolean;
}

/** An address with the police station or patwari chowki that is responsible there. */
export function place({ ids, levels = {}, unguarded = [], hasTypedWard = false, ...own }: Place): Field[] {
  const typed = hasTypedWard ? TYPED_WARD : {};
  const levelsOf = (level: Level) => [level, { ...LEVELS[level], ...levels[level], ...typed[level] }];
  const wardIn = (level: Level): Level | Level[] =>
    hasTypedWard && level === 'ward' ? ['wardNumber', 'municipalWardNumber'] : level;
  const clears = Object.entries({ ...CLEARS, ...own.clears }).map(([level, below]) => [level, below.flatMap(wardIn)]);
  return address({
    ...own,
    ids: hasTypedWard ? { ...ids, ward: undefined, cantonmentBoard: undefined } : ids,
    clears: Object.fromEntries(clears),
    unguarded: ['municipalArea', 'nagarPalika', 'nagarPanchayat', 'nagarNigam', ...unguarded],
    levels: Object.fromEntries(LEVEL_ORDER.map(levelsOf)),
  });
}

/** An address in the home state, which nobody can change. */
export const placeAtHome = ({ levels, ...own }: Place): Field[] =>
  place({
    ...own,
    levels: {
      area: { shows: undefined },
      policeStation: { asked: undefined },
      patwariChowki: { shows: (at) => at('stationType', 'patwari-chowki') },
      ...levels,
      state: { disabled: true },
    },
  });

/** An address in another State. */
export const placeElsewhere = ({ levels, ...own }: Place): Field[] =>
  place({
    ...own,
    levels: {
      city: { name: 'City/Town', shows: undefined },
      ...levels,
      state: { keep: ({ uid }) => uid !== 'ST34', ...levels?.state },
    },
  });
