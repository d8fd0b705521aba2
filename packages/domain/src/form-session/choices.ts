import type { ApiClient } from '../contract/index.ts';
import { valueAt } from '../form-model/paths.ts';
import type { FormValues, Option } from '../form-model/types.ts';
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

/** What a field offers. */
export async function choicesOf({ config, entry }: ShownField, answers: FormValues, api: ApiClient): Promise<Option[]> {
  const { options = [], query } = config;
  if (Array.isArray(options)) return options;
  if (typeof options === 'function') return options(answers, entry);

  const given = Object.fromEntries(parentsOf(config, entry).map((path) => [path, valueAt(answers, path)]));
  if (!query || query.enabled?.(given, entry) === false) return [];
  const records = await query.getOptions(given, api, entry);
  return records.map((record) => ({
    value: String(record[options.valueKey]),
    label: { en: String(record[options.labelKey]) },
  }));
}
