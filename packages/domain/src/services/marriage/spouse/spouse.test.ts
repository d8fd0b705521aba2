import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../../contract/index.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { FormSession } from '../../../form-session/form-session.ts';
import { choice } from '../../../kit/scope.ts';
import { chosen, issuesIn } from '../../../testing/issues.ts';
import { serviceOf } from '../../../testing/service-of.ts';
import { marriageRegistrationFormConfig } from '../index.ts';
import { registration } from '../variant.ts';
import { husband } from './husband.ts';
import { wife } from './wife.ts';

const noServer = {} as ApiClient;

/** What is wrong with the answers about a spouse. */
const issuesOf = (party: string, answers: FormValues) =>
  issuesIn(marriageRegistrationFormConfig().validationSchema, answers).filter(
    (issue) => issue.startsWith(party) && !issue.startsWith(`${party}Photo`),
  );

test('the wife of one marriage must be described, whoever applies', () => {
  assert.deepEqual(issuesOf('wife', {}), []);
  assert.deepEqual(issuesOf('wife', chosen({ marriageHasMultipleSpouse: 'yes' })), []);
  const married = { ...chosen({ marriageHasMultipleSpouse: 'no' }), dateOfMarriage: '2025-02-01T00:00:00.000Z' };
  assert.deepEqual(issuesOf('wife', married), [
    'wifeName: Name of wife is required',
    'wifeBirthDate: Date of birth is required',
    'wifeAge: Age is required',
    'wifeGender: Gender is required',
    'wifeNationality: Nationality is required',
    'wifeReligion: Religion is required',
    'wifeGuardianType: Guardian type is required',
    'wifeMaritalRelationStatusAtMarriage: Wife previous relationship status is required',
    'wifeState: State is required',
    'wifeVDDistrict: District is required',
    'wifeTehsil: Tehsil is required',
    'wifeVDFullAddress: Full address is required',
  ]);
});

test('the husband must prove who he is only when he applies', () => {
  const cases: [FormValues, string[]][] = [
    [{}, ['husbandName: Name of husband is required', 'husbandGender: Gender is required']],
    [
      { husbandName: 'Ram', ...chosen({ husbandGender: 'female' }) },
      ['husbandGender: Husband gender cannot be female'],
    ],
    [
      chosen({ husbandGender: 'male', marriageApplicationSubmitted: 'jointly' }),
      [
        'husbandAadhaarConsentNotRegisterMarriage: Consent is required',
        'husbandAadhaarNumber: Aadhaar Number is required',
        'husbandName: Name of husband is required',
        'husbandAadhaarAddress: Full Address is required',
        'husbandAgeProofDocumentSelection: Age Proof is required',
      ],
    ],
  ];
  for (const [values, issues] of cases) assert.deepEqual(issuesOf('husband', values), issues);
});

test('an address in the home state goes on below the tehsil', () => {
  const urban = (prefix: string, body: string) =>
    chosen({ [`${prefix}State`]: 'ST34', [`${prefix}Area`]: 'AR02', [`${prefix}MunicipalArea`]: body });
  const cases: [FormValues, string[]][] = [
    [chosen({ husbandState: 'ST5' }), []],
    [
      urban('husband', 'UID03'),
      ['husbandPresentVdNagarNigam: Nagar nigam is required', 'husbandPresentVdWardNumber: Ward number is required'],
    ],
    [
      { ...chosen({ husbandNationality: '97', husbandCategory: 'sc' }), ...urban('husbandPermanent', 'UID03') },
      [
        'husbandPermanentVDDistrict: District is required',
        'husbandPermanentTehsil: Tehsil is required',
        'husbandPermanentVdNagarNigam: Nagar nigam is required',
        'husbandPermanentVDFullAddress: Full address is required',
      ],
    ],
  ];
  const wifeApplies = {
    ...chosen({ marriageApplicationSubmitted: 'singly', husbandGender: 'male' }),
    husbandName: 'Ram',
  };
  for (const [values, issues] of cases) {
    assert.deepEqual(issuesOf('husband', { ...wifeApplies, ...values }), issues);
  }
});

