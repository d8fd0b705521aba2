/*
 * Answers the requests of the contract inside this process. A request is matched to a route and
 * its handler, then sign-in and token are checked, and only then is the body read and handed on
 * through `serve`. What can't be answered is thrown as a Refusal with its status, except an
 * unknown path, which gives undefined. Handlers get a client that leads back into `answerApi` with
 * the same session and state, so their own calls pass the same checks.
 */
import { type ApiClient, contract, createClient } from '@hvn/domain/contract';
import { Refusal, serve } from '@hvn/domain/server';
import { openHandlers, userHandlers } from './handlers/index.ts';
import { findRoute } from './routes.ts';
import { isSame } from './secrets.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

type Handler = (context: object) => unknown;
type Table = Partial<Record<string, Partial<Record<string, Handler>>>>;

async function readJson(request: Request) {
  const text = await request.text();
  try {
    // A request without a body, such as a GET, counts as an empty object.
    return text === '' ? {} : JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The request is no JSON');
  }
}

const readForm = (request: Request) =>
  request.formData().catch(() => {
    throw new Refusal(400, 'The request is no form');
  });

/** The service as the citizen of a session reaches it, from the inside. */
const clientOf = (session: Session, state: State): ApiClient =>
  createClient(contract, {
    baseUrl: 'http://localhost',
    // Nothing goes over the network: the base address only makes the URL complete.
    request: async (url, init) => (await answerApi(new Request(url, init), new URL(url).pathname, session, state))!,
  });

/** Answers a request of the contract; nothing for a path that isn't one of its routes. */
export async function answerApi(request: Request, path: string, session: Session, state: State) {
  const found = findRoute(request.method, path);
  if (!found) return undefined;
  const { router, name, route, params } = found;

  // Open handlers come first and need neither a user nor a token.
  const open = (openHandlers as Table)[router]?.[name];
  const handler = open ?? (userHandlers as Table)[router]?.[name];
  if (!handler) throw new Refusal(501, `The local service does not answer ${router}.${name}`);
  if (!open) {
    if (!session.user) throw new Refusal(401, 'Please sign in');
    if (route.method !== 'GET') checkToken(request, session);
  }

  const isUpload = route.contentType === 'multipart/form-data';
  const query = Object.fromEntries(new URL(request.url).searchParams);
  const sent = await (isUpload ? readForm(request) : readJson(request));
  const context = { headers: request.headers, user: session.user, api: clientOf(session, state), session, state };
  // The context comes last, so nothing in `asked` can replace the user or the session.
  const answer = (asked: object) => handler({ ...asked, ...context }) as never;
  const { status, body } = await serve(route, { params, query, body: sent }, answer);
  // `Response.json` throws on undefined.
  return body === undefined ? new Response(null, { status }) : Response.json(body, { status });
}

export function checkToken(request: Request, { csrfToken = '' }: Session) {
  // Without the first test, a session that has no token would accept a request that has no header,
  // as both would be empty texts.
  if (!csrfToken || !isSame(request.headers.get('x-csrf-token') ?? '', csrfToken)) {
    throw new Refusal(403, 'This request did not come from the app. Please sign in again');
  }
}
