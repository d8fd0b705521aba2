import { contract, createClient } from '@hvn/domain/contract';
import { currentSession, ofThisSession } from './current-session.ts';
import { readItem, writeItem } from './encrypted-store';
import { env } from './env.ts';
import { fetchText } from './fetch-text.ts';

export const CSRF_TOKEN_KEY = 'csrf';

/** The session itself is a cookie, which the platform keeps and sends along. */
export const client = createClient(contract, {
  baseUrl: env.API_BASE_URL,
  async request(url, init) {
    const { signal } = currentSession();
    const token = await readItem(CSRF_TOKEN_KEY);
    const headers = token ? { ...init.headers, 'x-csrf-token': token } : init.headers;
    return fetchText(url, { ...init, headers, signal });
  },
});

/** Without a token for the session a person can look, but change nothing. */
export async function storeCsrfToken() {
  const { status, body } = await ofThisSession(client.csrf.getCSRFToken());
  if (status !== 200) throw new Error('Not able to fetch CSRF token.');
  await writeItem(CSRF_TOKEN_KEY, body.token);
}
