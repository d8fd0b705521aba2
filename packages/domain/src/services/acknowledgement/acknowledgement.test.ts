/*
 * Checks which fields the acknowledgement form shows, clears and demands for given answers. Where
 * only the shown fields matter, a session is built straight from the answers and its steps are
 * listed. Where a change matters, an application is filled in first and then changed, so that the
 * handlers of the fields run. What is demanded is read as texts of the form "path: message", one
 * subform at a time, and most cases of that kind stand in the two tables below.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { choice } from '../../form-kit/scope.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { applicationFor, fillIn } from '../../testing/fill-in.ts';
import { chosen, issuesAt } from '../../testing/issues.ts';
import { marriageAcknowledgementFormConfig } from './index.ts';

const service = marriageAcknowledgementFormConfig();
/**
 * An empty object will do, because these sessions are only asked which fields they show. Calling a
 * method of the client would throw.
 */
const noServer = {} as ApiClient;
/**
 * The date is a parameter of its own because it may be undefined, which stands for a question that
 * is not answered yet.
 */
const oneWife = (dateOfMarriage: string | undefined, answers: Record<string, string> = {}): FormValues => ({
  ...chosen({ marriageHasMultipleSpouse: 'no', ...answers }),
  dateOfMarriage,
});
/**
 * Each argument is the entry of one wife, in order. The chosen number stays at 2 however many
 * entries are given, so severalWives({}) describes two wives of whom one entry exists.
 */
const severalWives = (...polyandryWivesDetails: FormValues[]): FormValues => ({
  ...chosen({ marriageHasMultipleSpouse: 'yes', specifyMultipleSpouseNumber: '2' }),
  polyandryWivesDetails,
});

test('each time has its own list of Acts', () => {
  // Lists the ids of the Act fields that are shown. The pattern ignores case so that it finds
  // registeredInWhichAct as well as polyandryRegisteredInWhichAct, and it compares the bare id,
  // without the list and the position of a wife's entry.
  const actsFor = (values: FormValues) =>
    fieldsOf(new FormSession(service, noServer, values).steps)
      .map(({ config }) => config.id)
      .filter((id) => /registeredInWhichAct/i.test(id));
  // The dates lie on both sides of a border: 25 March 2010 still gets the first list and 26 March
  // the second, while 27 January 2025 gets the third. Without a date no list is shown. The last
  // row has nothing per wife, because the entries of several wives have no list for that time.
  const cases: [date: string | undefined, shown: string[], perWife: string[]][] = [
    [undefined, [], []],
    ['2010-03-25T10:00:00Z', ['registeredInWhichAct'], ['polyandryRegisteredInWhichAct']],
    ['2010-03-26T10:00:00Z', ['registeredInWhichAct2'], ['polyandryRegisteredInWhichAct2']],
    ['2025-01-27T10:00:00Z', ['registeredInWhichAct3'], []],
  ];
  for (const [date, shown, perWife] of cases) {
    assert.deepEqual(actsFor(oneWife(date)), shown);
    assert.deepEqual(actsFor(severalWives({ polyandryDateOfMarriage: date })), perWife);
  }
});

test('an Act does not outlive the date that it was chosen for', async () => {
  const first = {
    marriageHasMultipleSpouse: 'no',
    dateOfMarriage: '2015-05-01T10:00:00Z',
    registeredInWhichAct2: 'other-act',
    actName: 'Rules of 1999',
  };
  // Both dates of marriage lie between 2010 and 2024, so the same list stays on show and the Act
  // can only vanish because the change clears it. The second change picks another Act, which must
  // stay while the name typed for the former one goes.
  const changes = [{ dateOfMarriage: '2016-05-01T10:00:00Z' }, { registeredInWhichAct2: 'anand-marriage-act' }];
  for (const change of changes) {
    // Each change starts from a new application, since the first one would leave no Act or name
    // for the second to clear.
    const session = await applicationFor(service, first);
    await fillIn(session, change);
    const { registeredInWhichAct2, actName } = session.values;
    // The first change names no Act, so undefined is expected for it; the second expects its own
    // anand-marriage-act. The name of the Act must be gone in both.
    assert.deepEqual([choice(registeredInWhichAct2), actName], [change.registeredInWhichAct2, undefined]);
  }
});

