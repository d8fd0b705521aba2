/*
 * Gathers the routers into one `contract` object and re-exports the client and handler types that
 * go with it. The annotation `typeof routers` makes the compiler refuse a router that is exported
 * from `routers.ts` but not listed here, so a new one must be added in both places.
 */
import type { Client } from './client.ts';
import * as routers from './routers.ts';

export { plainErrors } from '../records/plain-errors.ts';
export type { Route } from './builder.ts';
export { type Answer, type Client, createClient } from './client.ts';
export type { Asked, Reply } from './handler.ts';

/** From sign-in to administration. `export * as contract` would sort the routers by name. */
export const contract: typeof routers = {
  auth: routers.auth,
  user: routers.user,
  service: routers.service,
  form: routers.form,
  file: routers.file,
  certificate: routers.certificate,
  clarification: routers.clarification,
  choices: routers.choices,
  reports: routers.reports,
  otp: routers.otp,
  notifications: routers.notifications,
  appeal: routers.appeal,
  aadhar: routers.aadhar,
  captcha: routers.captcha,
  cctns: routers.cctns,
  csrf: routers.csrf,
  payment: routers.payment,
  kyc: routers.kyc,
  mca: routers.mca,
  concern: routers.concern,
  notice: routers.notice,
  darpan: routers.darpan,
  crs: routers.crs,
  eCourt: routers.eCourt,
  hearing: routers.hearing,
  clientConfig: routers.clientConfig,
  stats: routers.stats,
  admin: routers.admin,
  transferApplication: routers.transferApplication,
};

/**
 * Derived from the contract, so that the client's type follows changes to the routes.
 */
export type ApiClient = Client<typeof contract>;
