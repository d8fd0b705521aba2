/** That of whoever was signed in when the app started. */
export const firstSession = new AbortController();

/** Another one whenever somebody signs in or out. */
let session = firstSession;

export const currentSession = () => session;

/** Gives up what the last session has asked for: a late answer might even bring its cookie back. */
export function beginSession() {
  session.abort();
  session = new AbortController();
}

/** What a request fails with whose session is over. */
export class SessionOver extends Error {}

/** An answer, good or bad, is for the session that has asked, and no business of whoever comes next. */
export async function ofThisSession<Answer>(answer: Promise<Answer>) {
  const { signal } = session;
  await answer.catch(() => undefined);
  if (signal.aborted) throw new SessionOver();
  return answer;
}
