import { partsOf, valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { parentsOf } from '../form-session/fetched-choices.ts';
import { keyOf } from '../form-session/meaning.ts';
import { isAnswered, type ShownField } from '../form-session/shown-form.ts';

/** The answers of one application, or of one entry of its lists. */
type Holding = Map<string, unknown>;

function holdingsOf(record: FormValues): Holding[] {
  const answers = Object.entries(record);
  const entries = answers.flatMap(([, answer]) => (Array.isArray(answer) ? answer : []));
  return [
    new Map(answers.map(([id, answer]) => [keyOf(id, answer), answer])),
    ...entries.flatMap((entry) => holdingsOf(Object(entry))),
  ];
}

/** What registered or accepted applications hold: other people's uploads, and choices that nobody offers any more. */
export class Brought {
  readonly #accepted: FormValues;
  readonly #former: Holding[];
  readonly #records: Holding[] = [];

  constructor(accepted: FormValues = {}) {
    this.#accepted = accepted;
    this.#former = holdingsOf(accepted);
  }

  add(record: FormValues): void {
    this.#records.push(...holdingsOf(record));
  }

  /** The same answer as it was brought. It may stand in another entry by now, but a place only with those around it. */
  find({ path, config, entry, value }: ShownField, answers: FormValues): unknown {
    const key = keyOf(config.id, value);
    const around = parentsOf(config, entry).flatMap((path) => {
      const parent = valueAt(answers, path);
      return isAnswered(parent) ? keyOf(partsOf(path)[1], parent) : [];
    });
    const holdsAll = (holding: Holding) => [key, ...around].every((each) => holding.has(each));
    // Other people's papers go with the number that brought them: they must not come to stand under another one.
    const [id] = path.split('.');
    const isGone = Object.entries(this.#accepted).some(
      ([button, note]) => note !== answers[button] && Array.isArray(note) && note.includes(id),
    );
    return [...(isGone ? [] : this.#former), ...this.#records].find(holdsAll)?.get(key);
  }
}
