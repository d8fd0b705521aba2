import { all, any, type Condition, inForm, is, not } from '../../form-kit/conditions.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';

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

/** The husband of several wives says of each why she doesn't apply with him. */
export const givesReasonPerWife = all(hasSeveralWives, isSingle, isApplicant('husband'));

/** Each of several wives and the husband, as value and name; nobody while the number of wives isn't chosen. */
export function severalParties({ form }: Scope): [value: string, name: string][] {
  const count = hasSeveralWives({ form, here: form }) ? Number(choice(form.specifyMultipleSpouseNumber) ?? 0) : 0;
  const wives = Array.from({ length: count }, (_, at): [string, string] => [`wife${at + 1}`, `Wife ${at + 1}`]);
  return count > 0 ? [...wives, ['husband', 'Husband']] : [];
}

/** The same in every marriage: wife and husband unless there are several wives. */
export function parties(scope: Scope): [value: string, name: string][] {
  const several = severalParties(scope);
  return several.length > 0 ? several : Object.entries({ wife: 'Wife', husband: 'Husband' });
}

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
