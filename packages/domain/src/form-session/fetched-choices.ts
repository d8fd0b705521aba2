import { partsOf, pathIn, valueAt } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormValues } from '../form-model/types.ts';

/** The paths of the answers by which a field's choices are fetched. */
export const parentsOf = ({ dependencies = [] }: FieldConfig, entry?: EntryPath): string[] =>
  dependencies.map((path) => (typeof path === 'string' ? path : path(entry!)));

/** The fields whose choices are fetched by other answers, and the lists that have such fields, by those answers' ids. */
export function fetchedIn(fields: FieldConfig[]): Map<string, FieldConfig[]> {
  const fetched = new Map<string, FieldConfig[]>();
  const add = (id: string, field: FieldConfig) => fetched.set(id, [...(fetched.get(id) ?? []), field]);
  for (const field of fields) {
    for (const parent of parentsOf(field, '')) add(partsOf(parent)[1], field);
    for (const [id, inner] of fetchedIn(field.fields ?? [])) add(id, { ...field, fields: inner });
  }
  return fetched;
}

/** The paths of the choices among these fields that were fetched by the answer at a path. */
export const fetchedBy = (parent: string, fields: FieldConfig[], values: FormValues, entry?: EntryPath): string[] =>
  fields.flatMap((field) => {
    const path = pathIn(entry, field.id);
    if (field.type !== 'object') return parentsOf(field, entry).includes(parent) ? path : [];
    // Besides the answers around them, an entry's choices follow only from those of the whole form.
    const [own] = parent.startsWith(`${path}.`) ? parent.slice(path.length + 1).split('.') : [];
    const all = parent.includes('.') ? [] : ((valueAt(values, path) ?? []) as FormValues[]).keys();
    const indexes = own ? [own] : [...all];
    return indexes.flatMap((index) => fetchedBy(parent, field.fields!, values, `${path}.${index}`));
  });
