import { router } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { BackHandler, View } from 'react-native';
import { Button } from '../kit/button.tsx';
import { Icon } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { currentSession, firstSession } from '../server/current-session.ts';
import { askAgainWhoIsThere } from '../server/query-client.ts';
import { type PageControls, PageView } from './page-view';
import { signInAddress } from './sign-in-address.ts';

const DEFAULT_TITLE = 'HVN Veldoria';

/** Nothing when the ids are too long for a sign-in token. */
function tryAddress(userId: string, path: string) {
  try {
    return signInAddress(userId, path);
  } catch {
    return undefined;
  }
}

interface BarButtonProps {
  label: string;
  icon: LucideIcon;
  disabled?: boolean;
  onPress(): void;
}

const BarButton = ({ label, icon, ...props }: BarButtonProps) => (
  <Button variant="link" className="px-3" icon={<Icon as={icon} />} aria-label={label} {...props} />
);

/** Nothing lies behind a page that a browser has reloaded. */
const close = () => (router.canGoBack() ? router.back() : router.replace('/'));

/** The session whose pages are in the web view's cache. */
let cached = firstSession;

/** Only an open page can clear the cache. So the first one after a sign-in does away with what the last person left. */
function clearForeignCache(page: PageControls | null) {
  if (!page?.clearCache || cached === currentSession()) return;
  page.clearCache(true);
  cached = currentSession();
}

interface PortalPageProps {
  userId: string;
  path: string;
  /** Opens the page anew, with another sign-in. */
  openAgain(): void;
}

export function PortalPage({ userId, path, openAgain }: PortalPageProps) {
  const [address] = useState(() => tryAddress(userId, path));
  const [page, setPage] = useState({ url: address, title: '', canGoBack: false, canGoForward: false });
  const [loading, setLoading] = useState(true);
  const controls = useRef<PageControls>(null);
  const { canGoBack, canGoForward, title } = page;

  // The portal has a sign-in of its own, which anybody can use.
  useEffect(() => () => void askAgainWhoIsThere(), []);

  useEffect(() => clearForeignCache(controls.current), []);

  useEffect(() => {
    if (!canGoBack) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      controls.current?.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [canGoBack]);

  // The portal takes each sign-in once, and may have taken this one although its answer got lost.
  const reload = () => (page.url === address ? openAgain() : controls.current?.reload());

  return (
    <View className="flex-1 bg-background">
      <View className="flex-row items-center border-border border-b">
        {canGoBack ? (
          <BarButton label="Back" icon={ChevronLeft} onPress={() => controls.current?.goBack()} />
        ) : (
          <BarButton label="Close" icon={X} onPress={close} />
        )}
        <BarButton
          label="Forward"
          icon={ChevronRight}
          disabled={!canGoForward}
          onPress={() => controls.current?.goForward()}
        />
        <Text numberOfLines={1} className="flex-1 font-medium">
          {title || DEFAULT_TITLE}
        </Text>
        <BarButton label="Reload" icon={RotateCw} disabled={loading} onPress={reload} />
      </View>
      {address ? (
        <PageView
          ref={controls}
          address={address}
          takesPhotos={path.startsWith('form/')}
          onChange={setPage}
          onLoadEnd={() => setLoading(false)}
          onLost={openAgain}
        />
      ) : (
        <Text className="p-4">This page can't be opened in the app. Please open it on the service's website.</Text>
      )}
    </View>
  );
}
