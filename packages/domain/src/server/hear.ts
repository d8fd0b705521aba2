import type { ApiClient } from '../contract/index.ts';
import { pathIn, valueAt } from '../form-model/paths.ts';
import type { EntryPath, FormOperations, FormValues } from '../form-model/types.ts';
import type { FormSession } from '../form-session/form-session.ts';
import { fieldsOf, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import type { Ekyc, Known } from './known.ts';
import type { Told } from './told.ts';

/** The same answers, with no other entry beside this one: a button can look up its whole list. */
function alone(answers: FormValues, entry: EntryPath): FormValues {
  const [list = '', index = '', ...inner] = entry.split('.');
  const entries: FormValues[] = [];
  const own = valueAt(answers, `${list}.${index}`) as FormValues;
  entries[Number(index)] = inner.length > 0 ? alone(own, inner.join('.')) : own;
  return { ...answers, [list]: entries };
}

const lookUp = ({ config, entry }: ShownField, answers: FormValues, api: ApiClient) =>
  config.queryFn?.(entry === undefined ? answers : alone(answers, entry), api, entry).then(
    (found) => ({ found }),
    (failure: Error) => ({ failure }),
  );

/** What a button has found, unless the person has not pressed it: then nothing of it was sent, or need be. */
function hearFound({ path, entry, config, value }: ShownField, found: unknown, values: FormValues, told: Told) {
  const answers = new Map<string, unknown>();
  const operations = told.operations(path, values, {
    setField: (at, answer) => void answers.set(at, answer),
    // A registered record is laid over all answers, forged ones too: only what its button notes is the record's.
    setFields(all) {
      for (const id of [...(all[path] as string[]), path]) answers.set(id, all[id]);
    },
  });
  config.onQuerySuccess?.(operations, found, entry);
  if (answers.has(path)) {
    if (isAnswered(value)) told.register(Object.fromEntries(answers), path);
  } else if ([...answers.keys()].some((at) => valueAt(values, at) !== undefined)) {
    for (const [at, answer] of answers) told.tell(at, answer);
  }
}

/** Asks e-KYCs, registers and other answers again for what nobody types. */
export async function hear(session: FormSession, { api, ekycs }: Known, told: Told) {
  const { values, answers } = session;
  const open = fieldsOf(session.steps).filter(({ disabled }) => !disabled);
  const outcomes = await Promise.all(open.map((field) => lookUp(field, answers, api)));
  for (const [index, field] of open.entries()) {
    const { path, entry, config, value } = field;
    const outcome = outcomes[index];
    if (outcome && 'found' in outcome) hearFound(field, outcome.found, values, told);
    else if (outcome) {
      const setError: FormOperations['setError'] = (at, { message }) => {
        // A look-up of a whole list names its fields without an entry.
        const input = session.field(at) ? at : pathIn(entry, at);
        for (const place of [path, input]) told.failures.set(place, { path: input, message });
      };
      config.onQueryError?.(told.operations(path, values, { setError }), outcome.failure, entry);
    } else if (config.type === 'aadhaar-ekyc') {
      const ekyc = ekycs.find(({ advRef }) => advRef === (value as Ekyc | undefined)?.advRef);
      if (ekyc) config.onSuccess?.(told.operations(path, values), ekyc, entry);
    } else if (isAnswered(value)) {
      const setField = (at: string, answer: unknown) => {
        if (config.type === 'checkbox') told.copy(at, answer);
        // To forget something is no way to tell it.
        else if (answer !== undefined && answer !== null && answer !== '') told.tell(at, answer);
      };
      // A child's birth date tells the ages of all children in the list.
      const around = entry === undefined ? values : alone(values, entry);
      config.onChange?.(told.operations(path, around, { setField }), entry);
    }
  }
}
