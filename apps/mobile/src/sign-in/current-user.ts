import { useQuery } from '@tanstack/react-query';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';

export const CURRENT_USER_KEY = ['user', 'me'];

const askWhoIsThere = () => succeeded(client.user.getCurrentUser());

/**
 * Who is signed in. A failure ends the signed-in area, and with it the form that a person is filling in. So the
 * question isn't asked when people come back from reading their one-time password, and a lost signal is no answer.
 */
export const useCurrentUser = () =>
  useQuery({
    queryKey: CURRENT_USER_KEY,
    queryFn: ({ client: cache }) =>
      askWhoIsThere().catch((failure) => {
        const known = cache.getQueryData<Awaited<ReturnType<typeof askWhoIsThere>>>(CURRENT_USER_KEY);
        if (known && failure instanceof Error) return known;
        throw failure;
      }),
    refetchOnWindowFocus: false,
  });
