import { z } from 'zod';
import type { Route } from '../contract/builder.ts';
import type { Asked, Reply } from '../contract/handler.ts';
import { contract } from '../contract/index.ts';
import { plainErrors } from '../records/plain-errors.ts';
import { refuseUnstorable } from '../records/storable.ts';
import { Refusal } from './refusal.ts';

const parameters = ({ path }: Route) => path.split('/:').length;

/** All routes, in the order in which a framework must learn of them: a path that is written out comes first. */
export const routes: Route[] = Object.values(contract)
  .flatMap((router) => Object.values<Route>(router))
  .sort((one, other) => parameters(one) - parameters(other));

/** Nobody reads more. */
const MOST_ISSUES = 100;

const textOf = ({ issues }: z.ZodError) =>
  issues
    .slice(0, MOST_ISSUES)
    .map(({ path, message }) => [...path, message].join(': '))
    .join('; ');

function read(schema: z.ZodType | undefined, sent: unknown): unknown {
  const { data, error } = schema?.safeParse(sent, { error: plainErrors }) ?? {};
  if (error) throw new Refusal(400, textOf(error));
  return data;
}

/** A draft is stored as it was sent, and must not end the programs that read it. */
const storable = z.any().superRefine(refuseUnstorable);

/** Has a request answered as its route declares it. A missing body counts as an empty record. */
export async function serve<R extends Route>(
  route: R,
  { params, query, body = {} }: { params?: unknown; query?: unknown; body?: unknown },
  handler: NoInfer<(asked: Asked<R>) => Reply<R> | Promise<Reply<R>>>,
): Promise<{ status: number; body: unknown }> {
  try {
    const asked = {
      params: read(route.pathParams, params),
      query: read(route.query, query),
      body: read(route.body, read(storable, body)),
    };
    const reply = await handler(asked as Asked<R>);
    const status = route.responses[200] ? 200 : 201;
    const { data, error } = route.responses[status]!.safeParse(reply);
    if (error)
      throw new Error(`The reply to ${route.method} ${route.path} isn't what the route declares: ${textOf(error)}`);
    return { status, body: data };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { status: error.status, body: { error: error.message } };
  }
}
