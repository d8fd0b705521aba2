import { type Court, court, courtIn, LISTS_BELOW } from '../../form-kit/blocks/court.ts';
import { all, any, chosenIn, never } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';

/** A case before a court, as this form speaks of it. Another place clears only the courts below it. */
export const courtCase = ({ isDistrictCourt = never, isHighCourt = never, byHand = never, ...own }: Court): Field[] =>
  amend(
    court({
      isDistrictCourt,
      isHighCourt,
      byHand: all(any(isDistrictCourt, isHighCourt), byHand),
      clears: LISTS_BELOW,
      ...own,
    }),
    own.ids,
    {
      courtAddress: { name: 'Court Address ', placeholder: 'Court Address' },
      finalOrder: { name: 'Final order' },
      supremeCourt: { disabled: true },
    },
  );

/** The question which court it was, for all but the Supreme Court the one how its case is told, and the case. */
export function caseOfAnyCourt(whichCourt: Field, mode: Field, ids: Court['ids']): Field[] {
  const which = courtIn(whichCourt.id);
  const [byNumber, byHand] = chosenIn(mode);
  return [
    whichCourt,
    { ...mode, when: any(which.isDistrictCourt, which.isHighCourt) },
    ...courtCase({ ids, ...which, byNumber, byHand }),
  ];
}
