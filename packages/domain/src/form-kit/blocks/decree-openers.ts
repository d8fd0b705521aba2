/*
 * Derives the conditions that open a decree's questions, from the form's ids and the stored values
 * of its choices. `knownOf` names single facts about the answers, and `openersOf` combines them
 * into one opener for each question or group, then lays a form's own openers over the usual ones.
 * The result of the first is the input of the second.
 */
import { all, any, type Condition, has, inBand, is, not } from '../conditions.ts';
import type { DecreeSlot } from './decree.ts';
import type { Terms } from './decree-terms.ts';

export const COURTS = {
  'district-court': 'District Court',
  'high-court': 'High Court',
  'supreme-court': 'Supreme Court',
};

/** What is known of a decree so far. */
export function knownOf(ids: Record<DecreeSlot, string>, values: Terms['values']) {
  const isOf = (...courts: (keyof typeof COURTS)[]) => is(ids.court, ...courts);
  const isUnderCode = inBand(ids.date, 'AFTER_2024');
  // `isOfSupremeCourt` is false while no court is chosen, so its negation alone doesn't prove a
  // lower court. That is why the openers pair it with `hasCourt`.
  return {
    isDated: has(ids.date),
    isUnderCode,
    /** Customary law ends no marriage under the Code; a date not yet given counts as today. */
    hasDecree: any(isUnderCode, is(ids.way, values.decree)),
    isCustomary: is(ids.way, values.customary),
    isJudgement: is(ids.proof, values.judgement),
    isCertified: is(ids.proof, values.certificate),
    hasCourt: has(ids.court),
    isOfDistrictCourt: isOf('district-court'),
    isOfHighCourt: isOf('high-court'),
    isOfLowerCourt: isOf('district-court', 'high-court'),
    isOfSupremeCourt: isOf('supreme-court'),
    hasMode: has(ids.mode),
    isByNumber: is(ids.mode, values.byNumber),
    isByHand: is(ids.mode, values.byHand),
  };
}
type Known = ReturnType<typeof knownOf>;

/** What opens the questions; one condition for those that always show together. */
const usualOpeners = (known: Known) => ({
  way: all(known.isDated, not(known.isUnderCode)),
  proof: all(known.isDated, known.hasDecree),
  court: known.isJudgement,
  mode: all(known.isJudgement, known.hasCourt, not(known.isOfSupremeCourt)),
  cnrNumber: all(known.isJudgement, known.isOfLowerCourt, known.isByNumber),
  found: all(known.isJudgement, known.hasCourt, known.isByNumber),
  state: all(known.isOfLowerCourt, known.isByHand),
  districtCourt: all(known.isOfDistrictCourt, known.isByHand),
  highCourt: all(known.isOfHighCourt, known.isByHand),
  supremeCourt: known.isOfSupremeCourt,
  case: all(known.isJudgement, any(known.isOfSupremeCourt, known.isByHand)),
  diaryNumber: all(known.isJudgement, known.isOfSupremeCourt),
  cnrOnDecree: all(known.isJudgement, known.hasCourt, not(known.isOfSupremeCourt), known.isByHand),
  certificateNumber: known.isCertified,
  customaryLaw: known.isCustomary,
});
type Openers = ReturnType<typeof usualOpeners>;

/** What opens some questions of one form's decree otherwise than usually. */
export type OwnOpeners = (known: Known, usual: Openers) => Partial<Record<keyof Openers, Condition>>;

/**
 * A form's own openers receive the usual ones, so they can narrow one instead of rebuilding it.
 * They are spread last and win; a key left out keeps the usual condition, and without `own`
 * nothing is overridden.
 */
export function openersOf(known: Known, own?: OwnOpeners): Openers {
  const usual = usualOpeners(known);
  return { ...usual, ...own?.(known, usual) };
}
