import type { ApiClient } from '../contract/index.ts';
import { pathIn, valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import type { Condition } from './conditions.ts';
import type { Field, More } from './fields.ts';
import { clears, inTurn } from './handlers.ts';
import { isMissing, type Scope, scopeAt } from './scope.ts';

/** A record of another authority, found by what a citizen types. */
export interface Registry {
  /** The failure when there is no number to look for. */
  empty: string;
  /** The failure when the registry does not answer with a record. */
  failure: string | ((scope: Scope) => string);
  find(api: ApiClient, numbers: string[], scope: Scope): Promise<{ status: number; body: unknown }>;
  /** What follows from a found record, as further properties of it. */
  derive?(record: Record<string, unknown>): Record<string, unknown>;
}

/** The record that the numbers around `scope` lead to. */
export async function find({ empty, failure, find }: Registry, numbers: string[], scope: Scope, api: ApiClient) {
  const typed = numbers.map((id) => scope.here[id]);
  if (typed.some(isMissing)) throw new Error(empty);
  const failed = (cause?: unknown) => new Error(typeof failure === 'string' ? failure : failure(scope), { cause });
  const answer = await find(api, typed.map(String), scope).catch((cause) => {
    throw failed(cause);
  });
  if (answer.status !== 200) throw failed();
  return answer.body as Record<string, unknown>;
}

/** A button that looks something up. */
export const lookupButton = (id: string, lookup: Field['lookup'], more?: More): Field => ({
  id,
  name: 'Action Button',
  type: 'action',
  isNameHidden: true,
  optional: true,
  label: 'Submit',
  lookup,
  ...more,
});

/** Visits each entry of a list, and gathers what comes of it as the entries stand, list by list. */
function inEach(list: string, form: FormValues, visit: (entry: string) => unknown, outer?: string): unknown[] {
  const [id = '', ...inner] = list.split('.');
  const path = pathIn(outer, id);
  return ((valueAt(form, path) || []) as unknown[]).map((_, at) => {
    const entry = `${path}.${at}`;
    return inner.length > 0 ? inEach(inner.join('.'), form, visit, entry) : visit(entry);
  });
}

const allOf = (results: unknown[]): Promise<unknown[]> =>
  Promise.all(results.map((each) => (Array.isArray(each) ? allOf(each) : each)));

export interface Button {
  id: string;
  /** Shows the button; with the number unless this is given. */
  when?: Condition;
  registry: Registry;
  /**
   * One press looks up the numbers of all entries of this list, and fails if one of them does. "list.inner" is a list
   * inside another one's entries.
   */
  list?: string;
  /** Of the list's entries these alone. A failure is told at the entry whose button was pressed. */
  ofList?: Condition;
}

interface Lookup {
  numbers: Field[];
  buttons: Button[];
  /** The fields that a found record fills, by the record's properties. */
  results: Record<string, Field>;
}

/**
 * The numbers, their buttons and the fields that the found record fills. A changed number clears them: another case's
 * details must not travel under it.
 */
export function lookup({ numbers, buttons, results }: Lookup): Field[] {
  const inputs = numbers.map(({ id }) => id);
  const targets = Object.entries(results).map(([property, { id }]) => [property, id] as const);
  const buttonOf = ({ id, registry, list, ofList, when = numbers[0]!.when }: Button) =>
    lookupButton(
      id,
      {
        inputs: ({ entry }) => inputs.map((each) => (list && !ofList ? each : pathIn(entry, each))),
        fetch: (scope, api) =>
          list
            ? allOf(
                inEach(list, scope.form, (at) => {
                  const each = scopeAt(scope.form, at);
                  return !ofList || ofList(each) ? find(registry, inputs, each, api) : undefined;
                }),
              )
            : find(registry, inputs, scope, api),
        fill({ entry, form, operations }, found) {
          const fillIn = (at: string | undefined, record: unknown) => {
            if (!record) return;
            const told = { ...record, ...registry.derive?.(record as Record<string, unknown>) } as FormValues;
            for (const [property, id] of targets) operations.setField(pathIn(at, id), told[property]);
          };
          if (list) inEach(list, form, (at) => fillIn(at, valueAt(found, at.match(/\d+/g)!.join('.'))));
          else fillIn(entry, found);
        },
      },
      { when },
    );
  return [
    ...numbers.map((number) => ({
      ...number,
      onChange: inTurn(clears(...targets.map(([, id]) => id)), number.onChange),
    })),
    ...buttons.map(buttonOf),
    ...Object.values(results).map((field) => ({ ...field, disabled: true as const })),
  ];
}
