import { all, always, any, type Condition, has, inBand, is, not } from '../conditions.ts';
import {
  amend,
  choices,
  type Difference,
  date,
  file,
  lookedUpSelect,
  number,
  onlyWhen,
  select,
  text,
  year,
} from '../fields.ts';
import { clears } from '../handlers.ts';
import { idsFor } from '../ids.ts';
import { states } from '../loaders.ts';
import { lookup } from '../lookup.ts';
import { courtCases } from '../registries.ts';
import { given, needsBy, type Rule } from '../rules.ts';
import type { Block } from './block.ts';
import { DIVORCE, NULLITY, type Terms } from './decree-terms.ts';

const FOUND = ['courtAddress', 'filingDate', 'caseType', 'caseStatus', 'objection', 'finalOrder'] as const;
const SLOTS = [
  ...(['date', 'way', 'proof', 'court', 'mode', 'cnrNumber', 'button'] as const),
  ...FOUND,
  ...(['state', 'district', 'complex', 'establishment', 'districtCourt', 'highCourt', 'supremeCourt'] as const),
  ...(['caseNumber', 'caseYear', 'diaryNumber', 'cnrOnDecree', 'upload', 'certificateNumber'] as const),
  ...(['organization', 'organizationAddress', 'organizationProof'] as const),
];
export type DecreeSlot = (typeof SLOTS)[number];
type BySlot<Value> = Partial<Record<DecreeSlot, Value>>;

/** The ids of a decree's fields, as words in the order in which they stand. */
export const decreeIds = idsFor(SLOTS);

export interface Decree {
  ids: Record<DecreeSlot, string>;
  when: Condition;
  /** Only who applies gives the date, */
  applies?: Condition;
  /** and the decree itself only who may apply. */
  mayApply?: Condition;
  /** Demands a proof only while this holds as well. */
  needsProof?: Condition;

  /** What differs from the usual terms and fields. */
  values?: Partial<Terms['values']>;
  labels?: Partial<Terms['labels']>;
  messages?: Terms['messages'];
  fields?: BySlot<Difference>;
  /** The last of the answers that a change clears after it. */
  clearsTo?: BySlot<DecreeSlot>;
}

const CLEARS_TO: BySlot<DecreeSlot> = {
  date: 'organizationProof',
  way: 'organizationProof',
  proof: 'certificateNumber',
  court: 'upload',
  mode: 'upload',
  state: 'highCourt',
  district: 'districtCourt',
  complex: 'districtCourt',
  establishment: 'districtCourt',
};

const COURTS = { 'district-court': 'District Court', 'high-court': 'High Court', 'supreme-court': 'Supreme Court' };

export const SUPREME_COURT = choices({ 'supreme-court': 'The Supreme Court of India' });

/** Lists from the courts' register, each fetched by an answer above it. */
const LISTS = {
  district: ['District', 'Districts', 'getECourtDistricts', 'stateUid', 'state'],
  complex: ['Complex Name', 'Complexes', 'getECourtComplexes', 'eCourtDistrictUid', 'district'],
  establishment: ['Establishment Name', 'Establishments', 'getECourtEstablishments', 'eCourtComplexUid', 'complex'],
  districtCourt: ['District Court Name', 'District Courts', 'getECourts', 'eCourtEstablishmentUid', 'establishment'],
  highCourt: ['High Court Name', 'High Courts', 'getHighCourts', 'stateUid', 'state'],
} as const;

/** How far the answers have come. */
function stagesOf(ids: Decree['ids'], values: Terms['values']) {
  const isJudgement = is(ids.proof, values.judgement);
  const isOf = (...courts: (keyof typeof COURTS)[]) => all(isJudgement, is(ids.court, ...courts));
  const isOfLowerCourt = isOf('district-court', 'high-court');
  const isOfSupremeCourt = isOf('supreme-court');
  const isDescribed = all(isOfLowerCourt, is(ids.mode, values.byHand));
  const isUnderCode = inBand(ids.date, 'AFTER_2024');
  return {
    isBeforeCode: all(has(ids.date), not(isUnderCode)),
    /** Customary law ends no marriage under the Code; a date not yet given counts as today. */
    hasDecree: any(isUnderCode, is(ids.way, values.decree)),
    isCustomary: is(ids.way, values.customary),
    isCertified: is(ids.proof, values.certificate),
    isJudgement,
    isOfLowerCourt,
    isOfSupremeCourt,
    isLookedUp: all(isOfLowerCourt, is(ids.mode, values.byNumber)),
    isDescribed,
    isOfDistrictCourt: all(isDescribed, is(ids.court, 'district-court')),
    isOfHighCourt: all(isDescribed, is(ids.court, 'high-court')),
    hasCase: any(isOfSupremeCourt, isDescribed),
  };
}
type Stages = ReturnType<typeof stagesOf>;

/** What differs from the usual fields by their ids, with what a change of each clears. */
const differencesOf = ({ ids, clearsTo, fields }: Decree): Record<string, Difference> =>
  Object.fromEntries(
    SLOTS.map((slot, at) => {
      const last = { ...CLEARS_TO, ...clearsTo }[slot];
      const later = SLOTS.slice(at + 1, last && SLOTS.indexOf(last) + 1).filter((each) => each !== 'button');
      return [ids[slot], { ...(last && { onChange: clears(...later.map((each) => ids[each])) }), ...fields?.[slot] }];
    }),
  );

