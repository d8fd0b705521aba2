import { isInFuture } from '../form-model/dates.ts';
import { pathIn } from '../form-model/paths.ts';
import {
  type EntryPath,
  type FieldConfig,
  type FormConfig,
  type FormValues,
  type StepConfig,
  type SubformConfig,
  WITHOUT_ANSWER,
} from '../form-model/types.ts';
import type { Correction } from './correction.ts';

export interface ShownField {
  path: string;
  /** The list entry that the field stands in, as its callbacks know it. */
  entry?: EntryPath;
  config: FieldConfig;
  value: unknown;
  disabled: boolean;
  required: boolean;
  /** Of a list: the fields of each entry. */
  entries: ShownField[][];
  /** Of a list on a page: a key for each entry, which it keeps while others come and go. */
  keys: string[];
  /** What went wrong at once, such as a look-up. */
  error?: string;
  /** What somebody has typed last. `textOf` reads it. */
  typed?: unknown;
}

/** A step in which something shows. */
export interface ShownStep {
  config: StepConfig;
  subforms: { config: SubformConfig; fields: ShownField[] }[];
}

export interface ShownForm {
  steps: ShownStep[];
  /** The answers without what doesn't show. */
  answers: FormValues;
}

/** The fields that the steps of a form can show, in their order. */
export const fieldsIn = ({ steps, subforms }: FormConfig): FieldConfig[] =>
  [...new Set(steps.flatMap((step) => step.subforms))].flatMap((id) => subforms.find((each) => each.id === id)!.fields);

export const isAnswered = (answer: unknown) => Boolean(answer) && !(Array.isArray(answer) && answer.length === 0);

export const holds = (rule: FieldConfig['hidden'], answers: FormValues, entry?: EntryPath) =>
  typeof rule === 'function' ? rule(answers, entry) : rule === true;

/** Whether people answer it themselves while it shows. */
export const isQuestion = ({ type, disabled }: FieldConfig, answers: FormValues, entry?: EntryPath) =>
  !WITHOUT_ANSWER.includes(type) && !holds(disabled, answers, entry);

/** No chain of conditions is that long: some answer hides itself in the end. */
const ENDLESS = 20;

const takesEmptied = ({ hidden, type, multiple }: FieldConfig) =>
  hidden !== true && !multiple && type !== 'multi-select' && !WITHOUT_ANSWER.includes(type);

/** What was emptied counts only where somebody can answer again. */
const withoutEmptied = (values: FormValues, fields: FieldConfig[], isLocked = false): FormValues =>
  Object.fromEntries(
    Object.entries(values).filter(([id, answer]) => {
      const isEmptied = answer === '' || answer === null;
      return !isEmptied || (!isLocked && fields.some((field) => field.id === id && takesEmptied(field)));
    }),
  );

/** The answers that a registered record has told: its button notes their ids. */
export const toldByRecord = (fields: FieldConfig[], values: FormValues) =>
  new Set(fields.filter(({ type }) => type === 'action').flatMap(({ id }) => values[id] ?? []));

/**
 * What a person sees of a form with these values. Only what shows decides what else shows: a hidden answer is left out
 * at once, and all conditions are asked again until nothing changes. Of two answers that hide each other the later one
 * stays. What a correction closes counts as it was registered, and so does what a record has told and nobody can change.
 */
export function showForm({ steps, subforms }: FormConfig, values: FormValues, correction?: Correction): ShownForm {
  const allFields = subforms.flatMap(({ fields }) => fields);
  const given = correction ? values : withoutEmptied(values, allFields);
  const told = toldByRecord(allFields, given);
  const answers = { ...given };
  let isSettled = false;

  function write(record: FormValues, id: string, answer: unknown) {
    if (record[id] === answer) return;
    isSettled = false;
    if (answer === undefined) delete record[id];
    else record[id] = answer;
  }

  function show(
    fields: FieldConfig[],
    given: FormValues,
    record: FormValues,
    entry?: EntryPath,
    isLocked = false,
  ): ShownField[] {
    let ofNobody: string | undefined;
    return fields.flatMap((config) => {
      const { id, type, hidden, age } = config;
      const path = pathIn(entry, id);
      const isDisabled = () => isLocked || holds(config.disabled, answers, entry);
      if (holds(hidden, answers, entry)) {
        // What never shows was written by other answers, and counts as they do.
        write(record, id, hidden === true || (told.has(path) && isDisabled()) ? given[id] : undefined);
        return [];
      }
      let disabled = isDisabled();
      let value = disabled && id === ofNobody ? undefined : given[id];
      // Without a birth date nobody is 0 years old, and who is still to be born isn't -6: that date is asked for again.
      if (age && !disabled && (!isAnswered(value) || isInFuture(value))) ofNobody = age;
      let entries: ShownField[][] = [];
      if (type === 'object') {
        const inner = config.fields ?? [];
        const stored = Array.from((value ?? []) as FormValues[], (each) => withoutEmptied(each ?? {}, inner, disabled));
        // What shows of a list is left in a copy, which the first round makes.
        const isFirst = record[id] === undefined || record[id] === value;
        const copies = isFirst ? stored.map((each) => ({ ...each })) : (record[id] as FormValues[]);
        write(record, id, copies);
        value = copies;
        entries = stored.map((each, index) => show(inner, each, copies[index]!, `${path}.${index}`, disabled));
        // Nobody adds or removes an entry in which there is nothing to answer.
        disabled ||= !inner.some((each) => isQuestion(each, answers, `${path}.0`));
      } else write(record, id, value);
      const required = holds(config.required, answers, entry) && correction?.isOwed(path, answers) !== false;
      // Callbacks write null into what they forget.
      return { path, entry, config, value: value ?? undefined, disabled, required, entries, keys: [] };
    });
  }

  const isVisible = (part: StepConfig | SubformConfig) => !part.hidden?.(answers);
  const isElsewhere = (id: string) => steps.some((step) => step.subforms.includes(id) && isVisible(step));

  function showStep(step: StepConfig): ShownStep[] {
    const isShown = isVisible(step);
    const shown = step.subforms.flatMap((id) => {
      const config = subforms.find((subform) => subform.id === id)!;
      const isOpen = isVisible(config);
      if (isShown && isOpen) {
        const fields = show(config.fields, given, answers);
        return fields.length > 0 ? { config, fields } : [];
      }
      if (isOpen && isElsewhere(id)) return [];
      for (const { id } of config.fields) if (!correction?.isClosed(id)) write(answers, id, undefined);
      return [];
    });
    return shown.length > 0 ? [{ config: step, subforms: shown }] : [];
  }

  for (let round = 1; ; round++) {
    isSettled = true;
    const shown = steps.flatMap(showStep);
    if (isSettled || round > ENDLESS) return { steps: shown, answers };
  }
}

const withInner = (field: ShownField): ShownField[] => [field, ...field.entries.flat().flatMap(withInner)];

/** All shown fields in their order, those inside of others included. */
export const fieldsOf = (steps: ShownStep[]): ShownField[] =>
  steps.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields.flatMap(withInner)));

/** What a field is called: a box or a button without a name by its own text. */
export function captionOf({ name, label, isNameHidden }: FieldConfig): string {
  const parts = label && (isNameHidden || !name.en.trim()) ? [label.en].flat() : [name.en];
  return parts.map((part) => (typeof part === 'string' ? part : part.content)).join(' ');
}

/** The same where there is little room. */
export function titleOf(config: FieldConfig): string {
  const caption = captionOf(config).trim();
  return caption.length > 60 ? `${caption.slice(0, 60)}…` : caption;
}
