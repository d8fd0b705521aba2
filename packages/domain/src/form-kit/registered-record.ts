import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { lookupButton, type Registry, typedNumber } from './lookup.ts';
import type { Scope } from './scope.ts';

interface RegisteredRecord {
  number: Field;
  /** The button's id; its answer is a `FetchedRecord`. */
  button: string;
  /** The service that registered it, and its form: whatever that can hold belongs to the record. */
  slug: string;
  form: () => ServiceConfig;
  /** Fields that this form asks again, though the record has an answer. */
  except?: string[];
}

/** What the button's answer remembers. */
export interface FetchedRecord {
  number: string;
  /** The ids of the fields that the record has filled. */
  filled: string[];
}

const isEmpty = (answer: unknown) =>
  answer === undefined || answer === null || answer === '' || (Array.isArray(answer) && answer.length === 0);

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
export function registeredRecord({ number, button, slug, form, except = [] }: RegisteredRecord): Field[] {
  const registry: Registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  };
  const askedHere = [...except, number.id];
  const fetch = lookupButton({ id: button, when: number.when, registry }, [number.id], (editor, found) => {
    // The same record again: what it told may have been changed since.
    if (editor.here[button]) return;
    const record = withoutEmpty(found as FormValues);
    for (const id of askedHere) delete record[id];
    const { shape } = form().validationSchema;
    editor.clear(...Object.keys(editor.form).filter((id) => id in shape && !askedHere.includes(id)));
    const memory: FetchedRecord = { number: typedNumber(editor.here[number.id]), filled: Object.keys(record) };
    editor.operations.setFields({ ...editor.form, ...record, [button]: memory });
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
      // Other questions can clear the number as well.
      onAnyChange(editor) {
        const found = editor.here[button] as FetchedRecord | undefined;
        if (found && !isFetched(editor)) editor.clear(button, ...found.filled);
      },
    },
  ];
}
