import type { z } from 'zod';
import { schemasIn } from '../form-kit/schema.ts';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FieldConfig, FormValues, ServiceConfig } from '../form-model/types.ts';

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
  /** Whether a person sees it, for which all that surrounds it must show as well. */
  isShown(answers: FormValues): boolean;
}

type Around = Omit<FieldInForm, 'field'>;

const withInner = (fields: FieldConfig[], { where, isShown, ...around }: Around): FieldInForm[] =>
  fields.flatMap((field) => {
    const { hidden } = field;
    const found = {
      field,
      where: `${where} / ${field.id}`,
      ...around,
      isShown: (answers: FormValues) =>
        isShown(answers) && !(typeof hidden === 'function' ? hidden(answers, around.entry) : hidden),
    };
    const inner = {
      where: found.where,
      entry: field.multiple ? `${pathIn(around.entry, field.id)}.0` : around.entry,
      siblings: field.fields ?? [],
      schemas: schemasIn(around.schemas[field.id]),
      isShown: found.isShown,
    };
    return [found, ...withInner(inner.siblings, inner)];
  });

/** All fields of a service that a step can show, those of lists included. */
export function fieldsInForm({ formConfig, validationSchema }: ServiceConfig): FieldInForm[] {
  const stepsOf = (id: string) => formConfig.steps.filter((step) => step.subforms.includes(id));
  const subforms = formConfig.subforms.filter(({ id }) => stepsOf(id).length > 0);
  const around = { siblings: subforms.flatMap(({ fields }) => fields), schemas: schemasIn(validationSchema) };
  return subforms.flatMap(({ id, fields, hidden }) => {
    const isShown = (answers: FormValues) => stepsOf(id).some((step) => !step.hidden?.(answers)) && !hidden?.(answers);
    return withInner(fields, { where: id, isShown, ...around });
  });
}
