import { valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import type { FormSession } from './form-session.ts';
import type { Places } from './places.ts';
import { isAnswered } from './shown-form.ts';
import { saysTheSame } from './typed.ts';

interface Deed {
  path: string;
  act(): void;
  /** What was chosen. */
  answer?: unknown;
  /** What stood in its place when it was done. */
  stood: unknown;
  /** What its choices, or the record that it brought, were looked up by. */
  askedBy: string;
  /** The answers before it, without what was taken back. */
  before: FormValues;
  isTakenBack?: boolean;
  isOfOther?: boolean;
}

const lengthOf = (list: unknown) => (Array.isArray(list) ? list.length : 0);

/** What somebody did in an open application, one after the other: people notice a wrong tap some questions later. */
export class Deeds {
  readonly #all: Deed[] = [];
  /** The answers after the last of them. */
  #left?: FormValues;
  readonly #session: FormSession;
  readonly #places: () => Places;

  constructor(session: FormSession, places: () => Places) {
    this.#session = session;
    this.#places = places;
  }

  /** Does something that can be done again. */
  do(path: string, act: () => void, answer?: unknown): void {
    const { values: before } = this.#session;
    const askedBy = this.#places().askedBy(path);
    act();
    if (this.#session.values !== before)
      this.#all.push({ path, act, answer, stood: valueAt(before, path), askedBy, before });
    this.#left = this.#session.values;
  }

  /** The same for a text: some pages tell it key by key. */
  type(path: string, act: () => void): void {
    const last = this.#all.at(-1);
    if (last?.path === path && this.#left === this.#session.values) {
      act();
      last.act = act;
      this.#left = this.#session.values;
    } else this.do(path, act);
  }

  /** From now on the paths of this list lead to other entries: there, nobody goes back to what was chosen before. */
  renumber(list: string): void {
    for (const deed of this.#all) if (deed.path.startsWith(`${list}.`)) deed.isOfOther = true;
  }

  /**
   * Whoever returns to a choice goes on as if they had never left it: with the answers of that time, and with what was
   * done since.
   */
  goBackTo(path: string, says: (answer: unknown) => boolean): void {
    const session = this.#session;
    const isOwn = (deed: Deed) => deed.path === path && !deed.isOfOther;
    const at = this.#all.findLastIndex(
      (deed) => isOwn(deed) && (says(deed.answer) || says(valueAt(deed.before, path))),
    );
    if (at < 0) return;
    const left = session.values;
    session.values = this.#all[at]!.before;
    const skipped: string[] = [];
    for (const deed of this.#all.slice(at)) {
      deed.before = session.values;
      if (isOwn(deed)) {
        deed.isTakenBack = deed !== this.#all[at] || !says(deed.answer);
        deed.stood = valueAt(session.values, path);
      }
      // The entries of a list that was begun anew are others.
      if (deed.isTakenBack || skipped.some((list) => deed.path.startsWith(list))) continue;
      if (this.#isRepeatable(deed)) deed.act();
      else skipped.push(`${deed.path}.`);
    }
    for (const at of session.errors.keys())
      if (valueAt(left, at) !== valueAt(session.values, at)) session.errors.delete(at);
  }

  /** What a wrong choice had emptied is back, and isn't replaced by what was given instead. */
  #isRepeatable({ path, stood, askedBy }: Deed): boolean {
    const { config, disabled } = this.#session.field(path) ?? {};
    if (!config || disabled || askedBy !== this.#places().askedBy(path)) return false;
    const stands = valueAt(this.#session.values, path);
    if (config.type === 'object') return lengthOf(stood) === lengthOf(stands);
    return !isAnswered(stands) || saysTheSame(config, stood, stands);
  }
}
