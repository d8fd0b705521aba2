import { pathIn, valueAt } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormValues } from '../form-model/types.ts';

/** The paths of the answers by which a field's choices are fetched. */
export const parentsOf = ({ dependencies = [] }: FieldConfig, entry?: EntryPath): string[] =>
  dependencies.map((path) => (typeof path === 'string' ? path : path(entry!)));

/** Only the fields whose choices are fetched by other answers, and the lists that have such fields. */
export const fetchedIn = (fields: FieldConfig[]): FieldConfig[] =>
  fields.flatMap((field) => {
    const inner = fetchedIn(field.fields ?? []);
    return field.dependencies || inner.length > 0 ? { ...field, fields: inner } : [];
  });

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
