import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useCurrentUser } from '../sign-in/current-user.ts';
import { PortalPage } from './portal-page.tsx';

/** A page lives as long as it is on show: opened again, it starts anew with a token of its own. */
export function WebviewScreen() {
  const { url } = useLocalSearchParams<{ url: string }>();
  const userId = useCurrentUser().data?.body.id;
  const isFocused = useIsFocused();
  return isFocused && userId && <PortalPage key={`${userId} ${url}`} userId={userId} path={url} />;
}
