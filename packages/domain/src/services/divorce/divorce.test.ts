/*
 * Drives the divorce form through sessions, as an applicant would, and checks which fields are
 * shown, what is still missing and what would be sent. Two sets of answers carry most tests:
 * byHand for a marriage that is registered nowhere, and ofRegistered for one whose record is
 * fetched with a button. The records come from answering(), which replaces the API call, so a test
 * decides what the register knows. Each test opens its own sessions; the form's configuration and
 * the sample answers are shared and must not be changed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { ids } from '../../form-kit/ids.ts';
import { choice, isMissing } from '../../form-kit/scope.ts';
import { calculateAge } from '../../form-model/dates.ts';
import type { FormValues } from '../../form-model/types.ts';
import type { FormSession } from '../../form-session/form-session.ts';
import { isAnswered } from '../../form-session/shown-form.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen } from '../../testing/issues.ts';
import { PORTALS } from '../../testing/portals.ts';
import { marriage } from '../../testing/samples/marriage.ts';
import { divorceRegistrationFormConfig } from './index.ts';

/**
 * One configuration serves all sessions, so a test may not alter it.
 */
const divorce = divorceRegistrationFormConfig();
/**
 * Uploads are given by their mime type alone, a PDF for documents and a PNG for photos.
 */
const paper = { mimeType: 'application/pdf' };
const photo = { mimeType: 'image/png' };

/**
 * Answers about one party, with the party's name as the prefix of each id: about('wife') gives
 * wifeNationality, wifeReligion and so on. The permanent address is the present one here. byHand
 * takes that back for the husband, who is the resident, and has to do so after spreading these
 * answers.
 */
const about = (party: 'wife' | 'husband') => ({
  [`${party}Nationality`]: '97',
  [`${party}Religion`]: 'hindu',
  [`${party}Category`]: 'general',
  [`${party}GuardianType`]: 'legalGuardian',
  [`${party}LegalGuardianDetails`]: [
    { [`${party}GuardianName`]: 'Lata', [`${party}GuardiansMobileNumber`]: '9876501234' },
  ],
  [`${party}MobileNumber`]: '9876501234',
  [`${party}State`]: 'ST05',
  [`${party}VDDistrict`]: '1',
  [`${party}Tehsil`]: '1',
  [`${party}VDFullAddress`]: '5 Mall Road',
  [`${party}PermanentAddressSameAsPresent`]: true,
  [`${party}Photo`]: photo,
});

/** A wife who lives here applies alone; the marriage is registered nowhere. */
const byHand = {
  finalDateOfDecreePassed: '2020-03-02',
  applicationSubmittedJointlyOrSingly: 'singly',
  whoIsApplying: 'wife',
  selectPurpose: 'divorce',
  isMarriageRegistered: 'no',
  divorceResidentOfVeldoria: 'husband',
  divorceMarriageResidentHusbandCategory: 'marriage-resident-husband-category-two',
  wifeAadhaarConsentSingly: true,
  divorceWifeAadhaarNumber: {},
  ...about('wife'),
  husbandName: 'Ram',
  husbandBirthDate: '1990-05-01',
  ...about('husband'),
  husbandPermanentAddressSameAsPresent: undefined,
  husbandPermanentVDDistrict: '1',
  husbandPermanentTehsil: '1',
  husbandPermanentArea: 'AR03',
  husbandPermanentCantonmentBoard: '1',
  husbandPermanentVDFullAddress: '7 Mall Road',
  coupleHaveAnyChild: 'no',
};

/**
 * Common to the decrees of all courts. The two cases with an appeal spread it first and then
 * override appealAgainstDecree.
 */
const decree = {
  formOfDivorce: 'decree-has-been-passed',
  appealAgainstDecree: 'no',
  dateOnWhichDecreeBecameFinal: '2020-06-02',
};
const case12 = { caseNo: '12', caseYear: 2019, uploadDecree: paper };
/**
 * Names no mode, because the form doesn't ask for one when the Supreme Court passed the decree.
 */
