import { all, type Condition, not } from './conditions.ts';
import type { Loader } from './loaders.ts';

/** From the widest level to the narrowest, as they stand in a form. */
export const LEVEL_ORDER = [
  ...(['state', 'district', 'tehsil', 'city', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...(['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'wardNumber', 'municipalWardNumber', 'ward'] as const),
  ...(['cantonmentBoard', 'pinCode', 'fullAddress', 'landmark'] as const),
  ...(['stationType', 'policeStation', 'patwariChowki', 'typedPatwariChowki'] as const),
];
export type Level = (typeof LEVEL_ORDER)[number];

/** The levels from the first to the last one, but for some. */
export const levelsFrom = (first: Level, last: Level, ...but: Level[]) =>
  LEVEL_ORDER.slice(LEVEL_ORDER.indexOf(first), LEVEL_ORDER.indexOf(last) + 1).filter((level) => !but.includes(level));

/** What each level clears when it changes. */
export const CLEARS: Partial<Record<Level, Level[]>> = {
  state: levelsFrom('district', 'landmark'),
  district: levelsFrom('tehsil', 'landmark'),
  tehsil: levelsFrom('area', 'landmark'),
  area: levelsFrom('block', 'cantonmentBoard'),
  block: ['gramPanchayat', 'village'],
  gramPanchayat: ['village'],
  municipalArea: levelsFrom('nagarPalika', 'ward'),
  nagarPalika: ['ward'],
  nagarPanchayat: ['ward'],
  nagarNigam: ['ward'],
  stationType: ['policeStation', 'patwariChowki', 'typedPatwariChowki'],
};

/** Asks whether a level holds one of these values, or any value where none is named. */
type At = (level: Level, ...values: string[]) => Condition;

export interface LevelRules extends Pick<Loader, 'fixed' | 'alsoAfter' | 'ownErrors' | 'whole' | 'keep'> {
  name: string;
  /** Where the level's choices come from, by query key; a level without a list is typed. */
  route?: Loader['route'];
  by?: Record<string, Level>;
  /** What must be chosen above for this level to show. */
  shows?: (at: At) => Condition;
  /** What must be for it to be demanded, if that is something else. */
  asked?: (at: At) => Condition;
  /** The levels that must be chosen before the choices are fetched: those of `by` unless they are given. */
  needs?: Level[];
  /** What the list is called when it can't be fetched: the level's name unless it is given. */
  list?: string;
}

const inDistrict = { districtUid: 'district' } as const;
const ofKind = { districtUid: 'district', urbanLocalBodyTypeUid: 'municipalArea' } as const;
const inBody = {
  nagarPalikaUid: 'nagarPalika',
  nagarPanchayatUid: 'nagarPanchayat',
  nagarNigamUid: 'nagarNigam',
} as const;

const inHomeState = (at: At) => at('state', 'ST34');
const inVillages = (at: At) => at('area', 'AR01');
const hasPatwari = (at: At) => at('stationType', 'patwari-chowki');

export const LEVELS: Record<Level, LevelRules> = {
  state: { name: 'State', route: 'getStates', list: 'states' },
  district: {
    name: 'District',
    route: 'getDistricts',
    by: { stateUid: 'state' },
    list: 'Districts',
  },
  tehsil: { name: 'Tehsil', route: 'getTehsils', by: inDistrict, list: 'Tehsils' },
  city: { name: 'City/Town/Village', shows: (at) => not(inHomeState(at)) },
  area: { name: 'Area', route: 'getArea', shows: inHomeState },
  block: {
    name: 'Block',
    route: 'getBlocks',
    by: inDistrict,
    list: 'Blocks',
    shows: inVillages,
  },
  gramPanchayat: { name: 'Gram Panchayat', route: 'getGramPanchayat', by: { blockUid: 'block' }, shows: inVillages },
  village: {
    name: 'Village',
    route: 'getBlockVillage',
    by: { gramPanchayatUid: 'gramPanchayat' },
    shows: inVillages,
  },
  municipalArea: {
    name: 'Municipal Area',
    route: 'getUrbanLocalBodyTypes',
    by: { areaUid: 'area' },
    shows: (at) => at('area', 'AR02'),
  },
  nagarPalika: {
    name: 'Nagar Palika',
    route: 'getNagarPalika',
    by: ofKind,
    shows: (at) => at('municipalArea', 'UID02'),
  },
  nagarPanchayat: {
    name: 'Nagar Panchayat',
    route: 'getNagarPanchayat',
    by: ofKind,
    shows: (at) => at('municipalArea', 'UID01'),
  },
  nagarNigam: { name: 'Nagar Nigam', route: 'getNagarNigam', by: ofKind, shows: (at) => at('municipalArea', 'UID03') },
  wardNumber: { name: 'Ward Number', by: inBody, shows: (at) => at('municipalArea', 'UID01', 'UID02') },
  municipalWardNumber: { name: 'Municipal Ward Number', by: inBody, shows: (at) => at('municipalArea', 'UID03') },
  ward: { name: 'Ward', route: 'getWard', by: inBody, shows: (at) => at('municipalArea') },
  cantonmentBoard: {
    name: 'Cantonment Board',
    route: 'getCantonmentBoards',
    by: { stateUid: 'state', districtUid: 'district' },
    list: 'Cantonment Boards',
    shows: (at) => at('area', 'AR03'),
    needs: [],
  },
  pinCode: { name: 'PIN Code' },
  fullAddress: { name: 'Full Address' },
  landmark: { name: 'Landmark' },
  stationType: { name: 'Select Police Station/Patwari Chowki' },
  policeStation: {
    name: 'Police Station',
    route: 'getPoliceStations',
    by: inDistrict,
    shows: (at) => at('stationType', 'police-station'),
  },
  patwariChowki: {
    name: 'Patwari Chowki',
    route: 'getPatwariCircle',
    by: inDistrict,
    list: 'Patwari Chowki ',
    shows: (at) => all(hasPatwari(at), inHomeState(at)),
  },
  typedPatwariChowki: {
    name: 'Patwari Chowki',
    shows: (at) => all(hasPatwari(at), not(inHomeState(at))),
  },
};
