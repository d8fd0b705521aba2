import { valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import type { ShownField } from './shown-form.ts';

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