test('only a foreign husband tells where he comes from', () => {
  const origin = /husbandCountryOfOrigin|husbandUploadExtractOfPassport/;
  const demanded = (husbandNationality: string) =>
    issuesOf('husband', chosen({ marriageApplicationSubmitted: 'jointly', husbandNationality })).filter((issue) =>
      origin.test(issue),
    ).length;
  assert.deepEqual(['', '97', '5'].map(demanded), [0, 0, 2]);
});

test('legal guardians are asked for in the entry that lacks them', () => {
  const guardians = (list?: unknown[]) => ({
    ...chosen({ husbandGender: 'male', husbandGuardianType: 'legalGuardian' }),
    husbandName: 'Ram',
    husbandLegalGuardianDetails: list,
  });
  const complete = {
    husbandGuardianName: 'Ram',
    husbandGuardiansMobileNumber: '9876543210',
    husbandGuardiansVDFullAddress: 'Hill 1',
    husbandGuardiansHvnMarriageCertificateNo: '12/1985',
    ...chosen({ husbandGuardiansState: 'ST34', husbandGuardiansVDDistrict: 'D1', husbandGuardiansTehsil: 'T1' }),
  };
  const inTown = chosen({ husbandGuardiansArea: 'AR02', husbandGuardiansMunicipalArea: 'UID02' });
  const issues = (list?: unknown[]) => issuesOf('husband', guardians(list));
  assert.deepEqual(issues(), []);
  assert.deepEqual(issues([]), ['husbandLegalGuardianDetails: At least one entry is required']);
  assert.deepEqual(
    issues([
      { ...complete, ...chosen({ husbandGuardiansState: 'ST5' }) },
      { ...complete, ...inTown },
    ]),
    [
      'husbandLegalGuardianDetails.1.husbandGuardianVdNagarPalika: Nagar palika is required',
      'husbandLegalGuardianDetails.1.husbandGuardiansVdWardNumber: Ward number is required',
    ],
  );
});

test('an applicant proves how an earlier relationship ended', () => {
  const applicant = {
    ...chosen({ marriageApplicationSubmitted: 'jointly', husbandGender: 'male' }),
    ...chosen({ husbandAgeProofDocumentSelection: 'passport' }),
    husbandAgeProofOtherDocument: {},
    husbandAadhaarConsentNotRegisterMarriage: true,
    husbandAadhaarNumber: '1',
    husbandName: 'Ram',
    husbandAadhaarAddress: 'Hill 1',
  };
  const before = { dateOfMarriage: '2024-12-01T00:00:00.000Z' };
  const under = { dateOfMarriage: '2025-02-01T00:00:00.000Z' };
  const status = (value: string) => ({ ...before, ...chosen({ husbandMaritalStatusAtMarriage: value }) });
  const statusUnderCode = (value: string) => ({
    ...under,
    ...chosen({ husbandMaritalRelationStatusAtMarriage: value }),
  });
  const cases: [FormValues, string[]][] = [
    [{}, []],
    [before, ['husbandMaritalStatusAtMarriage: Previous relationship status is required']],
    [under, ['husbandMaritalRelationStatusAtMarriage: Previous relationship status is required']],
    [status('married'), ['husbandMaritalStatusAtMarriage: Please choose one of the options']],
    [{ ...status('married'), ...chosen({ husbandReligion: 'islam' }) }, []],
    // An answer from before the date moved.
    [
      { ...status('divorcee'), ...under },
      ['husbandMaritalRelationStatusAtMarriage: Previous relationship status is required'],
    ],
    [status('divorcee'), ['husbandDivorceDate: Date of Divorce is required']],
    [
      { ...status('divorcee'), husbandDivorceDate: '2025-02-01T00:00:00.000Z' },
      ['husbandDivorceSelection: Select proof of decree of divorce is required'],
    ],
    [status('annulled'), ['husbandMarriageNullityDate: Date of nullity of marriage is required']],
    [
      { ...status('widower'), ...chosen({ husbandWidowerModeSelection: '1' }) },
      ['husbandWidowDeceasedRegistrationNo: Death registration certificate number is required'],
    ],
    [statusUnderCode('terminatedLiveIn'), ['husbandTerminationNumber: Live-in certificate number is required']],
    [
      statusUnderCode('liveInPartnerDeceased'),
      [
        'husbandLiveInDeceasedSelectMode: Select the mode to provide deceased details is required',
        'husbandLiveInDeceasedLiveInRegistrationNumber: Registration Number of Live-in Relationship is required',
      ],
    ],
  ];
  for (const [values, issues] of cases) {
    assert.deepEqual(issuesOf('husband', { ...applicant, ...values }), issues);
  }
});

