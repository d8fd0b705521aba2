import type { FormValues } from '../form-model/types.ts';
import { codeOf } from './choices.ts';
import { isAnswered } from './shown-form.ts';
import { dayOf } from './typed.ts';

/** A day can be written in several ways, and boxes are ticked in any order. */
function written(choice: unknown): string {
  const chosen = isAnswered(choice) ? [choice].flat() : [];
  return JSON.stringify(chosen.map((each) => codeOf(each) ?? (dayOf(each) || each)).sort());
}

/** All answers as they were with each choice that was just tried in one place: whoever goes back to it loses none. */
export class TriedChoices {
  #path?: string;
  #left?: FormValues;
  readonly #answers = new Map<string, FormValues>();

  /** Notes the answers with the former choice. Gives back those with the new one, if nothing else has changed since. */
  leave(path: string, values: FormValues, former: unknown, choice: unknown): FormValues | undefined {
    if (path !== this.#path || values !== this.#left) this.#answers.clear();
    this.#path = path;
    this.#answers.set(written(former), values);
    return written(choice) === written(former) ? undefined : this.#answers.get(written(choice));
  }

  /** Notes the answers after the change. */
  arrive(values: FormValues): void {
    this.#left = values;
  }
}
