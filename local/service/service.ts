import { answerApi } from './api.ts';
import { Refusal } from './handler.ts';
import { listen } from './http.ts';
import { keepSessions, type Session } from './sessions.ts';
import { createState } from './state.ts';

interface Options {
  port?: number;
  /** Told of each one-time password that would go to a phone. */
  onOtp?(otp: string, mobileNumber: string): void;
}

const API = '/server';

export type Service = Awaited<ReturnType<typeof startService>>;

/** Starts a service of its own: nothing that happens in it lasts or reaches another. */
export async function startService({ port = 0, onOtp }: Options = {}) {
  let lastOtp = '';
  const state = createState((otp, mobileNumber) => {
    lastOtp = otp;
    onOtp?.(otp, mobileNumber);
  });
  /** What answers at a path in place of the service: a failure, nonsense, or a promise that never ends. */
  const instead = new Map<string, () => Response | Promise<Response>>();
  const withSession = keepSessions();

  async function answer(request: Request, session: Session): Promise<Response> {
    const { pathname } = new URL(request.url);
    try {
      const found = pathname.startsWith(`${API}/`) && answerApi(request, pathname.slice(API.length), session, state);
      return (await found) || Response.json({ error: 'There is nothing here' }, { status: 404 });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return Response.json({ error: error.message }, { status: error.status });
    }
  }

  const { url, close } = await listen(port, (request) => {
    const fault = instead.get(new URL(request.url).pathname);
    return Promise.resolve(fault ? fault() : withSession(request, (session) => answer(request, session)));
  });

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
