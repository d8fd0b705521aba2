import type { z } from 'zod';
import { valueAt } from '../form-model/paths.ts';
import type { EntryPath, FormOperations, FormValues } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { type Editor, editorAt, type Handler } from './handlers.ts';
import { findField, type Layout, showsSubform, visitAll, visitShown } from './layout.ts';
import { settled } from './operations.ts';
import { isTestimony, noteTestimonies } from './testimony.ts';

const isList = ({ type, multiple }: Field) => type === 'object' && multiple === true;

/** Only the fields of a kind, and the lists that have such fields: every change asks them, and there are few. */
const only = (isOfKind: (field: Field) => boolean, fields: Field[]): Field[] =>
  fields.flatMap((field) => {
    const inner = only(isOfKind, field.fields ?? []);
    return isOfKind(field) || inner.length > 0 ? { ...field, fields: inner } : [];
  });

/** Runs the handlers of a changed field, and what every change brings along. */
export type Change = (operations: FormOperations, entry: EntryPath | undefined, handlers: Handler[]) => void;

export function changesOf(layout: Layout, answers: z.ZodObject, defaults?: FormValues): Change {
  const settle = settled(layout.subforms, defaults);
  const subformsWith = (isOfKind: (field: Field) => boolean) =>
    layout.subforms.map((subform) => ({ ...subform, fields: only(isOfKind, subform.fields) }));
  const followers = subformsWith(({ onAnyChange }) => onAnyChange !== undefined);
  const testimonies = layout.subforms.flatMap(({ fields }) => only(isTestimony, fields));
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
    const settleTestimonies = noteTestimonies(testimonies, operations.getData());
    const at = (entry?: EntryPath) => editorAt(operations, entry);
    for (const handler of handlers) handler(at(entry));
    const top = at();
    for (const subform of followers) {
      const follow = ({ onAnyChange }: Field, editor: Editor, isShown: boolean) => onAnyChange?.(editor, isShown);
      visitAll(subform.fields, at, follow, showsSubform(layout, subform, top));
    }
    settleTestimonies(operations);
    beginLists(top);
    clearRefused(top);
  };
}
