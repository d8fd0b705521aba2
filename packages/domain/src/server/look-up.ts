import type { ApiClient } from '../contract/index.ts';
import { valueAt } from '../form-model/paths.ts';
import type { EntryPath, FormValues } from '../form-model/types.ts';
import type { ShownField } from '../form-session/shown-form.ts';

/** The same answers, with no other entry beside this one: a button can look up its whole list. */
export function alone(answers: FormValues, entry: EntryPath | undefined): FormValues {
  if (entry === undefined) return answers;
  const [list = '', index = '', ...inner] = entry.split('.');
  const entries: FormValues[] = [];
  const own = valueAt(answers, `${list}.${index}`) as FormValues;
  entries[Number(index)] = inner.length > 0 ? alone(own, inner.join('.')) : own;
  return { ...answers, [list]: entries };
}

/** What came of a question to a list or a register. */
export const outcomeOf = <Result>(asked: Promise<Result>) =>
  asked.then(
    (result) => ({ result }),
    ({ message }: Error) => ({ message }),
  );

/** Presses these buttons, all at once. */
export const lookUp = (buttons: ShownField[], answers: FormValues, api: ApiClient) =>
  Promise.all(buttons.map(({ config, entry }) => outcomeOf(config.queryFn!(alone(answers, entry), api, entry))));