const demandsOf = (stages: Stages, need: (...slots: DecreeSlot[]) => Rule, needsProof: Condition): Rule[] => [
  need('date'),
  given(stages.isBeforeCode, need('way')),
  given(all(needsProof, stages.hasDecree), need('proof')),
  given(stages.isJudgement, need('court')),
  given(stages.isOfLowerCourt, need('mode')),
  given(stages.isLookedUp, need('cnrNumber', ...FOUND)),
  given(stages.isOfDistrictCourt, need('state', 'district', 'complex', 'establishment', 'districtCourt')),
  given(stages.isOfHighCourt, need('state', 'highCourt')),
  given(stages.isOfSupremeCourt, need('supremeCourt')),
  given(stages.hasCase, need('caseNumber', 'caseYear', 'upload')),
  given(stages.isCertified, need('certificateNumber')),
  given(stages.isCustomary, need('organization', 'organizationAddress', 'organizationProof')),
];

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
function decree(terms: Terms, own: Decree): Block {
  const { ids, when, applies = always, mayApply = always, needsProof = always } = own;
  const { names } = terms;
  const values = { ...terms.values, ...own.values };
  const labels = { ...terms.labels, ...own.labels };
  const stages = stagesOf(ids, values);
  const { isLookedUp, isDescribed, isOfDistrictCourt, isOfSupremeCourt, hasCase } = stages;

  const either = (...some: (keyof Terms['values'])[]) =>
    Object.fromEntries(some.map((choice) => [values[choice], labels[choice]]));
  const listed = (slot: keyof typeof LISTS, when: Condition) => {
    const [name, list, route, key, parent] = LISTS[slot];
    const load = { route, by: { [key]: ids[parent] }, needs: [ids[parent]], failure: `Failed to fetch ${list}` };
    return lookedUpSelect(ids[slot], name, load, { when, colSpan: 6 });
  };
  const found = { when: isLookedUp, colSpan: 6 } as const;

  const fields = [
    date(ids.date, names.date, { when: applies }),
    ...onlyWhen(mayApply, [
      select(ids.way, names.way, either('decree', 'customary'), { when: stages.isBeforeCode }),
      select(ids.proof, names.proof, either('judgement', 'certificate'), {
        when: all(has(ids.date), stages.hasDecree),
      }),
      select(ids.court, names.court, COURTS, { when: stages.isJudgement }),
      select(ids.mode, names.mode, either('byNumber', 'byHand'), { when: stages.isOfLowerCourt }),
      ...lookup({
        number: text(ids.cnrNumber, 'CNR Number', { when: isLookedUp, maxLength: 16 }),
        button: ids.button,
        registry: courtCases(is(ids.court, 'district-court')),
        results: {
          cnrDivorceCourtAddress: text(ids.courtAddress, 'Court Address', { when: isLookedUp }),
          cnrDivorceFilingDate: text(ids.filingDate, 'Date of Filing', found),
          cnrDivorceCaseType: number(ids.caseType, 'Case-type-id', found),
          cnrDivorceCaseStatus: text(ids.caseStatus, 'Case Status', found),
          cnrDivorceObjection: text(ids.objection, 'Objection Status', found),
          cnrDivorceFinalOrderFile: file(ids.finalOrder, 'Final Order', { when: isLookedUp }),
        },
      }),
      lookedUpSelect(ids.state, 'State', states('states'), { when: isDescribed, colSpan: 6 }),
      listed('district', isOfDistrictCourt),
      listed('complex', isOfDistrictCourt),
      listed('establishment', isOfDistrictCourt),
      listed('districtCourt', isOfDistrictCourt),
      listed('highCourt', stages.isOfHighCourt),
      select(ids.supremeCourt, 'Supreme Court', SUPREME_COURT, { when: isOfSupremeCourt, colSpan: 6 }),
      text(ids.caseNumber, 'Case Number', { when: hasCase, colSpan: 6 }),
      year(ids.caseYear, 'Case Year', { when: hasCase, colSpan: 6 }),
      text(ids.diaryNumber, 'Diary Number', { when: isOfSupremeCourt, colSpan: 6, optional: true }),
      text(ids.cnrOnDecree, names.cnrOnDecree, { when: isDescribed, colSpan: 6, maxLength: 16, optional: true }),
      file(ids.upload, names.upload, { when: hasCase }),
    ]),
    text(ids.certificateNumber, names.certificateNumber, { when: stages.isCertified, maxLength: 21 }),
    text(ids.organization, names.organization, { when: stages.isCustomary }),
    text(ids.organizationAddress, names.organizationAddress, { when: stages.isCustomary }),
    file(ids.organizationProof, names.organizationProof, { when: stages.isCustomary }),
  ];
  const need = needsBy(ids, { ...terms.messages, ...own.messages });
  return {
    fields: onlyWhen(when, amend(fields, differencesOf(own))),
    rules: [given(when, ...demandsOf(stages, need, needsProof))],
  };
}

export const divorce = (own: Decree): Block => decree(DIVORCE, own);
export const nullity = (own: Decree): Block => decree(NULLITY, own);
