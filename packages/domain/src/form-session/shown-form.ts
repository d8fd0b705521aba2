import { valueAt } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormConfig, FormValues, StepConfig, SubformConfig } from '../form-model/types.ts';

export interface ShownField {
  path: string;
  /** The list entry that the field stands in, as its callbacks know it. */
  entry?: EntryPath;
  config: FieldConfig;
  value: unknown;
  disabled: boolean;
  required: boolean;
  /** Of an object: the fields of each entry, or of the one group that it is. */
  entries: ShownField[][];
}

export interface ShownStep {
  config: StepConfig;
  subforms: { config: SubformConfig; fields: ShownField[] }[];
}

/** What a person sees of a form with these values; `only` leaves out all but one field and those around it. */
export function shownSteps({ steps, subforms }: FormConfig, values: FormValues, only?: string): ShownStep[] {
  const isVisible = (part: StepConfig | SubformConfig) => !part.hidden?.(values);

  function show(fields: FieldConfig[], prefix = '', entry?: EntryPath, allDisabled = false): ShownField[] {
    // Looked for at each press of a key, among a thousand fields.
    const wanted = only?.startsWith(prefix) ? only.slice(prefix.length).split('.')[0] : only && '';
    const holds = (rule: FieldConfig['hidden']) => (typeof rule === 'function' ? rule(values, entry) : rule === true);
    return fields.flatMap((config) => {
      if (wanted !== undefined && config.id !== wanted) return [];
      const path = prefix + config.id;
      if (holds(config.hidden)) return [];

      const value = valueAt(values, path);
      const disabled = allDisabled || holds(config.disabled);
      let entries: ShownField[][] = [];
      if (config.type === 'object') {
        const inner = config.fields ?? [];
        entries = config.multiple
          ? Array.from((value ?? []) as FormValues[], (_, index) =>
              show(inner, `${path}.${index}.`, `${path}.${index}`, disabled),
            )
          : [show(inner, `${path}.`, entry, disabled)];
      }
      return { path, entry, config, value, disabled, required: holds(config.required), entries };
    });
  }

  return steps.filter(isVisible).map((step) => ({
    config: step,
    subforms: step.subforms
      .flatMap((id) => subforms.find((subform) => subform.id === id) ?? [])
      .filter(isVisible)
      .map((subform) => ({ config: subform, fields: show(subform.fields) })),
  }));
}

const withInner = (field: ShownField): ShownField[] => [field, ...field.entries.flat().flatMap(withInner)];

/** All shown fields in their order, those inside of others included. */
export const fieldsOf = (steps: ShownStep[]): ShownField[] =>
  steps.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields.flatMap(withInner)));

/** What a field is called: a box without a name by the text beside it. */
export function captionOf({ name, label, isNameHidden }: FieldConfig): string {
  const parts = isNameHidden && label ? [label.en].flat() : [name.en];
  return parts.map((part) => (typeof part === 'string' ? part : part.content)).join(' ');
}
