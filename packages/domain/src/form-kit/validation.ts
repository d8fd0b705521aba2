import type { z } from 'zod';
import { valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { withInner } from './fields.ts';
import { type FoundField, findField, type Layout } from './layout.ts';
import type { Rule } from './rules.ts';
import { isMissing, scopeAt } from './scope.ts';

/** Tells whether a locked field is empty because its e-KYC or register had no value for it. */
function unknownIn({ subforms }: Layout) {
  const fields = withInner(subforms.flatMap(({ fields }) => fields));
  const fillers = new Map(fields.flatMap((filler) => (filler.fills ?? []).map((id) => [id, filler])));
  // A field that people can also type in doesn't prove a look-up.
  const locked = new Set(fields.filter(({ disabled }) => disabled).map(({ id }) => id));
  return (form: FormValues, { field, path, scope, isLocked }: FoundField) => {
    const { type, id, fills = [] } = fillers.get(field.id) ?? {};
    const isTold = (each: string) => !isMissing(scope.here[each]);
    // A typed Aadhaar number proves nothing, but every e-KYC tells the name.
    const hasAnswered =
      type === 'aadhaar-ekyc'
        ? isTold(id!) && isTold(fills[0]!)
        : fills.some((each) => locked.has(each) && isTold(each));
    return isLocked && hasAnswered && isMissing(valueAt(form, path));
  };
}

/** Rules can judge answers of the right types alone. */
const isOfRightKinds = ({ value, issues }: z.core.ParsePayload) =>
  typeof value === 'object' && value !== null && issues.every(({ continue: isRightKind }) => isRightKind);

/** No person's application has so many: whoever sends one learns no more of it. */
const MOST_ISSUES = 1000;
const ENOUGH = new Error('There are too many issues');

/**
 * The schema of the answers with rules over several of them. The rules run once all answers have the right type; issues
 * at hidden fields are dropped.
 */
export function validation(answers: z.ZodObject, layout: Layout, rules: Rule[]) {
  const isUnknown = unknownIn(layout);
  return answers.superRefine(
    (values, context) => {
      // What its own rule has refused is not complained about twice.
      const refused = new Set(context.issues.map(({ path }) => path?.join('.')));
      const report = (path: string, message: string) => {
        const found = findField(layout, values, path);
        if (refused.has(path) || (found && (!found.isShown || isUnknown(values, found)))) return;
        if (context.issues.length >= MOST_ISSUES) throw ENOUGH;
        context.addIssue({ code: 'custom', message, path: [path] });
      };
      try {
        for (const rule of rules) rule(scopeAt(values), report);
      } catch (error) {
        if (error !== ENOUGH) throw error;
      }
    },
    { when: isOfRightKinds },
  );
}
