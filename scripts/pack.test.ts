import assert from 'node:assert/strict';
import { execFileSync, spawnSync } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter } from 'node:path';
import { after, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import { type AadhaarEkycResult, serviceConfigs, updationServiceConfigs } from '@hvn/domain';
import { contract, type Route } from '@hvn/domain/contract';
import { chosen } from '../packages/domain/src/testing/issues.ts';
import { correctionsOf, register } from '../packages/domain/src/testing/people.ts';
import { Person } from '../packages/domain/src/testing/person.ts';
import { PORTALS } from '../packages/domain/src/testing/portals.ts';
import { repeatableRandom } from '../packages/domain/src/testing/random.ts';
import { registersApi } from '../packages/domain/src/testing/registers.ts';
import { marriage } from '../packages/domain/src/testing/samples/marriage.ts';
import { installPackage } from './pack.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const tsc = `${root}node_modules/.bin/tsc`;
const folder = installPackage();
after(() => rmSync(folder, { recursive: true }));

/** `npm test` puts the project's own Node first; other projects run on the machine's. */
const PATH = process.env.PATH!.split(delimiter).filter((bin) => !bin.includes('node_modules'));

for (const [whose, node] of Object.entries({ "the project's": process.execPath, "the machine's": 'node' })) {
  test(`both entries of the package load in ${whose} Node`, () => {
    const program = `
      import { serviceConfigs } from '@hvn/domain';
      import { contract } from '@hvn/domain/contract';
      const { validationSchema } = serviceConfigs['application-for-complaints'];
      console.log(contract.choices.getDistricts.path, validationSchema.safeParse({}).success);`;
    const options = { cwd: folder, env: { ...process.env, PATH: PATH.join(delimiter) }, encoding: 'utf8' } as const;
    const output = execFileSync(node, ['--input-type=module', '--eval', program], options);
    assert.equal(output, '/choices/districts false\n');
  });
}

const readme = readFileSync(`${folder}/node_modules/@hvn/domain/README.md`, 'utf8');
/** Each begins with the name under which others import it. */
const examples = [...readme.matchAll(/```ts\n(.*?)```/gs)].map(([, code = '']) => {
  const [, name] = /^\/\/ (\S+\.ts)\n/.exec(code)!;
  writeFileSync(`${folder}/${name}`, code);
  return name!;
});

/** As a server's engineers write them. */
const handlers = `
import { contract } from '@hvn/domain/contract';
import { serve } from './serve.js';
serve(contract.otp.verify, {}, () => ({ success: true }));
serve(contract.auth.logout, {}, async () => ({ success: true }));`;
writeFileSync(`${folder}/handlers.ts`, handlers);

// TypeScript finds a package's types as Node finds its code, or as bundlers do.
for (const module of ['nodenext', 'preserve']) {
  test(`the examples of the package's README have right types under "module": "${module}"`, () => {
    const options = ['--module', module, '--types', 'node', '--typeRoots', `${root}node_modules/@types`];
    const { stdout } = spawnSync(tsc, [...options, ...examples, 'handlers.ts'], { cwd: folder, encoding: 'utf8' });
    assert.equal(stdout, '');
  });
}

test("the README's dates are the same day for whoever writes or reads them", () => {
  const inZone = (TZ: string, call: string) => {
    const program = `import { dateAnswer, dayOf } from './choices.js'; process.stdout.write(${call})`;
    const options = { cwd: folder, env: { ...process.env, TZ }, encoding: 'utf8' } as const;
    return execFileSync(process.execPath, ['--input-type=module', '--eval', program], options);
  };
  for (const zone of ['Asia/Kolkata', 'America/New_York', 'Asia/Tokyo']) {
    const answer = inZone(zone, "dateAnswer('2025-01-27')");
    for (const reader of [zone, 'Asia/Kolkata']) {
      assert.equal(inZone(reader, `dayOf('${answer}')`), '2025-01-27', `${zone}, ${reader}`);
    }
  }
});

test("the README's server takes each request for the route that it is meant for, and checks it", async () => {
  const { routes, serve } = await import(`${folder}/serve.js`);
  assert.equal(routes.length, 206);
  for (const { method, path } of routes as Route[]) {
    const fits = (route: Route) => new RegExp(`^${route.path.replace(/:\w+/g, '[^/]+')}$`).test(path);
    assert.equal(routes.find((route: Route) => route.method === method && fits(route)).path, path);
  }

  const { notifications, otp } = contract;
  const success = () => ({ success: true, secret: 1 });
  const verification = { otp: '1234567', otpId: '1', reason: 'LOGIN' };
  assert.deepEqual(
    await Promise.all([
      serve(notifications.markAllAsRead, {}, success),
      serve(otp.verify, { body: verification }, success),
    ]),
    [
      { status: 200, body: { success: true } },
      { status: 400, body: { error: 'otp: Invalid otp!' } },
    ],
  );
});

const read = (name: string) => import(`${folder}/${name}.js`);

/** Drops what it hides, remembers what the e-KYC has told, and may tell the form something else. */
class Browser extends (PORTALS['drops hidden answers']!) {
  readonly told = new Map<string | undefined, AadhaarEkycResult>();
  lie: Partial<AadhaarEkycResult> = {};

  override verifyAadhaar(path: string, number: string, answer: AadhaarEkycResult) {
    const own = { ...answer, advRef: `adv-${this.told.size}` };
    this.told.set(own.advRef, own);
    super.verifyAadhaar(path, number, { ...own, ...this.lie });
  }
}

/** Somebody's application, as their browser sends it. */
async function sentBy(seed: number, slug: string, lie: Partial<AadhaarEkycResult> = {}) {
  const random = repeatableRandom(seed * 7919);
  const service = serviceConfigs[slug]!;
  const browser = new Browser(service, registersApi(random, register));
  browser.lie = lie;
  assert.deepEqual(await new Person(browser, service, random).finish(), []);
  return { sent: JSON.parse(JSON.stringify(browser.answers)), ekycOf: (advRef?: string) => browser.told.get(advRef) };
}

test("the README's check takes every honest application as it was sent", async () => {
  const { check } = await read('check');
  for (const [slug, service] of Object.entries(serviceConfigs)) {
    for (let seed = 1; seed <= 10; seed++) {
      const { sent, ekycOf } = await sentBy(seed, slug);
      // Forms can begin with answers, and registers tell some, that no form asks for.
      const data = service!.validationSchema.parse(sent);
      assert.deepEqual(check(slug, sent, ekycOf), { data }, `${slug}, ${seed}`);
    }
  }
});

test("the README's check refuses invented people, and answers that are only marked as required", async () => {
  const { check } = await read('check');
  const { isLeftOut, whatShows } = await read('shown');
  for (const slug of ['application-for-registration-of-marriage', 'application-for-will']) {
    for (let seed = 1; seed <= 5; seed++) {
      const { sent, ekycOf } = await sentBy(seed, slug);
      assert(check(slug, sent, () => undefined).issues.length > 0);
      const service = serviceConfigs[slug]!;
      const { shown } = whatShows(service, sent);
      for (const { path, field, isLocked, isMarked } of shown) {
        if (path.includes('.') || !isMarked || isLocked || !(path in sent)) continue;
        const { [path]: _, ...others } = sent;
        const left = whatShows(service, others);
        const isMissed = left.shown.some((each: object) => isLeftOut(each, left.answers));
        if (isMissed) assert(check(slug, others, ekycOf).issues, `${slug} without ${field.id}`);
      }

      const forged = await sentBy(seed, slug, { name: 'Impostor', dob: '1931-01-05' });
      assert.doesNotMatch(JSON.stringify(check(slug, forged.sent, forged.ekycOf).data ?? ''), /Impostor|1931/);
    }
  }
});

test("the README's check asks for the e-KYC again where another age asks for what didn't show", async () => {
  const { check } = await read('check');
  const slug = 'application-for-live-in-relationship';
  const { sent, ekycOf } = await sentBy(1, slug);
  const { advRef } = sent.womanAadhaarNumber;
  const dob = String(new Date().getFullYear() - 20);
  const { issues } = check(slug, sent, (ref: string) => ({ ...ekycOf(ref), ...(ref === advRef && { dob }) }));
  assert.deepEqual(issues, [{ path: 'womanAadhaarNumber', message: 'Please verify this Aadhaar number again' }]);
});

const nested = (depth: number): object => {
  let levels = {};
  for (let level = 0; level < depth; level++) levels = { a: levels };
  return levels;
};

test("the README's check tells what is wrong, but not thousands of issues, and soon", async () => {
  const { check } = await read('check');
  const issuesOf = (slug: string, answers: object) =>
    check(slug, answers, () => ({ name: 'Asha', advRef: '1' })).issues;
  assert.deepEqual(issuesOf('application-for-complaints', {}), [
    { path: 'typeOfComplaint', message: 'This is required' },
    { path: 'declarationOne', message: 'Checkbox is required' },
  ]);
  // Here the schema asks for nothing, but the marks do.
  const [first] = issuesOf('application-for-codocil-registration', {});
  assert.deepEqual(first, { path: 'codocilDesigntatedPartyToRegister', message: 'This is required' });

  const numbered = { polyandryWifeAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1234', advRef: '1' } };
  const estates = { movablePropertyCategory: { value: 'bonds', label: { en: 'Bonds' } }, bonds: Array(300).fill({}) };
  const levels = nested(15_000);
  const { sent } = await sentBy(1, 'application-for-will');
  const requests: [slug: string, answers: object][] = [
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(800).fill(numbered) }],
    ['application-for-registration-of-marriage', { polyandryWivesDetails: Array(33_000).fill({}) }],
    ['application-for-codocil-registration', { movableEstate: Array(100).fill(estates) }],
    ['application-for-codocil-registration', { unknown: levels }],
    ['application-for-will', { detailsof1stWitness1: [levels] }],
    ['application-for-will', { ...sent, detailsof1stWitness1: Array(300).fill(sent.detailsof1stWitness1[0]) }],
    ['application-for-will', { detailsOfLegatees: [{ typeOfLegatee: { value: { toString: 1 } } }] }],
  ];
  for (const [slug, answers] of requests) {
    // The processor's own time: others may keep it busy.
    const begun = process.cpuUsage();
    const { length } = issuesOf(slug, answers);
    assert(length > 0 && length <= 100, slug);
    assert(process.cpuUsage(begun).user < 500_000, slug);
  }
});

