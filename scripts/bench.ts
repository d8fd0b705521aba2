import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { benchApp } from './bench-app.ts';
import { benchForm } from './bench-form.ts';
import { median } from './median.ts';

const RUNS = 15;

/** Loads a module in a process of its own and tells the milliseconds and the megabytes of heap that it took. */
function load(module: string, cache: string): { time: number; heap: number } {
  const code = `
    const heap = () => (gc(), process.memoryUsage().heapUsed / 1e6);
    const before = heap(), start = performance.now();
    await import('${module}');
    const time = performance.now() - start;
    console.log(JSON.stringify({ time, heap: heap() - before }));`;
  const output = execFileSync(process.execPath, ['--expose-gc', '--input-type=module', '--eval', code], {
    env: { ...process.env, NODE_COMPILE_CACHE: cache },
    encoding: 'utf8',
  });
  return JSON.parse(output);
}

/** The app ships compiled code, so a first run that only fills the compile cache does not count. */
function benchLoading(modules: Record<string, string>) {
  const cache = mkdtempSync(join(tmpdir(), 'bench-'));
  for (const module of Object.values(modules)) load(module, cache);
  const rows = Object.entries(modules).map(([name, module]) => {
    const runs = Array.from({ length: RUNS }, () => load(module, cache));
    return [
      name,
      {
        'time (ms)': Math.round(median(runs.map(({ time }) => time))),
        'heap (MB)': Number(median(runs.map(({ heap }) => heap)).toFixed(1)),
      },
    ];
  });
  rmSync(cache, { recursive: true });
  console.table(Object.fromEntries(rows));
}

console.log(`Loading, compiled ahead: medians of ${RUNS} fresh processes`);
benchLoading({ 'zod alone': 'zod', 'the contract': '@hvn/domain/contract', 'the whole library': '@hvn/domain' });
benchForm();
await benchApp();
