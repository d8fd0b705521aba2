/*
 * Takes the one-time password that finishes a login, and can ask for another. A code goes from the
 * boxes through the form's rules to signIn, which opens the session. The hard case is an answer
 * lost on the way, when the server may have used up the code: such codes are remembered, and they
 * change both how the next attempt is made and how a refusal is read.
 */
import { contract } from '@hvn/domain/contract';
import { useMutation } from '@tanstack/react-query';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useRef } from 'react';
import { View } from 'react-native';
import { Button } from '../kit/button.tsx';
import { cn } from '../kit/cn.ts';
import { Icon } from '../kit/icon.tsx';
import { Text } from '../kit/text.tsx';
import { showToast } from '../kit/toast.ts';
import { client } from '../server/client.ts';
import { isFirst } from '../server/query-client.ts';
import { showFailure } from '../server/show-failure.ts';
import { isRefusal, succeeded } from '../server/succeeded.ts';
import { Field } from './field.tsx';
import { OtpInput } from './otp-input.tsx';
import { signIn } from './session.ts';
import { useCountdown } from './use-countdown.ts';
import { useForm } from './use-form.ts';

const otpSchema = contract.auth.verifyLoginWithHvnId.body;
const mutationKey = ['verify the code'];

interface VerifyOTPFormProps {
  hvnId: string;
  maskedMobileNumber: string;
  onSuccess(): void;
  onBack(): void;
  className?: string;
}

export function VerifyOTPForm({ hvnId, maskedMobileNumber, onSuccess, onBack, className }: VerifyOTPFormProps) {
  const { field, message, submit } = useForm(otpSchema, {});
  const code = field('otp');
  // Starts when the form appears, so the first resend is possible after 30 seconds.
  const { secondsLeft, isRunning, restart } = useCountdown(30);

  const resend = useMutation({
    mutationFn: () => succeeded(client.auth.resendUserVerificationOTP()),
    onSuccess({ status, body }) {
      if (status === 200) {
        showToast({ title: 'OTP sent successfully!', description: `OTP sent to +91${body.maskedMobileNumber}` });
      }
      // Stands outside the check for 200, so the wait begins again after any answer that counts as
      // a success, even one without a toast.
      restart();
    },
    onError: (failure) => showFailure('Error resending OTP', failure),
  });

  /** Codes whose answers got lost. */
  const lost = useRef(new Set<string>());
  const verify = useMutation({
    mutationKey,
    // Any lost code counts, not just this one. If 111111 got lost and 222222 is typed next, the
    // first may have opened the session already, so signIn looks for it before it spends the
    // second.
    mutationFn: (otp: string) => signIn({ otp, hvnId, mayBeOpen: lost.current.size > 0 }),
    onSuccess,
    onError(failure, otp) {
      // Has to come before the branches below, which would treat this refusal as a mistyped code
      // and clear the boxes.
      if (isRefusal(failure) && lost.current.has(otp)) {
        // The server had taken it: the session that it opened got lost with the answer.
        showToast({ title: 'Error verifying OTP', description: 'Please log in again', isFailure: true });
        // A new code can't bring the lost session back, so the login starts over; returning here
        // also keeps the second toast away.
        return onBack();
      }
      // Without a refusal nobody knows whether the code was used, so it is noted and stays in the
      // boxes for another try. Once refused it is of no use, and the boxes are emptied.
      if (!isRefusal(failure)) lost.current.add(otp);
      // The boxes take no seventh digit. Another code may stand in them by now.
      else if (code.value === otp) code.onChangeText('');
      showFailure('Error verifying OTP', failure);
    },
  });

  // Serves the keyboard as well as the button. An incomplete code stops in submit, which turns on
  // the field's message and doesn't call the mutation.
  const send = () => isFirst(mutationKey) && submit(({ otp }) => verify.mutate(otp));

  return (
    <View className={cn('gap-4 rounded-lg border border-border bg-background p-4', className)}>
      <Field label="OTP" message={message('otp')}>
        <Text className="text-muted-foreground">Enter the OTP you have received on +91-{maskedMobileNumber}</Text>
        <OtpInput {...code} onSubmitEditing={send} />
      </Field>
      <View className="flex-row flex-wrap gap-2">
        <Button variant="outline" className="px-3" label="Back" icon={<Icon as={ChevronLeft} />} onPress={onBack} />
        <Button
          variant="outline"
          className="ml-auto px-3"
          label={`Resend ${isRunning ? `in ${secondsLeft} seconds` : ''}`}
          disabled={isRunning || resend.isPending || resend.isError}
          onPress={() => resend.mutate()}
        />
        {/* On a line of its own: a phone is too narrow for all three, and it must not jump when the countdown ends. */}
        <Button
          className="w-full"
          label="Verify"
          loading={verify.isPending}
          disabled={verify.isPending}
          onPress={send}
        />
      </View>
    </View>
  );
}
