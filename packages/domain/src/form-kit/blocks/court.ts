import { all, any, type Condition, is, never } from '../conditions.ts';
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

export const CASE = [
  ...([
    'cnrNumber',
    'button',
    'courtAddress',
    'filingDate',
    'caseType',
    'caseStatus',
    'objection',
    'finalOrder',
  ] as const),
  ...(Object.keys(LISTS) as List[]),
  ...(['supremeCourt', 'caseNumber', 'caseYear', 'diaryNumber', 'cnrOnDecree', 'upload'] as const),
];

/** Instead of one button, each register can have its own. */
type Ids = Record<(typeof CASE)[number] | 'highCourtButton' | 'districtCourtButton', string>;

export interface Court {
  /** What is asked. */
  ids: Partial<Ids>;
  isDistrictCourt?: Condition;
  isHighCourt?: Condition;
  isSupremeCourt?: Condition;
  /** A case of a district or high court is looked up by its CNR number. */
  byNumber?: Condition;
  /** Such a case is described by hand, as one of the Supreme Court always is. */
  byHand?: Condition;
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
  const isDescribed = all(isOfLowerCourt, byHand);
  const found = { when: all(isOfLowerCourt, byNumber), colSpan: 6 } as const;
  const described = { when: any(isSupremeCourt, isDescribed), colSpan: 6 } as const;

  const cases = courtCases(isHighCourt);
  const ofHighCourts = { ...cases, empty: own.withoutNumber ?? cases.empty };
  const ofDistrictCourts = { ...cases, empty: 'CNR Number is required' };
  const buttons = [
    { id: ids.button, registry: cases },
    { id: ids.highCourtButton, registry: ofHighCourts, when: all(isHighCourt, byNumber) },
    { id: ids.districtCourtButton, registry: ofDistrictCourts, when: all(isDistrictCourt, byNumber) },
  ];

  const listed = (slot: List, when: Condition) => {
    const [name, list, route, key, parent] = LISTS[slot];
    const below = CASE.slice(CASE.indexOf(slot) + 1, CASE.indexOf('supremeCourt'));
    const load = {
      route,
      ...(key && { by: { [key]: ids[parent] }, needs: [ids[parent]] }),
      failure: `Failed to fetch ${lists[slot] ?? list}`,
    };
    return serverSelect(ids[slot], name, load, {
      when: all(when, byHand),
      colSpan: 6,
      needed: `${name.charAt(0)}${name.slice(1).toLowerCase()} is required`,
      onChange: clears(...below.flatMap((each) => asked[each] ?? [])),
    });
  };

  const fields = [
    ...lookup({
      numbers: [
        text(ids.cnrNumber, 'CNR Number', { when: found.when, maxLength: 16, needed: 'CNR Number is required' }),
      ],
      buttons,
      results: {
        cnrDivorceCourtAddress: text(ids.courtAddress, 'Court Address', { when: found.when }),
        cnrDivorceFilingDate: text(ids.filingDate, 'Date of Filing', found),
        cnrDivorceCaseType: number(ids.caseType, 'Case-type-id', found),
        cnrDivorceCaseStatus: text(ids.caseStatus, 'Case Status', found),
        cnrDivorceObjection: text(ids.objection, 'Objection Status', found),
        cnrDivorceFinalOrderFile: file(ids.finalOrder, 'Final Order', { when: found.when }),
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
    text(ids.cnrOnDecree, 'CNR Number', { when: isDescribed, colSpan: 6, maxLength: 16, optional: true }),
    file(ids.upload, 'Upload the Decree', { when: described.when, needed: 'Decree file is required' }),
  ];
  return fields.filter(({ id }) => id);
}