test("the README's corrections store what the person saw, and nothing else that was sent", async () => {
  const { correct } = await read('correct');
  for (const [slug, form] of Object.entries(updationServiceConfigs)) {
    for await (const { registered, corrected, way } of correctionsOf(slug)) {
      const asked = Object.entries(corrected).filter(([id]) => id in form!.validationSchema.shape);
      const seen = JSON.parse(JSON.stringify(Object.fromEntries(asked)));
      const husbandReligion = seen.husbandReligion && { ...seen.husbandReligion, unknown: 1 };
      const forged = { ...seen, husbandReligion, wifeName: 'Somebody Else', unknown: 1 };
      const { answers, issues } = correct(slug, registered, forged);
      assert.deepEqual(issues, []);
      assert.deepEqual(JSON.parse(JSON.stringify(answers)), seen, `${slug}\n${way.join('\n')}`);
      for (const id of ['wifeMobileNumber', 'husbandReligion']) {
        const { [id]: emptied, ...others } = seen;
        if (emptied && registered[id])
          assert(correct(slug, registered, others).issues.length > 0, `${slug} without ${id}`);
      }
    }
  }
  const slug = 'application-for-registration-of-marriage';
  const { wifeMobileNumber, ...others } = marriage;
  const withChild = (answers: Record<string, string>) => ({
    ...marriage,
    ...chosen({ coupleHaveAnyChild: 'yes' }),
    couplechildrenDetails: [chosen(answers)],
  });
  const told = { doesPartyHaveAnyChild: 'yes-born-between-marriage-and-memorandum' };
  const born = withChild({ ...told, coupleChildBetweenAdoptOrBorn: 'born' });
  const cases: [registered: object, sent: object, asked: string][] = [
    [marriage, others, 'wifeMobileNumber'],
    [marriage, withChild({}), 'couplechildrenDetails.0.doesPartyHaveAnyChild'],
    [born, withChild(told), 'couplechildrenDetails.0.coupleChildBetweenAdoptOrBorn'],
  ];
  for (const [registered, sent, asked] of cases) {
    const { issues } = correct(slug, registered, sent);
    assert.deepEqual(
      issues.map(({ path }: { path: string }) => path),
      [asked],
    );
  }
});

