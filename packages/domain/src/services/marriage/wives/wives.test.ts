/*
 * Checks the step for several wives through the complete registration form, either by listing the
 * issues for given values or by driving a session as a user would. Most cases start from one fully
 * described wife and overlay the answers under test, so that whatever is reported comes from the
 * overlay. Wives are addressed by index within one list, which makes 'wife2' the entry at index 1.
 * Comparisons are strict and include order, so expected issues stand in the order in which the
 * form reports them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../../contract/index.ts';
import { choice } from '../../../form-kit/scope.ts';
import { valueAt } from '../../../form-model/paths.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { FormSession } from '../../../form-session/form-session.ts';
import { chosen, issuesAt } from '../../../testing/issues.ts';
import { marriageRegistrationFormConfig } from '../index.ts';

/**
 * Built once for all tests; what varies lies in the values passed with each check or session.
 */
const form = marriageRegistrationFormConfig();
/**
 * A client without methods: a step that tried to call the server would find undefined instead of a
 * function.
 */
const noServer = {} as ApiClient;

const jointly = { marriageApplicationSubmitted: 'jointly' };
/**
 * The given answers are spread last, so a test can replace the number of two wives. The list is
 * added outside `chosen`, because its entries are already in stored form.
 */
const marriage = (polyandryWivesDetails: unknown[], answers: Record<string, string> = {}): FormValues => ({
  ...chosen({ marriageHasMultipleSpouse: 'yes', specifyMultipleSpouseNumber: '2', ...answers }),
  polyandryWivesDetails,
});
/**
 * Only the first match is removed, which shortens the list's own name:
 * 'polyandryWivesDetails.1.polyandryWifeAge' becomes 'Details.1.polyandryWifeAge'.
 */
const issues = (entries: unknown[], answers?: Record<string, string>) =>
  issuesAt(form, 'wives-details', marriage(entries, answers)).map((issue) => issue.replace('polyandryWives', ''));

test('there must be an entry for each wife and none beyond', () => {
  // The colon keeps issues of the list itself; those of an entry begin with 'Details.0.' or the
  // like and drop out.
  const about = (entries: unknown[]) => issues(entries).filter((issue) => issue.startsWith('Details: '));
  // An empty list breaks two rules at once, being required and being shorter than the number of
  // wives.
  assert.deepEqual(about([]), [
    'Details: Wives Details are required',
    'Details: You must provide details for all wives',
  ]);
  // An entry not yet filled in still counts, so two places for two wives satisfy the rule.
  assert.deepEqual(about([{}, undefined]), []);
  assert.deepEqual(about([{}, {}, {}]), [
    'Details: You cannot add wife details of more than the number of spouses specified',
  ]);
  // Goes round the helper, which would supply a number and a list. Until the number of spouses is
  // answered, nothing is demanded here.
  assert.deepEqual(issuesAt(form, 'wives-details', chosen({ marriageHasMultipleSpouse: 'yes' })), []);
});

/** A wife who needs to tell nothing more unless she applies. */
const described: FormValues = {
  ...chosen({
    polyandryWifeGender: 'female',
    polyandryWifeGuardianType: 'legal-guardian',
    polyandryWifeNationality: '5',
    polyandryWifeReligion: 'hindu',
    polyandryWifeState: 'ST05',
    polyandryWifeVDDistrict: 'D1',
    polyandryWifeTehsil: 'T1',
    polyandryWifeMaritalStatusAtMarriage: 'unmarried',
    polyandryTypeOfMarriageCeremony: 'nikah',
    polyandryBeforeCodeMarriageProofSelection: 'upload',
    polyandryPlaceOfMarriage: 'outside-veldoria',
    polyandryMarriagePlaceVD: 'ST05',
    polyandryMarriagePlaceVDDistrict: 'D1',
    polyandryMarriagePlaceVDTehsil: 'T1',
    polyandryAnyPriorRelationBeforeMarriage: 'no',
    polyandryCoupleHaveAnyChild: 'no',
  }),
  polyandryDateOfMarriage: '2024-06-01T10:00:00.000Z',
  polyandryWifeName: 'Asha',
  polyandryWifeBirthDate: '1990-01-05T10:00:00.000Z',
  polyandryWifeAge: 34,
  polyandryWifeCountryOfOrigin: '1 Main Street',
  polyandryWifeUploadExtractOfPassport: {},
  polyandryWifeVDFullAddress: 'Hill 1',
  polyandryBeforeCodeMarriageDocumentUpload: {},
  polyandryMarriagePlaceVDAddress: 'Hill 1',
  polyandryWifePhoto: { mimeType: 'image/png' },
  polyandryCouplePhoto: { mimeType: 'image/png' },
};

