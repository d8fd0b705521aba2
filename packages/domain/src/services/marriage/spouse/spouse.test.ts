/*
 * Tests what is asked of wife and husband through the whole marriage form. Some tests send answers
 * through the validation schema by way of `issuesOf`; others open a `FormSession`, change answers
 * and read the values and fields that result. Lists are compared with `deepEqual`, so the order of
 * messages counts as much as their wording. The form is built once and shared, while each session
 * is made anew from the answers of its case.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../../contract/index.ts';
import { choice } from '../../../form-kit/scope.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { FormSession } from '../../../form-session/form-session.ts';
import { chosen, issuesIn } from '../../../testing/issues.ts';
import { marriageRegistrationFormConfig } from '../index.ts';

const form = marriageRegistrationFormConfig();
/**
 * An empty object in the place of the client: calling a method on it throws, so the sessions here
 * must keep to steps that get by without the server.
 */
const noServer = {} as ApiClient;

/** What is wrong with the answers about a spouse; the husband is asked the same with one wife and with several. */
const issuesOf = (party: string, answers: FormValues) =>
  issuesIn(form.validationSchema, { ...chosen({ marriageHasMultipleSpouse: 'yes' }), ...answers }).filter(
    (issue) => issue.startsWith(party) && !issue.startsWith(`${party}Photo`),
  );

// `issuesOf` starts from several spouses, where nothing is demanded under `wife`; the `no` spread
// after it overrides that and brings twelve messages. Nobody is named as applicant, so consent and
// Aadhaar number aren't among them.
test('the wife of one marriage must be described, whoever applies', () => {
  assert.deepEqual(issuesOf('wife', {}), []);
  const married = { ...chosen({ marriageHasMultipleSpouse: 'no' }), dateOfMarriage: '2025-02-01T00:00:00.000Z' };
  assert.deepEqual(issuesOf('wife', married), [
    'wifeName: Name of wife is required',
    'wifeBirthDate: Date of birth is required',
    'wifeAge: Age is required',
    'wifeGender: Gender is required',
    'wifeGuardianType: Guardian type is required',
    'wifeNationality: Nationality is required',
    'wifeReligion: Religion is required',
    'wifeState: State is required',
    'wifeTehsil: Tehsil is required',
    'wifeVDDistrict: District is required',
    'wifeVDFullAddress: Full address is required',
    'wifeMaritalRelationStatusAtMarriage: Wife previous relationship status is required',
  ]);
});

test('the husband must prove who he is only when he applies', () => {
  // The last case gives no nationality, and an applicant without one counts as a foreigner, hence
  // the country of origin and the passport. Messages about the photo are filtered out by
  // `issuesOf`.
  const cases: [FormValues, string[]][] = [
    [{}, ['husbandGender: Gender is required']],
    [chosen({ husbandGender: 'female' }), ['husbandGender: Husband gender cannot be female']],
    [
      chosen({ husbandGender: 'male', marriageApplicationSubmitted: 'jointly' }),
      [
        'husbandAadhaarConsentNotRegisterMarriage: Consent is required',
        'husbandAadhaarNumber: Aadhaar Number is required',
        'husbandAadhaarAddress: Full Address is required',
        'husbandAgeProofDocumentSelection: Age Proof is required',
        'husbandCountryOfOrigin: Full address of country of origin is required',
        'husbandUploadExtractOfPassport: Extract of passport is required',
      ],
    ],
  ];
  for (const [values, issues] of cases) assert.deepEqual(issuesOf('husband', values), issues);
});

