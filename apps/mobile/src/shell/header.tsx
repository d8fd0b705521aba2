/*
 * Draws the bar above the signed-in screens, with the menu button, the emblem and a link to the
 * notifications. Opening the drawer is left to the caller, since the navigation object belongs to
 * the layout.
 */
import { Link, usePathname } from 'expo-router';
import Bell from 'lucide-react-native/icons/bell';
import Menu from 'lucide-react-native/icons/menu';
import { Image, Pressable, View } from 'react-native';
import emblem from '../assets/images/vd-logo-no-text.png';
import { Button } from '../kit/button.tsx';
import { Icon } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { refetchInView } from '../server/use-screen-query.ts';

export function Header({ openDrawer }: { openDrawer(): void }) {
  // On the notifications screen itself the bell has nowhere new to lead, so its press also fetches
  // the data in view again. Elsewhere isThere is false and the press does no more than follow the
  // link.
  const isThere = usePathname() === '/notifications';
  return (
    <View className="flex-row items-center justify-between gap-3 border-border border-b bg-background px-4 py-2">
      <Button variant="outline" size="icon" icon={<Icon as={Menu} />} aria-label="Menu" onPress={openDrawer} />
      <Image source={emblem} className="size-10" accessible role="img" aria-label="veldoria" />
      <View className="flex-1">
        <Text className="font-medium">HVN</Text>
        <Text className="text-muted-foreground text-sm">Veldoria</Text>
      </View>
      <Link href="/notifications" asChild>
        <Pressable
          className="p-3 active:opacity-60"
          aria-label="Notifications"
          onPress={() => isThere && refetchInView()}
        >
          <Icon as={Bell} className="text-primary" />
        </Pressable>
      </Link>
    </View>
  );
}
