import { pathIn, valueAt, withValue } from '../form-model/paths.ts';
import {
  type EntryPath,
  type FieldConfig,
  type FormValues,
  type ServiceConfig,
  WITHOUT_ANSWER,
} from '../form-model/types.ts';
import type { FormSession } from '../form-session/form-session.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsIn, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import type { Told } from './told.ts';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Puts right what nobody types: it is what is told, or what the form begins with. Gives back what was sent in the place of
 * something that can't be looked up.
 */
export function putRight(session: FormSession, { formConfig, defaultValues }: ServiceConfig, told: Told): Issue[] {
  const lost: Issue[] = [];
  const { steps, answers } = session;
  let { values } = session;

  function settle(path: string) {
    const sent = valueAt(values, path);
    const truths = told.at(path);
    if (truths.some((truth) => isSame(truth, sent))) return;
    const truth = truths.length > 0 ? truths.at(-1) : valueAt(defaultValues, path);
    if (isSame(truth, sent)) return;
    const failure = told.failures.get(session.placeToMend(path)?.field.path ?? '');
    if (failure && truths.length === 0 && isAnswered(sent)) lost.push(failure);
    values = withValue(values, path, truth);
  }

  /** Whether an answer is told as a whole, and nobody gives any part of it. */
  function isTold({ path, config, disabled, entries }: ShownField) {
    if (config.type !== 'object') return disabled || WITHOUT_ANSWER.includes(config.type);
    const list = told.at(path).at(-1) as FormValues[] | undefined;
    // Entries that come and go with other answers are as many as these tell.
    return config.disableMultipleAppendAndDelete
      ? entries.length !== (list?.length ?? 0)
      : disabled && list !== undefined;
  }

  /** Whether somebody gives a hidden answer while it shows: it doesn't count, and may be asked for again. */
  const isGiven = ({ type, hidden, disabled }: FieldConfig) =>
    !WITHOUT_ANSWER.includes(type) &&
    hidden !== true &&
    !(typeof disabled === 'function' ? disabled(answers) : disabled);
  const given = new Set(
    fieldsIn(formConfig)
      .filter(isGiven)
      .map(({ id }) => id),
  );

  function visit(fields: ShownField[], record: FormValues, entry?: EntryPath) {
    const shown = new Map(fields.map((field) => [field.config.id, field]));
    const hidden = entry === undefined ? told.ids.filter((id) => !given.has(id)) : [];
    for (const id of new Set([...Object.keys(record), ...shown.keys(), ...hidden])) {
      const path = pathIn(entry, id);
      const field = shown.get(id);
      if (!field || isTold(field)) settle(path);
      else
        for (const [at, inner] of field.entries.entries())
          visit(inner, (record[id] as FormValues[])[at]!, `${path}.${at}`);
    }
  }
  visit(
    steps.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields)),
    answers,
  );
  session.values = values;
  return lost;
}
