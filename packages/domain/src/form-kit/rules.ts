import { pathIn, valueAt } from '../form-model/paths.ts';
import type { Condition } from './conditions.ts';
import { type Scope, scopeAt } from './scope.ts';

type Report = (path: string, message: string) => void;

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
