import { execFileSync } from 'node:child_process';
import { copyFileSync, globSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const library = `${root}packages/domain`;

const npm = (folder: string, ...args: string[]) =>
  execFileSync('npm', [...args, '--loglevel=error'], { cwd: folder, encoding: 'utf8' }).trim();

/**
 * Makes the library's package for other repositories, and tells its path. It holds JavaScript, for Node runs no
 * TypeScript inside `node_modules`.
 */
function pack(destination: string) {
  const folder = mkdtempSync(join(tmpdir(), 'pack-'));
  const options = ['-p', `${library}/tsconfig.pack.json`, '--outDir', `${folder}/dist`];
  execFileSync(`${root}node_modules/.bin/tsc`, options, { stdio: 'inherit' });
  // Written so, bundlers leave out what nobody uses of zod. In the source it would make the app's own bundle larger.
  for (const file of globSync(`${folder}/dist/**/*.js`)) {
    writeFileSync(file, readFileSync(file, 'utf8').replace("import { z } from 'zod'", "import * as z from 'zod'"));
  }

  const { exports, ...manifest } = JSON.parse(readFileSync(`${library}/package.json`, 'utf8'));
  for (const entry in exports) exports[entry] = exports[entry].replace('/src/', '/dist/').replace('.ts', '.js');
  writeFileSync(`${folder}/package.json`, JSON.stringify({ ...manifest, private: undefined, exports }, null, 2));
  copyFileSync(`${library}/README.md`, `${folder}/README.md`);

  mkdirSync(destination, { recursive: true });
  const name = npm(folder, 'pack', '--pack-destination', destination);
  rmSync(folder, { recursive: true });
  return join(destination, name);
}

/** Installs the package in an empty folder, which takes zod from this repository, so that no registry is asked. */
export function installPackage() {
  const folder = mkdtempSync(join(tmpdir(), 'install-'));
  const manifest = { type: 'module', overrides: { zod: `file:${root}node_modules/zod` } };
  writeFileSync(`${folder}/package.json`, JSON.stringify(manifest));
  npm(folder, 'install', '--offline', pack(folder));
  return folder;
}

if (import.meta.main) console.log(pack(`${root}dist`));
