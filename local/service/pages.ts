/*
 * Draws the simple pages of the portal and the failures. answerPage returns undefined for an
 * address it does not know, which lets startService go on to the app's web build. showFailure
 * turns a Refusal into a page or JSON with the same status.
 */
import type { Refusal } from '@hvn/domain/server';
import { frame } from '../portal/frame.ts';
import { html, type Markup } from '../portal/html.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';
import { acceptToken } from './tokens.ts';

function showPage(request: Request, title: string, main: Markup, status = 200) {
  // Only the exact text "true" leaves out the shell; "1" does not.
  const isBare = new URL(request.url).searchParams.get('hideAppShell') === 'true';
  const page = frame({ title, isBare }, html`<h1>${title}</h1>${main}`);
  return new Response(page.text, { status, headers: { 'content-type': 'text/html; charset=utf-8' } });
}

/** Pages that nobody draws here say at least which they are. */
const PAGES: [RegExp, string][] = [
  [/^\/signup$/, 'Sign up'],
  [/^\/shared\/forgot-password$/, 'Reset your password'],
  [/^\/hearing\/./, 'Hearing'],
  [/^\/form(-preview|\/update|\/clarification)?\/./, 'Application'],
];

/** Answers the portal's own addresses. */
export function answerPage(request: Request, session: Session, state: State): Response | undefined {
  const { pathname, searchParams } = new URL(request.url);
  if (pathname === '/login-with-token') {
    const location = acceptToken(searchParams.get('token') ?? '', session, state);
    // 303 makes the browser fetch the new address with GET.
    return new Response(null, { status: 303, headers: { location } });
  }
  // "/form-preview/7" gives "Application", whereas "/hearing/" fits nothing because its pattern
  // wants one more character. The empty array then leaves title undefined.
  const [, title] = PAGES.find(([pattern]) => pattern.test(pathname)) ?? [];
  const who = session.user ? `You are signed in as ${session.user.name}.` : 'You are not signed in.';
  return title ? showPage(request, title, html`<p>This page is ${pathname}. ${who}</p>`) : undefined;
}

/** Programs read what went wrong as JSON, people as a page. */
export function showFailure(request: Request, { status, message }: Refusal) {
  return request.headers.get('accept')?.includes('text/html')
    ? showPage(request, "This page can't be shown", html`<p>${message}</p>`, status)
    : Response.json({ error: message }, { status });
}
