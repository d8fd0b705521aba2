/*
 * Wraps the whole app in what its screens rely on: the query client, the root for gestures, the
 * safe area and the room for the keyboard. The current route comes in at Slot, and the Toaster
 * stands beside it, so a toast outlives a change of route.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { loadAsync } from 'expo-font';
import { Slot } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { withUniwind } from 'uniwind';
import regular from '../assets/fonts/DMSans.ttf';
import bold from '../assets/fonts/DMSans-Bold.ttf';
import medium from '../assets/fonts/DMSans-Medium.ttf';
import { Toaster } from '../kit/toaster.tsx';
import { queryClient } from '../server/query-client.ts';
import { GestureRoot } from './gesture-root';

const fonts = [
  {
    fontFamily: 'DM Sans',
    fontDefinitions: [
      { path: regular, weight: 400 },
      { path: medium, weight: 500 },
      { path: bold, weight: 700 },
    ],
  },
];

/**
 * Lets a component from another library take className, as it is used below.
 */
const SafeArea = withUniwind(SafeAreaView);
const fill = { flex: 1 };

export function RootLayout() {
  useEffect(() => {
    // The screens don't wait for the fonts, and a failed load is swallowed: text then stays in a
    // fallback font.
    loadAsync(fonts).catch(() => undefined);
  }, []);

  return (
    <QueryClientProvider client={queryClient}>
      <GestureRoot style={fill}>
        <SafeAreaProvider style={fill}>
          <SafeArea className="flex-1 bg-background">
            <KeyboardAvoidingView behavior="padding" style={fill}>
              <Slot />
              <Toaster />
            </KeyboardAvoidingView>
          </SafeArea>
          <StatusBar style="dark" />
        </SafeAreaProvider>
      </GestureRoot>
    </QueryClientProvider>
  );
}
