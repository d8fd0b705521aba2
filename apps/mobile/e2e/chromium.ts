import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

function install() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log('Installing Chromium for the browser tests…');
  const run = (...args: string[]) =>
    execFileSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'] });
  run('update');
  run('install', '--yes', '--no-install-recommends', 'chromium');
}

/** The browser of the tests: the one that CHROMIUM names, else one that is installed, else one that it installs. */
export function findChromium() {
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  install();
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    'The browser tests need Chromium. Install it ("sudo apt-get install chromium"), or set CHROMIUM to where one is.',
  );
}
