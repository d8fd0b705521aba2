import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '../kit/button.tsx';
import { Text } from '../kit/text.tsx';
import { queryClient } from '../server/query-client.ts';

/** Stands in place of what can't be shown, be it that nobody answers or that an answer makes no sense. */
export const TryAgain = ({ retry, children }: { retry(): void; children?: ReactNode }) => (
  <View className="flex-1 items-center justify-center gap-4 bg-background p-8">
    <Text role="heading" className="text-center font-medium text-lg">
      This can't be shown at the moment
    </Text>
    <Text className="text-center text-muted-foreground">Please check your connection and try again.</Text>
    <Button
      label="Try again"
      onPress={() => {
        // What failed to show isn't on show: the answers behind it are among these.
        queryClient.removeQueries({ type: 'inactive' });
        retry();
      }}
    />
    {children}
  </View>
);
