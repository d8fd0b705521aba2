/*
 * Describes two outside registers as objects for a lookup: the message for empty numbers, the
 * message for a failure, and the call that finds the record.
 */
import type { Registry } from '../../../form-kit/lookup.ts';

/** The register of non-governmental organisations. */
export const organisations = (failure: Registry['failure'] = 'Failed to fetch NGO details'): Registry => ({
  empty: 'NGO ID and PAN number are required',
  failure,
  // The numbers are read by position: the NGO's id first, then its PAN. One that is absent goes
  // out as an empty string.
  find: (api, [ngoId = '', panNumber = '']) => api.darpan.getNgoDarpanDetails({ params: { ngoId, panNumber } }),
});

/** The ministry's register of companies. */
export const companies = (failure: Registry['failure']): Registry => ({
  empty: 'CIN Number of Company is required',
  failure,
  // Takes only the first number given.
  find: (api, [cin = '']) => api.mca.getCINInfo({ params: { cin } }),
  // Keeps the first director of the list: ['A', 'B'] gives 'A', while an absent or empty list
  // gives an empty string.
  derive: ({ companyDirectorName: directors }) => ({
    companyDirectorName: (directors as string[] | undefined)?.[0] ?? '',
  }),
});
