import { LEVELS, type Level } from './address-levels.ts';
import { has, is } from './conditions.ts';
import { given, needs, type Rule } from './rules.ts';

export interface Needs {
  /** The messages that differ from "Block is required" and its like. */
  messages?: Partial<Record<Level, string>>;
  /** Asks for the ward once the urban body is given, and only for the kinds of body that have one in `ids`. */
  wardAfterBody?: boolean;
  /** The ward of a municipal corporation is chosen in the same field as the others. */
  oneWardField?: boolean;
}

type Ids = Partial<Record<Level, string>>;

const inSentence = (name: string) => name.charAt(0) + name.slice(1).toLowerCase();

const MESSAGES: Partial<Record<Level, string>> = { ward: 'Ward number is required' };

const needed = (ids: Ids, messages: Needs['messages'], levels: Level[]) => {
  const messageOf = (level: Level) =>
    messages?.[level] ?? MESSAGES[level] ?? `${inSentence(LEVELS[level].name)} is required`;
  return needs(Object.fromEntries(levels.flatMap((level) => (ids[level] ? [[ids[level], messageOf(level)]] : []))));
};

/** Demands the levels that the chosen area asks for. */
export function needsOfArea(ids: Ids, { messages, wardAfterBody, oneWardField }: Needs = {}): Rule[] {
  const allIds = oneWardField ? { ...ids, municipalWard: ids.ward } : ids;
  const need = (...levels: Level[]) => needed(allIds, messages, levels);
  const area = (value: string) => is(ids.area!, value);
  const body = (value: string) => is(ids.municipalArea!, value);
  const wardBefore = wardAfterBody ? [] : [given(has(ids.municipalArea!), need('ward'))];
  const wardAfter = (level: Level) => (wardAfterBody ? [need(level)] : []);
  return [
    given(area('AR01'), need('block', 'gramPanchayat', 'village')),
    given(
      area('AR02'),
      need('municipalArea'),
      ...wardBefore,
      given(body('UID01'), need('nagarPanchayat'), ...wardAfter('ward')),
      given(body('UID02'), need('nagarPalika'), ...wardAfter('ward')),
      given(body('UID03'), need('nagarNigam'), ...wardAfter('municipalWard')),
    ),
    given(area('AR03'), need('cantonmentBoard')),
  ];
}

/** Demands the levels below the tehsil, which only an address in the home state has. */
export const needsInHomeState = (ids: Ids, more?: Needs): Rule =>
  given(is(ids.state!, 'ST34'), needed(ids, more?.messages, ['area']), ...needsOfArea(ids, more));

export const needsOfAddress = (ids: Ids, more?: Needs): Rule[] => [
  needed(ids, more?.messages, ['state', 'district', 'tehsil', 'fullAddress']),
  needsInHomeState(ids, more),
];
