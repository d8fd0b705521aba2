import { dismissToast } from '../kit/toast.ts';
import { CSRF_TOKEN_KEY, client, storeCsrfToken } from '../server/client.ts';
import { beginSession, ofThisSession } from '../server/current-session.ts';
import { removeItem } from '../server/encrypted-store';
import { queryClient } from '../server/query-client.ts';
import { succeeded } from '../server/succeeded.ts';
import { CURRENT_USER_KEY, fetchUser } from './current-user.ts';

/** All that the phone knew of a person goes, but for downloaded certificates. */
export async function forgetPerson() {
  beginSession();
  queryClient.clear();
  dismissToast();
  await removeItem(CSRF_TOKEN_KEY);
}

async function verify(otp: string) {
  const { body } = await succeeded(client.auth.verifyLoginWithHvnId({ body: { otp } }));
  return body.user;
}

/** Nothing where nobody is signed in, somebody else still is, or the server doesn't say. */
async function findOpenSession(hvnId: string) {
  const body = await fetchUser().then(
    (answer) => answer.body,
    () => undefined,
  );
  return body?.hvnId === hvnId ? body : undefined;
}

interface SignIn {
  otp: string;
  hvnId: string;
  /** An earlier attempt got lost on the way. The server takes a one-time password once, and may have taken it then. */
  mayBeOpen: boolean;
}

/** Opens the session. Somebody else's may have ended by itself: what the phone knew of them goes first. */
export async function signIn({ otp, hvnId, mayBeOpen }: SignIn) {
  const user = (mayBeOpen && (await ofThisSession(findOpenSession(hvnId)))) || (await verify(otp));
  await forgetPerson();
  await storeCsrfToken();
  queryClient.setQueryData(CURRENT_USER_KEY, { status: 200, body: user });
}

export async function signOut() {
  await succeeded(client.auth.logout());
  await forgetPerson();
}
