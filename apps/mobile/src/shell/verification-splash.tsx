/*
 * Fills the screen with the logo and a spinner while the app waits to learn who is signed in; both
 * the login area and the signed-in area show it.
 */
import { Image, View } from 'react-native';
import heroLogo from '../assets/images/hero-logo.png';
import { Spinner } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';

export function VerificationSplash() {
  return (
    <View className="flex-1 items-center justify-center gap-6 bg-background p-8">
      <Image source={heroLogo} className="h-24 w-full" resizeMode="contain" />
      <View className="flex-row items-center gap-2">
        <Spinner />
        <Text className="text-muted-foreground">Verifying User...</Text>
      </View>
    </View>
  );
}
