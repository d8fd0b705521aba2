import { partsOf, valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { parentsOf } from './fetched-choices.ts';
import { isSame } from './meaning.ts';
import { isAnswered, type ShownField } from './shown-form.ts';

/** What went with an answer that somebody has left. */
interface Gone {
  /** All answers as they were while it stood. */
  before: FormValues;
  /** What has taken its place. */
  after: unknown;
  at: number;
}

/** What somebody has told last at a place. */
interface Told {
  answer: unknown;
  at: number;
  /** What the choice was offered by: it says nothing of others. */
  among: [path: string, answer: unknown][];
}

/** Each letter of a text that writes elsewhere leaves one, and nobody goes back further. */
const MOST = 20;

/** A register's empty text is an answer, too: without it nobody could go on. */
export const hasStood = (answer: unknown) => isAnswered(answer) || answer === '' || answer === 0;

const isWithin = (path: string, place: string) => `${path}.`.startsWith(`${place}.`);

/** An untouched box is as good as an unticked one. */
const saysTheSame = (path: string, then: FormValues, now: FormValues) =>
  isSame(valueAt(then, path) || undefined, valueAt(now, path) || undefined);

/**
 * What went with an answer comes back with that answer, unless something else was told there since: people notice a
 * wrong tap some questions later.
 */
export class Memory {
  /** By place, the latest last. */
  readonly #gone = new Map<string, Gone[]>();
  /** Which answers have written or cleared something at a place, and when they did so last. */
  readonly #writers = new Map<string, Map<string, number>>();
  readonly #told = new Map<string, Told>();
  #now = 0;
  #by: string[] = [];
  #touched = new Set<string>();

  /** To be called before somebody's answer is written. */
  tell({ path, config, entry }: ShownField, answer: unknown, values: FormValues): void {
    const among = parentsOf(config, entry).map((parent): [string, unknown] => [parent, valueAt(values, parent)]);
    this.#told.set(path, { answer, at: ++this.#now, among });
    this.follow(path);
  }

  /** To be called before something else writes, such as a look-up, with the answers that led to it. */
  follow(...answers: string[]): void {
    this.#by = answers;
    this.#touched = new Set();
  }

  /** To be called wherever something is written or cleared, also where nothing stands. */
  note(place: string, by = this.#by): void {
    this.#touched.add(place);
    const writers = this.#writers.get(place) ?? new Map<string, number>();
    for (const path of by) if (!isWithin(path, place)) writers.set(path, this.#now);
    this.#writers.set(place, writers);
  }

  /** The paths from this entry on lead to others now. */
  replace(entry: string, other: unknown): void {
    for (const all of [this.#gone, this.#writers, this.#told])
      for (const path of all.keys()) if (isWithin(path, entry)) all.delete(path);
    for (const [place, writers] of this.#writers)
      if ([...writers.keys()].some((path) => isWithin(path, entry))) this.#gone.delete(place);
    this.#told.set(entry, { answer: other, at: ++this.#now, among: [] });
  }

  /** To be called when somebody has left the answer that they had given before. */
  leave(path: string, before: FormValues, after: FormValues): void {
    // An emptied question belongs to the answers beside which it was answered, and so does all below it.
    const emptied = isAnswered(valueAt(before, path)) ? [] : (this.#gone.get(path) ?? []);
    const moments = emptied.length > 0 ? emptied : [{ before, at: this.#now }];
    for (const place of this.#touched) {
      const answer = valueAt(before, place);
      if (place === path || !hasStood(answer)) continue;
      for (const { before: then, at } of moments) {
        if (!isSame(valueAt(then, place), answer)) continue;
        const others = (this.#gone.get(place) ?? []).filter((gone) => !saysTheSame(path, gone.before, then));
        this.#gone.set(place, [...others.slice(1 - MOST), { before: then, after: valueAt(after, place), at }]);
      }
    }
  }

  /** What can stand again wherever an answer has written, by what the form holds when each is asked for. */
  *backWith(path: string, form: { values: FormValues }): Generator<[place: string, answer: unknown]> {
    for (const [place, all] of this.#gone) {
      const writers = this.#writers.get(place)!;
      if (!writers.has(path)) continue;
      const { values } = form;
      const [entry] = partsOf(place);
      if (entry !== undefined && valueAt(values, entry) === undefined) continue;
      // Whatever else has written there since must say what it said then.
      const gone = all.findLast(({ before, at }) =>
        [...writers].every(([writer, wrote]) => wrote < at || saysTheSame(writer, before, values)),
      );
      const stands = valueAt(values, place);
      if (!gone || (isAnswered(stands) && !isSame(stands, gone.after)) || this.#isOverruled(place, gone)) continue;
      yield [place, valueAt(gone.before, place)];
    }
  }

  #isOverruled(place: string, { before, at }: Gone) {
    const isAbout = (path: string) => isWithin(path, place) || isWithin(place, path);
    const stood = ([path, answer]: [path: string, answer: unknown]) => isSame(valueAt(before, path), answer);
    return [...this.#told].some(
      ([path, told]) => told.at > at && isAbout(path) && !stood([path, told.answer]) && told.among.every(stood),
    );
  }
}
