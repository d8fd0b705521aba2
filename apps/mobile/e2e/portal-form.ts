import type { FrameLocator, Page } from 'playwright-core';
import { openScreen, seen } from './phone.ts';

const PAPER = { name: 'paper.pdf', mimeType: 'application/pdf', buffer: Buffer.from('Paper') };
const PHOTO = { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from('Photo') };

/** An address outside the state, and the places that it lies in. */
export const inSurajgarh = { State: 'Kaldesh', District: 'Surajgarh', Tehsil: 'Surajgarh' };
export const atHome = { ...inSurajgarh, 'Full Address': '4 Fort Road' };

/** Chooses a service; the application is filled in in the portal's frame. */
export async function apply(page: Page, service: string) {
  await openScreen(page, 'Services');
  await seen(page, service).click();
  return page.frameLocator('iframe[title=Portal]');
}

/** The same where the service can be had on a fast track, too. */
export async function applyStandard(page: Page, service: string) {
  const form = await apply(page, service);
  await page.getByRole('button', { name: 'Standard Service' }).click();
  return form;
}

export const goOn = (form: FrameLocator) => form.getByRole('button', { name: 'Continue' }).click();

/** By the name of the question. A choice is named by its beginning; for a file the answer is "paper" or "photo". */
export type Answers = Record<string, string>;

/** Answers questions, whatever they are answered with. A section can ask the same of several people: `of` counts them. */
export async function answer(form: FrameLocator, section: string, answers: Answers, of?: number) {
  for (const [question, given] of Object.entries(answers)) {
    const controls = form.getByRole('region', { name: section, exact: true }).getByLabel(question, { exact: true });
    const control = of === undefined ? controls : controls.nth(of);
    const kind = await control.evaluate((element: HTMLInputElement) => element.role ?? element.type);
    const choice = new RegExp(`^\\s*${given}`);
    if (kind === 'combobox') {
      await control.press('Enter');
      await form.getByRole('dialog').getByRole('button', { name: choice }).press('Enter');
    } else if (kind === 'group') await control.getByLabel(choice).press('Space');
    else if (kind === 'checkbox') await control.press('Space');
    else if (kind === 'file') await control.setInputFiles(given === 'photo' ? PHOTO : PAPER);
    else {
      await control.fill(given);
      await control.press('Enter');
    }
  }
}

/** Sends the application, and finds it in the list. */
export async function submit(page: Page, form: FrameLocator, service: string) {
  await form.getByRole('button', { name: 'Submit application' }).click();
  await form.getByText('Your application has been submitted').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await openScreen(page, 'My Applications');
  await page
    .getByRole('button', { name: new RegExp(`${service}.*Pending`, 'is') })
    .first()
    .waitFor();
}

/** Declares all that is to be declared, and sends the application. */
export async function send(page: Page, form: FrameLocator, service: string) {
  const declarations = form.getByRole('region', { name: 'Declaration' }).getByRole('checkbox');
  await declarations.first().waitFor();
  for (const box of await declarations.all()) await box.press('Space');
  await submit(page, form, service);
}
