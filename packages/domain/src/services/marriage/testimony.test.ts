/*
 * Runs the real marriage registration form through sessions and checks what the applicant and the
 * witnesses have to declare. Each case joins a mode of application with a marriage, whose date
 * lies before or under the Code, and compares the fields shown, the issues raised or the text read
 * out with fixed expectations. The helpers at the top make the answers, and the tests share one
 * service, with a new session for each case.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { chosen, issuesAt } from '../../testing/issues.ts';
import { marriageRegistrationFormConfig } from './index.ts';

const service = marriageRegistrationFormConfig();
/**
 * The API client is an empty object, so a call to one of its methods would throw: these tests have
 * to stay with what a session works out from its answers. `values` is spread last and wins over
 * the mode.
 */
const applying = (mode: string, values: FormValues) =>
  new FormSession(service, {} as ApiClient, { ...chosen({ marriageApplicationSubmitted: mode }), ...values });

const oneWife = (dateOfMarriage: string) => ({ ...chosen({ marriageHasMultipleSpouse: 'no' }), dateOfMarriage });
/**
 * The dates go into one row per wife, not into `dateOfMarriage`. The number of wives stays 2
 * however many dates are passed: one case gives a single date, and the last test gives none and
 * puts in rows of its own.
 */
const severalWives = (...dates: string[]) => ({
  ...chosen({ marriageHasMultipleSpouse: 'yes', specifyMultipleSpouseNumber: '2' }),
  polyandryWivesDetails: dates.map((polyandryDateOfMarriage) => ({ polyandryDateOfMarriage })),
});

/** By marriage and mode: the declarations after the heading, as numbers. */
const DECLARATIONS: [marriage: FormValues, mode: string, shown: number[]][] = [
  [oneWife('2010-03-25T10:00:00Z'), 'singly', [1, 3, 4, 5, 6, 7]],
  [oneWife('2010-03-25T10:00:00Z'), 'jointly', [4, 5, 6, 12, 13, 14, 15, 16, 36]],
  [oneWife('2025-01-26T10:00:00Z'), 'singly', [3, 4, 5, 6, 7, 9, 10, 11]],
  [oneWife('2025-01-26T10:00:00Z'), 'jointly', [4, 5, 6, 12, 13, 14, 15, 17, 18, 19, 36]],
  [severalWives('2024-06-15T10:00:00Z', '2009-01-01T10:00:00Z'), 'singly', [2, 3, 4, 5, 6, 7, 9, 10, 11]],
  [oneWife('2025-01-27T10:00:00Z'), 'singly', [3, 8, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30]],
  [oneWife('2025-01-27T10:00:00Z'), 'jointly', [12, 13, 14, 20, 21, 22, 23, 24, 27, 28, 31, 32, 33, 34, 35, 36]],
];
/**
 * Leaves out the first two fields of the last subform, so number 1 in the table is its third
 * field. A declaration added in the middle shifts all the numbers after it.
 */
const boxes = service.formConfig.subforms
  .at(-1)!
  .fields.slice(2)
  .map(({ id }) => id);

test('what is declared depends on the law of the marriage and on who applies, and all of it must be ticked', () => {
  for (const [marriage, mode, numbers] of DECLARATIONS) {
    const { steps, values } = applying(mode, marriage);
    // The declaration has to remain the last step, with its fields in its first subform. For
    // numbers 1, 3 and 4 this expects the heading of the mode, then `boxes[0]`, `boxes[2]` and
    // `boxes[3]`, in just that order.
    const shown = steps.at(-1)!.subforms[0]!.fields.map(({ path }) => path);
    const expected = numbers.map((number) => boxes[number - 1]!);
    assert.deepEqual(shown, [mode === 'singly' ? 'declarationSingly' : 'declarationJointly', ...expected]);
    const missing = expected.map((id) => `${id}: Checkbox is required`);
    // Exactly one issue for each box shown: a hidden box that is still demanded would fail here as
    // an extra one. Sorting makes the order of the issues irrelevant.
    assert.deepEqual(issuesAt(service, 'declaration', values).sort(), missing.sort());
    assert.deepEqual(
      issuesAt(service, 'declaration', { ...values, ...Object.fromEntries(expected.map((id) => [id, true])) }),
      [],
    );
  }
});

