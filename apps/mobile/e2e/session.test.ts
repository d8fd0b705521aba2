/*
 * Checks whom the app takes to be signed in when that changes under it: the session ends, somebody
 * else signs in, the signal or the server fails, or the citizen logs out. Each test starts with
 * `signIn`, then alters the cookies or the service's answers and goes on as a person would. The
 * sign-in lives in two places that can fall out of step, the session cookie in the browser and the
 * token that the app stores. Answers in `service.instead` outlast a single request, so it matters
 * whether they are set or cleared before or after a sign-in.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { ASHA, KIRAN, type Person } from '../../../local/service/data/people.ts';
import { visit } from '../../../local/service/visitor.ts';
import {
  enterOtp,
  enterPassword,
  leaveAndReturn,
  openScreen,
  type Phone,
  portal,
  seen,
  signIn,
  storedToken,
  visitPortal,
} from './phone.ts';

/** The session has ended, and somebody signs in on a page of the portal: the app isn't told. */
async function signInBehindTheApp({ page, service }: Phone, person: Person) {
  // The sign-in runs outside the browser, and only its cookie is carried over, replacing one of
  // the same name. The app's stored token stays as it was and no longer belongs to the session.
  const { signIn, kept } = visit(service);
  await signIn(person);
  const [name = '', value = ''] = kept.cookie.split('=');
  await page.context().addCookies([{ name, value, url: service.url }]);
}

test('coming back to the app refreshes what it shows, but does not ask who is there', async (t) => {
  const { page } = await signIn(t);
  await seen(page, 'Complete Application').waitFor();
  // Listening starts once the home screen is there, so that the requests of the sign-in itself are
  // not counted.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  // The wait is set up before leaving, or the response could slip past. It also marks the moment
  // when refreshing is under way; checking earlier would prove nothing.
  const refetched = page.waitForResponse(/count\/drafts/);
  await leaveAndReturn(page);
  await refetched;
  assert.ok(!asked.includes('/server/user/me'));
});

test('a session that has ended leads to the sign-in, whatever the person does next', async (t) => {
  const waysOn = {
    list: (page: Page) => openScreen(page, 'My Applications'),
    form: (page: Page) => seen(page, 'Complete Application').click(),
    application: (page: Page) => seen(page, 'Acknowledgement of Registered Marriage').click(),
    download: (page: Page) => seen(page, 'Download').click(),
    return: leaveAndReturn,
  };
  for (const [name, goOn] of Object.entries(waysOn)) {
    await t.test(name, async (t) => {
      const { page } = await signIn(t);
      await seen(page, 'Complete Application').waitFor();
      // The app is not told: it still holds its token and shows its lists, and finds out only when
      // its next request is refused.
      await page.context().clearCookies();
      await goOn(page);
      await page.getByRole('button', { name: 'Login' }).waitFor();
      assert.equal(await storedToken(page), null);
    });
  }
});

test('the next person on the phone sees nothing of the last one', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  await seen(page, 'Complete Application').waitFor();
  await page.context().clearCookies();
  await openScreen(page, 'Notifications');
  // Neither request is ever answered, so nothing new can cover up what is left of the last person.
  // Anything kept from before would stay on the screen.
  for (const path of ['/server/form/', '/server/certificate/']) service.instead.set(path, () => new Promise(() => {}));
  await enterPassword(phone, KIRAN);
  await enterOtp(phone);
  // Without this wait the count below could be zero just because the home screen is not there yet.
  await seen(page, 'Apply Now').waitFor();
  assert.equal(await page.getByText(/Complete Application|Download/).count(), 0);
});

test('what the last person asked for is answered to nobody else', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  const certificate = service.state.applications.find(({ completed }) => completed)!;
  // Each of these answers would do harm if it were taken for the next person's: the first would
  // end their session, the second would show them an error, and the third would hand them a
  // certificate.
  const answers = {
    '/server/user/me': () => Response.json({ error: 'Asha has left' }, { status: 401 }),
    '/server/form/online': () => Response.json({ error: 'Asha has one already' }, { status: 400 }),
    [`/server/certificate/download/${certificate.id}`]: () => new Response('%PDF-1 %%EOF'),
  };
  const late = Promise.withResolvers<void>();
  // All three answers hang on the one promise and are let go together. The waits for the requests
  // are set up here, before the taps that cause them.
  const asked = Object.entries(answers).map(([path, answer]) => {
    service.instead.set(path, () => late.promise.then(answer));
    return page.waitForRequest(`**${path}`);
  });
  const opened: string[] = [];
  page.on('download', (download) => opened.push(download.suggestedFilename()));
  // Whoever closes a page of the portal may be somebody else: the app asks.
  await visitPortal(page, seen(page, 'Complete Application'));
  await seen(page, 'Acknowledgement of Registered Marriage').click();
  await seen(page, 'Download').click();
  // All three questions must be on their way before the logout, or there would be no late answer
  // to test.
  await Promise.all(asked);

  await openScreen(page, 'Settings');
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Login' }).waitFor();
  // New requests get the service's own answers again, which the next sign-in needs. The three
  // already asked go on waiting for `late`.
  service.instead.clear();
  await enterPassword(phone, KIRAN);
  await enterOtp(phone);
  await seen(page, 'Apply Now').waitFor();
  late.resolve();
  await openScreen(page, 'Drafts');
  await seen(page, 'No drafts found').waitFor();
  assert.equal(await page.getByText(/Asha|Error/).count(), 0);
  assert.deepEqual(opened, []);
  // The late 401 was meant for the old session and must not have thrown away the new token.
  assert.ok(await storedToken(page));
});

