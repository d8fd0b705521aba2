/*
 * Builds the questions on how a partner's earlier marriage ended, by divorce or by annulment, and
 * the rules that demand their answers. answersTo turns the ids and terms into named conditions,
 * which the builders and the rules share, so both read an answer the same way. endOfMarriage makes
 * the fields, words them and then sets when they are shown and needed; divorce and nullity tie the
 * result to the partner's previous status. The demand functions take the finished fields of the
 * page and list ids in the order in which messages should appear, with a separate step for the
 * Supreme Court.
 */
import { courtIn } from '../../../form-kit/blocks/court.ts';
import { decree } from '../../../form-kit/blocks/decree.ts';
import { all, any, type Condition, has, is, not } from '../../../form-kit/conditions.ts';
import { choices, type Field } from '../../../form-kit/fields.ts';
import { alike, amend, askedWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import { checkCommencementDate } from '../../../form-model/dates.ts';
import { COMMON, DIVORCE, NULLITY, type OwnTerms } from './decree-terms.ts';
import type { EndOfMarriageIds, Partner } from './partner.ts';

/**
 * The only option there is, which is why endOfMarriage also disables the field that offers it.
 */
export const SUPREME_COURT = choices({ 'supreme-court-india': 'The Supreme Court of India' });

/** What the answers about a decree tell. */
function answersTo({ date, way, proof, court, mode }: EndOfMarriageIds, { values }: OwnTerms) {
  const { isDistrictCourt, isHighCourt, isSupremeCourt } = courtIn(court);
  // Anything other than AFTER counts as not under the code, so the negation alone says little
  // about the date. That is why the way is needed only when isDated holds as well.
  const isUnderCode: Condition = ({ here }) => checkCommencementDate(here[date]) === 'AFTER';
  return {
    isDated: has(date),
    isUnderCode,
    isDecree: is(way, values.decree),
    isJudgement: is(proof, values.judgement),
    isSupremeCourt,
    isOfLowerCourt: any(isDistrictCourt, isHighCourt),
    byNumber: is(mode, values.byNumber),
    byHand: is(mode, values.byHand),
  };
}

/** How a partner's marriage ended; `byNumber` offers to look the case up. */
function endOfMarriage(ids: EndOfMarriageIds, own: OwnTerms, byNumber: string): Field[] {
  // The differences are held back because they are applied to the fields that decree() returns,
  // while the remaining terms are its input.
  const { differences, ...terms } = own;
  const { isDated, isUnderCode, isDecree, isJudgement, isSupremeCourt, isOfLowerCourt, byHand } = answersTo(ids, own);
  // Stricter than the condition that shows the proof. With a decree chosen but no date yet, the
  // proof is visible and not needed; once a date is given, it is needed too.
  const isProven = all(isDated, any(isUnderCode, isDecree));
  // The case number and the upload are needed for a judgement whose details are typed in by hand.
  const isDescribed = all(isJudgement, byHand);
  const ofCustomaryLaw = { when: is(ids.way, terms.values.customary) };
  const fields = decree({
    ids,
    ...terms,
    labels: { ...terms.labels, byNumber },
    lists: {},
    isUnderCode,
    clearsTo: { proof: 'organizationProof', court: 'organizationProof', mode: 'organizationProof' },
    clears: { state: [], district: [], complex: [], establishment: [], districtCourt: [], highCourt: [] },
  });
  // Amended with ids in the middle, the differences are keyed by slot. The two layers complete
  // each other: the way, for example, gets its width from COMMON and its message from the
  // differences.
  const worded = amend(amend(fields, ids, COMMON), ids, differences);
  // Conditions come last, on top of the wording. The mode is shown for a judgement as long as the
  // court is not the Supreme Court, but is needed only once a district or high court is chosen.
  // The CNR number on the decree is asked for a Supreme Court judgement, or for one described by
  // hand.
  return amend(worded, ids, {
    way: { neededWhen: all(isDated, not(isUnderCode)) },
    proof: { when: any(all(isDated, isUnderCode), isDecree), neededWhen: isProven },
    mode: { when: all(isJudgement, not(isSupremeCourt)), neededWhen: all(isJudgement, isOfLowerCourt) },
    supremeCourt: { options: SUPREME_COURT, disabled: true },
    caseNumber: { neededWhen: isDescribed },
    cnrOnDecree: { when: all(isJudgement, any(isSupremeCourt, byHand)) },
    upload: { neededWhen: isDescribed },
    organization: ofCustomaryLaw,
    organizationAddress: ofCustomaryLaw,
    organizationProof: ofCustomaryLaw,
  });
}

export const divorce = ({ divorce: ids, previousStatus, caseByNumber }: Partner): Field[] =>
  askedWhen(is(previousStatus, 'divorcee'), endOfMarriage(ids, DIVORCE, caseByNumber), [ids.way, ids.proof]);

export function nullity({ nullity: ids, previousStatus, caseByNumber, name }: Partner): Field[] {
  const { isDated, isUnderCode, isDecree, ...answers } = answersTo(ids, NULLITY);
  const { isJudgement, isOfLowerCourt, byNumber, byHand } = answers;
  // What a lookup by number brings, so these are shown only for a lower court's judgement in that
  // mode.
  const found = [ids.courtAddress, ids.filingDate, ids.caseType, ids.caseStatus, ids.objection, ids.finalOrder];
  // Keyed by real field ids here, hence the computed keys. On the woman's page the proof also
  // waits for a date: an undated decree of nullity leaves it hidden there, while the general rule
  // would show it. For another name the spread of false adds nothing.
  const fields = amend(endOfMarriage(ids, NULLITY, caseByNumber), {
    ...alike(found, { when: all(isJudgement, isOfLowerCourt, byNumber) }),
    ...(name === 'Woman' && { [ids.proof]: { when: all(isDated, any(isUnderCode, isDecree)) } }),
    [ids.state]: { neededWhen: all(isJudgement, byHand) },
    [ids.cnrNumber]: { neededWhen: all(isJudgement, byNumber) },
  });
  return askedWhen(is(previousStatus, 'marriage-annulled'), fields);
}

/** A case that is described by hand. */
const describedIn = (ids: EndOfMarriageIds) => [
  ...[ids.state, ids.district, ids.districtCourt, ids.complex, ids.establishment, ids.highCourt],
  ...[ids.caseNumber, ids.upload],
];

/**
 * The fields of a dissolution by customary law, which both demand functions place last.
 */
const customIn = (ids: EndOfMarriageIds) => [ids.organization, ids.organizationAddress, ids.organizationProof];

/** What the Supreme Court's case asks for, also beside one that was described by hand before. */
function ofSupremeCourt(fields: Field[], ids: EndOfMarriageIds, own: OwnTerms, status: Condition, needed: string) {
  const { isJudgement, isSupremeCourt } = answersTo(ids, own);
  // Replaces the by-hand condition on the case number and upload, so that a Supreme Court
  // judgement demands them without a mode. The previous status is part of it because this
  // condition takes the place of the one the fields had. The amended list is used for the Supreme
  // Court step alone; the steps around it read the fields as given.
  const neededWhen = all(status, isJudgement, isSupremeCourt);
  return amend(fields, ids, { caseNumber: { neededWhen }, upload: { neededWhen, needed } });
}

/** The demands among the fields of a partner's page, in the order in which people are told. */
export const demandsOfNullity = ({ nullity: ids, previousStatus, ...partner }: Partner, fields: Field[]): Rule[] => [
  demands(fields, [ids.date, ids.way, ids.proof, ids.certificateNumber, ids.court]),
  demands(ofSupremeCourt(fields, ids, NULLITY, is(previousStatus, 'marriage-annulled'), partner.supremeCourtsNullity), [
    ids.supremeCourt,
    ids.caseNumber,
    ids.diaryNumber,
    ids.upload,
  ]),
  demands(fields, [ids.mode, ids.cnrNumber, ...describedIn(ids), ...customIn(ids)]),
];

/**
 * The upload is listed twice on purpose of two conditions: first for a case described by hand,
 * then for the Supreme Court. On the woman's page the diary number is demanded before the case
 * number, on the other page after it.
 */
export const demandsOfDivorce = ({ divorce: ids, previousStatus, name }: Partner, fields: Field[]): Rule[] => [
  demands(fields, [ids.date, ids.way, ids.proof, ids.certificateNumber, ids.court, ids.mode, ...describedIn(ids)]),
  demands(ofSupremeCourt(fields, ids, DIVORCE, is(previousStatus, 'divorcee'), 'Divorce document is required'), [
    ids.supremeCourt,
    ...(name === 'Woman' ? [ids.diaryNumber, ids.caseNumber] : [ids.caseNumber, ids.diaryNumber]),
    ids.upload,
  ]),
  demands(fields, customIn(ids)),
];
