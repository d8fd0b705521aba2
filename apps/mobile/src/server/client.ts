import { contract, createClient } from '@hvn/domain/contract';
import { readItem } from './encrypted-store';
import { env } from './env.ts';

export const CSRF_TOKEN_KEY = 'csrf';

/** The session itself is a cookie, which the platform keeps and sends along. */
export const client = createClient(contract, {
  baseUrl: env.API_BASE_URL,
  async request(url, init) {
    const token = await readItem(CSRF_TOKEN_KEY);
    return fetch(url, token ? { ...init, headers: { ...init.headers, 'x-csrf-token': token } } : init);
  },
});
