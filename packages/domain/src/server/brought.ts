import { partsOf, valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { parentsOf } from '../form-session/fetched-choices.ts';
import { isAnswered, type ShownField } from '../form-session/shown-form.ts';
import { saidBy } from './meaning.ts';

const keyOf = (id: string, answer: unknown) => `${id} ${saidBy(answer)}`;

/** What registered or accepted applications hold: other people's uploads, and choices that nobody offers any more. */
export class Brought {
  readonly #answers = new Map<string, unknown>();

  add(record: FormValues): void {
    for (const [id, answer] of Object.entries(record)) {
      if (typeof answer === 'object') this.#answers.set(keyOf(id, answer), answer);
      if (Array.isArray(answer)) for (const entry of answer) this.add(Object(entry));
    }
  }

  /** The same answer as a record has it. It may stand in another entry by now, but a place only where the record has it. */
  find({ config, entry, value }: ShownField, answers: FormValues): unknown {
    const isElsewhere = parentsOf(config, entry).some((path) => {
      const parent = valueAt(answers, path);
      return isAnswered(parent) && !this.#answers.has(keyOf(partsOf(path)[1], parent));
    });
    return isElsewhere ? undefined : this.#answers.get(keyOf(config.id, value));
  }
}
