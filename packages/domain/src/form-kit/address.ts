import { LEVEL_ORDER, LEVELS, type Level, type LevelRules } from './address-levels.ts';
import { all, always, type Condition, has, is } from './conditions.ts';
import { type Field, type More, select, serverSelect, text } from './fields.ts';
import type { Handler } from './handlers.ts';
import type { Loader } from './loaders.ts';

type UsualLevel =
  | ('state' | 'district' | 'tehsil' | 'area' | 'block' | 'gramPanchayat' | 'village' | 'municipalArea')
  | ('nagarPalika' | 'nagarPanchayat' | 'nagarNigam' | 'ward' | 'cantonmentBoard')
  | ('pinCode' | 'fullAddress' | 'landmark');

/** The ids of the levels that addresses have, and of others that this one has. */
export type AddressIds<Other extends Level = never> = Record<UsualLevel | Other, string>;

export interface Address {
  ids: Partial<Record<Level, string>>;
  /** Shows the levels that no other level shows. */
  when?: Condition;
  /** Levels whose choices are fetched without waiting for the levels above them. */
  unguarded?: Level[];
  /** What is said of a missing level, if not "Block is required" and its like; `undefined` demands none. */
  messages?: Partial<Record<Level, string | undefined>>;
  /** What differs from the usual address, level by level. */
  levels?: Partial<Record<Level, Partial<LevelRules> & More & { type?: 'async-select' }>>;
}

const STATIONS = { 'police-station': 'Police Station', 'patwari-chowki': 'Patwari Chowki' };

/** How a level is marked and drawn unless it says otherwise. */
const USUAL: Partial<Record<Level, More>> = {
  pinCode: { colSpan: 6, maxLength: 6, optional: true },
  fullAddress: {},
  landmark: { optional: true },
  ward: { colSpan: 6, options: { labelKey: 'nameEnglish', valueKey: 'lgdCode' } },
};

export function address({ ids, when, unguarded = [], messages = {}, levels = {} }: Address): Field[] {
  const given = LEVEL_ORDER.filter((level) => ids[level]);
  const rulesOf = (level: Level): LevelRules & More => ({ ...LEVELS[level], ...levels[level] });
  const idsOf = (some: Level[]) => some.flatMap((level) => ids[level] ?? []);
  const parentsOf = (level: Level): Level[] => Object.values(rulesOf(level).by ?? {});

  const comesFrom = (level: Level, changed: Level): boolean =>
    [...parentsOf(level), rulesOf(level).below ?? []]
      .flat()
      .some((parent) => parent === changed || comesFrom(parent, changed));
  const clearedBy = (changed: Level) => {
    const from = LEVEL_ORDER.indexOf(changed);
    const last = LEVEL_ORDER.indexOf(rulesOf(changed).clearsTo ?? changed);
    return LEVEL_ORDER.filter((level, at) => (at > from && at <= last) || comesFrom(level, changed));
  };
  const at = (level: Level, ...values: string[]) => (values.length > 0 ? is(ids[level]!, ...values) : has(ids[level]!));
  /** The same of a level that shows itself: a hidden one may still hold what was chosen before. */
  const atShown = (level: Level, ...values: string[]): Condition =>
    all(at(level, ...values), rulesOf(level).shows?.(atShown) ?? always);

  return given.map((level) => {
    const { name, route, by = {}, shows, needs, clearsTo, below, list = name, ...rest } = rulesOf(level);
    const { fixed, ownErrors, whole, alsoAfter, keep, onChange, ...own } = rest;
    const id = ids[level]!;
    // Found out when it is asked for: a form has many addresses, and a person changes few.
    const clearLower: Handler = (editor) => editor.clear(...idsOf(clearedBy(level)));
    const { optional = false, ...usual } = USUAL[level] ?? { colSpan: 6 };
    const more: More = {
      ...usual,
      optional,
      when: shows ? shows(at) : when,
      onChange: [clearLower, onChange ?? []].flat(),
      needed: level in messages ? messages[level] : optional ? undefined : `${name} is required`,
      ...own,
      ...(shows && { neededWhen: all(shows(atShown), own.neededWhen ?? always) }),
    };
    if (level === 'stationType') return select(id, name, STATIONS, more);
    if (!route) return text(id, name, more);

    const guards = unguarded.includes(level) ? [] : idsOf(needs ?? parentsOf(level));
    const load: Loader = {
      route,
      by: Object.fromEntries(Object.entries(by).map(([key, parent]) => [key, ids[parent]!])),
      ...(guards.length > 0 && { [level === 'ward' ? 'needsOne' : 'needs']: guards }),
      fixed,
      failure: `Failed to fetch ${list}`,
      ownErrors,
      whole,
      alsoAfter,
      keep,
    };
    return serverSelect(id, name, load, more);
  });
}
