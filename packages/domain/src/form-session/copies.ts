import { valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import { codeOf } from './choices.ts';
import { saidBy } from './meaning.ts';
import { fieldsOf, isAnswered, type ShownField, type ShownStep } from './shown-form.ts';

const isSame = (one: unknown, other: unknown) => (codeOf(one) ?? one) === (codeOf(other) ?? other);

/** What a ticked box copies from these answers, by path. All boxes with a handler are such as "same as present address". */
export function copiesBy({ config, entry }: ShownField, values: FormValues, operations: FormOperations) {
  const copies = new Map<string, unknown>();
  const notes: FormOperations = {
    ...operations,
    getData: () => values,
    getField: (path) => valueAt(values, path),
    setField: (path, copy) => void copies.set(path, copy),
  };
  config.onChange?.(notes, entry);
  return copies;
}

/**
 * What ticked boxes have copied follows its source. A ward that was chosen beside one stays; but what a box locks is its
 * copy, or another answer has decided it, such as the office in charge: then the box is unticked, and the rest asked.
 */
export function copyAgain(
  before: FormValues,
  steps: ShownStep[],
  operations: FormOperations,
  copy: (path: string, answer: unknown) => void,
): void {
  const fields = fieldsOf(steps);
  const isLocked = new Map(fields.map(({ path, disabled }) => [path, disabled]));
  for (const box of fields) {
    if (box.config.type !== 'checkbox' || !box.value) continue;
    const values = operations.getData();
    // A box that has come back copies what is there now.
    const since = valueAt(before, box.path) ? before : values;
    const former = copiesBy(box, since, operations);
    const copies = [...copiesBy(box, values, operations)];
    const decided = copies.flatMap(([path, copy]) => {
      const answer = valueAt(values, path);
      const isWritten = isAnswered(answer) && !isSame(answer, valueAt(since, path)) && !isSame(answer, copy);
      return isLocked.get(path) && isWritten ? [[path, answer] as const] : [];
    });
    // An application that was stored lacks a source that doesn't show: its copy is all that is left.
    const hasSource = copies.some(([, copy]) => isAnswered(copy));
    const follows = copies.filter(
      ([path, copy]) =>
        saidBy(copy) !== saidBy(valueAt(values, path)) &&
        (copy !== former.get(path) || (hasSource && isLocked.get(path) !== false)),
    );
    if (decided.length > 0) {
      operations.setField(box.path, false);
      box.config.onChange?.(operations, box.entry);
      for (const [path, answer] of decided) operations.setField(path, answer);
    } else for (const [path, answer] of follows) copy(path, answer);
  }
}
