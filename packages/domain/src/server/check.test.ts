import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import type { ApiClient } from '../contract/index.ts';
import { withValue } from '../form-model/paths.ts';
import type { AadhaarEkycResult, FormValues, Option, StoredFile } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import { fieldsOf, type ShownField } from '../form-session/shown-form.ts';
import { correctionsOf, register } from '../testing/people.ts';
import { Person } from '../testing/person.ts';
import { pick, repeatableRandom } from '../testing/random.ts';
import { registersApi } from '../testing/registers.ts';
import { marriage } from '../testing/samples/marriage.ts';
import { check, correct, type Ekyc, type Known } from './index.ts';

const api = registersApi(register);
const asSent = <Sent>(answers: Sent): Sent => JSON.parse(JSON.stringify(answers));
const option = (en: string) => ({ value: en, label: { en } });

/** A browser whose server keeps what the e-KYC and the uploads have told. */
class Browser extends FormSession {
  readonly known: Known & { ekycs: Ekyc[]; uploads: StoredFile[] } = { api, ekycs: [], uploads: [] };

  override verifyAadhaar(path: string, _number: string, answer: AadhaarEkycResult) {
    const { ekycs } = this.known;
    const number = String(1000 + ekycs.length);
    const ekyc = { ...answer, advRef: `adv-${number}`, maskedAadhaar: `XXXXXXXX${number}` };
    ekycs.push(ekyc);
    super.verifyAadhaar(path, number, ekyc);
  }

  override change(path: string, typed: unknown) {
    if (!(typed as StoredFile | undefined)?.mimeType) return super.change(path, typed);
    const file = { id: `file-${this.known.uploads.length}`, ...(typed as StoredFile) };
    this.known.uploads.push(file);
    super.change(path, file);
  }
}

/** Somebody's application, with a change of mind or two. */
async function applicationOf(slug: string, seed: number) {
  const random = repeatableRandom(seed * 7919);
  const service = serviceConfigs[slug]!;
  const session = new Browser(service, api);
  const person = new Person(session, service, random);
  await person.finish();
  for (let changes = seed % 4; changes > 0; changes--) await person.change();
  assert.deepEqual(await person.finish(), []);
  return { session, random };
}

test('what honest people send is stored as it was sent, also from drafts with hidden answers', async () => {
  for (const slug of Object.keys(serviceConfigs)) {
    for (let seed = 1; seed <= 8; seed++) {
      const { session } = await applicationOf(slug, seed);
      const sent = asSent(seed % 2 ? session.answers : session.values);
      const stored = await check(slug, sent, session.known);
      assert.deepEqual(asSent(stored), asSent(session.answers), `${slug}, ${seed}`);
    }
  }
});

const FORGED = 'Forged';

/** Another answer of the same kind, which nobody has told or offered. */
function forge({ config: { type }, value }: ShownField) {
  if (type === 'aadhaar-ekyc') return { maskedAadhaar: 'XXXXXXXX1234', advRef: FORGED };
  if ((value as StoredFile).mimeType) return { ...(value as StoredFile), id: FORGED };
  if (Array.isArray(value)) return [...value, type === 'string' ? FORGED : option(FORGED)];
  return (value as Option).value ? option(FORGED) : FORGED;
}

test('no lie is stored, and what is put right loses no other answer', async () => {
  const lies: Record<string, (field: ShownField) => unknown> = {
    'another answer': forge,
    'another label': ({ value }) => withValue(value, 'label.en', FORGED),
    'other digits': ({ value }) => ({ ...(value as object), maskedAadhaar: FORGED }),
    'no answer': () => undefined,
  };
  for (const slug of Object.keys(serviceConfigs)) {
    for (let seed = 1; seed <= 3; seed++) {
      const { session, random } = await applicationOf(slug, seed);
      const honest = asSent(session.answers);
      // Nobody can tell whether what people type is true.
      const told = fieldsOf(session.steps).filter(
        ({ config, value, disabled }) =>
          value && config.type !== 'object' && (disabled || config.options || typeof value === 'object'),
      );
      for (let count = 0; count < 12; count++) {
        const field = pick(random, told);
        const [name, lie] = pick(random, Object.entries(lies));
        const isChoice = typeof (field.value as Option).value === 'string';
        if (name === 'another label' && !isChoice) continue;
        if (name === 'other digits' && field.config.type !== 'aadhaar-ekyc') continue;
        if (name === 'no answer' && !field.disabled) continue;
        const sent = asSent(withValue(honest, field.path, lie(field)));
        const stored = await check(slug, sent, session.known).catch(({ status }) => assert.equal(status, 400));
        if (stored) assert.deepEqual(asSent(stored), honest, `${slug}, ${seed}: ${name} at ${field.path}`);
      }
    }
  }
});

