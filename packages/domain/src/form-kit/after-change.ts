import type { z } from 'zod';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath } from '../form-model/types.ts';
import type { Field } from './fields.ts';
import { type Editor, editorAt, type Handler } from './handlers.ts';
import { findField, type Layout } from './layout.ts';

/** Only the fields that follow other answers, and the lists that have such fields. */
const followersIn = (fields: Field[]): Field[] =>
  fields.flatMap((field) => {
    const inner = followersIn(field.fields ?? []);
    return field.onAnyChange || inner.length > 0 ? { ...field, fields: inner } : [];
  });

function follow(followers: Field[], editor: Editor) {
  const { operations, entry } = editor;
  for (const { id, onAnyChange, fields = [], multiple } of followers) {
    onAnyChange?.(editor);
    if (fields.length === 0) continue;
    const entries = multiple ? [...((editor.here[id] ?? []) as unknown[]).keys()] : [];
    const paths: (EntryPath | undefined)[] = multiple ? entries.map((at) => `${pathIn(entry, id)}.${at}`) : [entry];
    for (const path of paths) follow(fields, editorAt(operations, path));
  }
}

/** Runs after every change: updates the answers that follow from others, and clears refused ones that are hidden. */
export function afterChange(layout: Layout, answers: z.ZodObject): Handler {
  const followers = followersIn(layout.subforms.flatMap(({ fields }) => fields));

  /** Nobody could find and mend them. */
  const clearHidden: Handler = ({ form, operations }) => {
    const { issues = [] } = answers.safeParse(form, { jitless: true }).error ?? {};
    const hidden = issues.flatMap((issue) => {
      const path = issue.path.join('.');
      const found = findField(layout, form, path);
      return found?.isShown ? [] : (found?.path ?? path);
    });
    if (hidden.length > 0) operations.resetFields([...new Set(hidden)]);
  };

  return ({ operations }) => {
    const top = editorAt(operations);
    follow(followers, top);
    clearHidden(top);
  };
}
