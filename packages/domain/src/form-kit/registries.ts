import { calculateAge } from '../form-model/dates.ts';
import type { Condition } from './conditions.ts';
import type { Registry } from './lookup.ts';

/** Tells how to type the number of a civil register's certificate. */
export const numberHint = (certificate: 'Birth' | 'Death') =>
  `Please provide the Registration number in the proper format as provided in the ${certificate} Certificate`;

/** The civil register of births; its records name the person as a couple's child. */
export const births: Registry = {
  empty: 'Birth Certificate Number is required',
  failure: 'Failed to fetch registration',
  find: (api, registrationNumber) => api.crs.getBirthDetails({ params: { registrationNumber } }),
  derive: ({ coupleChildBeforeChildBirthDate }) => ({ age: calculateAge(coupleChildBeforeChildBirthDate).month() }),
};

export const deaths: Registry = {
  empty: 'Death Registration Certificate Number is required',
  failure: 'Failed to fetch registration',
  find: (api, registrationNumber) => api.crs.getDeathDetails({ params: { registrationNumber } }),
};

/** The cases of the courts: district courts and high courts keep their own, no other has a register. */
export const courtCases = (court: Record<'isOfDistrictCourt' | 'isOfHighCourt', Condition>): Registry => ({
  empty: 'CNR  Number is required',
  failure: 'Failed to fetch registration',
  find({ eCourt }, cnrNumber, scope) {
    const call = { params: { cnrNumber } };
    if (court.isOfDistrictCourt(scope)) return eCourt.getDistrictCourtCNRDetails(call);
    if (court.isOfHighCourt(scope)) return eCourt.getHighCourtCNRDetails(call);
    return undefined;
  },
});

/** The police's records of tenants. */
export const tenants: Registry = {
  empty: 'Tenant Verification Number is required',
  failure: 'Failed to fetch registration',
  find: (api, tenantId) => api.cctns.getTenantDetails({ params: { tenantId } }),
};
