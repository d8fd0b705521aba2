/*
 * Drives a marriage form through a first set of answers and a later change, then checks which
 * answers are kept, filled in or taken back. The table of cases runs through one loop with the
 * registration form. The tests after it look at shown fields, at corrections that start from a
 * registered sample, and at sessions opened on the answers of an earlier one. Tests share the
 * constants below but build their own sessions, so their order doesn't matter.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { choice } from '../../form-kit/scope.ts';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen } from '../../testing/issues.ts';
import { marriage } from '../../testing/samples/marriage.ts';
import { marriageRegistrationFormConfig, marriageRegistrationUpdationFormConfig } from './index.ts';

const service = marriageRegistrationFormConfig();

/**
 * The starting point of most cases. The date lies between 2010 and 2024, so the case that changes
 * it to 2025-03-01 moves the marriage into another period.
 */
const jointly = {
  marriageHasMultipleSpouse: 'no',
  marriageApplicationSubmitted: 'jointly',
  dateOfMarriage: '2015-05-01',
};
/**
 * There is no date of marriage here, because each of several wives has her own in her entry of
 * `polyandryWivesDetails`.
 */
const twoWives = {
  marriageHasMultipleSpouse: 'yes',
  specifyMultipleSpouseNumber: '2',
  marriageApplicationSubmitted: 'jointly',
};
/**
 * A present address outside the home state, which the cases expect as "ST34". District and tehsil
 * are filled as well, so that a case can show they go when the state changes.
 */
const wifeElsewhere = { wifeState: 'ST05', wifeVDDistrict: '1', wifeTehsil: '1' };
/**
 * One object serves as every photo, so a case can tell a kept photo from one that was taken back.
 */
const photo = { mimeType: 'image/png' };
const ofHusband = 'place-of-permanent-address-of-husband';

