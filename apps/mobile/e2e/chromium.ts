import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** A fresh machine may still be updating itself. Of apt's locks, its own option to wait knows only those of dpkg. */
function aptGet(...args: string[]) {
  for (let tries = 60; ; tries--) {
    const { status, stderr } = spawnSync('apt-get', ['-qq', ...args], {
      stdio: ['ignore', 'ignore', 'pipe'],
      encoding: 'utf8',
      env: { ...process.env, LC_ALL: 'C' },
    });
    if (status === 0) return;
    if (tries === 0 || !stderr.includes('Could not get lock')) throw new Error(stderr);
    spawnSync('sleep', ['5']);
  }
}

function install() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log('Installing Chromium for the browser tests…');
  aptGet('update');
  aptGet('install', '--yes', '--no-install-recommends', 'chromium');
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
