import { valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import { type Subform, withInner } from './fields.ts';
import { editorAt } from './handlers.ts';
import { testimonyOf } from './testimony.ts';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
const isEmptyList = (answer: unknown) => Array.isArray(answer) && answer.length === 0;

/**
 * What a reset leaves is the renderer's choice: here a reset field holds its default afterwards, or nothing. No more is
 * written than that takes. Where somebody's identity is reset, the form remembers who gave what stays.
 */
export function settled(subforms: Subform[], defaults: FormValues = {}) {
  const fields = withInner(subforms.flatMap((subform) => subform.fields));
  const byName = new Map(
    fields.flatMap(({ fills, given }) => (fills && given ? [[fills[0], { fills, given }] as const] : [])),
  );

  return (operations: FormOperations): FormOperations => {
    const settle = (path: string) => {
      const left = operations.getField(path);
      const wanted = valueAt(defaults, path);
      if (!isSame(left, wanted) && !(wanted === undefined && isEmptyList(left))) operations.setField(path, wanted);
    };
    const reset = (paths: string[], run: () => void) => {
      const testimonies = paths.flatMap((path) => {
        const [, entry, id] = /^(?:(.*)\.)?(.*)$/.exec(path)!;
        const identified = byName.get(id);
        return identified ? testimonyOf(identified, editorAt(operations, entry)) : [];
      });
      run();
      paths.forEach(settle);
      for (const testimony of testimonies) testimony.remember();
    };
    const idsIn = (id: string) => subforms.find((each) => each.id === id)?.fields.map((field) => field.id) ?? [];
    return {
      ...operations,
      resetFields: (paths) => reset(paths, () => operations.resetFields(paths)),
      resetSubform: (id) => reset(idsIn(id), () => operations.resetSubform(id)),
    };
  };
}
