import type { ApiClient } from '../contract/index.ts';
import type { Condition } from './conditions.ts';
import type { Field } from './fields.ts';
import { clears, type Editor } from './handlers.ts';
import { isMissing, type Scope } from './scope.ts';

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

export interface Button {
  id: string;
  /** Shows the button; with the number unless this is given. */
  when?: Condition;
  registry: Registry;
}

/** The numbers that each record was found by: a citizen may change them while the answer is on its way. */
const numbersOf = new WeakMap<object, string[]>();

/** Without the blank that phone keyboards add. */
export const typedNumber = (answer: unknown) => String(answer ?? '').trim();

/** A button that looks up a record by the numbers; whatever fails is told at them. */
export function lookupButton(
  { id, when, registry }: Button,
  numbers: string[],
  fill: (editor: Editor, found: object) => void,
): Field {
  const typedIn = ({ here }: Scope) => numbers.map((each) => typedNumber(here[each]));
  const failureIn = (scope: Scope) =>
    typeof registry.failure === 'string' ? registry.failure : registry.failure(scope);
  return {
    id,
    name: 'Action Button',
    type: 'action',
    isNameHidden: true,
    optional: true,
    label: 'Submit',
    when,
    lookup: {
      inputs: numbers,
      async fetch(scope, api) {
        const typed = typedIn(scope);
        if (typed.some(isMissing)) throw new Error(registry.empty);
        const { status, body } = await registry.find(api, typed, scope).catch((cause: unknown) => {
          throw new Error(failureIn(scope), { cause });
        });
        if (status !== 200) throw new Error(failureIn(scope));
        numbersOf.set(body as object, typed);
        return body;
      },
      fill(editor, found) {
        const typed = typedIn(editor);
        const foundBy = numbersOf.get(found as object) ?? typed;
        if (found && foundBy.every((number, at) => number === typed[at])) fill(editor, found);
      },
    },
  };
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
  const targets = Object.entries(results).map(([property, field]) => [property, field.id] as const);
  const fills = targets.map(([, id]) => id);
  const buttonOf = (button: Button) => {
    const fill = (editor: Editor, found: object) => {
      const record: Record<string, unknown> = { ...found, ...button.registry.derive?.(found as never) };
      // What the register leaves empty is absent, as if it had never been asked for.
      for (const [property, id] of targets)
        editor.set(id, record[property] === '' ? undefined : (record[property] ?? undefined));
    };
    return {
      ...lookupButton(
        { when: numbers[0]!.when, ...button },
        numbers.map(({ id }) => id),
        fill,
      ),
      fills,
    };
  };
  return [
    ...numbers.map((number) => ({ ...number, onChange: [clears(...fills), number.onChange ?? []].flat() })),
    ...buttons.map(buttonOf),
    ...Object.values(results).map((field) => ({ ...field, disabled: true as const })),
  ];
}
