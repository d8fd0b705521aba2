import { ids } from '../ids.ts';

const RELATIONS = [
  ...['Grandson', 'Granddaughter', 'Grandfather', 'Brother in law', 'Sister in law', 'Daughter in law'],
  ...['Husband', 'Wife', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister', 'Father in law', 'Mother in law'],
  'Other',
];

/** How somebody is related to the testator. Each list spells the values in its own way, in the same order. */
export const relations = (values: string[]): Record<string, string> =>
  Object.fromEntries(values.map((value, at) => [value, RELATIONS[at]!]));

export const usualRelations = ids`
  grand-son grand-daughter grand-father brother-in-law sister-in-law daughter-in-law husband wife father mother son
  daughter brother sister father-in-law mother-in-law other`;
