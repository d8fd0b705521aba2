/*
 * Tests `check`, which decides what is stored of an application that a browser sent, and `Replay`,
 * whose `fillIn` works out the answers anew. Typically an honest application is made first, turned
 * into JSON as a request would carry it, perhaps changed by a lie, and then handed over. The
 * outcome must be the honest answers or a refusal with a status. One set of sample registers is
 * shared; tests that need other replies wrap it or replace single routers.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { serviceConfigs } from '../catalogue.ts';
import type { ApiClient } from '../contract/index.ts';
import { withValue } from '../form-model/paths.ts';
import type { FieldConfig, FormValues, Option, StoredFile } from '../form-model/types.ts';
import { fieldsIn, fieldsOf, type ShownField } from '../form-session/shown-form.ts';
import { applicationOf } from '../testing/browser.ts';
import { applicationFor } from '../testing/fill-in.ts';
import { register } from '../testing/people.ts';
import { pick } from '../testing/random.ts';
import { registersApi } from '../testing/registers.ts';
import { liveIn, provisionalLiveIn } from '../testing/samples/live-in.ts';
import { marriage } from '../testing/samples/marriage.ts';
import { check, type Known } from './index.ts';
import { Replay } from './replay.ts';
import { readAnswers } from './sent-answers.ts';

const api = registersApi(register);
/**
 * The round trip drops keys whose value is undefined and turns dates into texts, so that both
 * sides of a comparison have the same form.
 */
const asSent = <Sent>(answers: Sent): Sent => JSON.parse(JSON.stringify(answers));
const option = (en: string) => ({ value: en, label: { en } });
const FORGED = 'Forged';

test('what honest people send is stored as it was sent, also from drafts with hidden answers', async () => {
  for (const slug of Object.keys(serviceConfigs)) {
    for (let seed = 1; seed <= 8; seed++) {
      const { session } = await applicationOf(slug, seed);
      // Odd seeds send `answers` and even ones `values`; both must be stored as `answers`, so
      // whatever `values` holds beyond them has to be dropped.
      const sent = asSent(seed % 2 ? session.answers : session.values);
      const stored = await check(slug, sent, session.known);
      assert.deepEqual(asSent(stored), asSent(session.answers), `${slug}, ${seed}`);
    }
  }
});

test('a legatee without a name can be chosen', () => {
  const { formConfig } = serviceConfigs['application-for-will']!;
  // The label has no `en`, which the schema `option` in values.ts would refuse; `readAnswers` has
  // to pass the answer on unchanged and refuse nothing.
  const answers = { othersEstate: [{ otherEstateLegateeSelection: [{ label: {} }] }] };
  assert.deepEqual(readAnswers(fieldsIn(formConfig), answers), { answers, refused: [] });
});

/** The same registers, in which any number leads to this registered record. */
const holding = (record: object) =>
  ({
    ...api,
    crs: api.crs,
    form: { getFormDataByRegistrationNumber: async () => ({ status: 200, body: record }) },
  }) as unknown as ApiClient;

test('what people have copied or looked up over a registered record is not put back', async () => {
  const number = '1'.repeat(21);
  // Each case names the service, the registered record and the answers given on top of it. In the
  // first, the record of a marriage is fetched and the husband's State and address are then
  // answered anew.
  const changes: [slug: string, record: object, answers: FormValues][] = [
    [
      'application-for-registration-of-divorce',
      marriage,
      {
        finalDateOfDecreePassed: '2025-03-02',
        marriageRegistrationNumberForDivorce: number,
        actionButton: 'press',
        husbandState: 'ST05',
        husbandVDFullAddress: '7 Fort Road',
        husbandPermanentAddressSameAsPresent: true,
      },
    ],
    [
      'application-termination-of-live-in-relationship',
      liveIn,
      {
        liveinRegistrationNo: number,
        actionButton: 'press',
        childrenDetailsOfPartners: [{ partnerBeforeChildBornActionButton: 'press' }],
      },
    ],
    [
      'provisional-live-in-registration',
      {
        ...provisionalLiveIn,
        womanAgeProofDocumentSelection: option('birth-certificate'),
        womanBirthAgeProofSelection: option('birth-certificate-number'),
        womanBirthCertificateRegistrationNumber: 'B-1',
        womanBirthCertificateRegistrationName: 'Leela Pant',
      },
      {
        provisionalCertificateActionRequest: 'request-extention',
        provisionalRegistrationNumber: number,
        actionButton: 'press',
        womanBirthCertificateRegistrationNumber: number,
        womanBirthCertificateRegistrationNumberActionButton: 'press',
      },
    ],
  ];
  for (const [slug, record, answers] of changes) {
    const service = serviceConfigs[slug]!;
    const registers = holding(record);
    const sent = asSent((await applicationFor(service, answers, registers)).answers);
    // The replay gets the sent answers and the same registers, but not the session that produced
    // them. It must arrive at the later answers, not at those of the record.
    const session = new Replay(service, { api: registers, ekycs: [] }, sent);
    await session.fillIn();
    assert.deepEqual(asSent(session.answers), sent, slug);
  }
});

