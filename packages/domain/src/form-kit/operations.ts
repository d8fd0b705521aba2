import { valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import type { Subform } from './fields.ts';
import { isSame } from './scope.ts';
import { storable } from './storable.ts';

const isEmptyList = (answer: unknown) => Array.isArray(answer) && answer.length === 0;

/**
 * What a reset leaves is the renderer's choice: here a reset field holds its default afterwards, or nothing. No more is
 * written than that takes.
 */
export function settled(subforms: Subform[], defaults: FormValues = {}) {
  const idsIn = (id: string) => subforms.find((each) => each.id === id)?.fields.map((field) => field.id) ?? [];
  return (operations: FormOperations): FormOperations => {
    const settle = (path: string) => {
      const left = operations.getField(path);
      const wanted = valueAt(defaults, path);
      if (!isSame(left, wanted) && !(wanted === undefined && isEmptyList(left))) operations.setField(path, wanted);
    };
    return {
      ...operations,
      // What an e-KYC or a register tells nobody could mend.
      setField: (path, value) => operations.setField(path, typeof value === 'string' ? storable(value) : value),
      resetFields(paths) {
        operations.resetFields(paths);
        paths.forEach(settle);
      },
      resetSubform(id) {
        operations.resetSubform(id);
        idsIn(id).forEach(settle);
      },
    };
  };
}
