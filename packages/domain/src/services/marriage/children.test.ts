/*
 * Checks the list of children in the marriage form: which details an entry asks for, how a birth
 * record fills one in, and what is dropped when an earlier answer changes. The first test asks for
 * the issues of given answers directly, while the other two work on a session and reach into one
 * entry by a path prefix. The entries next to the tested one show that children don't affect each
 * other.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { chosen, issuesAt } from '../../testing/issues.ts';
import { marriageRegistrationFormConfig } from './index.ts';

const service = marriageRegistrationFormConfig();

/**
 * The two kinds of child lead to separate sets of ids, "Before" and "Between", so a case has to
 * stay within one set.
 */
const before = { doesPartyHaveAnyChild: 'yes-born-before-marriage' };
const between = { doesPartyHaveAnyChild: 'yes-born-between-marriage-and-memorandum' };

test('each child needs the details that its answers ask for', () => {
  const adopted = { ...between, coupleChildBetweenAdoptOrBorn: 'adopted' };
  // What an adopted child needs whatever the source; adoption through "adopt-through-cara" puts
  // the certificate number in front.
  const ofAdopted = [
    'coupleChildBetweenChildName: Name of the child is required',
    'coupleChildBetweenChildGender: Gender is required',
    'coupleChildBetweenChildBirthDate: Date of birth is required',
    'coupleChildBetweenChildAge: Age is required',
    'coupleChildBetweenChildAdoptCertificate: Adoption Certificate is required',
  ];
  // Answers of a child and the issues they leave, in the order of the form. An empty entry raises
  // none, and the next cases each go further down the questions about a child born before the
  // marriage.
  const cases: [Record<string, string>, string[]][] = [
    [{}, []],
    [before, ['beforeMarriageChildBelongToWhom: Whom does the child belong is required']],
    [
      { ...before, beforeMarriageChildBelongToWhom: 'wife' },
      ['coupleChildBeforeAdoptOrBorn: Whether the child is adopted or born is required'],
    ],
    [
      {
        ...before,
        beforeMarriageChildBelongToWhom: 'wife',
        coupleChildBeforeAdoptOrBorn: 'born',
        selectModeBornChildDetails: 'by-providing-birth-certificate-number',
      },
      ['coupleChildBornBeforeBirthRegistrationNo: Birth Certificate Number is required'],
    ],
    [
      {
        ...between,
        coupleChildBetweenAdoptOrBorn: 'born',
        selectModeBetweenBornChildDetails: 'by-providing-all-details',
      },
      [
        'coupleChildBetweenChildName: Name of the child is required',
        'coupleChildBetweenChildGender: Gender is required',
        'coupleChildBetweenChildBirthDate: Date of birth is required',
        'coupleChildBetweenChildAge: Age is required',
        'coupleChildBetweenChildBirthPlace: Place of birth is required',
        'coupleChildBetweenChildCertificate: Birth Certificate is required',
      ],
    ],
    [{ ...adopted, coupleChildBetweenSourceOfAdoption: 'adopt-through-other-source' }, ofAdopted],
    [
      { ...adopted, coupleChildBetweenSourceOfAdoption: 'adopt-through-cara' },
      ['coupleChildBetweenAdoptCertificateNo: Adoption Certificate Number is required', ...ofAdopted],
    ],
  ];
  const issues = (couplechildrenDetails: FormValues[], coupleHaveAnyChild = 'yes') =>
    issuesAt(service, 'children-details', {
      ...chosen({ marriageHasMultipleSpouse: 'no', coupleHaveAnyChild }),
      couplechildrenDetails,
    });
  for (const [child, missing] of cases) {
    // The child under test is the second entry, after an empty one, so each issue must carry index
    // 1 and follow from that entry's own answers.
    assert.deepEqual(
      issues([{}, chosen(child)]),
      missing.map((issue) => `couplechildrenDetails.1.${issue}`),
    );
  }
  assert.deepEqual(issues([]), ['couplechildrenDetails: At least one entry is required']);
  // The same child would lack its owner under "yes"; under "no" the list isn't checked at all.
  assert.deepEqual(issues([chosen(before)], 'no'), []);
});

/**
 * The record uses the "Before" ids even for a child born after the marriage, whose answers then
 * appear under the "BornBetween" ids. Its date has the day first: 5 March 2010.
 */
