import type { Field } from './fields.ts';
import { type Layout, visitShown } from './layout.ts';
import type { Rule } from './rules.ts';
import { choice, isMissing } from './scope.ts';

/** An absent list is no answer that a person left out: a change begins every list that is demanded. */
const isUnanswered = ({ type, neededUntouched }: Field, answer: unknown) =>
  Array.isArray(answer) ? answer.length === 0 : (type !== 'object' || neededUntouched) && isMissing(answer);

const isNotOffered = ({ options, accepts = [] }: Field, answer: unknown) =>
  Array.isArray(options) &&
  [answer].flat().some((chosen) => {
    const value = choice(chosen);
    return value !== undefined && !accepts.includes(value) && !options.some((option) => option.value === value);
  });

/** Demands the answers that are needed where they show, and only such choices as are offered there. */
export const demandsOf =
  (layout: Layout): Rule =>
  ({ form }, report) =>
    visitShown(
      layout,
      form,
      (field, answer) => (isUnanswered(field, answer) ? field.needed !== undefined : isNotOffered(field, answer)),
      ({ field, path, scope, answer, isLocked, isNeeded }) => {
        const { needed } = field;
        if (!isUnanswered(field, answer)) {
          if (!isLocked) report(path, 'Please choose one of the options');
        } else if (isNeeded) report(path, typeof needed === 'string' ? needed : needed!(scope));
      },
    );
