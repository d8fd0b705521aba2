import type { FormValues } from '../form-model/types.ts';
import { REQUIRED } from '../records/plain-errors.ts';
import type { Field } from './fields.ts';
import { type Editor, inTurn } from './handlers.ts';
import { find, lookupButton, type Registry } from './lookup.ts';
import { isMissing } from './scope.ts';

interface RegisteredRecord {
  number: Field;
  /** The button's id. Its answer notes which answers the record has brought. */
  button: string;
  /** The service that registered it. */
  slug: string;
  /** Answers that a record replaces, also by nothing: what was given there before is not the record's. */
  replaced?: (record: FormValues) => string[];
  /** The record as the form takes it over, with what follows from it, and without what is undefined. */
  taken?: (record: FormValues, form: FormValues) => FormValues;
}

/** What a registered application holds, laid over the form by its number. Another number takes all of it away. */
export function registeredRecord({
  number,
  button,
  slug,
  replaced = () => [],
  taken = (record) => record,
}: RegisteredRecord): Field[] {
  const registry: Registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  };
  const empty = (editor: Editor, ids: string[]) => {
    if (ids.length > 0) editor.clear(...ids);
    // A reset can leave an empty text or null, which nobody could mend in a closed field.
    for (const id of ids) if (isMissing(editor.here[id])) editor.set(id, undefined);
  };
  const forget = (editor: Editor) => {
    const noted = editor.here[button];
    if (Array.isArray(noted)) empty(editor, [button, ...noted.map(String)]);
  };
  return [
    { ...number, onChange: inTurn(forget, number.onChange) },
    lookupButton(
      button,
      {
        inputs: () => [number.id],
        fetch: (scope, api) => find(registry, [number.id], scope, api),
        fill(editor, found) {
          forget(editor);
          const record = found as FormValues;
          empty(editor, replaced(record));
          const told = Object.entries(taken(record, editor.form)).filter(([, answer]) => answer !== undefined);
          const noted = told.map(([id]) => id);
          editor.operations.setFields({ ...editor.form, ...Object.fromEntries(told), [button]: noted });
        },
      },
      { when: number.when, needed: REQUIRED, neededWhen: number.neededWhen },
    ),
  ];
}
