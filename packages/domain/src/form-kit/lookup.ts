import type { ApiClient } from '../contract/index.ts';
import { pathIn, valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { type Condition, has } from './conditions.ts';
import type { Field, More } from './fields.ts';
import { clears, inTurn } from './handlers.ts';
import { isMissing, type Scope, scopeAt } from './scope.ts';

/** A record of another authority, found by what a citizen types. */
export interface Registry {
  /** The failure when there is no number to look for. */
  empty: string;
  /** The failure when the registry does not answer with a record. */
  failure: string | ((scope: Scope) => string);
  /** Nothing if there is nobody to ask. */
  find(api: ApiClient, numbers: string[], scope: Scope): Promise<{ status: number; body: unknown } | undefined>;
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
  // The sign-in page of a Wi-Fi answers 200, too.
  if (answer && (answer.status !== 200 || !(answer.body instanceof Object))) throw failed();
  return answer?.body as Record<string, unknown> | undefined;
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

/** Asks of each entry of a list; the answers stand as the entries do, list by list. */
function ofEach(list: string, form: FormValues, ask: (entry: string) => unknown, outer?: string): Promise<unknown[]> {
  const [id = '', ...inner] = list.split('.');
  const path = pathIn(outer, id);
  const entries = (valueAt(form, path) || []) as unknown[];
  return Promise.all(
    entries.map((_, at) => {
      const entry = `${path}.${at}`;
      return inner.length > 0 ? ofEach(inner.join('.'), form, ask, entry) : ask(entry);
    }),
  );
}

interface Button {
  id: string;
  /** Shows the button; with the number unless this is given. */
  when?: Condition;
  registry: Registry;
  /**
   * One press looks up the numbers of all entries of this list that show one, and fails if one of them does.
   * "list.inner" is a list inside another one's entries.
   */
  list?: string;
  /** A whole list's failure is told at the entry whose button was pressed. Otherwise it names no entry. */
  toldInEntry?: true;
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
  const isNumbered = numbers[0]!.when;
  const buttonOf = ({ id, registry, list, toldInEntry, when = isNumbered }: Button) =>
    lookupButton(
      id,
      {
        inputs: ({ entry }) => inputs.map((each) => (list && !toldInEntry ? each : pathIn(entry, each))),
        fetch: (scope, api) =>
          list
            ? ofEach(list, scope.form, (at) => {
                const each = scopeAt(scope.form, at);
                return isNumbered?.(each) === false ? undefined : find(registry, inputs, each, api);
              })
            : find(registry, inputs, scope, api),
        fill({ entry, operations }, found) {
          const fillIn = (at: string | undefined, record: unknown) => {
            if (!record) return;
            const told = { ...record, ...registry.derive?.(record as Record<string, unknown>) } as FormValues;
            for (const [property, id] of targets) operations.setField(pathIn(at, id), told[property]);
          };
          const fillEach = (records: unknown, [id = '', ...inner]: string[], outer?: string) => {
            for (const [at, record] of [records].flat().entries()) {
              const path = `${pathIn(outer, id)}.${at}`;
              if (inner.length > 0) fillEach(record, inner, path);
              else fillIn(path, record);
            }
          };
          if (list) fillEach(found, list.split('.'));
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
    // A register leaves empty what it doesn't know, such as the spouse of somebody who had none.
    ...Object.values(results).map((field) => ({ told: has(inputs[0]!), ...field, disabled: true as const })),
  ];
}
