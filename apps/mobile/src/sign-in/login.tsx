/*
 * Leads a person through signing in, in two steps on one screen: ID and password first, then the
 * one-time password. The step lives in local state, and each form moves it on through its
 * callbacks, so neither knows of the other. Once the code is verified, the login gives way to the
 * signed-in area. The links below the forms open portal pages outside the app.
 */
import { router } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import LockOpen from 'lucide-react-native/icons/lock-open';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { useState } from 'react';
import { Image, Linking, Pressable, ScrollView } from 'react-native';
import heroLogo from '../assets/images/hero-logo.png';
import { Icon } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { beginSession } from '../server/current-session.ts';
import { env } from '../server/env.ts';
import { InitiateLoginForm } from './initiate-login-form.tsx';
import { VerifyOTPForm } from './verify-otp-form.tsx';

/**
 * The first step has no hvnId when the screen opens, and has one after Back. The second needs both
 * values: the number to show, and the ID to recognise a session that an earlier attempt may have
 * opened.
 */
type Step = { type: 'initial'; hvnId?: string } | { type: 'verify'; maskedMobileNumber: string; hvnId: string };

/**
 * The page is joined to the portal's address as it stands, so it has to bring its own leading
 * slash, as in '/signup'.
 */
function PortalLink({ icon, label, page }: { icon: LucideIcon; label: string; page: string }) {
  return (
    <Pressable
      role="link"
      className="min-h-11 flex-row items-center justify-center gap-2 active:opacity-60"
      onPress={() => Linking.openURL(env.CLIENT_URL + page)}
    >
      <Icon as={icon} className="text-primary" />
      <Text className="shrink text-primary">{label}</Text>
    </Pressable>
  );
}

export function Login() {
  const [step, setStep] = useState<Step>({ type: 'initial' });
  return (
    <ScrollView
      className="bg-muted"
      contentContainerClassName="min-h-full justify-center gap-4 p-4"
      keyboardShouldPersistTaps="handled"
    >
      <Image source={heroLogo} className="h-20 w-full" resizeMode="contain" />
      <Text role="heading" className="text-center font-medium text-2xl">
        Halvern, Veldoria
      </Text>
      <Text className="text-center text-primary">Civil registration, from your phone</Text>
      {step.type === 'initial' ? (
        <InitiateLoginForm
          initialHvnId={step.hvnId}
          onSuccess={(maskedMobileNumber, hvnId) => setStep({ type: 'verify', maskedMobileNumber, hvnId })}
        />
      ) : (
        <VerifyOTPForm
          hvnId={step.hvnId}
          maskedMobileNumber={step.maskedMobileNumber}
          onBack={() => {
            // A late answer would open the session of whoever has gone back to somebody else.
            beginSession();
            // Carries the ID over, so the form comes back with it filled in. The password and
            // captcha answer start empty, since that form is mounted anew.
            setStep({ type: 'initial', hvnId: step.hvnId });
          }}
          onSuccess={() => router.replace('/(app)')}
        />
      )}
      <PortalLink icon={UserPlus} label="Do not have an account? Register here" page="/signup" />
      <PortalLink icon={LockOpen} label="Forgot your password? Reset here" page="/shared/forgot-password" />
    </ScrollView>
  );
}
