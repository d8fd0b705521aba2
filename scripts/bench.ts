/*
 * Measures the installed package, then the form, then the app, one after another. For the package,
 * each step runs repeatedly in new Node processes that start in the installed folder, so no run
 * finds modules that an earlier one has loaded. The answers reach those processes as JSON on
 * standard input, and the measurements come back as JSON on standard output.
 */
import { execFileSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { benchApp } from './bench-app.ts';
import { benchForm, largestApplication } from './bench-form.ts';
import { median } from './median.ts';
import { installPackage } from './pack.ts';

const RUNS = 15;

/** What a program does with the installed package, after what it has done before. */
const STEPS = {
  'loading zod alone': { run: "await import('zod')" },
  'loading the contract': { run: "await import('@hvn/domain/contract')" },
  'loading the whole library': { run: "await import('@hvn/domain')" },
  'then checking a first marriage application': {
    before: "const { serviceConfigs } = await import('@hvn/domain')",
    run: "serviceConfigs['application-for-registration-of-marriage'].validationSchema.safeParse(answers, { jitless: true })",
  },
};

/** Takes a step in a process of its own, and tells the milliseconds and the megabytes of heap that it took. */
function take({ before = '', run }: { before?: string; run: string }, folder: string, input: string) {
  // What stands in `before` runs ahead of the first readings, so its cost is left out. The clock
  // stops before the second heap reading, or the garbage collection in there would count as time.
  const code = `
    import { readFileSync } from 'node:fs';
    const answers = JSON.parse(readFileSync(0));
    ${before};
    const heap = () => (gc(), process.memoryUsage().heapUsed / 1e6);
    const heapBefore = heap(), start = performance.now();
    ${run};
    const time = performance.now() - start;
    console.log(JSON.stringify({ time, heap: heap() - heapBefore }));`;
  // gc exists only with --expose-gc, and the code needs to be a module for its import and its
  // top-level await.
  const args = ['--expose-gc', '--input-type=module', '--eval', code];
  return JSON.parse(execFileSync(process.execPath, args, { cwd: folder, input, encoding: 'utf8' }));
}

function benchPackage() {
  const folder = installPackage();
  const answers = JSON.stringify(largestApplication());
  const rows = Object.entries(STEPS).map(([name, step]) => {
    const taken = Array.from({ length: RUNS }, () => take(step, folder, answers));
    // Time and heap have medians of their own, which may come from different runs.
    const time = Math.round(median(taken.map(({ time }) => time)));
    return [name, { 'time (ms)': time, 'heap (MB)': Number(median(taken.map(({ heap }) => heap)).toFixed(1)) }];
  });
  rmSync(folder, { recursive: true });
  console.log(`The library's package: medians of ${RUNS} fresh processes`);
  console.table(Object.fromEntries(rows));
}

benchPackage();
benchForm();
await benchApp();
