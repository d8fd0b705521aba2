import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceConfigs } from '../catalogue.ts';
import type { ApiClient } from '../contract/index.ts';
import { withValue } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import { fillIn, placesApi } from '../testing/fill-in.ts';
import { liveIn, provisionalLiveIn } from '../testing/samples/live-in.ts';
import { marriage } from '../testing/samples/marriage.ts';
import { option, paper } from '../testing/samples/values.ts';
import { filledInWill } from '../testing/samples/wills.ts';
import { Asked } from './asked.ts';
import type { Known } from './known.ts';
import { Replay } from './replay.ts';

const asSent = <Sent>(answers: Sent): Sent => JSON.parse(JSON.stringify(answers));

const [ONE, OTHER] = ['1'.repeat(21), '2'.repeat(21)];

/** A server with these registers, and with these lists instead of the usual ones. */
const withRegisters = (registers: object, lists: object = {}) => {
  const choices = new Proxy(placesApi.choices, {
    get: (usual, route) => Reflect.get(route in lists ? lists : usual, route),
  });
  return { ...registers, choices } as unknown as ApiClient;
};

/** A server in which a registration number leads to this record. */
const leadingTo = (recordOf: (number: string) => object) =>
  withRegisters({
    form: {
      getFormDataByRegistrationNumber: async ({ params }: { params: { registrationNumber: string } }) => ({
        status: 200,
        body: recordOf(params.registrationNumber),
      }),
    },
  });

/** The second number leads to the record of somebody else: all that was typed there says so. */
const besideOthers = (record: object) => {
  const others = JSON.parse(JSON.stringify(record), (key, answer) =>
    typeof answer === 'string' && !/^(value|en|id|.*[Dd]ate.*)$/.test(key) ? `${answer} of others` : answer,
  );
  return leadingTo((number) => (number === ONE ? record : others));
};

async function fillInAgain(slug: string, sent: FormValues, { api = placesApi, ...known }: Partial<Known>) {
  const session = new Replay(serviceConfigs[slug]!, { ekycs: [], ...known, api: new Asked(api).api }, asSent(sent));
  const unknown = await session.fillIn();
  return { unknown: unknown.map(({ path }) => path), answers: asSent(session.answers) };
}

/** What the server makes of what somebody sends. */
async function stored(slug: string, sent: FormValues, known: Partial<Known>) {
  const { unknown, answers } = await fillInAgain(slug, sent, known);
  assert.deepEqual(unknown, []);
  return answers;
}

/** An application that was accepted, and the session in which its person answers an officer. */
async function reopened(
  slug: string,
  before: FormValues,
  { api, later = api, uploads }: { api: ApiClient; later?: ApiClient; uploads?: Known['uploads'] },
) {
  const first = new FormSession(serviceConfigs[slug]!, api);
  await fillIn(first, before);
  const accepted = await stored(slug, first.answers, { api, uploads });
  return { accepted, session: new FormSession(serviceConfigs[slug]!, later, accepted, { isAccepted: true }) };
}

const DIVORCE = 'application-for-registration-of-divorce';
const CODICIL = 'application-for-codocil-registration';
const PROVISIONAL = 'provisional-live-in-registration';

test('another registration number brings another record, and nothing of the former one stays', async () => {
  const cases: [slug: string, record: object, number: string, before: FormValues][] = [
    [DIVORCE, marriage, 'marriageRegistrationNumberForDivorce', { finalDateOfDecreePassed: '2025-03-02' }],
    ['application-termination-of-live-in-relationship', liveIn, 'liveinRegistrationNo', {}],
    [
      PROVISIONAL,
      provisionalLiveIn,
      'provisionalRegistrationNumber',
      { provisionalCertificateActionRequest: 'request-extention' },
    ],
    [
      CODICIL,
      filledInWill,
      'codocilApplicationNumberOfPreviouslyRegisteredWill',
      { codocilDesigntatedPartyToRegister: 'executor' },
    ],
  ];
  for (const [slug, record, number, before] of cases) {
    const api = besideOthers(record);
    const fetchesOthers = { ...before, [number]: OTHER, actionButton: 'press' };
    const { accepted, session } = await reopened(slug, fetchesOthers, { api });
    assert.match(JSON.stringify(accepted), /of others/);
    await fillIn(session, { [number]: ONE, actionButton: 'press' });
    const answer = await stored(slug, session.answers, { api, accepted });
    assert.deepEqual(answer, asSent(session.answers), slug);
    assert.doesNotMatch(JSON.stringify(answer), /of others/, slug);
  }
});

