import { plainErrors } from '@hvn/domain/contract';
import { useState } from 'react';
import { z } from 'zod';

/** What a person types, under the rules of a schema. The rules keep quiet until the first attempt to send it. */
export function useForm<Name extends string>(
  schema: z.ZodType<Record<Name, string>>,
  initial: Partial<Record<Name, string>>,
) {
  const [typed, setTyped] = useState(initial);
  const [isTried, setTried] = useState(false);
  const { data, error } = schema.safeParse(typed, { error: plainErrors });
  const messages: Partial<Record<Name, string[]>> = isTried && error ? z.flattenError(error).fieldErrors : {};

  return {
    field: (name: Name) => ({
      value: typed[name] ?? '',
      onChangeText: (text: string) => setTyped((before) => ({ ...before, [name]: text })),
    }),
    message: (name: Name) => messages[name]?.[0],
    submit(send: (values: Record<Name, string>) => void) {
      setTried(true);
      if (data) send(data);
    },
  };
}
