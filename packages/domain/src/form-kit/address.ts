import { LEVEL_ORDER, LEVELS, type Level, type LevelRules, TYPED_WARD } from './address-levels.ts';
import { type Condition, has, is } from './conditions.ts';
import { type Field, lookedUpSelect, type More, text } from './fields.ts';
import { clears } from './handlers.ts';
import { idsFor } from './ids.ts';
import type { Loader } from './loaders.ts';

/** The ids of an address whose ward is chosen from a list, as words from the State to the landmark. */
export const addressIds = idsFor(LEVEL_ORDER.filter((level) => level !== 'municipalWard'));
export type AddressIds = ReturnType<typeof addressIds>;

export interface Address {
  /** The fields' ids, in the order in which they stand. Two ids for the ward make it typed, one a choice. */
  ids: Partial<Record<Level, string>>;
  /** Shows the levels that no other level shows. */
  when?: Condition;
  /** Levels whose choices are fetched without waiting for the levels above them. */
  unguarded?: Level[];
  /** What differs from the usual address, level by level. */
  levels?: Partial<Record<Level, Partial<LevelRules> & More & { type?: 'async-select' }>>;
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
    const from = LEVEL_ORDER.indexOf(changed);
    const last = LEVEL_ORDER.indexOf(rulesOf(changed).clearsTo ?? changed);
    return LEVEL_ORDER.filter((level, at) => (at > from && at <= last) || comesFrom(level, changed));
  };

  const shown = ([by, ...values]: [Level, ...string[]]) =>
    values.length > 0 ? is(ids[by]!, ...values) : has(ids[by]!);

  return given.map((level) => {
    const { name, route, by = {}, shownBy, needs, clearsTo, list = name, ...rest } = rulesOf(level);
    const { ownErrors, whole, alsoAfter, keep, onChange, ...more } = rest;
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
      whole,
      alsoAfter,
      keep,
    };
    const stored = level === 'ward' && { options: { labelKey: 'nameEnglish', valueKey: 'lgdCode' } };
    return lookedUpSelect(id, name, load, { colSpan: 6, ...stored, ...common });
  });
}
