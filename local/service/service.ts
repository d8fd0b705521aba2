import { Refusal } from '@hvn/domain/server';
import { answerApi } from './api.ts';
import { answerDownload } from './downloads.ts';
import { listen } from './http.ts';
import { answerPage, showFailure } from './pages.ts';
import { keepSessions, type Session } from './sessions.ts';
import { createState } from './state.ts';
import { serveApp } from './web-app.ts';

type Answer = (request: Request) => Promise<Response | undefined>;

interface Options {
  port?: number;
  /** Draws pages of the portal, with what it asks of the service at this address. */
  portal?(apiUrl: string): Answer;
  /** The folder of the phone app's web build, served wherever the portal has no page. */
  app?: string;
  /** Told of each one-time password that would go to a phone. */
  onOtp?(otp: string, mobileNumber: string): void;
}

const API = '/server';

export type Service = Awaited<ReturnType<typeof startService>>;

/** Starts a service of its own: nothing that happens in it lasts or reaches another. */
export async function startService({ port = 0, portal, app, onOtp }: Options = {}) {
  let lastOtp = '';
  const state = createState((otp, mobileNumber) => {
    lastOtp = otp;
    onOtp?.(otp, mobileNumber);
  });
  /** What answers at a path in place of the service: a failure, nonsense, or a promise that never ends. */
  const instead = new Map<string, () => Response | Promise<Response>>();
  const withSession = keepSessions();
  const showApp = app ? serveApp(app, API) : undefined;

  async function find(request: Request, session: Session): Promise<Response | undefined> {
    const { pathname } = new URL(request.url);
    if (pathname.startsWith(`${API}/`)) {
      const path = pathname.slice(API.length);
      return answerDownload(path, { request, session, state }) ?? answerApi(request, path, session, state);
    }
    return (await drawPage?.(request)) ?? answerPage(request, session, state) ?? showApp?.(request);
  }

  async function answer(request: Request, session: Session): Promise<Response> {
    try {
      const found = await find(request, session);
      if (found) return found;
      throw new Refusal(404, 'There is nothing here');
    } catch (error) {
      if (error instanceof URIError) return showFailure(request, new Refusal(400, 'The address can not be read'));
      if (error instanceof Refusal) return showFailure(request, error);
      throw error;
    }
  }

  const { url, close } = await listen(port, async (request) => {
    const fault = instead.get(new URL(request.url).pathname);
    return fault ? fault() : withSession(request, (session) => answer(request, session));
  });
  const drawPage = portal?.(url + API);

  return {
    url,
    /** Where the contract's routes begin. */
    apiUrl: url + API,
    state,
    instead,
    close,
    get lastOtp() {
      return lastOtp;
    },
    captchaAnswer: (problem: string) => state.captchas.read(problem) ?? '',
  };
}
