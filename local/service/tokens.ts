import { Refusal } from '@hvn/domain/server';
import { decrypt } from './keys.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

/** The pages that the phone app may open. */
const OWN_PAGE = /^\/(form|form-preview|hearing)\//;
const ORIGIN = 'http://portal';

/** Opens a page of the portal for the person whose app made the token, once; answers the page's address. */
export function acceptToken(sent: string, { user }: Session, { usedTokens }: State): string {
  // The app puts the token into an address as it is, and there a plus sign reads as a blank.
  const token = Buffer.from(sent.replaceAll(' ', '+'), 'base64').toString('base64');
  const { userId, redirectTo } = (decrypt(token) ?? {}) as Partial<Record<string, unknown>>;
  if (!user || userId !== user.id || usedTokens.has(token))
    throw new Refusal(401, 'Please open this page from the app');
  usedTokens.add(token);
  const page = URL.parse(String(redirectTo), `${ORIGIN}/`);
  if (page?.origin !== ORIGIN || !OWN_PAGE.test(page.pathname)) throw new Refusal(400, 'The portal has no such page');
  return page.pathname + page.search;
}