test('an address in the home state goes on below the tehsil', () => {
  const urban = (prefix: string, body: string) =>
    chosen({ [`${prefix}State`]: 'ST34', [`${prefix}Area`]: 'AR02', [`${prefix}MunicipalArea`]: body });
  // The State `ST5` asks for nothing further, while `ST34` with an urban area goes on to the
  // municipal body, where `UID03` leads to the Nagar Nigam. The present address also demands the
  // ward, the permanent one doesn't. District, Tehsil and full address are missed only in the
  // permanent address, because the husband isn't applying here and those of his present address
  // are then optional.
  const cases: [FormValues, string[]][] = [
    [chosen({ husbandState: 'ST5' }), []],
    [
      urban('husband', 'UID03'),
      ['husbandPresentVdWardNumber: Ward number is required', 'husbandPresentVdNagarNigam: Nagar nigam is required'],
    ],
    [
      { ...chosen({ husbandNationality: '97', husbandCategory: 'sc' }), ...urban('husbandPermanent', 'UID03') },
      [
        'husbandPermanentVDDistrict: District is required',
        'husbandPermanentTehsil: Tehsil is required',
        'husbandPermanentVDFullAddress: Full address is required',
        'husbandPermanentVdNagarNigam: Nagar nigam is required',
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

test('legal guardians are asked for in the entry that lacks them', () => {
  // The list stays `undefined` when none is passed, which differs from an empty one: the first
  // brings no message, the second demands at least one entry.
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
  // The first guardian's State is replaced by `ST5`, so nothing below the Tehsil is missed. The
  // second keeps `ST34` and adds a town, and its messages carry the index 1, counted from zero.
  assert.deepEqual(
    issues([
      { ...complete, ...chosen({ husbandGuardiansState: 'ST5' }) },
      { ...complete, ...inTown },
    ]),
    [
      'husbandLegalGuardianDetails.1.husbandGuardiansVdWardNumber: Ward number is required',
      'husbandLegalGuardianDetails.1.husbandGuardianVdNagarPalika: Nagar palika is required',
    ],
  );
});

test('an applicant proves how an earlier relationship ended', () => {
  // Holds what else an applying husband must give, so that only messages about his earlier
  // relationship are left; the empty case confirms it.
  const applicant = {
    ...chosen({ marriageApplicationSubmitted: 'jointly', husbandGender: 'male' }),
    ...chosen({ husbandAgeProofDocumentSelection: 'passport' }),
    husbandAgeProofOtherDocument: {},
    husbandAadhaarConsentNotRegisterMarriage: true,
    husbandAadhaarNumber: '1',
    husbandName: 'Ram',
    husbandAadhaarAddress: 'Hill 1',
    husbandCountryOfOrigin: 'Hill 1',
    husbandUploadExtractOfPassport: {},
  };
  const before = { dateOfMarriage: '2024-12-01T00:00:00.000Z' };
  const under = { dateOfMarriage: '2025-02-01T00:00:00.000Z' };
  const status = (value: string) => ({ ...before, ...chosen({ husbandMaritalStatusAtMarriage: value }) });
  const statusUnderCode = (value: string) => ({
    ...under,
    ...chosen({ husbandMaritalRelationStatusAtMarriage: value }),
  });
  // Without a date of marriage neither status question is demanded; 2024-12-01 brings the first
  // and 2025-02-01 the second. A divorced husband is asked for the date and the proof together, an
  // annulled one for the date first.
  const cases: [FormValues, string[]][] = [
    [{}, []],
    [before, ['husbandMaritalStatusAtMarriage: Previous relationship status is required']],
    [under, ['husbandMaritalRelationStatusAtMarriage: Previous relationship status is required']],
    [status('married'), []],
    [
      status('divorcee'),
      [
        'husbandDivorceDate: Date of Divorce is required',
        'husbandDivorceSelection: Select proof of decree of divorce is required',
      ],
    ],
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

test('who applies is identified by Aadhaar and proves their age, the other is typed in', () => {
  const asked = 'wifeAadhaarNumber wifeNameOnMarriageCertificateSelection wifeAgeProofDocumentSelection'.split(' ');
  const documents = 'wifeCountryOfOrigin wifeUploadExtractOfPassport'.split(' ');
  // With nobody named as applicant the foreign wife's documents are shown, yet her name is open
  // for typing. Applying jointly adds the Aadhaar number and proofs and locks the name; when the
  // husband applies alone, all five fields disappear and the name is open again.
  const cases: [applicant: Record<string, string>, shown: string[], isNameOpen: boolean][] = [
    [{}, documents, true],
    [{ marriageApplicationSubmitted: 'jointly' }, [...asked, ...documents], false],
    [{ marriageApplicationSubmitted: 'singly', whoIsApplyingForMarriageService: 'husband' }, [], true],
  ];
  for (const [applicant, shown, isNameOpen] of cases) {
    const session = new FormSession(form, noServer, {
      ...chosen({ marriageHasMultipleSpouse: 'no', ...applicant, wifeNationality: '5' }),
      wifeName: 'Asha',
    });
    assert.deepEqual(
      [...asked, ...documents].filter((id) => session.field(id)),
      shown,
    );
    assert.equal(session.field('wifeName')?.disabled, !isNameOpen);
  }
});

test('answers follow from others', async () => {
  const session = new FormSession(form, noServer, {
    ...chosen({
      marriageHasMultipleSpouse: 'no',
      marriageApplicationSubmitted: 'jointly',
      husbandGuardianType: 'parents',
    }),
    wifeName: 'Asha',
    husbandMotherName: 'Sita',
    husbandLegalGuardianDetails: [{ husbandGuardianName: 'Ram' }],
  });
  await session.choose('wifeNameOnMarriageCertificateSelection', 'yes');
  session.change('wifeSurnameForMarriageCertificate', 'Rawat');
  assert.equal(session.values.wifeNameForMarriageCertificate, 'Asha Rawat');
  // The mother's name becomes undefined but the list becomes `[]`, and an empty list is what makes
  // the form demand a guardian.
  await session.choose('husbandGuardianType', 'legalGuardian');
  assert.deepEqual([session.values.husbandMotherName, session.values.husbandLegalGuardianDetails], [undefined, []]);
});

test('a ticked box takes over the present address; unticked, it leaves a State that the sub-registrar decides', () => {
  const home = chosen({ husbandState: 'ST34', husbandVDDistrict: 'D1' });
  const elsewhere = chosen({ husbandState: 'ST5', husbandVDDistrict: 'D5' });
  const bySubRegistrar = chosen({
    multipleSpouseJurisdictionPermanentAddress: 'husband',
    husbandPermanentState: 'ST34',
    husbandPermanentVDDistrict: 'D2',
  });
  // In the second case ticking replaces the district `D2` by `D1`. Unticking then clears the
  // district but keeps `ST34`, since the sub-registrar goes by the husband's permanent address.
  const cases: [given: FormValues, ticked: unknown[], unticked: unknown[]][] = [
    [elsewhere, ['ST5', 'D5'], [undefined, undefined]],
    [{ ...home, ...bySubRegistrar }, ['ST34', 'D1'], ['ST34', undefined]],
  ];
  for (const [given, ticked, unticked] of cases) {
    let session = new FormSession(form, noServer, { ...chosen({ husbandNationality: '97' }), ...given });
    // Reads the variable `session` at each call, so it follows the new session assigned further
    // down.
    const permanent = () =>
      [session.values.husbandPermanentState, session.values.husbandPermanentVDDistrict].map(choice);
    session.change('husbandPermanentAddressSameAsPresent', true);
    assert.deepEqual(permanent(), ticked);
    assert.equal(session.field('husbandPermanentVDFullAddress')?.disabled, true);
    // Otherwise everything would be as it was.
    session = new FormSession(form, noServer, session.values);
    session.change('husbandPermanentAddressSameAsPresent', false);
    assert.deepEqual(permanent(), unticked);
  }
});
