import type { FormOperations } from '../form-model/types.ts';

/** An e-KYC or a register that tells what it knows. */
export type Tell = (form: FormOperations) => void;

/** What it would write, by path. */
export function toldBy(tell: Tell, form: FormOperations): Map<string, unknown> {
  const told = new Map<string, unknown>();
  const values = form.getData();
  tell({
    ...form,
    setField: (path, answer) => void told.set(path, answer),
    // A registered record is laid over all other answers.
    setFields(all) {
      for (const [id, answer] of Object.entries(all)) if (answer !== values[id]) told.set(id, answer);
    },
    resetFields() {},
  });
  return told;
}
