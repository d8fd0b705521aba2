import { CSRF_TOKEN_KEY } from '../server/client.ts';
import { currentSession, ofThisSession } from '../server/current-session.ts';
import { readItem } from '../server/encrypted-store';
import { env } from '../server/env.ts';
import { LONGEST_SILENCE } from '../server/fetch-text.ts';
import { openPdf } from './open-pdf';
import type { Certificate } from './use-certificates.ts';

const LONGEST_WAIT = 5 * 60_000;

const asText = (bytes: ArrayBuffer) => String.fromCharCode(...new Uint8Array(bytes));

/** Readers look for the marks in the first and the last kilobyte. A download that broke off lacks the second one. */
const isWholePdf = (content: ArrayBuffer) =>
  asText(content.slice(0, 1024)).includes('%PDF-') && asText(content.slice(-1024)).includes('%%EOF');

/** By `fetch`, which sends the session's cookie; the file system's own downloader knows nothing of it. */
async function fetchPdf(id: string) {
  const silence = new AbortController();
  const signal = AbortSignal.any([currentSession().signal, silence.signal, AbortSignal.timeout(LONGEST_WAIT)]);
  const token = await readItem(CSRF_TOKEN_KEY);
  if (!token) throw new Error('There is no CSRF token');
  const timer = setTimeout(() => silence.abort(), LONGEST_SILENCE);
  const answer = await fetch(`${env.API_BASE_URL}/certificate/download/${encodeURIComponent(id)}`, {
    headers: { 'x-csrf-token': token },
    signal,
  }).finally(() => clearTimeout(timer));
  if (!answer.ok) throw { status: answer.status, body: await answer.json().catch(() => undefined) };
  const content = await answer.arrayBuffer();
  if (!isWholePdf(content)) throw new Error('The answer is no whole certificate');
  return content;
}

export async function downloadCertificate({ id, applicationId }: Certificate) {
  openPdf(applicationId ?? id, await ofThisSession(fetchPdf(id)));
}
