import {
  type EntryPath,
  type FieldConfig,
  type FormConfig,
  type FormValues,
  type StepConfig,
  type SubformConfig,
  WITHOUT_ANSWER,
} from '../form-model/types.ts';
import type { ShownField, ShownStep } from './shown-form.ts';

export interface ShownForm {
  steps: ShownStep[];
  /** The answers without what doesn't show. */
  answers: FormValues;
}

/** No chain of conditions is that long: some answer hides itself in the end, and stays left out from here on. */
const ENDLESS = 20;

const isEmptied = (answer: unknown) => answer === '' || answer === null;

/** What shows of a list or group is kept in a copy. */
const copyOf = ({ multiple }: FieldConfig, answer: unknown) =>
  multiple ? Array.from((answer ?? []) as FormValues[], (entry) => ({ ...entry })) : { ...(answer as FormValues) };

/**
 * What a person sees of a form with these values. Only what shows decides what else shows: a hidden answer is left out
 * at once, and all conditions are asked again until nothing changes. Of two answers that hide each other the later one
 * stays. What a correction closes counts as it was registered.
 */
export function showForm({ steps, subforms }: FormConfig, values: FormValues, closed?: Set<string>): ShownForm {
  const answers = { ...values };
  const copies = new Map<string, FormValues | FormValues[]>();
  /** Two subforms can ask for the same answer, of which one shows. */
  const shownBy = new Map<string, FieldConfig>();
  let isSettled = false;
  let round = 0;

  function write(record: FormValues, id: string, answer: unknown) {
    if (record[id] === answer) return;
    isSettled = false;
    if (answer === undefined) delete record[id];
    else record[id] = answer;
  }

  function leaveOut(record: FormValues, config: FieldConfig, path: string) {
    if (record[config.id] === undefined || closed?.has(path)) return;
    if (record === answers && (shownBy.get(path) ?? config) !== config) return;
    copies.delete(path);
    write(record, config.id, undefined);
  }

  /** Nobody could mend what is emptied where nobody sees it. */
  function leaveOutEmptied(record: FormValues, shown: ShownField[]) {
    for (const id in record) {
      if (isEmptied(record[id]) && !shown.some(({ config }) => config.id === id)) write(record, id, undefined);
    }
  }

  function show(
    fields: FieldConfig[],
    given: FormValues,
    record: FormValues,
    prefix = '',
    entry?: EntryPath,
    isLocked = false,
  ): ShownField[] {
    const holds = (rule: FieldConfig['hidden']) => (typeof rule === 'function' ? rule(answers, entry) : rule === true);
    return fields.flatMap((config) => {
      const { id, type, hidden } = config;
      const path = prefix + id;
      const isLeftOut = record[id] === undefined && (type === 'object' || given[id] !== undefined);
      if (isLeftOut && round > ENDLESS) return [];
      if (hidden === true) {
        // Other answers have written it, and it counts as they do.
        if (!closed?.has(path) && !isEmptied(given[id])) write(record, id, given[id]);
        return [];
      }
      if (holds(hidden)) {
        leaveOut(record, config, path);
        return [];
      }

      if (record === answers) shownBy.set(id, config);
      const disabled = isLocked || holds(config.disabled);
      // Nobody could mend what is emptied where nobody can answer.
      const isUnanswerable = isLocked || WITHOUT_ANSWER.includes(type);
      const isList = config.multiple || type === 'multi-select';
      let value = (isUnanswerable || isList) && isEmptied(given[id]) ? undefined : given[id];
      let entries: ShownField[][] = [];
      if (type === 'object') {
        const copy = copies.get(path) ?? copyOf(config, value);
        copies.set(path, copy);
        write(record, id, copy);
        const showInner = (values: unknown, copy: FormValues, at: string, entry?: EntryPath) => {
          const shown = show(config.fields ?? [], (values ?? {}) as FormValues, copy, `${at}.`, entry, disabled);
          leaveOutEmptied(copy, shown);
          return shown;
        };
        entries = Array.isArray(copy)
          ? copy.map((each, index) => {
              const at = `${path}.${index}`;
              return showInner((value as FormValues[])[index], each, at, at);
            })
          : [showInner(value, copy, path, entry)];
        value = copy;
      } else write(record, id, value);
      return { path, entry, config, value, disabled, required: holds(config.required), entries };
    });
  }

  const isVisible = (part: StepConfig | SubformConfig) => !part.hidden?.(answers);
  const isElsewhere = (id: string) => steps.some((step) => step.subforms.includes(id) && isVisible(step));

  function showStep(step: StepConfig): ShownStep[] {
    const isStepVisible = isVisible(step);
    const shown = step.subforms.flatMap((id) => {
      const config = subforms.find((subform) => subform.id === id);
      if (!config) return [];
      if (isStepVisible && isVisible(config)) return { config, fields: show(config.fields, values, answers) };
      if (isStepVisible || !isElsewhere(id)) for (const field of config.fields) leaveOut(answers, field, field.id);
      return [];
    });
    return isStepVisible ? [{ config: step, subforms: shown }] : [];
  }

  for (;;) {
    isSettled = true;
    round++;
    const shown = steps.flatMap(showStep);
    if (!closed)
      leaveOutEmptied(
        answers,
        shown.flatMap(({ subforms }) => subforms.flatMap(({ fields }) => fields)),
      );
    if (isSettled) return { steps: shown, answers };
  }
}
