import assert from 'node:assert/strict';
import { execFileSync, spawnSync } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter } from 'node:path';
import { after, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import { installPackage } from './pack.ts';

const tsc = fileURLToPath(new URL('../node_modules/.bin/tsc', import.meta.url));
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
const examples = [...readme.matchAll(/```ts\n(.*?)```/gs)].map(([, code], index) => {
  writeFileSync(`${folder}/example-${index}.ts`, code!);
  return `example-${index}.ts`;
});

// TypeScript finds a package's types as Node finds its code, or as bundlers do.
for (const module of ['nodenext', 'preserve']) {
  test(`the examples of the package's README have right types under "module": "${module}"`, () => {
    const { stdout } = spawnSync(tsc, ['--noEmit', '--module', module, ...examples], { cwd: folder, encoding: 'utf8' });
    assert.equal(stdout, '');
  });
}
