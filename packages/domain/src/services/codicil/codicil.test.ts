/*
 * Checks what a codicil takes over from a registered will, which steps it then shows, and what it
 * drops when the will changes. The sample wills are first filled in through the real will form and
 * kept in `registered` under their names; the fake API hands them out with that name as the
 * registration number. Tests open a session through `codicilTo` and compare its values, answers or
 * issues. Some add their own entry to `registered` first, so that object is shared state and its
 * names must stay distinct.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { ids } from '../../form-kit/ids.ts';
import { choice } from '../../form-kit/scope.ts';
import { calculateAge } from '../../form-model/dates.ts';
import { valueAt } from '../../form-model/paths.ts';
import type { FormValues } from '../../form-model/types.ts';
import { FormSession } from '../../form-session/form-session.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { chosen } from '../../testing/issues.ts';
import { wills } from '../../testing/wills.ts';
import { willRegistrationFormConfig } from '../will/index.ts';
import { codicilRegistrationFormConfig } from './index.ts';

const form = codicilRegistrationFormConfig();

const registered: Record<string, FormValues> = {};
for (const [name, answers] of Object.entries(wills)) {
  // Awaited while the module loads, so every sample will is ready before the tests below are
  // declared.
  registered[name] = (await applicationFor(willRegistrationFormConfig(), answers)).values;
}
/**
 * Only the places and this one lookup are provided, hence the cast.
 */
const api = {
  ...placesApi,
  form: {
    // An unknown name still answers 200, with an undefined body, so a misspelt will in a test
    // shows up as missing values and not as a failed request.
    getFormDataByRegistrationNumber: async ({ params }: { params: { registrationNumber: string } }) => ({
      status: 200,
      body: registered[params.registrationNumber],
    }),
  },
} as unknown as ApiClient;

/**
 * The button stands after the number it looks up. Further answers are spread last, so they come
 * after the button and may also override the three given here.
 */
const codicilTo = (will: string, party: string, answers: FormValues = {}) =>
  applicationFor(
    form,
    {
      codocilDesigntatedPartyToRegister: party,
      codocilApplicationNumberOfPreviouslyRegisteredWill: will,
      actionButton: true,
      ...answers,
    },
    api,
  );

test('a registered will, and who changes it, decide what is asked; nothing in the will stops a codicil', async () => {
  // The steps are ids separated by single spaces. The last two cases have the same party but
  // another format: 'hand-written' leads to `uploadCodocil`, 'all-details' to `detailedCodocil`.
  const cases: [will: string, party: string, steps: string, answers?: FormValues][] = [
    [
      'filled in',
      'legatee',
      'testator-details executor-details details-of-legatees-for-filling-form immovable-estate movable-estate others-estate other-details',
    ],
    ['recorded', 'testator', 'testator-details recordTheVideo'],
    ['recorded', 'other', 'testator-details'],
    ['uploaded by the testator', 'testator', 'testator-details recordTheVideo'],
    ['uploaded by the executor', 'testator', 'designated-testator-details executor-details recordTheVideo'],
    [
      'uploaded by a legatee',
      'executor',
      'designated-testator-details details-of-legatees uploadCodocil',
      { formatToRegisterCodocil: 'hand-written' },
    ],
    [
      'uploaded by an authorised person',
      'executor',
      'designated-testator-details authorized-person-details-for-filling-form detailedCodocil',
      { formatToRegisterCodocil: 'all-details' },
    ],
  ];
  for (const [will, party, steps, answers] of cases) {
    const session = await codicilTo(will, party, answers);
    const shown = form.formConfig.steps.filter(({ hidden }) => !hidden?.(session.values)).map(({ id }) => id);
    // The first two and last two steps are the same in every case, so the table holds only those
    // between. The comparison covers their order too.
    assert.deepEqual(shown, [
      ...['previous-registration-details', 'details-of-decleration-for-codocil'],
      ...[...steps.split(' '), 'details-of-witness', 'documents'],
    ]);
    assert.deepEqual(session.issues(), [], will);
  }
});

