import { pathIn } from '../form-model/paths.ts';
import type { EntryPath, FormOperations, FormValues } from '../form-model/types.ts';
import { always } from './conditions.ts';
import type { Field } from './fields.ts';
import { visitAll } from './layout.ts';
import { isMissing, isSame, type Scope, scopeAt } from './scope.ts';

/** Answers that hold only as long as their ground does: who gave them, or what was read out. */
interface Testimony {
  field: Field;
  entry?: EntryPath;
  ground: string;
  answers: [id: string, answer: unknown][];
}

export const isTestimony = ({ given, statement }: Field) => given !== undefined || statement !== undefined;

/** What a recording says, or who is identified; nothing while nobody is. */
function groundOf({ statement, fills = [], isIdentified = always }: Field, scope: Scope) {
  if (statement) return statement(scope, '');
  const [name, birthDate] = fills.map((id) => scope.here[id]);
  return isMissing(name) || !isIdentified(scope) ? undefined : JSON.stringify([name, birthDate]);
}

/**
 * Notes what was testified so far. The function that it returns is to be called after a change: it takes away what was
 * given in another person's name, or said in other words, unless the change itself has written it.
 */
export function noteTestimonies(fields: Field[], form: FormValues) {
  const testimonies: Testimony[] = [];
  visitAll(
    fields,
    (entry) => scopeAt(form, entry),
    (field, scope) => {
      if (!isTestimony(field)) return;
      const { id, given = [id] } = field;
      const answers = given.map((each): [string, unknown] => [each, scope.here[each]]);
      const left = answers.filter(([, answer]) => !isMissing(answer));
      const ground = left.length > 0 && groundOf(field, scope);
      if (ground) testimonies.push({ field, entry: scope.entry, ground, answers: left });
    },
  );
  return (operations: FormOperations) => {
    for (const { field, entry, ground, answers } of testimonies) {
      const now = scopeAt(operations.getData(), entry);
      if (groundOf(field, now) === ground) continue;
      const left = answers.filter(([id, answer]) => isSame(now.here[id], answer));
      if (left.length > 0) operations.resetFields(left.map(([id]) => pathIn(entry, id)));
    }
  };
}
