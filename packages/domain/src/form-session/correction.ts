import { valueAt } from '../form-model/paths.ts';
import type { FormConfig, FormValues, ServiceConfig } from '../form-model/types.ts';
import { isAnswered } from './shown-form.ts';

/** What is otherwise where a registered application is corrected. */
export interface Correction {
  /** Whether it doesn't open the field at a path, or the list around it. */
  isClosed(path: string): boolean;
  /** Whether a marked answer can't be left out: it is registered and still applies, or stands in a list's new entry. */
  isOwed(path: string, answers: FormValues): boolean;
}

/** Nothing for the form of a new application. */
export function correctionOf(
  { formConfig, subforms }: ServiceConfig & Partial<Pick<FormConfig, 'subforms'>>,
  registered: FormValues,
): Correction | undefined {
  if (!subforms) return undefined;
  const fields = formConfig.subforms.flatMap((subform) => subform.fields);
  // A correction also shows what the application's own form hides, such as the village of an address in town.
  const rules = new Map(subforms.flatMap((subform) => subform.fields).map(({ id, hidden }) => [id, hidden]));
  const closed = new Set(fields.filter(({ hidden }) => hidden === true).map(({ id }) => id));
  return {
    isClosed: (path) => closed.has(path.split('.')[0]!),
    isOwed(path, answers) {
      const hidden = rules.get(path.split('.')[0]!);
      const [entry] = /^\w+\.\d+/.exec(path) ?? [];
      const isNew = entry !== undefined && !valueAt(registered, entry);
      return (isNew || isAnswered(valueAt(registered, path))) && !(typeof hidden === 'function' && hidden(answers));
    },
  };
}