test('a wife is asked for what her own answers leave open', () => {
  // ST34 is also the state that the form fills in for a marriage within Veldoria, as a later test
  // shows. With it, the ward and the nagar palika become required.
  const inHomeState = { polyandryWifeState: 'ST34', polyandryWifeArea: 'AR02', polyandryWifeMunicipalArea: 'UID02' };
  // In the third case an age of 0 counts as not given, and without a date of marriage the papers
  // for a wedding under the code are demanded.
  const cases: [entry: FormValues, missing: string[]][] = [
    [{}, []],
    // Chosen while she was an Indian.
    [chosen({ polyandryWifePermanentState: 'ST34', polyandryWifePermanentArea: 'AR01' }), []],
    [
      { polyandryDateOfMarriage: undefined, polyandryWifeAge: 0, ...chosen({ polyandryWifeGender: 'male' }) },
      [
        'polyandryWifeAge: Age of wife is required',
        'polyandryWifeGender: Wife Gender cannot be male',
        'polyandryAfterCodeMariageDocumentUpload: Self Declaration for the Marrige ceremony is required',
        'polyandryWeddingCouplePhoto: Wedding Photo of the couple is required',
      ],
    ],
    [
      chosen(inHomeState),
      [
        'polyandryWifePresentVdWardNumber: Ward number is required',
        'polyandryWifePresentVdNagarPalika: Nagar palika is required',
      ],
    ],
    [
      { multipleSpouseWifeLegalGuardianDetails: [] },
      ['multipleSpouseWifeLegalGuardianDetails: At least one legal guardian is required'],
    ],
  ];
  // The first wife stays complete in each round, so an issue at index 0 would fail the comparison.
  for (const [entry, missing] of cases) {
    const expected = missing.map((issue) => `Details.1.${issue}`);
    assert.deepEqual(issues([described, { ...described, ...entry }]), expected);
  }
});

/**
 * What an applying wife lacks when she is otherwise complete, in the form's order. One test
 * expects exactly these, another filters them out to see what remains.
 */
const PROOFS = [
  'polyandryWifeAadhaarConsentNotRegisterMarriage: Aadhaar consent is required',
  'polyandryWifeAadhaarNumber: Aadhaar number is required',
  'polyandryWifeAadhaarAddress: Full Address is required',
  'polyandryWifeNameOnMarriageCertificateSelection: This select field is required',
  'polyandryWifeAgeProofDocumentSelection: Age Proof Document selection is required',
];

test('only a wife who applies must prove who she is, and she alone is read from her Aadhaar', () => {
  // The numbers are the indexes of the wives who apply.
  const cases: [answers: Record<string, string>, applying: number[]][] = [
    [jointly, [0, 1]],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife2' }, [1]],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' }, []],
    [{}, []],
  ];
  for (const [answers, applying] of cases) {
    // Two applying wives give ten issues, the five of the first before the five of the second;
    // with no applicant the list is empty.
    const expected = applying.flatMap((index) => PROOFS.map((issue) => `Details.${index}.${issue}`));
    assert.deepEqual(issues([described, described], answers), expected);

    const session = new FormSession(form, noServer, marriage([described, described], answers));
    for (const index of [0, 1]) {
      const field = (id: string) => session.field(`polyandryWivesDetails.${index}.${id}`);
      // For a wife who does not apply the Aadhaar field is absent altogether, not merely optional.
      assert.equal(field('polyandryWifeAadhaarNumber') !== undefined, applying.includes(index));
      // The name is locked only for an applicant, since hers comes from Aadhaar. If the field were
      // missing, the result would be undefined and match neither true nor false.
      assert.equal(field('polyandryWifeName')?.disabled, applying.includes(index));
    }
  }
});

