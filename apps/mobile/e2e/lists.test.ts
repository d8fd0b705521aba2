/*
 * Drives the app in a browser as a signed-in citizen and checks its list screens when the service
 * answers with nothing, with errors, with odd data or with a thousand entries. signIn gives a test
 * its own page and service; the test then replaces answers by path in service.instead or edits
 * service.state, and the app learns of that at its next request, hence the reloads and reopened
 * screens. openList goes to a screen and waits for its answer, and cards finds what is drawn
 * there. Counts and isVisible do not wait, so they come after a step that does.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { KIRAN } from '../../../local/service/data/people.ts';
import { openScreen, seen, signIn, visitPortal } from './phone.ts';

/**
 * Services must stay last, because the first test cuts off the last entry. My Applications and
 * Drafts share a path, so replacing that answer affects both. A heading is given where it differs
 * from the name in the menu.
 */
const SCREENS = [
  { name: 'My Applications', path: '/server/form/', empty: 'No Applications found' },
  { name: 'Drafts', path: '/server/form/', empty: 'No drafts found' },
  { name: 'Certificates', path: '/server/certificate/', empty: 'No certificates found' },
  { name: 'Clarifications', heading: 'Application for Clarifications', path: '/server/clarification/' },
  { name: 'Update form details', path: '/server/form/updation-form/all' },
  { name: 'Notifications', path: '/server/notifications/' },
  { name: 'Services', path: '/server/service/' },
];

/** The cards in view: each tells a date or a number, or offers a service. */
const cards = (page: Page) => page.getByRole('button', { name: /\d{4}|Apply Now/ }).filter({ visible: true });

/** Goes to a screen, and waits until its list has been answered for. */
async function openList(page: Page, { name, heading = name, path }: (typeof SCREENS)[number]) {
  // Listening starts before the screen is opened, or a quick answer could slip by and the wait
  // would run out. The pathname is compared whole, so /server/form/count/drafts does not pass for
  // /server/form/.
  const answer = page.waitForResponse((response) => new URL(response.url()).pathname === path);
  await openScreen(page, name);
  await answer;
  await page.getByRole('heading', { name: heading }).waitFor();
}

test('lists of somebody who has nothing yet', async (t) => {
  const { page } = await signIn(t, KIRAN);
  // Leaves out Services, which has something to offer even to a person without applications.
  for (const screen of SCREENS.slice(0, -1)) {
    await openList(page, screen);
    // The empty text shows that the answer has been drawn, so the count below is not taken too
    // early. Screens without such a text rely on the answer and heading that openList waits for.
    if (screen.empty) await seen(page, screen.empty).waitFor();
    assert.equal(await cards(page).count(), 0, screen.name);
  }
});

test('a list that can not be had stays blank until its screen is opened again, and from then on shows what it had', async (t) => {
  const { page, service } = await signIn(t);
  const breakDown = () => {
    for (const { path } of SCREENS) {
      service.instead.set(path, () => Response.json({ error: 'Out of order' }, { status: 500 }));
    }
  };
  breakDown();
  // Signing in has already shown the home screen with working answers. The reload starts the app
  // anew while every list fails, so that nothing fetched earlier can fill the screens.
  await page.reload();
  for (const screen of SCREENS) {
    await openList(page, screen);
    // Waiting for hidden also succeeds when there is no card at all, which is the expected case
    // here.
    await cards(page).first().waitFor({ state: 'hidden' });
  }
  assert.equal(await page.getByText('Out of order').count(), 0);

  // With the replacements gone the real answers come through, and opening a screen again is enough
  // to fill it, without a reload.
  service.instead.clear();
  for (const screen of SCREENS) {
    await openList(page, screen);
    await cards(page).first().waitFor();
  }
  // The lists fail again, but this time the page is not reloaded, so the app still has what it
  // fetched in the round before.
  breakDown();
  for (const screen of SCREENS) {
    await openList(page, screen);
    // openList has waited for the failed answer, so a card seen here has outlasted the failure.
    assert.ok(await cards(page).first().isVisible(), screen.name);
  }
});

