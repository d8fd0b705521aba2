import type { z } from 'zod';
import { valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import type { Field } from './field.ts';
import { type Layout, type Place, placeAt } from './layout.ts';
import type { Rule } from './rules.ts';
import { isMissing, scopeAt } from './scope.ts';

const withInner = (fields: Field[]): Field[] => fields.flatMap((field) => [field, ...withInner(field.fields ?? [])]);

/** Whether an answer is missing that nobody can give: what should have filled in the locked field did not know it. */
function unknownIn({ subforms }: Layout) {
  const fields = withInner(subforms.flatMap(({ fields }) => fields));
  const fillers = new Map(fields.flatMap((filler) => (filler.fills ?? []).map((id) => [id, filler])));
  // What a person can type as well is no sign that anything was looked up.
  const told = new Set(fields.filter(({ disabled }) => disabled).map(({ id }) => id));
  return (form: FormValues, { field, path, scope, isLocked }: Place) => {
    const { type, id, fills = [] } = fillers.get(field.id) ?? {};
    const signs = type === 'aadhaar-ekyc' ? [id!] : fills.filter((each) => told.has(each));
    return isLocked && signs.some((each) => !isMissing(scope.here[each])) && isMissing(valueAt(form, path));
  };
}

const isOfRightKinds = ({ issues }: z.core.ParsePayload) =>
  issues.every(({ input, continue: isRightKind }) => isRightKind || input === undefined);

/**
 * The schema with rules over several answers. They speak as soon as every answer is of its kind, and only where a person
 * can do something about it.
 */
export function judged(answers: z.ZodObject, layout: Layout, rules: Rule[]) {
  const isUnknown = unknownIn(layout);
  return answers.superRefine(
    (values, context) => {
      const report = (path: string, message: string) => {
        const place = placeAt(layout, values, path);
        if (place && (!place.isShown || isUnknown(values, place))) return;
        context.addIssue({ code: 'custom', message, path: [path] });
      };
      for (const rule of rules) rule(scopeAt(values), report);
    },
    { when: isOfRightKinds },
  );
}
