import { View } from 'react-native';
import { Skeleton } from './skeleton.tsx';

/** Stands for a card with a picture while its list loads. */
export const PictureCardPlaceholder = () => (
  <View className="h-24 flex-row gap-3 rounded-md border border-border pr-3">
    <Skeleton className="w-24" />
    <View className="flex-1 justify-center gap-2">
      <Skeleton className="h-8" />
      <Skeleton className="h-3 w-7/12" />
      <Skeleton className="h-3 w-9/12" />
    </View>
  </View>
);
