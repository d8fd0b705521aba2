/*
 * Runs the termination form and the provisional form against registered statements that a small
 * fake API returns by number. Most tests follow one path: `applicationFor` fills in a number and
 * the action button, the statement is fetched, and the session's issues, values or fields are
 * compared with the record. The samples `liveIn` and `provisionalLiveIn` are the records,
 * sometimes with a few answers replaced. The answers for each submitter are shared constants,
 * spread into new objects for each session.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { ids } from '../../form-kit/ids.ts';
import { calculateAge } from '../../form-model/dates.ts';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen, issuesIn } from '../../testing/issues.ts';
import { liveIn, provisionalLiveIn } from '../../testing/samples/live-in.ts';
import { provisionalLiveInFormConfig } from './provisional/index.ts';
import { liveInRelationshipFormConfig } from './statement/index.ts';
import { liveInTerminationFormConfig } from './termination/index.ts';

const termination = liveInTerminationFormConfig();

// The later tests expect a form without issues on top of these records, so the records themselves
// must pass first. The provisional one is held to the same schema as the full one.
test('the registered statements here are complete', () => {
  for (const record of [liveIn, provisionalLiveIn]) {
    assert.deepEqual(issuesIn(liveInRelationshipFormConfig().validationSchema, record), []);
  }
});

/** Knows the registered statements of these numbers. */
const apiWith = (records: Record<string, FormValues>) =>
  ({
    choices: placesApi.choices,
    form: {
      // A number that isn't in `records` is still answered with status 200, but with an undefined
      // body. Only the choices and this one call exist here; the cast lets the object pass for a
      // whole client.
      getFormDataByRegistrationNumber: async ({ params }: { params: { registrationNumber: string } }) => ({
        status: 200,
        body: records[params.registrationNumber],
      }),
    },
  }) as unknown as ApiClient;

/**
 * The number and the button belong together: with the number alone no statement is fetched. 'LR-1'
 * has to be a key of the records given to `apiWith`.
 */
const fetched = { liveinRegistrationNo: 'LR-1', actionButton: true };
const womanToday = { womanTerminatioAadhaarConsent: true, womanTerminationAadhaarNumber: {} };
/**
 * The man's answer carries a gender because his form asks for `manAadhaarGender`; the woman's list
 * of asked fields further down has no such id.
 */
const manToday = { manTerminationAadhaarConsent: true, manTerminationAdhaarNumber: { gender: 'M' } };
const end = {
  terminationDate: '2026-12-01',
  timeOfTermination: '10:30',
  placeOfTermination: 'Devantal',
  notRegisteredChildDetails: 'no',
};
/**
 * Puts a zero before the number: `declared(5, 6)` gives `declaration05` and `declaration06`, both
 * true. This fits numbers of one digit only, as 10 would become `declaration010`.
 */
const declared = (...numbers: number[]) => Object.fromEntries(numbers.map((number) => [`declaration0${number}`, true]));

/**
 * Someone who ends the relationship alone agrees to declarations 5 to 9, both together to 1 to 4.
 * The keys are the answers to `terminationStatement` and also end the names of the tests.
 */
const bySubmitter: Record<string, FormValues> = {
  woman: { ...womanToday, ...end, ...declared(5, 6, 7, 8, 9) },
  man: { ...manToday, ...end, ...declared(5, 6, 7, 8, 9) },
  both: { ...womanToday, ...manToday, ...end, ...declared(1, 2, 3, 4) },
};

for (const [terminationStatement, answers] of Object.entries(bySubmitter)) {
  test(`a registered relationship is ended by ${terminationStatement}`, async () => {
    // Each way of ending is tried on a full and on a provisional registration, so the three tests
    // make six sessions in all.
    for (const record of [liveIn, provisionalLiveIn]) {
      // The submitter comes first and the fetched statement second, then what only the submitter
      // can tell.
      const session = await applicationFor(
        termination,
        { terminationStatement, ...fetched, ...answers },
        apiWith({ 'LR-1': record }),
      );
      assert.deepEqual(session.issues(), []);
      // Who they are by the registration tells the officer whose relationship it is.
      const { womanName, manName, womanMotherName } = session.answers;
      assert.deepEqual(
        [womanName, manName, womanMotherName],
        [record.womanName, record.manName, record.womanMotherName],
      );
    }
  });
}

// The number is typed in, but `actionButton` is left out and no API with records is given. The
// missing statement shows as an issue at `liveInStatus`; `some` allows for other issues beside it.
test('nothing is ended without the registered statement', async () => {
  const session = await applicationFor(termination, {
    terminationStatement: 'woman',
    liveinRegistrationNo: 'LR-1',
    ...bySubmitter.woman,
  });
  assert.ok(session.issues().some(({ path }) => path === 'liveInStatus'));
});

