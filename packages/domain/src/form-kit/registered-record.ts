import { z } from 'zod';
import type { FieldConfig, FormValues, ServiceConfig } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import type { Editor } from './handlers.ts';
import { lookupButton, type Registry, typedNumber } from './lookup.ts';
import { isSame, type Scope } from './scope.ts';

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

/**
 * What the record can bring back into answers that have been emptied since. Others have been changed: what each of them
 * would clear in the registered application, such as the district of another State, does not fit any more. An unticked
 * box is no empty answer.
 */
function stillFitting(record: FormValues, { form: now, operations }: Editor, fields: FieldConfig[]): FormValues {
  operations.setFields(record);
  for (const { id, onChange } of fields) {
    if (isEmpty(now[id]) || isSame(now[id], operations.getField(id))) continue;
    operations.setField(id, now[id]);
    onChange?.(operations);
  }
  const left = operations.getData();
  operations.setFields(now);
  const fits = ([id, told]: [string, unknown]) =>
    isEmpty(now[id]) && typeof told !== 'boolean' && isSame(told, left[id]);
  return Object.fromEntries(Object.entries(record).filter(fits));
}

/** What a registered application holds, brought into the form by its number, and gone with it. */
export function registeredRecord({ number, button, slug, form, isNeeded, except = [] }: RegisteredRecord): Field[] {
  const registry: Registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  };
  const askedHere = [...except, number.id];
  const fetch = lookupButton({ id: button, when: number.when, registry }, [number.id], (editor, found) => {
    const record = withoutEmpty(found as FormValues);
    for (const id of askedHere) delete record[id];
    const fetched: FetchedRecord = { number: typedNumber(editor.here[number.id]), filled: Object.keys(record) };
    const { validationSchema, formConfig } = form();
    let brought = record;
    if (isFetched(editor)) {
      const fields = formConfig.subforms.flatMap((subform) => subform.fields);
      const told = fields.filter(({ id }) => !askedHere.includes(id));
      brought = stillFitting(record, editor, told);
    } else {
      const { shape } = validationSchema;
      editor.clear(...Object.keys(editor.form).filter((id) => id in shape && !askedHere.includes(id)));
    }
    editor.operations.setFields({ ...editor.form, ...brought, [button]: fetched });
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
      // Other questions can clear the number as well.
      onAnyChange(editor) {
        const found = editor.here[button] as FetchedRecord | undefined;
        if (found && !isFetched(editor)) editor.clear(button, ...found.filled);
      },
    },
  ];
}
