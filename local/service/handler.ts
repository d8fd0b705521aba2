import type { contract } from '@hvn/domain/contract';
import type { z } from 'zod';
import type { User } from './data/people.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

type Contract = typeof contract;
type Read<Schema> = Schema extends z.ZodType ? z.output<Schema> : undefined;
type Part<Route, Key extends string> = Route extends { readonly [K in Key]: infer Schema } ? Read<Schema> : undefined;

interface Context<Route> {
  params: Part<Route, 'pathParams'>;
  query: Part<Route, 'query'>;
  body: Route extends { contentType: 'multipart/form-data' } ? FormData : Part<Route, 'body'>;
  headers: Headers;
  session: Session;
  state: State;
}

type Success<Responses> = Responses extends { 200: infer Body } | { 201: infer Body }
  ? Body extends z.ZodType
    ? z.input<Body>
    : never
  : never;
type Reply<Route> = Route extends { readonly responses: infer Responses } ? Success<Responses> : never;

type Handlers<Router extends keyof Contract, Who> = {
  [Name in keyof Contract[Router]]?: (
    context: Context<Contract[Router][Name]> & Who,
  ) => Reply<Contract[Router][Name]> | Promise<Reply<Contract[Router][Name]>>;
};

/** Answers to anybody. */
export type OpenHandlers<Router extends keyof Contract> = Handlers<Router, unknown>;
/** Answers to the person who is signed in. */
export type UserHandlers<Router extends keyof Contract> = Handlers<Router, { user: User }>;
