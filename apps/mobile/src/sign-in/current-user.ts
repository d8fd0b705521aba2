import { useQuery } from '@tanstack/react-query';
import { CSRF_TOKEN_KEY, client, storeCsrfToken } from '../server/client.ts';
import { readItem, removeItem } from '../server/encrypted-store';
import { isRefusal, succeeded } from '../server/succeeded.ts';

export const CURRENT_USER_KEY = ['user', 'me'];

async function askWhoIsThere() {
  const answer = await succeeded(client.user.getCurrentUser());
  if (!answer.body?.id) throw new Error('The server does not say who is signed in.');
  if (!(await readItem(CSRF_TOKEN_KEY))) await storeCsrfToken();
  return answer;
}

/**
 * Who is signed in. A refusal ends the signed-in area, and with it the form that a person is filling in. So the
 * question isn't asked when people come back from reading their one-time password, and other failures are no answer.
 */
export const useCurrentUser = () =>
  useQuery({
    queryKey: CURRENT_USER_KEY,
    queryFn: ({ client: cache }) =>
      askWhoIsThere().catch((failure) => {
        const known = cache.getQueryData<Awaited<ReturnType<typeof askWhoIsThere>>>(CURRENT_USER_KEY);
        if (isRefusal(failure)) removeItem(CSRF_TOKEN_KEY);
        else if (known) return known;
        throw failure;
      }),
    refetchOnWindowFocus: false,
  });
