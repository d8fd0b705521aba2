import type { FormConfig, FormValues, ServiceConfig, SubformConfig } from './types.ts';

export const createFormConfig = (
  validationSchema: ServiceConfig['validationSchema'],
  formConfig: FormConfig,
  defaultValues?: FormValues,
): ServiceConfig => ({ validationSchema, formConfig, ...(defaultValues && { defaultValues }) });

/** Ties a subform to its form's schema in the source; the subform itself stays as it is. */
export const createSubformConfig = (_validationSchema: unknown, subform: SubformConfig): SubformConfig => subform;

/**
 * The form in which a registered record is corrected: of the fields that stand directly in a subform, only the given
 * ones are shown, and all of those can be changed. The schema still demands the whole record: renderers leave out what
 * it says about the others.
 */
export function createFormUpdationConfig(
  { formConfig, ...service }: ServiceConfig,
  editableIds: string[],
): ServiceConfig & Pick<FormConfig, 'subforms'> {
  const editable = new Set(editableIds);
  const subforms = formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => {
      const closed = !editable.has(field.id);
      return { ...field, disabled: closed, hidden: closed };
    }),
  }));
  return { ...service, subforms: formConfig.subforms, formConfig: { ...formConfig, subforms } };
}
