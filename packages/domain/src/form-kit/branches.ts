import { is } from './conditions.ts';
import { type Field, type More, select } from './fields.ts';
import { cascade, onlyWhen } from './revise.ts';

/** The label of each answer, and what it asks for. */
export type Answers = Record<string, [label: string, ...asked: Field[]]>;

/** A choice whose answers each ask for something else. Another answer clears all that was asked for before. */
export function branches(id: string, name: string, answers: Answers, more?: More): Field[] {
  const rows = Object.entries(answers);
  const labels = Object.fromEntries(rows.map(([value, [label]]) => [value, label]));
  const asked = rows.flatMap(([value, [, ...fields]]) => onlyWhen(is(id, value), fields));
  return cascade([id], [select(id, name, labels, more), ...asked]);
}
