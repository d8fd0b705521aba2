import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FormValues } from '../form-model/types.ts';
import type { Condition } from './conditions.ts';
import type { Field, Subform } from './fields.ts';
import { type Scope, scopeAt } from './scope.ts';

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

export const showsSubform = ({ steps }: Layout, { id, when }: Subform, form: Scope) =>
  holds(when, form) && steps.some((step) => step.subforms.includes(id) && holds(step.when, form));

const locks = ({ disabled }: Field, scope: Scope) => disabled === true || (disabled?.(scope) ?? false);

/** A field as it stands among the answers. */
export interface FoundField {
  field: Field;
  path: string;
  scope: Scope;
  isLocked: boolean;
}

/** Finds the field that an issue at the path is about, or nothing where no field bears the id. */
export function findField(
  layout: Layout,
  form: FormValues,
  path: string,
): (FoundField & { isShown: boolean }) | undefined {
  const keys = path.split('.');
  let scope = scopeAt(form);
  const bearing = layout.subforms.filter(({ fields }) => fields.some(({ id }) => id === keys[0]));
  const shown = bearing.find((subform) => showsSubform(layout, subform, scope));
  let found: ReturnType<typeof findField>;
  let fields = (shown ?? bearing[0])?.fields;
  let at = '';
  let isShown = shown !== undefined;
  let isLocked = false;
  while (fields && keys.length > 0) {
    const field = fields.find(({ id }) => id === keys[0]);
    if (!field) break;
    at += keys.shift();
    isShown &&= holds(field.when, scope);
    isLocked ||= locks(field, scope);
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

interface ShownField extends FoundField {
  answer: unknown;
  /** Whether it can be demanded, for all that surrounds it. */
  isNeeded: boolean;
}

/** Visits the fields that show, those of entries too. Only fields that `concern` the visitor are asked whether they do. */
export function visitShown(
  layout: Layout,
  form: FormValues,
  concerns: (field: Field, answer: unknown) => boolean,
  visit: (field: ShownField) => void,
) {
  const walk = (fields: Field[], answers: FormValues, scope: Scope, around: Partial<ShownField>) => {
    for (const field of fields) {
      const { id, when, neededWhen, fields: inner, multiple } = field;
      const answer = answers[id];
      const isConcern = concerns(field, answer);
      if ((!isConcern && !inner) || !holds(when, scope)) continue;
      const isLocked = around.isLocked || locks(field, scope);
      const isNeeded = around.isNeeded !== false && holds(neededWhen, scope);
      const path = pathIn(around.path, id);
      const found = { field, path, scope, answer, isLocked, isNeeded };
      if (isConcern) visit(found);
      if (inner && !multiple) walk(inner, (answer ?? {}) as FormValues, scope, found);
      for (const index of (inner && Array.isArray(answer) ? answer : []).keys()) {
        const entry = scopeAt(form, `${path}.${index}`);
        walk(inner!, entry.here, entry, { ...found, path: entry.entry });
      }
    }
  };
  const top = scopeAt(form);
  for (const subform of layout.subforms) if (showsSubform(layout, subform, top)) walk(subform.fields, form, top, {});
}

/** Visits all fields, whether they show or not, those of entries too; `at` gives the visitor a place as it is by then. */
export function visitAll<Place extends Scope>(
  fields: Field[],
  at: (entry?: EntryPath) => Place,
  visit: (field: Field, place: Place, isShown: boolean) => void,
  isAroundShown = true,
  entry?: EntryPath,
) {
  const place = at(entry);
  for (const field of fields) {
    const { id, when, fields: inner, multiple } = field;
    const isShown = isAroundShown && holds(when, place);
    visit(field, place, isShown);
    if (!inner?.length) continue;
    const rows = multiple ? [...((place.here[id] ?? []) as unknown[]).keys()] : [];
    const entries = multiple ? rows.map((row) => `${pathIn(entry, id)}.${row}`) : [entry];
    for (const each of entries) visitAll(inner, at, visit, isShown, each);
  }
}
