import type { ApiClient } from '../contract/index.ts';
import { valueAt } from '../form-model/paths.ts';
import type { FormValues, Option, OptionKeys } from '../form-model/types.ts';
import { parentsOf } from './fetched-choices.ts';
import type { ShownField } from './shown-form.ts';

/** The value of a choice; other answers have none. */
export const codeOf = (answer: unknown) => (answer as Partial<Option> | null | undefined)?.value;

/** What was chosen among choices that follow from other answers, and isn't offered any more. */
export function withdrawnFrom({ config: { options }, entry, value, disabled }: ShownField, answers: FormValues) {
  if (disabled || typeof options !== 'function') return [];
  const offered = options(answers, entry).map(codeOf);
  return ([value ?? []].flat() as Option[]).filter((chosen) => !offered.includes(codeOf(chosen)));
}

/** What the form itself offers; nothing if a server must be asked. */
export function ownChoices({ config: { options, query }, entry }: ShownField, answers: FormValues) {
  if (typeof options === 'function') return options(answers, entry);
  if (Array.isArray(options)) return options;
  return query ? undefined : [];
}

/** What a field offers. */
export async function choicesOf(field: ShownField, answers: FormValues, api: ApiClient): Promise<Option[]> {
  const own = ownChoices(field, answers);
  if (own) return own;
  const { config, entry } = field;
  const { labelKey, valueKey } = config.options as OptionKeys;
  const given = Object.fromEntries(parentsOf(config, entry).map((path) => [path, valueAt(answers, path)]));
  if (config.query!.enabled?.(given, entry) === false) return [];
  const records = await config.query!.getOptions(given, api, entry);
  return records.map((record) => ({ value: String(record[valueKey]), label: { en: String(record[labelKey]) } }));
}
