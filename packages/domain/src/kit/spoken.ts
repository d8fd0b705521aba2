/** A name as statements have it, where it may not be known yet. */
export const named = (name: unknown) => String(name ?? '_');

/** What a person reads out in a recording: who they are, the code that tells when, and what they state. */
export const spoken = (name: unknown, code: string, statement: string) =>
  `\n* My name is ${named(name)}\n* My verification code is ${code.trim()}\n* ${statement}`;
