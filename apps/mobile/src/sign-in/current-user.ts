import { useQuery } from '@tanstack/react-query';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';

export const CURRENT_USER_KEY = ['user', 'me'];

/**
 * Who is signed in. A failure ends the signed-in area, so people who come back from reading their one-time
 * password, perhaps without a signal, must not set it off: they would lose the form that they were filling in.
 */
export const useCurrentUser = () =>
  useQuery({
    queryKey: CURRENT_USER_KEY,
    queryFn: () => succeeded(client.user.getCurrentUser()),
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
