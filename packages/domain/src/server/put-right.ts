import { pathIn, valueAt, withValue } from '../form-model/paths.ts';
import { type EntryPath, type FormValues, type ServiceConfig, WITHOUT_ANSWER } from '../form-model/types.ts';
import type { FormSession } from '../form-session/form-session.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsIn, isAnswered, isQuestion, type ShownField } from '../form-session/shown-form.ts';
import { isSame, type Told } from './told.ts';

/**
 * Puts right what nobody types: it is what is told, or what the form begins with. Gives back what was sent in the place
 * of something that can't be looked up.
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
    if (truths.length === 0 && isAnswered(sent)) {
      const failure = told.failures.get(session.placeToMend(path)?.field.path ?? '');
      if (failure) lost.push(failure);
    }
    values = withValue(values, path, truth);
  }

  /** Whether an answer is told as a whole, and nobody gives any part of it. */
  function isTold({ path, config, disabled, entries }: ShownField) {
    if (config.type !== 'object') return disabled || WITHOUT_ANSWER.includes(config.type);
    if (!disabled && !config.disableMultipleAppendAndDelete) return false;
    const list = told.at(path).at(-1) as FormValues[] | undefined;
    // Nobody adds or removes an entry, but there can be something to answer or to look up in it.
    return entries.length !== (list?.length ?? 0) || entries.flat().every((field) => field.disabled);
  }

  /** What somebody gives while it shows: a hidden answer doesn't count, and may be asked for again. */
  const given = new Set(
    fieldsIn(formConfig)
      .filter((field) => field.hidden !== true && isQuestion(field, answers))
      .map(({ id }) => id),
  );

  function visit(fields: ShownField[], record: FormValues, entry?: EntryPath) {
    const shown = new Map(fields.map((field) => [field.config.id, field]));
    for (const id of new Set([...Object.keys(record), ...shown.keys()])) {
      const path = pathIn(entry, id);
      const field = shown.get(id);
      if (!field || isTold(field)) settle(path);
      else field.entries.forEach((inner, at) => void visit(inner, (record[id] as FormValues[])[at]!, `${path}.${at}`));
    }
  }
  // First what doesn't show: other answers copy from it, and a forged note of a button would let others count.
  const buttons = fieldsIn(formConfig).filter(({ type }) => type === 'action');
  const hidden = [...buttons.map(({ id }) => id), ...Object.keys(told.accepted)].filter((id) => !given.has(id));
  const missed = told.ids.filter((id) => !given.has(id) || values[id] === undefined);
  for (const id of new Set([...hidden, ...missed])) if (!session.field(id)) settle(id);
  if (session.values === values)
    visit(
      steps.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields)),
      answers,
    );
  session.values = values;
  return lost;
}
