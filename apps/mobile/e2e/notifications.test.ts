/*
 * Checks the wording of the notifications and what a press on one does. The first test compares
 * the whole text of the screen with MESSAGES, the second presses single notifications and then
 * marks the rest as read. Read ones carry a time, which readMarks counts. Each test has a service
 * of its own, so the marks set in one do not show in the other.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { seen, signIn, visitPortal } from './phone.ts';

// The browser takes it over: a phone shows times as they are where it is.
process.env.TZ = 'Asia/Kolkata';

/**
 * The text below the "Mark all as read" button, in the order of the screen. The line with the date
 * and time alone is a read mark, and four notifications have one from the start.
 */
const MESSAGES = `
Your application for Declaration of Legal Heirs has been published successfully.
Your application number is IS-2026-200414
Your application for Complaints with application number CP-2026-200413 requires clarification.
A hearing is scheduled with Meera Joshi on 14 Jan 2027 11:00 am
01 Dec 2026 10:15:am
Congratulations! 🎉 Your application for Live-in Relationship Statement has been successfully approved.
You can now view your application details using the following information:
Application Number: LR-2026-200405
Registration Number: VD-REG-LR-2026-200405
We're sorry to inform you that your application for Access to Registry Data has been rejected.
Your application number is AD-2026-200411.
Your appeal application for Complaints with application number CP-2026-200412 requires clarification.
01 Dec 2026 10:15:am
We have raised a request to the Meera Joshi to reschedule the hearing to 21 Jan 2027 02:30 pm
Meera Joshi has approved your request to reschedule the hearing to 21 Jan 2027 02:30 pm
Meera Joshi has rejected your request reschedule the hearing to 21 Jan 2027 02:30 pm. The hearing date is not changed.
01 Dec 2026 10:15:am
An appeal has been raised for Registration of Codicil service with CR-2026-200410 application ID
An appeal has been approved for Live-in Relationship Statement service with AP-2026-000118 application ID at 30 Aug 2026 12:30 pm
An appeal has been rejected for Registration of Divorce or Nullity service with AP-2026-000118 application ID at 28 Aug 2026 12:30 pm
01 Dec 2026 10:15:am
A complaint has been approved with ID CP-2026-200390
We would like to inform you that a notice has been issued due to your failure to take action on the application PL-2026-200408 within the specified timeline. Please address this matter promptly to avoid further escalation.
`;

const openNotifications = (page: Page) => page.getByRole('link', { name: 'Notifications' }).click();
/**
 * The anchors and the colon before am or pm single out read marks such as "01 Dec 2026 10:15:am".
 * Hearing times inside a message, such as "14 Jan 2027 11:00 am", do not match.
 */
const readMarks = (page: Page) => page.getByText(/^\d\d \w{3} \d{4} \d\d:\d\d:[ap]m$/);

test('notifications say what has happened', async (t) => {
  const { page } = await signIn(t);
  await openNotifications(page);
  // This is the last message. The text is read at once, so the list has to be complete by then.
  await seen(page, 'We would like to inform you').waitFor();
  const [, messages] = (await page.locator('body').innerText()).split('Mark all as read');
  assert.equal(messages?.trim(), MESSAGES.trim());
});

test('a notification is marked as read, then opens what it is about', async (t) => {
  const { page, service } = await signIn(t);
  await openNotifications(page);
  const clarification = seen(page, 'Your application for Complaints');
  // The first press is refused by the service. The same notification is pressed again below and
  // has to work then.
  service.instead.set('/server/notifications/mark-as-read', () => Response.json({}, { status: 500 }));
  const refusal = page.waitForResponse(/mark-as-read/);
  await clarification.click();
  await refusal;
  // Cleared only after the refusal has arrived, so that the first press surely meets it.
  service.instead.clear();

  assert.equal(await visitPortal(page, seen(page, 'A hearing is scheduled')), '/hearing/hearing-1');
  assert.equal(await visitPortal(page, clarification), '/form/clarification/application-13');
  // Four marks were there before, so nth(4), the fifth, is one that the presses have added.
  await readMarks(page).nth(4).waitFor();

  await page.getByRole('button', { name: 'Mark all as read' }).click();
  // There are 14 notifications, and nth(13) is the mark of the fourteenth.
  await readMarks(page).nth(13).waitFor();
});
