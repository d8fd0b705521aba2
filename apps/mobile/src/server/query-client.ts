import { focusManager, MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { dismissToast } from '../kit/toast.ts';
import { CURRENT_USER_KEY } from '../sign-in/current-user.ts';
import { isRefusal } from './succeeded.ts';

/** For whenever the session may have changed. */
export const askAgainWhoIsThere = () => queryClient.invalidateQueries({ queryKey: CURRENT_USER_KEY });

/** A session may end while the app is open, and whoever is refused something may be without one. */
function askAfterRefusal(failure: unknown) {
  if (isRefusal(failure)) askAgainWhoIsThere();
}

/** A phone isn't told that it is offline: what it asks for fails. In a browser it would wait. */
const networkMode = 'always';

/** What is shown again is asked for again. By the clock, which may be set back, it would seem fresh for hours. */
const staleTime = Number.NEGATIVE_INFINITY;

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError(failure, { queryKey }) {
      if (queryKey !== CURRENT_USER_KEY) askAfterRefusal(failure);
    },
  }),
  // A new attempt takes the last one's message away.
  mutationCache: new MutationCache({ onMutate: dismissToast, onError: askAfterRefusal }),
  defaultOptions: { queries: { retry: false, networkMode, staleTime }, mutations: { networkMode } },
});

/** Whether no such mutation runs yet: a second tap comes before the screen can show that the first one counts. */
export const isFirst = (mutationKey: string[]) => queryClient.isMutating({ mutationKey }) === 0;

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => subscription.remove();
});