test('what people take back or leave out is not put back from what was accepted', async () => {
  const registered = { finalDateOfDecreePassed: '2012-03-02', isMarriageRegistered: 'yes' };
  const witness = { nameOfWitnessOneCodocil: 'Ravi', birthDateOfWitnessOneCodocil: '1960-02-03' };
  const willOfDeceased = {
    registrationType: option('uploading-a-signed-copy-of-handwritten', ''),
    whoIsRegisteringTheWill: option('executor', 'Executor'),
    designatedPartyOtherDeathProofSelection: option('registration-number', ''),
    designatedPartyOtherDeceasedName: 'Mohan',
  };
  const cases: [slug: string, record: object, before: FormValues, after: FormValues, gone: string][] = [
    [
      DIVORCE,
      marriage,
      { ...registered, marriageRegistrationNumberForDivorce: ONE, actionButton: 'press' },
      { isMarriageRegistered: 'no' },
      'husbandName',
    ],
    [
      CODICIL,
      filledInWill,
      { codocilDesigntatedPartyToRegister: 'testator', ...witness },
      { nameOfWitnessOneCodocil: 'Lata', birthDateOfWitnessOneCodocil: '' },
      'ageOfWitnessOneCodocil',
    ],
    [
      CODICIL,
      willOfDeceased,
      {
        codocilDesigntatedPartyToRegister: 'executor',
        codocilApplicationNumberOfPreviouslyRegisteredWill: ONE,
        actionButton: 'press',
        designatedPartyOtherDeathRegNumber: 'of a stranger',
        designatedPartyOtherActionButton: 'press',
      },
      { designatedPartyOtherDeathProofSelection: 'certificate' },
      'designatedPartyOtherDeceasedName',
    ],
  ];
  const deaths = { status: 200, body: { singlyWidowWidoweDeceasedName: 'Somebody else' } };
  for (const [slug, record, before, after, gone] of cases) {
    const api = { ...leadingTo(() => record), crs: { getDeathDetails: async () => deaths } } as unknown as ApiClient;
    const { accepted, session } = await reopened(slug, before, { api });
    assert(accepted[gone]);
    await fillIn(session, after);
    const answer = await stored(slug, session.answers, { api, accepted });
    assert.deepEqual(answer, asSent(session.answers), slug);
    assert.equal(answer[gone], undefined);
  }
});

test("whoever takes away an entry of a record keeps the others' documents, which nobody else could upload again", async () => {
  const othersEstate = ['field', 'mill', 'well'].map((id) => ({
    otherEstateSpecifyDetails: id,
    otherEstateDocuments: paper(id),
  }));
  const api = besideOthers({ ...filledInWill, othersEstate });
  const session = new FormSession(serviceConfigs[CODICIL]!, api);
  const number = 'codocilApplicationNumberOfPreviouslyRegisteredWill';
  await fillIn(session, { codocilDesigntatedPartyToRegister: 'executor', [number]: ONE, actionButton: 'press' });
  const accepted = asSent(session.answers);
  session.removeEntry('othersEstate', 0);
  session.change('othersEstate.0.otherEstateSpecifyDetails', 'old mill');
  for (const known of [{}, { accepted }]) {
    const answer = await stored(CODICIL, session.answers, { api, uploads: [], ...known });
    assert.deepEqual(answer, asSent(session.answers));
  }
});

interface Life {
  slug: string;
  before: FormValues;
  /** What the person does a month later. */
  change: (session: FormSession) => unknown;
  api: ApiClient;
  /** If lists or registers say something else by then. */
  later?: ApiClient;
}

const CHILDREN = 'divorceCoupleChildrenDetails';
const uploads = ['woman', 'man'].map(paper);
const street = { husbandVDFullAddress: '7 Fort Road', wifeVDFullAddress: '8 Fort Road' };
const childless = { ...liveIn, childrenDetailsOfPartners: undefined };
const bornOn = (day: string) => ({
  divorceCoupleChilAdoptOrBorn: 'born',
  divorceSelectModeForBornChildDetails: 'by-providing-all-details',
  divorceCoupleChildBirthDate: day,
});
const foundBy = (number: string) => ({
  divorceCoupleChilAdoptOrBorn: 'born',
  divorceSelectModeForBornChildDetails: 'by-providing-birth-certificate-number',
  divorceCoupleChildBornBirthCertificateNo: number,
  divorceCoupleChildBornBirthActionButton: 'press',
});
const certified = {
  ...provisionalLiveIn,
  womanAgeProofDocumentSelection: option('birth-certificate', ''),
  womanBirthAgeProofSelection: option('birth-certificate-number', ''),
  womanBirthCertificateRegistrationName: 'Leela Pant',
};
const births = (answer: object) => withRegisters({ crs: { getBirthDetails: async () => answer } });

