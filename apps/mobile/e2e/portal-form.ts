import type { FrameLocator } from 'playwright-core';

const PAPER = { name: 'paper.pdf', mimeType: 'application/pdf', buffer: Buffer.from('Paper') };
const PHOTO = { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from('Photo') };

/**
 * Answers questions by their names, whatever they are answered with. A choice is named by its beginning; for a file
 * the answer is "paper" or "photo".
 */
export async function answer(form: FrameLocator, section: string, answers: Record<string, string>) {
  for (const [question, given] of Object.entries(answers)) {
    const control = form.getByRole('region', { name: section, exact: true }).getByLabel(question, { exact: true });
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
