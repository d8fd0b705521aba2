import { type ReactNode, type Ref, useEffect } from 'react';
import { Linking, PermissionsAndroid, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Spinner } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { showToast } from '../kit/toast.ts';
import { plainLink } from './plain-link.ts';

export interface PageControls {
  goBack(): void;
  goForward(): void;
  reload(): void;
  clearCache?(includeFiles: boolean): void;
}

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface PageViewProps {
  address: string;
  takesPhotos: boolean;
  onChange(page: PageState): void;
  /** A load has ended, well or badly. */
  onLoadEnd(): void;
  /** The phone ran out of memory, and threw the page out. */
  onLost(): void;
  ref: Ref<PageControls>;
}

const InsteadOfPage = (props: { children: ReactNode }) => (
  <View className="absolute inset-0 items-center justify-center bg-background p-8" {...props} />
);

const Loading = () => (
  <InsteadOfPage>
    <Spinner />
  </InsteadOfPage>
);

const Failure = () => (
  <InsteadOfPage>
    <Text className="text-center">
      This page can't be loaded. Please check your connection, then touch the round arrow above.
    </Text>
  </InsteadOfPage>
);

/** Left alone, the web view writes the address of a failed page to the log, and ours carries a sign-in token. */
const keepOutOfLog = () => undefined;

/**
 * Numbers to call, mails and payments go to the phone. The web view alone would ask beforehand whether there is an app
 * for them, which Android keeps to itself.
 */
function staysInPage({ url }: { url: string }) {
  const stays = /^(https?|about|data|blob):/.test(url);
  if (!stays) {
    Linking.openURL(plainLink(url)).catch(() =>
      showToast({ title: "This link can't be opened", description: 'There is no app for it here.', isFailure: true }),
    );
  }
  return stays;
}

export function PageView({ address, takesPhotos, onChange, onLoadEnd, onLost, ref }: PageViewProps) {
  // Where a page asks for a photo, the web view offers the camera only if the app may use it by then.
  useEffect(() => {
    if (takesPhotos) PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA);
  }, [takesPhotos]);

  return (
    // Without this type argument the component takes no properties.
    <WebView<object>
      ref={ref as Ref<WebView<object>>}
      source={{ uri: address }}
      // Android calls a page without a title by its address.
      onNavigationStateChange={({ url, title, ...page }) =>
        onChange({ ...page, url, title: url.endsWith(title) ? '' : title })
      }
      onLoadEnd={onLoadEnd}
      onError={keepOutOfLog}
      onRenderProcessGone={onLost}
      renderLoading={Loading}
      renderError={Failure}
      // In an online hearing the officer is heard and seen without a tap.
      mediaPlaybackRequiresUserAction={false}
      // Android 7 would offer what one person has typed to the next.
      saveFormDataDisabled
      // A link to a new window opens in this one: there is no other.
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={staysInPage}
    />
  );
}
