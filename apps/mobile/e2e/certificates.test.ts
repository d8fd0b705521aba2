/*
 * Downloads one certificate, checks its file name and content, then removes the token from the
 * browser's storage and expects the same tap to end in an error message without a request.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { openScreen, signIn } from './phone.ts';

test('a certificate is downloaded under its number; without a token nothing is asked for', async (t) => {
  const { page } = await signIn(t);
  await openScreen(page, 'Certificates');
  const certificate = page
    .getByRole('button', { name: 'Registration of Will WR-2026-200404' })
    .filter({ visible: true });
  // Waiting starts before the click, or a quick download could be over unnoticed.
  const downloaded = page.waitForEvent('download');
  await certificate.click();
  const download = await downloaded;
  assert.equal(download.suggestedFilename(), 'WR-2026-200404.pdf');
  // Latin-1 turns each byte into one character, so a binary file can be searched as text.
  const content = readFileSync(await download.path(), 'latin1');
  assert.match(content, /^%PDF-.*WR-2026-200404/s);

  await page.evaluate(() => localStorage.removeItem('csrf'));
  page.on('request', (request) => assert.doesNotMatch(request.url(), /download/));
  await certificate.click();
  await page.getByText('Error downloading certificate').waitFor();
  await page.getByText('Something went wrong. Please try again').waitFor();
});
