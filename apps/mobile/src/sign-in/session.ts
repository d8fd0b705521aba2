import { CSRF_TOKEN_KEY, client } from '../server/client.ts';
import { removeItem, writeItem } from '../server/encrypted-store';
import { queryClient } from '../server/query-client.ts';
import { succeeded } from '../server/succeeded.ts';
import { CURRENT_USER_KEY } from './current-user.ts';

/** Opens the session. Without a token for it the person could change nothing, so that counts as a failure. */
export async function signIn(otp: string) {
  const { body } = await succeeded(client.auth.verifyLoginWithHvnId({ body: { otp } }));
  const csrf = await client.csrf.getCSRFToken();
  if (csrf.status !== 200) throw new Error('Not able to fetch CSRF token.');
  await writeItem(CSRF_TOKEN_KEY, csrf.body.token);
  queryClient.setQueryData(CURRENT_USER_KEY, { status: 200, body: body.user });
}

/** Ends the session, and forgets all that the phone knew of the person but for downloaded certificates. */
export async function signOut() {
  await succeeded(client.auth.logout());
  queryClient.clear();
  await removeItem(CSRF_TOKEN_KEY);
}
