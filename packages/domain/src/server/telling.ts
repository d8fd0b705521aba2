import { pathIn } from '../form-model/paths.ts';
import type { FormOperations } from '../form-model/types.ts';
import { copiesBy } from '../form-session/copies.ts';
import type { ShownField } from '../form-session/shown-form.ts';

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

/** Where only e-KYCs and registers write, and not people's other answers: what was sent there shows what was told. */
export function toldPaths(fields: ShownField[], form: FormOperations): Set<string> {
  const told = new Set(fields.filter(isTold).map(({ path }) => path));
  for (const field of fields) {
    const { config, entry, value, disabled } = field;
    if (config.age && !disabled) told.delete(pathIn(entry, config.age));
    if (config.type === 'checkbox' && value) {
      for (const path of copiesBy(field, form.getData(), form).keys()) told.delete(path);
    }
  }
  return told;
}
