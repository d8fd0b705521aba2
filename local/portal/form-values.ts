import type { FieldConfig, FormValues } from '@hvn/domain';

/** A repeating list of a form with the lists inside its entries. */
export interface List {
  id: string;
  inner: List[];
}

export const listsOf = (fields: FieldConfig[]): List[] =>
  fields
    .filter(({ type, multiple }) => type === 'object' && multiple)
    .map(({ id, fields = [] }) => ({ id, inner: listsOf(fields) }));

export function valueAt(values: unknown, path: string): unknown {
  let value = values;
  for (const key of path.split('.')) value = (value as FormValues | null | undefined)?.[key];
  return value;
}

/** The values with another one at the path; undefined removes it. Nothing is changed in place. */
export function withValue(values: unknown, path: string, value: unknown): FormValues {
  const [key = '', ...rest] = path.split('.');
  const next = rest.length > 0 ? withValue((values as FormValues)?.[key], rest.join('.'), value) : value;
  const copy = (/^\d+$/.test(key) ? [...((values as unknown[]) ?? [])] : { ...(values as FormValues) }) as FormValues;
  if (next === undefined) delete copy[key];
  else copy[key] = next;
  return copy;
}

/** Every list is there, if only as [], and every entry is a record, also where a callback skipped one. */
export function withLists(values: FormValues, lists: List[]): FormValues {
  const rows = lists.map(({ id, inner }) => [
    id,
    Array.from((values[id] as FormValues[] | undefined) ?? [], (entry) => withLists(entry ?? {}, inner)),
  ]);
  return { ...values, ...Object.fromEntries(rows) };
}
