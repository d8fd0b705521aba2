import { all, type Condition, has, inPeriod, type Period } from '../../form-kit/conditions.ts';
import { choice, type Scope } from '../../form-kit/scope.ts';
import { calculateMarriageSolemnizedDate } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';

/** With several wives it is the first one's date, and there is none (null) before there are entries for them. */
function effectiveMarriageDate({ form }: Scope) {
  if (choice(form.marriageHasMultipleSpouse) !== 'yes') return form.dateOfMarriage;
  const wives = form.polyandryWivesDetails as FormValues[] | undefined;
  return wives ? wives[0]?.polyandryDateOfMarriage : null;
}

const marriedIn =
  (...bands: Period[]): Condition =>
  (scope) =>
    bands.includes(calculateMarriageSolemnizedDate(effectiveMarriageDate(scope))!);

export const isBefore2010 = marriedIn('BEFORE_2010');
export const isFrom2010 = marriedIn('BETWEEN_2010_2024');
export const isFrom2025 = marriedIn('AFTER_2024');
export const isBeforeCode = marriedIn('BEFORE_2010', 'BETWEEN_2010_2024');

/** Only a husband with one wife can have married under the Code. */
export const isUnderCode = all(has('dateOfMarriage'), inPeriod('dateOfMarriage', 'AFTER_2024'));
