import { valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import type { Subform } from './fields.ts';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
const isEmptyList = (answer: unknown) => Array.isArray(answer) && answer.length === 0;

/**
 * What a reset leaves is the renderer's choice: here a reset field holds its default afterwards, or nothing. No more is
 * written than that takes.
 */
export function settled(operations: FormOperations, subforms: Subform[], defaults: FormValues = {}): FormOperations {
  const settle = (path: string) => {
    const left = operations.getField(path);
    const wanted = valueAt(defaults, path);
    if (!isSame(left, wanted) && !(wanted === undefined && isEmptyList(left))) operations.setField(path, wanted);
  };
  return {
    ...operations,
    resetFields(paths) {
      operations.resetFields(paths);
      for (const path of paths) settle(path);
    },
    resetSubform(id) {
      operations.resetSubform(id);
      const subform = subforms.find((each) => each.id === id);
      for (const field of subform?.fields ?? []) settle(field.id);
    },
  };
}
