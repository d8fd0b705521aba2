import type { z } from 'zod';

type Input<Schema> = Schema extends z.ZodType ? z.input<Schema> : never;

type SchemaOf<R, Key extends string> = R extends { readonly [K in Key]: infer Schema } ? Schema : never;

/** A member that a call may leave out when an empty record satisfies its schema. */
type Member<Name extends string, Schema> = [Schema] extends [never]
  ? unknown
  : {} extends Input<Schema>
    ? { [Key in Name]?: Input<Schema> }
    : { [Key in Name]: Input<Schema> };

type Call<R> = Flat<
  Member<'params', SchemaOf<R, 'pathParams'>> &
    Member<'query', SchemaOf<R, 'query'>> &
    Member<'body', SchemaOf<R, 'body'>> & { headers?: Record<string, string> }
>;

/** The same type, told in an editor by its members. */
type Flat<T> = { [Key in keyof T]: T[Key] } & {};

type AnyStatus = 204 | 400 | 401 | 402 | 403 | 404 | 405 | 409 | 413 | 422 | 429 | 500 | 501 | 502 | 503 | 504;

/** What a call gives: the body has the declared shape for a declared status, any shape for another. */
export type Answer<R> = R extends { readonly responses: infer Responses }
  ?
      | { [S in keyof Responses]: { status: S; body: Input<Responses[S]>; headers: Headers } }[keyof Responses]
      | { status: Exclude<AnyStatus, keyof Responses>; body: unknown; headers: Headers }
  : never;

export type Operation<R> =
  {} extends Call<R> ? (call?: Call<R>) => Promise<Answer<R>> : (call: Call<R>) => Promise<Answer<R>>;

export type Client<Contract> = {
  readonly [Router in keyof Contract]: { readonly [Name in keyof Contract[Router]]: Operation<Contract[Router][Name]> };
};

interface ClientOptions {
  baseUrl: string;
  /** Replaces the platform's `fetch`: to send the CSRF token, without which the server refuses every change. */
  request?: (url: string, init: RequestInit & { headers: Record<string, string> }) => Promise<Response>;
}

interface AnyCall {
  params?: Record<string, string>;
  query?: Record<string, unknown>;
  body?: unknown;
  headers?: Record<string, string>;
}

/** People type registration numbers into paths: a value never reaches beyond its own segment. */
function fillPath(path: string, params: Record<string, string> = {}) {
  return path.replace(/:(\w+)/g, (_, name: string) => {
    const value = params[name] ?? '';
    if (['', '.', '..'].includes(value)) throw new Error(`"${value}" can't stand as ${name} in ${path}`);
    return encodeURIComponent(value);
  });
}

function queryString(query: Record<string, unknown> = {}) {
  const given = Object.entries(query).filter(([, value]) => value !== undefined && value !== null);
  return given.map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`).join('&');
}

/** Gateways answer with pages and empty bodies too: they reach the caller as they came. */
function readBody(text: string): unknown {
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const mapValues = <In, Out>(record: Record<string, In>, map: (value: In) => Out) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

export function createClient<Contract extends Record<string, Record<string, { method: string; path: string }>>>(
  contract: Contract,
  { baseUrl, request = fetch }: ClientOptions,
): Client<Contract> {
  const root = baseUrl.replace(/\/+$/, '');
  const operation =
    (route: { method: string; path: string }) =>
    async ({ params, query, body = {}, headers }: AnyCall = {}) => {
      const search = queryString(query);
      const url = root + fillPath(route.path, params) + (search && `?${search}`);
      const init: Parameters<typeof request>[1] = { method: route.method, headers: { ...headers } };
      if (body instanceof FormData) init.body = body;
      else if (route.method !== 'GET') {
        init.headers['content-type'] = 'application/json';
        init.body = JSON.stringify(body);
      }
      const answer = await request(url, init);
      return { status: answer.status, body: readBody(await answer.text()), headers: answer.headers };
    };

  return mapValues(contract, (routes) => mapValues(routes, operation)) as unknown as Client<Contract>;
}
