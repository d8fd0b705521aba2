import type { z } from 'zod';
import { openHandlers, userHandlers } from './handlers/index.ts';
import { Refusal } from './refusal.ts';
import { findRoute } from './routes.ts';
import { isSame } from './secrets.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

type Handler = (context: object) => unknown;
type Table = Partial<Record<string, Partial<Record<string, Handler>>>>;

function check(schema: z.ZodType | undefined, value: unknown) {
  if (!schema) return undefined;
  const { success, data, error } = schema.safeParse(value);
  if (!success)
    throw new Refusal(400, error.issues.map(({ path, message }) => [...path, message].join(': ')).join('; '));
  return data;
}

async function readJson(request: Request) {
  const text = await request.text();
  try {
    return text === '' ? {} : JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The request is no JSON');
  }
}

const readForm = (request: Request) =>
  request.formData().catch(() => {
    throw new Refusal(400, 'The request is no form');
  });

/** Answers a request of the contract; nothing for a path that isn't one of its routes. */
export async function answerApi(request: Request, path: string, session: Session, state: State) {
  const found = findRoute(request.method, path);
  if (!found) return undefined;
  const { router, name, route, params } = found;

  const open = (openHandlers as Table)[router]?.[name];
  const handler = open ?? (userHandlers as Table)[router]?.[name];
  if (!handler) throw new Refusal(501, `The local service does not answer ${router}.${name}`);
  if (!open) {
    if (!session.user) throw new Refusal(401, 'Please sign in');
    if (route.method !== 'GET') checkToken(request, session);
  }

  const isUpload = route.contentType === 'multipart/form-data';
  const reply = await handler({
    params: check(route.pathParams, params),
    query: check(route.query, Object.fromEntries(new URL(request.url).searchParams)),
    body: isUpload ? await readForm(request) : route.body && check(route.body, await readJson(request)),
    headers: request.headers,
    user: session.user,
    session,
    state,
  });
  const status = route.responses[200] ? 200 : 201;
  const body = route.responses[status]?.parse(reply);
  return body === undefined ? new Response(null, { status }) : Response.json(body, { status });
}

export function checkToken(request: Request, { csrfToken = '' }: Session) {
  if (!csrfToken || !isSame(request.headers.get('x-csrf-token') ?? '', csrfToken)) {
    throw new Refusal(403, 'This request did not come from the app. Please sign in again');
  }
}
