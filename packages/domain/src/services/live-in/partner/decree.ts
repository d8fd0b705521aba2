import { COURTS, court, courtIn } from '../../../form-kit/blocks/court.ts';
import { all, any, type Condition, has, is, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { choices, date, file, select, text } from '../../../form-kit/fields.ts';
import { byId } from '../../../form-kit/ids.ts';
import { amend, cascade } from '../../../form-kit/revise.ts';
import { checkCommencementDate } from '../../../form-model/dates.ts';
import { fixed } from '../fixed.ts';
import { COMMON, type Terms } from './decree-terms.ts';
import type { decreeIds } from './ids.ts';

export const SUPREME_COURT = choices({ 'supreme-court-india': 'The Supreme Court of India' });

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
export function decree(ids: ReturnType<typeof decreeIds>, { values, labels, fields: own }: Terms): Field[] {
  const { date: day, way, proof, court: whichCourt, mode, ...others } = ids;
  const { certificateNumber, organization, organizationAddress, organizationProof, ...ofCase } = others;
  const isUnderCode: Condition = ({ here }) => checkCommencementDate(here[day]) === 'AFTER';
  const isJudgement = is(proof, 'judgment-number');
  const { isSupremeCourt, ...lowerCourts } = courtIn(whichCourt);
  const ofCustomaryLaw = { when: is(way, 'customary-laws') };
  const [supremeCourt] = SUPREME_COURT;
  const fields = [
    date(day, ''),
    select(
      way,
      '',
      { [values.decree]: labels.decree, 'customary-laws': 'Customary Laws' },
      { when: all(has(day), not(isUnderCode)) },
    ),
    select(
      proof,
      '',
      { 'judgment-number': labels.judgement, 'acknowledgement-number': labels.certificate },
      { when: all(has(day), any(isUnderCode, is(way, values.decree))) },
    ),
    select(whichCourt, '', COURTS, { when: isJudgement }),
    select(
      mode,
      '',
      { 'providing-cnr-number': 'By providing CNR Number', [values.byHand]: labels.byHand },
      { when: all(isJudgement, not(isSupremeCourt)), neededWhen: has(whichCourt) },
    ),
    ...court({
      ids: ofCase,
      ...lowerCourts,
      isSupremeCourt,
      byNumber: is(mode, 'providing-cnr-number'),
      byHand: is(mode, values.byHand),
    }),
    text(certificateNumber, '', { when: is(proof, 'acknowledgement-number') }),
    text(organization, '', ofCustomaryLaw),
    text(organizationAddress, '', ofCustomaryLaw),
    file(organizationProof, '', ofCustomaryLaw),
  ];
  const ofDecree = { when: any(isSupremeCourt, is(mode, values.byHand)) };
  const differences = {
    [ids.supremeCourt]: { options: SUPREME_COURT, ...fixed(ids.supremeCourt, supremeCourt!) },
    [ids.cnrOnDecree]: ofDecree,
  };
  const named = amend(amend(amend(fields, byId(ids, COMMON)), byId(ids, own)), differences);
  return cascade([day, way, proof, whichCourt, mode], named);
}
