import { CSRF_TOKEN_KEY, client, storeCsrfToken } from '../server/client.ts';
import { removeItem } from '../server/encrypted-store';
import { queryClient } from '../server/query-client.ts';
import { succeeded } from '../server/succeeded.ts';
import { CURRENT_USER_KEY } from './current-user.ts';

/** Opens the session. Somebody else's may have ended by itself: what the phone knew of them goes first. */
export async function signIn(otp: string) {
  const { body } = await succeeded(client.auth.verifyLoginWithHvnId({ body: { otp } }));
  await storeCsrfToken();
  queryClient.clear();
  queryClient.setQueryData(CURRENT_USER_KEY, { status: 200, body: body.user });
}

/** Ends the session, and forgets all that the phone knew of the person but for downloaded certificates. */
export async function signOut() {
  await succeeded(client.auth.logout());
  queryClient.clear();
  await removeItem(CSRF_TOKEN_KEY);
}