const birth = {
  coupleChildBeforeChildName: 'Ravi',
  coupleChildBeforeMotherName: 'Asha',
  coupleChildBeforeFatherName: 'Hari',
  coupleChildBeforeChildGender: 'Male',
  coupleChildBeforeChildBirthDate: '05-03-2010',
  coupleChildBeforeChildBirthPlace: 'Hill',
};
/**
 * Holds just the one call that these tests need, hence the cast by way of `unknown`.
 */
const register = {
  crs: {
    getBirthDetails: async ({ params }: { params: { registrationNumber: string } }) =>
      params.registrationNumber === 'B-7' ? { status: 200, body: birth } : { status: 400, body: { error: 'None' } },
  },
} as unknown as ApiClient;

test('a birth record fills in its child, and a new number takes it back', async (t) => {
  // Months count from 0, so today is 27 January 2025. Only `Date` is mocked; real timers keep
  // running for the asynchronous steps.
  t.mock.timers.enable({ apis: ['Date'], now: new Date(2025, 0, 27) });
  const session = await applicationFor(
    service,
    {
      marriageHasMultipleSpouse: 'no',
      coupleHaveAnyChild: 'yes',
      couplechildrenDetails: [
        {},
        {
          ...between,
          coupleChildBetweenAdoptOrBorn: 'born',
          selectModeBetweenBornChildDetails: 'by-providing-birth-certificate-number',
          coupleChildBetweenBirthCertificateNo: 'B-7',
          coupleChildBornBetweenBirthActionButton: 'Submit',
        },
      ],
    },
    register,
  );
  // Looks the entry up at each call, so that every check sees the session's current values.
  const child = () => (session.values.couplechildrenDetails as FormValues[])[1]!;
  assert.equal(child().coupleChildBornBetweenChildName, 'Ravi');
  // From 5 March 2010 to 27 January 2025 are 14 full years and 10 full months; the eleventh month
  // would end on 5 February.
  assert.equal(child().coupleChildBornBetweenChildAge, '14 years 10 months');

  await fillIn(session, { coupleChildBetweenBirthCertificateNo: 'B-8' }, 'couplechildrenDetails.1.');
  // The details go as soon as the number changes, before the button is pressed, so they never
  // stand beside a number they don't belong to.
  assert.equal(child().coupleChildBornBetweenChildName, undefined);
  assert.equal(child().coupleChildBornBetweenChildAge, undefined);
  await session.press('couplechildrenDetails.1.coupleChildBornBetweenBirthActionButton');
  const number = 'couplechildrenDetails.1.coupleChildBetweenBirthCertificateNo';
  // The error stands at the number, not at the button, and has the form's own text instead of the
  // register's "None".
  assert.deepEqual([...session.errors], [[number, 'Failed to fetch registration']]);
});

test('another answer about a child drops what was told after it', async () => {
  // The keys follow the order of the questions, which the `slice` below relies on: the first four
  // end with the source of adoption.
  const adopted = {
    ...before,
    beforeMarriageChildBelongToWhom: 'both',
    coupleChildBeforeAdoptOrBorn: 'adopted',
    coupleChildBeforeSourceOfAdoption: 'adopt-through-cara',
    coupleChildAdoptBeforeBirthRegistrationNo: '12',
    coupleChildBeforeChildAdoptCertificate: { mimeType: 'application/pdf' },
  };
  const session = await applicationFor(service, {
    marriageHasMultipleSpouse: 'no',
    coupleHaveAnyChild: 'yes',
    couplechildrenDetails: [adopted, adopted],
  });
  // Lists keys rather than values, so an answer that was merely set to undefined would still be
  // noticed.
  const answers = (index: number) => Object.keys((session.values.couplechildrenDetails as FormValues[])[index]!);
  const path = 'couplechildrenDetails.0.';
  await fillIn(session, { coupleChildBeforeSourceOfAdoption: 'adopt-through-other-source' }, path);
  assert.deepEqual(answers(0), Object.keys(adopted).slice(0, 4));
  const isNumberAsked = (at: number) =>
    session.field(`couplechildrenDetails.${at}.coupleChildAdoptBeforeBirthRegistrationNo`)?.required;
  // The first child's number is still found as a field but is no longer required; the second
  // child, still under "adopt-through-cara", must give it.
  assert.deepEqual([isNumberAsked(0), isNumberAsked(1)], [false, true]);
  await fillIn(session, { doesPartyHaveAnyChild: 'yes-born-between-marriage-and-memorandum' }, path);
  assert.deepEqual(answers(0), ['doesPartyHaveAnyChild']);
  assert.deepEqual(answers(1), Object.keys(adopted));
});
