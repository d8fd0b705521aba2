import { readDate } from '../form-model/dates.ts';
import type { Field } from './fields.ts';
import { type Layout, visitShown } from './layout.ts';
import type { Rule } from './rules.ts';
import { choice, isMissing, type Scope } from './scope.ts';

export const NOT_OFFERED = 'Please choose one of the options';

/** An absent list is no answer that a person left out: a change begins every list that is demanded. */
const isUnanswered = ({ type, neededUntouched }: Field, answer: unknown) =>
  Array.isArray(answer) ? answer.length === 0 : (type !== 'object' || neededUntouched) && isMissing(answer);

/** Lists that the server gives are known to it alone. */
function isNotOffered({ options, accepts = [] }: Field, answer: unknown, scope: Scope) {
  const offered = typeof options === 'function' ? options(scope) : options;
  if (!Array.isArray(offered)) return false;
  const values = new Set<unknown>([...accepts, ...offered.map(({ value }) => value)]);
  // An e-KYC's text can stand in a choice's place.
  const isTold = (chosen: unknown) => offered.some(({ label }) => label.en === chosen);
  return [answer].flat().some((chosen) => !values.has(choice(chosen)) && !isTold(chosen));
}

/** What is wrong with an answer that a person gave; what an e-KYC or a register has told stays as they spell it. */
function faultIn(field: Field, answer: unknown, scope: Scope) {
  if (field.type === 'date' && !readDate(answer)) return 'Please enter a date';
  if (field.faultOf) return field.faultOf(scope);
  return isNotOffered(field, answer, scope) ? NOT_OFFERED : undefined;
}

/** Demands the answers that are needed where they show, and only such as can be given there. */
export const demandsOf =
  (layout: Layout): Rule =>
  ({ form }, report) =>
    visitShown(
      layout,
      form,
      (field, answer) => {
        const { needed, options, type } = field;
        return isUnanswered(field, answer) ? needed !== undefined : options !== undefined || type === 'date';
      },
      ({ field, path, scope, answer, isLocked, isNeeded }) => {
        const { needed } = field;
        if (isUnanswered(field, answer)) {
          if (isNeeded) report(path, typeof needed === 'string' ? needed : needed!(scope));
          return;
        }
        const fault = isLocked ? undefined : faultIn(field, answer, scope);
        if (fault) report(path, fault);
      },
    );
