import { pathIn, valueAt } from '../form-model/paths.ts';
import type { Condition } from './conditions.ts';
import { isMissing, type Scope, scopeAt } from './scope.ts';

type Report = (path: string, message: string) => void;

/** A rule over several answers: it reports what is wrong, changes nothing and never fails. */
export type Rule = (scope: Scope, report: Report) => void;

/** Demands an answer in each field, in order, with its message. */
export const needs = (messages: Record<string, string>): Rule => {
  const rows = Object.entries(messages);
  return ({ here, entry }, report) => {
    for (const [id, message] of rows) if (isMissing(here[id])) report(pathIn(entry, id), message);
  };
};

/** Demands answers by what the fields are for; a field without a message is not demanded. */
export const needsBy =
  <Name extends string>(ids: Partial<Record<Name, string>>, messages: Partial<Record<Name, string>>) =>
  (...names: Name[]): Rule =>
    needs(Object.fromEntries(names.flatMap((name) => (messages[name] ? [[ids[name], messages[name]]] : []))));

/** Reports `message` at the field when the condition holds. */
export const wrong =
  (id: string, message: string, condition: Condition): Rule =>
  (scope, report) => {
    if (condition(scope)) report(pathIn(scope.entry, id), message);
  };

/** Several rules as one. */
export const inOrder =
  (...rules: Rule[]): Rule =>
  (scope, report) => {
    for (const rule of rules) rule(scope, report);
  };

export const given =
  (condition: Condition, ...rules: Rule[]): Rule =>
  (scope, report) => {
    if (condition(scope)) for (const rule of rules) rule(scope, report);
  };

/** The same rules with other messages at some fields, by the fields' ids; `undefined` silences a field. */
export const reworded =
  (messages: Record<string, string | undefined>, ...rules: Rule[]): Rule =>
  (scope, report) => {
    const reportInOtherWords: Report = (path, message) => {
      const id = path.slice(path.lastIndexOf('.') + 1);
      const other = id in messages ? messages[id] : message;
      if (other) report(path, other);
    };
    for (const rule of rules) rule(scope, reportInOtherWords);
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
