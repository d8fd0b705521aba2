import { View } from 'react-native';
import { useDraftsCount } from '../applications/use-forms.ts';
import { Text } from '../kit/text.tsx';

export function DraftsCount() {
  const count: unknown = useDraftsCount().data?.body?.count;
  // The drawer is around every screen: what can't be drawn here would take the whole app away.
  if (typeof count !== 'number') return null;
  return (
    <View className="min-w-7 items-center rounded-full bg-primary px-2 py-0.5">
      <Text className="text-primary-foreground text-sm">{count}</Text>
    </View>
  );
}
