import { all, any, type Condition, has, inForm, is, not } from '../../form-kit/conditions.ts';
import { checkDecreePassDate } from '../../form-model/dates.ts';
import type { Party } from './parties.ts';

/** What the first answers decide for the whole form; list entries can ask as well. */

const endedIn =
  (period: ReturnType<typeof checkDecreePassDate>): Condition =>
  ({ form }) =>
    checkDecreePassDate(form.finalDateOfDecreePassed) === period;
export const endedBeforeCode = endedIn('BEFORE_DECREE_DATE');
export const endedUnderCode = endedIn('AFTER_DECREE_DATE');
export const isEndDated = has('finalDateOfDecreePassed');

const isDecreePassed = is('formOfDivorce', 'decree-has-been-passed');
/** Customary law ends no marriage under the Code. */
export const hasDecree = any(endedUnderCode, isDecreePassed);
/** The same, where an answer from before the date was taken away doesn't count. */
export const hasDatedDecree = any(endedUnderCode, all(endedBeforeCode, isDecreePassed));

/** A marriage that ended under the Code has been registered: nobody is asked. */
export const isRegistered = any(endedUnderCode, inForm(is('isMarriageRegistered', 'yes')));
export const isUnregistered = inForm(is('isMarriageRegistered', 'no'));

/** What the record of a registered marriage lacks, nobody can give: its fields are closed. */
export const canBeGiven = not(all(isRegistered, inForm(has('actionButton'))));

export const isSingle = is('applicationSubmittedJointlyOrSingly', 'singly');
export const isJoint = is('applicationSubmittedJointlyOrSingly', 'jointly');

export const appliesAlone = (party: Party) => is('whoIsApplying', party);
export const applies = (party: Party) => any(isJoint, appliesAlone(party));