test('a registered place is not believed to lie in another State', async () => {
  const slug = 'application-for-registration-of-divorce';
  const registers = holding(marriage);
  const fetched = {
    finalDateOfDecreePassed: '2025-03-02',
    marriageRegistrationNumberForDivorce: '1'.repeat(21),
    actionButton: 'press',
  };
  const { answers } = await applicationFor(serviceConfigs[slug]!, fetched, registers);
  // The State is changed after the record has filled in the rest, so the district is left over
  // from another State. `Brought.find` wants a place and those around it in one holding, and the
  // refusal names the district, not the State.
  const sent = asSent({ ...answers, husbandState: option('ST05') });
  const message = "Husband's Present Address, District: Please choose again";
  await assert.rejects(check(slug, sent, { api: registers, ekycs: [] }), { status: 400, message });
});

test('a lie changes nothing that another answer locks or tells', async () => {
  // Each case has the honest answers, the path of one answer that others determine, and the lie
  // put there. In the second, the name in the distribution comes from the legatee chosen in the
  // same entry, "Hill School".
  const cases: [slug: string, answers: FormValues, path: string, lie: unknown][] = [
    [
      'application-for-registration-of-marriage',
      { marriageHasMultipleSpouse: 'yes' },
      'husbandReligion',
      option('jain'),
    ],
    [
      'application-for-will',
      {
        registrationType: 'filling-out-a-detailed-form',
        detailsOfLegatees: [{ typeOfLegatee: 'trust', trustName: 'Hill School' }],
        doesTheTestatorHasAnyOthersEstate: 'yes',
        othersEstate: [
          {
            otherEstateLegateeSelection: ['Hill School'],
            otherEstateDistributionForLegatee: [{ otherEstateDistribution: 100 }],
          },
        ],
      },
      'othersEstate.0.otherEstateDistributionForLegatee.0.otherEstateLegateeName',
      FORGED,
    ],
  ];
  for (const [slug, answers, path, lie] of cases) {
    const service = serviceConfigs[slug]!;
    const honest = asSent((await applicationFor(service, answers)).answers);
    const session = new Replay(service, { api, ekycs: [] }, withValue(honest, path, lie));
    await session.fillIn();
    assert.deepEqual(asSent(session.answers), honest, slug);
  }
});

test('whoever inherits has the name that their register tells, whatever a browser calls them', async () => {
  const service = serviceConfigs['application-for-will']!;
  const company = { companyName: 'Deodar' };
  // The company register replies with "Deodar" whatever number it is asked about.
  const registers = { ...api, choices: api.choices, mca: { getCINInfo: async () => ({ status: 200, body: company }) } };
  const answers = {
    registrationType: 'filling-out-a-detailed-form',
    detailsOfLegatees: [
      {
        typeOfLegatee: 'non-profit-making-company',
        companyRegistrationNumber: 'U1',
        companyRegistrationNumberActionButton: 'press',
      },
    ],
    doesTheTestatorHasAnyOthersEstate: 'yes',
    othersEstate: [{ otherEstateLegateeSelection: ['Deodar'] }],
  };
  const { answers: honest } = await applicationFor(service, answers, registers as never);
  // Only the label is changed. The value of the chosen legatee stays as it was, and the replay
  // must put the registered name back.
  const label = 'othersEstate.0.otherEstateLegateeSelection.0.label.en';
  const sent = withValue(asSent(honest), label, FORGED);
  const session = new Replay(service, { api: registers as never, ekycs: [] }, sent);
  await session.fillIn();
  assert.deepEqual(asSent(session.answers), asSent(honest));
});

