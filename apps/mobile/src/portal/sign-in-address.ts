import { rsaEncryptPayload } from '../server/encryption.ts';
import { env } from '../server/env.ts';

/** Where the portal signs the person in and goes on to the page; it takes the token as it is, once. */
export function signInAddress(userId: string, path: string) {
  const token = rsaEncryptPayload({ userId, redirectTo: `${path}?hideAppShell=true` });
  return `${env.CLIENT_URL}/login-with-token?token=${token}`;
}
