import { is } from './conditions.ts';
import { type Field, type More, select } from './fields.ts';
import { onlyWhen } from './revise.ts';

/** The label of each answer, and what it asks for. */
export type Answers = Record<string, [label: string, ...asked: Field[]]>;

/** A choice whose answers each ask for something else. */
export function branches(id: string, name: string, answers: Answers, more?: More): Field[] {
  const rows = Object.entries(answers);
  const labels = Object.fromEntries(rows.map(([value, [label]]) => [value, label]));
  const asked = rows.flatMap(([value, [, ...fields]]) => onlyWhen(is(id, value), fields));
  return [select(id, name, labels, more), ...asked];
}
