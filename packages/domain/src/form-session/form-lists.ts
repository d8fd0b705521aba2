import type { FieldConfig, FormValues } from '../form-model/types.ts';

/** A repeating list of a form with the lists inside its entries. */
export interface List {
  id: string;
  inner: List[];
}

export const listsOf = (fields: FieldConfig[]): List[] =>
  fields.filter(({ type }) => type === 'object').map(({ id, fields = [] }) => ({ id, inner: listsOf(fields) }));

/** Every list is there, if only as [], and every entry is a record, also where a callback skipped one. */
export function withLists(values: FormValues, lists: List[]): FormValues {
  const rows = lists.map(({ id, inner }) => {
    const stored = values[id];
    // A draft may hold anything, such as a record that claims to be a billion entries long.
    return [id, Array.isArray(stored) ? Array.from(stored, (entry) => withLists(entry ?? {}, inner)) : []];
  });
  return { ...values, ...Object.fromEntries(rows) };
}
