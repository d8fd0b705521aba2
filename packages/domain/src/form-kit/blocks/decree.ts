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
import { given, needsBy } from '../rules.ts';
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

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
function decree(terms: Terms, { ids, when, applies = always, mayApply = always, ...own }: Decree): Block {
  const { names } = terms;
  const values = { ...terms.values, ...own.values };
  const labels = { ...terms.labels, ...own.labels };

  const isUnderCode = inBand(ids.date, 'AFTER_2024');
  const isBeforeCode = all(has(ids.date), not(isUnderCode));
  const isDecree = is(ids.way, values.decree);
  const isCustomary = is(ids.way, values.customary);
  const isCertified = is(ids.proof, values.certificate);
  const isJudgement = is(ids.proof, values.judgement);
  const isOf = (...courts: (keyof typeof COURTS)[]) => all(isJudgement, is(ids.court, ...courts));
  const isOfLowerCourt = isOf('district-court', 'high-court');
  const isLookedUp = all(isOfLowerCourt, is(ids.mode, values.byNumber));
  const isDescribed = all(isOfLowerCourt, is(ids.mode, values.byHand));
  const isOfDistrictCourt = all(isDescribed, is(ids.court, 'district-court'));
  const isOfHighCourt = all(isDescribed, is(ids.court, 'high-court'));
  const isOfSupremeCourt = isOf('supreme-court');

  const either = (...some: (keyof Terms['values'])[]) =>
    Object.fromEntries(some.map((choice) => [values[choice], labels[choice]]));
  const listed = (slot: keyof typeof LISTS, when: Condition) => {
    const [name, list, route, key, parent] = LISTS[slot];
    const load = { route, by: { [key]: ids[parent] }, needs: [ids[parent]], failure: `Failed to fetch ${list}` };
    return lookedUpSelect(ids[slot], name, load, { when, colSpan: 6 });
  };
  const found = { when: isLookedUp, colSpan: 6 } as const;
  const ofCase = { when: any(isOfSupremeCourt, isDescribed), colSpan: 6 } as const;

  const fields = [
    date(ids.date, names.date, { when: applies }),
    ...onlyWhen(mayApply, [
      select(ids.way, names.way, either('decree', 'customary'), { when: isBeforeCode }),
      select(ids.proof, names.proof, either('judgement', 'certificate'), {
        when: all(has(ids.date), any(isUnderCode, isDecree)),
      }),
      select(ids.court, names.court, COURTS, { when: isJudgement }),
      select(ids.mode, names.mode, either('byNumber', 'byHand'), { when: isOfLowerCourt }),
      ...lookup({
        number: text(ids.cnrNumber, 'CNR Number', { when: isLookedUp, maxLength: 16 }),
        button: ids.button,
        registry: courtCases(isOf('district-court')),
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
      listed('highCourt', isOfHighCourt),
      select(ids.supremeCourt, 'Supreme Court', SUPREME_COURT, { when: isOfSupremeCourt, colSpan: 6 }),
      text(ids.caseNumber, 'Case Number', ofCase),
      year(ids.caseYear, 'Case Year', ofCase),
      text(ids.diaryNumber, 'Diary Number', { when: isOfSupremeCourt, colSpan: 6, optional: true }),
      text(ids.cnrOnDecree, names.cnrOnDecree, { when: isDescribed, colSpan: 6, maxLength: 16, optional: true }),
      file(ids.upload, names.upload, { when: ofCase.when }),
    ]),
    text(ids.certificateNumber, names.certificateNumber, { when: isCertified, maxLength: 21 }),
    text(ids.organization, names.organization, { when: isCustomary }),
    text(ids.organizationAddress, names.organizationAddress, { when: isCustomary }),
    file(ids.organizationProof, names.organizationProof, { when: isCustomary }),
  ];

  const clearsTo = { ...CLEARS_TO, ...own.clearsTo };
  const differences = SLOTS.map((slot, at): [string, Difference] => {
    const last = clearsTo[slot];
    const later = SLOTS.slice(at + 1, last && SLOTS.indexOf(last) + 1).filter((each) => each !== 'button');
    return [ids[slot], { ...(last && { onChange: clears(...later.map((each) => ids[each])) }), ...own.fields?.[slot] }];
  });

  const need = needsBy(ids, { ...terms.messages, ...own.messages });
  return {
    fields: onlyWhen(when, amend(fields, Object.fromEntries(differences))),
    rules: [
      given(
        when,
        need('date'),
        given(isBeforeCode, need('way')),
        given(all(own.needsProof ?? always, any(isUnderCode, isDecree)), need('proof')),
        given(isJudgement, need('court')),
        given(isOfLowerCourt, need('mode')),
        given(isLookedUp, need('cnrNumber', ...FOUND)),
        given(isOfDistrictCourt, need('state', 'district', 'complex', 'establishment', 'districtCourt')),
        given(isOfHighCourt, need('state', 'highCourt')),
        given(isOfSupremeCourt, need('supremeCourt')),
        given(ofCase.when, need('caseNumber', 'caseYear', 'upload')),
        given(isCertified, need('certificateNumber')),
        given(isCustomary, need('organization', 'organizationAddress', 'organizationProof')),
      ),
    ],
  };
}

export const divorce = (own: Decree): Block => decree(DIVORCE, own);
export const nullity = (own: Decree): Block => decree(NULLITY, own);
