import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openScreen, portal, seen, signIn, storedToken } from './phone.ts';

/** The person reads a message in another app and comes back. */
const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('coming back to the app refreshes what it shows, but does not ask who is there', async (t) => {
  const { page } = await signIn(t);
  await seen(page, 'Complete Application').waitFor();
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  const refetched = page.waitForResponse(/count\/drafts/);
  await leaveAndReturn(page);
  await refetched;
  assert.ok(!asked.includes('/server/user/me'));
});

test('a session that has ended leads to the sign-in at the next list or form', async (t) => {
  const waysOn = {
    list: (page: Page) => openScreen(page, 'My Applications'),
    form: (page: Page) => seen(page, 'Complete Application').click(),
  };
  for (const [name, goOn] of Object.entries(waysOn)) {
    await t.test(name, async (t) => {
      const { page } = await signIn(t);
      await seen(page, 'Complete Application').waitFor();
      await page.context().clearCookies();
      await goOn(page);
      await page.getByRole('button', { name: 'Login' }).waitFor();
      assert.equal(await storedToken(page), null);
    });
  }
});

test('a lost signal does not take the form away', async (t) => {
  const { page } = await signIn(t);
  await seen(page, 'Complete Application').waitFor();
  await page.route('**/user/me', (route) => route.abort());
  const lost = page.waitForEvent('requestfailed');
  await seen(page, 'Complete Application').click();
  await lost;
  await portal(page).getByRole('button', { name: 'Continue' }).click();
  assert.ok(await page.getByRole('button', { name: 'Close' }).isVisible());
});

test('logging out', async (t) => {
  const { page, service } = await signIn(t);
  await openScreen(page, 'Settings');
  const logout = page.getByRole('button', { name: 'Logout' });

  await t.test('a refusal changes nothing', async () => {
    service.instead.set('/server/auth/logout', () => Response.json({ error: 'Not now' }, { status: 500 }));
    const refusal = page.waitForResponse(/logout/);
    await logout.click();
    await refusal;
    assert.ok(await logout.isVisible());
    assert.ok(await storedToken(page));
    assert.equal(await page.getByText('Not now').count(), 0);
  });

  await t.test('otherwise the phone forgets the citizen', async () => {
    service.instead.clear();
    await logout.click();
    const login = page.getByRole('button', { name: 'Login' });
    await login.waitFor();
    assert.equal(await storedToken(page), null);
    await page.goto('drafts');
    await login.waitFor();
  });
});