const ofSupremeCourt = { ...decree, specifyCourtWhereDecreePassed: 'supreme-court', ...case12 };

/**
 * The way without a court. The first test returns to it after each decree.
 */
const customaryLaw = {
  formOfDivorce: 'marriage-has-been-dissolved',
  marriageDissolvedOrganizationName: 'Council',
  marriageDissolvedOrganizationAddress: 'Hill',
  marriageDissolvedUploadProof: paper,
};

/** The answers about each decree, as they follow each other. */
const DECREES: Record<string, FormValues> = {
  'a decree of a district court': {
    ...decree,
    specifyCourtWhereDecreePassed: 'district-court',
    divorceeModeSelection: 'providing-cnr-diary-number',
    cnrNumberApi: 'VDDT010012342018',
  },
  'a decree of a high court': {
    ...decree,
    specifyCourtWhereDecreePassed: 'high-court',
    divorceeModeSelection: 'providing-decree-details',
    divorceNullityStateSelection: 'ST05',
    divorceNullityHighCourtNameSelection: '1',
    ...case12,
  },
  'a decree of the Supreme Court': ofSupremeCourt,
  'an appeal to the Supreme Court': {
    ...ofSupremeCourt,
    appealAgainstDecree: 'yes',
    specifyCourtWhereAppealDecreePassed: 'supreme-court',
    appealCaseNumberOfPetition: '11',
    appealFiledCaseYear: 2018,
    appealFiledUploadFinalOrder: paper,
    whereHasPetitionForAppealFiled: 'supremeCourt',
    supremeCourtCaseNumber: '13',
    supremeCourtUploadFinalOrder: paper,
  },
  'an appeal to a high court': {
    ...ofSupremeCourt,
    appealAgainstDecree: 'yes',
    specifyCourtWhereAppealDecreePassed: 'district-court',
    divorceeAppealModeSelection: 'providing-cnr-diary-number',
    cnrAppealNumberDivorcee: 'VDDT010012342018',
    whereHasPetitionForAppealFiled: 'highCourt',
    selectModeForPetitionDetails: 'all-details',
    petetionHighCourtStateSelection: 'ST05',
    petetionHighCourtNameSelection: '1',
    highCourtCaseNumber: '14',
  },
};

test('a marriage that is registered nowhere can have ended in any way, and nothing of another way is sent', async () => {
  // The session starts as a complete application under customary law, with the two boxes that a
  // single applicant ticks before the Code.
  const session = await applicationFor(divorce, byHand);
  await fillIn(session, { divorceDeclarationOne: true, divorceDeclarationTwo: true, ...customaryLaw });
  // What would be sent with customary law alone is the measure for every round below.
  const { answers: sent } = session;
  assert.deepEqual(session.issues(), []);
  // One session goes through all the ways in turn, so an answer that survives one round would also
  // show up in the next.
  for (const [way, answers] of Object.entries(DECREES)) {
    // Box Three is ticked here and not at the start, because it is shown only once a decree has
    // been chosen.
    await fillIn(session, { ...answers, divorceDeclarationThree: true });
    assert.deepEqual(session.issues(), [], way);
    // Going back has to remove the decree, its appeal and box Three from what is sent.
    await fillIn(session, customaryLaw);
    // Compares all answers, not just those about the decree, so an unwanted side effect elsewhere
    // fails as well.
    assert.deepEqual(session.answers, sent, way);
  }
});

/**
 * Gives the paths of the fields shown in a subform, or undefined if the subform itself isn't
 * shown. Some tests rely on that difference.
 */
const shownIn = (session: FormSession, subform: string) =>
  session.steps
    .flatMap(({ subforms }) => subforms)
    .find(({ config }) => config.id === subform)
    ?.fields.map(({ path }) => path);

