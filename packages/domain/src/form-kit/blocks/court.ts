import { all, always, any, type Condition, is, never, not } from '../conditions.ts';
import { choices, type Field, file, number, select, serverSelect, text, year } from '../fields.ts';
import { clears } from '../handlers.ts';
import { lookup } from '../lookup.ts';
import { courtCases } from '../registries.ts';

/** Lists from the courts' register, each fetched by an answer above it. */
const LISTS = {
  state: ['State', 'state.', 'getStates'],
  district: ['District', 'Districts', 'getECourtDistricts', 'stateUid', 'state'],
  complex: ['Complex Name', 'Complexes', 'getECourtComplexes', 'eCourtDistrictUid', 'district'],
  establishment: ['Establishment Name', 'Establishment Name', 'getECourtEstablishments', 'eCourtComplexUid', 'complex'],
  districtCourt: ['District Court Name', 'Court Name', 'getECourts', 'eCourtEstablishmentUid', 'establishment'],
  highCourt: ['High Court Name', 'High Court Name', 'getHighCourts', 'stateUid', 'state'],
} as const;
type List = keyof typeof LISTS;

/** Which court it is. */
export const LISTED_COURTS = [...(Object.keys(LISTS) as List[]), 'supremeCourt'] as const;

const DETAILS = ['caseNumber', 'caseYear', 'diaryNumber', 'cnrOnDecree', 'upload'] as const;
type CaseSlot =
  | ('cnrNumber' | 'button' | 'courtAddress' | 'filingDate' | 'caseType' | 'caseStatus' | 'objection' | 'finalOrder')
  | (typeof LISTED_COURTS)[number]
  | (typeof DETAILS)[number];

type Clears = Partial<Record<CaseSlot, readonly CaseSlot[]>>;

/** What a list clears when it changes, where the case itself stays. */
export const LISTS_BELOW = {
  state: ['district', 'complex', 'establishment', 'districtCourt', 'highCourt'],
  district: ['complex', 'establishment', 'districtCourt'],
  complex: ['establishment', 'districtCourt'],
  establishment: ['districtCourt'],
  districtCourt: [],
  highCourt: [],
} satisfies Clears;

/** What each list clears unless the form says otherwise. */
const CLEARS: Clears = {
  state: [...LISTS_BELOW.state, 'supremeCourt', ...DETAILS],
  district: [...LISTS_BELOW.district, ...DETAILS],
  complex: [...LISTS_BELOW.complex, ...DETAILS],
  establishment: [...LISTS_BELOW.establishment, ...DETAILS],
  districtCourt: DETAILS,
  highCourt: DETAILS,
};

/** Instead of one button, each register can have its own. */
type Ids = Record<CaseSlot | 'highCourtButton' | 'districtCourtButton', string>;

export interface Court {
  /** What is asked. */
  ids: Partial<Ids>;
  isDistrictCourt?: Condition;
  isHighCourt?: Condition;
  isSupremeCourt?: Condition;
  /** Any court is chosen: what a look-up has found shows then. */
  hasCourt?: Condition;
  /** A case of a district or high court is looked up by its CNR number. */
  byNumber?: Condition;
  /** Such a case is described by hand, as one of the Supreme Court always is. */
  byHand?: Condition;
  clears?: Clears;
  /** What the lists are called when they can't be fetched. */
  lists?: Partial<Record<List, string>>;
  /** What the high courts' button says where there is no number. */
  withoutNumber?: string;
}

/** The options of a question which court it is. */
export const COURTS = {
  'district-court': 'District Court',
  'high-court': 'High Court',
  'supreme-court': 'Supreme Court',
};
/** What the answer to such a question tells. */
export const courtIn = (question: string) => ({
  isDistrictCourt: is(question, 'district-court'),
  isHighCourt: is(question, 'high-court'),
  isSupremeCourt: is(question, 'supreme-court'),
});

export const SUPREME_COURT = choices({ 'supreme-court': 'The Supreme Court of India' });

