import type { Loader } from './loaders.ts';

/** From the widest level to the narrowest; the order of the fields can differ. */
export const LEVEL_ORDER = [
  ...(['state', 'district', 'tehsil', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...(['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'ward', 'municipalWard', 'cantonmentBoard'] as const),
  ...(['pinCode', 'fullAddress', 'landmark'] as const),
];
export type Level = (typeof LEVEL_ORDER)[number];

export interface LevelRules {
  name: string;
  /** Where the level's choices come from, by query key. */
  route?: Loader['route'];
  by?: Record<string, Level>;
  /** The level that must hold one of these values, or any value where none is named, for this one to show. */
  shownBy?: [Level, ...string[]];
  /** The levels that must be chosen before the choices are fetched: those of `by` unless they are given. */
  needs?: Level[];
  /** A change clears every level down to this one, and what was fetched by the changed one. */
  clearsTo?: Level;
  /** What the list is called when it can't be fetched: the level's name unless it is given. */
  list?: string;
  ownErrors?: Loader['ownErrors'];
  whole?: Loader['whole'];
  alsoAfter?: Loader['alsoAfter'];
  keep?: Loader['keep'];
}

const inDistrict = { districtUid: 'district' } as const;
const ofKind = { districtUid: 'district', urbanLocalBodyTypeUid: 'municipalArea' } as const;
const inBody = {
  nagarPalikaUid: 'nagarPalika',
  nagarPanchayatUid: 'nagarPanchayat',
  nagarNigamUid: 'nagarNigam',
} as const;

export const LEVELS: Record<Level, LevelRules> = {
  state: { name: 'State', route: 'getStates', list: 'states', clearsTo: 'landmark' },
  district: {
    name: 'District',
    route: 'getDistricts',
    by: { stateUid: 'state' },
    list: 'Districts',
    clearsTo: 'landmark',
  },
  tehsil: { name: 'Tehsil', route: 'getTehsils', by: inDistrict, list: 'Tehsils', clearsTo: 'landmark' },
  area: { name: 'Area', route: 'getArea', shownBy: ['state', 'ST34'], clearsTo: 'cantonmentBoard' },
  block: {
    name: 'Block',
    route: 'getBlocks',
    by: inDistrict,
    list: 'Blocks',
    shownBy: ['area', 'AR01'],
    clearsTo: 'village',
  },
  gramPanchayat: {
    name: 'Gram Panchayat',
    route: 'getGramPanchayat',
    by: { blockUid: 'block' },
    shownBy: ['area', 'AR01'],
  },
  village: {
    name: 'Village',
    route: 'getBlockVillage',
    by: { gramPanchayatUid: 'gramPanchayat' },
    shownBy: ['area', 'AR01'],
  },
  municipalArea: {
    name: 'Municipal Area',
    route: 'getUrbanLocalBodyTypes',
    by: { areaUid: 'area' },
    shownBy: ['area', 'AR02'],
    clearsTo: 'municipalWard',
  },
  nagarPalika: { name: 'Nagar Palika', route: 'getNagarPalika', by: ofKind, shownBy: ['municipalArea', 'UID02'] },
  nagarPanchayat: {
    name: 'Nagar Panchayat',
    route: 'getNagarPanchayat',
    by: ofKind,
    shownBy: ['municipalArea', 'UID01'],
  },
  nagarNigam: { name: 'Nagar Nigam', route: 'getNagarNigam', by: ofKind, shownBy: ['municipalArea', 'UID03'] },
  ward: { name: 'Ward', route: 'getWard', by: inBody, shownBy: ['municipalArea'] },
  municipalWard: { name: 'Municipal Ward Number', by: inBody, shownBy: ['municipalArea', 'UID03'] },
  cantonmentBoard: {
    name: 'Cantonment Board',
    route: 'getCantonmentBoards',
    by: { stateUid: 'state', districtUid: 'district' },
    list: 'Cantonment Boards',
    shownBy: ['area', 'AR03'],
    needs: [],
  },
  pinCode: { name: 'PIN Code' },
  fullAddress: { name: 'Full Address' },
  landmark: { name: 'Landmark' },
};

export const TYPED_WARD: Partial<LevelRules> = { name: 'Ward Number', shownBy: ['municipalArea', 'UID01', 'UID02'] };