test('only who applies proves a residency', async () => {
  // Both are residents and both apply. The husband's kind of proof is chosen, the wife's is not.
  const session = await applicationFor(divorce, {
    ...{ finalDateOfDecreePassed: '2020-03-02', applicationSubmittedJointlyOrSingly: 'jointly' },
    ...{ isMarriageRegistered: 'no', divorceResidentOfVeldoria: 'both' },
    divorceMarriageResidentHusbandCategory: 'marriage-resident-husband-category-one',
    divorceMarriageSelectPermanentResidencyHusbandProof: 'domicile',
    divorceMarriageResidentWifeCategory: 'marriage-resident-wife-category-one',
  });
  // Leaves out the questions about residency and category, so that just the proofs remain.
  const proofs = () =>
    shownIn(session, 'divorce-resident-of-veldoria')!.filter((id) => !/Category|ResidentOf/.test(id));
  // The certificate follows from the answer 'domicile'; the wife has no such second field because
  // her kind of proof is still open.
  const ofHusband = ids`divorceMarriageSelectPermanentResidencyHusbandProof divorceHusbandResidencyDomicileCertificate`;
  assert.deepEqual(proofs(), ['divorceMarriageSelectPermanentResidencyWifeProof', ...ofHusband]);
  // The husband stays a resident, but no longer applies, and both of his fields disappear.
  await fillIn(session, { applicationSubmittedJointlyOrSingly: 'singly', whoIsApplying: 'wife' });
  assert.deepEqual(proofs(), ['divorceMarriageSelectPermanentResidencyWifeProof']);
});

test('who declares what', async () => {
  // The two dates lie on either side of the border: 2025-01-26 is the last day before the Code and
  // 2025-01-27 the first under it. In the case with a decree from before the Code, box Three joins
  // Four and Five, which shows that it depends on the decree and not on the period alone.
  const cases: [answers: FormValues, declared: string][] = [
    [{}, ''],
    [{ applicationSubmittedJointlyOrSingly: 'singly' }, 'One'],
    [{ applicationSubmittedJointlyOrSingly: 'jointly' }, 'Four'],
    [{ finalDateOfDecreePassed: '2025-01-27' }, 'Three Nine'],
    [{ finalDateOfDecreePassed: '2025-01-26', applicationSubmittedJointlyOrSingly: 'singly' }, 'One Two'],
    [
      { finalDateOfDecreePassed: '2025-01-26', applicationSubmittedJointlyOrSingly: 'jointly', ...decree },
      'Three Four Five',
    ],
    [
      { finalDateOfDecreePassed: '2025-01-27', applicationSubmittedJointlyOrSingly: 'singly' },
      'One Three Six Seven Eight Nine Ten',
    ],
    [
      { finalDateOfDecreePassed: '2025-01-27', applicationSubmittedJointlyOrSingly: 'jointly' },
      'Three Four Nine Eleven Twelve Thirteen Fourteen',
    ],
  ];
  for (const [answers, declared] of cases) {
    const session = await applicationFor(divorce, answers);
    // A subform that isn't shown counts as one without boxes, which covers the case without any
    // answers. The pattern drops the two headings, whose ids end in Singly and Jointly.
    const boxes = (shownIn(session, 'declaration-details') ?? []).filter((id) => !/Singly|Jointly/.test(id));
    // Strips the common prefix and joins the rest, so the order of the boxes is checked as well as
    // their choice.
    assert.equal(boxes.map((id) => id.replace('divorceDeclaration', '')).join(' '), declared);
  }
});

