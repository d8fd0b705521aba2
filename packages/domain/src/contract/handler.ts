import type { z } from 'zod';

type Read<R, Part extends string> = R extends { readonly [Key in Part]: infer Schema extends z.ZodType }
  ? z.output<Schema>
  : undefined;

/** A request to a route, as the route's schemas read it. */
export interface Asked<R> {
  params: Read<R, 'pathParams'>;
  query: Read<R, 'query'>;
  body: Read<R, 'body'>;
}

/** The body of a route's successful answer. */
export type Reply<R> = R extends { readonly responses: infer Responses }
  ? Responses extends { 200: infer Schema extends z.ZodType } | { 201: infer Schema extends z.ZodType }
    ? z.input<Schema>
    : never
  : never;