const spouses = serviceOf([...wife(registration()), ...husband(registration())]);

test('who applies is identified by Aadhaar and proves their age, the other is typed in', () => {
  const asked = 'wifeAadhaarNumber wifeNameOnMarriageCertificateSelection wifeAgeProofDocumentSelection'.split(' ');
  const documents = 'wifeCountryOfOrigin wifeUploadExtractOfPassport'.split(' ');
  const cases: [applicant: Record<string, string>, shown: string[], isNameOpen: boolean][] = [
    [{}, documents, true],
    [{ marriageApplicationSubmitted: 'jointly' }, [...asked, ...documents], false],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' }, [], true],
  ];
  for (const [applicant, shown, isNameOpen] of cases) {
    const form = new FormSession(spouses, noServer, {
      ...chosen({ ...applicant, wifeNationality: '5' }),
      wifeName: 'Asha',
    });
    assert.deepEqual(
      [...asked, ...documents].filter((id) => form.field(id)),
      shown,
    );
    assert.equal(form.field('wifeName')?.disabled, !isNameOpen);
  }
});

test('answers follow from others', async () => {
  const form = new FormSession(spouses, noServer, {
    ...chosen({ marriageApplicationSubmitted: 'jointly', husbandGuardianType: 'parents' }),
    wifeName: 'Asha',
    husbandMotherName: 'Sita',
    husbandLegalGuardianDetails: [{ husbandGuardianName: 'Ram' }],
  });
  await form.choose('wifeNameOnMarriageCertificateSelection', 'yes');
  form.change('wifeSurnameForMarriageCertificate', 'Rawat');
  assert.equal(form.values.wifeNameForMarriageCertificate, 'Asha Rawat');
  await form.choose('husbandGuardianType', 'legalGuardian');
  assert.deepEqual([form.values.husbandMotherName, form.values.husbandLegalGuardianDetails], [undefined, []]);
});

test('a ticked box takes over the present address, but never a State that the sub-registrar decides', () => {
  const home = chosen({ husbandState: 'ST34', husbandVDDistrict: 'D1' });
  const elsewhere = chosen({ husbandState: 'ST5', husbandVDDistrict: 'D5' });
  const bySubRegistrar = chosen({
    multipleSpouseJurisdictionPermanentAddress: 'husband',
    husbandPermanentState: 'ST34',
    husbandPermanentVDDistrict: 'D2',
  });
  const cases: [given: FormValues, isPossible: boolean, ticked: unknown[], unticked: unknown[]][] = [
    [elsewhere, true, ['ST5', 'D5'], [undefined, undefined]],
    [{ ...home, ...bySubRegistrar }, true, ['ST34', 'D1'], ['ST34', undefined]],
    [{ ...elsewhere, ...bySubRegistrar }, false, ['ST34', 'D2'], ['ST34', undefined]],
  ];
  for (const [given, isPossible, ticked, unticked] of cases) {
    const form = new FormSession(spouses, noServer, { ...chosen({ husbandNationality: '97' }), ...given });
    const permanent = () => [form.values.husbandPermanentState, form.values.husbandPermanentVDDistrict].map(choice);
    form.change('husbandPermanentAddressSameAsPresent', true);
    assert.deepEqual(permanent(), ticked);
    assert.equal(form.field('husbandPermanentVDFullAddress')?.disabled, isPossible);
    form.change('husbandPermanentAddressSameAsPresent', false);
    assert.deepEqual(permanent(), unticked);
  }
});