test('a notice is asked about unless the decree became final in time', async () => {
  // Under the Code a decree is assumed, so the date on which it became final can be given without
  // further answers.
  const session = await applicationFor(divorce, { finalDateOfDecreePassed: '2025-01-27' });
  // The border lies 60 days after the end: from 2025-01-27 it is 4 days to the end of January, 28
  // for February and 28 in March, which gives 28 March. That day is still in time, even when
  // written with a time of day, and 29 March is not. An empty date counts as not in time.
  const cases = { '': true, '2025-03-28T00:00': false, '2025-03-29': true };
  // The same session takes the dates one after the other, so the subform has to disappear and also
  // to come back.
  for (const [date, isAsked] of Object.entries(cases)) {
    session.change('dateOnWhichDecreeBecameFinal', date);
    assert.equal(shownIn(session, 'complaint-details') !== undefined, isAsked, date);
  }
});

/**
 * The common beginning of the option values below, cut out to keep them readable.
 */
const OVER = 'sub-registrar-jurisdiction';
test('the office that registered the marriage can register its end, where that was asked', async () => {
  // Under the Code a marriage counts as registered, but the question was never asked, so the
  // office isn't offered in the third case. The answer 'yes' is what counts, not isRegistered.
  const cases: [answers: FormValues, isOffered: boolean][] = [
    [{ finalDateOfDecreePassed: '2025-01-26', isMarriageRegistered: 'no' }, false],
    [{ finalDateOfDecreePassed: '2025-01-26', isMarriageRegistered: 'yes' }, true],
    [{ finalDateOfDecreePassed: '2025-01-27' }, false],
  ];
  for (const [answers, isOffered] of cases) {
    const session = await applicationFor(divorce, answers);
    const offices = await session.options('divorceSubRegistrarSelection');
    // If the office is offered, it stands second in the list; in the other cases another office
    // stands there.
    assert.equal(offices[1]!.value === 'sub-registrar-marriage-under-halvern', isOffered);
  }
});

test('an address that decides who is in charge moves into the home state', async () => {
  // Each case names the choice that puts one of the wife's addresses in charge, and the two fields
  // that have to follow it.
  const cases: [answers: FormValues, state: string, district: string][] = [
    [
      {
        divorceSubRegistrarSelection: `${OVER}-permanent-address-within-veldoria`,
        permanentAddressDivorceJurisdictionSpecify: `${OVER}-over-permanent-address-of-wife`,
      },
      'wifePermanentState',
      'wifePermanentVDDistrict',
    ],
    [
      {
        divorceSubRegistrarSelection: `${OVER}-present-address-within-veldoria`,
        presentAddressDivorceJurisdictionSpecify: `${OVER}-over-present-address-of-wife`,
      },
      'wifeState',
      'wifeVDDistrict',
    ],
  ];
  for (const [answers, state, district] of cases) {
    // ST34 is the home state. Coming from ST05, the district is forgotten, because it belongs to
    // the other state; whoever was in ST34 already keeps district 1.
    for (const before of ['ST05', 'ST34']) {
      // The address is filled in before the choice is made, so that the move has something to
      // change.
      const session = await applicationFor(divorce, { wifeNationality: '97', [state]: before, [district]: '1' });
      await fillIn(session, answers);
      assert.equal(choice(session.values[state]), 'ST34');
      assert.equal(choice(session.values[district]), before === 'ST34' ? '1' : undefined);
    }
  }
});

/** The husband applies alone to register a decree under the Code. */
const ofRegistered = {
  finalDateOfDecreePassed: '2026-03-02',
  applicationSubmittedJointlyOrSingly: 'singly',
  whoIsApplying: 'husband',
  selectPurpose: 'nullity-of-marriage',
  ...ofSupremeCourt,
  formOfDivorce: undefined,
  marriageRegistrationNumberForDivorce: 'REG-1',
  actionButton: 'press',
  husbandAadhaarConsentSingly: true,
  divorceHusbandAadhaarNumber: {},
  divorceCoupleHaveAnyChild: 'no',
  ...Object.fromEntries(
    ['One', 'Three', 'Six', 'Seven', 'Eight', 'Nine', 'Ten'].map((number) => [`divorceDeclaration${number}`, true]),
  ),
};

/**
 * Answers every registration number with the same record and takes all other calls from placesApi.
 * The cast is needed because only a part of the client is given.
 */
