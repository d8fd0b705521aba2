/*
 * Checks the last will form from two sides: a session that fills it in and then changes the
 * registration number, and a table of altered answers run straight through the validation schema.
 * Both start from the same complete application, so each expected issue comes from the one change
 * made to it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { applicationFor } from '../../testing/fill-in.ts';
import { issuesIn } from '../../testing/issues.ts';
import { lastWillDeclarationFormConfig } from './index.ts';

/**
 * The config is a function; one built form serves both tests.
 */
const form = lastWillDeclarationFormConfig();

/**
 * The Aadhaar number is an object here, which takes the reference branch of the format and not the
 * one for 12 characters. The relation 'son' needs no further explanation, unlike 'other'.
 */
const witness = {
  declareAadhaarConsentOfWitness: true,
  declareAadhaarNumberOfWitness: { name: 'Ravi' },
  declareRelationshipOfWitness: 'son',
  declareMobileNumberOfWitness: '9876543210',
  declarePhotoOfWitness: { mimeType: 'image/png' },
  declareWitnessSelfDeclaration: 'recorded',
};
/**
 * Two witnesses are the fewest that pass. The second one spreads the first and changes the
 * relation to 'other', which brings the field for specifying it into play.
 */
const application = {
  declarationLastWillRegistrationNumber: 'WR-2026-0000000000001',
  declareTheWillAsLastTestamentary: true,
  declareTestatorAadhaarConsent: true,
  declareTestatorAadhaarNumber: {},
  declareTestatorSelfDeclaration: 'recorded',
  detailsOfWitness: [
    witness,
    { ...witness, declareRelationshipOfWitness: 'other', declareSpecifyRelationshipOfWitness: 'Friend' },
  ],
  declaration: true,
};

// The comparison covers all values, so any answer that outlived the new number would fail it. The
// witnesses go back to an empty list and not to an absent one.
test('a declaration can be filled in, and begins anew with another number', async () => {
  const session = await applicationFor(form, application);
  assert.deepEqual(session.issues(), []);
  session.change('declarationLastWillRegistrationNumber', 'WR-2026-0000000000002');
  assert.deepEqual(session.values, {
    declarationLastWillRegistrationNumber: 'WR-2026-0000000000002',
    detailsOfWitness: [],
  });
});

// Each case is a change followed by the issues it must raise, and a case without strings must
// raise none. Changes replace whole top-level answers, so withSecond rebuilds the list with the
// first witness untouched; that is why the paths read detailsOfWitness.1. The first two cases mark
// the difference between false, which passes, and undefined, which doesn't.
test('a declaration lacks what its answers ask for', async () => {
  const { values } = await applicationFor(form, application);
  const [first, second] = values.detailsOfWitness as object[];
  const withSecond = (answers: object) => ({ detailsOfWitness: [first, { ...second, ...answers }] });
  const cases: [changed: object, ...issues: string[]][] = [
    [{ declaration: false, declareTestatorAadhaarConsent: false }],
    [{ declaration: undefined }, 'declaration: This is required'],
    [withSecond({ declareAadhaarNumberOfWitness: 'XXXXXXXX1234' })],
    [
      { declareTheWillAsLastTestamentary: false },
      'declareTheWillAsLastTestamentary: Please checked Final Testament Declaration.',
    ],
    [
      { declarationLastWillRegistrationNumber: '123' },
      'declarationLastWillRegistrationNumber: Registered Number must be of 21 digits',
    ],
    [
      { detailsOfWitness: [] },
      'detailsOfWitness: Please select the details of the witness',
      'detailsOfWitness: Atleast 2 Witness is required.',
    ],
    [{ detailsOfWitness: [first] }, 'detailsOfWitness: Atleast 2 Witness is required.'],
    [
      withSecond({ declareSpecifyRelationshipOfWitness: '' }),
      'detailsOfWitness.1.declareSpecifyRelationshipOfWitness: Please specify relationship.',
    ],
    [
      withSecond({ declareAadhaarConsentOfWitness: undefined }),
      'detailsOfWitness.1.declareAadhaarConsentOfWitness: This is required',
    ],
    [withSecond({ declareAadhaarNumberOfWitness: '123456789012' })],
    [
      withSecond({ declareMobileNumberOfWitness: '987654321' }),
      'detailsOfWitness.1.declareMobileNumberOfWitness: Mobile number must be 10 digits.',
    ],
    [
      withSecond({ declareAadhaarNumberOfWitness: '1234' }),
      'detailsOfWitness.1.declareAadhaarNumberOfWitness: Aadhaar number must be 12 digits.',
    ],
  ];
  // The rest pattern gathers all strings after the change, giving an empty array where there are
  // none.
  for (const [changed, ...issues] of cases) {
    // The spread makes a new object for each case, so no change leaks into the next. An undefined
    // in the change overrides the stored answer. The order of the issues counts too, which pins
    // the order of the rules.
    assert.deepEqual(issuesIn(form.validationSchema, { ...values, ...changed }), issues);
  }
});