/** The first answers, a change, and what some answers are then, selects by their chosen values. */
const cases: Record<string, [first: FormValues, change: FormValues, then: FormValues]> = {
  'another applicant takes the gender back that e-KYC found': [
    {
      ...{ ...jointly, marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife' },
      wifeAadhaarNumber: { gender: 'M' },
    },
    { whoIsApplyingForMarriageService: 'husband' },
    { wifeName: 'Asha', wifeGender: 'female' },
  ],
  'another wife agrees anew, and proves her age': [
    {
      ...{ ...jointly, wifeAadhaarConsentNotRegisterMarriage: true, wifeAadhaarNumber: {}, wifeReligion: 'jain' },
      wifeAgeProofDocumentSelection: 'passport',
    },
    { wifeAadhaarNumber: { name: 'Lata' } },
    {
      ...{ wifeAadhaarConsentNotRegisterMarriage: undefined, wifeAgeProofDocumentSelection: undefined },
      ...{ wifeName: 'Lata', wifeReligion: 'jain' },
    },
  ],
  'a husband of several wives is a Muslim': [
    { ...jointly, husbandReligion: 'jain', wifeReligion: 'jain' },
    { marriageHasMultipleSpouse: 'yes' },
    { husbandReligion: 'islam', wifeReligion: undefined, dateOfMarriage: undefined },
  ],
  'another date of marriage asks anew about earlier marriages': [
    { ...jointly, wifeMaritalStatusAtMarriage: 'widow', wifeWidowModeSelection: '2', wifeReligion: 'jain' },
    { dateOfMarriage: '2025-03-01' },
    { wifeMaritalStatusAtMarriage: undefined, wifeWidowModeSelection: undefined, wifeReligion: 'jain' },
  ],
  'a resident is an Indian with a permanent address in the home state': [
    { ...jointly, residentOfVeldoria: 'both' },
    { residentOfVeldoria: 'wife' },
    {
      ...{ wifeNationality: '97', wifePermanentState: 'ST34' },
      ...{ husbandNationality: undefined, husbandPermanentState: undefined },
    },
  ],
  'the office over an address puts it into the home state': [
    { ...jointly, ...wifeElsewhere, marriageSubRegistrarSelection: 'place-of-present-address-with-in-veldoria' },
    { marriageSpecifyWhichPartyHasPresentAddress: 'place-of-present-address-of-wife' },
    { wifeState: 'ST34', wifeVDDistrict: undefined, husbandState: undefined },
  ],
  'a place of marriage in the home state stays when its office is chosen': [
    { ...jointly, placeOfMarriage: 'veldoria', marriagePlaceVDDistrict: '1' },
    { marriageSubRegistrarSelection: 'place-of-marriage-with-in-veldoria' },
    { placeOfMarriage: 'veldoria', marriagePlaceVD: 'ST34', marriagePlaceVDDistrict: '1' },
  ],
  'an office over another place takes a present address back as a whole': [
    { ...jointly, ...wifeElsewhere },
    { marriageSubRegistrarSelection: 'place-of-marriage-with-in-veldoria' },
    { wifeState: undefined, wifeVDDistrict: undefined, wifeTehsil: undefined },
  ],
  'the office over a permanent address takes back that it is the present one': [
    {
      ...{ ...jointly, husbandNationality: '97', husbandPermanentAddressSameAsPresent: true },
      marriageSubRegistrarSelection: 'place-of-permanent-address-with-in-veldoria',
    },
    { marriageSpecifyWhichPartyHasPermanentAddress: ofHusband },
    { husbandPermanentState: 'ST34', husbandPermanentAddressSameAsPresent: undefined },
  ],
  'the office over the place of marriage puts it into the home state': [
    { ...jointly, placeOfMarriage: 'other', marriagePlaceVD: 'ST05', marriagePlaceVDDistrict: '1' },
    { marriageSubRegistrarSelection: 'place-of-marriage-with-in-veldoria' },
    { placeOfMarriage: 'veldoria', marriagePlaceVD: 'ST34', marriagePlaceVDDistrict: undefined },
  ],
  'of several wives only the chosen one is moved': [
    {
      ...twoWives,
      multipleSpouseJurisdictionSelection: 'place-of-marriage-within-veldoria',
      multipleSpouseJurisdictionPlaceOfMarriage: 'wife1',
    },
    { multipleSpouseJurisdictionPlaceOfMarriage: 'wife2' },
    {
      'polyandryWivesDetails.0.polyandryPlaceOfMarriage': undefined,
      'polyandryWivesDetails.0.polyandryMarriagePlaceVD': undefined,
      'polyandryWivesDetails.1.polyandryPlaceOfMarriage': 'within-veldoria',
      'polyandryWivesDetails.1.polyandryMarriagePlaceVD': 'ST34',
    },
  ],
  'another witness testifies anew': [
    {
      ...jointly,
      witnessOneAadhaarNumber: { name: 'Rohan' },
      beforeCodeWitnessOneAadhaarConsentJointly: true,
      witnessOneKycDeclarationBeforeJointly: 'recorded',
      witnessOneMobileNumber: '9876543210',
      witnessTwoMobileNumber: '9876543210',
    },
    { witnessOneAadhaarNumber: { name: 'Leela' } },
    {
      beforeCodeWitnessOneAadhaarConsentJointly: undefined,
      witnessOneKycDeclarationBeforeJointly: undefined,
      witnessOneMobileNumber: undefined,
      witnessTwoMobileNumber: '9876543210',
    },
  ],
  'another wife has her own photo, and says anew how the certificate names her': [
    {
      ...{ ...jointly, wifeAadhaarNumber: { name: 'Ravi' }, wifeNameOnMarriageCertificateSelection: 'yes' },
      ...{ wifeSurnameForMarriageCertificate: 'Rawat', wifePhoto: photo, couplePhoto: photo, wifeReligion: 'jain' },
    },
    { wifeAadhaarNumber: { name: 'Asha' } },
    {
      ...{ wifeNameOnMarriageCertificateSelection: undefined, wifeNameForMarriageCertificate: undefined },
      ...{ wifePhoto: undefined, couplePhoto: photo, wifeReligion: 'jain' },
    },
  ],
  'so does one of several wives, and the husband has his own photo': [
    {
      ...{ ...twoWives, husbandAadhaarNumber: { name: 'Ravi' }, polyandryHusbandPhoto: photo },
      polyandryWivesDetails: [{}, { polyandryWifeAadhaarNumber: { name: 'Amina' } }].map((wife) => ({
        ...{ polyandryWifeAadhaarNumber: { name: 'Zara' }, ...wife },
        ...{ polyandryWifeNameOnMarriageCertificateSelection: 'yes', polyandryWifePhoto: photo },
        polyandryWifeSurnameForMarriageCertificate: 'Khan',
      })),
    },
    {
      husbandAadhaarNumber: { name: 'Hari' },
      'polyandryWivesDetails.1.polyandryWifeAadhaarNumber': { name: 'Salma' },
    },
    {
      polyandryHusbandPhoto: undefined,
      'polyandryWivesDetails.0.polyandryWifeNameForMarriageCertificate': 'Zara Khan',
      'polyandryWivesDetails.0.polyandryWifePhoto': photo,
      'polyandryWivesDetails.1.polyandryWifeNameForMarriageCertificate': undefined,
      'polyandryWivesDetails.1.polyandryWifePhoto': undefined,
    },
  ],
};

// Each case becomes a test of its own with a fresh session, so a failing one is reported by its
// name and doesn't stop the others.
for (const [name, [first, change, then]] of Object.entries(cases)) {
  test(name, async () => {
    const session = await applicationFor(service, first);
    await fillIn(session, change);
    // Only the paths named in `then` are looked up, so a case says nothing about what happens to
    // other answers.
    const answers = Object.keys(then).map((path) => {
      // Paths may lead into a list: "polyandryWivesDetails.1.polyandryWifePhoto" is the photo in
      // the second wife's entry.
      const answer = valueAt(session.values, path);
      // A select is compared by its chosen value, such as "ST34"; an answer without one, such as a
      // name or a photo, is compared as it is.
      return [path, choice(answer) ?? answer];
    });
    // An answer that was taken back has to be listed in `then` as undefined. Its key is then
    // present on both sides, which the strict comparison needs.
    assert.deepEqual(Object.fromEntries(answers), then);
  });
}

// This is about the fields on show and their order, not about the answers that the session still
// holds.
test('what was told under another reason for applying alone, or for another proof, is out of sight', async () => {
  // Serves both as the key of the first answers and as the start of the paths into the entry.
  const list = 'multipleSpouseReasonApplyingSingly';
  // The order of the keys matters: the first four are what is still asked when only the proof
  // changes, and the last two belong to the judgement number alone.
  const annulled = {
    polyandryMarriageApplyingSinglyReason: 'annulled',
    polyandryForRegistrationMarriageNullityDate: '2015-05-01',
    polyandryMarriageNullifiedThrough: 'decree-of-nullity',
    polyandryForRegistrationMarriageNullitySelection: 'judgement-number-nullity',
    polyandrySpecifyCourtWhereNullityPassed: 'high-court',
    polyandryNullityModeSelection: 'all-details',
  };
  // Together with several wives this is the combination in which the husband gives a reason for
  // each wife.
  const byHusband = { marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' };
  const certificate = { polyandryForRegistrationMarriageNullitySelection: 'certificate-number-nullity' };
  // Each pair holds a change inside the first entry and the fields then shown there. Another
  // reason leaves only itself and its own date; another proof keeps the four questions up to the
  // choice of proof and swaps what follows.
  const cases: [change: FormValues, asked: string[]][] = [
    [
      { polyandryMarriageApplyingSinglyReason: 'divorcee' },
      ['polyandryMarriageApplyingSinglyReason', 'polyandryForMarriageRegistrationDivorceDate'],
    ],
    [certificate, [...Object.keys(annulled).slice(0, 4), 'polyandryForMarriageNullityHVNRegistrationNumber']],
  ];
  for (const [change, expected] of cases) {
    const session = await applicationFor(service, { ...twoWives, ...byHusband, [list]: [annulled] });
    // The last argument is put before each key of the change, so the short ids reach the first
    // entry of the list.
    await fillIn(session, change, `${list}.0.`);
    // Splitting a path inside the entry gives an empty string and the field's id, and the id is
    // taken. A path elsewhere has no second part, so it yields an empty list that `flatMap` drops.
    const asked = fieldsOf(session.steps).flatMap(({ path }) => path.split(`${list}.0.`)[1] ?? []);
    assert.deepEqual(asked, expected);
  }
});

test('a couple tells of its first child in a correction, with all that a child asks for', async () => {
  // The overrides come after the sample so that they win: a registered couple without children,
  // whose list is there but empty.
  const registered = { ...marriage, ...chosen({ coupleHaveAnyChild: 'no' }), couplechildrenDetails: [] };
  const session = new FormSession(marriageRegistrationUpdationFormConfig(), placesApi, registered);
  // A field that isn't shown can't be found in the session, so the list is out of sight as long as
  // the answer is "no".
  assert.equal(session.field('couplechildrenDetails'), undefined);
  // The empty object adds an entry without any answers, so the fields of a first child exist at
  // index 0.
  await fillIn(session, { coupleHaveAnyChild: 'yes', couplechildrenDetails: [{}] });
  assert.equal(session.field('couplechildrenDetails.0.doesPartyHaveAnyChild')?.required, true);
});

test('whoever has moved corrects one address, and keeps the other that was the same', async () => {
  // The registration says that both addresses are the same, yet it also holds the permanent one as
  // text of its own.
  const same = { husbandPermanentAddressSameAsPresent: true, husbandPermanentVDFullAddress: '5 Mall Road' };
  const session = new FormSession(marriageRegistrationUpdationFormConfig(), placesApi, { ...marriage, ...same });
  session.change('husbandVDFullAddress', '7 Lake Road');
  // If the permanent address still followed the present one, "7 Lake Road" would turn up here.
  assert.equal(session.answers.husbandPermanentVDFullAddress, '5 Mall Road');
});

test('a wife who has moved keeps her permanent address, also when an officer asks something afterwards', () => {
  const same = { wifePermanentAddressSameAsPresent: true, wifePermanentVDFullAddress: '5 Mall Road' };
  const correction = new FormSession(marriageRegistrationUpdationFormConfig(), placesApi, { ...marriage, ...same });
  // Only the present address changes; the answer that both are the same goes on into the next
  // session with the other answers.
  correction.change('wifeVDFullAddress', '7 Lake Road');
  // An officer's question opens the whole application again.
  const session = new FormSession(service, placesApi, correction.answers);
  // The mobile number has nothing to do with either address, so this shows that a change elsewhere
  // doesn't copy the new present address over the permanent one.
  session.change('wifeMobileNumber', '9876543210');
  assert.equal(session.answers.wifePermanentVDFullAddress, '5 Mall Road');
});

test('a couple that has moved to a town corrects its address down to the ward', async () => {
  const session = new FormSession(marriageRegistrationUpdationFormConfig(), placesApi, { ...marriage });
  // The address is filled from the wider to the narrower: the area, the kind of municipality and
  // the Nagar Nigam go in first, the ward and the full address in a second step.
  await fillIn(session, { husbandArea: 'AR02', husbandMunicipalArea: 'UID03', husbandPresentVdNagarNigam: '1' });
  await fillIn(session, { husbandPresentVdWardNumber: '1', husbandVDFullAddress: '7 Mall Road' });
  assert.deepEqual(session.issues(), []);
  // The absence of issues wouldn't show by itself that the ward was kept, so its value is checked
  // too.
  assert.equal(choice(session.values.husbandPresentVdWardNumber), '1');
});

test('who was called a foreigner by mistake has a permanent address at home again, also for an officer', async () => {
  // The office over the husband's permanent address is chosen while his nationality is "5", not
  // the "97" that the cases above expect of a resident.
  const sent = await applicationFor(service, {
    ...{ ...jointly, marriageSubRegistrarSelection: 'place-of-permanent-address-with-in-veldoria' },
    ...{ marriageSpecifyWhichPartyHasPermanentAddress: ofHusband, husbandNationality: '5' },
  });
  // Opens the answers as sent in a new session that counts as accepted, which is the officer's
  // situation.
  const session = new FormSession(service, placesApi, sent.answers, { isAccepted: true });
  await session.choose('husbandNationality', '97');
  // The office was chosen before the nationality was put right and isn't chosen again, so the home
  // state has to come back through the change of nationality alone.
  assert.equal(choice(session.answers.husbandPermanentState), 'ST34');
});