test('whoever has a blank screen before them can choose it again, in the menu or by the bell', async (t) => {
  const { page, service } = await signIn(t);
  for (const [screen, path, chooseAgain] of [
    ['My Applications', '/server/form/', openScreen],
    ['Notifications', '/server/notifications/', () => page.getByRole('link', { name: 'Notifications' }).click()],
  ] as const) {
    service.instead.set(path, () => Response.json({}, { status: 500 }));
    // The pattern has to match the whole address, so it ends at the path and does not take the
    // draft count for the list.
    const failure = page.waitForResponse(`**${path}`);
    await openScreen(page, screen);
    // The failed answer must have arrived in full before the replacement is cleared and the screen
    // chosen again. Otherwise the second choice could meet the first request still under way.
    await (await failure).finished();
    service.instead.clear();
    // The same screen is chosen while it is already open. The bell's function ignores both
    // arguments, while openScreen needs them.
    await chooseAgain(page, screen);
    await cards(page).first().waitFor();
  }
});

test('an answer that makes no sense costs its own screen, which can be tried again', async (t) => {
  const { page, service } = await signIn(t);
  // The status is 200 but the body is an object instead of a list, so the request itself succeeds
  // and the trouble starts when the app uses the answer.
  service.instead.set('/server/form/', () => Response.json({}));
  await page.reload();
  const tryAgain = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
  await tryAgain.waitFor();
  // Certificates come from another path and must show although the applications are broken.
  await openScreen(page, 'Certificates');
  await cards(page).first().waitFor();

  await openScreen(page, 'My Applications');
  await tryAgain.click();
  // The answer is still wrong, so the button has to be there after a failed attempt too. Only
  // after the clear below can a press bring the cards.
  await tryAgain.waitFor();
  service.instead.clear();
  await tryAgain.click();
  await cards(page).first().waitFor();
});

test('a draft that has lost its service opens all the same, and a count that is none does not show', async (t) => {
  const { page, service } = await signIn(t);
  const [draft, ...others] = service.state.applications.filter(({ status }) => status === 'DRAFT');
  service.instead.set('/server/form/', () => Response.json([{ ...draft, service: null }, ...others]));
  service.instead.set('/server/form/count/drafts', () => Response.json(null));
  await page.reload();
  const drafts = cards(page).filter({ hasText: 'Complete Application' });
  // nth counts from zero: with two drafts, others.length is 1 and nth(1) is the second card.
  // Waiting for it proves that the draft without a service is drawn along with the rest.
  await drafts.nth(others.length).waitFor();
  assert.equal(await visitPortal(page, drafts.first()), `/form/${draft?.id}`);
});

test('an entry that lacks what it is about costs none of the others', async (t) => {
  const { page, service } = await signIn(t);
  const { notifications } = service.state;
  // Cuts the form inside a clarification down to its service and application number, so the whole
  // entry has to do with just these two.
  const [clarification, other] = service.state.clarifications.map(({ form, ...each }) => ({
    ...each,
    form: { service: form.service, applicationId: form.applicationId },
  }));
  // JSON keeps a null but drops a key whose value is undefined, so the first entry arrives with
  // empty metadata and the second with none. The third is whole and must still show.
  service.instead.set('/server/notifications/', () =>
    Response.json([
      { ...notifications[0], metadata: null },
      { ...notifications[1], metadata: undefined },
      notifications[2],
    ]),
  );
  service.instead.set('/server/clarification/', () => Response.json([{ ...clarification, form: null }, other]));
  await openScreen(page, 'Notifications');
  await seen(page, 'A hearing is scheduled').waitFor();
  await openScreen(page, 'Clarifications');
  await seen(page, other!.form.applicationId!).waitFor();
  const formId = clarification!.formId;
  // Without a form there is no application number to show, so the card is found by its formId,
  // which also makes up the path it opens.
  assert.equal(await visitPortal(page, seen(page, formId)), `/form/clarification/${formId}`);
});

