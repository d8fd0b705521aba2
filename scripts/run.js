// Runs on any Node from 20 on: installs what is missing, then hands over to the project's own Node.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

function run(command, args, options) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

const packagesIn = (lock) => (existsSync(root + lock) ? JSON.parse(readFileSync(root + lock, 'utf8')).packages : {});

/** npm notes what it has installed once it is done. Optional packages are those of other machines. */
function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => optional || installed[path]?.version === version,
  );
}

if (!isInstalled()) {
  console.error('Installing packages…');
  // What the script prints may go into a file.
  const options = { stdio: ['inherit', 2, 2], shell: process.platform === 'win32' };
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], options);
}

const [script, ...args] = process.argv.slice(2);
const ownNode = `${root}node_modules/node/bin/node${process.platform === 'win32' ? '.exe' : ''}`;
if (!existsSync(ownNode)) {
  console.error('The install script of the package "node" did not run. Allow it, remove node_modules and try again.');
  process.exit(1);
}
run(ownNode, [`scripts/${script}.ts`, ...args]);
