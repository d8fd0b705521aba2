import type { LucideIcon } from 'lucide-react-native';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from './button.tsx';
import { Icon } from './icon.tsx';
import { Text } from './text.tsx';

interface HeadingProps {
  icon?: LucideIcon;
  title: string;
  /** Stands at the end of the row. */
  action?: ReactNode;
}

export const Heading = ({ icon, title, action }: HeadingProps) => (
  <View className="min-h-12 flex-row flex-wrap content-center items-center">
    <View className="max-w-full grow flex-row items-center gap-2">
      {icon && <Icon as={icon} className="size-6 text-primary" />}
      <Text role="heading" className="shrink font-medium text-primary text-xl">
        {title}
      </Text>
    </View>
    {action}
  </View>
);

export const HeadingAction = (props: ComponentProps<typeof Button>) => (
  <Button variant="ghost" className="-mr-3 ml-auto px-3" {...props} />
);

/** A signed-in screen: its heading row, and under it what it is about. */
export function Screen({ children, ...heading }: HeadingProps & { children: ReactNode }) {
  return (
    <View className="flex-1 gap-2 bg-background px-4 pt-2">
      <Heading {...heading} />
      {children}
    </View>
  );
}

/** A signed-in screen that scrolls as a whole. */
export const ScrollingScreen = ({ children }: { children: ReactNode }) => (
  <ScrollView className="bg-background" contentContainerClassName="gap-2 px-4 pt-2 pb-6">
    {children}
  </ScrollView>
);
