import { serviceConfigs } from '@hvn/domain';
import { type ApiClient, contract, createClient } from '@hvn/domain/contract';
import { bodyOf, type Inputs } from './answers.ts';
import { Application, openForm, type StoredForm } from './application.ts';
import { drawForm } from './draw-form.ts';
import { drawPreview } from './draw-preview.ts';
import { drawChoices } from './fields/choices.ts';
import { frame } from './frame.ts';
import { html, type Markup } from './html.ts';
import { WAYS } from './ways.ts';

const PAGE = /^\/(form-preview|form\/update|form\/clarification|form)\/([^/]+)$/;

/** The service, as the person whose browser sent the cookie. */
async function signIn(baseUrl: string, cookie: string) {
  let token = '';
  const api = createClient(contract, {
    baseUrl,
    request: (url, init) => fetch(url, { ...init, headers: { ...init.headers, cookie, 'x-csrf-token': token } }),
  });
  ({ token } = bodyOf<{ token: string }>(await api.csrf.getCSRFToken()));
  return { api, token };
}

const previewOf = (form: StoredForm, api: ApiClient) =>
  drawPreview(form.service.nameEnglish, openForm(serviceConfigs, form, api).steps);

interface OpenPage {
  token: string;
  application: Application;
  /** When the browser last did something to each field, by its own clock. */
  heard: Map<string, number>;
}

/** Answers the pages on which applications are filled in and read, and no other address. */
export function createPortal(serviceUrl: string) {
  /** What each browser has open, by its cookie and the page's address. */
  const opened = new Map<string, OpenPage>();

  async function show(key: string, cookie: string, wayName: string, formId: string, isBare: boolean) {
    const before = opened.get(key)?.application;
    const values = before?.session.values;
    const { api, token } = await signIn(serviceUrl, cookie);
    await before?.kept;
    const form = bodyOf<StoredForm>(await api.form.getForm({ params: { formId } }));
    const title = form.service.nameEnglish;
    const way = WAYS[wayName];
    if (!way?.statuses.includes(form.status)) return frame({ title, isBare }, previewOf(form, api));

    const questions = (await way.questions?.(api, formId)) ?? [];
    // A text that was being typed comes at the same time as the request for the new page.
    if (before?.session.values !== values) return show(key, cookie, wayName, formId, isBare);
    // Each answer to a draft is stored, and the draft may have lain for months since, or been changed on another device.
    const application =
      before && !way.keep ? before : new Application(form, way, api, questions, before?.progress.step);
    opened.set(key, { token, application, heard: new Map() });
    return frame({ title, token, isBare }, await drawForm(application));
  }

  async function act(key: string, request: Request): Promise<Markup> {
    const sent = await request.formData();
    const page = opened.get(key);
    if (!page || request.headers.get('x-csrf-token') !== page.token) throw new Error('This page is no longer open');
    const { application, heard } = page;
    const action = String(sent.get('do'));
    const path = String(sent.get('path'));
    const { session } = application;
    if (action === 'search') {
      return session.options(path).then(
        (options) => drawChoices(options, session.field(path)?.value),
        (error: Error) => html`<p role="alert">${error.message}</p>`,
      );
    }
    const at = Number(sent.get('at'));
    // What is sent again because its answer got lost is done once; a text that was typed later may have come first.
    if (at > (heard.get(path) ?? 0)) {
      heard.set(path, at);
      await application.act(action, path, sent.getAll('value') as Inputs);
    }
    // Nobody who is typing waits for a page.
    if (action === 'type') return html``;
    if (application.isFinished) opened.delete(key);
    return drawForm(application);
  }

  return async function answer(request: Request): Promise<Response | undefined> {
    const { pathname, searchParams } = new URL(request.url);
    const [, wayName, formId] = PAGE.exec(pathname) ?? [];
    if (!wayName || !formId) return undefined;
    const cookie = request.headers.get('cookie') ?? '';
    const isBare = searchParams.get('hideAppShell') === 'true';
    const headers = { 'content-type': 'text/html; charset=utf-8' };
    try {
      const key = cookie + pathname;
      const page =
        request.method === 'POST' ? await act(key, request) : await show(key, cookie, wayName, formId, isBare);
      return new Response(page.text, { headers });
    } catch (error) {
      const page = html`<h1>This page can't be shown</h1><p>${(error as Error).message}</p>`;
      return new Response(frame({ title: 'Halvern', isBare }, page).text, { status: 400, headers });
    }
  };
}