/** A case before a court. Which court it is, and how the case is told, are questions of the form. */
export function court({ ids: asked, lists = {}, byNumber = never, byHand = never, ...own }: Court): Field[] {
  const { isDistrictCourt = never, isHighCourt = never, isSupremeCourt = never } = own;
  const ids = asked as Ids;
  const isOfLowerCourt = any(isDistrictCourt, isHighCourt);
  const { hasCourt = isOfLowerCourt } = own;
  const cleared = { ...CLEARS, ...own.clears };

  const lookedUp = all(isOfLowerCourt, byNumber);
  const found = { when: all(hasCourt, byNumber), neededWhen: lookedUp, colSpan: 6 } as const;
  const described = {
    when: any(isSupremeCourt, byHand),
    neededWhen: any(isSupremeCourt, all(isOfLowerCourt, byHand)),
    colSpan: 6,
  } as const;

  const buttons = [
    { id: ids.button, registry: courtCases(isHighCourt, isDistrictCourt) },
    {
      id: ids.highCourtButton,
      registry: { ...courtCases(always), ...(own.withoutNumber && { empty: own.withoutNumber }) },
      when: all(isHighCourt, byNumber),
    },
    {
      id: ids.districtCourtButton,
      registry: { ...courtCases(never), empty: 'CNR Number is required' },
      when: all(isDistrictCourt, byNumber),
    },
  ].filter(({ id }) => id);

  const listed = (slot: List, when: Condition) => {
    const [name, list, route, key, parent] = LISTS[slot];
    const load = {
      route,
      ...(key && { by: { [key]: ids[parent] }, needs: [ids[parent]] }),
      failure: `Failed to fetch ${lists[slot] ?? list}`,
    };
    const below = (cleared[slot] ?? []).flatMap((each) => asked[each] ?? []);
    return serverSelect(ids[slot], name, load, {
      when: all(when, byHand),
      colSpan: 6,
      needed: `${name.charAt(0)}${name.slice(1).toLowerCase()} is required`,
      ...(below.length > 0 && { onChange: clears(...below) }),
    });
  };

  const fields = [
    ...lookup({
      numbers: [text(ids.cnrNumber, 'CNR Number', { when: lookedUp, maxLength: 16, needed: 'CNR Number is required' })],
      buttons,
      results: {
        cnrDivorceCourtAddress: text(ids.courtAddress, 'Court Address', { ...found, colSpan: undefined }),
        cnrDivorceFilingDate: text(ids.filingDate, 'Date of Filing', found),
        cnrDivorceCaseType: number(ids.caseType, 'Case-type-id', found),
        cnrDivorceCaseStatus: text(ids.caseStatus, 'Case Status', found),
        cnrDivorceObjection: text(ids.objection, 'Objection Status', found),
        cnrDivorceFinalOrderFile: file(ids.finalOrder, 'Final Order', { ...found, colSpan: undefined }),
      },
    }),
    listed('state', isOfLowerCourt),
    listed('district', isDistrictCourt),
    listed('complex', isDistrictCourt),
    listed('establishment', isDistrictCourt),
    listed('districtCourt', isDistrictCourt),
    listed('highCourt', isHighCourt),
    select(ids.supremeCourt, 'Supreme Court', SUPREME_COURT, {
      when: isSupremeCourt,
      colSpan: 6,
      needed: 'Supreme court name is required',
    }),
    text(ids.caseNumber, 'Case Number', { ...described, needed: 'Case number is required' }),
    year(ids.caseYear, 'Case Year', { ...described, needed: 'Case year is required' }),
    text(ids.diaryNumber, 'Diary Number', { when: isSupremeCourt, colSpan: 6, optional: true }),
    text(ids.cnrOnDecree, 'CNR Number', {
      when: all(hasCourt, not(isSupremeCourt), byHand),
      colSpan: 6,
      maxLength: 16,
      optional: true,
    }),
    file(ids.upload, 'Upload the Decree', { ...described, colSpan: undefined, needed: 'Decree file is required' }),
  ];
  return fields.filter(({ id }) => id);
}
