import { focusManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { CURRENT_USER_KEY } from '../sign-in/current-user.ts';

/** A session may end while the app is open. The first query that is refused for it has the server asked who is there. */
const queryCache = new QueryCache({
  onError(failure, { queryKey }) {
    const { status } = failure as { status?: number };
    if (status === 401 && queryKey !== CURRENT_USER_KEY) queryClient.invalidateQueries({ queryKey: CURRENT_USER_KEY });
  },
});

/** A phone isn't told that it is offline: what it asks for fails. In a browser it would wait. */
const networkMode = 'always';

export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: { queries: { retry: false, networkMode }, mutations: { networkMode } },
});

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => subscription.remove();
});
