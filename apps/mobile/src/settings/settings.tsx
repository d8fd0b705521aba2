/*
 * A screen with a single button that signs the person out and then goes to the login.
 */
import { useMutation } from '@tanstack/react-query';
import { router } from 'expo-router';
import Cog from 'lucide-react-native/icons/cog';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { Button } from '../kit/button.tsx';
import { Icon } from '../kit/icon.tsx';
import { Screen } from '../kit/screen.tsx';
import { signOut } from '../sign-in/session.ts';

export function Settings() {
  // signOut rejects when the server's logout fails, so the person then stays here and the phone
  // forgets nothing.
  const logout = useMutation({ mutationFn: signOut, onSuccess: () => router.replace('/login') });
  return (
    <Screen icon={Cog} title="Settings">
      <Button label="Logout" icon={<Icon as={LockOpen} />} loading={logout.isPending} onPress={() => logout.mutate()} />
    </Screen>
  );
}