test('answers that no browser could have left are refused', async () => {
  const clears = (id: string): Partial<FieldConfig> => ({ onChange: (form) => form.resetFields([id]) });
  const field = (id: string, more: Partial<FieldConfig>): FieldConfig => ({
    id,
    name: { en: id },
    type: 'string',
    ...more,
  });
  // Answering either field resets the other, so no order of typing leaves both filled. The replay
  // cannot reproduce both answers and must end in a refusal.
  const fields = [field('wife', clears('husband')), field('husband', clears('wife'))];
  const service = {
    validationSchema: z.looseObject({}),
    formConfig: {
      subforms: [{ id: 'only', name: { en: '' }, fields }],
      steps: [{ id: 'only', name: { en: '' }, subforms: ['only'] }],
    },
  };
  const session = new Replay(service, { api, ekycs: [] }, { wife: 'Asha', husband: 'Ravi' });
  await assert.rejects(session.fillIn(), { status: 400, message: /^Please open this application/ });
});

/** Another answer of the same kind, which nobody has told or offered. */
function forge({ config: { type }, value }: ShownField) {
  if (type === 'aadhaar-ekyc') return { maskedAadhaar: 'XXXXXXXX1234', advRef: FORGED };
  if ((value as StoredFile).mimeType) return { ...(value as StoredFile), id: FORGED };
  // A list gets one more entry, a plain text where the field holds texts and an option elsewhere;
  // what was chosen before stays.
  if (Array.isArray(value)) return [...value, type === 'string' ? FORGED : option(FORGED)];
  return (value as Option).value ? option(FORGED) : FORGED;
}

test('no lie is stored, and what is put right loses no other answer', async () => {
  // Each lie makes a wrong value from a shown field. "no answer" gives undefined, and the key
  // disappears when `asSent` makes JSON of it.
  const lies: Record<string, (field: ShownField) => unknown> = {
    'another answer': forge,
    'another label': ({ value }) => withValue(value, 'label.en', FORGED),
    'other digits': ({ value }) => ({ ...(value as object), maskedAadhaar: FORGED }),
    'no answer': () => undefined,
  };
  for (const slug of Object.keys(serviceConfigs)) {
    for (let seed = 2; seed <= 4; seed++) {
      const { session, random } = await applicationOf(slug, seed);
      const honest = asSent(session.answers);
      const mustStayHonest = async (sent: FormValues, lie: string) => {
        // A refusal must have the status 400; the assertion in `catch` then gives undefined, so
        // the comparison below is skipped. Any other failure breaks the test here.
        const stored = await check(slug, asSent(sent), session.known).catch(({ status }) => assert.equal(status, 400));
        if (stored) assert.deepEqual(asSent(stored), honest, `${slug}, ${seed}: ${lie}`);
      };
      // As a reviver of `JSON.parse` this sees each key at any depth, so labels inside entries of
      // lists are replaced as well.
      const relabel = (key: string, answer: unknown) => (key === 'label' ? { en: FORGED } : answer);
      await mustStayHonest(JSON.parse(JSON.stringify(honest), relabel), 'other labels everywhere');
      const fields = fieldsOf(session.steps);
      for (const { path, config, value, disabled } of fields) {
        if (config.type === 'object' && disabled)
          await mustStayHonest(withValue(honest, path, [...(value as FormValues[]), {}]), `another entry of ${path}`);
      }
      const all = serviceConfigs[slug]!.formConfig.subforms.flatMap((subform) => subform.fields);
      const hidden = all.filter(({ id, type }) => type === 'action' && !session.field(id));
      // `Brought.find` reads a list under a button, in accepted answers, as the ids of fields that
      // go with that button. A made-up list must therefore neither be stored nor change another
      // answer.
      const notes = Object.fromEntries(hidden.map(({ id }) => [id, all.map((each) => each.id)]));
      await mustStayHonest({ ...honest, ...notes }, 'notes of hidden buttons');
      // Nobody can tell whether what people type is true, but for a day that no calendar has.
      const told = fields.filter(
        ({ config: { type, options }, value, disabled }) =>
          value && type !== 'object' && (disabled || options || type === 'date' || typeof value === 'object'),
      );
      for (let count = 0; count < 12; count++) {
        const field = pick(random, told);
        const [name, lie] = pick(random, Object.entries(lies));
        const isChoice = typeof (field.value as Option).value === 'string';
        if (name === 'another label' && !isChoice) continue;
        if (name === 'other digits' && field.config.type !== 'aadhaar-ekyc') continue;
        // Leaving out an answer that is not locked is a person's own choice and no lie, so it
        // could rightly be stored that way.
        if (name === 'no answer' && !field.disabled) continue;
        await mustStayHonest(withValue(honest, field.path, lie(field)), `${name} at ${field.path}`);
      }
    }
  }
});

