import type { Address } from '../../../form-kit/address.ts';
import { LEVELS, type Level } from '../../../form-kit/address-levels.ts';

type Messages = NonNullable<Address['messages']>;

export const BODIES: Level[] = ['nagarPalika', 'nagarPanchayat', 'nagarNigam'];
const PLACES: Level[] = [
  ...(['state', 'district', 'tehsil', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...BODIES,
  ...(['ward', 'cantonmentBoard'] as const),
];

/** What is said of a missing level, in the two ways in which a will speaks. */
export const isRequired: Messages = Object.fromEntries(
  [...PLACES, 'fullAddress' as const].map((level) => [level, `${LEVELS[level].name} is required.`]),
);

/** Some levels keep the capitals of their names. */
export const pleaseSelect = (...capitals: Level[]): Messages =>
  Object.fromEntries(
    PLACES.map((level) => {
      const name = capitals.includes(level) ? LEVELS[level].name : LEVELS[level].name.toLowerCase();
      return [level, `Please select ${level === 'area' ? 'an' : 'a'} ${name}.`];
    }),
  );
