import { valueAt } from '../form-model/paths.ts';
import type { FieldConfig, FormOperations, FormValues } from '../form-model/types.ts';
import type { Issue } from '../form-session/issues.ts';

const written = (id: string, answer: unknown) => JSON.stringify([id, answer]);

/** What e-KYCs, registers and other answers say of an application's answers, whatever a browser has sent. */
export class Told {
  readonly #answers = new Map<string, unknown[]>();
  readonly #cleared = new Set<string>();
  readonly #brought = new Set<string>();
  /** What is wrong with the number of a look-up that has failed, by this number and by the button beside it. */
  readonly failures = new Map<string, Issue>();

  constructor(registered: FormValues) {
    this.bring(registered);
    for (const [id, answer] of Object.entries(registered)) this.tell(id, answer);
  }

  /** All that is told at a path, also by a list that was told as a whole. */
  at(path: string): unknown[] {
    const own = this.#answers.get(path) ?? [];
    const end = path.lastIndexOf('.');
    if (end < 0) return own;
    const lists = this.at(path.slice(0, end)).map((list) => valueAt(list, path.slice(end + 1)));
    return [...lists.filter((answer) => answer !== undefined), ...own];
  }

  /** The answers outside of lists that are told, and that no later answer has cleared. */
  get ids(): string[] {
    return [...this.#answers.keys()].filter((path) => !path.includes('.') && !this.#cleared.has(path));
  }

  /** Whether a registered record holds this answer. It may have come to stand in another entry since. */
  hasBrought({ id }: FieldConfig, answer: unknown): boolean {
    return this.#brought.has(written(id, answer));
  }

  tell(path: string, answer: unknown): void {
    this.#cleared.delete(path);
    this.#answers.set(path, [...(this.#answers.get(path) ?? []), answer]);
  }

  /** Notes what a registered record holds. */
  bring(record: FormValues): void {
    for (const [id, answer] of Object.entries(record)) {
      this.#brought.add(written(id, answer));
      if (Array.isArray(answer)) for (const entry of answer) this.bring(Object(entry));
    }
  }

  /** For a callback that tells something about these answers, and changes none. */
  operations(answers: FormValues, more?: Partial<FormOperations>): FormOperations {
    return {
      getData: () => answers,
      getField: (path) => valueAt(answers, path),
      setField: (path, answer) => this.tell(path, answer),
      setFields() {},
      resetFields: (paths) => {
        for (const path of paths) this.#cleared.add(path);
      },
      resetSubform() {},
      setError() {},
      ...more,
    };
  }
}
