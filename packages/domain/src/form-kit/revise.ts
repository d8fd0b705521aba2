import { WITHOUT_ANSWER } from '../form-model/types.ts';
import type { Option } from '../records/values.ts';
import { all, always, any, type Condition } from './conditions.ts';
import type { Field, More } from './fields.ts';
import { clears, inTurn } from './handlers.ts';

export const idsIn = (fields: Field[]) => fields.map(({ id }) => id);

/** The same fields, shown and demanded only while the condition holds, besides what each asks itself. */
export const onlyWhen = (condition: Condition, fields: Field[]): Field[] => askedWhen(condition, fields, idsIn(fields));

/**
 * `onlyWhen`, but a field with a condition of its own shows by that alone, unless it is named: mostly it follows from
 * the answer to another one of these fields, which isn't asked then.
 */
export const askedWhen = (condition: Condition, fields: Field[], named?: string[]): Field[] =>
  neededWhen(condition, shownWhen(condition, fields, named));

/** The same fields, shown as `askedWhen` shows them, and demanded as before. */
export const shownWhen = (condition: Condition, fields: Field[], named: string[] = []): Field[] =>
  fields.map((each) => {
    const { id, when, neededWhen = when ?? always } = each;
    if (when && !named.includes(id)) return each;
    return { ...each, neededWhen, when: when ? all(condition, when) : condition };
  });

/** The same fields, demanded only while the condition holds, and shown as before. */
export const neededWhen = (condition: Condition, fields: Field[]): Field[] =>
  fields.map((each) => {
    const own = each.neededWhen ?? each.when;
    return { ...each, neededWhen: own ? all(condition, own) : condition };
  });

/** The same fields, closed while the condition holds, too. */
export const disabledWhen = (condition: Condition, fields: Field[]): Field[] =>
  fields.map((each) => ({
    ...each,
    disabled: each.disabled === true || (each.disabled ? any(condition, each.disabled) : condition),
  }));

/** The ids of the fields that hold an answer. */
export const answersIn = (fields: Field[]): string[] =>
  fields.filter(({ type }) => !WITHOUT_ANSWER.includes(type)).map(({ id }) => id);

/** The same fields; a change of each of these questions clears the answers after it, down to the given one, but for some. */
export const clearsDownTo = (fields: Field[], lasts: Record<string, string>, but: string[] = []): Field[] =>
  fields.map((each, at) => {
    const last = lasts[each.id];
    if (!last) return each;
    const below = fields.slice(at + 1, fields.findIndex(({ id }) => id === last) + 1);
    if (below.length === 0) throw new Error(`"${last}" doesn't stand after "${each.id}"`);
    const cleared = answersIn(below).filter((id) => !but.includes(id));
    return { ...each, onChange: inTurn(clears(...cleared), each.onChange) };
  });

/** The same fields, one or some of them right after another. */
export function moved(fields: Field[], ids: string | string[], after: string): Field[] {
  const moves = ({ id }: Field) => [ids].flat().includes(id);
  const others = fields.filter((each) => !moves(each));
  return others.toSpliced(others.findIndex(({ id }) => id === after) + 1, 0, ...fields.filter(moves));
}

const byId = (ids: Partial<Record<string, string>>, differences: Differences): Differences =>
  Object.fromEntries(Object.entries(differences).flatMap(([name, each]) => (ids[name] ? [[ids[name], each]] : [])));

/** What differs in a finished field. */
export type Difference = More & Partial<Pick<Field, 'type'>>;
/** By id, or by what the fields are for; a field with `undefined` is left out. */
export type Differences<Name extends string = string> = {
  [name in Name]?: Difference | ((field: Field) => Difference);
};

/** The ids that `amend` was given, and whether a field bears each: a misspelt one would go unnoticed. */
export const amendedIds = new Map<string, boolean>();

/** The same fields with what differs laid over them; entries' fields too. */
export function amend(fields: Field[], differences: Differences): Field[];
export function amend<Name extends string>(
  fields: Field[],
  ids: { [name in Name]?: string },
  differences: Differences<Name>,
): Field[];
export function amend(fields: Field[], ids: object, named?: Differences): Field[] {
  const differences = (named ? byId(ids, named) : ids) as Differences;
  for (const id of Object.keys(differences)) if (!amendedIds.has(id)) amendedIds.set(id, false);
  return fields.flatMap((each) => {
    if (each.id in differences) amendedIds.set(each.id, true);
    const different = differences[each.id];
    if (!different && each.id in differences) return [];
    return {
      ...each,
      ...(each.fields && { fields: amend(each.fields, differences) }),
      ...(typeof different === 'function' ? different(each) : different),
    };
  });
}

/** The same difference in many fields. */
export const alike = (ids: string[], difference: Differences[string]): Differences =>
  Object.fromEntries(ids.map((id) => [id, difference]));

/** Other messages for what is missing, by id; `undefined` demands nothing there. */
export const reworded = (messages: Record<string, string | undefined>): Differences =>
  Object.fromEntries(Object.entries(messages).map(([id, needed]) => [id, { needed }]));

/** A difference: the same options, some with other labels. */
export const relabelled =
  (labels: Record<string, string>) =>
  ({ options }: Field): Difference => ({
    options: (options as Option[]).map(({ value, label }) => ({ value, label: { en: labels[value] ?? label.en } })),
  });
