import { court, courtIn, SUPREME_COURT } from '../../form-kit/blocks/court.ts';
import { any, chosenIn } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';
import { fixed } from '../../form-kit/fixed.ts';
import { amend } from '../../form-kit/revise.ts';

type Court = Parameters<typeof court>[0];

/** A case before a court, as this form speaks of it. */
export const courtCase = (own: Court): Field[] =>
  amend(court(own), own.ids, {
    courtAddress: { name: 'Court Address ', placeholder: 'Court Address' },
    finalOrder: { name: 'Final order' },
    supremeCourt: fixed(own.ids.supremeCourt!, SUPREME_COURT[0]!),
  });

/** The ids of a case of any court: each register has a button of its own. */
export type CaseIds = Record<
  | ('cnrNumber' | 'highCourtButton' | 'districtCourtButton' | 'courtAddress' | 'filingDate' | 'caseType')
  | ('caseStatus' | 'objection' | 'finalOrder' | 'state' | 'district' | 'complex' | 'establishment')
  | ('districtCourt' | 'highCourt' | 'supremeCourt' | 'caseNumber' | 'caseYear' | 'diaryNumber')
  | ('cnrOnDecree' | 'upload'),
  string
>;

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
