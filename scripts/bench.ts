import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { benchApp } from './bench-app.ts';
import { benchForm } from './bench-form.ts';
import { median } from './median.ts';

const RUNS = 15;

/**
 * Loads a module in a process of its own, a TypeScript program, and tells the milliseconds and the megabytes of heap
 * that it took. With a folder for a compile cache, nothing is compiled but for the first time.
 */
function load(module: string, cache = ''): { time: number; heap: number } {
  const code = `
    const heap = () => (gc(), process.memoryUsage().heapUsed / 1e6);
    const before = heap(), start = performance.now();
    await import('${module}');
    const time = performance.now() - start;
    console.log(JSON.stringify({ time, heap: heap() - before }));`;
  const output = execFileSync(process.execPath, ['--expose-gc', '--input-type=module-typescript', '--eval', code], {
    env: { ...process.env, NODE_COMPILE_CACHE: cache },
    encoding: 'utf8',
  });
  return JSON.parse(output);
}

/** The app ships compiled code; a server reads the source at each start. */
function benchLoading(modules: Record<string, string>) {
  const cache = mkdtempSync(join(tmpdir(), 'bench-'));
  for (const module of Object.values(modules)) load(module, cache);
  const rows = Object.entries(modules).map(([name, module]) => {
    const compiled = Array.from({ length: RUNS }, () => load(module, cache));
    const fromSource = Array.from({ length: RUNS }, () => load(module));
    return [
      name,
      {
        'compiled ahead (ms)': Math.round(median(compiled.map(({ time }) => time))),
        'from source (ms)': Math.round(median(fromSource.map(({ time }) => time))),
        'heap (MB)': Number(median(compiled.map(({ heap }) => heap)).toFixed(1)),
      },
    ];
  });
  rmSync(cache, { recursive: true });
  console.table(Object.fromEntries(rows));
}

console.log(`Loading: medians of ${RUNS} fresh processes`);
benchLoading({ 'zod alone': 'zod', 'the contract': '@hvn/domain/contract', 'the whole library': '@hvn/domain' });
benchForm();
await benchApp();