test('a wife who applies proves how an earlier marriage ended', () => {
  const divorced = { polyandryWifeMaritalStatusAtMarriage: 'divorcee' };
  const annulled = { polyandryWifeMaritalStatusAtMarriage: 'annulled' };
  // Dates stand apart from the answers because they are stored as they are, while answers pass
  // through `chosen`. The date steers what follows: a divorce on 2024-06-01 asks how the marriage
  // was dissolved, whereas an annulment on 2025-02-01 asks nothing more.
  const cases: [answers: Record<string, string>, dates: FormValues, missing: string[]][] = [
    [
      divorced,
      { polyandryWifeDivorceDate: '2024-06-01T10:00:00.000Z' },
      ['polyandryWifeMarriageDissolvedThrough: Marrige is dissolved through is required'],
    ],
    [
      { ...divorced, polyandryWifeDivorceSelection: 'certificate-number-decree-of-divorce' },
      { polyandryWifeDivorceDate: '2025-02-01T10:00:00.000Z' },
      ['polyandryWifeDivorceAcknowledgementNumber: Acknowledgement certificate number is required'],
    ],
    [
      {
        ...annulled,
        polyandryWifeMarriageNullified: 'decree-of-nullity-of-marriage',
        polyandryWifeAnnulledSelection: 'judgement-number-decree-of-nullity',
        polyandryWifeSpecifyCourtWhereNullityPassed: 'supreme-court',
      },
      { polyandryWifeMarriageNullityDate: '2024-06-01T10:00:00.000Z' },
      [
        'polyandryWifeNullitySupremeCourtName: Supreme court name is required',
        'polyandryWifeAnnulledCaseNumber: Case number is required',
        'polyandryWifeAnnulledDocument: Decree of nullity is required',
      ],
    ],
    [annulled, {}, ['polyandryWifeMarriageNullityDate: Date of nullity of marriage is required']],
    [annulled, { polyandryWifeMarriageNullityDate: '2025-02-01T10:00:00.000Z' }, []],
    [
      {
        polyandryWifeMaritalStatusAtMarriage: 'widow',
        polyandryWifeWidowModeSelection: 'by-providing-death-certificate-number',
      },
      {},
      ['polyandryWifeWidowDeathRegNumber: Death registration number is required'],
    ],
  ];
  const second = { marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife2' };
  for (const [answers, dates, missing] of cases) {
    // Both wives get the same gaps although only the second applies, which also shows that the
    // first is not asked for them.
    const entry = { ...described, ...chosen(answers), ...dates };
    // Compares by inclusion, because a reported issue carries the 'Details.1.' prefix that the
    // common proofs lack.
    const found = issues([entry, entry], second).filter((issue) => !PROOFS.some((proof) => issue.includes(proof)));
    assert.deepEqual(
      found,
      missing.map((issue) => `Details.1.${issue}`),
    );
  }
});

test("whoever applies alone needs no papers of the other wives' former marriages", () => {
  const entries = [
    chosen({ polyandryWifeMaritalStatusAtMarriage: 'widow' }),
    chosen({ polyandryWifeMaritalStatusAtMarriage: 'annulled' }),
  ];
  // One proof for each entry above, in the same order as the pairs of expected values below.
  const proofs = ['0.polyandryWifeWidowModeSelection', '1.polyandryWifeMarriageNullityDate'];
  const cases: [applicant: Record<string, string>, demanded: boolean[]][] = [
    [jointly, [true, true]],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' }, [false, false]],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife2' }, [false, true]],
  ];
  for (const [applicant, demanded] of cases) {
    const session = new FormSession(form, noServer, marriage(entries, applicant));
    // A strict false also requires that the field exists: it stays on the form as optional, since
    // a missing one would give undefined.
    assert.deepEqual(
      proofs.map((proof) => session.field(`polyandryWivesDetails.${proof}`)?.required),
      demanded,
    );
  }
});

test('the case type that a court look-up writes is a number that the schema takes', () => {
  // Plain numbers, not wrapped by `chosen`, as the look-up would write them.
  const looked = { polyandryWifeCnrDivorceCaseType: 7, polyandryWifeCnrNullityCaseType: 7 };
  const { error } = form.validationSchema.safeParse(marriage([looked], jointly));
  // The nearly empty entry fails on other points, so an error is present and only issues about the
  // case type are picked out. With wholly valid values the left side would be undefined and would
  // not equal the empty list.
  assert.deepEqual(
    error?.issues.filter(({ path }) => path.join().includes('CaseType')),
    [],
  );
});

