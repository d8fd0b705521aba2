import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import type { FormValues } from '../../form-model/types.ts';
import type { FormSession } from '../../form-session/form-session.ts';
import { ids } from '../../kit/ids.ts';
import { choice } from '../../kit/scope.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen } from '../../testing/issues.ts';
import { PORTALS } from '../../testing/portals.ts';
import { marriage } from '../../testing/samples/marriage.ts';
import { divorceRegistrationFormConfig } from './index.ts';

const divorce = divorceRegistrationFormConfig();
const paper = { mimeType: 'application/pdf' };
const photo = { mimeType: 'image/png' };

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

const decree = {
  formOfDivorce: 'decree-has-been-passed',
  appealAgainstDecree: 'no',
  dateOnWhichDecreeBecameFinal: '2020-06-02',
};
const case12 = { caseNo: '12', caseYear: 2019, uploadDecree: paper };
const ofSupremeCourt = { ...decree, specifyCourtWhereDecreePassed: 'supreme-court', ...case12 };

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

test('a marriage that is registered nowhere can have ended in any way, and nothing of another way stays', async () => {
  const session = await applicationFor(divorce, byHand);
  await fillIn(session, { divorceDeclarationOne: true, divorceDeclarationTwo: true, ...customaryLaw });
  const { values } = session;
  assert.deepEqual(session.issues(), []);
  for (const [way, answers] of Object.entries(DECREES)) {
    await fillIn(session, { ...answers, divorceDeclarationThree: true });
    assert.deepEqual(session.issues(), [], way);
    await fillIn(session, customaryLaw);
    assert.deepEqual(session.values, { ...values, divorceDeclarationThree: true }, way);
  }
});

const shownIn = (session: FormSession, subform: string) =>
  session.steps
    .flatMap(({ subforms }) => subforms)
    .find(({ config }) => config.id === subform)
    ?.fields.map(({ path }) => path);

test('only who applies proves a residency', async () => {
  const session = await applicationFor(divorce, {
    ...{ finalDateOfDecreePassed: '2020-03-02', applicationSubmittedJointlyOrSingly: 'jointly' },
    ...{ isMarriageRegistered: 'no', divorceResidentOfVeldoria: 'both' },
    divorceMarriageResidentHusbandCategory: 'marriage-resident-husband-category-one',
    divorceMarriageSelectPermanentResidencyHusbandProof: 'domicile',
    divorceMarriageResidentWifeCategory: 'marriage-resident-wife-category-one',
  });
  const proofs = () =>
    shownIn(session, 'divorce-resident-of-veldoria')!.filter((id) => !/Category|ResidentOf/.test(id));
  const ofHusband = ids`divorceMarriageSelectPermanentResidencyHusbandProof divorceHusbandResidencyDomicileCertificate`;
  assert.deepEqual(proofs(), ['divorceMarriageSelectPermanentResidencyWifeProof', ...ofHusband]);
  await fillIn(session, { applicationSubmittedJointlyOrSingly: 'singly', whoIsApplying: 'wife' });
  assert.deepEqual(proofs(), ['divorceMarriageSelectPermanentResidencyWifeProof']);
});

test('who declares what', async () => {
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
    const boxes = shownIn(session, 'declaration-details')!.filter((id) => !/Singly|Jointly/.test(id));
    assert.equal(boxes.map((id) => id.replace('divorceDeclaration', '')).join(' '), declared);
  }
});

test('a notice is asked about unless the decree became final in time', async () => {
  const session = await applicationFor(divorce, { finalDateOfDecreePassed: '2025-01-27' });
  const cases = { '': true, '2025-03-28': false, '2025-03-29': true };
  for (const [date, isAsked] of Object.entries(cases)) {
    session.change('dateOnWhichDecreeBecameFinal', date);
    assert.equal(shownIn(session, 'complaint-details') !== undefined, isAsked, date);
  }
});

const OVER = 'sub-registrar-jurisdiction';
test('the office that registered the marriage can register its end, where that was asked', async () => {
  const cases: [answers: FormValues, isOffered: boolean][] = [
    [{ finalDateOfDecreePassed: '2025-01-26', isMarriageRegistered: 'no' }, false],
    [{ finalDateOfDecreePassed: '2025-01-26', isMarriageRegistered: 'yes' }, true],
    [{ finalDateOfDecreePassed: '2025-01-27' }, false],
  ];
  for (const [answers, isOffered] of cases) {
    const session = await applicationFor(divorce, answers);
    const offices = await session.options('divorceSubRegistrarSelection');
    assert.equal(offices[1]!.value === 'sub-registrar-marriage-under-halvern', isOffered);
  }
});

