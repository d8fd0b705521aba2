/*
 * Checks the packed library as another project would use it: installed in a temporary folder,
 * loaded in two Nodes, and used through the README's examples. The folder is made once on loading
 * and shared by the tests, so their order matters: the type tests also leave behind the JavaScript
 * of the examples, which the last test imports. That test then runs a complaint from draft to
 * submission against a local service.
 */
import assert from 'node:assert/strict';
import { execFileSync, spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { delimiter } from 'node:path';
import { after, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import type { ApiClient } from '@hvn/domain/contract';
import { complaint } from '../local/service/data/applications.ts';
import { startService } from '../local/service/service.ts';
import { visit } from '../local/service/visitor.ts';
import { installPackage } from './pack.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const tsc = `${root}node_modules/.bin/tsc`;
const folder = installPackage();
after(() => rmSync(folder, { recursive: true }));

/** `npm test` puts the project's own Node first; other projects run on the machine's. */
const PATH = process.env.PATH!.split(delimiter).filter((bin) => !bin.includes('node_modules'));

for (const [whose, node] of Object.entries({ "the project's": process.execPath, "the machine's": 'node' })) {
  test(`all entries of the package load in ${whose} Node`, () => {
    const program = `
      import { serviceConfigs } from '@hvn/domain';
      import { contract } from '@hvn/domain/contract';
      import { check } from '@hvn/domain/server';
      import { FormSession } from '@hvn/domain/session';
      const session = new FormSession(serviceConfigs['application-for-complaints'], {});
      await check('application-for-complaints', session.answers, { api: {}, ekycs: [] }).catch(({ status }) =>
        console.log(contract.choices.getDistricts.path, session.problems().length, status));`;
    const options = { cwd: folder, env: { ...process.env, PATH: PATH.join(delimiter) }, encoding: 'utf8' } as const;
    // The name 'node' is looked up in the filtered PATH given here, while process.execPath is a
    // full path and needs no lookup.
    const output = execFileSync(node, ['--input-type=module', '--eval', program], options);
    // An empty form has 2 problems, and the server's check rejects the same empty answers with
    // status 400.
    assert.equal(output, '/choices/districts 2 400\n');
  });
}

const readme = readFileSync(`${folder}/node_modules/@hvn/domain/README.md`, 'utf8');
/** Each begins with the name under which others import it. */
const examples = [...readme.matchAll(/```tsx?\n(.*?)```/gs)].map(([, code = '']) => {
  // An example without such a first line makes exec return null, and the whole file then fails
  // while loading.
  const [, name] = /^\/\/ (\S+\.tsx?)\n/.exec(code)!;
  writeFileSync(`${folder}/${name}`, code);
  return name!;
});

// Not recursive, so this throws if the install has already brought a folder of types.
mkdirSync(`${folder}/node_modules/@types`);
symlinkSync(`${root}node_modules/@types/react`, `${folder}/node_modules/@types/react`);

// TypeScript finds a package's types as Node finds its code, or as bundlers do.
for (const module of ['nodenext', 'preserve']) {
  test(`the examples of the package's README have right types under "module": "${module}"`, () => {
    const types = ['--types', 'node', '--typeRoots', `${root}node_modules/@types`];
    const options = ['--module', module, '--jsx', 'react-jsx', ...types];
    // Without --noEmit, tsc also writes a .js file beside each example. It reports type errors on
    // stdout, and spawnSync doesn't throw on a failing exit code, so the assertion shows them.
    const { stdout } = spawnSync(tsc, [...options, ...examples], { cwd: folder, encoding: 'utf8' });
    assert.equal(stdout, '');
  });
}

test("the README's portal fills in an application, and its server takes it", async (t) => {
  const service = await startService();
  t.after(service.close);
  const { kept, signIn } = visit(service);
  const api = await signIn();
  // The example's client calls the local service as somebody who has signed in.
  const { fetch } = globalThis;
  // The real fetch is taken beforehand, since the replacement would otherwise call itself. The
  // headers in kept come last and win over the example's own.
  t.mock.method(globalThis, 'fetch', (url: string, init: RequestInit = {}) =>
    fetch(url.replace('https://example.org/server', service.apiUrl), {
      ...init,
      headers: { ...(init.headers as object), ...kept },
    }),
  );

  const { keep, open, submit } = await import(`${folder}/application.js`);
  const body = { serviceSlug: 'application-for-complaints', isApplyingForTatkal: false };
  const { id } = (await api.form.createOnlineForm({ body })).body as { id: string };
  const session = await open(id);
  const { typeOfComplaint, ...typed } = complaint;
  // Only the value is handed over, yet the whole complaint is expected back below, so choosing
  // must fill in the rest of the answer.
  await session.choose('typeOfComplaint', typeOfComplaint.value);
  // Most answers are still absent, so submitting must give back problems and leave the draft open
  // for the steps below.
  assert.notDeepEqual(await submit(id, session), []);
  for (const [path, answer] of Object.entries(typed)) session.change(path, answer);
  await keep(id, session);

  const { mountForms } = await import(`${folder}/forms.js`);
  const draft = service.state.applications.find((each) => each.id === id)!;
  const applications = {
    known: { api: api as ApiClient, ekycs: [] },
    takeDraft: async (formId: string) => (formId === id ? draft : undefined),
    // Answers with a copy, so the draft in the service's state stays unsubmitted until the client
    // submits it at the end.
    submit: async (_: unknown, formData: object) => ({ ...draft, formData }),
  };
  /** As a framework would call it. */
  const submitForm = (formId: string) =>
    new Promise<{ status: number; body: { formData: object } }>((resolve) => {
      const response = { status: (status: number) => ({ send: (body: never) => resolve({ status, body }) }) };
      // Calls the handler as soon as the route is mounted, so mounting stands for one request.
      const post = (_: string, answer: (request: object, reply: object) => void) =>
        answer({ params: { formId } }, response);
      mountForms({ post }, () => applications);
    });
  const submitted = await submitForm(id);
  assert.deepEqual([submitted.status, submitted.body.formData], [200, complaint]);
  const error = 'There is no such draft';
  assert.deepEqual(await submitForm('x'), { status: 404, body: { error } });

  assert.deepEqual(await submit(id, session), []);
  // The draft found earlier is the service's own object, so it shows the new status without
  // another lookup.
  assert.deepEqual([draft.status, draft.formData], ['PENDING', complaint]);
});
