import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const app = `${root}apps/mobile`;

/** What the app is built from: its own folder, the library that it loads, and the installed packages. */
const SOURCES = [
  'apps/mobile/{app.json,metro.config.js,package.json}',
  'apps/mobile/src/**',
  'packages/domain/{package.json,src/**}',
  'package-lock.json',
];

function fingerprint() {
  const hash = createHash('sha256');
  for (const name of globSync(SOURCES, { cwd: root, exclude: ['**/*.test.ts'] }).sort()) {
    if (statSync(root + name).isFile()) hash.update(name).update(readFileSync(root + name));
  }
  return hash.digest('hex');
}

/** Runs the app's build tool, which neither asks nor reports anything to anybody. */
export function expo(args: string[], env: Record<string, string> = {}) {
  const { status, stdout, stderr } = spawnSync(process.execPath, [`${root}node_modules/expo/bin/cli`, ...args], {
    cwd: app,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed\n${stdout}${stderr}`);
}

/** Builds the app's web version where its sources have changed, and tells the folder that holds it. */
export function buildApp() {
  const folder = `${app}/dist`;
  const stamp = `${folder}/.built-from`;
  const sources = fingerprint();
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== sources) {
    console.log('Building the app…');
    expo(['export', '--platform', 'web', '--output-dir', folder]);
    writeFileSync(stamp, sources);
  }
  return folder;
}
