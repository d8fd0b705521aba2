import { useQuery } from '@tanstack/react-query';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { type Ref, useImperativeHandle } from 'react';
import { Image, View } from 'react-native';
import { Button } from '../kit/button.tsx';
import { cn } from '../kit/cn.ts';
import { Icon } from '../kit/icon.tsx';
import { Input } from '../kit/input.tsx';
import { Skeleton } from '../kit/skeleton.tsx';
import { client } from '../server/client.ts';
import { succeeded } from '../server/succeeded.ts';

export const useCaptcha = (captchaKey: string[], enabled: boolean) =>
  useQuery({
    queryKey: ['captcha', ...captchaKey],
    queryFn: () => succeeded(client.captcha.getProblem({ query: { imageType: 'png' } })),
    refetchOnWindowFocus: 'always',
    staleTime: 1800,
    // Each counts once: who comes back to the form needs another.
    gcTime: 0,
    // Nobody can sign in without one, and there is no button to ask for it.
    refetchInterval: ({ state }) => state.status === 'error' && 5000,
    enabled,
  });

export const addCaptchaHeaders = (problem: string, solution: string) => ({
  'CAPTCHA-PROBLEM': problem,
  'CAPTCHA-SOLUTION': solution,
});

export interface CaptchaHandle {
  refetchCaptcha(): void;
  /** What identifies the image on show to the server. */
  getProblem(): string;
}

interface CaptchaProps {
  captchaKey: string[];
  enabled?: boolean;
  value: string;
  onChange(value: string): void;
  /** The answer is given by the keyboard, which may hide the form's button. */
  onSubmit?(): void;
  className?: string;
  ref?: Ref<CaptchaHandle>;
}

export function Captcha({ captchaKey, enabled = true, value, onChange, onSubmit, className, ref }: CaptchaProps) {
  const { data, refetch } = useCaptcha(captchaKey, enabled);

  useImperativeHandle(ref, () => ({
    refetchCaptcha: refetch,
    getProblem() {
      if (!data?.body.problem) throw new Error('captcha is not ready');
      return data.body.problem;
    },
  }));

  if (!data) {
    // As high as what comes, however late: the form must not jump under somebody's fingers.
    return (
      <View className={cn('h-26', className)}>
        <Skeleton />
      </View>
    );
  }
  return (
    <View className={cn('flex-row gap-3', className)}>
      <Image
        source={{ uri: data.body.captchaPng }}
        accessible
        role="img"
        aria-label="Letters and digits to type"
        className="h-14 w-1/2 rounded-md border border-border"
        resizeMode="contain"
      />
      <View className="flex-1">
        <Input
          className="min-h-14"
          placeholder="Captcha"
          aria-label="Captcha"
          autoCapitalize="none"
          autoCorrect={false}
          value={value}
          onChangeText={onChange}
          onSubmitEditing={onSubmit}
        />
        <Button variant="ghost" label="Refresh" icon={<Icon as={RefreshCw} />} onPress={() => refetch()} />
      </View>
    </View>
  );
}
