import { CSRF_TOKEN_KEY } from '../server/client.ts';
import { ofThisSession, waitFor } from '../server/current-session.ts';
import { readItem } from '../server/encrypted-store';
import { env } from '../server/env.ts';
import { openPdf } from './open-pdf';
import type { Certificate } from './use-certificates.ts';

const LONGEST_WAIT = 5 * 60_000;

/** Its mark may come a little late: readers look for it in the first kilobyte. */
const isPdf = (content: ArrayBuffer) =>
  String.fromCharCode(...new Uint8Array(content.slice(0, 1024))).includes('%PDF-');

/** By `fetch`, which sends the session's cookie; the file system's own downloader knows nothing of it. */
async function fetchPdf(id: string) {
  const signal = waitFor(LONGEST_WAIT);
  const token = await readItem(CSRF_TOKEN_KEY);
  if (!token) throw new Error('There is no CSRF token');
  const answer = await fetch(`${env.API_BASE_URL}/certificate/download/${encodeURIComponent(id)}`, {
    headers: { 'x-csrf-token': token },
    signal,
  });
  if (!answer.ok) throw { status: answer.status, body: await answer.json().catch(() => undefined) };
  const content = await answer.arrayBuffer();
  if (!isPdf(content)) throw new Error('The answer is no certificate');
  return content;
}

export async function downloadCertificate({ id, applicationId }: Certificate) {
  openPdf(applicationId ?? id, await ofThisSession(fetchPdf(id)));
}