test('a refusal tells in words what is wrong, and not all of it', async () => {
  const divorce = 'application-for-registration-of-divorce';
  const { session } = await applicationOf(divorce, 1);
  // Resolves to "none" when the check passes, and otherwise to the status and message, so that
  // refusals can be compared as texts. `known` replaces single parts of what the session knows.
  const refusal = async (slug: string, answers: FormValues, known: Partial<Known> = {}) =>
    check(slug, asSent(answers), { ...session.known, ...known }).then(
      () => 'none',
      ({ status, message }) => `${status} ${message}`,
    );
  const nothingKnown = new Proxy(api, {
    get: (all, router: keyof ApiClient) =>
      router === 'form' ? { getFormDataByRegistrationNumber: async () => ({ status: 404 }) } : all[router],
  });
  const number = 'Marriage Registration/Acknowledgement Number (issued under H…';
  assert.deepEqual(
    [
      await refusal(divorce, session.answers, { api: nothingKnown }),
      await refusal(divorce, session.answers, { ekycs: [] }),
    ],
    [
      `400 ${number}: Failed to fetch registration`,
      '400 Aadhaar Number of Husband: Please verify this Aadhaar number again',
    ],
  );
  // An empty application lacks so much that the message names only some of it and closes with a
  // count of the rest.
  assert.match(
    await refusal('application-for-codocil-registration', {}),
    /^400 Who is .*: This is required; .*; Details of witnesses, Name: This is required; .*; \d+ more$/,
  );
});

test('while lists and registers are down, only those are refused who need them, and not for good', async () => {
  const slug = 'application-for-registration-of-divorce';
  const { session } = await applicationOf(slug, 1);
  const accepted = asSent(session.answers);
  // A reply of 502 and a broken connection both mean that the register is down, so the refusal is
  // a 503, which is not for good. A 404 is a real answer, namely that nothing is there, and leads
  // to a 400.
  const states: [answer: () => Promise<object>, status: number][] = [
    [async () => ({ status: 502 }), 503],
    [() => Promise.reject(new Error('fetch failed')), 503],
    [async () => ({ status: 404 }), 400],
  ];
  for (const [answer, status] of states) {
    // The two proxies give the same reply for any route of any router, so lists of choices fail
    // along with the registers.
    const down = new Proxy(api, { get: () => new Proxy({}, { get: () => answer }) });
    const known = { ...session.known, api: down };
    await assert.rejects(check(slug, accepted, known), { status });
    // The same answers must pass in this state if `known` holds them as accepted before: unchanged
    // answers do not depend on a register that is down.
    assert.deepEqual(asSent(await check(slug, accepted, { ...known, accepted })), accepted);
  }
});

test('registers are asked for no more records than an application can need', async () => {
  let asked = 0;
  const births = {
    getBirthDetails: async () => {
      asked++;
      return { status: 200, body: {} };
    },
  };
  const registers = new Proxy(api, {
    get: (all, router: keyof ApiClient) => (router === 'crs' ? births : all[router]),
  });
  // The numbers run from B-0 to B-359 and are all different, because a repeated question could be
  // answered without asking the register again and would not count.
  const children = Array.from({ length: 360 }, (_, index) => ({
    divorceCoupleChilAdoptOrBorn: option('born'),
    divorceSelectModeForBornChildDetails: option('by-providing-birth-certificate-number'),
    divorceCoupleChildBornBirthCertificateNo: `B-${index}`,
  }));
  const sent = {
    finalDateOfDecreePassed: '2025-05-01',
    divorceCoupleHaveAnyChild: option('yes'),
    divorceCoupleChildrenDetails: children,
  };
  const message = 'This is more than an application can hold';
  const slug = 'application-for-registration-of-divorce';
  await assert.rejects(check(slug, sent, { api: registers, ekycs: [] }), { status: 400, message });
  // `Asked` throws from the 201st record on, before the register is called, so exactly 200 calls
  // get through.
  assert.equal(asked, 200);
});

