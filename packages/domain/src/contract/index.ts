import type { Client } from './client.ts';
import type * as contract from './routers.ts';

export { plainErrors } from '../records/plain-errors.ts';
export type { Route } from './builder.ts';
export { type Answer, type Client, createClient } from './client.ts';
export type { Asked, Reply } from './handler.ts';
export * as contract from './routers.ts';

export type ApiClient = Client<typeof contract>;
