import type { FieldConfig, FormValues, ServiceConfig } from '../form-model/types.ts';
import { fieldsOf, showForm } from './shown-form.ts';

/** What was sent lacks the defaults that were hidden. A locked field could not do without its own. */
export function withHiddenDefaults({ formConfig, defaultValues = {} }: ServiceConfig, stored: FormValues): FormValues {
  const shown = new Set(fieldsOf(showForm(formConfig, stored).steps).map(({ path }) => path));
  const hidden = Object.entries(defaultValues).filter(([id]) => !shown.has(id));
  return { ...Object.fromEntries(hidden), ...stored };
}

/** A registered record has both addresses. Whoever has moved since would overwrite the one that a ticked box copies to. */
export function withoutCopies({ formConfig }: ServiceConfig, registered: FormValues): FormValues {
  const fields = formConfig.subforms.flatMap((subform) => subform.fields);
  const isBox = ({ type, onChange, hidden }: FieldConfig) => type === 'checkbox' && onChange && hidden !== true;
  const boxes = new Set(fields.filter(isBox).map(({ id }) => id));
  return Object.fromEntries(Object.entries(registered).filter(([id]) => !boxes.has(id)));
}
