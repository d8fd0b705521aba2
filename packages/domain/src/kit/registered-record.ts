import type { FormValues } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { type Editor, inTurn } from './handlers.ts';
import { find, lookupButton, type Registry } from './lookup.ts';

interface RegisteredRecord {
  number: Field;
  /** The button's id. Its answer notes which answers the record has brought. */
  button: string;
  /** The service that registered it. */
  slug: string;
  /** Writes what follows from the record. */
  follow?: (editor: Editor) => void;
}

/** What a registered application holds, laid over the form by its number. Another number takes all of it away. */
export function registeredRecord({ number, button, slug, follow }: RegisteredRecord): Field[] {
  const registry: Registry = {
    empty: 'Old Registration Number is required',
    failure: 'Failed to fetch registration',
    find: (api, [registrationNumber = '']) =>
      api.form.getFormDataByRegistrationNumber({ params: { slug, registrationNumber } }),
  };
  const forget = (editor: Editor) => {
    const brought = editor.here[button];
    if (Array.isArray(brought)) editor.clear(button, ...brought.map(String));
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
          editor.operations.setFields({ ...editor.form, ...record, [button]: Object.keys(record) });
          follow?.(editor);
        },
      },
      { when: number.when },
    ),
  ];
}
