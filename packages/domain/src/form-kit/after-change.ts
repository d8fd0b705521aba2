import type { z } from 'zod';
import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FormValues } from '../form-model/types.ts';
import type { Field } from './field.ts';
import { type Editor, editorAt, type Handler } from './handlers.ts';
import { type Layout, placeAt } from './layout.ts';
import { type Schemas, schemasIn } from './schema.ts';

/** Only the fields that follow other answers, and the lists that have such fields. */
const followersIn = (fields: Field[]): Field[] =>
  fields.flatMap((field) => {
    const inner = followersIn(field.fields ?? []);
    return field.follows || inner.length > 0 ? { ...field, fields: inner } : [];
  });

function follow(followers: Field[], editor: Editor) {
  const { operations, entry } = editor;
  for (const { id, follows, fields = [], multiple } of followers) {
    follows?.(editor);
    if (fields.length === 0) continue;
    const entries = multiple ? [...((editor.here[id] ?? []) as unknown[]).keys()] : [];
    const paths: (EntryPath | undefined)[] = multiple ? entries.map((at) => `${pathIn(entry, id)}.${at}`) : [entry];
    for (const path of paths) follow(fields, editorAt(operations, path));
  }
}

/** What every change of a form brings along. */
export function afterChange(layout: Layout, answers: z.ZodObject): Handler {
  const followers = followersIn(layout.subforms.flatMap(({ fields }) => fields));

  /** By which schema a choice or a file was accepted: this runs at every key press, on cheap phones. */
  const accepted = new WeakMap<object, z.ZodType>();
  const refusedIn = (given: FormValues, schemas: Schemas, at = ''): string[] =>
    Object.entries(given).flatMap(([id, answer]) => {
      const path = at + id;
      const schema = schemas[id];
      const isObject = typeof answer === 'object' && answer !== null;
      if (!schema || (isObject && accepted.get(answer) === schema)) return [];
      const inEntry = schemasIn(schema);
      if (Array.isArray(answer) && Object.keys(inEntry).length > 0)
        return answer.flatMap((entry, index) => refusedIn(entry ?? {}, inEntry, `${path}.${index}.`));
      const { issues = [] } = schema.safeParse(answer).error ?? {};
      if (isObject && issues.length === 0) accepted.set(answer, schema);
      return issues.map((issue) => [path, ...issue.path].join('.'));
    });

  /** Clears refused answers that a change has hidden: nobody could find and mend them. */
  const forgetHidden: Handler = ({ form, operations }) => {
    const refused = refusedIn(form, answers.shape);
    const hidden = refused.flatMap((path) => {
      const place = placeAt(layout, form, path);
      return place?.isShown ? [] : (place?.path ?? path);
    });
    if (hidden.length > 0) operations.resetFields(hidden);
  };

  return ({ operations }) => {
    const top = editorAt(operations);
    follow(followers, top);
    forgetHidden(top);
  };
}
