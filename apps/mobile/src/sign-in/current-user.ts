import { type QueryClient, useQuery } from '@tanstack/react-query';
import { CSRF_TOKEN_KEY, client, storeCsrfToken } from '../server/client.ts';
import { beginSession } from '../server/current-session.ts';
import { readItem, removeItem } from '../server/encrypted-store';
import { isRefusal, succeeded } from '../server/succeeded.ts';

export const CURRENT_USER_KEY = ['user', 'me'];

export const fetchUser = () => succeeded(client.user.getCurrentUser());

/** Who is signed in, as far as the phone knows. */
const knownUser = (cache: QueryClient) => cache.getQueryData<Awaited<ReturnType<typeof fetchUser>>>(CURRENT_USER_KEY);

async function askWhoIsThere(cache: QueryClient, signal: AbortSignal) {
  const known = knownUser(cache);
  const isInDoubt = cache.getQueryState(CURRENT_USER_KEY)?.isInvalidated;
  // Where the question was asked again meanwhile, the later answer counts.
  const answer = await fetchUser().finally(() => signal.throwIfAborted());
  if (!answer.body?.id) throw new Error('The server does not say who is signed in.');
  if (known && known.body.id !== answer.body.id) {
    beginSession();
    cache.setQueryData(CURRENT_USER_KEY, answer);
    cache.resetQueries({ predicate: ({ queryKey }) => queryKey !== CURRENT_USER_KEY });
  }
  // Who signs in inside the portal has another session, for which the old token is no good.
  if (isInDoubt || !(await readItem(CSRF_TOKEN_KEY))) await storeCsrfToken();
  return answer;
}

/**
 * Who is signed in. A refusal ends the signed-in area, and with it the form that a person is filling in. So the
 * question isn't asked when people come back from reading their one-time password, and other failures are no answer.
 */
export const useCurrentUser = () =>
  useQuery({
    queryKey: CURRENT_USER_KEY,
    queryFn: ({ client: cache, signal }) =>
      askWhoIsThere(cache, signal).catch((failure) => {
        const known = knownUser(cache);
        if (isRefusal(failure)) {
          beginSession();
          removeItem(CSRF_TOKEN_KEY);
        } else if (known) return known;
        throw failure;
      }),
    refetchOnWindowFocus: false,
  });