const LIVES: Record<string, Life> = {
  'a corrected record is fetched again beside an own address': {
    slug: DIVORCE,
    before: {
      finalDateOfDecreePassed: '2025-03-02',
      marriageRegistrationNumberForDivorce: ONE,
      actionButton: 'press',
      ...street,
    },
    change: (session) => fillIn(session, { actionButton: 'press', ...street }),
    api: leadingTo(() => ({ ...marriage, husbandName: 'Rohan Rawta' })),
    later: leadingTo(() => marriage),
  },
  'only what no page shows was corrected': {
    slug: 'application-termination-of-live-in-relationship',
    before: { liveinRegistrationNo: ONE, actionButton: 'press' },
    change: (session) => session.press('actionButton'),
    api: leadingTo(() => childless),
    later: leadingTo(() => ({ ...childless, womanName: 'Leela Bisht' })),
  },
  "the record's papers are fetched again, but for one": {
    slug: PROVISIONAL,
    before: {
      provisionalCertificateActionRequest: 'request-extention',
      provisionalRegistrationNumber: ONE,
      actionButton: 'press',
      womanAgeProofDocument: uploads[0],
      manAgeProofDocument: uploads[1],
    },
    change: (session) => fillIn(session, { actionButton: 'press', manAgeProofDocument: uploads[1] }),
    api: leadingTo(() => provisionalLiveIn),
  },
  'an address is copied that only the fetched record has, and a gender in its own words': {
    slug: CODICIL,
    before: {
      codocilDesigntatedPartyToRegister: 'executor',
      codocilApplicationNumberOfPreviouslyRegisteredWill: ONE,
      actionButton: 'press',
      executorGender: 'other',
    },
    change: (session) => fillIn(session, { actionButton: 'press', executorSameAsPresentAddress: true }),
    api: leadingTo(() => ({
      ...filledInWill,
      anyExecutorForWill: undefined,
      registrationType: option('uploading-a-signed-copy-of-handwritten', ''),
      whoIsRegisteringTheWill: option('executor', 'Executor'),
      executorNationality: option('97', 'Indian'),
      executorGender: 'Female',
      executorPresentAddressVdFullAddress: '5 Hill Road',
      executorPermanentAddressVdFullAddress: '5 Hill Road',
    })),
  },
  'another office needs an address that a ticked box has hidden': {
    slug: 'application-for-intestate-succession',
    before: {
      typeOfDeclaration: 'resident-of-veldoria',
      declarantSelectSubRegistrar: 'sub-registrar-over-an-estate-in-vd',
      declarantState: 'ST05',
      declarantVdDistrict: '1',
      declarantSameAsPresentAddress: true,
    },
    change: (session) =>
      fillIn(session, {
        declarantSelectSubRegistrar: 'sub-registrar-over-permanent-address-in-vd',
        declarantPermanentVdDistrict: '1',
        declarantPermanentVdTehsil: '1',
      }),
    api: placesApi,
  },
  'a child is taken away, and another one added': {
    slug: DIVORCE,
    before: {
      finalDateOfDecreePassed: '2025-05-01',
      divorceCoupleHaveAnyChild: 'yes',
      [CHILDREN]: ['1', '2', '3'].map((digit) => foundBy(digit.repeat(20))),
    },
    change: (session) => {
      session.removeEntry(CHILDREN, 0);
      return fillIn(session, { [CHILDREN]: [{}, {}, { divorceCoupleChilAdoptOrBorn: 'born' }] });
    },
    api: births({ status: 200, body: { coupleChildBeforeChildName: 'Tara' } }),
    later: births({ status: 404 }),
  },
  "a birth date is put right, which tells all children's ages": {
    slug: DIVORCE,
    before: {
      finalDateOfDecreePassed: '2025-05-01',
      divorceCoupleHaveAnyChild: 'yes',
      [CHILDREN]: ['2015-05-01', '2017-05-01'].map(bornOn),
    },
    change: (session) => session.change(`${CHILDREN}.1.divorceCoupleChildBirthDate`, '2017-06-01'),
    api: placesApi,
  },
  'a number that led to nothing is known by now': {
    slug: DIVORCE,
    before: {
      finalDateOfDecreePassed: '2025-05-01',
      divorceCoupleHaveAnyChild: 'yes',
      [CHILDREN]: [foundBy('1'.repeat(20))],
    },
    change: () => undefined,
    api: births({ status: 404 }),
    later: births({ status: 200, body: { coupleChildBeforeChildName: 'Tara' } }),
  },
  'a birth certificate tells a name that the record was corrected to as well': {
    slug: PROVISIONAL,
    before: {
      provisionalCertificateActionRequest: 'request-extention',
      provisionalRegistrationNumber: ONE,
      actionButton: 'press',
    },
    change: (session) =>
      fillIn(session, {
        womanBirthCertificateRegistrationNumber: '2'.repeat(20),
        womanBirthCertificateRegistrationNumberActionButton: 'press',
      }),
    api: leadingTo(() => certified),
    later: {
      ...leadingTo(() => ({ ...certified, womanBirthCertificateRegistrationName: 'Leela Rawat', manName: 'Kabir' })),
      ...births({ status: 200, body: { coupleChildBeforeChildName: 'Leela Rawat' } }),
    },
  },
  'a place is chosen again by its new name': {
    slug: DIVORCE,
    before: {
      finalDateOfDecreePassed: '2009-05-01',
      isMarriageRegistered: 'no',
      applicationSubmittedJointlyOrSingly: 'jointly',
      husbandState: 'ST05',
    },
    change: (session) => session.choose('husbandState', 'ST05'),
    api: placesApi,
    later: withRegisters({}, { getStates: async () => ({ status: 200, body: [{ uid: 'ST05', nameEnglish: 'New' }] }) }),
  },
};

