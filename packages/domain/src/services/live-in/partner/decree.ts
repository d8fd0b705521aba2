import { courtIn } from '../../../form-kit/blocks/court.ts';
import { decree } from '../../../form-kit/blocks/decree.ts';
import { all, any, type Condition, has, is, not } from '../../../form-kit/conditions.ts';
import { choices, type Field } from '../../../form-kit/fields.ts';
import { fixed } from '../../../form-kit/fixed.ts';
import { amend } from '../../../form-kit/revise.ts';
import { checkCommencementDate } from '../../../form-model/dates.ts';
import { COMMON, type OwnTerms } from './decree-terms.ts';
import type { EndOfMarriageIds } from './partner.ts';

export const SUPREME_COURT = choices({ 'supreme-court-india': 'The Supreme Court of India' });

/** How a partner's marriage ended; `byNumber` offers to look the case up. */
export function endOfMarriage(ids: EndOfMarriageIds, own: OwnTerms, byNumber: string): Field[] {
  const { differences, ...terms } = own;
  const { proof, court, mode, supremeCourt } = ids;
  const { isSupremeCourt } = courtIn(court);
  const isOtherJudgement = all(is(proof, terms.values.judgement), not(isSupremeCourt));
  const isUnderCode: Condition = ({ here }) => checkCommencementDate(here[ids.date]) === 'AFTER';
  const labels = { ...terms.labels, byNumber };
  const described = { when: any(isSupremeCourt, is(mode, terms.values.byHand)) };
  const fields = amend(decree({ ids, ...terms, labels, lists: {}, isUnderCode }), ids, {
    mode: { when: isOtherJudgement, neededWhen: has(court) },
    supremeCourt: { options: SUPREME_COURT, ...fixed(supremeCourt, SUPREME_COURT[0]!) },
    caseNumber: described,
    caseYear: described,
    cnrOnDecree: described,
    upload: described,
  });
  return amend(amend(fields, ids, COMMON), ids, differences);
}
