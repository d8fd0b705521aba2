/*
 * Checks the reading of dates, the counting of ages and the sorting of dates around fixed legal
 * days, each in several time zones. Every table of cases runs once per zone against its own
 * instance of the dates module. Where the result depends on today, the clock is mocked first and
 * released afterwards.
 */
import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';

const ZONES = ['UTC', 'Asia/Kolkata', 'America/New_York'];

/** Runs a test in several time zones; the fixed dates of the law are read when the module loads. */
function inEveryZone(name: string, check: (dates: typeof import('./dates.ts')) => void) {
  for (const zone of ZONES) {
    // The zone is set inside the test, before the import, since the module builds its fixed dates
    // from local time as it loads. The query makes each zone a separate module; a plain path would
    // return the cached first one, with its dates still in the former zone.
    test(`${name} (${zone})`, async () => {
      process.env.TZ = zone;
      check(await import(`./dates.ts?${zone}`));
    });
  }
}

/**
 * Months count from zero, as in `Date`: 2026, 5, 10 is 10 June, at local midnight unless hours
 * follow.
 */
const setNow = (...now: [number, number, number, number?, number?]) =>
  mock.timers.enable({ apis: ['Date'], now: new Date(...now) });

// Also frees the clock when an assertion fails halfway through a test.
afterEach(() => mock.timers.reset());

inEveryZone('dates are read in all forms that the forms store', ({ readDate }) => {
  const day = new Date(2010, 0, 5);
  // Impossible days are refused, not shifted: 30 February would roll over to 2 March, and month 13
  // to January 2011.
  const cases: [string | null | undefined, Date | undefined][] = [
    ['2010-01-05', day],
    ['05-01-2010', day],
    ['05/01/2010', day],
    ['Jan 05 2010', day],
    ['2010-01-05T10:30:00', new Date(2010, 0, 5, 10, 30)],
    ['2010-01-05T10:30:00.000Z', new Date(Date.UTC(2010, 0, 5, 10, 30))],
    ['2010-02-30', undefined],
    ['2010-13-05', undefined],
    ['Foo 05 2010', undefined],
    ['ward 5', undefined],
    ['', undefined],
    [null, undefined],
    [undefined, undefined],
  ];
  for (const [text, expected] of cases) assert.deepEqual(readDate(text), expected, String(text));
});

inEveryZone('age counts whole calendar months', ({ calculateAge }) => {
  // A birth on 31 January completes its first month on 28 February, the last day there is. A birth
  // date ahead counts backwards: -3 months floor to year -1, with -3 as the remainder.
  const cases: [now: Parameters<typeof setNow>, born: string | null | undefined, year: number, text: string][] = [
    [[2026, 5, 10, 12], '2008-06-10T12:00:00', 18, '18 years 0 months'],
    [[2026, 5, 10, 12], '2008-06-10T12:01:00', 17, '17 years 11 months'],
    [[2026, 5, 10], '10-05-2024', 2, '2 years 1 month'],
    [[2026, 5, 10], '2025-06-10', 1, '1 year 0 months'],
    [[2026, 1, 28], '2026-01-31', 0, '0 years 1 month'],
    [[2026, 2, 30], '2026-01-31', 0, '0 years 1 month'],
    [[2026, 5, 10], '2026-09-20', -1, '-1 years -3 months'],
    [[2026, 5, 10], '2026-06-20', 0, '0 years 0 months'],
    [[2026, 5, 10], 'unknown', 0, '0 years 0 months'],
    [[2026, 5, 10], undefined, 0, '0 years 0 months'],
  ];
  for (const [now, born, year, text] of cases) {
    setNow(...now);
    const age = calculateAge(born);
    // The strict comparison tells 0 from -0, so a birth date less than a month ahead must give a
    // plain 0.
    assert.deepEqual([age.year, age.month()], [year, text], `${born} at ${new Date()}`);
    // The mocked clock can't be enabled twice, so each case releases it before the next.
    mock.timers.reset();
  }
});

inEveryZone('dates fall before or after the turns of the law', (dates) => {
  // One millisecond before a local midnight, as UTC text: for 26 March 2010 in Kolkata that is
  // "2010-03-25T18:29:59.999Z".
  const lastMoment = (...day: [number, number, number]) => new Date(new Date(...day).getTime() - 1).toISOString();
  const { calculateMarriageSolemnizedDate: band, checkDecreePassDate, checkCommencementDate } = dates;
  // Today lies after all the turns, so a date left undefined counts as the latest band. An empty
  // text or null is not replaced by today.
  setNow(2026, 5, 10);
  const cases: [(date?: string | null) => string | undefined, string | null | undefined, string | undefined][] = [
    [band, lastMoment(2010, 2, 26), 'BEFORE_2010'],
    [band, '2010-03-26', 'BETWEEN_2010_2024'],
    [band, lastMoment(2025, 0, 27), 'BETWEEN_2010_2024'],
    [band, '2025-01-27', 'AFTER_2024'],
    [band, undefined, 'AFTER_2024'],
    [band, '', undefined],
    [band, null, undefined],
    [checkDecreePassDate, lastMoment(2025, 0, 27), 'BEFORE_DECREE_DATE'],
    [checkDecreePassDate, '2025-01-27', 'AFTER_DECREE_DATE'],
    [checkDecreePassDate, undefined, undefined],
    [checkDecreePassDate, 'soon', undefined],
    [checkCommencementDate, lastMoment(2024, 10, 9), 'BEFORE'],
    [checkCommencementDate, '2024-11-09', 'AFTER'],
    [checkCommencementDate, undefined, 'AFTER'],
    [checkCommencementDate, '', 'AFTER'],
  ];
  for (const [check, date, expected] of cases) assert.equal(check(date), expected, `${check.name} of ${date}`);
});
