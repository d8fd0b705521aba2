import { valueAt } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormValues } from '../form-model/types.ts';

const idOf = (path: string) => path.slice(path.lastIndexOf('.') + 1);

/** Finds the choices that were fetched by an answer, when that answer is another one. */
export class FetchedChoices {
  /** Only the fields whose choices are fetched by others, and the lists that have such fields. */
  readonly #fields: FieldConfig[];
  /** What they are fetched by. Most answers fetch nothing, which must be known at once. */
  readonly #parents: Set<string>;

  constructor(fields: FieldConfig[]) {
    const parents = new Set<string>();
    const only = (fields: FieldConfig[]): FieldConfig[] =>
      fields.flatMap((field) => {
        const inner = only(field.fields ?? []);
        for (const each of field.dependencies ?? []) parents.add(idOf(typeof each === 'string' ? each : each('')));
        return field.dependencies || inner.length > 0 ? { ...field, fields: inner } : [];
      });
    this.#fields = only(fields);
    // Another entry in a list is no other list.
    for (const { id, type } of fields) if (type === 'object') parents.delete(id);
    this.#parents = parents;
  }

  /** The paths of the choices that were fetched by the answer at this path. */
  by(parent: string, values: FormValues): string[] {
    if (!this.#parents.has(idOf(parent))) return [];
    const find = (fields: FieldConfig[], prefix = '', entry?: EntryPath): string[] =>
      fields.flatMap(({ id, type, multiple, fields = [], dependencies = [] }) => {
        const path = prefix + id;
        if (type !== 'object') {
          const isFetchedBy = dependencies.some((each) => (typeof each === 'string' ? each : each(entry!)) === parent);
          return isFetchedBy ? path : [];
        }
        if (!multiple) return find(fields, `${path}.`, entry);
        const entries = [...((valueAt(values, path) ?? []) as FormValues[])];
        return entries.flatMap((_, index) => find(fields, `${path}.${index}.`, `${path}.${index}`));
      });
    return find(this.#fields);
  }
}
