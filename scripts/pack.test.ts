import assert from 'node:assert/strict';
import { execFileSync, spawnSync } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter } from 'node:path';
import { after, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import { updationServiceConfigs } from '@hvn/domain';
import { contract, type Route } from '@hvn/domain/contract';
import { marriage } from '../packages/domain/src/testing/samples/marriage.ts';
import { place } from '../packages/domain/src/testing/samples/values.ts';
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

// TypeScript finds a package's types as Node finds its code, or as bundlers do.
for (const module of ['nodenext', 'preserve']) {
  test(`the examples of the package's README have right types under "module": "${module}"`, () => {
    const options = ['--module', module, '--types', 'node', '--typeRoots', `${root}node_modules/@types`];
    const { stdout } = spawnSync(tsc, [...options, ...examples], { cwd: folder, encoding: 'utf8' });
    assert.equal(stdout, '');
  });
}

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

test("the README's corrections change what is open, and what follows from it", async () => {
  const { correct } = await import(`${folder}/correct.js`);
  const form = updationServiceConfigs['application-for-registration-of-marriage'];
  const inTown = {
    ...marriage,
    wifeArea: place('area', 'Urban'),
    wifeBlock: undefined,
    wifeGramPanchayat: undefined,
    wifeVillage: undefined,
    wifeMunicipalArea: place('urbanLocalBodyType', 'Nagar Palika'),
    wifePresentVdWardNumber: { value: '3', label: { en: '3' } },
  };
  const sent = { ...marriage, wifeName: 'Somebody Else', unknown: 1 };
  assert.deepEqual(correct(form, inTown, sent), { answers: marriage, issues: [] });
});
