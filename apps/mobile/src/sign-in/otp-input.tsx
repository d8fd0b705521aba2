import { OTPInput } from 'input-otp-native';
import { View } from 'react-native';
import { cn } from '../kit/cn.ts';
import { Text } from '../kit/text.tsx';

const invisible = { opacity: 0 };

/** Six boxes over one text field, so that the phone can fill in the code of a message. */
export function OtpInput({ onChange }: { onChange(code: string): void }) {
  return (
    <OTPInput
      maxLength={6}
      onChange={onChange}
      clearTextOnFocus={false}
      aria-label="OTP"
      style={invisible}
      render={({ slots }) => (
        <View className="flex-row gap-2">
          {slots.map(({ char, isActive }, index) => (
            <View
              key={index}
              className={cn(
                'min-h-14 flex-1 items-center justify-center rounded-md border border-input bg-background',
                isActive && 'border-2 border-primary',
              )}
            >
              <Text className="font-medium text-xl">{char}</Text>
            </View>
          ))}
        </View>
      )}
    />
  );
}
