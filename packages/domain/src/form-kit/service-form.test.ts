/*
 * Sends answers through the validation schema of a small form of four fields, and sends values
 * that are no record through the schemas of the whole catalogue. The issues come back from
 * issuesIn as texts of path and message, which the tests compare with what they expect. The small
 * form is declared once for the first and the last test, so a change to its fields, formats or
 * asks can shift the results of both.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { serviceConfigs } from '../catalogue.ts';
import type { FormValues } from '../form-model/types.ts';
import { chosen, issuesIn } from '../testing/issues.ts';
import { serviceOf } from '../testing/service-of.ts';
import { is, not } from './conditions.ts';
import { checkbox, entries, select, text, YES_NO } from './fields.ts';
import { ids } from './ids.ts';
import { demands, given } from './rules.ts';

/**
 * Holds for the answer "no" alone, so not(isSingle) also holds while isMarried is unanswered. That
 * is why { agreed: true } is asked for a spouse, although the field's own `when` wants a "yes".
 */
const isSingle = is('isMarried', 'no');
const fields = [
  checkbox('agreed', 'Agreed?', 'I agree'),
  select('isMarried', 'Married?', YES_NO, { needed: 'Are you married?' }),
  text('spouse', 'Spouse', { when: is('isMarried', 'yes'), needed: 'Who is it?', neededWhen: not(isSingle) }),
  entries('children', 'Children', [text('name', 'Name', { needed: 'What is their name?' })], {
    needed: 'Who are they?',
  }),
];
/**
 * The asks put children and spouse before isMarried, against the order of the fields. No field
 * bears the id note: its format alone gives it a place in the schema.
 */
const { validationSchema } = serviceOf(fields, {
  required: ['agreed'],
  formats: [
    [z.string().length(2, 'Two letters'), ['spouse']],
    [z.any(), ['note']],
  ],
  asks: [demands(fields, ids`children spouse`), given(not(isSingle), demands(fields, ['isMarried']))],
});

test('the rules of a form are asked in their order, once all answers are of the right kind', () => {
  // The four letters of "Asha" break the spouse's format, but the rules still run after it. A
  // missing agreed or a text in place of the list stops them, which leaves a single issue. An
  // absent list of children is not complained about, an empty one is.
  const cases: [answers: FormValues, issues: string[]][] = [
    [{ agreed: true }, ['spouse: Who is it?', 'isMarried: Are you married?']],
    [{ agreed: true, ...chosen({ isMarried: 'no' }) }, []],
    [
      { agreed: true, spouse: 'Asha', children: [{ name: 'Tara' }, {}] },
      ['spouse: Two letters', 'children.1.name: What is their name?', 'isMarried: Are you married?'],
    ],
    [{ agreed: true, spouse: 'Ma', ...chosen({ isMarried: 'yes' }), children: [] }, ['children: Who are they?']],
    [{}, ['agreed: Checkbox is required']],
    [{ agreed: true, children: 'none' }, ['children: Please check this answer']],
  ];
  for (const [answers, issues] of cases) {
    assert.deepEqual(issuesIn(validationSchema, answers), issues, JSON.stringify(answers));
  }
});

test('whatever is no application is refused', () => {
  for (const [slug, service] of Object.entries(serviceConfigs)) {
    for (const request of [undefined, null, 'text', 1, []]) {
      assert.notDeepEqual(issuesIn(service!.validationSchema, request), [], slug);
    }
  }
});

test('requests that fill a server, or that no database takes, are refused', () => {
  // nested(2) gives [[[]]], so nested(60) is an empty list inside 60 others.
  const nested = (depth: number): unknown => (depth === 0 ? [] : [nested(depth - 1)]);
  // "H" and the NUL are two characters, so the spouse's length rule is met and only the sign
  // itself can be refused.
  const cases: [answers: FormValues, issue: string][] = [
    [{ children: Array(33_000).fill({}) }, 'children: There can be at most 500 entries'],
    [{ spouse: 'H\u0000' }, 'spouse: Please type this again: it holds signs that nobody can see'],
    [{ note: { 'a\nb': '\u0000' } }, 'note.a\nb: Please type this again: it holds signs that nobody can see'],
    [{ note: nested(60) }, 'note.0.0.0.0.0.0: Please type this again: it holds signs that nobody can see'],
  ];
  for (const [answers, issue] of cases) {
    const issues = issuesIn(validationSchema, { agreed: true, ...answers });
    assert.ok(issues.includes(issue), issues.join('\n'));
  }
});
