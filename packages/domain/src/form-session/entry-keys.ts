import { partsOf } from '../form-model/paths.ts';

/** Which entry of a list is which: a path tells only where one stands until another one before it is taken out. */
export class EntryKeys {
  readonly #keys = new Map<string, string[]>();
  #made = 0;

  /** The keys of a list's entries, in their order. */
  of(list: string, length: number): string[] {
    const id = this.idOf(list);
    const keys = this.#keys.get(id) ?? [];
    while (keys.length < length) keys.push(`${id}.${this.#made++}`);
    this.#keys.set(id, keys);
    return keys.slice(0, length);
  }

  /** A new entry is none of those that stood there before another answer emptied the list. */
  add(list: string, index: number): void {
    this.#keys.get(this.idOf(list))?.splice(index);
  }

  remove(list: string, index: number): void {
    this.of(list, index + 1);
    this.#keys.get(this.idOf(list))!.splice(index, 1);
  }

  /** What stays the same for a field while its path changes. */
  idOf(path: string): string {
    const [around, id] = partsOf(path);
    if (around === undefined) return path;
    const index = Number(id);
    return Number.isNaN(index) ? `${this.idOf(around)}.${id}` : this.of(around, index + 1)[index]!;
  }
}
