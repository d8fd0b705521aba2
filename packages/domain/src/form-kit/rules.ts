import { pathIn, valueAt } from '../form-model/paths.ts';
import { always, type Condition } from './conditions.ts';
import type { Field } from './fields.ts';
import { isMissing, type Scope, scopeAt } from './scope.ts';

/** A path is one dotted text, or its parts. */
type Report = (path: string | (string | number)[], message: string) => void;

/** A rule over several answers: it reports what is wrong, changes nothing and never fails. */
export type Rule = (scope: Scope, report: Report) => void;

/** Reports `message` at the field when the condition holds. */
export const wrong =
  (id: string, message: string, condition: Condition): Rule =>
  (scope, report) => {
    if (condition(scope)) report(pathIn(scope.entry, id), message);
  };

export const given =
  (condition: Condition, ...rules: Rule[]): Rule =>
  (scope, report) => {
    if (condition(scope)) for (const rule of rules) rule(scope, report);
  };

/** The rules of each entry of a list; a list that is absent has none. */
export const eachEntry =
  (list: string, ...rules: Rule[]): Rule =>
  ({ form, entry }, report) => {
    const path = pathIn(entry, list);
    const rows = valueAt(form, path);
    if (!Array.isArray(rows)) return;
    for (let index = 0; index < rows.length; index++) {
      const scope = scopeAt(form, `${path}.${index}`);
      for (const rule of rules) rule(scope, report);
    }
  };

const demand = ({ id, needed, neededUntouched, multiple, fields, rules = [], asks, ...field }: Field): Rule => {
  const { when = always, neededWhen = when, order } = field;
  const isList = multiple && fields !== undefined;
  const isLeftOut = (answer: unknown) => {
    if (!isList) return isMissing(answer);
    return Array.isArray(answer) ? answer.length === 0 : neededUntouched === true;
  };
  const message: Rule = (scope, report) => {
    if (isLeftOut(scope.here[id])) {
      report(pathIn(scope.entry, id), typeof needed === 'function' ? needed(scope) : needed!);
    }
  };
  const ofEntries = isList ? [eachEntry(id, ...(asks ?? [demands(inOrder(fields, order))]))] : [];
  return given(neededWhen, ...(needed === undefined ? [] : [message]), ...rules, ...ofEntries);
};

const named = (fields: Field[], ids: string[]) =>
  ids.map((id) => {
    const field = fields.find((each) => each.id === id);
    if (!field) throw new Error(`No field "${id}" to demand`);
    return field;
  });

/** The same fields, those with these ids first. */
export const inOrder = (fields: Field[], ids: string[] = []): Field[] => [
  ...named(fields, ids),
  ...fields.filter(({ id }) => !ids.includes(id)),
];

/**
 * The fields that must be answered, with what each says of a missing answer, whether it shows or not. They are asked in
 * the order of the ids, and no others than these, where ids are given. Lists are asked for their entries too.
 */
export const demands = (fields: Field[], ids?: string[]): Rule =>
  given(always, ...(ids ? named(fields, ids) : fields).map(demand));
