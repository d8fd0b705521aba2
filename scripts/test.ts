/*
 * Runs the type checks, the linter and then all tests, one after another, and stops at the first
 * step that fails. Paths are relative, so it must start in the repository's root.
 */
import { spawnSync } from 'node:child_process';
import { globSync } from 'node:fs';
import { findChromium } from '../apps/mobile/e2e/chromium.ts';
import { buildApp } from './build-app.ts';

const bin = (name: string) => `node_modules/.bin/${name}`;

function run(name: string, command: string, ...args: string[]) {
  console.log(`\n${name}`);
  const { status, error } = spawnSync(command, args, { stdio: 'inherit' });
  if (error) console.error(error.message);
  // The status is null when a command can't start or a signal ends it, which counts as failure
  // too.
  if (status !== 0) process.exit(1);
}

run('Types of the library and the local service', bin('tsc'), '-p', '.');
run('Types of the app', bin('tsc'), '-p', 'apps/mobile');
run('Lint', bin('biome'), 'check', '--error-on-warnings', '.');

// Here once, since the tests run side by side.
findChromium();
buildApp();
const tests = globSync('{apps,packages,local,scripts}/**/*.test.ts', {
  exclude: ['**/node_modules/**', 'apps/mobile/android/**'],
});
run('Tests', process.execPath, '--test', ...tests);