test('another way to apply leaves the residency as it is', async () => {
  const session = await applicationFor(service, { marriageHasMultipleSpouse: 'no', residentOfVeldoria: 'wife' });
  await fillIn(session, { marriageApplicationSubmitted: 'jointly' });
  // Only the residency was answered above. The nationality and the state of the wife are expected
  // all the same, so a handler that clears them when the mode changes would fail here.
  const { residentOfVeldoria, wifeNationality, wifePermanentState } = session.values;
  assert.deepEqual([residentOfVeldoria, wifeNationality, wifePermanentState].map(choice), ['wife', '97', 'ST34']);
});

/** By marriage and mode: the declarations after the heading, as numbers. */
const DECLARATIONS: [marriage: FormValues, mode: string, shown: number[]][] = [
  [oneWife('2010-03-25T10:00:00Z'), 'singly', [1, 2, 24, 25]],
  [oneWife('2010-03-25T10:00:00Z'), 'jointly', [7, 8, 9, 10, 11, 12, 13]],
  [oneWife('2025-01-26T10:00:00Z'), 'singly', [1, 3, 4, 5, 6, 7, 24, 25]],
  [oneWife('2025-01-26T10:00:00Z'), 'jointly', [7, 9, 11, 12, 13, 14, 15, 16, 17]],
  [oneWife('2025-01-27T10:00:00Z'), 'singly', [1, 18, 19, 20, 24, 25]],
  [oneWife('2025-01-27T10:00:00Z'), 'jointly', [7, 11, 12, 13, 16, 21, 22, 23]],
  [oneWife(undefined), 'singly', [1, 18, 19, 20, 24, 25]],
  [severalWives({ polyandryDateOfMarriage: '2009-01-01T10:00:00Z' }, {}), 'singly', [1, 2, 24, 25]],
  [severalWives({}), 'jointly', [7, 11, 12, 13, 16, 21, 22, 23]],
];
/**
 * The declarations are taken by position: the last subform, without its first two fields. Moving
 * that subform or adding a field before the declarations shifts all the numbers in the table.
 */
const declarations = service.formConfig.subforms
  .at(-1)!
  .fields.slice(2)
  .map(({ id }) => id);

test('what is declared depends on the date of the marriage and on who applies, and all of it must be ticked', () => {
  // A missing date counts like one under the Code: oneWife(undefined) expects the same six
  // declarations as 27 January 2025. With several wives one early date is enough: 2009 beside an
  // empty entry gives 1, 2, 24 and 25, as a single marriage of March 2010 does.
  for (const [marriage, mode, numbers] of DECLARATIONS) {
    const values = { ...marriage, ...chosen({ marriageApplicationSubmitted: mode }) };
    // The table counts from 1 and the array from 0, so number 24 is declarations[23].
    const expected = numbers.map((number) => declarations[number - 1]!);
    const shown = fieldsOf(new FormSession(service, noServer, values).steps).map(({ path }) => path);
    // The shown fields keep the order of the form, and so this also checks that the declarations
    // appear in ascending order.
    assert.deepEqual(
      shown.filter((id) => declarations.includes(id)),
      expected,
    );
    // Nothing is filtered out here, so a hidden declaration that is still demanded would fail, and
    // so would another issue in this subform. Both sides are sorted because only the set of issues
    // matters.
    const demanded = issuesAt(service, 'declaration', values);
    assert.deepEqual(demanded.sort(), expected.map((id) => `${id}: Checkbox is required`).sort());
  }
});

/**
 * The answers for an address in a town, under the ids that begin with the prefix. In the cases
 * below, UID03 leads to a demand for a Nagar nigam and UID01 to one for a Nagar panchayat.
 */
const inTown = (prefix: string, body: string) =>
  chosen({ [`${prefix}State`]: 'ST34', [`${prefix}Area`]: 'AR02', [`${prefix}MunicipalArea`]: body });
/**
 * Each text is joined to the id at the same index, so number, date and certificate must keep this
 * order in both cases that use them. The leading colon belongs to the form of an issue.
 */
const REGISTRATION = [
  ': Marriage registration number is required',
  ': Marriage registration date is required',
  ': Marriage registration certificate is required',
];

