import { CSRF_TOKEN_KEY } from '../server/client.ts';
import { readItem } from '../server/encrypted-store';
import { env } from '../server/env.ts';
import { openPdf } from './open-pdf';
import type { Certificate } from './use-certificates.ts';

const LONGEST_WAIT = 5 * 60_000;

/** By `fetch`, which sends the session's cookie; the file system's own downloader knows nothing of it. */
export async function downloadCertificate({ id, applicationId }: Certificate) {
  const token = await readItem(CSRF_TOKEN_KEY);
  if (!token) throw new Error('There is no CSRF token');
  const answer = await fetch(`${env.API_BASE_URL}/certificate/download/${encodeURIComponent(id)}`, {
    headers: { 'x-csrf-token': token },
    signal: AbortSignal.timeout(LONGEST_WAIT),
  });
  if (!answer.ok) throw { status: answer.status, body: await answer.json() };
  openPdf(applicationId ?? id, await answer.arrayBuffer());
}
