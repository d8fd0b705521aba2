/*
 * Takes the login ID, password and captcha answer and starts a login, the first of two steps. A
 * press on the button or the keyboard goes through send to the form's rules, and then to the
 * mutation, which fetches a nonce, encrypts the password with it and sends both proofs at once.
 * Success hands the masked mobile number to the parent, which shows the form for the one-time
 * password.
 */
import { contract } from '@hvn/domain/contract';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { View } from 'react-native';
import { z } from 'zod';
import { Button } from '../kit/button.tsx';
import { Input } from '../kit/input.tsx';
import { client } from '../server/client.ts';
import { rsaEncryptPayload } from '../server/encryption.ts';
import { isFirst } from '../server/query-client.ts';
import { showFailure } from '../server/show-failure.ts';
import { succeeded } from '../server/succeeded.ts';
import { addCaptchaHeaders, Captcha, type CaptchaHandle } from './captcha.tsx';
import { Field } from './field.tsx';
import { useForm } from './use-form.ts';

/**
 * The captcha answer joins the schema so that it is checked with the other fields, though it
 * travels in a header and not in the body. An empty one stops the form before anything is sent.
 */
const loginSchema = contract.auth.initiateLoginWithHvnId.body.extend({ solution: z.string().min(1) });
const captchaKey = ['initiate-login'];
/**
 * Shared by the mutation and the isFirst check in send, so the two must keep the same key.
 */
const mutationKey = ['log in'];

interface InitiateLoginFormProps {
  initialHvnId?: string;
  onSuccess(maskedMobileNumber: string, hvnId: string): void;
}

export function InitiateLoginForm({ initialHvnId = '', onSuccess }: InitiateLoginFormProps) {
  const captcha = useRef<CaptchaHandle>(null);
  const { field, message, submit } = useForm(loginSchema, { hvnId: initialHvnId, password: '', solution: '' });
  const answer = field('solution');

  const login = useMutation({
    mutationKey,
    async mutationFn({ hvnId, password, solution }: z.output<typeof loginSchema>) {
      const identifier = { type: 'hvnid', value: hvnId } as const;
      const { body } = await succeeded(client.auth.loginNonce({ body: { identifier } }));
      // Throws while no captcha image has loaded; the mutation then fails before the password goes
      // out, and onError tells the person.
      const problem = captcha.current!.getProblem();
      // The nonce goes into the encrypted payload, so its request has to be finished first.
      const encrypted = rsaEncryptPayload({ nonce: body.nonce, message: password });
      const initiation = succeeded(
        client.auth.initiateLoginWithHvnId({
          body: { hvnId, password: encrypted },
          headers: addCaptchaHeaders(problem, solution),
        }),
      );
      // A side branch: the promise returned below still rejects, so onError runs as well. A failed
      // nonce request doesn't get this far and leaves the image as it is.
      initiation.catch(() => captcha.current?.refetchCaptcha());
      return initiation;
    },
    onSuccess({ status, body }, { hvnId }) {
      if (status === 200) onSuccess(body.maskedMobileNumber, hvnId);
    },
    onError: (failure) => showFailure('Error logging in', failure),
  });

  // The keyboard's submit key calls this too, and the button's disabled state doesn't hold that
  // back, so the check stands here.
  const send = () => isFirst(mutationKey) && submit(login.mutate);

  return (
    <View className="gap-4 rounded-lg border border-border bg-background p-4">
      <Field label="HVN Login ID" message={message('hvnId')}>
        <Input
          placeholder="HVN ID"
          aria-label="HVN Login ID"
          autoCapitalize="characters"
          autoCorrect={false}
          autoComplete="username"
          {...field('hvnId')}
        />
      </Field>
      <Field label="Password" message={message('password')}>
        <Input
          placeholder="Password"
          aria-label="Password"
          secureTextEntry
          autoComplete="current-password"
          {...field('password')}
        />
      </Field>
      <Field message={message('solution')}>
        <Captcha
          ref={captcha}
          captchaKey={captchaKey}
          value={answer.value}
          onChange={answer.onChangeText}
          onSubmit={send}
        />
      </Field>
      <Button label="Login" loading={login.isPending} disabled={login.isPending} onPress={send} />
    </View>
  );
}