test("another will's number takes away what the will before had brought, and nothing else", async () => {
  const session = await codicilTo('uploaded by a legatee', 'executor', {
    formatToRegisterCodocil: 'all-details',
    provideDetailedCodocil: 'The orchard goes to Tara.',
    codocilExecutorName: 'Ravi',
  });
  // Shows that the will did bring its district; otherwise its absence later would prove nothing.
  assert.deepEqual(session.values.jurisdictionDistrict, registered['uploaded by a legatee']!.jurisdictionDistrict);
  await fillIn(session, { codocilApplicationNumberOfPreviouslyRegisteredWill: 'recorded' });
  // Lists are left out, so this says nothing about arrays that remain.
  const answered = Object.keys(session.values).filter((id) => !Array.isArray(session.values[id]));
  // The new number is typed but its will isn't fetched, so what is left are the person's own
  // answers and the State of jurisdiction.
  assert.deepEqual(answered.sort(), [
    'codocilApplicationNumberOfPreviouslyRegisteredWill',
    'codocilDesigntatedPartyToRegister',
    'codocilExecutorName',
    'formatToRegisterCodocil',
    'jurisdictionState',
    'provideDetailedCodocil',
  ]);
});

test('a ticked box neither closes nor adds to the address that a will brings', async () => {
  // They were the same when the will was registered.
  assert.equal(registered['uploaded by the executor']!.executorSameAsPresentAddress, true);
  // The two addresses now differ, and only the present one has a landmark. If the ticked box still
  // copied, that landmark would turn up in the permanent address.
  registered['of an executor who moved'] = {
    ...registered['uploaded by the executor'],
    executorPresentAddressVdLandmark: 'By the lake',
    executorPermanentAddressVdFullAddress: '9 Mall Road',
  };
  const session = await codicilTo('of an executor who moved', 'testator');
  session.change('executorSameAsPresentAddress', true);
  await session.press('actionButton');
  const { value, disabled } = session.field('executorPermanentAddressVdFullAddress')!;
  assert.deepEqual([value, disabled], ['9 Mall Road', false]);
  assert.equal(session.values.executorPermanentAddressVdLandmark, undefined);
});

test("a will that is fetched again brings its address without the new one's landmark", async () => {
  const session = await codicilTo('recorded', 'testator', { testatorPresentAddressVdLandmark: 'By the mill' });
  await session.press('actionButton');
  // The will's address is back after the second press, while 'By the mill', typed in between, is
  // gone.
  assert.equal(session.values.testatorPresentAddressVdFullAddress, '5, Mall Road');
  assert.equal(session.values.testatorPresentAddressVdLandmark, undefined);
});

test("what means something else in a codicil isn't taken over of the will", async () => {
  const photo = { mimeType: 'image/png' };
  // This will has no State in its permanent address, and its photo is stored under the antiques
  // id, which the codicil must bring as `artWorkUploadPhoto`.
  registered['of a foreigner with an antique'] = {
    ...registered['filled in'],
    ...chosen({ testatorNationality: '5', whetherTestatorResidentOfVeldoria: 'yes' }),
    testatorPermanentAddressState: undefined,
    movableEstate: [{ valuableItems: [{ antiquesUploadPhoto: photo }] }],
  };
  const session = await codicilTo('of a foreigner with an antique', 'testator');
  // Also after an officer's question: the State didn't show, and wasn't sent.
  for (const answers of [session.values, session.answers]) {
    // Reopening from both the values and the answers covers a session with all it holds and one
    // with just what is sent. Changing the nationality to '97' must then set the State in either.
    const opened = new FormSession(form, api, answers);
    await fillIn(opened, { testatorNationality: '97' });
    assert.equal(choice(opened.values.testatorPermanentAddressState), 'ST34');
  }
  assert.deepEqual(valueAt(session.values, 'movableEstate.0.valuableItems.0.artWorkUploadPhoto'), photo);

  for (const [will, id] of [
    ['recorded', 'recordVideo'],
    ['uploaded by the testator', 'uploadWrittenWillDocument'],
  ] as const) {
    // Makes sure that the will has the recording or document, so that its absence from the codicil
    // means something.
    assert.ok(registered[will]![id]);
    assert.equal((await codicilTo(will, 'testator')).values[id], undefined);
  }
});

test("another executor or legatee doesn't stand beside the former one's address, nor a new place beside the old ward", async () => {
  // Each path is first looked for in the will and then has to be missing from the codicil's
  // answers.
  for (const [will, paths] of Object.entries({
    'filled in': ids`
      executorAadharAddress testatorPermanentAddressVdWard detailsOfLegatees.0.individualAadharAddress`,
    'uploaded by a legatee': ids`legateeAsAPartyTrustAadharAddress legateeAsAPartyTrustAadharBirthDate`,
  })) {
    const session = await codicilTo(will, 'testator');
    for (const path of paths) {
      assert.ok(valueAt(registered[will], path), path);
      assert.equal(valueAt(session.answers, path), undefined, path);
    }
  }
});

