import CircleX from 'lucide-react-native/icons/circle-x';
import { Pressable, View } from 'react-native';
import { Icon } from './icon.tsx';
import { Text } from './text.tsx';
import { dismiss, useToasts } from './toast.ts';

/** Shows messages at the bottom of the screen for a while, or until they are touched. */
export const Toaster = () => (
  <View
    aria-live="assertive"
    collapsable={false}
    className="absolute inset-x-0 bottom-0 gap-2 p-4"
    pointerEvents="box-none"
  >
    {useToasts().map((toast, index) => (
      <Pressable
        key={index}
        role="alert"
        className="flex-row gap-3 rounded-lg border border-border bg-background p-4 shadow-lg"
        onPress={() => dismiss(toast)}
      >
        {toast.isFailure && <Icon as={CircleX} className="text-destructive" />}
        <View className="flex-1">
          <Text className="font-medium">{toast.title}</Text>
          <Text className="text-muted-foreground">{toast.description}</Text>
        </View>
      </Pressable>
    ))}
  </View>
);
