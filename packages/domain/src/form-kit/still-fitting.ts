import { valueAt, withValue } from '../form-model/paths.ts';
import type { FormOperations, FormValues, ServiceConfig } from '../form-model/types.ts';
import { choice, isSame } from './scope.ts';

export const isEmpty = (answer: unknown) =>
  answer === undefined || answer === null || answer === '' || (Array.isArray(answer) && answer.length === 0);

/** A choice is its value: databases may order the rest of it in another way. */
const isSameAnswer = (one: unknown, other: unknown) => isSame(choice(one) ?? one, choice(other) ?? other);

/** Answers that no renderer shows. A reset needs nothing here: every form clears by itself what a reset leaves. */
function unseen(answers: FormValues): FormOperations {
  return {
    getData: () => answers,
    getField: (path) => valueAt(answers, path),
    setField(path, value) {
      answers = withValue(answers, path, value);
    },
    setFields(values) {
      answers = values;
    },
    resetFields() {},
    resetSubform() {},
    setError() {},
  };
}

/**
 * What a registered record can bring back into answers that have been emptied since. Others have been changed: what each
 * of them would clear in the registered application, such as the district of another State, does not fit any more. An
 * unticked box is no empty answer.
 */
export function stillFitting(record: FormValues, now: FormValues, { formConfig }: ServiceConfig): FormValues {
  const operations = unseen(record);
  for (const { id, onChange } of formConfig.subforms.flatMap(({ fields }) => fields)) {
    if (!(id in record) || isEmpty(now[id]) || isSameAnswer(now[id], operations.getField(id))) continue;
    operations.setField(id, now[id]);
    onChange?.(operations);
  }
  const fits = ([id, told]: [string, unknown]) =>
    isEmpty(now[id]) && typeof told !== 'boolean' && isSame(told, operations.getField(id));
  return Object.fromEntries(Object.entries(record).filter(fits));
}
