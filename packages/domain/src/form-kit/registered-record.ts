import type { z } from 'zod';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import type { Condition } from './conditions.ts';
import type { Field } from './field.ts';
import type { Handler } from './handlers.ts';
import { lookupButton } from './lookup.ts';

interface RegisteredRecord {
  number: Field;
  /** The button's id; its answer remembers which fields the record has filled. */
  button: string;
  /** The service that registered it, and its form: whatever that can hold belongs to the record. */
  slug: string;
  form: () => ServiceConfig;
  /** What this form asks anew, though the record has an answer. */
  except?: string[];
  /** What follows from the record. */
  then?: Handler;
}

const isEmpty = (answer: unknown) => answer === undefined || answer === null || answer === '';

/** The same without what is empty, in the entries of lists too: a record that is silent has told nothing. */
const withoutEmpty = (answers: FormValues): FormValues =>
  Object.fromEntries(
    Object.entries(answers).flatMap(([id, answer]) => {
      if (isEmpty(answer)) return [];
      const isList = Array.isArray(answer);
      return [[id, isList ? answer.map((entry) => (typeof entry === 'object' ? withoutEmpty(entry) : entry)) : answer]];
    }),
  );

/** The record that was fetched has filled in the field. */
export const isFromRecord =
  (button: string, id: string): Condition =>
  ({ form }) =>
    (form[button] as string[] | undefined)?.includes(id) ?? false;

/** What a registered application holds, brought into the form by its number. */
export function registeredRecord({ number, button, slug, form, except = [], then }: RegisteredRecord): Field[] {
  const registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  } satisfies Parameters<typeof lookupButton>[0]['registry'];

  const forget: Handler = (editor) => {
    editor.clear(...((editor.here[button] as string[] | undefined) ?? []), button);
  };
  const fetch = lookupButton({ id: button, registry }, [number.id], (editor, found) => {
    const record = withoutEmpty(found as FormValues);
    for (const id of except) delete record[id];
    // The same record fetched again leaves what a person has added since.
    const isNew = editor.here[button] === undefined;
    const known = Object.keys((form().validationSchema as z.ZodObject).shape);
    if (isNew) editor.clear(...known.filter((id) => !except.includes(id)));
    editor.operations.setFields({ ...editor.form, ...record, [button]: Object.keys(record) });
    then?.(editor);
  });
  return [{ ...number, onChange: [forget, number.onChange ?? []].flat() }, fetch];
}
