import { all, any, type Condition, has, inPeriod, is, not } from '../conditions.ts';
import { date, type Field, file, select, text } from '../fields.ts';
import { amend, clearsDownTo, neededWhen, shownWhen } from '../revise.ts';
import { COURTS, type Court, court, courtIn } from './court.ts';
import type { Terms } from './decree-terms.ts';

export type DecreeIds = Record<
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrNumber' | 'button' | 'courtAddress' | 'filingDate')
  | ('caseType' | 'caseStatus' | 'objection' | 'finalOrder' | 'state' | 'district' | 'complex')
  | ('establishment' | 'districtCourt' | 'highCourt' | 'supremeCourt' | 'caseNumber' | 'caseYear')
  | ('diaryNumber' | 'cnrOnDecree' | 'upload' | 'certificateNumber' | 'organization')
  | ('organizationAddress' | 'organizationProof'),
  string
>;

type Question = 'date' | 'way' | 'proof' | 'court' | 'mode';

export interface Decree extends Terms {
  /** Each register can have a button of its own. */
  ids: Omit<DecreeIds, 'button'>;
  /** The marriage ended under the Code, where customary law ends none; from 27 January 2025 on unless this is given. */
  isUnderCode?: Condition;
  /** The court's case is demanded by its own questions alone, whatever the proof. */
  isCaseDemandedAnyway?: true;
  /** What shows by the questions about the case alone, whatever the proof. */
  shownAnyway?: readonly (keyof DecreeIds)[];
  /** Where else than usual the answers end that a changed question clears; the CNR number clears what it has found. */
  clearsTo?: Partial<Record<Question | 'cnrNumber', keyof DecreeIds>>;
  clears?: Court['clears'];
}

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
export function decree({ ids, values, labels, texts, clearsTo, ...settings }: Decree): Field[] {
  const { isCaseDemandedAnyway, shownAnyway = [], ...own } = settings;
  const idOf = ids as Record<string, string>;
  const { date: dateId, way, proof, court: courtId, mode, certificateNumber, ...rest } = ids;
  const { organization, organizationAddress, organizationProof, ...ofCase } = rest;
  const either = (...some: (keyof typeof values)[]) =>
    Object.fromEntries(some.map((choice) => [values[choice], labels[choice]]));
  // Laid over the finished fields, for some of them are the court's.
  const named = Object.fromEntries(Object.entries(texts).map(([slot, [name, needed]]) => [slot, { name, needed }]));

  const isDated = has(dateId);
  const { isUnderCode = inPeriod(dateId, 'AFTER_2024'), ...registers } = own;
  const isBeforeCode = inPeriod(dateId, 'BEFORE_2010', 'BETWEEN_2010_2024');
  const isByCourt = any(isUnderCode, is(way, values.decree));
  const isJudgement = is(proof, values.judgement);
  const { isSupremeCourt, ...courts } = courtIn(courtId);
  const isOther = all(has(courtId), not(isSupremeCourt));
  const ofCustomaryLaw = {
    when: all(not(isUnderCode), is(way, values.customary)),
    neededWhen: is(way, values.customary),
  };

  const caseFields = court({
    ids: ofCase,
    ...courts,
    isSupremeCourt,
    hasCourt: has(courtId),
    byNumber: is(mode, values.byNumber),
    byHand: is(mode, values.byHand),
    ...registers,
  });
  const anyway = shownAnyway.map((slot) => idOf[slot]);
  const ofJudgement = shownWhen(
    isJudgement,
    caseFields,
    Object.values(ofCase).filter((id) => !anyway.includes(id)),
  );
  const fields = [
    date(dateId, ''),
    select(way, '', either('decree', 'customary'), { when: all(isDated, not(isUnderCode)), neededWhen: isBeforeCode }),
    select(proof, '', either('judgement', 'certificate'), { when: all(isDated, isByCourt), neededWhen: isByCourt }),
    select(courtId, '', COURTS, { when: isJudgement }),
    select(mode, '', either('byNumber', 'byHand'), { when: all(isJudgement, isOther) }),
    ...(isCaseDemandedAnyway ? ofJudgement : neededWhen(isJudgement, ofJudgement)),
    text(certificateNumber, '', { when: is(proof, values.certificate), maxLength: 21 }),
    text(organization, '', ofCustomaryLaw),
    text(organizationAddress, '', ofCustomaryLaw),
    file(organizationProof, '', ofCustomaryLaw),
  ];
  const lasts: Record<Question, keyof DecreeIds> = {
    date: 'organizationProof',
    way: 'organizationProof',
    proof: 'certificateNumber',
    court: 'upload',
    mode: 'upload',
    ...clearsTo,
  };
  const cleared = Object.entries(lasts).map(([question, last]) => [idOf[question]!, idOf[last]!]);
  return clearsDownTo(amend(fields, ids, named), Object.fromEntries(cleared));
}