const answering = (body: FormValues) =>
  ({
    ...placesApi,
    form: { getFormDataByRegistrationNumber: async () => ({ status: 200, body }) },
  }) as unknown as ApiClient;

test('a registered marriage tells what nobody can change here, and what its record lacks is not asked', async () => {
  // Takes three answers out of the sample record, to tell apart what is still asked from what is
  // closed.
  const { wifeGuardianType, wifeMobileNumber, wifePhoto, ...silent }: FormValues = marriage;
  // Of the three answers missing from the second record, only the photo is asked for. Guardian
  // type and mobile number stay closed and empty without counting as an issue. The remaining
  // records hold values that a person typing might be stopped for, such as a leading blank or an
  // empty entry for a child.
  const records: Record<string, [record: FormValues, asked: string[]]> = {
    'that tells everything': [marriage, []],
    'that knows less': [silent, ['wifePhoto']],
    'whose place begins with a blank': [{ ...marriage, marriagePlaceVDAddress: ' 5, Mall Road' }, []],
    'that was stored with empty texts': [{ ...marriage, wifeParentsEmail: '', marriagePlaceVDPincode: '' }, []],
    'whose child is not described': [
      { ...marriage, ...chosen({ coupleHaveAnyChild: 'yes' }), couplechildrenDetails: [{}] },
      [],
    ],
  };
  for (const [name, [record, asked]] of Object.entries(records)) {
    // The answers include the press of the button, so the record has arrived before the checks
    // start.
    const session = await applicationFor(divorce, ofRegistered, answering(record));
    assert.deepEqual(
      session.issues().map(({ path }) => path),
      asked,
      name,
    );
    // The guardian type and the mobile number are among the fields checked here, so they have to
    // be closed even where the record lacks them.
    for (const id of ['wifeName', 'wifeGuardianType', 'wifeMobileNumber', 'coupleHaveAnyChild']) {
      assert.equal(session.field(id)?.disabled, true, `${name}: ${id}`);
    }
  }
});

test('a husband of several wives, whom the record names in a list, says which marriage ended', async () => {
  // Removes the wife's name, birth date and age from the record, as if it didn't say which wife is
  // meant.
  const { wifeName, wifeBirthDate, wifeAge, ...ofSeveralWives }: FormValues = marriage;
  const session = await applicationFor(divorce, ofRegistered, answering(ofSeveralWives));
  // These three are open, unlike other gaps in a record, because the applicant has to tell which
  // marriage ended.
  assert.deepEqual(
    session.issues().map(({ path }) => path),
    ['wifeName', 'wifeBirthDate', 'wifeAge'],
  );
  // The age isn't filled in, yet no issue is left at the end: it follows from the birth date.
  await fillIn(session, { wifeName: 'Nor', wifeBirthDate: '1990-05-01' });
  // The name is corrected after it was first given, so the field must not close once it has an
  // answer.
  await fillIn(session, { wifeName: 'Noor' });
  // Who fetches the record again needn't say so again.
  await session.press('actionButton');
  // Fetching again must neither ask anew nor take away the name that was typed.
  assert.deepEqual(session.issues(), []);
  assert.equal(session.answers.wifeName, 'Noor');
});

test('a fetched marriage has both addresses, also where they were the same before, and no mode of another decree', async () => {
  // The record claims that both addresses are the same although it also holds a permanent one, and
  // it brings a mode for a decree, which has no place in this application.
  const record = {
    ...marriage,
    wifePermanentAddressSameAsPresent: true,
    wifePermanentVDFullAddress: '7 Mall Road',
    ...chosen({ divorceeModeSelection: 'cnr-number' }),
  };
  // Spread before the answers that fetch the record, so the addresses are already coupled when it
  // arrives.
  const before = { wifeNationality: '97', wifeState: 'ST05', wifePermanentAddressSameAsPresent: true };
  const session = await applicationFor(divorce, { ...before, ...ofRegistered }, answering(record));
  // If the addresses were still coupled, this change of the present one would overwrite the
  // permanent one.
  session.change('wifeVDFullAddress', '9 Lake Road');
  const { wifePermanentVDFullAddress, wifePermanentAddressSameAsPresent, divorceeModeSelection } = session.values;
  // The tick is gone, the permanent address stays as the record tells it, and the mode of the
  // record was not taken over.
  assert.deepEqual(
    [wifePermanentVDFullAddress, wifePermanentAddressSameAsPresent, divorceeModeSelection],
    ['7 Mall Road', undefined, undefined],
  );
});

