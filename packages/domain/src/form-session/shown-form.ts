import type { EntryPath, FieldConfig, StepConfig, SubformConfig } from '../form-model/types.ts';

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

const withInner = (field: ShownField): ShownField[] => [field, ...field.entries.flat().flatMap(withInner)];

/** All shown fields in their order, those inside of others included. */
export const fieldsOf = (steps: ShownStep[]): ShownField[] =>
  steps.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields.flatMap(withInner)));

/** What a field is called: a box without a name by the text beside it. */
export function captionOf({ name, label, isNameHidden }: FieldConfig): string {
  const parts = isNameHidden && label ? [label.en].flat() : [name.en];
  return parts.map((part) => (typeof part === 'string' ? part : part.content)).join(' ');
}