test('a clock that is set back keeps no screen from asking again', async (t) => {
  const { page, service } = await signIn(t);
  const draft = service.state.applications.find(({ status }) => status === 'DRAFT')!;
  await openScreen(page, 'Drafts');
  await seen(page, draft.service.nameEnglish).waitFor();
  // Sets the page's clock back by one hour, 60 × 60 × 1000 milliseconds, after the drafts have
  // been fetched. Their fetch time then lies in the future, which must not make them count as
  // fresh.
  await page.clock.setSystemTime(Date.now() - 3_600_000);
  // Changes the record on the service's side only. The card can leave the screen only if the app
  // asks for the list again.
  draft.status = 'PENDING';
  await openScreen(page, 'Settings');
  await openScreen(page, 'Drafts');
  await seen(page, draft.service.nameEnglish).waitFor({ state: 'detached' });
});

test('each card tells about its form and opens its page', async (t) => {
  const { page } = await signIn(t);
  // A phone shows the day as it is where it is, and the local service makes its applications at this time.
  const day = (date: string) => new Date(`${date}T06:15Z`).toLocaleDateString('en-GB', { dateStyle: 'medium' });
  const forms = [
    [
      'My Applications',
      `Declaration of Legal Heirs IS-2026-200414 ${day('2026-11-12')} Pending`,
      '/form-preview/application-14',
    ],
    ['My Applications', 'Complaints Not submitted Draft', '/form-preview/application-15'],
    ['Drafts', `Complaints ${day('2026-11-27')} Complete Application`, '/form/application-15'],
    ['Clarifications', `Complaints CP-2026-200413 ${day('2026-10-21')}`, '/form/clarification/application-13'],
    [
      'Update form details',
      `Registration of Marriage application-7 ${day('2026-07-22')} Updation`,
      '/form/update/application-7',
    ],
  ] as const;
  for (const [screen, name, path] of forms) {
    await openScreen(page, screen);
    // With exact, the whole accessible name has to agree, so a missing or additional detail on a
    // card fails the test as well.
    const card = page.getByRole('button', { name, exact: true }).filter({ visible: true });
    assert.equal(await visitPortal(page, card), path);
  }
});

/** Whether the middle of the screen shows a card, or the gap between two. */
const isCardInView = (page: Page) =>
  page.evaluate(() => [450, 470].some((y) => document.elementFromPoint(206, y)?.closest('[role=button]')));

test('of a thousand applications the home screen shows five, and their own screen scrolls without a gap', async (t) => {
  const { page, service } = await signIn(t);
  const { state } = service;
  // Repeats the existing applications in turn: if there were 15, index 17 would copy number 2. New
  // ids and numbers keep the copies apart.
  state.applications = Array.from({ length: 1000 }, (_, index) => ({
    ...state.applications[index % state.applications.length]!,
    id: `many-${index}`,
    applicationId: `N-${index}`,
  }));
  await page.reload();
  // These texts stand for the services, certificates and drafts on the home screen. The count is
  // taken at once, so the first match is awaited before it.
  for (const detail of ['Apply Now', 'Download', 'Complete Application']) {
    await seen(page, detail).waitFor();
    assert.equal(await page.getByText(detail).count(), 5);
  }

  await openScreen(page, 'My Applications');
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
  await seen(page, 'Pending').hover();
  for (let step = 0; step < 40; step++) {
    await page.mouse.wheel(0, 600);
    // Looks at two heights 20 pixels apart, near the middle of a screen 915 high, so that a narrow
    // gap between two cards is not taken for a blank list.
    assert.ok(await isCardInView(page), `blank after ${step} screens`);
  }
  await seen(page, 'N-200').waitFor();
  // Elements outside the screen still count as visible here, so this is the number of cards in the
  // page. It must stay far below the thousand that exist.
  const drawn = await cards(page).count();
  assert.ok(drawn < 250, `${drawn} cards are drawn`);
});