test('what was typed before a marriage was fetched does not pass for what its record tells', async () => {
  // Covers plain fields, a choice and two lists, since each kind could be left behind in its own
  // way.
  const typed = {
    wifeBirthDate: '1990-05-01',
    wifeGuardianType: 'legalGuardian',
    wifeLegalGuardianDetails: [{ wifeGuardianName: 'Lata' }],
    wifeMobileNumber: '9876501234',
    wifeVDLandmark: 'By the mill',
    coupleHaveAnyChild: 'yes',
    couplechildrenDetails: [{ doesPartyHaveAnyChild: 'no' }],
  };
  // The record lacks exactly the ids that were typed, so anything found under them later can only
  // come from typing.
  const record = Object.fromEntries(Object.entries(marriage).filter(([id]) => !(id in typed)));
  const unregistered = { finalDateOfDecreePassed: '2020-03-02', isMarriageRegistered: 'no' };
  // Opened as an unregistered marriage, where these fields can be typed; the record is fetched in
  // the next step.
  const session = await applicationFor(divorce, { ...unregistered, ...typed }, answering(record));
  await fillIn(session, ofRegistered);
  // Names the ids that still have an answer, so a failure tells which ones were left.
  assert.deepEqual(
    Object.keys(typed).filter((id) => isAnswered(session.values[id])),
    [],
  );
  // Shows that the record did arrive, as otherwise the empty fields above would prove little.
  const { divorceHusbandName, wifeGender } = session.values;
  assert.deepEqual([divorceHusbandName, choice(wifeGender)], ['Asha', 'female']);
  assert.deepEqual(session.issues(), []);
});

test('the family of a registered marriage has grown older since', async () => {
  const now = new Date();
  // Two years and three months ago, on the first of the month, so that the three months are
  // complete on whatever day the test runs. A month below zero rolls back into the year before.
  const born = new Date(now.getFullYear() - 2, now.getMonth() - 3, 1).toISOString();
  // The stored ages are out of date on purpose. The husband and the third child have no birth
  // date, so nothing can be calculated for them.
  const record = {
    ...marriage,
    ...{ wifeBirthDate: '1994-05-17', wifeAge: 7, husbandBirthDate: '', husbandAge: 34 },
    couplechildrenDetails: [
      { coupleChildBetweenChildBirthDate: born, coupleChildBetweenChildAge: '0 years 3 months' },
      { coupleChildBornBeforeChildBirthDate: born, coupleChildBornBeforeChildAge: '0 years 3 months' },
      { coupleChildBornBetweenChildAge: '9 years 0 months' },
    ],
  };
  const { values } = await applicationFor(divorce, ofRegistered, answering(record));
  // The wife's 7 is replaced by the age that follows from her birth date; the husband's 34 stays,
  // for want of a date.
  assert.deepEqual([values.wifeAge, values.husbandAge], [calculateAge('1994-05-17').year, 34]);
  // The three entries in their order in the record: a child whose details were typed, one found by
  // its certificate, and one without a birth date.
  const [typed, found, unknown] = values.couplechildrenDetails as FormValues[];
  // '0 years 3 months' becomes '2 years 3 months' for both children with a date, while the third
  // keeps what was stored.
  assert.deepEqual(
    [typed!.coupleChildBetweenChildAge, found!.coupleChildBornBeforeChildAge, unknown!.coupleChildBornBetweenChildAge],
    ['2 years 3 months', '2 years 3 months', '9 years 0 months'],
  );
});

