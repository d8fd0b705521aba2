const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** "2010-01-05", "05-01-2010" (any separator) and "Jan 05 2010". */
const DAYS = [
  /^(?<year>\d{4})-(?<month>\d\d)-(?<day>\d\d)$/,
  /^(?<day>\d\d)\D(?<month>\d\d)\D(?<year>\d{4})$/,
  /^(?<month>[A-Z][a-z]{2}) (?<day>\d\d?) (?<year>\d{4})$/,
];
const DATE_AND_TIME = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d/;

/**
 * Reads every form of date text that forms and registries use; a day without a time begins at local midnight. Any other
 * answer is no date.
 */
export function readDate(text: unknown): Date | undefined {
  if (typeof text !== 'string') return undefined;
  for (const shape of DAYS) {
    const parts = shape.exec(text)?.groups;
    if (!parts) continue;
    const month = MONTHS.includes(parts.month!) ? MONTHS.indexOf(parts.month!) : Number(parts.month) - 1;
    const date = new Date(Number(parts.year), month, Number(parts.day));
    // Days such as 30 February would spill over into another month.
    return date.getMonth() === month && date.getFullYear() === Number(parts.year) ? date : undefined;
  }
  const moment = new Date(DATE_AND_TIME.test(text) ? text : Number.NaN);
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The local day as "YYYY-MM-DD". */
export const asDay = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** The local day as "Jan 05 2010". */
export const asMonthAndDay = (date: Date) =>
  `${MONTHS[date.getMonth()]} ${twoDigits(date.getDate())} ${date.getFullYear()}`;

/** The same day and time `count` months later, or the last day of a month that is too short. */
function addMonths(date: Date, count: number) {
  const later = new Date(date);
  later.setMonth(date.getMonth() + count);
  if (later.getDate() !== date.getDate()) later.setDate(0);
  return later;
}

function wholeMonths(from: Date, to: Date): number {
  const months = (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth();
  return addMonths(from, months) > to ? months - 1 : months;
}

const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`;

/** The age today in completed years, and as a text of years and months; 0 for a date that is missing or unreadable. */
export function calculateAge(birthDate?: unknown) {
  const now = new Date();
  const born = readDate(birthDate) ?? now;
  const months = born > now ? 0 - wholeMonths(now, born) : wholeMonths(born, now);
  const year = Math.floor(months / 12);
  return { year, month: () => `${counted(year, 'year')} ${counted(months % 12, 'month')}` };
}

export const isInFuture = (date: unknown) => (readDate(date) ?? 0) > new Date();

const MARRIAGES_REGISTERED = new Date(2010, 2, 26);
const CODE_ENACTED = new Date(2024, 10, 9);
export const CODE_IN_FORCE = new Date(2025, 0, 27);

const readOrNow = (text: unknown) => (text === undefined ? new Date() : readDate(text));

/** The law under which a marriage was solemnized; a date not yet given counts as today. */
export function calculateMarriageSolemnizedDate(date?: unknown) {
  const day = readOrNow(date);
  if (!day) return undefined;
  if (day < MARRIAGES_REGISTERED) return 'BEFORE_2010';
  return day < CODE_IN_FORCE ? 'BETWEEN_2010_2024' : 'AFTER_2024';
}

export function checkDecreePassDate(date?: unknown) {
  const day = readDate(date);
  return day && (day < CODE_IN_FORCE ? 'BEFORE_DECREE_DATE' : 'AFTER_DECREE_DATE');
}

export function checkCommencementDate(date?: unknown) {
  const day = readOrNow(date);
  return day && day < CODE_ENACTED ? 'BEFORE' : 'AFTER';
}