test('what people change for an officer is stored as the page shows it, whatever registers say by now', async ({
  mock,
}) => {
  mock.timers.enable({ apis: ['Date'] });
  for (const [what, { slug, before, change, api, later = api }] of Object.entries(LIVES)) {
    mock.timers.setTime(Date.parse('2026-01-20'));
    const { accepted, session } = await reopened(slug, before, { api, later, uploads });
    mock.timers.setTime(Date.parse('2026-02-20'));
    await change(session);
    const answer = await stored(slug, session.answers, { api: later, uploads, accepted });
    assert.deepEqual(answer, asSent(session.answers), what);
  }
});

test('what belongs to the former place or record is not stored beside the new one', async () => {
  const districts = ['east', 'west'];
  const getDistricts = async ({ query }: { query: { stateUid: string } }) => ({
    status: 200,
    body: districts.map((side) => ({ uid: `${query.stateUid} ${side}`, nameEnglish: side })),
  });
  const number = 'codocilApplicationNumberOfPreviouslyRegisteredWill';
  const othersEstate = ['field', 'mill'].map((id) => ({ otherEstateDocuments: paper(id) }));
  const cases: [slug: string, api: ApiClient, before: FormValues, after: FormValues, lies: FormValues][] = [
    [
      DIVORCE,
      withRegisters({}, { getDistricts }),
      {
        finalDateOfDecreePassed: '2009-05-01',
        isMarriageRegistered: 'no',
        applicationSubmittedJointlyOrSingly: 'jointly',
        husbandState: 'ST34',
        husbandVDDistrict: 'ST34 east',
      },
      { husbandState: 'ST05' },
      { husbandVDDistrict: option('ST34 west', 'west') },
    ],
    [
      CODICIL,
      leadingTo((number) => ({
        ...filledInWill,
        testatorUploadPan: paper(number),
        othersEstate: number === ONE ? undefined : othersEstate,
      })),
      { codocilDesigntatedPartyToRegister: 'executor', [number]: OTHER, actionButton: 'press' },
      { [number]: ONE, actionButton: 'press', doesTheTestatorHasAnyOthersEstate: 'yes', othersEstate: [{}] },
      { testatorUploadPan: paper(OTHER), 'othersEstate.0.otherEstateDocuments': paper('mill') },
    ],
    [
      DIVORCE,
      leadingTo((number) => ({ ...marriage, wifePhoto: number === ONE ? undefined : paper(OTHER) })),
      { finalDateOfDecreePassed: '2025-03-02', marriageRegistrationNumberForDivorce: OTHER, actionButton: 'press' },
      { marriageRegistrationNumberForDivorce: ONE, actionButton: 'press' },
      { wifePhoto: paper(OTHER) },
    ],
  ];
  for (const [slug, api, before, after, lies] of cases) {
    const { accepted, session } = await reopened(slug, before, { api, uploads: [] });
    await fillIn(session, after);
    const sent = Object.entries(lies).reduce((answers, [path, lie]) => withValue(answers, path, lie), session.answers);
    const { unknown } = await fillInAgain(slug, sent, { api, uploads: [], accepted });
    assert.deepEqual(unknown, Object.keys(lies), slug);
  }
});

test('of an Aadhaar number that was verified twice, the answers stand that were sent', async () => {
  const ekyc = { address: {}, advRef: '1', maskedAadhaar: 'XXXXXXXX1234' };
  const ekycs = ['Asha Rawat', 'Asha Bisht'].map((name) => ({ ...ekyc, name }));
  const session = new FormSession(serviceConfigs['application-for-complaints']!, placesApi);
  await session.choose('typeOfComplaint', 'individual');
  let accepted: FormValues | undefined;
  for (const each of [...ekycs, ...ekycs]) {
    session.verifyAadhaar('complainantAadhaarNumber', '1234', each);
    accepted = await stored('application-for-complaints', session.answers, { ekycs, accepted });
    assert.equal(accepted.complainantName, each.name);
  }
});