test('whoever has typed the number of a marriage is asked to fetch it', async () => {
  // Setting actionButton to undefined after the spread removes the press, but leaves the
  // registration number in place.
  for (const [answers, isAsked] of [
    [{ ...ofRegistered, actionButton: undefined }, true],
    [ofRegistered, false],
  ] as const) {
    const session = await applicationFor(divorce, answers, answering(marriage));
    // Looks for the issue of the button alone, because without a record other fields may be
    // missing as well.
    assert.equal(
      session.issues().some(({ path }) => path === 'actionButton'),
      isAsked,
    );
  }
});

test('another registration number takes along what the former one had brought', async () => {
  const session = await applicationFor(divorce, ofRegistered, answering(marriage));
  // The mail address is typed after the fetch and so isn't part of what the record brought.
  await fillIn(session, { wifeMailId: 'asha@example.org', marriageRegistrationNumberForDivorce: 'REG-2' });
  const { wifeName, wifeGender, wifeMailId } = session.values;
  // The name goes with the old record and the typed address stays. The gender stays, too, since
  // the form itself knows it for a wife.
  assert.deepEqual([wifeName, choice(wifeGender), wifeMailId], [undefined, 'female', 'asha@example.org']);
});

test('a marriage that was fetched and turns out to be registered nowhere leaves nothing of strangers', async () => {
  // Before the Code the marriage has to be declared registered before its number can be used.
  const fetched = { isMarriageRegistered: 'yes', marriageRegistrationNumberForDivorce: 'REG-1', actionButton: true };
  const whoApplies = { applicationSubmittedJointlyOrSingly: 'singly', whoIsApplying: 'wife' };
  // The record gives no gender for the husband, yet he has one in the end, so that value comes
  // from the form and not from the record.
  const session = await applicationFor(
    divorce,
    { finalDateOfDecreePassed: '2020-03-02', ...whoApplies, ...fetched },
    answering({ ...marriage, husbandGender: null }),
  );
  await fillIn(session, { isMarriageRegistered: 'no' });
  // Looks through every id of the sample record for a value that is still there. Lists are left
  // out of this check.
  const left = Object.keys(marriage).filter(
    (id) => !isMissing(session.values[id]) && !Array.isArray(session.values[id]),
  );
  // The two genders are all that may remain; they tell nothing about the persons in the record.
  assert.deepEqual(left, ['wifeGender', 'husbandGender']);
});

test('another applicant takes along the consent and the photo of the one before', async () => {
  const session = await applicationFor(divorce, { ...byHand, wifePhoto: photo });
  // Different data about the wife stand for a different applicant. Her consent and photo belonged
  // to the former one.
  await fillIn(session, { divorceWifeAadhaarNumber: { name: 'Lata' } });
  // The husband's photo is read as well, to show that the other party is left alone.
  const { wifeAadhaarConsentSingly, wifePhoto, husbandPhoto } = session.values;
  assert.deepEqual([wifeAadhaarConsentSingly, wifePhoto, husbandPhoto], [undefined, undefined, photo]);
});

test('whoever becomes a resident can give the permanent address again', async () => {
  const session = await applicationFor(divorce, byHand);
  // In byHand the husband is the resident, and the wife's permanent address is her present one in
  // ST05. Now she becomes the resident instead.
  await fillIn(session, { divorceResidentOfVeldoria: 'wife' });
  assert.equal(choice(session.values.wifePermanentState), 'ST34');
  // The state is fixed for a resident, while the district below it has to be open, or the address
  // could not be completed.
  assert.equal(session.field('wifePermanentState')!.disabled, true);
  assert.equal(session.field('wifePermanentVDDistrict')!.disabled, false);
});

