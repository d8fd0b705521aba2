import { partsOf, valueAt } from '../form-model/paths.ts';
import type { FormOperations, FormValues } from '../form-model/types.ts';
import type { Issue } from '../form-session/issues.ts';

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const written = (id: string, answer: unknown) => JSON.stringify([id, answer]);

interface Registered {
  record: FormValues;
  /** What has fetched it now. What was accepted before has none. */
  button?: string;
}

/** What e-KYCs, registers and other answers say of an application's answers, whatever a browser has sent. */
export class Told {
  readonly #answers = new Map<string, unknown[]>();
  /** By path, the answers that tell it or clear it. */
  readonly #sources = new Map<string, Set<string>>();
  readonly #copied = new Set<string>();
  readonly #registered: Registered[] = [];
  readonly #brought = new Set<string>();
  /** What is wrong with the number of a look-up that has failed, by this number and by the button beside it. */
  readonly failures = new Map<string, Issue>();
  readonly #values: FormValues;
  readonly accepted: FormValues;

  /** About these answers, of which some may have been accepted before. */
  constructor(values: FormValues, accepted: FormValues = {}) {
    this.#values = values;
    this.accepted = accepted;
    this.register(accepted);
  }

  /** All that is told at a path, also by a list that was told as a whole. */
  at(path: string): unknown[] {
    const records = this.#registered.flatMap((each) => (this.#stands(each, path) ? [valueAt(each.record, path)] : []));
    return [...records.filter((answer) => answer !== undefined), ...this.#toldAt(path)];
  }

  #toldAt(path: string): unknown[] {
    const own = this.#answers.get(path) ?? [];
    const [around, key] = partsOf(path);
    if (!around) return own;
    const inLists = this.#toldAt(around).map((answers) => valueAt(answers, key));
    return [...inLists.filter((answer) => answer !== undefined), ...own];
  }

  /** A record tells an answer as long as those that it follows from are as the record has them. */
  #stands({ record, button }: Registered, path: string): boolean {
    if (this.#copied.has(path)) return false;
    const isChanged = (source: string) => {
      const known = valueAt(record, source);
      // What is asked only here has fetched the record, and doesn't speak against it.
      const isOfRecord = !button || (source !== button && known !== undefined);
      return isOfRecord && !isSame(known, valueAt(this.#values, source));
    };
    for (let at: string | undefined = path; at; [at] = partsOf(at)) {
      if ([...(this.#sources.get(at) ?? [])].some(isChanged)) return false;
    }
    return true;
  }

  /** The answers outside of lists that are told now. */
  get ids(): string[] {
    const fetched = this.#registered.flatMap(({ record, button }) => (button ? Object.keys(record) : []));
    return [...fetched, ...this.#answers.keys()].filter((path) => !path.includes('.') && this.at(path).length > 0);
  }

  /** Whether a registered record holds this answer. It may have come to stand in another entry since. */
  hasBrought(id: string, answer: unknown): boolean {
    return this.#brought.has(written(id, answer));
  }

  tell(path: string, answer: unknown): void {
    this.#answers.set(path, [...(this.#answers.get(path) ?? []), answer]);
  }

  /** A ticked box copies answers over whatever was told there, also empty ones. */
  copy(path: string, answer: unknown): void {
    this.#copied.add(path);
    this.#answers.set(path, [answer]);
  }

  /** Notes what a registered record holds. */
  register(record: FormValues, button?: string): void {
    this.#registered.push({ record, button });
    const bring = (answers: FormValues) => {
      for (const [id, answer] of Object.entries(answers)) {
        this.#brought.add(written(id, answer));
        if (Array.isArray(answer)) for (const entry of answer) bring(Object(entry));
      }
    };
    bring(record);
  }

  /** For a callback of the field at `source`, which tells something about the answers and changes none. */
  operations(source: string, answers: FormValues, more?: Partial<FormOperations>): FormOperations {
    const { setField = this.tell.bind(this), ...others } = more ?? {};
    const note = (path: string) => this.#sources.set(path, (this.#sources.get(path) ?? new Set()).add(source));
    return {
      getData: () => answers,
      getField: (path) => valueAt(answers, path),
      setField(path, answer) {
        note(path);
        setField(path, answer);
      },
      setFields() {},
      resetFields: (paths) => {
        for (const path of paths) note(path);
      },
      resetSubform() {},
      setError() {},
      ...others,
    };
  }
}
