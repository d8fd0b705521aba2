import { spawnSync } from 'node:child_process';
import { globSync } from 'node:fs';

const bin = (name: string) => `node_modules/.bin/${name}`;

const steps: Record<string, string[]> = {
  'Types of the library and the local service': [bin('tsc'), '-p', '.'],
  Lint: [bin('biome'), 'check', '--error-on-warnings', '.'],
  Tests: [
    process.execPath,
    '--test',
    ...globSync('{packages,local}/**/*.test.ts', { exclude: ['**/node_modules/**'] }),
  ],
};

for (const [name, [command = '', ...args]] of Object.entries(steps)) {
  console.log(`\n${name}`);
  const { status, error } = spawnSync(command, args, { stdio: 'inherit' });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(1);
}
