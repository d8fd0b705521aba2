import { Redirect, router } from 'expo-router';
import { Drawer as DrawerNavigator } from 'expo-router/drawer';
import { useEffect } from 'react';
import { Button } from '../kit/button.tsx';
import { deleteTakenPhotos } from '../portal/taken-photos';
import { isRefusal } from '../server/succeeded.ts';
import { useCurrentUser } from '../sign-in/current-user.ts';
import { forgetPerson } from '../sign-in/session.ts';
import { Drawer, menu } from './drawer.tsx';
import { Header } from './header.tsx';
import { TryAgain } from './try-again.tsx';
import { VerificationSplash } from './verification-splash.tsx';

/** The way on while the server can't say who is signed in, which may last. */
const SignInAnew = () => (
  <Button variant="link" label="Sign in again" onPress={() => forgetPerson().then(() => router.replace('/login'))} />
);

/** Lets nobody in whom the server does not know. */
export function AuthenticatedAppLayout() {
  const { status, error, refetch } = useCurrentUser();
  // This area comes with the app's start, or a sign-in, and goes with the sign-out.
  useEffect(() => {
    deleteTakenPhotos();
    return deleteTakenPhotos;
  }, []);

  if (status === 'pending') return <VerificationSplash />;
  if (status === 'error') {
    if (isRefusal(error)) return <Redirect href="/(auth)/login" />;
    return (
      <TryAgain retry={refetch}>
        <SignInAnew />
      </TryAgain>
    );
  }
  return (
    <DrawerNavigator
      backBehavior="history"
      screenOptions={{ header: ({ navigation }) => <Header openDrawer={navigation.openDrawer} /> }}
      drawerContent={({ navigation }) => <Drawer closeDrawer={navigation.closeDrawer} />}
    >
      {menu.map(({ href }) => (
        <DrawerNavigator.Screen key={href} name={href.slice(1) || 'index'} />
      ))}
      <DrawerNavigator.Screen name="webview/[url]" options={{ headerShown: false, swipeEnabled: false }} />
    </DrawerNavigator>
  );
}
