import { pathIn } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import type { Condition } from './conditions.ts';
import type { Field, Subform } from './fields.ts';
import type { Rule } from './rules.ts';
import { isMissing, type Scope, scopeAt } from './scope.ts';

export interface Step {
  id: string;
  name: string;
  description?: string;
  subforms: string[];
  when?: Condition;
}

/** Where a person finds the fields of a form. */
export interface Layout {
  subforms: Subform[];
  steps: Step[];
}

const holds = (condition: Condition | undefined, scope: Scope) => !condition || condition(scope);

const shows = ({ steps }: Layout, { id, when }: Subform, form: Scope) =>
  holds(when, form) && steps.some((step) => step.subforms.includes(id) && holds(step.when, form));

/** A field as it stands among the answers. */
export interface FoundField {
  field: Field;
  path: string;
  scope: Scope;
  isShown: boolean;
  isLocked: boolean;
}

/** Finds the field that an issue at the path is about, or nothing where no field bears the id. */
export function findField(layout: Layout, form: FormValues, path: string): FoundField | undefined {
  const keys = path.split('.');
  let scope = scopeAt(form);
  const bearing = layout.subforms.filter(({ fields }) => fields.some(({ id }) => id === keys[0]));
  const shown = bearing.find((subform) => shows(layout, subform, scope));
  let found: FoundField | undefined;
  let fields = (shown ?? bearing[0])?.fields;
  let at = '';
  let isShown = shown !== undefined;
  let isLocked = false;
  while (fields && keys.length > 0) {
    const field = fields.find(({ id }) => id === keys[0]);
    if (!field) break;
    at += keys.shift();
    isShown &&= holds(field.when, scope);
    isLocked ||= field.disabled === true || (field.disabled?.(scope) ?? false);
    found = { field, path: at, scope, isShown, isLocked };
    if (field.multiple && keys.length > 0) {
      at += `.${keys.shift()}`;
      scope = scopeAt(form, at);
    }
    at += '.';
    fields = field.fields;
  }
  return found;
}

/** An absent list is no answer that a person left out: renderers keep every list, if only as []. */
const isUnanswered = ({ type }: Field, answer: unknown) =>
  Array.isArray(answer) ? answer.length === 0 : type !== 'object' && isMissing(answer);

/** Demands the answers that are needed where they show. */
export const demandsOf =
  (layout: Layout): Rule =>
  ({ form }, report) => {
    const ask = (fields: Field[], scope: Scope, answers: FormValues, path?: string) => {
      for (const field of fields) {
        const { id, when, needed, neededWhen, fields: inner } = field;
        const answer = answers[id];
        if (!inner && !(needed && isUnanswered(field, answer))) continue;
        if (!holds(when, scope) || !holds(neededWhen, scope)) continue;
        const at = pathIn(path, id);
        if (needed && isUnanswered(field, answer)) report(at, typeof needed === 'string' ? needed : needed(scope));
        if (!inner) continue;
        if (!field.multiple) ask(inner, scope, (answer ?? {}) as FormValues, at);
        else
          for (const index of (Array.isArray(answer) ? answer : []).keys()) {
            const entry = scopeAt(form, `${at}.${index}`);
            ask(inner, entry, entry.here, entry.entry);
          }
      }
    };
    const top = scopeAt(form);
    for (const subform of layout.subforms) if (shows(layout, subform, top)) ask(subform.fields, top, form);
  };
