import type { ApiClient, Asked, contract, Reply } from '@hvn/domain/contract';
import type { User } from './data/people.ts';
import type { Session } from './sessions.ts';
import type { State } from './state.ts';

type Contract = typeof contract;

interface Context<Route> extends Asked<Route> {
  headers: Headers;
  /** The service as the same person reaches it. */
  api: ApiClient;
  session: Session;
  state: State;
}

type Handlers<Router extends keyof Contract, Who> = {
  [Name in keyof Contract[Router]]?: (
    context: Context<Contract[Router][Name]> & Who,
  ) => Reply<Contract[Router][Name]> | Promise<Reply<Contract[Router][Name]>>;
};

/** Answers to anybody. */
export type OpenHandlers<Router extends keyof Contract> = Handlers<Router, unknown>;
/** Answers to the person who is signed in. */
export type UserHandlers<Router extends keyof Contract> = Handlers<Router, { user: User }>;
