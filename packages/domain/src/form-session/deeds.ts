import { partsOf, valueAt, withValue } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { keyOf } from './meaning.ts';

/** Answers by their paths. */
type Answers = Map<string, unknown>;

interface Deed {
  path: string;
  /** The answers that led to it: its choices, or the record that it brought, were looked up by them. */
  from: string[];
  /** What stood wherever it has written or cleared something. */
  stood: Answers;
}

/** Whether a path, or an entry or a list around it, is among these. */
function isIn(answers: { has(path: string): boolean }, path: string): boolean {
  const [entry] = partsOf(path);
  return answers.has(path) || (entry !== undefined && isIn(answers, entry));
}

/** From the last one on: lists that were written later hold what was written in their entries before. */
const withAnswers = (values: FormValues, answers: Answers): FormValues =>
  [...answers].reduceRight(
    (all, [path, answer]) => (valueAt(all, path) === answer ? all : withValue(all, path, answer)),
    values,
  );

/**
 * What somebody did in an open application: people notice a wrong tap some questions later. What hangs on an answer is
 * what its handler writes or clears, also where nothing stands yet: that goes and comes with it.
 */
export class Deeds {
  #all: Deed[] = [];
  #stood: Answers = new Map();
  /** What was given with answers that were taken back. */
  readonly #given = new Map<string, Answers>();

  /** To be called before anything is written or cleared. An entry that isn't there yet goes as a whole. */
  note(path: string, values: FormValues): void {
    const [entry] = partsOf(path);
    if (entry !== undefined && valueAt(values, entry) === undefined) this.note(entry, values);
    else if (!this.#stood.has(path)) this.#stood.set(path, valueAt(values, path));
  }

  do(path: string, from: string[], act: () => void): void {
    this.#stood = new Map();
    act();
    this.#all.push({ path, from, stood: this.#stood });
    this.#forget(path, this.#stood);
  }

  /**
   * The answers of somebody who returns to one that they left, as if they had never left it: what hangs on it is as it
   * was, and everything else stays. Nothing if they didn't leave it, or if something else has written there since.
   */
  backTo(
    path: string,
    says: (answer: unknown) => boolean,
    values: FormValues,
    fieldsWith: (values: FormValues) => Map<string, { disabled: boolean }>,
  ): FormValues | undefined {
    const at = this.#all.findLastIndex(
      (deed) => isIn(deed.stood, path) && (deed.path !== path || says(deed.stood.get(path))),
    );
    if (this.#all[at]?.path !== path) return undefined;
    const before = fieldsWith(values);
    const after = fieldsWith(withAnswers(values, this.#without(at).back));
    const isOpen = (fields: typeof before, field: string) => fields.get(field)?.disabled === false;
    // What is asked no longer has written nothing.
    const { back, others } = this.#without(at, (field) => isOpen(before, field) && !isOpen(after, field));
    this.#all = others;
    this.#given.set(
      keyOf(path, valueAt(values, path)),
      new Map([...back.keys()].map((each) => [each, valueAt(values, each)])),
    );
    return withAnswers(values, back);
  }

  /** The answers with what was given with this one before it was taken back. */
  withGiven(path: string, answer: unknown, values: FormValues): FormValues {
    const given = this.#given.get(keyOf(path, answer)) ?? new Map();
    for (const each of given.keys()) this.note(each, values);
    return withAnswers(values, given);
  }

  /** What stood before a deed, wherever something hangs on it; and the other deeds, as if without it. */
  #without(at: number, isGone = (_field: string) => false) {
    const { path } = this.#all[at]!;
    const hanging = new Set<string>();
    const back: Answers = new Map();
    const others = this.#all.slice(0, at);
    for (const deed of this.#all.slice(at)) {
      const hangs =
        deed.path === path || isGone(deed.path) || [deed.path, ...deed.from].some((each) => isIn(hanging, each));
      if (hangs) {
        for (const [each, answer] of deed.stood) {
          hanging.add(each);
          if (!isIn(back, each)) back.set(each, answer);
        }
        continue;
      }
      const stood = new Map([...deed.stood].map(([each, answer]) => [each, back.has(each) ? back.get(each) : answer]));
      for (const each of back.keys()) if (isIn(stood, each)) back.delete(each);
      others.push({ ...deed, stood });
    }
    return { back, others };
  }

  /** What was given with an answer that was taken back doesn't return where something else has written since. */
  #forget(path: string, written: Answers) {
    for (const given of this.#given.values()) {
      if (isIn(given, path)) continue;
      for (const each of given.keys()) if (isIn(written, each)) given.delete(each);
    }
  }
}
