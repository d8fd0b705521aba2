import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { cn } from '../kit/cn.ts';
import { range } from '../kit/range.ts';
import { Text } from '../kit/text.tsx';

const LENGTH = 6;

/** People may paste the whole message, which may tell other numbers too. */
const findCode = (text: string) => text.match(/\b\d{6}\b/)?.[0] ?? text.replace(/\D/g, '').slice(0, LENGTH);

interface OtpInputProps {
  value: string;
  onChangeText(code: string): void;
  onSubmitEditing(): void;
}

/** Six boxes under one unseen text field, so that the phone can fill in the code of a message. */
export function OtpInput({ value, onChangeText, onSubmitEditing }: OtpInputProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View className="flex-row gap-2">
      {range(LENGTH).map((index) => (
        <View
          key={index}
          className={cn(
            'min-h-14 flex-1 items-center justify-center rounded-md border border-input bg-background',
            isFocused && index === Math.min(value.length, LENGTH - 1) && 'border-2 border-primary',
          )}
        >
          <Text className="font-medium text-xl">{value[index]}</Text>
        </View>
      ))}
      <TextInput
        // Not quite unseen: screen readers and the filling in of codes pass over what is.
        className="absolute inset-0 opacity-1"
        aria-label="OTP"
        inputMode="numeric"
        autoComplete="one-time-code"
        caretHidden
        selectTextOnFocus
        autoFocus
        value={value}
        onChangeText={(text) => onChangeText(findCode(text))}
        onSubmitEditing={onSubmitEditing}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </View>
  );
}