/** The subform and the answers, what the issues are about, and the issues in order. */
const MESSAGES: Record<string, [subform: string, answers: FormValues, about: RegExp, issues: string[]]> = {
  'an earlier registration is proven': [
    'marriage-registration-details',
    oneWife('2015-05-01T10:00:00Z'),
    /marriageRegistration/i,
    ['marriageRegistrationNumber', 'marriageRegistrationDate', 'uploadMarriageRegistrationCertificate'].map(
      (id, at) => id + REGISTRATION[at],
    ),
  ],
  'an earlier registration is proven for each wife, but another Act needs no name': [
    'wives-details',
    severalWives({
      polyandryDateOfMarriage: '2015-05-01T00:00:00Z',
      ...chosen({ polyandryRegisteredInWhichAct2: 'any-other-act-rules' }),
    }),
    /polyandryMarriageRegistration|polyandryUpload|polyandryActName/,
    [
      'polyandryMarriageRegistrationNumber',
      'polyandryMarriageRegistrationDate',
      'polyandryUploadMarriageRegistrationCertificate',
    ].map((id, at) => `polyandryWivesDetails.0.${id}${REGISTRATION[at]}`),
  ],
  'somebody could marry several wives elsewhere after the Code': [
    'wives-details',
    severalWives({ polyandryDateOfMarriage: '2025-02-01T00:00:00Z' }),
    /polyandryDateOfMarriage/,
    [],
  ],
  'any other Act has a name': [
    'registration-details',
    oneWife('2025-02-01T10:00:00Z', { registeredInWhichAct3: 'other-act' }),
    /act/,
    ['actName: Name of the Act/Rules is required'],
  ],
  'a listed Act needs none': [
    'registration-details',
    oneWife('2025-02-01T10:00:00Z', { registeredInWhichAct3: 'foreign-marriage-act' }),
    /actName/,
    [],
  ],
  'a wife is no man': [
    'wife-details',
    oneWife(undefined, { wifeGender: 'male' }),
    /wifeGender/,
    ['wifeGender: Wife gender cannot be male'],
  ],
  'the rent agreement proves a tenancy without its verification': [
    'registration-details',
    oneWife(undefined, {
      marriageApplicationSubmitted: 'jointly',
      residentOfVeldoria: 'wife',
      marriageResidentWifeCategory: 'marriage-resident-wife-category-four',
      marriageSelectPermanentResidencyWifeProofNotLessOneYear: 'rent-agreement-tenant-verification',
      wifeResidencyTenantProofSelection: 'uploading-one-year-old-tenant-verification-certificate',
    }),
    /wifeResidency/,
    ['wifeResidencyRentAgreement: Rent Agreement is required'],
  ],
  'a corporation has wards too, in the permanent address of the husband': [
    'husband-permanent-address',
    { ...inTown('husbandPermanent', 'UID03'), ...oneWife(undefined, { husbandNationality: '97' }) },
    /husbandPermanentVdNagar|husbandPermanentVdWard/,
    ['husbandPermanentVdWardNumber: Ward number is required', 'husbandPermanentVdNagarNigam: Nagar nigam is required'],
  ],
  "a judgement on one wife's nullity asks how its details are given": [
    'registration-details',
    {
      ...chosen({
        marriageHasMultipleSpouse: 'yes',
        marriageApplicationSubmitted: 'singly',
        whoIsApplyingForMarriageService: 'husband',
      }),
      multipleSpouseReasonApplyingSingly: [
        {
          ...chosen({
            polyandryMarriageApplyingSinglyReason: 'annulled',
            polyandryForRegistrationMarriageNullitySelection: 'judgement-number-nullity',
            polyandrySpecifyCourtWhereNullityPassed: 'high-court',
          }),
          polyandryForRegistrationMarriageNullityDate: '2025-02-01T10:00:00Z',
        },
      ],
    },
    /NullityModeSelection/,
    [
      'multipleSpouseReasonApplyingSingly.0.polyandryNullityModeSelection: Select the mode to provide nullity details is required',
    ],
  ],
  'the ward of a wife is called after the kind of her town': [
    'wives-details',
    severalWives(inTown('polyandryWife', 'UID03'), inTown('polyandryWife', 'UID01')),
    /polyandryWifePresentVd/,
    [
      'polyandryWivesDetails.0.polyandryWifePresentVdWardNumber: Municipal ward number is required',
      'polyandryWivesDetails.0.polyandryWifePresentVdNagarNigam: Nagar nigam is required',
      'polyandryWivesDetails.1.polyandryWifePresentVdWardNumber: Ward number is required',
      'polyandryWivesDetails.1.polyandryWifePresentVdNagarPanchayat: Nagar panchayat is required',
    ],
  ],
};

// A subform with so few answers has many other issues, so those about other fields are dropped.
// The pattern is tried on the part before the first colon, which is the path; words in a message
// can't match by accident. An empty list means that the field in question raises no issue. The
// order is compared too.
for (const [name, [subform, answers, about, issues]] of Object.entries(MESSAGES)) {
  test(name, () => {
    assert.deepEqual(
      issuesAt(service, subform, answers).filter((issue) => about.test(issue.split(':')[0]!)),
      issues,
    );
  });
}
