import { all, always, any, type Condition } from '../conditions.ts';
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
import { COURTS, knownOf, type OwnOpeners, openersOf } from './decree-openers.ts';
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
  /** A marriage ended this way. */
  when: Condition;
  /** Asks who applies for the date, */
  applies?: Condition;
  /** who may apply for the decree, */
  mayApply?: Condition;
  /** and the same for its proof unless this is given. */
  mayProve?: Condition;
  opens?: OwnOpeners;

  /** Demands how the marriage ended while this holds, if not for every date before the Code; */
  needsWay?: Condition;
  /** a proof only while this holds as well; */
  needsProof?: Condition;
  /** and the details of the court's decree while this holds, if not for a judgement alone. */
  needsCourt?: Condition;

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

export const SUPREME_COURT = choices({ 'supreme-court': 'The Supreme Court of India' });

/** Lists from the courts' register, each fetched by an answer above it. */
const LISTS = {
  district: ['District', 'Districts', 'getECourtDistricts', 'stateUid', 'state'],
  complex: ['Complex Name', 'Complexes', 'getECourtComplexes', 'eCourtDistrictUid', 'district'],
  establishment: ['Establishment Name', 'Establishments', 'getECourtEstablishments', 'eCourtComplexUid', 'complex'],
  districtCourt: ['District Court Name', 'District Courts', 'getECourts', 'eCourtEstablishmentUid', 'establishment'],
  highCourt: ['High Court Name', 'High Courts', 'getHighCourts', 'stateUid', 'state'],
} as const;

/** What differs from the usual fields by their ids, with what a change of each clears. */
const differencesOf = ({ ids, clearsTo, fields }: Decree): Record<string, Difference> =>
  Object.fromEntries(
    SLOTS.map((slot, at) => {
      const last = { ...CLEARS_TO, ...clearsTo }[slot];
      const later = SLOTS.slice(at + 1, last && SLOTS.indexOf(last) + 1).filter((each) => each !== 'button');
      return [ids[slot], { ...(last && { onChange: clears(...later.map((each) => ids[each])) }), ...fields?.[slot] }];
    }),
  );

/** What a decree must tell, as far as it is known. */
function demandsOf(own: Decree, known: ReturnType<typeof knownOf>, need: (...slots: DecreeSlot[]) => Rule): Rule[] {
  const { way, districtCourt, highCourt, supremeCourt } = openersOf(known);
  return [
    need('date'),
    given(own.needsWay ?? way, need('way')),
    given(all(own.needsProof ?? always, known.hasDecree), need('proof')),
    given(known.isJudgement, need('court'), given(known.isOfLowerCourt, need('mode'))),
    given(
      own.needsCourt ?? known.isJudgement,
      given(all(known.isOfLowerCourt, known.isByNumber), need('cnrNumber', ...FOUND)),
      given(districtCourt, need('state', 'district', 'complex', 'establishment', 'districtCourt')),
      given(highCourt, need('state', 'highCourt')),
      given(supremeCourt, need('supremeCourt')),
      given(any(districtCourt, highCourt, supremeCourt), need('caseNumber', 'caseYear', 'upload')),
    ),
    given(known.isCertified, need('certificateNumber')),
    given(known.isCustomary, need('organization', 'organizationAddress', 'organizationProof')),
  ];
}

/** The end of a marriage: by a court's decree, proven as such or by its acknowledgement, or under customary law. */
function decree(terms: Terms, own: Decree): Block {
  const { ids, when, applies = always, mayApply = always, mayProve = mayApply } = own;
  const { names } = terms;
  const values = { ...terms.values, ...own.values };
  const labels = { ...terms.labels, ...own.labels };
  const known = knownOf(ids, values);
  const opened = openersOf(known, own.opens);

  const either = (...some: (keyof Terms['values'])[]) =>
    Object.fromEntries(some.map((choice) => [values[choice], labels[choice]]));
  const listed = (slot: keyof typeof LISTS, when: Condition) => {
    const [name, list, route, key, parent] = LISTS[slot];
    const load = { route, by: { [key]: ids[parent] }, needs: [ids[parent]], failure: `Failed to fetch ${list}` };
    return lookedUpSelect(ids[slot], name, load, { when, colSpan: 6 });
  };
  const found = { when: opened.found, colSpan: 6 } as const;
  const ofCustomaryLaw = { when: opened.customaryLaw };

  const fields = [
    ...onlyWhen(when, [
      date(ids.date, names.date, { when: applies }),
      select(ids.way, names.way, either('decree', 'customary'), { when: all(mayApply, opened.way) }),
      select(ids.proof, names.proof, either('judgement', 'certificate'), { when: all(mayProve, opened.proof) }),
    ]),
    ...onlyWhen(mayApply, [
      select(ids.court, names.court, COURTS, { when: opened.court }),
      select(ids.mode, names.mode, either('byNumber', 'byHand'), { when: opened.mode }),
      ...lookup({
        number: text(ids.cnrNumber, 'CNR Number', { when: opened.cnrNumber, maxLength: 16 }),
        button: ids.button,
        registry: courtCases(known),
        results: {
          cnrDivorceCourtAddress: text(ids.courtAddress, 'Court Address', { when: opened.found }),
          cnrDivorceFilingDate: text(ids.filingDate, 'Date of Filing', found),
          cnrDivorceCaseType: number(ids.caseType, 'Case-type-id', found),
          cnrDivorceCaseStatus: text(ids.caseStatus, 'Case Status', found),
          cnrDivorceObjection: text(ids.objection, 'Objection Status', found),
          cnrDivorceFinalOrderFile: file(ids.finalOrder, 'Final Order', { when: opened.found }),
        },
      }),
      lookedUpSelect(ids.state, 'State', states('states'), { when: opened.state, colSpan: 6 }),
      listed('district', opened.districtCourt),
      listed('complex', opened.districtCourt),
      listed('establishment', opened.districtCourt),
      listed('districtCourt', opened.districtCourt),
      listed('highCourt', opened.highCourt),
      select(ids.supremeCourt, 'Supreme Court', SUPREME_COURT, { when: opened.supremeCourt, colSpan: 6 }),
      text(ids.caseNumber, 'Case Number', { when: opened.case, colSpan: 6 }),
      year(ids.caseYear, 'Case Year', { when: opened.case, colSpan: 6 }),
      text(ids.diaryNumber, 'Diary Number', { when: opened.diaryNumber, colSpan: 6, optional: true }),
      text(ids.cnrOnDecree, names.cnrOnDecree, {
        when: opened.cnrOnDecree,
        colSpan: 6,
        maxLength: 16,
        optional: true,
      }),
      file(ids.upload, names.upload, { when: opened.case }),
    ]),
    text(ids.certificateNumber, names.certificateNumber, { when: opened.certificateNumber, maxLength: 21 }),
    text(ids.organization, names.organization, ofCustomaryLaw),
    text(ids.organizationAddress, names.organizationAddress, ofCustomaryLaw),
    file(ids.organizationProof, names.organizationProof, ofCustomaryLaw),
  ];
  const need = needsBy(ids, { ...terms.messages, ...own.messages });
  return {
    fields: amend(fields, differencesOf(own)),
    rules: [given(when, ...demandsOf(own, known, need))],
  };
}

export const divorce = (own: Decree): Block => decree(DIVORCE, own);
export const nullity = (own: Decree): Block => decree(NULLITY, own);
