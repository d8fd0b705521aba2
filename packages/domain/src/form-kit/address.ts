import { CLEARS, LEVEL_ORDER, LEVELS, type Level, type LevelRules } from './address-levels.ts';
import { all, always, type Condition, has, is } from './conditions.ts';
import { type Field, type More, select, serverSelect, text } from './fields.ts';
import { clears, inTurn } from './handlers.ts';
import type { Loader } from './loaders.ts';
import { moved } from './revise.ts';
import { demands, type Rule } from './rules.ts';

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
  /** The levels that a changed one clears, where they aren't the usual ones. */
  clears?: typeof CLEARS;
  /** A level is demanded by what its own condition asks alone, whether the level above is demanded or not. */
  asksAlone?: true;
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

export function address({
  ids,
  when,
  unguarded = [],
  messages = {},
  levels = {},
  asksAlone,
  ...own
}: Address): Field[] {
  const cleared = { ...CLEARS, ...own.clears };
  const rulesOf = (level: Level): LevelRules & More => ({ ...LEVELS[level], ...levels[level] });
  const idsOf = (some: Level[] = []) => some.flatMap((level) => ids[level] ?? []);

  const at = (level: Level, ...values: string[]) => (values.length > 0 ? is(ids[level]!, ...values) : has(ids[level]!));
  /** The same of a level that is itself demanded. */
  const atAsked = (level: Level, ...values: string[]): Condition => all(at(level, ...values), askedOf(level));
  const askedOf = (level: Level) => {
    const { shows, asked = shows } = rulesOf(level);
    return asked?.(asksAlone ? at : atAsked) ?? always;
  };

  return LEVEL_ORDER.filter((level) => ids[level]).map((level) => {
    const { name, route, by = {}, shows, asked, needs, list = name, ...rest } = rulesOf(level);
    const { fixed, ownErrors, whole, alsoAfter, keep, onChange, ...differences } = rest;
    const id = ids[level]!;
    const below = idsOf(cleared[level]);
    const { optional = false, ...usual } = USUAL[level] ?? { colSpan: 6 };
    const more: More = {
      ...usual,
      optional,
      when: shows ? shows(at) : when,
      needed: level in messages ? messages[level] : optional ? undefined : `${name} is required`,
      neededWhen: askedOf(level),
      onChange: below.length > 0 ? inTurn(clears(...below), onChange) : onChange,
      ...differences,
    };
    if (level === 'stationType') return select(id, name, STATIONS, more);
    if (!route) return text(id, name, more);

    const guards = unguarded.includes(level) ? [] : idsOf(needs ?? Object.values(by));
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

/** The demands of an address among these fields. The ward is told ahead of the body that has it. */
export const demandsOfAddress = (fields: Field[], { ward, municipalArea }: Address['ids']): Rule =>
  demands(moved(fields, ward!, municipalArea!));