test('an address that decides who is in charge moves into the home state, unless it is there', async () => {
  const overPermanent = {
    divorceSubRegistrarSelection: `${OVER}-permanent-address-within-veldoria`,
    permanentAddressDivorceJurisdictionSpecify: `${OVER}-over-permanent-address-of-wife`,
  };
  const overPresent = {
    divorceSubRegistrarSelection: `${OVER}-present-address-within-veldoria`,
    presentAddressDivorceJurisdictionSpecify: `${OVER}-over-present-address-of-wife`,
  };
  const copied = { wifeNationality: '97', wifePermanentAddressSameAsPresent: true };
  const elsewhere = { wifeState: 'ST05', wifeVDDistrict: '1', ...copied };
  const here = { ...elsewhere, wifeState: 'ST34' };
  const cases: [answers: FormValues, present: string, permanent: string][] = [
    [{ ...elsewhere, ...overPermanent }, 'ST05 1', 'ST34 '],
    [{ ...elsewhere, ...overPresent }, 'ST34 ', 'ST34 '],
    [{ ...here, ...overPermanent }, 'ST34 1', 'ST34 1'],
    [{ ...here, ...overPresent }, 'ST34 1', 'ST34 1'],
  ];
  for (const [answers, present, permanent] of cases) {
    const session = await applicationFor(divorce, answers);
    const read = (...ids: string[]) => ids.map((id) => choice(session.values[id])).join(' ');
    assert.equal(read('wifeState', 'wifeVDDistrict'), present);
    assert.equal(read('wifePermanentState', 'wifePermanentVDDistrict'), permanent);
    // What was emptied can be filled in again.
    assert.equal(session.field('wifePermanentVDDistrict')!.disabled, present === permanent);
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

test('a registered marriage is taken as it comes, and what it does not tell is asked', async () => {
  const { wifeMobileNumber, wifeGuardianType, ...silent }: FormValues = marriage;
  const records: Record<string, [record: FormValues, asked: string]> = {
    'that tells everything': [marriage, ''],
    'that knows less': [silent, 'wifeGuardianType wifeMobileNumber'],
    'whose texts are its own': [
      {
        ...marriage,
        ...{ wifeBirthDate: '05-01-1990', wifeParentsEmail: '', marriagePlaceVDPincode: '26' },
        ...{ ...chosen({ coupleHaveAnyChild: 'yes' }), couplechildrenDetails: [{ coupleChildBeforeChildName: '' }] },
      },
      '',
    ],
    'that spells out what is rarer': [
      { ...marriage, ...chosen({ wifeGender: 'other', husbandReligion: 'zoros' }) },
      '',
    ],
    'that followed a divorce': [
      { ...marriage, ...chosen({ specifyCourtWhereDecreePassed: 'high-court', divorceeModeSelection: 'cnr-number' }) },
      '',
    ],
  };
  for (const [name, [body, asked]] of Object.entries(records)) {
    const form = { getFormDataByRegistrationNumber: async () => ({ status: 200, body }) };
    const session = await applicationFor(divorce, ofRegistered, { ...placesApi, form } as unknown as ApiClient);
    const missing = session.issues().map(({ path }) => path);
    assert.equal(missing.join(' '), asked, name);
    for (const id of ['wifeName', 'wifeGuardianType', 'wifeMobileNumber', 'couplechildrenDetails']) {
      assert.equal(session.field(id)?.disabled ?? true, !missing.includes(id), `${name}: ${id}`);
    }
    assert.equal(choice(session.values.specifyCourtWhereDecreePassed), 'supreme-court', name);
    assert.deepEqual(session.values.wifeGender, body.wifeGender, name);
  }
});

test('of a place of marriage that the record does not tell, nothing shows', async () => {
  const body = { ...marriage, placeOfMarriage: undefined };
  const form = { getFormDataByRegistrationNumber: async () => ({ status: 200, body }) };
  const session = await applicationFor(divorce, ofRegistered, { ...placesApi, form } as unknown as ApiClient);
  assert.deepEqual(shownIn(session, 'marriage-registration-details'), []);
});

test('another marriage or another applicant takes along what belonged to the one before', async () => {
  const first = {
    ...ofRegistered,
    husbandPhoto: photo,
    wifePhoto: photo,
    divorceSubRegistrarSelection: `${OVER}-present-address-within-veldoria`,
  };
  const cases: [change: FormValues, gone: string[]][] = [
    [{ divorceHusbandAadhaarNumber: { name: 'Ravi' } }, ['husbandPhoto']],
    [{ marriageRegistrationNumberForDivorce: 'REG-2' }, ['divorceSubRegistrarSelection']],
  ];
  const form = { getFormDataByRegistrationNumber: async () => ({ status: 200, body: { wifeName: 'Asha' } }) };
  for (const [change, gone] of cases) {
    const session = await applicationFor(divorce, first, { ...placesApi, form } as unknown as ApiClient);
    await fillIn(session, change);
    const left = ids`husbandPhoto wifePhoto divorceSubRegistrarSelection`.filter((id) => !session.values[id]);
    assert.deepEqual(left, gone);
  }
});

test('another resident leaves an address in the home state as it is, and open', async () => {
  const session = await applicationFor(divorce, { ...byHand, husbandState: 'ST34', husbandVDDistrict: '1' });
  await fillIn(session, { divorceResidentOfVeldoria: 'both' });
  assert.equal(session.values.husbandPermanentVDFullAddress, '7 Mall Road');
  assert.equal(choice(session.values.wifePermanentState), 'ST34');
  assert.equal(session.field('wifePermanentVDDistrict')!.disabled, false);
});

test('a resident who was a foreigner in between lives in the home state again, in a portal that drops hidden answers', async () => {
  const session = new PORTALS['drops hidden answers']!(divorce, placesApi);
  await fillIn(session, byHand);
  await fillIn(session, { husbandNationality: '5' });
  assert.equal(shownIn(session, 'husband-permanent-address'), undefined);
  await fillIn(session, { husbandNationality: '97' });
  assert.equal(choice(session.values.husbandPermanentState), 'ST34');
});
