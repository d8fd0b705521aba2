import { valueAt } from '../form-model/paths.ts';
import type { EntryPath, FormValues } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';

/** The answers that a condition or a rule sees: `here` is the whole form or the list entry that it stands in. */
export interface Scope {
  form: FormValues;
  here: FormValues;
  entry?: EntryPath;
}

/** Handlers may write into an entry that does not exist yet, so lists can hold empty slots: they read as {}. */
export const scopeAt = (form: FormValues, entry?: EntryPath): Scope => ({
  form,
  here: entry === undefined ? form : ((valueAt(form, entry) ?? {}) as FormValues),
  entry,
});

/** The value of a chosen option. Somebody may have sent anything in its place. */
export function choice(answer: unknown): string | undefined {
  const value: unknown = (answer as Option | null | undefined)?.value;
  // Tables are asked by it, and all of them know "constructor".
  return typeof value === 'string' && !(value in Object.prototype) ? value : undefined;
}

/** Nothing, false, 0, an empty text, or an option without a value. */
export const isMissing = (answer: unknown): boolean =>
  answer && typeof answer === 'object' && 'value' in answer ? !answer.value : !answer;