test('a codicil needs its will', async () => {
  const session = await applicationFor(form, { codocilDesigntatedPartyToRegister: 'testator' }, api);
  // With no number given, the button is the only issue; the steps that depend on the will add
  // none.
  assert.deepEqual(session.issues(), [{ path: 'actionButton', message: 'This is required' }]);
});

test('ages are those of the typed birth dates', async () => {
  const session = await codicilTo('filled in', 'testator', { codocilTestatorBirthDate: '1990-01-05T00:00:00.000Z' });
  session.change('executorBirthDate', '1990-01-05');
  session.change('detailsOfLegatees.0.individualBirthDate', '1990-01-05');
  const { codocilTestatorAge, executorAge, detailsOfLegatees } = session.values;
  const { individualAge } = (detailsOfLegatees as FormValues[])[0]!;
  // Anyone born in 1990 is past 30 for good, so the check doesn't depend on the day it runs.
  for (const age of [codocilTestatorAge, executorAge, individualAge]) assert.ok((age as number) > 30);
  session.change('executorBirthDate', undefined);
  // Clearing the birth date gives an age of 0, not an empty one.
  assert.equal(session.values.executorAge, 0);
});

test('those whom a will names have grown older since, but for a testator who may have died', async () => {
  const born = 'Jan 05 1990';
  registered['of long ago'] = {
    ...registered['filled in'],
    ...{ testatorBirthDate: born, testatorAge: 30, executorBirthDate: born, executorAge: 30 },
    detailsOfLegatees: [{ individualBirthDate: born, individualAge: 30 }, { individualAge: 30 }],
  };
  const today = calculateAge(born).year;
  // All are stored as 30. The testator's age is brought up to date only when the testator is the
  // party; for an executor it stays 30.
  for (const [party, ofTestator] of [
    ['testator', today],
    ['executor', 30],
  ] as const) {
    const { testatorAge, executorAge, detailsOfLegatees } = (await codicilTo('of long ago', party)).values;
    const ages = (detailsOfLegatees as FormValues[]).map(({ individualAge }) => individualAge);
    // The second legatee has no birth date to reckon from and keeps the stored 30.
    assert.deepEqual([testatorAge, executorAge, ...ages], [ofTestator, today, today, 30]);
  }
});

test('whoever corrects a mistyped number finds the will as they had changed it, and nothing of another one', async () => {
  const number = 'codocilApplicationNumberOfPreviouslyRegisteredWill';
  const session = await codicilTo('filled in', 'testator', { testatorMobileNumber: '9876500000' });
  const { answers } = session;
  session.change(number, 'uploaded by the executor');
  await session.press('actionButton');
  session.change(number, 'filled in');
  // The first number is typed again without pressing the button, yet the changed mobile number and
  // the rest of that will are back.
  assert.deepEqual(session.answers, answers);
});

test("the day on which a death was registered isn't left as the day of the death", async () => {
  const session = await codicilTo('uploaded by the executor', 'testator');
  const registeredOn = '2020-03-02T00:00:00.000Z';
  const byNumber = chosen({ designatedPartyOtherDeathProofSelection: 'number' });
  // The date is written straight into the values, as if the number had brought it; choosing the
  // certificate afterwards must clear it.
  session.values = { ...session.values, ...byNumber, designatedPartyOtherTestatorDateOfDeath: registeredOn };
  await session.choose('designatedPartyOtherDeathProofSelection', 'certificate');
  assert.equal(session.values.designatedPartyOtherTestatorDateOfDeath, undefined);
});

test('witnesses speak of who registers the codicil', async () => {
  const session = await codicilTo('recorded', 'executor', {
    codocilExecutorName: 'Ravi',
    nameOfWitnessTwoCodocil: 'Leela',
  });
  // The code is passed as ' 12 ' and must appear trimmed. The pattern is anchored at the start
  // only, so the rest of the statement isn't checked.
  assert.match(
    session.statement(session.field('witnessTwoCodocilSecondDeclaration')!, ' 12 '),
    /^\n\* My name is __Leela__\n\* My verification code is __12__\n\* I hereby declare that the Executor that is Ravi, is capable/,
  );
});
