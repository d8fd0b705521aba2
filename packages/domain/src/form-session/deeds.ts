import { partsOf, valueAt, withValue } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { keyOf } from './meaning.ts';

/** Answers by their paths. */
type Answers = Map<string, unknown>;

type Paths = Pick<Set<string>, 'has'>;

interface Deed {
  path: string;
  /** The answers that led to it: its choices, or the record that it brought, were looked up by them. */
  from: string[];
  /** What stood wherever it has written or cleared something. */
  stood: Answers;
}

type FieldsWith = (values: FormValues) => Map<string, { disabled: boolean }>;

/** Whether a path, or an entry or a list around it, is among these. */
function isIn(answers: Paths, path: string): boolean {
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
  /** What was given with answers that were taken back, and what can be gone back to once they stand again. */
  readonly #given = new Map<string, { answers: Answers; deeds: Deed[] }>();

  /** To be called before anything is written or cleared. An entry that isn't there yet goes as a whole. */
  note(path: string, values: FormValues): void {
    const [entry] = partsOf(path);
    if (entry !== undefined && valueAt(values, entry) === undefined) this.note(entry, values);
    else if (!this.#stood.has(path)) this.#stood.set(path, valueAt(values, path));
  }

  do(path: string, from: string[], act: () => void): void {
    this.#stood = new Map();
    this.#all.push({ path, from, stood: this.#stood });
    act();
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
    fieldsWith: FieldsWith,
  ): FormValues | undefined {
    const writing = this.#all.flatMap((deed, at) => (isIn(deed.stood, path) ? { deed, at } : []));
    const left = writing.findLastIndex(({ deed }) => deed.path !== path || says(deed.stood.get(path)));
    if (writing[left]?.deed.path !== path) return undefined;
    // Step by step: each answer on the way keeps what was given with it.
    return writing.slice(left).reduceRight((former, { at }) => this.#takeBack(at, former, fieldsWith), values);
  }

  #takeBack(at: number, values: FormValues, fieldsWith: FieldsWith): FormValues {
    const { path } = this.#all[at]!;
    const before = fieldsWith(values);
    const after = fieldsWith(withAnswers(values, this.#without(at).back));
    const isOpen = (fields: typeof before, field: string) => fields.get(field)?.disabled === false;
    // What is asked no longer has written nothing.
    const isGone = (field: string) => isOpen(before, field) && !isOpen(after, field);
    const { back, others, hanging, written } = this.#without(at, isGone);
    this.#all = others;
    this.#forget(path, written);
    this.#given.set(keyOf(path, valueAt(values, path)), {
      answers: new Map([...back.keys()].map((each) => [each, valueAt(values, each)])),
      deeds: hanging.slice(1),
    });
    return withAnswers(values, back);
  }

  /** The answers with what was given with this one before it was taken back. */
  withGiven(path: string, answer: unknown, values: FormValues): FormValues {
    const key = keyOf(path, answer);
    const given = this.#given.get(key);
    if (!given) return values;
    this.#given.delete(key);
    this.#all.push(...given.deeds);
    for (const each of given.answers.keys()) this.note(each, values);
    return withAnswers(values, given.answers);
  }

  /** What stood before a deed, wherever something hangs on it; and the other deeds, as if without it. */
  #without(at: number, isGone = (_field: string) => false) {
    const { path } = this.#all[at]!;
    const written = new Set<string>();
    const hanging: Deed[] = [];
    const back: Answers = new Map();
    const others = this.#all.slice(0, at);
    for (const deed of this.#all.slice(at)) {
      const hangs =
        deed.path === path || isGone(deed.path) || [deed.path, ...deed.from].some((each) => isIn(written, each));
      if (hangs) {
        hanging.push(deed);
        for (const [each, answer] of deed.stood) {
          written.add(each);
          if (!isIn(back, each)) back.set(each, answer);
        }
        continue;
      }
      const stood = new Map([...deed.stood].map(([each, answer]) => [each, back.has(each) ? back.get(each) : answer]));
      for (const each of back.keys()) if (isIn(stood, each)) back.delete(each);
      others.push({ ...deed, stood });
    }
    return { back, others, hanging, written };
  }

  /** What was given with an answer that was taken back doesn't return where something else has written since. */
  #forget(path: string, written: Paths) {
    for (const { answers, deeds } of this.#given.values()) {
      if (isIn(answers, path)) continue;
      for (const stood of [answers, ...deeds.map((deed) => deed.stood)])
        for (const each of stood.keys()) if (isIn(written, each)) stood.delete(each);
    }
  }
}
