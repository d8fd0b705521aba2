import type { ApiClient } from '../contract/index.ts';

type Ask = (call?: object) => Promise<{ status: number }>;

/** Honest people's applications lead to some twenty. */
const MOST_RECORDS = 200;

/** A server that is asked only once about the same, and what is to be known of its answers. */
export class Asked {
  readonly api: ApiClient;
  /** It could not answer something. */
  isDown = false;
  /** More records of registers were asked for than any application needs. */
  isTooMuch = false;
  readonly #answers = new Map<string, Promise<unknown>>();
  #records = 0;

  constructor(api: ApiClient) {
    this.api = new Proxy(api, {
      get: (_, router: keyof ApiClient) =>
        new Proxy(api[router], {
          get: (routes, name: string) => (call?: object) => {
            const asked = JSON.stringify([router, name, call]);
            const ask = () => this.#ask(router, () => (routes as Record<string, Ask>)[name]!(call));
            const answer = this.#answers.get(asked) ?? ask();
            this.#answers.set(asked, answer);
            return answer;
          },
        }),
    });
  }

  async #ask(router: string, ask: Ask) {
    if (router !== 'choices') this.#records++;
    if (this.#records > MOST_RECORDS) {
      this.isTooMuch = true;
      throw new Error('Too many records');
    }
    try {
      const answer = await ask();
      if (answer.status >= 500) this.isDown = true;
      return answer;
    } catch (error) {
      this.isDown = true;
      throw error;
    }
  }
}
