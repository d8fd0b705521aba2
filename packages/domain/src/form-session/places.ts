import type { FieldConfig, FieldType, FormConfig, FormOperations } from '../form-model/types.ts';
import { parentsOf } from './fetched-choices.ts';
import { fieldsIn, fieldsOf, isAnswered, type ShownField, type ShownStep } from './shown-form.ts';

export interface Place {
  step: ShownStep;
  field: ShownField;
}

const isOpen = ({ field: { disabled, config } }: Place) =>
  !disabled && config.type !== 'heading' && !config.disableMultipleAppendAndDelete;

const BRINGS_TEXTS: FieldType[] = ['checkbox', 'action', 'aadhaar-ekyc'];

/** The fields that show, in their order, and where among them people can mend what is wrong. */
export class Places {
  readonly all: Place[];
  readonly #fields: FieldConfig[];
  readonly #indexes: Map<string, number>;

  constructor(form: FormConfig, shown: ShownStep[]) {
    this.all = shown.flatMap((step) => fieldsOf([step]).map((field) => ({ step, field })));
    this.#fields = fieldsIn(form);
    this.#indexes = new Map(this.all.map(({ field }, index) => [field.path, index]));
  }

  at(path: string): Place | undefined {
    return this.all[this.#indexes.get(path) ?? -1];
  }

  /**
   * Where people can mend what is wrong at a path: there, or at the nearest open question before it. A locked text came
   * with a box, with an Aadhaar number, or with the number above a button: another one is the way out.
   */
  toMend(path: string): Place | undefined {
    const index = this.#indexOf(path);
    if (index === undefined) return undefined;
    const place = this.all[index];
    if (place && isOpen(place)) {
      const awaited = this.#awaitedBy(place.field);
      return awaited ? this.toMend(awaited) : place;
    }
    const open = this.all.slice(0, Math.max(0, index)).filter(isOpen);
    if (place?.field.path === path && place.field.config.type === 'string' && place.field.value) {
      const at = open.findLastIndex(
        ({ step, field }) => step === place.step && BRINGS_TEXTS.includes(field.config.type),
      );
      const bringer = open[at]?.field.config.type === 'action' ? open[at - 1] : open[at];
      if (bringer) return bringer;
    }
    return open.at(-1) ?? this.all.find(isOpen);
  }

  /** The numbers that a button looks up, as long as nothing shows what they lead to. */
  toLookUp(button: string): string | undefined {
    const at = this.#indexes.get(button) ?? -1;
    const place = this.all[at];
    if (!place?.field.config.queryFn || !isOpen(place)) return undefined;
    const { config, entry } = place.field;
    const below = this.all.slice(at + 1);
    const end = below.findIndex(({ field }) => !field.disabled || field.entry !== entry);
    const told = below.slice(0, end < 0 ? undefined : end);
    if (told.length === 0 || told.some(({ field }) => isAnswered(field.value))) return undefined;
    const numbers = this.#numbersOf(place.field).map(({ value }) => value);
    return numbers.every(isAnswered) ? JSON.stringify([config.id, numbers]) : undefined;
  }

  /** The paths of the answers by which a field's choices, or the record behind its button, are looked up. */
  askedBy(path: string): string[] {
    const field = this.at(path)?.field;
    return field
      ? [...parentsOf(field.config, field.entry), ...this.#numbersOf(field).map((number) => number.path)]
      : [];
  }

  #numbersOf({ config, entry }: ShownField): ShownField[] {
    const numbers: ShownField[] = [];
    // A failure is told at each of them; that of a whole list names no entry.
    const setError = (path: string) => {
      const asked = this.all.filter(({ field }) => field.path === path || (entry && field.config.id === path));
      numbers.push(...asked.map(({ field }) => field));
    };
    config.onQueryError?.({ setError } as unknown as FormOperations, { message: '' }, entry);
    return numbers;
  }

  /** The index of the place itself or, where it doesn't show, of the last one before it; nothing for an unknown path. */
  #indexOf(path: string): number | undefined {
    let fields = this.#fields;
    let prefix = '';
    let index: number | undefined;
    for (const key of path.split('.')) {
      const isEntry = /^\d+$/.test(key);
      const at = isEntry ? -1 : fields.findIndex(({ id }) => id === key);
      if (at >= 0) {
        const itself = this.#indexes.get(prefix + key);
        if (itself === undefined) {
          const before = new Set(fields.slice(0, at).map(({ id }) => prefix + id));
          const isBefore = ({ field }: Place) => before.has(prefix + field.path.slice(prefix.length).split('.')[0]);
          return Math.max(
            index ?? -1,
            this.all.findLastIndex((place) => place.field.path.startsWith(prefix) && isBefore(place)),
          );
        }
        index = itself;
        fields = fields[at]!.fields ?? [];
      } else if (!isEntry) return index;
      prefix += `${key}.`;
    }
    return index;
  }

  /** The answer that a list waits for: nobody can choose from it before. */
  #awaitedBy({ config, entry }: ShownField): string | undefined {
    const answers = parentsOf(config, entry).map((path) => [path, this.at(path)?.field.value] as const);
    if (config.query?.enabled?.(Object.fromEntries(answers), entry) !== false) return undefined;
    const open = answers.filter(([, answer]) => !answer);
    return (open.find(([path]) => this.at(path)) ?? open[0])?.[0];
  }
}
