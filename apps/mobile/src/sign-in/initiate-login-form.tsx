import { zodResolver } from '@hookform/resolvers/zod';
import { contract } from '@hvn/domain/contract';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { toast } from 'sonner-native';
import { z } from 'zod';
import { Button } from '../kit/button.tsx';
import { Input } from '../kit/input.tsx';
import { showFailure } from '../kit/toast.ts';
import { client } from '../server/client.ts';
import { rsaEncryptPayload } from '../server/encryption.ts';
import { succeeded } from '../server/succeeded.ts';
import { addCaptchaHeaders, Captcha, type CaptchaHandle } from './captcha.tsx';
import { Field } from './field.tsx';

const loginSchema = contract.auth.initiateLoginWithHvnId.body.extend({ solution: z.string().min(1) });
const captchaKey = ['initiate-login'];

interface InitiateLoginFormProps {
  initialHvnId?: string;
  onSuccess(maskedMobileNumber: string, hvnId: string): void;
}

export function InitiateLoginForm({ initialHvnId = '', onSuccess }: InitiateLoginFormProps) {
  const captcha = useRef<CaptchaHandle>(null);
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(loginSchema),
    defaultValues: { hvnId: initialHvnId, password: '', solution: '' },
  });

  const login = useMutation({
    onMutate: () => toast.dismiss(),
    async mutationFn({ hvnId, password, solution }: z.output<typeof loginSchema>) {
      const { body } = await succeeded(
        client.auth.loginNonce({ body: { identifier: { type: 'hvnid', value: hvnId } } }),
      );
      const problem = captcha.current!.getProblem();
      const encrypted = rsaEncryptPayload({ nonce: body.nonce, message: password });
      const initiation = succeeded(
        client.auth.initiateLoginWithHvnId({
          body: { hvnId, password: encrypted },
          headers: addCaptchaHeaders(problem, solution),
        }),
      );
      initiation.catch(() => captcha.current?.refetchCaptcha());
      return initiation;
    },
    onSuccess({ status, body }, { hvnId }) {
      if (status === 200) onSuccess(body.maskedMobileNumber, hvnId);
    },
    onError: (failure) => showFailure('Error logging in', failure),
  });
  const submit = handleSubmit((values) => login.mutate(values));

  return (
    <View className="gap-4 rounded-lg border border-border bg-background p-4">
      <Controller
        control={control}
        name="hvnId"
        render={({ field: { ref, value, onChange, onBlur }, fieldState }) => (
          <Field label="HVN Login ID" message={fieldState.error?.message}>
            <Input
              ref={ref}
              placeholder="HVN ID"
              aria-label="HVN Login ID"
              autoCapitalize="characters"
              autoCorrect={false}
              autoComplete="username"
              value={value}
              onChangeText={onChange}
              onBlur={onBlur}
            />
          </Field>
        )}
      />
      <Controller
        control={control}
        name="password"
        render={({ field: { ref, value, onChange, onBlur }, fieldState }) => (
          <Field label="Password" message={fieldState.error?.message}>
            <Input
              ref={ref}
              placeholder="Password"
              aria-label="Password"
              secureTextEntry
              autoComplete="current-password"
              value={value}
              onChangeText={onChange}
              onBlur={onBlur}
            />
          </Field>
        )}
      />
      <Controller
        control={control}
        name="solution"
        render={({ field: { value, onChange }, fieldState }) => (
          <Field message={fieldState.error?.message}>
            <Captcha ref={captcha} captchaKey={captchaKey} value={value} onChange={onChange} />
          </Field>
        )}
      />
      <Button label="Login" loading={login.isPending} disabled={login.isPending} onPress={() => submit()} />
    </View>
  );
}
