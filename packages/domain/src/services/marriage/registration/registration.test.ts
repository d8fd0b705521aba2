/*
 * Checks which messages the registration details give for a set of answers. Most tests are tables:
 * a row pairs answers with the complete list of expected messages, and a loop compares the two.
 * Answers are layered by spreading small shared constants, so a later layer overrides an earlier
 * one. Choices pass through chosen, while dates, uploads and lists are added outside of it. The
 * last test fills in a session instead, because it looks at whether a field is required and not at
 * a message.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../../form-model/types.ts';
import { applicationFor } from '../../../testing/fill-in.ts';
import { chosen, issuesAt } from '../../../testing/issues.ts';
import { marriageRegistrationFormConfig } from '../index.ts';

/**
 * Builds a new configuration for each call, so the cases share no state. An issue reads 'id:
 * message', and one inside a list reads 'list.index.id: message'.
 */
const issues = (answers: FormValues) => issuesAt(marriageRegistrationFormConfig(), 'registration-details', answers);

const oneWife = { marriageHasMultipleSpouse: 'no' };
/**
 * The list tests count against this 3: two reasons are too few and four too many, while five
 * residents exceed the three wives and the husband.
 */
const threeWives = { marriageHasMultipleSpouse: 'yes', specifyMultipleSpouseNumber: '3' };
const byHusband = { marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' };
/**
 * An empty object is enough to count as an upload. Cases with several wives spread this in, as the
 * missing provision would otherwise add a message of its own.
 */
const provision = { uploadStatutoryProvision: {} };
/**
 * Answers the question of the reason, so that a case about residency is not mixed with messages
 * about why someone applies alone. It needs the certificate below, because the chosen mode is an
 * upload.
 */
const byCertificate = { marriageApplyingSinglyReason: 'widow', singlyWidowWidowerModeSelection: 'upload' };
const certificate = { forMarriageRegistrationUploadDeathCertificate: {} };

// The cases follow the form as it opens up. Without answers only the question about several wives
// is reported; 'no' leads on to the date, the memorandum and the residents, while 'yes' first asks
// for the number and the provision. With three wives the date of marriage is not demanded.
test('the first questions are demanded once it is known how many wives there are', () => {
  const cases: [FormValues, string[]][] = [
    [{}, ['marriageHasMultipleSpouse: This is required']],
    [
      chosen(oneWife),
      [
        'dateOfMarriage: Date of marriage is required',
        'marriageApplicationSubmitted: Whether the memorandum has been submitted singly or jointly is required',
        'residentOfVeldoria: Which of the parties is a resident of Veldoria is required',
      ],
    ],
    [
      chosen({ marriageHasMultipleSpouse: 'yes' }),
      [
        'specifyMultipleSpouseNumber: Specify Number of Multiple Spouse is required',
        'uploadStatutoryProvision: Statutory provision is required',
      ],
    ],
    [
      { ...chosen({ ...threeWives, marriageApplicationSubmitted: 'singly' }), ...provision },
      [
        'whoIsApplyingForMarriageService: Who is applying for the service is required',
        'marriageApplyingSinglyReason: Reason for applying singly is required',
      ],
    ],
  ];
  // The comparison covers the whole list in its order, so an additional message or two swapped
  // ones fail the case as well.
  for (const [values, expected] of cases) assert.deepEqual(issues(values), expected);
});

// Only the length of the list matters here. An empty list gets two messages, for being unanswered
// and for being too short, and three empty entries pass because the reason inside an entry is not
// demanded.
test('a husband gives a reason for each of several wives', () => {
  const list = 'multipleSpouseReasonApplyingSingly';
  const cases: [entries: unknown[], messages: string[]][] = [
    [
      [],
      [
        'Provide the reason for applying singly for all spouses is required',
        'You must provide applying singly reason for all of your spouses',
      ],
    ],
    [[{}, {}], ['You must provide applying singly reason for all of your spouses']],
    [[{}, {}, {}], []],
    [[{}, {}, {}, {}], ['You cannot add applying singly reason for more than the number of your spouses']],
  ];
  for (const [entries, messages] of cases) {
    // The husband applying alone is what brings up this list, so byHusband has to be among the
    // answers.
    assert.deepEqual(
      issues({ ...chosen({ ...threeWives, ...byHusband }), ...provision, [list]: entries }),
      messages.map((message) => `${list}: ${message}`),
    );
  }
});

/**
 * One wife who applies alone, without a reason yet; the constants below add it.
 */
const once = { ...oneWife, marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife' };
const divorced = { ...once, marriageApplyingSinglyReason: 'divorcee' };
/**
 * Fixes both the way and the kind of proof, so that a case only has to add the court and what
 * follows from it.
 */
const judged = {
  ...divorced,
  marriageDissolvedThrough: 'decree-of-divorce',
  forMarriageRegistrationDivorceSelection: 'judgement-number-divorce',
};
const annulled = { ...once, marriageApplyingSinglyReason: 'annulled' };
/**
 * The value is 'widow' for this question, unlike the 'widower' of the list with a reason per wife.
 */
const widowed = { ...once, marriageApplyingSinglyReason: 'widow' };

// The date decides what comes next. With 2020-05-01 the way of dissolution is demanded before a
// proof; with 2025-01-27 the proof is demanded at once, as it is without a date. Customary law
// replaces the decree by three answers about the organization.
test('a decree, or what stands for it, is demanded as far as it is known', () => {
  const early = { forMarriageRegistrationDivorceDate: '2020-05-01T10:00:00Z' };
  // The CNR number is given but nothing that goes with it, so the expected messages name the six
  // details of the case and not the number.
  const lookedUp = {
    ...chosen({ ...judged, specifyCourtWhereDecreePassed: 'district-court', divorceeModeSelection: 'cnr-number' }),
    ...early,
    cnrNumberDivorcee: 'VDDC010012342020',
  };
  // The supreme court leads straight to its name, the case and the upload, while the high court
  // also needs a mode. The year 2019 in the high court case shows that an answered question drops
  // out: the case number is still expected, the case year is not.
  const cases: [FormValues, string[]][] = [
    // Who gives no date counts as divorced today.
    [
      chosen(divorced),
      [
        'forMarriageRegistrationDivorceDate: Date of divorce is required',
        'forMarriageRegistrationDivorceSelection: Select proof of decree of divorce is required',
      ],
    ],
    [{ ...chosen(divorced), ...early }, ['marriageDissolvedThrough: Marriage is dissolved through is required']],
    [
      { ...chosen(divorced), forMarriageRegistrationDivorceDate: '2025-01-27T10:00:00Z' },
      ['forMarriageRegistrationDivorceSelection: Select proof of decree of divorce is required'],
    ],
    [
      { ...chosen({ ...divorced, marriageDissolvedThrough: 'customary-laws-divorce' }), ...early },
      [
        'customaryLawDissolvedOrganizationName: Name of the organization is required',
        'customaryLawDissolvedOrganizationAddress: Address of the organization is required',
        'customaryLawProofOfDissolution: Proof of dissolution is required',
      ],
    ],
    [
      { ...chosen({ ...judged, specifyCourtWhereDecreePassed: 'supreme-court' }), ...early },
      [
        'divorceeSupremeCourtName: Supreme court is required',
        'forMarriageRegistrationCaseNumber: Case Number is required',
        'forMarriageRegistrationCaseYear: Case Year is required',
        'forMarriageRegistrationUploadDecree: Decree of divorce file is required',
      ],
    ],
    [
      {
        ...chosen({ ...judged, specifyCourtWhereDecreePassed: 'high-court', divorceeModeSelection: 'all-details' }),
        ...early,
        forMarriageRegistrationCaseYear: 2019,
      },
      [
        'divorceeStateSelection: State is required',
        'divorceeHighCourtNameSelection: High court name is required',
        'forMarriageRegistrationCaseNumber: Case Number is required',
        'forMarriageRegistrationUploadDecree: Decree of divorce file is required',
      ],
    ],
    [
      lookedUp,
      [
        'cnrDivorceCourtAddress: Court Address is required',
        'cnrDivorceFilingDate: Date of Filing is required',
        'cnrDivorceCaseType: Case-type-id is required',
        'cnrDivorceCaseStatus: Case status is required',
        'cnrDivorceObjection: Objection status is required',
        'cnrDivorceFinalOrderFile: Final order file is required',
      ],
    ],
    [
      {
        ...chosen({ ...annulled, forRegistrationMarriageNullitySelection: 'certificate-number-nullity' }),
        forRegistrationMarriageNullityDate: '2025-03-01T10:00:00Z',
      },
      ['forMarriageNullityHVNRegistrationNumber: Acknowledgement certificate number is required'],
    ],
    [
      chosen({ ...widowed, singlyWidowWidowerModeSelection: 'upload' }),
      ['forMarriageRegistrationUploadDeathCertificate: Death certificate file is required'],
    ],
  ];
  for (const [values, expected] of cases) {
    // Answers what these cases are not about, so that only messages about the reason remain. The
    // resident is the husband while the wife applies, hence no proof of residency is expected.
    // Being spread first, these answers give way to those of a case.
    const known = {
      dateOfMarriage: '2015-05-01T10:00:00Z',
      ...chosen({
        residentOfVeldoria: 'husband',
        marriageResidentHusbandCategory: 'marriage-resident-husband-category-one',
      }),
    };
    assert.deepEqual(issues({ ...known, ...values }), expected);
  }
});

// Without a date, an annulled entry reports the date alone, whereas a single divorced wife who
// gives no date is asked for the proof as well.
test('the reason for each wife asks for less', () => {
  const because = (reason: string, answers: Record<string, string> = {}) =>
    chosen({ polyandryMarriageApplyingSinglyReason: reason, ...answers });
  // Three entries match the three wives, which keeps the counting rules silent. The first lacks
  // its date, the second has a date and a way but no proof, and the third has chosen the CNR
  // number as its mode without giving one.
  const entries = [
    because('annulled'),
    {
      ...because('annulled', { polyandryMarriageNullifiedThrough: 'decree-of-nullity' }),
      polyandryForRegistrationMarriageNullityDate: '2020-05-01T10:00:00Z',
    },
    because('divorcee', {
      polyandryForMarriageRegistrationDivorceSelection: 'judgement-number-divorce',
      polyandrySpecifyCourtWhereDecreePassed: 'high-court',
      polyandryDivorceeModeSelection: 'cnr-number',
    }),
  ];
  const values = { ...chosen({ ...threeWives, ...byHusband }), ...provision };
  // Cutting off the id of the list keeps the expected lines short, and the index that remains
  // tells which entry a message belongs to.
  assert.deepEqual(
    issues({ ...values, multipleSpouseReasonApplyingSingly: entries }).map((issue) =>
      issue.replace('multipleSpouseReasonApplyingSingly.', ''),
    ),
    [
      '0.polyandryForRegistrationMarriageNullityDate: Date of Nullity of Marriage is required',
      '1.polyandryForRegistrationMarriageNullitySelection: Proof of Nullity of marriage is required',
      '2.polyandryForMarriageRegistrationDivorceDate: Date of divorce is required',
      '2.polyandryCnrNumberDivorcee: CNR Number is required',
    ],
  );
});

// Within a category the cases add one answer at a time, and the expected message moves on to the
// next open question: the tenancy proof asks for its mode, and the mode for its two documents. In
// the second case the husband applies, so the wife's category is enough and nothing is missing.
test('a resident of the state tells the category, and whoever applies proves it', () => {
  // The word completes the option's value: wife('four') gives
  // 'marriage-resident-wife-category-four'.
  const wife = (category: string) => ({
    residentOfVeldoria: 'wife',
    marriageResidentWifeCategory: `marriage-resident-wife-category-${category}`,
  });
  const cases: [answers: Record<string, string>, missing: string[]][] = [
    [
      { residentOfVeldoria: 'both' },
      [
        'marriageResidentWifeCategory: Select one of the following categories is required',
        'marriageResidentHusbandCategory: Select one of the following categories is required',
      ],
    ],
    [{ ...wife('one'), ...byHusband, ...byCertificate }, []],
    [
      {
        ...wife('four'),
        marriageSelectPermanentResidencyWifeProofNotLessOneYear: 'rent-agreement-tenant-verification',
      },
      ['wifeResidencyTenantProofSelection: Select the mode to provide residency details is required'],
    ],
    [
      {
        ...wife('four'),
        marriageSelectPermanentResidencyWifeProofNotLessOneYear: 'rent-agreement-tenant-verification',
        wifeResidencyTenantProofSelection: 'uploading-one-year-old-tenant-verification-certificate',
      },
      [
        'wifeResidencyTenantVerificationCertificate: One year old tenant verification certificate is required',
        'wifeResidencyRentAgreement: Rent Agreement is required',
      ],
    ],
    [
      { ...wife('five'), wifeResidencyBeneficiarySchemeSelection: 'any-other-beneficiary-scheme' },
      ['wifeResidencyBeneficiaryOtherSchemeName: Specify Scheme Name is required'],
    ],
    [
      {
        ...wife('five'),
        wifeResidencyBeneficiarySchemeSelection: 'health-insurance',
        wifeResidencyBeneficiarySelectionProof: 'beneficiary-card-registration-number',
      },
      [
        'wifeResidencyBeneficiaryRegistrationNo: Beneficiary Card/Registration Number is required',
        'wifeResidencyBeneficiaryStateCentreCard: Beneficiary Card issued by State/Central Government is required',
      ],
    ],
  ];
  for (const [answers, missing] of cases) {
    // Joint submission is the default, and it stands before the answers so that the case with
    // byHusband can turn it into 'singly'.
    const values = chosen({ ...oneWife, marriageApplicationSubmitted: 'jointly', ...answers });
    // The date and the certificate are added to every case, which leaves only messages about
    // residency to compare.
    assert.deepEqual(issues({ ...values, ...certificate, dateOfMarriage: '2015-05-01T10:00:00Z' }), missing);
  }
});

// Submitted jointly, an entry that names its party needs no proof, and an empty one lacks only the
// party. When wife2 applies alone, her entry is reported at index 1 while that of wife1 stays
// silent. The five entries of the last case break only the limit: none of them is wife2, so no
// proof is demanded, and naming wife1 four times gives no message.
test('with several wives only the entry of who applies alone is proven', () => {
  const entry = (party: string) =>
    chosen({
      polyandryResidentOfVeldoria: party,
      polyandryMarriageResidentCategory: 'marriage-resident-category-one',
    });
  const values = (answers: Record<string, string>, entries: unknown[]) => ({
    ...chosen({ ...threeWives, ...byCertificate, ...answers }),
    ...provision,
    ...certificate,
    multipleSpouseResidentOfVeldoria: entries,
  });
  // The value has to equal the party named in an entry, since that comparison decides whose proof
  // is demanded.
  const alone = { marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife2' };
  const cases: [FormValues, string[]][] = [
    [
      values({ marriageApplicationSubmitted: 'jointly' }, [{}, entry('wife2')]),
      ['multipleSpouseResidentOfVeldoria.0.polyandryResidentOfVeldoria: Spouse residing in Veldoria is required'],
    ],
    [
      values(alone, [entry('wife1'), entry('wife2')]),
      [
        'multipleSpouseResidentOfVeldoria.1.polyandryMarriageSelectPermanentResidencyProof: Proof of permanent residency is required',
      ],
    ],
    [
      values(alone, ['wife1', 'wife1', 'wife1', 'wife1', 'husband'].map(entry)),
      [
        'multipleSpouseResidentOfVeldoria: Number of spouses residing in Veldoria should not exceed the specified number',
      ],
    ],
  ];
  for (const [given, expected] of cases) assert.deepEqual(issues(given), expected);
});

test('a consumer of electricity proves it by the connection, and has no card', async () => {
  const isCardAsked = async (wifeResidencyBeneficiarySelectionProof: string) => {
    // The messages cannot tell a field that is optional from one that is absent, so the session is
    // asked for the field itself.
    const session = await applicationFor(marriageRegistrationFormConfig(), {
      ...{ ...oneWife, marriageApplicationSubmitted: 'jointly', residentOfVeldoria: 'wife' },
      marriageResidentWifeCategory: 'marriage-resident-wife-category-five',
      wifeResidencyBeneficiarySchemeSelection: 'consumer-domestic-electricity',
      wifeResidencyBeneficiarySelectionProof,
    });
    // An absent field would give undefined, which equals neither false nor true under the strict
    // comparison, so both checks also prove that the card field exists.
    return session.field('wifeResidencyBeneficiaryStateCentreCard')?.required;
  };
  assert.equal(await isCardAsked('domestic-electricity-connection-number'), false);
  assert.equal(await isCardAsked('beneficiary-card-issued-by-goverment'), true);
});
