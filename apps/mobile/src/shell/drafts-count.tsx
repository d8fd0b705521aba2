import { View } from 'react-native';
import { useDraftsCount } from '../applications/use-forms.ts';
import { Text } from '../kit/text.tsx';

export function DraftsCount() {
  const { data } = useDraftsCount();
  if (!data) return null;
  return (
    <View className="min-w-7 items-center rounded-full bg-primary px-2 py-0.5">
      <Text className="text-primary-foreground text-sm">{data.body.count}</Text>
    </View>
  );
}
