/*
 * Checks which steps of the marriage form a set of answers brings up, by running each step's own
 * `when` against a scope made from those answers. One test varies the number of wives, the other
 * the date of marriage together with a mocked today.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { scopeAt } from '../../form-kit/scope.ts';
import { chosen } from '../../testing/issues.ts';
import { steps } from './steps.ts';

const shown = (answers: Record<string, unknown>) =>
  steps.filter(({ when }) => !when || when(scopeAt(answers))).map(({ id }) => id);

test('one wife and several wives have steps of their own', () => {
  const common = [
    'registration-details',
    'sub-registrar-jurisdiction',
    'husband-details',
    'witness-details',
    'declaration',
  ];
  const ofOneWife = ['wife-details', 'marriage-registration-details', 'children-details', 'documents'];
  const cases: [answers: Record<string, string>, own: string[]][] = [
    [{}, []],
    [{ marriageHasMultipleSpouse: 'no' }, ofOneWife],
    [{ marriageHasMultipleSpouse: 'yes' }, ['wives-details']],
  ];
  // Both sides are sorted, so the order of the steps isn't tested here.
  for (const [answers, own] of cases)
    assert.deepEqual(shown(chosen(answers)).toSorted(), [...common, ...own].toSorted());
});

test('notices are asked about when the memorandum is late', (t) => {
  const cases: [today: string, married: string | undefined, isLate: boolean][] = [
    ['2026-01-01', undefined, false],
    ['2026-01-01', '2010-01-01', false],
    ['2026-01-01', '2010-01-02', true],
    ['2025-07-27', '2024-12-01', false],
    ['2025-07-28', '2024-12-01', true],
    ['2026-01-01', '2025-01-27', false],
    ['2025-04-30', '2025-03-01', false],
    ['2025-05-01', '2025-03-01', true],
  ];
  for (const [today, dateOfMarriage, isLate] of cases) {
    const [year, month, day] = today.split('-').map(Number);
    // Date counts months from 0, hence the -1, and the clock stands at local midnight. The reset
    // at the end of each round is needed because mock timers refuse to be enabled twice.
    t.mock.timers.enable({ apis: ['Date'], now: new Date(year!, month! - 1, day!) });
    assert.equal(shown({ dateOfMarriage }).includes('complaint-details'), isLate, `${dateOfMarriage} on ${today}`);
    t.mock.timers.reset();
  }
});
