import type { FormValues } from '../form-model/types.ts';
import { codeOf } from './choices.ts';
import { isAnswered } from './shown-form.ts';
import { dayOf } from './typed.ts';

/** A day can be written in several ways. */
const written = (choice: unknown) =>
  JSON.stringify(isAnswered(choice) ? [choice].flat().map((each) => codeOf(each) ?? (dayOf(each) || each)) : []);

/** All answers as they were with each choice that was just tried in one place: whoever goes back to it loses none. */
export class TriedChoices {
  #path?: string;
  #left?: FormValues;
  readonly #answers = new Map<string, FormValues>();

  /** The answers as they were with this choice, if nothing else has changed since. */
  before(path: string, values: FormValues, former: unknown, choice: unknown): FormValues | undefined {
    if (path !== this.#path || values !== this.#left) this.#answers.clear();
    this.#path = path;
    this.#answers.set(written(former), values);
    return written(choice) === written(former) ? undefined : this.#answers.get(written(choice));
  }

  /** Notes what the change has left. */
  after(values: FormValues): void {
    this.#left = values;
  }
}
