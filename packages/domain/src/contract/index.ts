import { aadhar } from './aadhar.ts';
import { admin } from './admin.ts';
import { appeal } from './appeal.ts';
import { auth } from './auth.ts';
import { captcha } from './captcha.ts';
import { cctns } from './cctns.ts';
import { certificate } from './certificate.ts';
import { choices } from './choices.ts';
import { clarification } from './clarification.ts';
import type { Client } from './client.ts';
import { clientConfig } from './client-config.ts';
import { concern } from './concern.ts';
import { crs } from './crs.ts';
import { csrf } from './csrf.ts';
import { darpan } from './darpan.ts';
import { eCourt } from './e-court.ts';
import { file } from './file.ts';
import { form } from './form.ts';
import { hearing } from './hearing.ts';
import { kyc } from './kyc.ts';
import { mca } from './mca.ts';
import { notice } from './notice.ts';
import { notifications } from './notifications.ts';
import { otp } from './otp.ts';
import { payment } from './payment.ts';
import { reports } from './reports.ts';
import { service } from './service.ts';
import { stats } from './stats.ts';
import { transferApplication } from './transfer-application.ts';
import { user } from './user.ts';

export { plainErrors } from '../records/plain-errors.ts';
export type { Route } from './builder.ts';
export { type Answer, type Client, createClient } from './client.ts';

export const contract = {
  auth,
  user,
  service,
  form,
  file,
  certificate,
  clarification,
  choices,
  reports,
  otp,
  notifications,
  appeal,
  aadhar,
  captcha,
  cctns,
  csrf,
  payment,
  kyc,
  mca,
  concern,
  notice,
  darpan,
  crs,
  eCourt,
  hearing,
  clientConfig,
  stats,
  admin,
  transferApplication,
};

export type ApiClient = Client<typeof contract>;
