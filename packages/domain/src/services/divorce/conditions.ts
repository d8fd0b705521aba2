import { any, type Condition, has, inForm, is } from '../../form-kit/conditions.ts';
import { checkDecreePassDate } from '../../form-model/dates.ts';
import type { Party } from './parties.ts';

/** What the first answers decide for the whole form; list entries can ask as well. */

const endedIn =
  (period: ReturnType<typeof checkDecreePassDate>): Condition =>
  ({ form }) =>
    checkDecreePassDate(form.finalDateOfDecreePassed) === period;
export const endedBeforeCode = endedIn('BEFORE_DECREE_DATE');
export const endedUnderCode = endedIn('AFTER_DECREE_DATE');
export const isEndDated = inForm(has('finalDateOfDecreePassed'));

/** Customary law ends no marriage under the Code. */
export const hasDecree = any(endedUnderCode, inForm(is('formOfDivorce', 'decree-has-been-passed')));

/** A marriage that ended under the Code has been registered: nobody is asked. */
export const isRegistered = any(endedUnderCode, inForm(is('isMarriageRegistered', 'yes')));
export const isUnregistered = inForm(is('isMarriageRegistered', 'no'));

export const isSingle = inForm(is('applicationSubmittedJointlyOrSingly', 'singly'));
export const isJoint = inForm(is('applicationSubmittedJointlyOrSingly', 'jointly'));

export const applies = (party: Party) => any(isJoint, inForm(is('whoIsApplying', party)));
