import type { Ref } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Spinner } from '../kit/icon.tsx';

export interface PageControls {
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export interface PageState {
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface PageViewProps {
  address: string;
  onChange(page: PageState): void;
  /** A load has ended, well or badly. */
  onLoadEnd(): void;
  ref: Ref<PageControls>;
}

const Loading = () => (
  <View className="absolute inset-0 items-center justify-center bg-background">
    <Spinner />
  </View>
);

/** Left alone, the web view writes the address of a failed page to the log, and ours carries a sign-in token. */
const keepOutOfLog = () => undefined;

export function PageView({ address, onChange, onLoadEnd, ref }: PageViewProps) {
  return (
    <WebView<object>
      ref={ref as Ref<WebView<object>>}
      source={{ uri: address }}
      onNavigationStateChange={onChange}
      onLoadEnd={onLoadEnd}
      onError={keepOutOfLog}
      renderLoading={Loading}
      // A link to a new window opens in this one: there is no other.
      setSupportMultipleWindows={false}
    />
  );
}
