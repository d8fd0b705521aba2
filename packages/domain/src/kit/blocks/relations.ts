import { is } from '../conditions.ts';
import { type Field, select, text } from '../fields.ts';
import { clears } from '../handlers.ts';

/** How somebody is related to the testator. */
export const usualRelations = {
  'grand-son': 'Grandson',
  'grand-daughter': 'Granddaughter',
  'grand-father': 'Grandfather',
  'brother-in-law': 'Brother in law',
  'sister-in-law': 'Sister in law',
  'daughter-in-law': 'Daughter in law',
  husband: 'Husband',
  wife: 'Wife',
  father: 'Father',
  mother: 'Mother',
  son: 'Son',
  daughter: 'Daughter',
  brother: 'Brother',
  sister: 'Sister',
  'father-in-law': 'Father in law',
  'mother-in-law': 'Mother in law',
  other: 'Other',
};

/** The same, where the values that travel are spelt in another way. */
export const relationsSpelt = (spell: (value: string) => string): Record<string, string> =>
  Object.fromEntries(Object.entries(usualRelations).map(([value, label]) => [spell(value), label]));

export const shortRelations = relationsSpelt((value) => value.replace('grand-', 'grand'));

/** The relationship with the testator, and another than those in the list. */
export const relationship = (relation: string, otherRelation: string): Field[] => [
  select(relation, 'Relationship with Testator', usualRelations, { colSpan: 6, onChange: clears(otherRelation) }),
  text(otherRelation, 'Specify Relationship with Testator', { when: is(relation, 'other'), colSpan: 6 }),
];
