import type { FormOperations } from '../form-model/types.ts';
import { copiesBy } from '../form-session/copies.ts';
import { isAnswered, type ShownField } from '../form-session/shown-form.ts';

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

/** Whether people can't answer it themselves. */
export const isTold = ({ config, disabled }: ShownField) => disabled || config.type === 'action';

/** Where people's own answers write. All else that was sent shows what e-KYCs and registers have told. */
export function givenPaths(fields: ShownField[], form: FormOperations): Set<string> {
  const boxes = fields.filter(({ config, value }) => config.type === 'checkbox' && value);
  const copies = boxes.flatMap((box) => [...copiesBy(box, form.getData(), form)]);
  return new Set([
    ...fields.filter((field) => !isTold(field)).map(({ path }) => path),
    ...copies.filter(([, copy]) => isAnswered(copy)).map(([path]) => path),
  ]);
}
