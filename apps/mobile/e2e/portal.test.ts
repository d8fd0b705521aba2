/*
 * Drives the app in a browser and checks the bar around the portal's frame: where Back, Forward,
 * Reload and Close lead, and what the app shows afterwards. Each test signs in afresh, then shapes
 * what the service will say, either by changing `service.state` directly or by putting an answer
 * for a path into `service.instead`. Such a change has to come before the tap or reload that makes
 * the app ask. Most checks are waits for something on the screen, which fail by timing out.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { openScreen, type Phone, portal, seen, signIn } from './phone.ts';

/**
 * Gives back a function, not a response: a body can be read only once, and a path may be asked for
 * again after a reload.
 */
const html = (text: string) => () => new Response(text, { headers: { 'content-type': 'text/html' } });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * This is the object in the service's state itself, not a copy, so a test that writes to its
 * `status` or `id` changes what the service works with.
 */
const firstDraft = ({ service }: Phone) => service.state.applications.find(({ status }) => status === 'DRAFT')!;

test('a draft opens signed in; closing it leads back to the list as it is by then', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  const draft = firstDraft(phone);
  await openScreen(page, 'Drafts');
  await seen(page, draft.service.nameEnglish).click();
  await portal(page).getByText('Step 1').waitFor();

  // Changed while the frame is open, so only a list fetched anew on closing can drop the draft.
  // The number in the button's name has to follow, too.
  draft.status = 'PENDING';
  await button(page, 'Close').click();
  await page.waitForURL('**/drafts');
  await seen(page, draft.service.nameEnglish).waitFor({ state: 'detached' });
  await button(page, 'Drafts 1').waitFor();
});

test('an id with a percent sign reaches the portal unchanged, also after a reload', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  // The id already holds what looks like escapes. The address keeps `%25` and `%2F` and turns only
  // the space into `%20`; escaping once more would give `%2525`, and the path would not match.
  firstDraft(phone).id = '50%25 a%2Fb';
  const address = '/form/50%25%20a%2Fb';
  service.instead.set(address, html('<p>Here it is</p>'));
  await page.reload();
  await seen(page, 'Complete Application').click();
  await portal(page).getByText('Here it is').waitFor();
  await page.reload();
  await portal(page).getByText('Here it is').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Menu').waitFor();
});

test('the bar goes back and forward in the portal, reloads, and shows where one is', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  let loads = 0;
  // The page is built anew for each request, so the number in it tells a real load from a page
  // that is merely shown again.
  service.instead.set(`/form/${firstDraft(phone).id}`, () =>
    html(`<title>First</title><a href="/x">On</a>${++loads}`)(),
  );
  service.instead.set('/x', html('Second'));
  await seen(page, 'Complete Application').click();
  await page.getByText('First').waitFor();
  assert.ok(await button(page, 'Forward').isDisabled());

  await portal(page).getByText('On').click();
  // The second page has no title of its own, and the bar then shows this name.
  await page.getByText('HVN Veldoria').waitFor();
  await button(page, 'Back').click();
  await button(page, 'Close').waitFor();
  await button(page, 'Forward').click();
  await portal(page).getByText('Second').waitFor();
  await button(page, 'Back').click();
  await button(page, 'Close').waitFor();

  // Counted only now, because going back may have loaded the page again. If it has been served
  // twice so far, the reload must show 3.
  const before = loads;
  await button(page, 'Reload').click();
  await portal(page)
    .getByText(String(before + 1))
    .waitFor();
});

test('back leads through the steps of an application, which closes on the first one and once it is sent', async (t) => {
  const { page } = await signIn(t);
  const form = portal(page);
  const step = (name: string) => form.getByRole('heading', { name, level: 1 }).waitFor();
  await openScreen(page, 'Clarifications');
  await seen(page, 'Complaints').click();
  await form.getByLabel('Inactioned Application Id').fill('IS-2026-200414');
  await form.getByLabel('Inactioned Application Id').press('Enter');
  await button(page, 'Back').click();
  await step('Details of Complainant');
  await button(page, 'Close').waitFor();
  await button(page, 'Forward').click();
  await step('Complaint against Inaction');

  await form.getByRole('button', { name: 'Send answer' }).click();
  await step('Your answer has been sent');
  await button(page, 'Close').waitFor();
  // Going forward after sending must not bring the steps back: Close still has to leave the
  // application.
  await button(page, 'Forward').click();
  await button(page, 'Close').click();
  await page.waitForURL('**/clarifications');
});

test('an application that has been sent elsewhere leaves no steps to go back through', async (t) => {
  const { page, service } = await signIn(t);
  await openScreen(page, 'Drafts');
  await seen(page, 'Complaints').click();
  await portal(page).getByText('Step 1').click();
  await portal(page).getByRole('button', { name: 'Declaration' }).click();
  await button(page, 'Back').waitFor();
  // Whichever application is open, it is no longer a draft when the frame is reloaded. Back was
  // there just before, so Close can only come from the steps being dropped.
  for (const application of service.state.applications) application.status = 'PENDING';
  await button(page, 'Reload').click();
  await button(page, 'Close').click();
  await page.waitForURL('**/drafts');
});

test('a page whose sign-in got lost on the way is loaded again by the reload button', async (t) => {
  const { page, service } = await signIn(t);
  const before = service.state.applications.length;
  // The request reaches the service and only its answer is lost. With `times: 1` the reload gets
  // through, and the count at the end shows that it has not created a second application.
  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort());
  await page.route(/login-with-token/, loseAnswer, { times: 1 });
  await openScreen(page, 'Services');
  await seen(page, 'Complaints').click();
  await button(page, 'Reload').click();
  await portal(page).getByRole('button', { name: 'Continue' }).waitFor();
  assert.equal(service.state.applications.length, before + 1);
});

test('ids too long for a sign-in token bring a sentence', async (t) => {
  const phone = await signIn(t);
  // The app learns of the long id only by the reload that follows.
  firstDraft(phone).id = 'x'.repeat(80);
  await phone.page.reload();
  await seen(phone.page, 'Complete Application').click();
  await phone.page.getByText("This page can't be opened in the app").waitFor();
});
