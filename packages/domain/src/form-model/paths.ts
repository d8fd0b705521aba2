import type { EntryPath, FormValues } from './types.ts';

/** The path of a field that stands in a list entry, or at the top of the form. */
export const pathIn = (entry: EntryPath | undefined, id: string) => (entry === undefined ? id : `${entry}.${id}`);

/** What `pathIn` has joined. */
export function partsOf(path: string): [entry: EntryPath | undefined, id: string] {
  const dot = path.lastIndexOf('.');
  return dot < 0 ? [undefined, path] : [path.slice(0, dot), path.slice(dot + 1)];
}

export function valueAt(values: unknown, path: string): unknown {
  const dot = path.indexOf('.');
  const value = (values as FormValues | null | undefined)?.[dot < 0 ? path : path.slice(0, dot)];
  return dot < 0 ? value : valueAt(value, path.slice(dot + 1));
}

/** The values with another one at the path; undefined removes it, and shortens a list. Nothing is changed in place. */
export function withValue(values: unknown, path: string, value: unknown): FormValues {
  const [key = '', ...rest] = path.split('.');
  const next = rest.length > 0 ? withValue((values as FormValues)?.[key], rest.join('.'), value) : value;
  const copy = (/^\d+$/.test(key) ? [...((values as unknown[]) ?? [])] : { ...(values as FormValues) }) as FormValues;
  if (next !== undefined) copy[key] = next;
  else if (Array.isArray(copy) && Number(key) === copy.length - 1) copy.pop();
  else delete copy[key];
  return copy;
}
