import { after, type TestContext } from 'node:test';
import { type Browser, chromium, type Locator, type Page, type Response } from 'playwright-core';
import { createPortal } from '../../../local/portal/portal.ts';
import { ASHA, type Person } from '../../../local/service/data/people.ts';
import { type Service, startService } from '../../../local/service/service.ts';
import { buildApp } from '../../../scripts/build-app.ts';
import { findChromium } from './chromium.ts';

const app = buildApp();
let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

export interface Phone {
  page: Page;
  service: Service;
  /** Types the answer to the captcha on show. */
  answerCaptcha(): Promise<void>;
}

/** A phone with the app on it, and a service of its own behind it. */
export async function takePhone(t: TestContext): Promise<Phone> {
  browser ??= chromium.launch({ executablePath: findChromium() });
  const service = await startService({ app, portal: createPortal });
  const context = await (await browser).newContext({
    viewport: { width: 412, height: 915 },
    baseURL: service.url,
  });
  // The drawer slides in and out on the way to each screen, 0.3 seconds each time.
  await context.addInitScript(() => {
    const quick = new CSSStyleSheet();
    quick.replaceSync('* { transition-duration: 1ms !important }');
    document.adoptedStyleSheets = [quick];
  });
  t.after(async () => {
    await context.close();
    await service.close();
  });

  const page = await context.newPage();
  // The portal ignores a tap while it answers the one before.
  await page.addLocatorHandler(portal(page).locator('main[aria-busy=true]'), async () => {});
  let captcha: Response;
  page.on('response', (response) => {
    if (response.url().includes('/captcha/') && response.ok()) captcha = response;
  });
  async function answerCaptcha() {
    const answer = page.getByPlaceholder('Captcha');
    await answer.waitFor();
    await answer.fill(service.captchaAnswer((await captcha.json()).problem));
  }
  return { page, service, answerCaptcha };
}

/** A text on the screen in view: the drawer keeps the others in the page. */
export const seen = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

/** What the portal shows inside the app. */
export const portal = (page: Page) => page.frameLocator('iframe[title=Portal]');

const pathOf = (screen: string) =>
  screen === 'Update form details' ? 'form-updations' : screen.toLowerCase().replace(' ', '-');

/** Goes to a screen by its entry in the drawer. Its address may last for a moment only, if the session has ended. */
export async function openScreen(page: Page, name: string) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await Promise.all([page.waitForURL(`**/${pathOf(name)}`), page.getByRole('button', { name }).first().click()]);
}

/** The person reads a message in another app and comes back. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Presses something that leads to the portal, and comes back. Tells the path of the page that was there. */
export async function visitPortal(page: Page, link: Locator) {
  const opened = page.waitForRequest(/\?hideAppShell=true$/);
  await link.click();
  const { pathname } = new URL((await opened).url());
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Close' }).click();
  return pathname;
}

export const storedToken = (page: Page) => page.evaluate(() => localStorage.getItem('csrf'));

const once = (button: Locator) => button.click();

export async function enterPassword({ page, answerCaptcha }: Phone, { user, password }: Person = ASHA, press = once) {
  await page.getByPlaceholder('HVN ID').fill(user.hvnId);
  await page.getByPlaceholder('Password').fill(password);
  await answerCaptcha();
  await press(page.getByRole('button', { name: 'Login' }));
}

export async function enterOtp({ page, service }: Phone, press = once) {
  const code = page.getByLabel('OTP');
  await code.waitFor();
  await code.fill(service.lastOtp);
  await press(page.getByRole('button', { name: 'Verify' }));
}

/** A phone on which a citizen has signed in and sees the home screen. */
export async function signIn(t: TestContext, person?: Person) {
  const phone = await takePhone(t);
  await phone.page.goto('login');
  await enterPassword(phone, person);
  await enterOtp(phone);
  await phone.page.getByRole('button', { name: 'Menu' }).waitFor();
  return phone;
}
