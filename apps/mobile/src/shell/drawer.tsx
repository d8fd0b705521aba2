/*
 * Holds the list of signed-in screens and the side menu drawn from it. The layout of the signed-in
 * area reads the same list to register its routes, so a change to an entry's path changes both the
 * menu and the router. The menu keeps no state of its own: the highlighted row follows the current
 * path, and closing is left to the callback it is given.
 */
import { type Href, router, usePathname } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import Bell from 'lucide-react-native/icons/bell';
import Cog from 'lucide-react-native/icons/cog';
import FilePen from 'lucide-react-native/icons/file-pen';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import House from 'lucide-react-native/icons/house';
import LayoutList from 'lucide-react-native/icons/layout-list';
import Pen from 'lucide-react-native/icons/pen';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '../kit/button.tsx';
import { Icon } from '../kit/icon.tsx';
import { refetchInView } from '../server/use-screen-query.ts';
import { DraftsCount } from './drafts-count.tsx';

interface Entry {
  label: string;
  icon: LucideIcon;
  /**
   * Must be a plain string too: the layout cuts off the leading slash to name the route, so
   * '/drafts' gives 'drafts', and '/' gives an empty name that becomes 'index'.
   */
  href: Href & string;
  /** Stands at the end of the row. */
  stats?: ReactNode;
}

/** The screens of the signed-in area; the router knows no others. */
export const menu: Entry[] = [
  { label: 'Home', icon: House, href: '/' },
  { label: 'My Applications', icon: Files, href: '/my-applications' },
  { label: 'Drafts', icon: FileText, href: '/drafts', stats: <DraftsCount /> },
  { label: 'Certificates', icon: ShieldCheck, href: '/certificates' },
  { label: 'Services', icon: LayoutList, href: '/services' },
  { label: 'Clarifications', icon: FilePen, href: '/clarifications' },
  { label: 'Update form details', icon: Pen, href: '/form-updations' },
  { label: 'Notifications', icon: Bell, href: '/notifications' },
  { label: 'Settings', icon: Cog, href: '/settings' },
];

export function Drawer({ closeDrawer }: { closeDrawer(): void }) {
  const pathname = usePathname();
  return (
    <ScrollView className="bg-background" contentContainerClassName="gap-1 p-3">
      {menu.map(({ label, icon, href, stats }) => (
        <Button
          key={href}
          variant={pathname === href ? 'outline' : 'ghost'}
          className="justify-start"
          icon={<Icon as={icon} />}
          label={label}
          extraContent={stats && <View className="flex-1 items-end">{stats}</View>}
          onPress={() => {
            // On '/drafts', a press on Drafts leads to where the person already is, so the data in
            // view is fetched again.
            if (pathname === href) refetchInView();
            router.push(href);
            closeDrawer();
          }}
        />
      ))}
    </ScrollView>
  );
}