test("the README's corrections refuse what can't be stored, whatever a register didn't know", async () => {
  const { correct } = await read('correct');
  const { sent } = await sentBy(1, 'application-for-will');
  const witnesses = sent.detailsof1stWitness1.map((witness: object) => ({ ...witness, ageWitnessOne: null }));
  const registered = { ...sent, detailsof1stWitness1: witnesses };
  assert.deepEqual(correct('application-for-will', registered, registered).issues, []);
  for (const recordVideo of [nested(5000), { path: 'a\0b' }]) {
    const { issues } = correct('application-for-will', registered, { ...registered, recordVideo });
    assert.match(issues[0]?.path, /^recordVideo/);
  }
});

test('the README leaves out what a register left empty, and reads no record out of a text', async () => {
  const { whatShows } = await read('shown');
  const { answers } = whatShows(serviceConfigs['application-for-will'], {
    unknown: '',
    detailsof1stWitness1: ['text'],
  });
  assert.deepEqual(answers, { detailsof1stWitness1: [{}] });
});

test('the README tells of choices that are no longer offered, but for locked ones', async () => {
  const { isLeftOut } = await read('shown');
  const [asha, ravi] = ['Asha', 'Ravi'].map((value) => ({ value, label: { en: value } }));
  const field = { type: 'multi-select', options: ({ heirs }: { heirs: object[] }) => heirs };
  const isTold = (answer: unknown, isLocked = false) => isLeftOut({ field, answer, isLocked }, { heirs: [asha] });
  assert.deepEqual(
    [isTold([asha]), isTold([asha, ravi]), isTold(ravi), isTold([ravi], true)],
    [false, true, true, false],
  );
});
