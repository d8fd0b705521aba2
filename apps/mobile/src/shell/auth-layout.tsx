/*
 * Holds the login screen back while the question of who is signed in is pending; an error leads to
 * it just as an answer does.
 */
import { Stack } from 'expo-router';
import { useCurrentUser } from '../sign-in/current-user.ts';
import { VerificationSplash } from './verification-splash.tsx';

export function AuthLayout() {
  const { status } = useCurrentUser();
  if (status === 'pending') return <VerificationSplash />;
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="login" />
    </Stack>
  );
}
