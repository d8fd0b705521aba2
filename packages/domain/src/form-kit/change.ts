import type { z } from 'zod';
import { pathIn, valueAt } from '../form-model/paths.ts';
import type { EntryPath, FormOperations, FormValues } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { type Editor, editorAt, type Handler } from './handlers.ts';
import { findField, type Layout, showsSubform, visitShown } from './layout.ts';
import { settled } from './operations.ts';

const isList = ({ type, multiple }: Field) => type === 'object' && multiple === true;

/** Only the fields of a kind, and the lists that have such fields: every change asks them, and there are few. */
const only = (isOfKind: (field: Field) => boolean, fields: Field[]): Field[] =>
  fields.flatMap((field) => {
    const inner = only(isOfKind, field.fields ?? []);
    return isOfKind(field) || inner.length > 0 ? { ...field, fields: inner } : [];
  });

function follow(followers: Field[], editor: Editor, isAroundShown: boolean) {
  const { operations, entry } = editor;
  for (const { id, when, onAnyChange, fields = [], multiple } of followers) {
    const isShown = isAroundShown && (!when || when(editor));
    onAnyChange?.(editor, isShown);
    if (fields.length === 0) continue;
    const entries = multiple ? [...((editor.here[id] ?? []) as unknown[]).keys()] : [];
    const paths: (EntryPath | undefined)[] = multiple ? entries.map((at) => `${pathIn(entry, id)}.${at}`) : [entry];
    for (const path of paths) follow(fields, editorAt(operations, path), isShown);
  }
}

/** Runs the handlers of a changed field, and what every change brings along. */
export type Change = (operations: FormOperations, entry: EntryPath | undefined, handlers: Handler[]) => void;

export function changesOf(layout: Layout, answers: z.ZodObject, defaults?: FormValues): Change {
  const settle = settled(layout.subforms, defaults);
  const subformsWith = (isOfKind: (field: Field) => boolean) =>
    layout.subforms.map((subform) => ({ ...subform, fields: only(isOfKind, subform.fields) }));
  const followers = subformsWith(({ onAnyChange }) => onAnyChange !== undefined);
  const demandedLists = { ...layout, subforms: subformsWith((field) => isList(field) && field.needed !== undefined) };

  /** Renderers may leave out lists that nobody has touched; a demanded one is missed only where it is there. */
  const beginLists = ({ form, operations }: Editor) =>
    visitShown(
      demandedLists,
      form,
      (field, answer) => field.needed !== undefined && !answer,
      ({ path }) => operations.setField(path, []),
    );

  /** Clears refused answers that nobody could find and mend: hidden ones, and emptied ones that left a trace. */
  const clearRefused = (editor: Editor) => {
    const { form, operations } = editor;
    const { issues = [] } = answers.safeParse(form, { jitless: true }).error ?? {};
    const cleared = issues.flatMap((issue) => {
      const path = issue.path.join('.');
      const found = findField(layout, form, path);
      const answer = found && valueAt(form, found.path);
      return found?.isShown && answer !== '' && answer !== null ? [] : (found?.path ?? path);
    });
    if (cleared.length > 0) operations.resetFields([...new Set(cleared)]);
  };

  return (given, entry, handlers) => {
    const operations = settle(given);
    const editor = editorAt(operations, entry);
    for (const handler of handlers) handler(editor);
    const top = editorAt(operations);
    for (const subform of followers) follow(subform.fields, top, showsSubform(layout, subform, top));
    beginLists(top);
    clearRefused(top);
  };
}
