import { type calculateAge, knownAge, typedAge } from '../form-model/dates.ts';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FormOperations } from '../form-model/types.ts';
import { type Scope, scopeAt } from './scope.ts';

/** Changes the answers around a field; its `form` and `here` show every change made so far. */
export interface Editor extends Scope {
  set(id: string, value: unknown): void;
  clear(...ids: string[]): void;
  fail(id: string, message: string): void;
  /** For what reaches beyond the field's surroundings. */
  operations: FormOperations;
}

export type Handler = (editor: Editor) => void;

export const editorAt = (operations: FormOperations, entry?: EntryPath): Editor => ({
  get form() {
    return operations.getData();
  },
  get here() {
    return scopeAt(operations.getData(), entry).here;
  },
  entry,
  set: (id, value) => operations.setField(pathIn(entry, id), value),
  clear: (...ids) => operations.resetFields(ids.map((id) => pathIn(entry, id))),
  fail: (id, message) => operations.setError(pathIn(entry, id), { message }),
  operations,
});

export const clears =
  (...ids: string[]): Handler =>
  (editor) =>
    editor.clear(...ids);

export const resetsSubforms =
  (...ids: string[]): Handler =>
  ({ operations }) => {
    for (const id of ids) operations.resetSubform(id);
  };

type Age = ReturnType<typeof calculateAge>;

const writesAge =
  (ageOf: (birthDate: unknown) => Age | undefined) =>
  (birthDate: string, age: string, written = ({ year }: Age): unknown => year): Handler =>
  (editor) => {
    const known = ageOf(editor.here[birthDate]);
    editor.set(age, known && written(known));
  };

/** Writes the age that follows from a typed birth date, in years unless it is written otherwise. */
export const countsAge = writesAge(knownAge);
/** The same, with 0 while there is no birth date. */
export const countsAgeFromZero = writesAge(typedAge);