// Everything but the identification is filled in, so what remains are the identity fields alone.
// The comparison is exact, in number and in order: for 'both' the woman's three come before the
// man's six.
test('who ends a relationship is identified first', async () => {
  const woman = ids`womanTerminatioAadhaarConsent womanTerminationAadhaarNumber womanAadhaarTerminationAge`;
  const man = ids`
    manTerminationAadhaarConsent manTerminationAdhaarNumber manAadhaarName manAadhaarBirthDate manAadhaarTerminationAge
    manAadhaarGender`;
  const alone = declared(5, 6, 7, 8, 9);
  for (const [terminationStatement, asked, declarations] of [
    ['woman', woman, alone],
    ['man', man, alone],
    ['both', [...woman, ...man], declared(1, 2, 3, 4)],
  ] as const) {
    const session = await applicationFor(
      termination,
      { terminationStatement, ...fetched, ...end, ...declarations },
      apiWith({ 'LR-1': liveIn }),
    );
    assert.deepEqual(
      session.issues().map(({ path }) => path),
      asked,
    );
  }
});

// The birth date is reckoned from the current year, so the test doesn't go stale: run in 2026, it
// takes 1 January 2022. The registered age of '1 year 0 months' is then too low on any day.
test('registered children have grown older since', async () => {
  const born = new Date(new Date().getFullYear() - 4, 0, 1).toISOString();
  const child = { partnerBornAllDetailsDateOfBirth: born, partnerBornAllDetailsChildAge: '1 year 0 months' };
  const record = { ...liveIn, childrenDetailsOfPartners: [child] };
  const { values } = await applicationFor(termination, fetched, apiWith({ 'LR-1': record }));
  // The expected age comes from the same string as the record's. A shift of the day by
  // `toISOString`, which turns local midnight into UTC, therefore can't set the two apart.
  const age = calculateAge(born).month();
  assert.deepEqual(valueAt(values, 'childrenDetailsOfPartners.0.partnerBornAllDetailsChildAge'), age);
});

test('another registration leaves nothing of the one before', async () => {
  // Takes the mother's name out, so `other` is a registration without one. A name left over from
  // the first statement would show up in its place.
  const { womanMotherName, ...other } = { ...liveIn, womanName: 'Asha Rawat' };
  const session = await applicationFor(
    termination,
    { terminationStatement: 'man', ...fetched },
    apiWith({ 'LR-1': liveIn, 'LR-2': other }),
  );
  // A function rather than a value, because the session is read again after each step.
  const told = () => [session.values.womanName, session.values.womanMotherName];
  assert.deepEqual(told(), [liveIn.womanName, womanMotherName]);
  await fillIn(session, { liveinRegistrationNo: 'LR-2' });
  // A new number empties the fetched values at once, before the button is used again. Otherwise
  // the form would show the first couple under the second number.
  assert.deepEqual(told(), [undefined, undefined]);
  await fillIn(session, { actionButton: true });
  assert.deepEqual(told(), ['Asha Rawat', undefined]);
});

test('the names of registered guardians are locked, whether or not a portal closes their list for them', async () => {
  const record = {
    ...liveIn,
    ...chosen({ womanGuardianTypeAbove21: 'legal-guardian', manGuardianTypeBelow21: 'legal-guardian' }),
    guardianDetailsWomanAbove21: [{ womanGuardianName: 'Hari' }],
    guardianDetailsManBelow21: [{ manGuardianAadhaarName: 'Hari' }],
  };
  // Each submitter is paired with a guardian of the other partner, whose details come from the
  // registration and not from the submitter.
  for (const [terminationStatement, path] of [
    ['man', 'guardianDetailsWomanAbove21.0.womanGuardianName'],
    ['woman', 'guardianDetailsManBelow21.0.manGuardianAadhaarName'],
  ] as const) {
    const session = await applicationFor(
      termination,
      { terminationStatement, ...fetched },
      apiWith({ 'LR-1': record }),
    );
    const { config, entry } = session.field(path)!;
    const { disabled } = config;
    // `disabled` can be a plain value or a condition. A condition gets the entry as well, since
    // these fields stand inside a list. The path is the message, so that a failure tells which of
    // the two names was open.
    assert.equal(typeof disabled === 'function' ? disabled(session.values, entry) : disabled, true, path);
  }
});

