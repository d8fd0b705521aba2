import { z } from 'zod';
import { lazy } from '../records/lazy.ts';

export const errorSchema = lazy(() => z.object({ error: z.string() }));
export const emptyBody = lazy(() => z.object({}));
/** A multipart form: nothing checks it. */
export const noSchema = lazy(() => z.custom<FormData>());

type ErrorStatus = 400 | 401 | 402 | 403 | 404 | 409 | 500;
type Responses = Partial<Record<200 | 201 | ErrorStatus, z.ZodType>>;

interface Definition {
  pathParams?: z.ZodType;
  query?: z.ZodType;
  body?: z.ZodType;
  contentType?: 'multipart/form-data' | 'application/json';
  responses: Responses;
}

type Method = 'GET' | 'POST' | 'DELETE';

/** What a route without input of its own still has: a body of {} unless it is a GET, a text per path parameter. */
type Defaults<M extends Method, Path extends string> = (M extends 'GET' ? unknown : { body: typeof emptyBody }) &
  ([ParamName<Path>] extends [never] ? unknown : { pathParams: z.ZodObject<Record<ParamName<Path>, z.ZodString>> });

type ParamName<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? ParamName<Segment> | ParamName<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

export type Route<M extends Method = Method, Path extends string = string, D extends Definition = Definition> = {
  readonly method: M;
  readonly path: Path;
} & Omit<Defaults<M, Path>, keyof D> &
  D;

const paramNames = (path: string) => path.split('/').flatMap((part) => (part.startsWith(':') ? [part.slice(1)] : []));

/** A route's schemas are built when they are first read: most programs use a few routes of all. */
const declare =
  <M extends Method>(method: M) =>
  <const Path extends string, D extends Definition>(path: Path, define: () => D): Route<M, Path, D> => {
    const params = paramNames(path);
    let built: Definition | undefined;
    const schemas = () =>
      (built ??= {
        ...(method !== 'GET' && { body: emptyBody }),
        ...(params.length > 0 && {
          pathParams: z.object(Object.fromEntries(params.map((name) => [name, z.string()]))),
        }),
        ...define(),
      });
    return {
      method,
      path,
      get pathParams() {
        return schemas().pathParams;
      },
      get query() {
        return schemas().query;
      },
      get body() {
        return schemas().body;
      },
      get contentType() {
        return schemas().contentType;
      },
      get responses() {
        return schemas().responses;
      },
    } as unknown as Route<M, Path, D>;
  };

export const get = declare('GET');
export const post = declare('POST');
export const del = declare('DELETE');

/** `NoInfer`: a route that names no failures would otherwise seem to declare them all. */
type Errors<Status extends ErrorStatus> = Record<NoInfer<Status>, typeof errorSchema>;

const errors = <Status extends ErrorStatus>(statuses: Status[]) =>
  Object.fromEntries(statuses.map((status) => [status, errorSchema])) as Errors<Status>;

export const ok = <Body extends z.ZodType, Status extends ErrorStatus = never>(body: Body, ...failures: Status[]) =>
  ({ 200: body, ...errors(failures) }) as { 200: Body } & Errors<Status>;

export const created = <Body extends z.ZodType, Status extends ErrorStatus = never>(
  body: Body,
  ...failures: Status[]
) => ({ 201: body, ...errors(failures) }) as { 201: Body } & Errors<Status>;

type Routes = Record<string, { readonly path: string }>;
type Prefixed<Prefix extends string, R extends Routes> = {
  readonly [Name in keyof R]: Omit<R[Name], 'path'> & { readonly path: `${Prefix}${R[Name]['path']}` };
};

/** Joins the prefix to each path as text: "/service" and "/" make "/service/". */
export function router<const Prefix extends string, R extends Routes>(prefix: Prefix, routes: R): Prefixed<Prefix, R> {
  for (const route of Object.values(routes)) Object.assign(route, { path: prefix + route.path });
  return routes as unknown as Prefixed<Prefix, R>;
}
