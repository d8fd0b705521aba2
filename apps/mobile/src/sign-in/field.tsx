import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../kit/text.tsx';

interface FieldProps {
  label?: string;
  /** What is wrong with the value. */
  message?: string;
  children: ReactNode;
}

export function Field({ label, message, children }: FieldProps) {
  return (
    <View>
      <View className="gap-1.5">
        {label && <Text className="font-medium">{label}</Text>}
        {children}
      </View>
      {/* A screen reader is told of what comes into a view, not of a view that comes. */}
      <View aria-live="polite" collapsable={false}>
        {message && <Text className="pt-1.5 text-destructive text-sm">{message}</Text>}
      </View>
    </View>
  );
}
