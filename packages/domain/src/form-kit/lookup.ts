import type { ApiClient } from '../contract/index.ts';
import type { Field } from './fields.ts';
import { clears } from './handlers.ts';
import { isMissing, type Scope } from './scope.ts';

/** A record of another authority, found by a number that the citizen types. */
export interface Registry {
  /** The failure when there is no number to look for. */
  empty: string;
  /** The failure when the registry does not answer with a record. */
  failure: string;
  /** Asks for the record, if there is somebody to ask. */
  find(api: ApiClient, number: string, scope: Scope): Promise<{ status: number; body: unknown }> | undefined;
  /** What follows from a found record, as further properties of it. */
  derive?(record: Record<string, string>): Record<string, unknown>;
}

interface Lookup {
  number: Field;
  button: string;
  registry: Registry;
  /** The fields that a found record fills, by the record's properties. */
  results: Record<string, Field>;
}

/** The number that each record was found by: a citizen may change it while the answer is on its way. */
const numbers = new WeakMap<object, unknown>();

/**
 * The number, its button and the fields that the found record fills. A changed number clears them: another case's
 * details must not travel under it.
 */
export function lookup({ number, button, registry, results }: Lookup): Field[] {
  const targets = Object.entries(results).map(([property, field]) => [property, field.id] as const);
  const clearResults = clears(...targets.map(([, id]) => id));
  return [
    { ...number, onChange: [clearResults, number.onChange ?? []].flat() },
    {
      id: button,
      name: 'Action Button',
      type: 'action',
      isNameHidden: true,
      optional: true,
      label: 'Submit',
      when: number.when,
      lookup: {
        input: number.id,
        async fetch(scope, api) {
          const typed = scope.here[number.id];
          if (isMissing(typed)) throw new Error(registry.empty);
          const answer = await registry.find(api, typed as string, scope)?.catch((cause: unknown) => {
            throw new Error(registry.failure, { cause });
          });
          if (!answer) return undefined;
          if (answer.status !== 200) throw new Error(registry.failure);
          numbers.set(answer.body as object, typed);
          return answer.body;
        },
        fill(editor, found) {
          if (!found) return;
          const typed = numbers.get(found as object);
          if (typed && typed !== editor.here[number.id]) return;
          const record: Record<string, unknown> = { ...(found as object), ...registry.derive?.(found as never) };
          for (const [property, id] of targets) editor.set(id, record[property]);
        },
      },
    },
    ...Object.values(results).map((field) => ({ ...field, disabled: true as const })),
  ];
}