const nested = (depth: number): object => {
  // A depth of 2 gives `{ a: { a: {} } }`. The loop builds it from the inside, so making 15,000
  // levels needs no recursion.
  let levels = {};
  for (let level = 0; level < depth; level++) levels = { a: levels };
  return levels;
};

test('whatever a request of 100 kB holds, it is refused soon', async () => {
  const numbered = { polyandryWifeAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1234', advRef: '1' } };
  const bonds = { movablePropertyCategory: option('bonds'), bonds: Array(300).fill({}) };
  const witness = { aadhaarNumberOfWitnessOne: { maskedAadhaar: 'XXXXXXXX1234', advRef: '1' } };
  const child = {
    divorceCoupleChilAdoptOrBorn: option('born'),
    divorceSelectModeForBornChildDetails: option('by-providing-all-details'),
    divorceCoupleChildBirthDate: '2015-05-01',
  };
  const divorce = {
    finalDateOfDecreePassed: '2009-05-01',
    isMarriageRegistered: option('yes'),
    divorceCoupleHaveAnyChild: option('yes'),
  };
  // `toString` and `valueOf` are texts here and no functions, so turning the object into a text
  // throws a TypeError.
  const oddFile = { toString: 'x', valueOf: 'x' };
  const oddNumber = { maskedAadhaar: '', advRef: '1', value: nested(12_000) };
  // The requests press on different limits: long lists, lists in lists such as 100 estates with
  // 300 bonds each, which make 30,000 entries, deep nesting, an object that claims a length of
  // 1e9, and "constructor", a name that plain objects inherit.
  const requests: [slug: string, answers: object][] = [
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(500).fill(numbered) }],
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(33_000).fill({}) }],
    ['application-for-codocil-registration', { movableEstate: Array(100).fill(bonds), actionButton: { a: 1 } }],
    ['application-for-codocil-registration', { unknown: nested(15_000) }],
    ['application-for-will', { detailsof1stWitness1: [nested(15_000)], detailsOfLegatees: { length: 1e9 } }],
    ['application-for-will', { detailsof1stWitness1: Array(500).fill(witness) }],
    ['application-for-will', { detailsOfLegatees: [{ typeOfLegatee: { value: { toString: 1 } } }] }],
    ['application-for-intestate-succession', { declarantSelectSubRegistrar: option('constructor') }],
    [
      'application-for-live-in-relationship',
      { registrationType: option('within-vd'), partnerResidentOfWithinVeldoria: option('constructor') },
    ],
    ['application-for-registration-of-divorce', { ...divorce, divorceCoupleChildrenDetails: Array(350).fill(child) }],
    [
      'application-for-registration-of-divorce',
      { ...divorce, divorceCoupleChildrenDetails: [{ ...child, divorceCoupleChildUploadBirthCertificate: oddFile }] },
    ],
    [
      'application-for-registration-of-marriage',
      {
        marriageHasMultipleSpouse: option('yes'),
        specifyMultipleSpouseNumber: option('4'),
        multipleSpouseJurisdictionSelection: option('present-address-within-veldoria'),
        multipleSpouseJurisdictionPresentAddress: option('wife4'),
      },
    ],
    ['application-for-complaints', { typeOfComplaint: option('individual'), complainantName: oddNumber }],
  ];
  const known = { api, ekycs: [{ name: 'Asha', address: {}, advRef: '1', maskedAadhaar: 'XXXXXXXX1234' }] };
  for (const [slug, answers] of requests) {
    // The processor's own time, because others may keep it busy: half a second here, and more on a slow machine.
    const begun = process.cpuUsage();
    // A stack overflow or a TypeError that escaped would not have the status 400, so this also
    // shows that the requests end in a proper refusal.
    await assert.rejects(check(slug, answers as FormValues, known), { status: 400 });
    // `cpuUsage` counts in microseconds, so the limit is 5 seconds of user time for each request.
    assert(process.cpuUsage(begun).user < 5_000_000, slug);
  }
});
