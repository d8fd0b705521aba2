import type { z } from 'zod';
import { schemasIn } from '../form-kit/schema.ts';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, ServiceConfig } from '../form-model/types.ts';

/** A field with what surrounds it in its form. */
export interface FieldInForm {
  field: FieldConfig;
  /** Subform, lists and field, for a person to find it. */
  where: string;
  /** The first entry of the list that the field stands in. */
  entry?: EntryPath;
  /** All fields whose answers stand in the same record, and the schemas of that record. */
  siblings: FieldConfig[];
  schemas: Record<string, z.ZodType>;
}

type Around = Omit<FieldInForm, 'field'>;

const withInner = (fields: FieldConfig[], { where, ...around }: Around): FieldInForm[] =>
  fields.flatMap((field) => {
    const found = { field, where: `${where} / ${field.id}`, ...around };
    const inner = {
      where: found.where,
      entry: field.multiple ? `${pathIn(around.entry, field.id)}.0` : around.entry,
      siblings: field.fields ?? [],
      schemas: schemasIn(around.schemas[field.id]),
    };
    return [found, ...withInner(inner.siblings, inner)];
  });

/** All fields of a service that a step can show, those of lists included. */
export function fieldsInForm({ formConfig, validationSchema }: ServiceConfig): FieldInForm[] {
  const subforms = formConfig.subforms.filter(({ id }) => formConfig.steps.some((step) => step.subforms.includes(id)));
  const around = { siblings: subforms.flatMap(({ fields }) => fields), schemas: schemasIn(validationSchema) };
  return subforms.flatMap(({ id, fields }) => withInner(fields, { where: id, ...around }));
}
