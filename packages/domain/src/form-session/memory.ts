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
  /** Other answers had decided it: nobody could tell it, and whatever was told since, it goes with them. */
  isLocked: boolean;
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

export const isWithin = (path: string, place: string) => `${path}.`.startsWith(`${place}.`);

/** Whether the entry of a list is still there in which a place stands. */
export function hasEntry(place: string, values: FormValues) {
  const [entry] = partsOf(place);
  return entry === undefined || valueAt(values, entry) !== undefined;
}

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
  /** The answers that have written or cleared something anywhere. */
  readonly #writing = new Set<string>();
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
    for (const path of by.filter((each) => !isWithin(each, place))) {
      writers.set(path, this.#now);
      this.#writing.add(path);
    }
    this.#writers.set(place, writers);
  }

  /** The paths from this entry on lead to others now. */
  replace(entry: string, other: unknown): void {
    this.forget(entry);
    this.#told.set(entry, { answer: other, at: ++this.#now, among: [] });
  }

  /** What was told in an entry that stood here before is nothing to a new one. */
  forget(entry: string): void {
    for (const all of [this.#gone, this.#writers, this.#told])
      for (const path of all.keys()) if (isWithin(path, entry)) all.delete(path);
    for (const [place, writers] of this.#writers)
      if ([...writers.keys()].some((path) => isWithin(path, entry))) this.#gone.delete(place);
  }

  /** To be called when somebody has left the answer that they had given before. */
  leave(path: string, before: FormValues, after: FormValues, isLocked: (place: string) => boolean): void {
    // An emptied question belongs to the answers beside which it was answered, and so does all below it.
    const emptied = isAnswered(valueAt(before, path)) ? [] : (this.#gone.get(path) ?? []);
    const moments = emptied.length > 0 ? emptied : [{ before, at: this.#now }];
    for (const place of this.#touched) {
      const answer = valueAt(before, place);
      const other = valueAt(after, place);
      if (place === path || !(hasStood(answer) || isAnswered(other) || isLocked(place))) continue;
      const writers = [...this.#writers.get(place)!.keys()];
      for (const { before: then, at } of moments) {
        if (!isSame(valueAt(then, place), answer)) continue;
        const all = this.#gone.get(place) ?? [];
        const former = all.findLast((gone) => writers.every((writer) => saysTheSame(writer, gone.before, then)));
        const gone = { before: then, after: other, at, isLocked: former?.isLocked ?? isLocked(place) };
        this.#gone.set(place, [...all.filter((each) => each !== former).slice(1 - MOST), gone]);
      }
    }
  }

  /** What can stand again wherever an answer has written, by what the form holds when each is asked for. */
  *backWith(path: string, form: { values: FormValues }): Generator<[place: string, answers: FormValues]> {
    // An answer comes back before those that hang on it.
    const rankOf = (place: string) => Number(!this.#writing.has(place));
    const written = [...this.#gone].filter(([place]) => this.#writers.get(place)!.has(path));
    for (const [place, all] of written.sort(([one], [other]) => rankOf(one) - rankOf(other))) {
      const writers = this.#writers.get(place)!;
      const { values } = form;
      if (!hasEntry(place, values)) continue;
      // Whatever else has written there since must say what it said then.
      const gone = all.findLast(({ before, at }) =>
        [...writers].every(([writer, wrote]) => (writer !== path && wrote < at) || saysTheSame(writer, before, values)),
      );
      if (!gone) continue;
      const stands = valueAt(values, place);
      if (!isAnswered(stands) && !hasStood(valueAt(gone.before, place))) continue;
      if (!gone.isLocked && this.#isTold(place, stands, gone)) continue;
      yield [place, gone.before];
    }
  }

  /** Whether something else was told there since. */
  #isTold(place: string, stands: unknown, { before, after, at }: Gone) {
    if (isAnswered(stands) && !isSame(stands, after)) return true;
    // Where nothing had stood, only what nobody has told goes again.
    if (!hasStood(valueAt(before, place))) return isSame(stands, this.#told.get(place)?.answer);
    const isAbout = (path: string) => isWithin(path, place) || isWithin(place, path);
    const stood = ([path, answer]: [path: string, answer: unknown]) => isSame(valueAt(before, path), answer);
    return [...this.#told].some(
      ([path, told]) => told.at > at && isAbout(path) && !stood([path, told.answer]) && told.among.every(stood),
    );
  }
}
