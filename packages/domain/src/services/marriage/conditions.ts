import { all, any, type Condition, has, inForm, inPeriod, is, not, type Period } from '../../form-kit/conditions.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';
import { calculateMarriageSolemnizedDate } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';

/** The answers that steer the whole form; they can be asked from inside a list entry too. */
export const hasOneWife = inForm(is('marriageHasMultipleSpouse', 'no'));
export const hasSeveralWives = inForm(is('marriageHasMultipleSpouse', 'yes'));
export const isJoint = inForm(is('marriageApplicationSubmitted', 'jointly'));
export const isSingle = inForm(is('marriageApplicationSubmitted', 'singly'));

/** In a marriage with several wives the applying one is "wife1" to "wife4". */
const isApplicant = (party: string) => inForm(is('whoIsApplyingForMarriageService', party));

/** The party applies, together with the other or alone. */
export const applies = (party: string) => any(isJoint, isApplicant(party));

/** Another party applies alone; unlike `not(applies(party))` this does not hold while nothing is answered yet. */
export const appliesWithout = (party: string) => all(isSingle, not(isApplicant(party)));

/** Asks about the wife in whose entry the question stands; outside of one it asks about nobody. */
export const ofThisWife =
  (ask: (party: string) => Condition): Condition =>
  (scope) => {
    const place = scope.entry?.split('.')[1];
    return place !== undefined && ask(`wife${Number(place) + 1}`)(scope);
  };

/** The husband of several wives says of each why she doesn't apply with him. */
export const givesReasonPerWife = all(hasSeveralWives, isSingle, isApplicant('husband'));

/** How many entries a list has beyond the number of wives; NaN while one of the two is unknown. */
const surplusIn = (list: string, { form }: Scope) =>
  ((form[list] as unknown[] | undefined)?.length ?? Number.NaN) - Number(choice(form.specifyMultipleSpouseNumber));

export const hasFewerThanWives =
  (list: string): Condition =>
  (scope) =>
    surplusIn(list, scope) < 0;

/** There are more entries than wives and `others` who have one. */
export const hasMoreThanWives =
  (list: string, others = 0): Condition =>
  (scope) =>
    surplusIn(list, scope) > others;

/** With several wives it is the first one's date, and there is none (null) before there are entries for them. */
function effectiveMarriageDate({ form }: Scope) {
  if (choice(form.marriageHasMultipleSpouse) !== 'yes') return form.dateOfMarriage;
  const wives = form.polyandryWivesDetails as FormValues[] | undefined;
  return wives ? wives[0]?.polyandryDateOfMarriage : null;
}

const marriedIn =
  (...periods: Period[]): Condition =>
  (scope) =>
    periods.includes(calculateMarriageSolemnizedDate(effectiveMarriageDate(scope))!);

export const isBefore2010 = marriedIn('BEFORE_2010');
export const isFrom2010 = marriedIn('BETWEEN_2010_2024');
export const isFrom2025 = marriedIn('AFTER_2024');
export const isBeforeCode = marriedIn('BEFORE_2010', 'BETWEEN_2010_2024');

/** By the date of a marriage with one wife: each of several has her own. */
export const isUnderCodeOrUndated = inPeriod('dateOfMarriage', 'AFTER_2024');
export const isUnderCode = all(has('dateOfMarriage'), isUnderCodeOrUndated);
