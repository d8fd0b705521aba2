/*
 * Builds the address fields of a property from the ids its kind supplies, on top of the shared
 * address builder. It adds messages, the rules for what a changed level clears, and one of two
 * ways to give a ward. The result is then split at the area: the fields from there on are needed
 * only in state ST34.
 */
import { type Address, type AddressIds, address } from '../../../../form-kit/address.ts';
import { levelsFrom } from '../../../../form-kit/address-levels.ts';
import { is, never } from '../../../../form-kit/conditions.ts';
import type { Field } from '../../../../form-kit/fields.ts';
import { neededWhen } from '../../../../form-kit/revise.ts';

export type PropertyAddressIds = AddressIds<'city' | 'wardNumber' | 'municipalWardNumber'>;

const messages: Address['messages'] = {
  state: 'Please select state',
  district: 'Please select district',
  tehsil: 'Please select tehsil',
  city: 'Please provide city/village of property',
  area: 'Please select area',
  block: 'Please select block',
  gramPanchayat: 'Please select gram panchayat',
  village: 'Please select village',
  municipalArea: 'Please select municipal area',
  nagarPalika: 'Please select nagar palika',
  nagarPanchayat: 'Please select nagar panchayat',
  nagarNigam: 'Please select the nagar nigam',
  wardNumber: undefined,
  municipalWardNumber: undefined,
  ward: 'Please select ward',
  cantonmentBoard: 'Please select cantonment',
  fullAddress: 'Please provide full address',
};

/** A chosen ward stays, and so does a typed city in some. */
const clears = (keepsCity = false): Address['clears'] => {
  // These are the levels spared when the state, district or tehsil changes.
  const kept = keepsCity ? (['city', 'ward'] as const) : (['ward'] as const);
  // The higher the changed level, the more is cleared, since lower choices came from lists that
  // depended on it. The last three clear just the typed number that belongs to them.
  return {
    state: levelsFrom('district', 'landmark', ...kept),
    district: levelsFrom('tehsil', 'landmark', ...kept),
    tehsil: levelsFrom('city', 'landmark', ...kept),
    area: levelsFrom('block', 'cantonmentBoard', 'ward'),
    municipalArea: levelsFrom('nagarPalika', 'municipalWardNumber'),
    nagarPalika: ['wardNumber'],
    nagarPanchayat: ['wardNumber'],
    nagarNigam: ['municipalWardNumber'],
  };
};

/** A ward is chosen from a list, beside which two unused inputs stand, or typed into them. */
export type Wards = 'chosen' | 'typed';

/** Where a property lies. */
export function propertyAddress(ids: PropertyAddressIds, wards: Wards, keepsCity?: true): Field[] {
  // Taking the ward's id out is what leaves the list out of the form when wards are typed.
  const { ward: _, ...withoutList } = ids;
  // Spreading false adds nothing, so typed wards get the length limit alone, while chosen ones
  // also get a condition that keeps the inputs hidden.
  const input = { maxLength: 6, ...(wards === 'chosen' && { when: never }) };
  // Fields that load a list are copied with whole set, except the ward, instead of being changed
  // in place.
  const fields = address({
    ids: wards === 'chosen' ? ids : withoutList,
    clears: clears(keepsCity),
    messages,
    asksAlone: true,
    levels: {
      state: { list: 'States' },
      city: { colSpan: undefined },
      gramPanchayat: { name: 'Gram panchayat', list: 'Gram Panchayats' },
      wardNumber: input,
      municipalWardNumber: input,
      ward: { optional: false, asked: (at) => at('area', 'AR02') },
      cantonmentBoard: { by: { stateUid: 'state' }, needs: undefined },
    },
  }).map((field) => (field.load && field.id !== ids.ward ? { ...field, load: { ...field.load, whole: true } } : field));
  // The ids must include an area that address turns into a field: an index of -1 would make both
  // slices cut before the last field.
  const inner = fields.findIndex(({ id }) => id === ids.area);
  return [...fields.slice(0, inner), ...neededWhen(is(ids.state, 'ST34'), fields.slice(inner))];
}
