import { is } from '../conditions.ts';
import { type Field, select, text } from '../fields.ts';
import { clears } from '../handlers.ts';
import { ids } from '../ids.ts';

const RELATIONS = [
  ...['Grandson', 'Granddaughter', 'Grandfather', 'Brother in law', 'Sister in law', 'Daughter in law'],
  ...['Husband', 'Wife', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister', 'Father in law', 'Mother in law'],
  'Other',
];

/** How somebody is related to the testator. Each list spells the values in its own way, in the same order. */
export const relations = (values: string[]): Record<string, string> =>
  Object.fromEntries(values.map((value, at) => [value, RELATIONS[at]!]));

export const usualRelations = relations(ids`
  grand-son grand-daughter grand-father brother-in-law sister-in-law daughter-in-law husband wife father mother son
  daughter brother sister father-in-law mother-in-law other`);

/** The same with grandparents and grandchildren in one word. */
export const shortRelations = relations(ids`
  grandson granddaughter grandfather brother-in-law sister-in-law daughter-in-law husband wife father mother son daughter
  brother sister father-in-law mother-in-law other`);

/** The relationship with the testator, and another than those in the list. */
export const relationship = (relation: string, otherRelation: string): Field[] => [
  select(relation, 'Relationship with Testator', usualRelations, { colSpan: 6, onChange: clears(otherRelation) }),
  text(otherRelation, 'Specify Relationship with Testator', { when: is(relation, 'other'), colSpan: 6 }),
];
