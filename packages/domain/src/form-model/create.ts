import type { FieldConfig, FormConfig, FormOperations, FormValues, ServiceConfig, SubformConfig } from './types.ts';

export const createFormConfig = (
  validationSchema: ServiceConfig['validationSchema'],
  formConfig: FormConfig,
  defaultValues?: FormValues,
): ServiceConfig => ({ validationSchema, formConfig, ...(defaultValues && { defaultValues }) });

/** Ties a subform to its form's schema in the source; the subform itself stays as it is. */
export const createSubformConfig = (_validationSchema: unknown, subform: SubformConfig): SubformConfig => subform;

type Change = (operations: FormOperations, ...rest: never[]) => void;
const CHANGES = ['onChange', 'onAction', 'onSuccess', 'onQuerySuccess'] as const;

/** The same field; whatever its callbacks write goes through `limit`. */
function limited(field: FieldConfig, limit: (operations: FormOperations) => FormOperations): FieldConfig {
  const changes = CHANGES.flatMap((name) => {
    const change = field[name] as Change | undefined;
    return change ? [[name, (...[given, ...rest]: Parameters<Change>) => change(limit(given), ...rest)]] : [];
  });
  const inner = field.fields && { fields: field.fields.map((each) => limited(each, limit)) };
  return { ...field, ...Object.fromEntries(changes), ...inner };
}

/**
 * The form in which a registered record is corrected: of the fields that stand directly in a subform, only the given
 * ones are shown, and all of those can be changed. No change of theirs reaches the others. The schema still demands the
 * whole record: renderers leave out what it says about the others.
 */
export function createFormUpdationConfig(
  { formConfig, ...service }: ServiceConfig,
  editableIds: string[],
): ServiceConfig & Pick<FormConfig, 'subforms'> {
  const editable = new Set(editableIds);
  const isOpen = (path: string) => editable.has(path.split('.')[0]!);
  const limit = (operations: FormOperations): FormOperations => {
    const resetFields = (paths: string[]) => operations.resetFields(paths.filter(isOpen));
    return {
      ...operations,
      setField(path, value) {
        if (isOpen(path)) operations.setField(path, value);
      },
      setFields(values) {
        const closed = Object.entries(operations.getData()).filter(([id]) => !isOpen(id));
        const open = Object.entries(values).filter(([id]) => isOpen(id));
        operations.setFields(Object.fromEntries([...closed, ...open]));
      },
      resetFields,
      resetSubform(id) {
        const { fields = [] } = formConfig.subforms.find((subform) => subform.id === id) ?? {};
        resetFields(fields.map((field) => field.id));
      },
    };
  };
  const subforms = formConfig.subforms.map((subform) => ({
    ...subform,
    fields: subform.fields.map((field) => {
      const closed = !isOpen(field.id);
      return { ...limited(field, limit), disabled: closed, hidden: closed };
    }),
  }));
  return { ...service, subforms: formConfig.subforms, formConfig: { ...formConfig, subforms } };
}
