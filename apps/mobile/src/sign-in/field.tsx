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
    <View className="gap-1.5">
      {label && <Text className="font-medium">{label}</Text>}
      {children}
      {message && (
        <Text role="alert" className="text-destructive text-sm">
          {message}
        </Text>
      )}
    </View>
  );
}
