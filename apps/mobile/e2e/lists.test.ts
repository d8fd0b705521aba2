import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { Application } from '../../../local/service/applications.ts';
import { KIRAN } from '../../../local/service/state.ts';
import { openScreen, seen, signIn } from './phone.ts';

const SCREENS = [
  { name: 'My Applications', path: '/server/form/', empty: 'No Applications found' },
  { name: 'Drafts', path: '/server/form/', empty: 'No drafts found' },
  { name: 'Certificates', path: '/server/certificate/', empty: 'No certificates found' },
  { name: 'Clarifications', path: '/server/clarification/' },
  { name: 'Update form details', path: '/server/form/updation-form/all' },
  { name: 'Notifications', path: '/server/notifications/' },
  { name: 'Services', path: '/server/service/' },
];

/** All that can be pressed below the top bar of the screen in view, but for "Mark all as read". */
const cards = (page: Page) =>
  page.getByRole('button', { name: /\d{4}|Not submitted|Apply Now/ }).filter({ visible: true });

/** Goes to a screen, and waits until its list has been answered for. */
async function openList(page: Page, { name, path }: (typeof SCREENS)[number]) {
  const answer = page.waitForResponse((response) => new URL(response.url()).pathname === path);
  await openScreen(page, name);
  await answer;
  await page
    .getByRole('heading', { name: name === 'Clarifications' ? 'Application for Clarifications' : name })
    .waitFor();
}

test('lists of somebody who has nothing yet', async (t) => {
  const { page } = await signIn(t, KIRAN);
  for (const screen of SCREENS.slice(0, -1)) {
    await openList(page, screen);
    if (screen.empty) await seen(page, screen.empty).waitFor();
    assert.equal(await cards(page).count(), 0, screen.name);
  }
});

test('a list that the server fails to give stays blank, until it is opened again', async (t) => {
  const { page, service } = await signIn(t);
  for (const screen of SCREENS) {
    service.instead.set(screen.path, () => Response.json({ error: 'Out of order' }, { status: 500 }));
    await openList(page, screen);
    assert.equal(await cards(page).count(), 0, screen.name);
    assert.equal(await page.getByText('Out of order').count(), 0);

  }
  service.instead.clear();
  for (const screen of SCREENS) {
    await openList(page, screen);
    await cards(page).first().waitFor();
  }
});

test('each card tells about its form and opens its page', async (t) => {
  const { page } = await signIn(t);
  const forms = [
    [
      'My Applications',
      'Declaration of Legal Heirs IS-2026-200414 12 Nov 2026 Pending',
      '/form-preview/application-14',
    ],
    ['My Applications', 'Complaints Not submitted Draft', '/form-preview/application-15'],
    ['Drafts', 'Complaints 27 Nov 2026 Complete Application', '/form/application-15'],
    ['Clarifications', 'Complaints CP-2026-200413 21 Oct 2026', '/form/clarification/application-13'],
    ['Update form details', 'Registration of Will application-6 09 Jun 2026 Updation', '/form/update/application-6'],
  ] as const;
  for (const [screen, name, path] of forms) {
    await openScreen(page, screen);
    const opened = page.waitForRequest((request) => new URL(request.url()).pathname === path);
    await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
    await opened;
    await page.getByRole('button', { name: 'Close' }).click();
  }
});

test('a thousand applications: the home screen shows five of each list, the others scroll to the last', async (t) => {
  const { page, service } = await signIn(t);
  const { state } = service;
  state.applications = Array.from({ length: 1000 }, (_, index) => {
    const application = state.applications[index % state.applications.length]!;
    return {
      ...application,
      id: `many-${index}`,
      service: { ...application.service, nameEnglish: `Service ${index}` },
    };
  });
  const lists: [string, string, (application: Application) => boolean][] = [
    ['My Applications', 'Completed', () => true],
    ['Certificates', 'Download', ({ completed }) => completed],
    ['Drafts', 'Complete Application', ({ status }) => status === 'DRAFT'],
  ];

  await page.reload();
  for (const [, detail] of lists.slice(1)) {
    await seen(page, detail).waitFor();
    assert.equal(await page.getByText(detail).count(), 5);
  }
  for (const [name, detail, isListed] of lists) {
    await openScreen(page, name);
    await seen(page, detail).hover();
    const last = page.getByText(state.applications.findLast(isListed)!.service.nameEnglish, { exact: true });
    const t0 = Date.now(); let steps = 0;
    while (++steps && (await last.filter({ visible: true }).count()) === 0) await page.mouse.wheel(0, 2000);
    console.log(name, steps, Date.now() - t0);
    assert.ok((await cards(page).count()) < 250, 'draws only what is near');
  }
});
