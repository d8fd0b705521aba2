import { type Condition, has, is } from './conditions.ts';
import { type Field, lookedUpSelect, type More, text } from './fields.ts';
import { clears } from './handlers.ts';
import type { Loader } from './loaders.ts';
import { given, needs, type Rule } from './rules.ts';

const ORDER = [
  ...(['state', 'district', 'tehsil', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...(['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'ward', 'municipalWard', 'cantonmentBoard'] as const),
  ...(['pinCode', 'fullAddress', 'landmark'] as const),
];
export type Level = (typeof ORDER)[number];

interface LevelRules {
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
  keep?: Loader['keep'];
}

const inDistrict = { districtUid: 'district' } as const;
const ofKind = { districtUid: 'district', urbanLocalBodyTypeUid: 'municipalArea' } as const;
const inBody = {
  nagarPalikaUid: 'nagarPalika',
  nagarPanchayatUid: 'nagarPanchayat',
  nagarNigamUid: 'nagarNigam',
} as const;

const LEVELS: Record<Level, LevelRules> = {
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

const TYPED_WARD: Partial<LevelRules> = { name: 'Ward Number', shownBy: ['municipalArea', 'UID01', 'UID02'] };

interface Address {
  /** The fields' ids, in the order in which they stand. Two ids for the ward make it typed, one a choice. */
  ids: Partial<Record<Level, string>>;
  /** Shows the levels that no other level shows. */
  when?: Condition;
  /** Levels whose choices are fetched without waiting for the levels above them. */
  unguarded?: Level[];
  /** What differs from the usual address, level by level. */
  levels?: Partial<Record<Level, Partial<LevelRules> & More>>;
}

export function address({ ids, when, unguarded = [], levels = {} }: Address): Field[] {
  const given = Object.keys(ids) as Level[];
  const wardIsTyped = ids.municipalWard !== undefined;
  const rulesOf = (level: Level): LevelRules & More => ({
    ...LEVELS[level],
    ...(level === 'ward' && wardIsTyped && TYPED_WARD),
    ...levels[level],
  });
  const idsOf = (some: Level[]) => some.flatMap((level) => ids[level] ?? []);
  const parentsOf = (level: Level): Level[] => Object.values(rulesOf(level).by ?? {});

  const comesFrom = (level: Level, changed: Level): boolean =>
    parentsOf(level).some((parent) => parent === changed || comesFrom(parent, changed));
  const clearedBy = (changed: Level) => {
    const last = ORDER.indexOf(rulesOf(changed).clearsTo ?? changed);
    return ORDER.filter((level, at) => (at > ORDER.indexOf(changed) && at <= last) || comesFrom(level, changed));
  };

  const shown = ([by, ...values]: [Level, ...string[]]) =>
    values.length > 0 ? is(ids[by]!, ...values) : has(ids[by]!);

  return given.map((level) => {
    const {
      name,
      route,
      by = {},
      shownBy,
      needs,
      clearsTo,
      list = name,
      ownErrors,
      keep,
      onChange,
      ...more
    } = rulesOf(level);
    const id = ids[level]!;
    const cleared = idsOf(clearedBy(level));
    const handlers = [cleared.length > 0 ? clears(...cleared) : [], onChange ?? []].flat();
    const common: More = {
      when: shownBy ? shown(shownBy) : when,
      ...(handlers.length > 0 && { onChange: handlers }),
      ...more,
    };
    if (level === 'fullAddress') return text(id, name, common);
    if (level === 'landmark') return text(id, name, { optional: true, ...common });
    if (level === 'pinCode') return text(id, name, { colSpan: 6, maxLength: 6, optional: true, ...common });
    if (!route || (level === 'ward' && wardIsTyped)) return text(id, name, { colSpan: 6, ...common });

    const guards = unguarded.includes(level) ? [] : idsOf(needs ?? parentsOf(level));
    const load: Loader = {
      route,
      by: Object.fromEntries(Object.entries(by).map(([key, parent]) => [key, ids[parent]!])),
      ...(guards.length > 0 && { [level === 'ward' ? 'needsOne' : 'needs']: guards }),
      failure: `Failed to fetch ${list}`,
      ownErrors,
      keep,
    };
    const stored = level === 'ward' && { options: { labelKey: 'nameEnglish', valueKey: 'lgdCode' } };
    return lookedUpSelect(id, name, load, { colSpan: 6, ...stored, ...common });
  });
}

/** Demands the levels that the chosen area asks for; the area itself is demanded by the form. */
export function needsOfArea(ids: Partial<Record<Level, string>>, messages: Partial<Record<Level, string>> = {}): Rule {
  const need = (...levels: Level[]) =>
    needs(
      Object.fromEntries(
        levels.flatMap((level) =>
          ids[level] ? [[ids[level], messages[level] ?? `${LEVELS[level].name} is required`]] : [],
        ),
      ),
    );
  const area = (value: string) => is(ids.area!, value);
  const body = (value: string) => is(ids.municipalArea!, value);
  return given(
    has(ids.area!),
    given(area('AR01'), need('block', 'gramPanchayat', 'village')),
    given(
      area('AR02'),
      need('municipalArea'),
      given(body('UID01'), need('nagarPanchayat', 'ward')),
      given(body('UID02'), need('nagarPalika', 'ward')),
      given(body('UID03'), need('nagarNigam', 'municipalWard')),
    ),
    given(area('AR03'), need('cantonmentBoard')),
  );
}
