import { z } from 'zod';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { lookupButton, type Registry, typedNumber } from './lookup.ts';
import type { Scope } from './scope.ts';
import { isEmpty, stillFitting } from './still-fitting.ts';

interface RegisteredRecord {
  number: Field;
  /** The button's id; its answer is a `FetchedRecord`. */
  button: string;
  /** The service that registered it, and its form: whatever that can hold belongs to the record. */
  slug: string;
  form: () => ServiceConfig;
  /** Without the record there is nothing to go on from. */
  isNeeded?: true;
  /** Fields that this form asks again, though the record has an answer. */
  except?: string[];
}

/** What the button's answer remembers: the number, and the ids of the fields that the record has filled. */
const memory = z.object({ number: z.string(), filled: z.array(z.string()) });
export type FetchedRecord = z.infer<typeof memory>;

/** Drops empty answers, in the entries of lists too: they don't count as filled. */
const withoutEmpty = (answers: FormValues): FormValues =>
  Object.fromEntries(
    Object.entries(answers)
      .filter(([, answer]) => !isEmpty(answer))
      .map(([id, answer]) => [id, Array.isArray(answer) ? answer.map(entryWithoutEmpty) : answer]),
  );
const entryWithoutEmpty = (entry: unknown) =>
  typeof entry === 'object' ? withoutEmpty((entry ?? {}) as FormValues) : entry;

/** What a registered application holds, brought into the form by its number, and gone with it. */
export function registeredRecord({ number, button, slug, form, isNeeded, except = [] }: RegisteredRecord): Field[] {
  const registry: Registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  };
  const isTold = (id: string) => id !== number.id && !except.includes(id);
  const fetch = lookupButton({ id: button, when: number.when, registry }, [number.id], (editor, found) => {
    const told = Object.entries(withoutEmpty(found as FormValues)).filter(([id]) => isTold(id));
    let record: FormValues = Object.fromEntries(told);
    if (isFetched(editor)) record = stillFitting(record, editor.form, form());
    else {
      const { shape } = form().validationSchema;
      editor.clear(...Object.keys(editor.form).filter((id) => id in shape && isTold(id)));
    }
    const { filled = [] } = (editor.here[button] ?? {}) as Partial<FetchedRecord>;
    const fetched: FetchedRecord = {
      number: typedNumber(editor.here[number.id]),
      filled: [...new Set([...filled, ...Object.keys(record)])],
    };
    editor.operations.setFields({ ...editor.form, ...record, [button]: fetched });
  });
  /** Whether the number that stands there now has brought the record. */
  const isFetched = ({ here }: Scope) =>
    (here[button] as FetchedRecord | undefined)?.number === typedNumber(here[number.id]);
  return [
    {
      ...number,
      // A blank behind the number makes no other record of it.
      onChange(editor) {
        if (!isFetched(editor)) for (const handler of [number.onChange ?? []].flat()) handler(editor);
      },
    },
    {
      ...fetch,
      holds: memory,
      needed: isNeeded && 'Press "Submit" to fetch the registration',
      onAnyChange(editor) {
        const found = editor.here[button] as FetchedRecord | undefined;
        if (!found) return;
        // Other questions can clear the number as well.
        if (!isFetched(editor)) return editor.clear(button, ...found.filled);
        // What has got lost since is a person's own answer when it is given again.
        const filled = found.filled.filter((id) => !isEmpty(editor.here[id]));
        if (filled.length < found.filled.length) editor.set(button, { ...found, filled });
      },
    },
  ];
}
