/*
 * Fills the place of a list without items with a glyph, a title and a hint, in a bordered box. A
 * text left out falls back to its default, but an empty string doesn't. The caller's classes come
 * last and win.
 */
import PackageOpen from 'lucide-react-native/icons/package-open';
import { View } from 'react-native';
import { cn } from './cn.ts';
import { Icon } from './icon.tsx';
import { Text } from './text.tsx';

interface EmptyMessageProps {
  title?: string;
  description?: string;
  className?: string;
}

export function EmptyMessage({
  title = 'No items found',
  description = 'Please create one to view',
  className,
}: EmptyMessageProps) {
  return (
    <View className={cn('items-center rounded-md border border-border p-6', className)}>
      <Icon as={PackageOpen} strokeWidth={1.25} className="mb-3 size-12 text-muted-foreground" />
      <Text className="text-center font-medium text-lg">{title}</Text>
      <Text className="text-center text-muted-foreground">{description}</Text>
    </View>
  );
}
