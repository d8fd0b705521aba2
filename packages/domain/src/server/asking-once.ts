/*
 * Wraps an API client so that a repeated call gets the answer of the first one.
 */
import type { ApiClient } from '../contract/index.ts';

type Ask = (call?: object) => Promise<unknown>;

/** The same server, which is asked only once about the same. */
export function askingOnce(api: ApiClient): ApiClient {
  const answers = new Map<string, Promise<unknown>>();
  return new Proxy(api, {
    get: (_, router: keyof ApiClient) =>
      new Proxy(api[router], {
        get: (routes, name: string) => (call?: object) => {
          // Router, route and arguments form the key. Promises are kept, not results, so calls
          // made at the same time share one request, and a failed one stays failed.
          const asked = JSON.stringify([router, name, call]);
          const answer = answers.get(asked) ?? (routes as Record<string, Ask>)[name]!(call);
          answers.set(asked, answer);
          return answer;
        },
      }),
  });
}
