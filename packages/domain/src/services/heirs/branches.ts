import { is } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/field.ts';
import { select } from '../../form-kit/fields.ts';
import { cascade, type Difference, onlyWhen } from '../../form-kit/revise.ts';

/** The label of each answer, and what it asks for. */
export type Answers = Record<string, [label: string, ...asked: Field[]]>;

/** A choice whose answers each ask for something else. Another answer clears all that was asked for before. */
export function branches(id: string, name: string, answers: Answers, more?: Difference): Field[] {
  const rows = Object.entries(answers);
  const labels = Object.fromEntries(rows.map(([value, [label]]) => [value, label]));
  const asked = rows.flatMap(([value, [, ...fields]]) => onlyWhen(is(id, value), fields));
  return cascade([id], [select(id, name, labels, more), ...asked]);
}
