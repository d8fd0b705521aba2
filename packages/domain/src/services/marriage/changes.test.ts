import assert from 'node:assert/strict';
import { test } from 'node:test';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { choice } from '../../kit/scope.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen } from '../../testing/issues.ts';
import { marriage } from '../../testing/samples/marriage.ts';
import { marriageRegistrationFormConfig, marriageRegistrationUpdationFormConfig } from './index.ts';

const service = marriageRegistrationFormConfig();

const jointly = {
  marriageHasMultipleSpouse: 'no',
  marriageApplicationSubmitted: 'jointly',
  dateOfMarriage: '2015-05-01',
};
const twoWives = {
  marriageHasMultipleSpouse: 'yes',
  specifyMultipleSpouseNumber: '2',
  marriageApplicationSubmitted: 'jointly',
};
const wifeElsewhere = { wifeState: 'ST05', wifeVDDistrict: '1', wifeTehsil: '1' };
const wifeHere = { ...wifeElsewhere, wifeState: 'ST34' };
const photo = { mimeType: 'image/png' };
const ofHusband = 'place-of-permanent-address-of-husband';

/** The first answers, a change, and what some answers are then, selects by their chosen values. */
const cases: Record<string, [first: FormValues, change: FormValues, then: FormValues]> = {
  'another way to apply leaves no identity confirmed by e-KYC': [
    { ...jointly, wifeAadhaarNumber: {}, husbandAadhaarNumber: { gender: 'M' }, wifeReligion: 'jain' },
    { marriageApplicationSubmitted: 'singly' },
    {
      ...{ wifeAadhaarNumber: undefined, wifeAadhaarAddress: undefined, wifeName: undefined, wifeGender: 'female' },
      ...{ husbandAadhaarNumber: undefined, husbandName: undefined, husbandGender: 'male' },
      wifeReligion: 'jain',
    },
  ],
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
  'who was only named before keeps what was agreed to for the e-KYC': [
    {
      ...{ ...jointly, marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife' },
      husbandName: 'Ravi',
    },
    {
      whoIsApplyingForMarriageService: 'husband',
      husbandAadhaarConsentNotRegisterMarriage: true,
      husbandAgeProofDocumentSelection: 'passport',
      husbandAadhaarNumber: { name: 'Ravi Kumar', gender: 'M' },
    },
    {
      ...{ husbandName: 'Ravi Kumar', husbandAadhaarConsentNotRegisterMarriage: true },
      husbandAgeProofDocumentSelection: 'passport',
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
    { ...jointly, residentOfVeldoria: 'both', wifePermanentVDDistrict: '1' },
    { residentOfVeldoria: 'wife' },
    {
      ...{ wifeNationality: '97', wifePermanentState: 'ST34', wifePermanentVDDistrict: '1' },
      ...{ husbandNationality: undefined, husbandPermanentState: undefined },
    },
  ],
  'an address does not stay closed when its State is taken back': [
    { ...jointly, residentOfVeldoria: 'both', wifeState: 'ST05', wifePermanentAddressSameAsPresent: true },
    { residentOfVeldoria: 'husband' },
    { wifePermanentAddressSameAsPresent: undefined, wifePermanentState: undefined },
  ],
  'the office over an address puts it into the home state': [
    { ...jointly, ...wifeElsewhere, marriageSubRegistrarSelection: 'place-of-present-address-with-in-veldoria' },
    { marriageSpecifyWhichPartyHasPresentAddress: 'place-of-present-address-of-wife' },
    { wifeState: 'ST34', wifeVDDistrict: undefined, husbandState: undefined },
  ],
  'an address that is in the home state already stays, whatever the office': [
    { ...jointly, ...wifeHere, marriageSubRegistrarSelection: 'place-of-present-address-with-in-veldoria' },
    {
      marriageSpecifyWhichPartyHasPresentAddress: 'place-of-present-address-of-wife',
      marriageSubRegistrarSelection: 'place-of-marriage-with-in-veldoria',
    },
    { wifeState: 'ST34', wifeVDDistrict: '1', wifeTehsil: '1' },
  ],
  "the office over the husband's permanent address asks anew only for what it does not know": [
    {
      ...{ ...jointly, residentOfVeldoria: 'both', wifePermanentVDDistrict: '1', husbandPermanentVDDistrict: '1' },
      marriageSubRegistrarSelection: 'place-of-permanent-address-with-in-veldoria',
    },
    { marriageSpecifyWhichPartyHasPermanentAddress: ofHusband },
    {
      ...{ wifeNationality: undefined, wifePermanentState: 'ST34', wifePermanentVDDistrict: '1' },
      ...{ husbandNationality: '97', husbandPermanentState: 'ST34', husbandPermanentVDDistrict: '1' },
    },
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
  'another office asks anew for the whole place of marriage': [
    {
      ...{ ...jointly, marriageSubRegistrarSelection: 'place-of-marriage-with-in-veldoria' },
      ...{ marriagePlaceVDDistrict: '1', marriagePlaceVDArea: 'AR01', marriagePlaceVDBlock: '1' },
    },
    { marriageSubRegistrarSelection: 'place-of-present-address-with-in-veldoria' },
    { placeOfMarriage: undefined, marriagePlaceVDDistrict: undefined, marriagePlaceVDBlock: undefined },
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
  'another wife has her own photo and her own name on the certificate': [
    {
      ...{ ...jointly, wifeAadhaarNumber: { name: 'Ravi' }, wifeNameOnMarriageCertificateSelection: 'yes' },
      ...{ wifeSurnameForMarriageCertificate: 'Rawat', wifePhoto: photo, couplePhoto: photo, wifeReligion: 'jain' },
    },
    { wifeAadhaarNumber: { name: 'Asha' } },
    {
      ...{ wifeNameForMarriageCertificate: 'Asha Rawat', wifePhoto: undefined, couplePhoto: photo },
      ...{ wifeReligion: 'jain', wifeSurnameForMarriageCertificate: 'Rawat' },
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
      'polyandryWivesDetails.1.polyandryWifeNameForMarriageCertificate': 'Salma Khan',
      'polyandryWivesDetails.1.polyandryWifePhoto': undefined,
    },
  ],
  'several wives ask anew about earlier marriages': [
    { ...jointly, dateOfMarriage: '2025-03-01', husbandMaritalRelationStatusAtMarriage: 'divorcee' },
    { marriageHasMultipleSpouse: 'yes' },
    { husbandMaritalRelationStatusAtMarriage: undefined },
  ],
  'another applicant has another reason for applying alone': [
    {
      ...{ ...jointly, marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'wife' },
      ...{ marriageApplyingSinglyReason: 'widow', singlyWidowWidowerModeSelection: 'upload' },
    },
    { whoIsApplyingForMarriageService: 'husband' },
    { marriageApplyingSinglyReason: undefined, singlyWidowWidowerModeSelection: undefined },
  ],
  'nobody has an age before their birth': [
    {
      ...{ marriageHasMultipleSpouse: 'no', husbandBirthDate: '1990-01-05', coupleHaveAnyChild: 'yes' },
      couplechildrenDetails: [
        {
          doesPartyHaveAnyChild: 'yes-born-between-marriage-and-memorandum',
          coupleChildBetweenAdoptOrBorn: 'born',
          selectModeBetweenBornChildDetails: 'by-providing-all-details',
          coupleChildBetweenChildBirthDate: '2020-01-05',
        },
      ],
    },
    {
      husbandBirthDate: '2999-01-05',
      'couplechildrenDetails.0.coupleChildBetweenChildBirthDate': '2999-01-05',
    },
    { husbandAge: undefined, 'couplechildrenDetails.0.coupleChildBetweenChildAge': undefined },
  ],
  'who was a foreigner in between has no permanent address but for the State that the office decides': [
    {
      ...{ ...jointly, marriageSubRegistrarSelection: 'place-of-permanent-address-with-in-veldoria' },
      ...{ marriageSpecifyWhichPartyHasPermanentAddress: ofHusband, husbandPermanentVDDistrict: '1' },
      husbandNationality: '5',
    },
    { husbandNationality: '97' },
    { husbandPermanentState: 'ST34', husbandPermanentVDDistrict: undefined },
  ],
};

for (const [name, [first, change, then]] of Object.entries(cases)) {
  test(name, async () => {
    const session = await applicationFor(service, first);
    await fillIn(session, change);
    const answers = Object.keys(then).map((path) => {
      const answer = valueAt(session.values, path);
      return [path, choice(answer) ?? answer];
    });
    assert.deepEqual(Object.fromEntries(answers), then);
  });
}

test('what was told under another reason for applying alone, or for another proof, is out of sight', async () => {
  const list = 'multipleSpouseReasonApplyingSingly';
  const annulled = {
    polyandryMarriageApplyingSinglyReason: 'annulled',
    polyandryForRegistrationMarriageNullityDate: '2015-05-01',
    polyandryMarriageNullifiedThrough: 'decree-of-nullity',
    polyandryForRegistrationMarriageNullitySelection: 'judgement-number-nullity',
    polyandrySpecifyCourtWhereNullityPassed: 'high-court',
    polyandryNullityModeSelection: 'all-details',
  };
  const byHusband = { marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' };
  const certificate = { polyandryForRegistrationMarriageNullitySelection: 'certificate-number-nullity' };
  const cases: [change: FormValues, asked: string[]][] = [
    [
      { polyandryMarriageApplyingSinglyReason: 'divorcee' },
      ['polyandryMarriageApplyingSinglyReason', 'polyandryForMarriageRegistrationDivorceDate'],
    ],
    [certificate, [...Object.keys(annulled).slice(0, 4), 'polyandryForMarriageNullityHVNRegistrationNumber']],
  ];
  for (const [change, expected] of cases) {
    const session = await applicationFor(service, { ...twoWives, ...byHusband, [list]: [annulled] });
    await fillIn(session, change, `${list}.0.`);
    const asked = fieldsOf(session.steps).flatMap(({ path }) => path.split(`${list}.0.`)[1] ?? []);
    assert.deepEqual(asked, expected);
  }
});

const corrections = (stored: FormValues = {}) =>
  new FormSession(marriageRegistrationUpdationFormConfig(), placesApi, { ...marriage, ...stored });

test('a couple that has moved to a town corrects its address; who corrects only the permanent one has two', async () => {
  const session = corrections({ husbandPermanentAddressSameAsPresent: true, wifePermanentAddressSameAsPresent: true });
  const { values } = session;
  await fillIn(session, { husbandArea: 'AR02', husbandMunicipalArea: 'UID03', husbandPresentVdNagarNigam: '1' });
  await fillIn(session, { husbandPresentVdWardNumber: '1', wifeVDFullAddress: '7 Mall Road' });
  assert.equal(choice(session.values.husbandPermanentVdWardNumber), '1');
  assert.equal(session.values.wifePermanentVDFullAddress, values.wifePermanentVDFullAddress);
  assert.equal(session.values.wifePermanentAddressSameAsPresent, undefined);

  await fillIn(session, { husbandPermanentVDPinCode: '248002' });
  assert.equal(session.values.husbandPermanentVDPinCode, '248002');
  assert.equal(session.values.husbandPermanentAddressSameAsPresent, undefined);
  assert.deepEqual(session.issues(), []);
});

test('a husband who has moved away, or is a foreigner now, is asked for no more than that', async () => {
  const elsewhere = { husbandState: 'ST05', husbandVDDistrict: '1', husbandTehsil: '1', husbandVDFullAddress: 'Mall' };
  const session = corrections();
  // Corrections show all levels, whatever is chosen above them.
  await fillIn(session, { ...elsewhere, husbandArea: 'AR01' });
  assert.deepEqual(session.issues(), []);

  await fillIn(session, { husbandNationality: '5' });
  assert.deepEqual(session.issues(), []);
  assert.deepEqual(
    Object.keys(session.values).filter((id) => id.startsWith('husbandPermanent') && session.values[id]),
    [],
  );
});

test('the list of children that is corrected answers whether there are any', () => {
  const session = corrections(chosen({ coupleHaveAnyChild: 'no' }));
  const answer = () => choice(session.values.coupleHaveAnyChild);
  session.addEntry('couplechildrenDetails');
  assert.equal(answer(), 'yes');
  session.removeEntry('couplechildrenDetails', 0);
  assert.equal(answer(), 'no');
  assert.deepEqual(session.issues(), []);
});