test('a correction takes over what it opens, as the person saw it, and nothing else', async () => {
  for (const slug of Object.keys(updationServiceConfigs)) {
    for await (const { registered, corrected, way } of correctionsOf(slug)) {
      const sent = asSent({ ...corrected, wifeName: FORGED, womanName: FORGED, testatorName: FORGED, unknown: FORGED });
      const stored = await correct(slug, registered, sent, { api, ekycs: [] });
      assert.deepEqual(asSent(stored), asSent(corrected), `${slug}\n${way.join('\n')}`);
    }
  }
  const slug = 'application-for-registration-of-marriage';
  const { wifeMobileNumber, ...emptied } = marriage;
  const withChild = {
    ...marriage,
    coupleHaveAnyChild: { value: 'yes', label: { en: 'Yes' } },
    couplechildrenDetails: [{}],
  };
  const cases: [sent: FormValues, message: RegExp][] = [
    [emptied, /^Mobile Number of Wife \(Linked with Aadhaar\): /],
    [withChild, /^Provide the details of child\/children: /],
    [{ ...marriage, wifeReligion: option(FORGED) }, /^Details of Wife, Religion: /],
  ];
  for (const [sent, message] of cases)
    await assert.rejects(correct(slug, marriage, sent, { api, ekycs: [] }), { status: 400, message });
});

test('a refusal tells in words what is wrong, and not all of it', async () => {
  const divorce = 'application-for-registration-of-divorce';
  const { session } = await applicationOf(divorce, 1);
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
  assert.match(
    await refusal('application-for-codocil-registration', {}),
    /^400 Who is .*: This is required; .*; Details of witnesses, Name: This is required; .*; \d+ more$/,
  );
});

const nested = (depth: number): object => {
  let levels = {};
  for (let level = 0; level < depth; level++) levels = { a: levels };
  return levels;
};

test('whatever a request of 100 kB holds, it is refused soon', async () => {
  const numbered = { polyandryWifeAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1234', advRef: '1' } };
  const bonds = { movablePropertyCategory: option('bonds'), bonds: Array(300).fill({}) };
  const witness = { aadhaarNumberOfWitnessOne: { maskedAadhaar: 'XXXXXXXX1234', advRef: '1' } };
  const requests: [slug: string, answers: object][] = [
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(500).fill(numbered) }],
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(33_000).fill({}) }],
    ['application-for-codocil-registration', { movableEstate: Array(100).fill(bonds), actionButton: { a: 1 } }],
    ['application-for-codocil-registration', { unknown: nested(15_000) }],
    ['application-for-will', { detailsof1stWitness1: [nested(15_000)], detailsOfLegatees: { length: 1e9 } }],
    ['application-for-will', { detailsof1stWitness1: Array(500).fill(witness) }],
    ['application-for-will', { detailsOfLegatees: [{ typeOfLegatee: { value: { toString: 1 } } }] }],
  ];
  const known = { api, ekycs: [{ name: 'Asha', address: {}, advRef: '1', maskedAadhaar: 'XXXXXXXX1234' }] };
  for (const [slug, answers] of requests) {
    // The processor's own time: others may keep it busy.
    const begun = process.cpuUsage();
    await assert.rejects(check(slug, answers as FormValues, known), { status: 400 });
    assert(process.cpuUsage(begun).user < 500_000, slug);
  }
});