test('only who has come of age since the registration can name the family anew', async () => {
  // LR-2 differs from LR-1 in the man's birth date alone, so that date decides what opens. Born on
  // 1 January 2000, he has been above 21 since 2022.
  const session = await applicationFor(
    termination,
    { terminationStatement: 'woman', ...fetched },
    apiWith({ 'LR-1': liveIn, 'LR-2': { ...liveIn, manBirthDate: 'Jan 01 2000' } }),
  );
  // How old they were then, the record alone tells: no field here bears it.
  const isOpen = (id: string) => {
    // A field that isn't on the form has no config and counts as closed, and so does one with a
    // plain `disabled: true`. Only a condition that turns out false makes a field open.
    const { disabled } = session.field(id)?.config ?? {};
    return typeof disabled === 'function' && !disabled(session.values);
  };
  const open = () => ['womanGuardianTypeAbove21', 'manGuardianTypeAbove21'].filter(isOpen);
  assert.deepEqual(open(), []);
  // The changed number drops the first statement, so the button has to be answered again in the
  // same step.
  await fillIn(session, { liveinRegistrationNo: 'LR-2', actionButton: true });
  assert.deepEqual(open(), ['manGuardianTypeAbove21']);
});

test('the registered family of a woman who has come of age since is still told', async () => {
  // Moves the parents' names from the ids for a woman above 21 to those for one below 21, and sets
  // her registered age to 20. Her birth date stays, so her age today is still reckoned from it.
  const { womanGuardianTypeAbove21, womanMotherName, womanFatherName, ...others } = liveIn;
  const family = { womanMotherAadhaarName: womanMotherName, womanFatherAadhaarName: womanFatherName };
  const record = { ...others, ...chosen({ womanGuardianTypeBelow21: 'parents' }), ...family, womanAge: 20 };
  const session = await applicationFor(
    termination,
    { terminationStatement: 'man', ...fetched },
    apiWith({ 'LR-1': record }),
  );
  // Each name is looked for twice: in the field that shows it and in the answers that the session
  // gives out. A field that kept its value but was left out of the answers would fail here.
  for (const [id, name] of Object.entries(family)) {
    assert.deepEqual([session.field(id)?.value, session.answers[id]], [name, name]);
  }
});

const provisional = provisionalLiveInFormConfig();
const paper = { mimeType: 'application/pdf' };

/**
 * Each key ends the name of a test; its value pairs the registered record with the answers given
 * on top of it. The second record has its `registrationType` replaced, which goes with the outside
 * fields in its answers.
 */
const requests: Record<string, [record: FormValues, answers: FormValues]> = {
  'becomes a full one with a household in the state': [
    provisionalLiveIn,
    {
      provisionalCertificateActionRequest: 'update-provisional-certificate',
      provisionalWithinVDDistrict: '1',
      provisionalVDTehsil: '1',
      provisionalVDArea: 'AR03',
      provisionalCantonmentBoard: '1',
      provisionalVDFullAddress: '7 Mall Road',
      provisionalVDSelectPoliceStationOrPatwariChowki: 'police-station',
      provisionalVDPoliceStation: '1',
      provisionalWithinVDHouseholdOwnershipStatus: 'owned',
      provisionalWithinVDOwnedPropertyOwnedStatus: 'by-woman',
      provisionalWithinVDOwnedSelectDocumentProof: 'bill-of-rwa',
      provisionalWithinVDOwnedUploadSelectedDocumentProof: paper,
    },
  ],
  'becomes a full one with a household in another State': [
    { ...provisionalLiveIn, registrationType: { value: 'outside-vd', label: { en: 'Outside' } } },
    {
      provisionalCertificateActionRequest: 'update-provisional-certificate',
      provisionalOutsideVDState: 'ST05',
      provisionalOutsideDistrict: '1',
      provisionalOutsideTehsil: '1',
      provisionalOutsideCityTown: 'Surajgarh',
      provisionalOutsideFullAddress: '9 Fort Road',
      provisionalOutsideSelectPoliceStationOrPatwariChowki: 'patwari-chowki',
      provisionalOutsidePatwariChowki: 'Surajgarh',
      provisionalOutsideVDHouseholdOwnershipStatus: 'rented',
      provisionalOutsideVDTenantOwnerName: 'Prakash',
      provisionalOutsideVDTenantOwnerMobileNumber: '9876543210',
      provisionalOutsideVDTenantPartnerToRentAgreement: 'both',
      provisionalOutsideVDUploadRentAgreement: paper,
      provisionalOutsideVDOwnedSelectDocumentProof: 'bill-of-rwa',
      provisionalOutsideVDOwnedUploadSelectedDocumentProof: paper,
    },
  ],
  'is extended': [provisionalLiveIn, { provisionalCertificateActionRequest: 'request-extention' }],
};

// The kind of request is taken out of the answers so that it can come before the number and the
// button, with the household after them. For an extension `household` is empty and adds nothing.
for (const [what, [record, { provisionalCertificateActionRequest, ...household }]] of Object.entries(requests)) {
  test(`a provisional registration ${what}`, async () => {
    const session = await applicationFor(
      provisional,
      {
        provisionalCertificateActionRequest,
        provisionalRegistrationNumber: 'LR-1',
        actionButton: true,
        ...household,
        firstDeclarationCheckbox: true,
      },
      apiWith({ 'LR-1': record }),
    );
    assert.deepEqual(session.issues(), []);
  });
}
