import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const app = `${root}apps/mobile`;
const DAY = 24 * 60 * 60 * 1000;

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
  return hash.digest('hex').slice(0, 16);
}

/** Runs the app's build tool, which neither asks nor reports anything to anybody. */
export function expo(args: string[], folder = app) {
  const { status, stdout, stderr } = spawnSync(process.execPath, [`${root}node_modules/expo/bin/cli`, ...args], {
    cwd: folder,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed\n${stdout}${stderr}`);
}

/**
 * Builds the app's web version where its sources have changed, and tells the folder that holds it. Each build has a
 * folder of its own, so that nobody who is using an older one is disturbed; those of earlier days go.
 */
export function buildApp() {
  const builds = `${app}/dist`;
  const folder = `${builds}/${fingerprint()}`;
  if (existsSync(folder)) return folder;

  console.log('Building the app, which can take a minute…');
  const draft = `${folder}-${process.pid}`;
  expo(['export', '--platform', 'web', '--output-dir', draft]);
  // Another process may have made the same build by now.
  if (existsSync(folder)) rmSync(draft, { recursive: true });
  else renameSync(draft, folder);
  for (const name of readdirSync(builds)) {
    const old = `${builds}/${name}`;
    // Another process may have taken its draft away just now.
    const stat = statSync(old, { throwIfNoEntry: false });
    if (stat && Date.now() - stat.mtimeMs > DAY) rmSync(old, { recursive: true, force: true });
  }
  return folder;
}