test('each witness consents and testifies in the way that fits the marriage', () => {
  const cases: [marriage: FormValues, mode: string, missing: string[]][] = [
    [
      oneWife('2010-03-25T10:00:00Z'),
      'jointly',
      [
        'beforeCodeWitnessOneAadhaarConsentJointly: Consent of Witness 1 for using Aadhaar is required',
        'witnessOneKycDeclarationBeforeJointly: Kyc Declaration of Witness 1 is required',
        'beforeCodeWitnessTwoAadhaarConsentJointly: Consent of Witness 2 for using Aadhaar is required',
        'witnessTwoKycDeclarationBeforeJointly: Kyc Declaration of Witness 2 is required',
      ],
    ],
    [
      severalWives('2025-01-26T10:00:00Z'),
      'singly',
      [
        'beforeCodeWitnessOneAadhaarConsentSingly: Consent of Witness 1 for using Aadhaar is required',
        'witnessOneKycDeclarationBeforeSingly: Kyc Declaration of Witness 1 is required',
        'beforeCodeWitnessTwoAadhaarConsentSingly: Consent of Witness 2 for using Aadhaar is required',
        'witnessTwoKycDeclarationBeforeSingly: Kyc Declaration of Witness 2 is required',
      ],
    ],
    [
      oneWife('2025-01-27T10:00:00Z'),
      'singly',
      [
        'afterCodeWitnessOneAadhaarConsent: Consent of Witness 1 for using Aadhaar is required',
        'witnessOneKycDeclarationAfterCode: Kyc Declaration of Witness 1 is required',
        'afterCodeWitnessTwoAadhaarConsent: Consent of Witness 2 for using Aadhaar is required',
        'witnessTwoKycDeclarationAfterCode: Kyc Declaration of Witness 2 is required',
      ],
    ],
  ];
  for (const [marriage, mode, missing] of cases) {
    const session = applying(mode, marriage);
    const found = ['witness-details-1', 'witness-details-2'].flatMap((id) => issuesAt(service, id, session.values));
    assert.deepEqual(found, missing);
    // The text before the colon is the field's id. An issue at a hidden field would leave the
    // applicant with a demand that can't be met.
    for (const issue of missing) assert.ok(session.field(issue.split(':')[0]!), `${issue}, but the field is hidden`);
  }
});

test('a witness reads out who is married, with lines for what is missing', () => {
  // No husband's name is given, so a line of underscores takes its place. The code is passed with
  // spaces around it and must come out trimmed. Line breaks and indentation count too, as the
  // whole text is compared.
  const jointly = applying('jointly', { ...oneWife('2009-01-01T10:00:00Z'), wifeName: 'Asha', witnessOneName: 'Mina' });
  assert.equal(
    jointly.statement(jointly.field('witnessOneKycDeclarationBeforeJointly')!, ' 4711 '),
    `
        * My name is Mina
        * My verification code is 4711
        * I hereby, declare that the registrant${' '}
Asha and ____
have been living together as husband and wife
        `,
  );
  const wives = ['Asha', 'Lata'].map((polyandryWifeName) => ({
    polyandryWifeName,
    polyandryDateOfMarriage: '2009-01-01T10:00:00Z',
  }));
  const singly = applying('singly', { ...severalWives(), polyandryWivesDetails: wives, husbandName: 'Hari' });
  // A code of nothing but spaces counts as missing, like the name of the second witness. Each
  // wife's name is followed by a comma, which gives the "Lata,  and" with two spaces.
  assert.equal(
    singly.statement(singly.field('witnessTwoKycDeclarationBeforeSingly')!, '  '),
    `
* My name is ____
* My verification code is ____
* I hereby, declare that the registrant Asha, Lata,  and Hari had been living together as husband and wife
`,
  );
});
