import type { Route } from '../contract/builder.ts';
import type { Asked, Reply } from '../contract/handler.ts';
import { routes, serve } from './serve.ts';

interface Answer<Request> {
  route: Route;
  to(request: Request): ReturnType<typeof serve>;
}

/** Answers a route: the handler gets what was asked as the route declares it, and the framework's own request. */
export const on = <R extends Route, Request>(
  route: R,
  handler: (asked: Asked<R>, request: Request) => Reply<R> | Promise<Reply<R>>,
): Answer<Request> => ({
  route,
  to: (request) => serve(route, request as object, (asked) => handler(asked, request)),
});

interface Response {
  status(code: number): { send(body: unknown): unknown };
}

type Mount<Request> = (path: string, handler: (request: Request, response: Response) => Promise<void>) => unknown;

/** Express, Fastify or another one with such methods. */
export type Framework<Request> = Record<'get' | 'post' | 'delete', Mount<Request>>;

/** Has a framework answer these routes, which it learns of in their order: it takes the first path that fits. */
export function mount<Request>(app: Framework<Request>, answers: Answer<Request>[]): void {
  for (const { method, path } of routes) {
    const answer = answers.find(({ route }) => route.method === method && route.path === path);
    if (!answer) continue;
    app[method.toLowerCase() as keyof Framework<Request>](path, async (request, response) => {
      const { status, body } = await answer.to(request);
      await response.status(status).send(body);
    });
  }
}
