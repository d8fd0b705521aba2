import assert from 'node:assert/strict';
import { test } from 'node:test';
import { marriage } from '../../../../../local/service/data/marriage.ts';
import { choice } from '../../form-kit/scope.ts';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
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
      ...{ wifeNationality: '97', wifePermanentState: 'ST34', wifePermanentVDDistrict: undefined },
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

test('what was told under another reason for applying alone is out of sight', async () => {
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
  const session = await applicationFor(service, { ...twoWives, ...byHusband, [list]: [annulled] });
  await fillIn(session, { [`${list}.0.polyandryMarriageApplyingSinglyReason`]: 'divorcee' });
  const asked = fieldsOf(session.steps).flatMap(({ path }) => path.split(`${list}.0.`)[1] ?? []);
  assert.deepEqual(asked, ['polyandryMarriageApplyingSinglyReason', 'polyandryForMarriageRegistrationDivorceDate']);
});

test('a couple that has moved to a town corrects its address; who corrects only the permanent one has two', async () => {
  const updation = marriageRegistrationUpdationFormConfig();
  const session = new FormSession(updation, placesApi, { ...marriage, husbandPermanentAddressSameAsPresent: true });
  await fillIn(session, { husbandArea: 'AR02', husbandMunicipalArea: 'UID03' });
  assert.equal(choice(session.values.husbandPermanentMunicipalArea), 'UID03');

  await fillIn(session, { husbandPermanentVDPinCode: '248002' });
  assert.equal(session.values.husbandPermanentVDPinCode, '248002');
  assert.equal(session.values.husbandPermanentAddressSameAsPresent, undefined);
  assert.deepEqual(session.issues(), []);
});
