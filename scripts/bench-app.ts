import { globSync, mkdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from '../apps/mobile/e2e/chromium.ts';
import { startService } from '../local/service/service.ts';
import { expo } from './build-app.ts';
import { median } from './median.ts';

const LOADS = 9;
const app = fileURLToPath(new URL('../apps/mobile', import.meta.url));
const work = fileURLToPath(new URL('../dist/bench', import.meta.url));

/** The least that an app with the same router and drawer can be. Its routes have a folder of another name, or the
 * bundler's cache would take them for the app's. */
const BLANK_APP = {
  'package.json': '{ "name": "blank", "version": "1.0.0", "main": "expo-router/entry" }',
  'app.json': `{ "expo": {
    "name": "Blank", "slug": "blank",
    "plugins": [["expo-router", { "root": "blank", "asyncRoutes": false }]]
  } }`,
  'blank/_layout.tsx': `
    import { Drawer } from 'expo-router/drawer';
    export default () => <Drawer><Drawer.Screen name="index" /></Drawer>;`,
  'blank/index.tsx': `
    import { Text } from 'react-native';
    export default () => <Text role="button">Login</Text>;`,
};

function makeBlankApp() {
  const folder = join(work, 'blank');
  for (const [name, text] of Object.entries(BLANK_APP)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), text);
  }
  return folder;
}

const megabytes = (folder: string, pattern: string) => {
  const bytes = globSync(pattern, { cwd: folder }).reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
  return Number((bytes / 1e6).toFixed(2));
};

/** Asked in the page at each frame: locators look up to half a second apart. */
const isReady = () =>
  [...document.querySelectorAll('[role=button], button')].some((each) => each.textContent === 'Login');

/** The milliseconds from opening the page to a button that can be pressed, in a browser that has seen nothing before. */
async function openingTime(build: string) {
  const service = await startService({ app: build });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: number[] = [];
  for (let load = 0; load < LOADS; load++) {
    const page = await (await browser.newContext()).newPage();
    const start = performance.now();
    await page.goto(service.url, { waitUntil: 'commit' });
    await page.waitForFunction(isReady);
    times.push(performance.now() - start);
    await page.context().close();
  }
  await browser.close();
  await service.close();
  return Math.round(median(times));
}

async function measure(name: string, folder: string) {
  const web = join(work, `${name}-web`);
  const android = join(work, `${name}-android`);
  expo(['export', '--platform', 'web', '--output-dir', web], folder);
  expo(['export', '--platform', 'android', '--output-dir', android], folder);
  return {
    'web JavaScript (MB)': megabytes(web, '**/*.js'),
    'Android bytecode (MB)': megabytes(android, '**/*.hbc'),
    'opening (ms)': await openingTime(web),
  };
}

export async function benchApp() {
  console.log(`The app, beside a blank one with the same router and drawer: medians of ${LOADS} first visits`);
  console.table({ 'a blank app': await measure('blank', makeBlankApp()), 'the app': await measure('app', app) });
  rmSync(work, { recursive: true });
}
