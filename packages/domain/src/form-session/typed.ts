import { asDay, readDate } from '../form-model/dates.ts';
import type { FieldConfig, FieldType } from '../form-model/types.ts';
import { saidBy } from './meaning.ts';

const SHORT_YEAR = /^0\d{3}-/;

/** The day that an answer tells, for the value of a date's input. */
export function dayOf(answer: unknown): string {
  if (typeof answer === 'string' && SHORT_YEAR.test(answer)) return answer;
  const day = readDate(answer);
  return day ? asDay(day) : '';
}

/** When the day has begun both here and in the State: whoever reads it finds the same one. */
const beginningOf = (day: string) =>
  new Date(Math.max(Date.parse(`${day}T00:00`), Date.parse(`${day}T00:00+05:30`))).toISOString();

function readDay(text: string) {
  if (text === '' || SHORT_YEAR.test(text)) return text;
  return /^\d{4}-\d\d-\d\d$/.test(text) ? beginningOf(text) : readDate(text)?.toISOString();
}

/** Phone keyboards add blanks, and people put them between digits. */
const withoutBlanks = (text: string) => (/^[\d\s]+$/.test(text) ? text.replace(/\s/g, '') : text.trim());

const NUMBERS: FieldType[] = ['number', 'year'];

function readNumber(text: string) {
  const digits = withoutBlanks(text);
  return digits === '' || Number.isNaN(Number(digits)) ? digits : Number(digits);
}

const readLine = (text: string) => text.trim().replace(/\s*\n\s*/g, ' ');

/** How a typed text is stored. What can't be read stays as it was typed: it can be mended, and nobody goes on with it. */
export function answerOf({ type, multiple, maxLength }: FieldConfig, typed: unknown): unknown {
  // Several texts have a line each.
  if (multiple && type === 'string') {
    const lines = typeof typed === 'string' ? typed.split('\n') : (typed as string[]);
    return lines.map(readLine).filter(Boolean);
  }
  if (typeof typed !== 'string') return typed;
  if (type === 'area') return typed.trim() && { value: typed.trim(), label: { en: typed.trim() } };
  if (type === 'date') return readDay(typed);
  if (NUMBERS.includes(type)) return readNumber(typed);
  return maxLength ? withoutBlanks(typed) : readLine(typed);
}

/** What is wrong with a text that could not be read. */
export function misreadIn(type: FieldType, answer: unknown): string | undefined {
  if (typeof answer !== 'string') return undefined;
  if (type === 'date' && SHORT_YEAR.test(answer)) return 'The year needs four digits';
  const isNoNumber = NUMBERS.includes(type) && Number.isNaN(Number(answer));
  return isNoNumber ? 'Please enter a number without signs or words' : undefined;
}

/** A day can be written in several ways, boxes are ticked in any order, and an unticked one is as good as untouched. */
function said({ type }: FieldConfig, answer: unknown): string | undefined {
  if (type === 'date') return dayOf(answer);
  if (type === 'checkbox') return String(answer ?? false);
  return type === 'multi-select' ? [answer ?? []].flat().map(saidBy).sort().join() : saidBy(answer);
}

/** Whether two answers to a field say the same. A renamed place has another name to tell. */
export const saysTheSame = (config: FieldConfig, one: unknown, other: unknown) =>
  one === other || said(config, one) === said(config, other);