test('what is filled in for one wife leaves the others alone', async () => {
  const session = new FormSession(form, noServer, marriage([described, described], jointly));
  // Kept from before the first change, to compare the first wife with at the end.
  const before = session.values.polyandryWivesDetails as FormValues[];
  const second = 'polyandryWivesDetails.1.';
  const answer = { name: 'Lata', dob: '05-01-1990', gender: 'F', address: { vtc: 'Hill' }, advRef: '1' };
  // Has to come before the surname is typed: the verified name 'Lata' and the surname 'Rawat'
  // together make the name on the certificate.
  session.verifyAadhaar(`${second}polyandryWifeAadhaarNumber`, '999999990019', answer);
  await session.choose(`${second}polyandryWifeNameOnMarriageCertificateSelection`, 'yes');
  session.change(`${second}polyandryWifeSurnameForMarriageCertificate`, 'Rawat');
  await session.choose(`${second}polyandryPlaceOfMarriage`, 'within-veldoria');
  const [first, wife] = session.values.polyandryWivesDetails as FormValues[];
  assert.equal(wife!.polyandryWifeNameForMarriageCertificate, 'Lata Rawat');
  // Choosing a place within Veldoria replaces the state ST05 with ST34 and empties the district
  // D1, which belonged to the former state.
  assert.equal(choice(wife!.polyandryMarriagePlaceVD), 'ST34');
  assert.equal(wife!.polyandryMarriagePlaceVDDistrict, undefined);
  assert.deepEqual(first, before[0]);
});

/**
 * Seven times three letters make 21 characters, exactly the longest number that the guardians'
 * field accepts.
 */
const numberOfMarriage = 'HVN'.repeat(7);

test('only the number of the parents goes with the answer where they live', async () => {
  const guardians = 'multipleSpouseWifeLegalGuardianDetails';
  const session = new FormSession(form, noServer, marriage([{ ...described, [guardians]: [{}] }]));
  // Answers 'yes', types a number, changes to 'no' and returns what is left of the number. The
  // prefix selects the entry, so the same steps serve the wife herself and a guardian nested in
  // her list.
  const living = async (person: string, entry: string) => {
    await session.choose(`${entry}polyandryWife${person}EitherResidentOfVd`, 'yes');
    const number = `${entry}polyandryWife${person}HvnMarriageCertificateNo`;
    session.change(number, numberOfMarriage);
    await session.choose(`${entry}polyandryWife${person}EitherResidentOfVd`, 'no');
    return valueAt(session.values, number);
  };
  const wife = 'polyandryWivesDetails.0.';
  assert.equal(await living('Parents', wife), undefined);
  // The guardians' residence question has no change handler for several wives, so the number
  // survives the answer 'no'.
  assert.equal(await living('Guardians', `${wife}${guardians}.0.`), numberOfMarriage);
});

test('a child can belong to each of the wives', async () => {
  // Reads the labels offered for a child in the first wife's entry, without filling in anything
  // else about her.
  const parents = async (answers: Record<string, string>) => {
    const child = chosen({ polyandryDoesPartyHaveAnyChild: 'yes-born-before-marriage' });
    const wife = { ...chosen({ polyandryCoupleHaveAnyChild: 'yes' }), multipleSpouseCouplechildrenDetails: [child] };
    const session = new FormSession(form, noServer, marriage([wife], answers));
    const list = 'polyandryWivesDetails.0.multipleSpouseCouplechildrenDetails.0';
    return (await session.options(`${list}.polyandryBeforeMarriageChildBelongToWhom`)).map(({ label }) => label.en);
  };
  // Only one entry exists, yet three wives are offered: the choices follow the answered number and
  // not the length of the list.
  assert.deepEqual(await parents({ specifyMultipleSpouseNumber: '3' }), [
    'Wife 1',
    'Wife 2',
    'Wife 3',
    'Husband',
    'Both',
  ]);
  assert.deepEqual(await parents({ specifyMultipleSpouseNumber: '' }), ['Wife', 'Husband', 'Both']);
});
