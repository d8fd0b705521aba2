import { all, always, any, type Condition, has, inPeriod, is, not } from '../conditions.ts';
import { date, type Field, file, select, text } from '../fields.ts';
import { amend, cascade, onlyWhen } from '../revise.ts';
import { COURTS, court, courtIn } from './court.ts';
import type { Terms } from './decree-terms.ts';

export type DecreeIds = Record<
  | ('date' | 'way' | 'proof' | 'court' | 'mode' | 'cnrNumber' | 'button' | 'courtAddress' | 'filingDate')
  | ('caseType' | 'caseStatus' | 'objection' | 'finalOrder' | 'state' | 'district' | 'complex')
  | ('establishment' | 'districtCourt' | 'highCourt' | 'supremeCourt' | 'caseNumber' | 'caseYear')
  | ('diaryNumber' | 'cnrOnDecree' | 'upload' | 'certificateNumber' | 'organization')
  | ('organizationAddress' | 'organizationProof'),
  string
>;

interface Decree extends Terms {
  /** Each register can have a button of its own. */
  ids: Omit<DecreeIds, 'button'>;
  /** The marriage ended under the Code, where customary law ends none; from 27 January 2025 on unless this is given. */
  isUnderCode?: Condition;
  /** Asks for the decree itself; what stands for it shows by the answers alone. */
  asks?: Condition;
}

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
export function decree({ ids, values, labels, texts, asks = always, ...own }: Decree): Field[] {
  const { date: dateId, way, proof, court: courtId, mode, certificateNumber, ...rest } = ids;
  const { organization, organizationAddress, organizationProof, ...ofCase } = rest;
  const either = (...some: (keyof typeof values)[]) =>
    Object.fromEntries(some.map((choice) => [values[choice], labels[choice]]));
  // Laid over the finished fields, for some of them are the court's.
  const named = Object.fromEntries(Object.entries(texts).map(([slot, [name, needed]]) => [slot, { name, needed }]));

  const isDated = has(dateId);
  const { isUnderCode = inPeriod(dateId, 'AFTER_2024'), ...registers } = own;
  const isJudgement = is(proof, values.judgement);
  const { isSupremeCourt, ...courts } = courtIn(courtId);
  const ofCustomaryLaw = { when: is(way, values.customary) };
  const fields = [
    date(dateId, ''),
    ...onlyWhen(asks, [
      select(way, '', either('decree', 'customary'), { when: all(isDated, not(isUnderCode)) }),
      select(proof, '', either('judgement', 'certificate'), {
        when: all(isDated, any(isUnderCode, is(way, values.decree))),
      }),
      select(courtId, '', COURTS, { when: isJudgement }),
      select(mode, '', either('byNumber', 'byHand'), { when: all(has(courtId), not(isSupremeCourt)) }),
      ...court({
        ids: ofCase,
        ...courts,
        isSupremeCourt,
        byNumber: is(mode, values.byNumber),
        byHand: is(mode, values.byHand),
        ...registers,
      }),
    ]),
    text(certificateNumber, '', { when: is(proof, values.certificate), maxLength: 21 }),
    text(organization, '', ofCustomaryLaw),
    text(organizationAddress, '', ofCustomaryLaw),
    file(organizationProof, '', ofCustomaryLaw),
  ];
  return cascade([dateId, way, proof, courtId, mode], amend(fields, ids, named));
}
