import type { User } from './data/people.ts';

export interface Session {
  /** A session without an id is forgotten after the answer. */
  id?: string;
  csrfToken?: string;
  user?: User;
  /** A sign-in that waits for its one-time password. */
  signIn?: { user: User; otp: string };
  /** The number about which the e-KYC is being asked. */
  aadhaar?: string;
}

const COOKIE = /(?:^|; )session=(\w+)/;

/** Finds the session of each request; whenever a handler gives it another id, the browser gets a new cookie. */
export function keepSessions() {
  const sessions = new Map<string, Session>();
  return async (request: Request, answer: (session: Session) => Promise<Response>) => {
    const sentId = COOKIE.exec(request.headers.get('cookie') ?? '')?.[1];
    const session = sessions.get(sentId ?? '') ?? {};
    const response = await answer(session);
    if (session.id !== sentId) {
      if (sentId) sessions.delete(sentId);
      if (session.id) sessions.set(session.id, session);
      const age = session.id ? '' : '; Max-Age=0';
      response.headers.append('set-cookie', `session=${session.id ?? ''}; Path=/; HttpOnly; SameSite=Lax${age}`);
    }
    return response;
  };
}
