import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from './icon.tsx';
import { Text } from './text.tsx';

interface HeadingProps {
  icon?: LucideIcon;
  title: string;
  /** Stands at the end of the row. */
  action?: ReactNode;
}

export function Heading({ icon, title, action }: HeadingProps) {
  return (
    <View className="min-h-12 flex-row items-center gap-2">
      {icon && <Icon as={icon} className="size-6 text-primary" />}
      <Text role="heading" className="flex-1 font-medium text-primary text-xl">
        {title}
      </Text>
      {action}
    </View>
  );
}

/** A signed-in screen: its heading row, and under it what it is about. */
export function Screen({ children, ...heading }: HeadingProps & { children: ReactNode }) {
  return (
    <View className="flex-1 gap-2 bg-background px-4 pt-2">
      <Heading {...heading} />
      {children}
    </View>
  );
}
