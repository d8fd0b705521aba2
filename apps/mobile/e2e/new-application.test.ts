/*
 * Checks how an application is started from a service card, and that slow, lost or refused answers
 * neither start too many nor open the wrong one. A service without a fast track starts at once,
 * while marriage first asks in a dialog. The tests hold back requests or answers, act in the
 * meantime and then let them go, so the order of release is what they are about. Results are read
 * from service.state and from the addresses the portal is opened with.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { openScreen, type Phone, portal, seen, signIn, visitPortal } from './phone.ts';

/**
 * A name given as a string matches any part of the accessible name. Hidden screens stay in the
 * page, so only visible buttons count.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

/** Presses what starts an application, and tells which one the portal opens. */
async function startBy({ page, service }: Phone, choice: string) {
  const path = await visitPortal(page, button(page, choice));
  // The portal's path carries the id of the new application, which leads to its record in the
  // service. The record tells the service and whether the fast track was chosen.
  const application = service.state.applications.find(({ id }) => path === `/form/${id}`)!;
  return [application.service.nameEnglish, application.isApplyingForTatkal];
}

test('an application starts at once, or after a choice where there is a fast track', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  await button(page, 'View All').first().click();
  // The home screen, which is about to go, has the same card.
  await page.waitForURL('**/services');
  assert.deepEqual(await startBy(phone, 'Complaints'), ['Complaints', false]);

  const marriage = button(page, 'Registration of Marriage Register');
  await marriage.click();
  assert.deepEqual(await startBy(phone, 'Tatkal Service Decision within - 3 days'), ['Registration of Marriage', true]);
  await marriage.click();
  assert.deepEqual(await startBy(phone, 'Standard Service Decision within - 15 days'), [
    'Registration of Marriage',
    false,
  ]);

  // The three applications started above are part of this count.
  await button(page, 'Drafts 5').waitFor();
  await openScreen(page, 'Drafts');
  // nth counts from zero, so this waits for the fifth draft.
  await button(page, /Complete Application/)
    .nth(4)
    .waitFor();
});

test('a double tap starts one application', async (t) => {
  const { page, service } = await signIn(t);
  const before = service.state.applications.length;
  await openScreen(page, 'Services');
  await seen(page, 'Complaints').dblclick();
  // The form must be open before applications are counted, or a count taken too early would prove
  // nothing.
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
  assert.equal(service.state.applications.length, before + 1);
});

test('whoever corrects the choice gets the form of the last one, whatever becomes of the first', async (t) => {
  const ends = { answered: (route: Route) => route.continue(), lost: (route: Route) => route.abort() };
  for (const [name, end] of Object.entries(ends)) {
    await t.test(name, async (t) => {
      const { page, service } = await signIn(t);
      const sent: Route[] = [];
      // Holds every request for a new application without answering, so that the test decides when
      // and how each ends.
      await page.route('**/form/online', (route) => void sent.push(route));
      await openScreen(page, 'Services');
      await button(page, 'Registration of Marriage Register').click();
      const standard = button(page, 'Standard Service');
      await button(page, 'Tatkal Service').click();
      // Corrects the first choice with a double tap, which must send one request and not two.
      await standard.dblclick();
      await standard.getByRole('progressbar').waitFor();
      // One request for Tatkal and one for Standard.
      assert.equal(sent.length, 2);

      const opened = page.waitForRequest(/\?hideAppShell=true$/);
      const [first, last] = sent as [Route, Route];
      await end(first);
      // Waits until the first request is over, also when it was aborted, before the last is let
      // through. This fixes the order in which the app learns of them.
      await first.request().response();
      await last.continue();
      const { pathname } = new URL((await opened).url());
      const application = service.state.applications.find(({ id }) => pathname === `/form/${id}`);
      assert.equal(application?.isApplyingForTatkal, false);
      // A lost first request must not be reported either, since its choice no longer matters.
      assert.equal(await page.getByText('Error creating form').count(), 0);
    });
  }
});

test('no application starts when one thinks better of it, or when the server refuses', async (t) => {
  const { page, service } = await signIn(t);
  const before = service.state.applications.length;
  const dialog = page.getByRole('dialog');
  const marriage = button(page, 'Registration of Marriage Register');
  for (const leave of [
    () => button(page, 'Cancel').click(),
    () => button(page, 'Close').click(),
    () => page.keyboard.press('Escape'),
  ]) {
    await marriage.click();
    await dialog.waitFor();
    await leave();
    await dialog.waitFor({ state: 'hidden' });
  }
  // The dialog was opened and left three times, by both buttons and by the Escape key, and no
  // application may have come of it.
  assert.equal(service.state.applications.length, before);

  service.instead.set('/server/form/online', () => Response.json({ error: 'Closed until Monday' }, { status: 400 }));
  await marriage.click();
  await button(page, 'Standard Service').click();
  await page.getByText('Error creating form').waitFor();
  await page.getByText('Closed until Monday').waitFor();
  await dialog.waitFor({ state: 'hidden' });
});

test('a form that opens late takes the question about another service away', async (t) => {
  const { page, service } = await signIn(t);
  // A promise settled by hand lets the test open the dialog while the first request is still
  // waiting.
  const late = Promise.withResolvers<Response>();
  service.instead.set('/server/form/online', () => late.promise);
  await openScreen(page, 'Services');
  await seen(page, 'Complaints').click();
  await button(page, 'Registration of Marriage Register').click();
  const dialog = page.getByRole('dialog');
  await dialog.waitFor();
  // An existing draft serves as the late answer, so the portal has a real form to open.
  const draft = service.state.applications.find(({ status }) => status === 'DRAFT');
  late.resolve(Response.json(draft, { status: 201 }));
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
  await dialog.waitFor({ state: 'hidden' });
  await button(page, 'Close').click();
  await page.waitForURL('**/services');
  // Closing the portal must not bring the question about marriage back.
  assert.ok(await dialog.isHidden());
});

test('a late answer leads nobody away from what they have opened meanwhile', async (t) => {
  const { page, service } = await signIn(t);
  const opened: string[] = [];
  // Collects the addresses by which the portal is opened, to be counted at the end.
  page.on('request', (request) => request.url().includes('login-with-token') && opened.push(request.url()));
  const actions = [
    { screen: 'Services', name: 'Complaints', path: '/server/form/online', refresh: /count\/drafts/ },
    {
      screen: 'Notifications',
      name: 'A hearing is scheduled',
      path: '/server/notifications/mark-as-read',
      refresh: /notifications\/$/,
    },
  ];
  for (const { screen, name, path, refresh } of actions) {
    const late = Promise.withResolvers<Response>();
    service.instead.set(path, () => late.promise);
    await openScreen(page, screen);
    const question = page.waitForRequest(`**${path}`);
    await seen(page, name).click();
    // The request has to be under way before the person moves on, or there would be no late answer
    // to test.
    await question;
    await openScreen(page, 'Drafts');
    await seen(page, 'Complete Application').click();
    await portal(page).getByRole('button', { name: 'Continue' }).waitFor();

    // The app refreshes this list or count after the late answer, so its response shows that the
    // answer has been dealt with.
    const refreshed = page.waitForResponse(refresh);
    late.resolve(Response.json({ id: 'late' }, { status: 201 }));
    await refreshed;
    await button(page, 'Close').click();
  }
  await openScreen(page, 'Settings');
  // Each round opens one draft, which makes two. Had the late answers opened the portal as well,
  // there would be more.
  assert.equal(opened.length, actions.length);
});
