import { ofThisSession } from './current-session.ts';

interface Answer {
  status: number;
  body: unknown;
}

/** Where the server answers with JSON, a gateway in front of it answers with a page. */
const isPage = (body: unknown) => typeof body === 'string';

/** For queries and mutations: an answer outside 2xx, or a gateway's page, becomes the error that they report. */
export async function succeeded<A extends Answer>(call: Promise<A>): Promise<Extract<A, { status: 200 | 201 }>> {
  const answer = await ofThisSession(call);
  if (answer.status < 200 || answer.status > 299 || isPage(answer.body)) throw answer;
  return answer as Extract<A, { status: 200 | 201 }>;
}

const UNAUTHORIZED = 401;
const TOO_MANY_REQUESTS = 429;

/** Whether the server has said no. Other failures are those of a bad day, and tell nothing about the person. */
export function isRefusal(failure: unknown) {
  const { status = 0, body } = failure as Partial<Answer>;
  if (status === UNAUTHORIZED) return true;
  return status >= 400 && status <= 499 && status !== TOO_MANY_REQUESTS && !isPage(body);
}
