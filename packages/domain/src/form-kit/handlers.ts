import { calculateAge } from '../form-model/dates.ts';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FormOperations } from '../form-model/types.ts';
import { type Scope, scopeAt } from './scope.ts';

/** Changes the answers around a field; its `form` and `here` show every change made so far. */
export interface Editor extends Scope {
  set(id: string, value: unknown): void;
  clear(...ids: string[]): void;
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

/** One after the other. */
export const inTurn =
  (...handlers: (Handler | undefined)[]): Handler =>
  (editor) => {
    for (const handler of handlers) handler?.(editor);
  };

/** What makes a typed birth date tell the age beside it, in years unless it is written otherwise; 0 without a date. */
export const countsAge = (
  birthDate: string,
  age: string,
  written = ({ year }: ReturnType<typeof calculateAge>): unknown => year,
): { age: string; onChange: Handler } => ({
  age,
  onChange: (editor) => editor.set(age, written(calculateAge(editor.here[birthDate]))),
});
