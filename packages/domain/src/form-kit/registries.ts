import { calculateAge } from '../form-model/dates.ts';
import { type Condition, not } from './conditions.ts';
import type { Registry } from './lookup.ts';

/** Tells how to type the number of a civil register's certificate. */
export const numberHint = (certificate: 'Birth' | 'Death') =>
  `Please provide the Registration number in the proper format as provided in the ${certificate} Certificate`;

const failure = 'Failed to fetch registration';

/** The civil register of births; its records name the person as a couple's child. */
export const births: Registry = {
  empty: 'Birth Certificate Number is required',
  failure,
  find: (api, [registrationNumber = '']) => api.crs.getBirthDetails({ params: { registrationNumber } }),
  derive: ({ coupleChildBeforeChildBirthDate: born }) => ({ age: calculateAge(born).month() }),
};

export const deaths: Registry = {
  empty: 'Death Registration Certificate Number is required',
  failure,
  find: (api, [registrationNumber = '']) => api.crs.getDeathDetails({ params: { registrationNumber } }),
};

/** The police's records of tenants. */
export const tenants: Registry = {
  empty: 'Tenant Verification Number is required',
  failure,
  find: (api, [tenantId = '']) => api.cctns.getTenantDetails({ params: { tenantId } }),
};

/** The cases of the courts: the high courts keep a register of their own, and nothing is asked about another court. */
export const courtCases = (isOfHighCourt: Condition, isOfDistrictCourt = not(isOfHighCourt)): Registry => ({
  empty: 'CNR  Number is required',
  failure,
  async find({ eCourt }, [cnrNumber = ''], scope) {
    const call = { params: { cnrNumber } };
    if (isOfHighCourt(scope)) return eCourt.getHighCourtCNRDetails(call);
    return isOfDistrictCourt(scope) ? eCourt.getDistrictCourtCNRDetails(call) : undefined;
  },
});
