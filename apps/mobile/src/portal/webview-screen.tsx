import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useReducer } from 'react';
import { useCurrentUser } from '../sign-in/current-user.ts';
import { PortalPage } from './portal-page.tsx';

/** A page lives as long as it is on show: opened again, it starts anew with a token of its own. */
export function WebviewScreen() {
  const { url } = useLocalSearchParams<{ url: string }>();
  const userId = useCurrentUser().data?.body.id;
  const isFocused = useIsFocused();
  const [opening, openAgain] = useReducer((count: number) => count + 1, 0);
  return (
    isFocused &&
    userId && <PortalPage key={`${opening} ${userId} ${url}`} userId={userId} path={url} openAgain={openAgain} />
  );
}