test('a new sign-in inside the portal costs the app one refusal at most', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  // It is the same person but a new session, so the token that the app holds is refused at the
  // first change it asks for.
  await signInBehindTheApp(phone, ASHA);
  const service = seen(page, 'Acknowledgement of Registered Marriage');
  const newToken = page.waitForResponse('**/csrf/token');
  await service.click();
  await page.getByText('Error creating form').waitFor();
  // Waits for the whole body, not just the headers, so that the second tap does not come before
  // the new token has arrived.
  await (await newToken).finished();
  await service.click();
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
});

test('when somebody else has signed in inside the portal, the app is theirs', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  await openScreen(page, 'My Applications');
  const application = seen(page, 'IS-2026-200414');
  await application.click();
  await portal(page).getByText('Declaration of Legal Heirs').first().waitFor();
  await signInBehindTheApp(phone, KIRAN);
  // The list cannot be fetched again, so the application can vanish only because the app has
  // thrown away what it kept of the last person.
  service.instead.set('/server/form/', () => new Promise(() => {}));
  await page.getByRole('button', { name: 'Close' }).click();
  await page.waitForURL('**/my-applications');
  await application.waitFor({ state: 'hidden' });

  await openScreen(page, 'Services');
  await seen(page, 'Complaints').click();
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
  // The new application is expected at the front of the list. Its owner shows that the app works
  // with the new session, not just that the old list is gone.
  assert.equal(service.state.applications[0]?.createdBy.id, KIRAN.user.id);
});

test('neither a lost signal nor a failing server takes the form away', async (t) => {
  const { page } = await signIn(t);
  // None of these says that the session has ended. The 403 is the tricky one: its status looks
  // like a refusal, but its body is a web page and not an answer in JSON.
  const faults = {
    signal: (route: Route) => route.abort(),
    server: (route: Route) => route.fulfill({ status: 502, body: '<h1>Bad gateway</h1>' }),
    gateway: (route: Route) => route.fulfill({ status: 403, body: '<h1>Forbidden</h1>' }),
  };
  for (const [name, fail] of Object.entries(faults)) {
    const draft = seen(page, 'Complete Application');
    await draft.waitFor();
    await page.route('**/user/me', fail);
    const question = page.waitForRequest('**/user/me');
    await draft.click();
    // For an aborted request this gives null instead of throwing, so the same line serves all
    // three faults.
    await (await question).response();
    await portal(page).getByRole('button', { name: 'Continue' }).click();
    assert.ok(await page.getByRole('button', { name: 'Close' }).isVisible(), name);
    // The fault has to be lifted before the app is opened anew, or the next round would not reach
    // the home screen.
    await page.unroute('**/user/me');
    await page.goto('');
  }
});

test('a start without a signal ends no session; when it goes on, the person can do everything', async (t) => {
  const { page } = await signIn(t);
  await page.route('**/server/**', (route) => route.abort());
  await page.reload();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();

  await page.unrouteAll();
  // The session cookie is still there but the token is gone, so the app has to fetch another one
  // before a service can be opened.
  await page.evaluate(() => localStorage.removeItem('csrf'));
  await tryAgain.click();
  await seen(page, 'Acknowledgement of Registered Marriage').click();
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
});

test('whoever is not told that they are signed in can sign in again', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  const login = page.getByRole('button', { name: 'Login' });
  // This stays in place during the sign-in below, so the home screen has to come up without
  // `/server/user/me` ever saying who is there.
  service.instead.set('/server/user/me', () => new Response('Internal error', { status: 500 }));
  await page.reload();
  await page.getByRole('button', { name: 'Sign in again' }).click();
  await enterPassword(phone);
  await enterOtp(phone);
  await seen(page, 'Apply Now').waitFor();

  // Not every server says it in the same way.
  const refuse = () => new Response('Unauthorized', { status: 401 });
  // Even the logout is refused with a 401 here. That means there is no session left to end, so it
  // has to lead to the sign-in, unlike the 500 in the next test.
  for (const path of ['/server/user/me', '/server/auth/logout']) service.instead.set(path, refuse);
  await openScreen(page, 'Settings');
  await page.getByRole('button', { name: 'Logout' }).click();
  await login.waitFor();
  await page.goto('');
  await login.waitFor();
});

test('logging out', async (t) => {
  const { page, service } = await signIn(t);
  await openScreen(page, 'Settings');
  const logout = page.getByRole('button', { name: 'Logout' });

  // Both parts share one page, so their order counts: this one must leave the person signed in for
  // the next one to log out.
  await t.test('a refusal changes nothing', async () => {
    service.instead.set('/server/auth/logout', () => Response.json({ error: 'Not now' }, { status: 500 }));
    const refusal = page.waitForResponse(/logout/);
    await logout.click();
    // The checks below would pass before the answer had come, too, and only mean something after
    // it.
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
    // Opening a screen by its address starts the app anew, which shows that more than the picture
    // on the screen has changed.
    await page.goto('drafts');
    await login.waitFor();
  });
});