test('a resident keeps the permanent address when the other one turns out to be a resident, too', async () => {
  const session = await applicationFor(divorce, byHand);
  // Read before the change, so that the comparison below is with what was actually sent and not
  // with the sample.
  const { husbandPermanentVDDistrict, husbandPermanentCantonmentBoard } = session.answers;
  // The husband was the resident already, so 'both' changes nothing for him and must not clear his
  // district or anything below it.
  await fillIn(session, { divorceResidentOfVeldoria: 'both' });
  assert.deepEqual(
    [session.answers.husbandPermanentVDDistrict, session.answers.husbandPermanentCantonmentBoard],
    [husbandPermanentVDDistrict, husbandPermanentCantonmentBoard],
  );
});

test('a resident who was a foreigner in between lives in the home state again, in a portal that drops hidden answers', async () => {
  // Takes another kind of session, because the state is lost only where the answers of hidden
  // fields are dropped.
  const session = new PORTALS['drops hidden answers']!(divorce, placesApi);
  await fillIn(session, byHand);
  // With another nationality the whole subform of the permanent address disappears, and its
  // answers with it.
  await fillIn(session, { husbandNationality: '5' });
  assert.equal(shownIn(session, 'husband-permanent-address'), undefined);
  // Nobody types the state again, so the form has to fill in ST34 by itself when the subform
  // returns.
  await fillIn(session, { husbandNationality: '97' });
  assert.equal(choice(session.values.husbandPermanentState), 'ST34');
});

test('one press looks up the births of all new children, and fails if one has no number', async () => {
  const list = 'divorceCoupleChildrenDetails';
  // An entry for a child whose birth is to be looked up; without a number it is complete but for
  // that.
  const born = (number?: string) => ({
    divorceCoupleChilAdoptOrBorn: 'born',
    divorceSelectModeForBornChildDetails: 'by-providing-birth-certificate-number',
    divorceCoupleChildBornBirthCertificateNo: number,
  });
  // The lookup answers with an id of the marriage form. The name has to arrive under
  // divorceCoupleChildBornName, the id that the list of new children uses.
  const getBirthDetails = async ({ params }: { params: { registrationNumber: string } }) => ({
    status: 200,
    body: { coupleChildBeforeChildName: `Child ${params.registrationNumber}` },
  });
  // The first child has the number B1 in both cases. If the second has none, the first isn't
  // filled in either, so the press works for all entries or for none.
  const cases: [second: string | undefined, names: (string | undefined)[], errors: string[]][] = [
    ['B2', ['Child B1', 'Child B2'], []],
    [undefined, [undefined, undefined], ['Birth Certificate Number is required']],
  ];
  for (const [second, names, errors] of cases) {
    const api = { ...placesApi, crs: { getBirthDetails } } as unknown as ApiClient;
    const children = { divorceCoupleHaveAnyChild: 'yes', [list]: [born('B1'), born(second)] };
    const session = await applicationFor(divorce, { finalDateOfDecreePassed: '2026-03-02', ...children }, api);
    // Presses the button of the second entry, although the first one has to be filled in as well.
    await session.press(`${list}.1.divorceCoupleChildBornBirthActionButton`);
    const found = session.values[list] as FormValues[];
    assert.deepEqual(
      found.map((child) => child.divorceCoupleChildBornName),
      names,
    );
    assert.deepEqual([...session.errors.values()], errors);
    // What follows concerns the failed press only.
    if (errors.length === 0) continue;
    // Without the second entry nothing is wrong with the numbers any more, but the first child was
    // never looked up.
    session.removeEntry(list, 1);
    // The reminder to press the button now points to entry 0, the one that is left, and is the
    // only problem in this list.
    const forgotten = { path: `${list}.0.divorceCoupleChildBornBirthActionButton`, message: 'Please press "Submit"' };
    assert.deepEqual(
      session.problems().filter(({ path }) => path.startsWith(list)),
      [forgotten],
    );
  }
});
