import type { ApiClient } from '../contract/index.ts';
import { valueAt } from '../form-model/paths.ts';
import type { FormValues, Option } from '../form-model/types.ts';
import { choicesOf } from './choices.ts';
import { parentsOf } from './fetched-choices.ts';
import type { ShownField } from './shown-form.ts';

/** Whoever draws a list that has failed asks for it again at once: after a pause, which grows with each failure. */
const PAUSE = 5000;

interface List {
  asked: Promise<Option[]>;
  options?: Option[];
  /** The fields that are offered it: all entries of a list are offered the same. */
  paths: Set<string>;
}

/** Tells of a change, and what is wrong at these fields by now, if anything. */
type Tell = (paths: Iterable<string>, failure?: string) => void;

/** The choices that the server gives: it is asked again only when an answer that they depend on has changed. */
export class ServerChoices {
  readonly #api: ApiClient;
  readonly #tell: Tell;
  readonly #lists = new Map<string, List>();
  readonly #pauses = new Map<string, number>();

  constructor(api: ApiClient, tell: Tell) {
    this.#api = api;
    this.#tell = tell;
  }

  of(field: ShownField, answers: FormValues): List {
    const parents = parentsOf(field.config, field.entry).map((path) => valueAt(answers, path));
    const key = JSON.stringify([field.path.replace(/\.\d+/g, ''), parents]);
    const known = this.#lists.get(key);
    const list = known ?? { asked: choicesOf(field, answers, this.#api), paths: new Set() };
    list.paths.add(field.path);
    if (!known) {
      this.#lists.set(key, list);
      list.asked.then(
        (options) => {
          list.options = options;
          this.#pauses.delete(key);
          this.#tell([]);
        },
        ({ message }: Error) => this.#pause(key, list, message),
      );
    }
    return list;
  }

  #pause(key: string, { paths }: List, failure: string) {
    const pause = this.#pauses.get(key) ?? PAUSE;
    this.#pauses.set(key, pause * 2);
    this.#tell(paths, failure);
    setTimeout(() => {
      this.#lists.delete(key);
      this.#tell(paths);
    }, pause);
  }
}
