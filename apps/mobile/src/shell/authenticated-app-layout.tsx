import { Redirect } from 'expo-router';
import { Drawer as DrawerNavigator } from 'expo-router/drawer';
import { useEffect } from 'react';
import { CSRF_TOKEN_KEY } from '../server/client.ts';
import { removeItem } from '../server/encrypted-store';
import { useCurrentUser } from '../sign-in/current-user.ts';
import { Drawer } from './drawer.tsx';
import { Header } from './header.tsx';
import { VerificationSplash } from './verification-splash.tsx';

const screens = [
  'index',
  'my-applications',
  'drafts',
  'certificates',
  'services',
  'clarifications',
  'form-updations',
  'notifications',
  'settings',
];

/** Lets nobody in whom the server does not know. */
export function AuthenticatedAppLayout() {
  const { status } = useCurrentUser();
  useEffect(() => {
    if (status === 'error') removeItem(CSRF_TOKEN_KEY);
  }, [status]);

  if (status === 'pending') return <VerificationSplash />;
  if (status === 'error') return <Redirect href="/(auth)/login" />;
  return (
    <DrawerNavigator
      backBehavior="history"
      screenOptions={{ header: ({ navigation }) => <Header openDrawer={navigation.openDrawer} /> }}
      drawerContent={({ navigation }) => <Drawer closeDrawer={navigation.closeDrawer} />}
    >
      {screens.map((name) => (
        <DrawerNavigator.Screen key={name} name={name} />
      ))}
      <DrawerNavigator.Screen name="webview/[url]" options={{ headerShown: false, swipeEnabled: false }} />
    </DrawerNavigator>
  );
}
