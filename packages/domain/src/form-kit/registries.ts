import { calculateAge } from '../form-model/dates.ts';
import type { Registry } from './lookup.ts';

/** The civil register of births; its records name the person as a couple's child. */
export const births: Registry = {
  empty: 'Birth Certificate Number is required',
  failure: 'Failed to fetch registration',
  find: (api, registrationNumber) => api.crs.getBirthDetails({ params: { registrationNumber } }),
  derive: ({ coupleChildBeforeChildBirthDate }) => ({ age: calculateAge(coupleChildBeforeChildBirthDate).month() }),
};
