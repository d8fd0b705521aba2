/*
 * Draws the toast that `toast.ts` holds, over whatever lies beneath. The outer view stays in place
 * without a toast, as a live region whose new content screen readers announce, and `box-none` lets
 * touches beside the toast through to the screen.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { Pressable, View } from 'react-native';
import { Icon } from './icon.tsx';
import { Text } from './text.tsx';
import { dismissToast, useToast } from './toast.ts';

/** Shows a message at the bottom of the screen for a while, or until it is touched. */
export function Toaster() {
  // Undefined while there is nothing to show, and again once the toast has timed out or been
  // touched.
  const toast = useToast();
  return (
    <View
      aria-live="assertive"
      collapsable={false}
      className="absolute inset-x-0 bottom-0 p-4"
      pointerEvents="box-none"
    >
      {toast && (
        <Pressable
          role="alert"
          className="flex-row gap-3 rounded-lg border border-border bg-background p-4 shadow-lg"
          onPress={dismissToast}
        >
          {toast.isFailure && <Icon as={CircleX} className="text-destructive" />}
          <View className="flex-1">
            <Text className="font-medium">{toast.title}</Text>
            <Text numberOfLines={4} className="text-muted-foreground">
              {toast.description}
            </Text>
          </View>
        </Pressable>
      )}
    </View>
  );
}
