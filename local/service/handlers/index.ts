/*
 * Gathers the handler objects in two tables. Those for signing in stand in openHandlers, since
 * they must work before there is a user, while those in userHandlers, such as notifications and
 * certificate, read a user from what they are given.
 */
import { aadhar } from './aadhaar.ts';
import { choices } from './choices.ts';
import { clarification } from './clarifications.ts';
import { file } from './files.ts';
import { form } from './forms.ts';
import { notifications } from './notifications.ts';
import { cctns, crs, darpan, eCourt, kyc, mca } from './registers.ts';
import { service } from './services.ts';
import { auth, captcha, csrf } from './sign-in.ts';
import { certificate, user } from './user.ts';

export const openHandlers = { auth, captcha, choices, csrf, service };

export const userHandlers = {
  aadhar,
  cctns,
  certificate,
  clarification,
  crs,
  darpan,
  eCourt,
  file,
  form,
  kyc,
  mca,
  notifications,
  user,
};
