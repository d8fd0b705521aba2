/*
 * Signs people in and out by changing the session in place. The password way takes several calls:
 * a captcha and a nonce are fetched, the captcha, HVN ID and password are checked, and a one-time
 * password kept in session.signIn must then be repeated. Only that last step of it sets
 * session.user. A token is the other way in, and acceptToken handles it.
 */
import { randomInt } from 'node:crypto';
import { Refusal } from '@hvn/domain/server';
import type { User } from '../data/people.ts';
import { drawCaptcha } from '../drawing/captcha.ts';
import type { OpenHandlers } from '../handler.ts';
import { decrypt } from '../keys.ts';
import { isSame, newId } from '../secrets.ts';
import type { Session } from '../sessions.ts';
import type { State } from '../state.ts';
import { acceptToken } from '../tokens.ts';

function checkCaptcha(headers: Headers, state: State) {
  // Taking removes the captcha whether or not the answer is right, so another try needs a new
  // problem.
  const answer = state.captchas.take(headers.get('captcha-problem') ?? '');
  if (!answer || answer !== headers.get('captcha-solution')?.trim().toUpperCase()) {
    throw new Refusal(400, 'The captcha answer is not right. Please try the new one');
  }
}

/** The person whose password came encrypted together with a nonce that was given out for the same HVN ID. */
function findPerson(hvnId: string, encrypted: string, { nonces, people }: State) {
  // An unreadable text becomes an empty object; its nonce is then the word "undefined", under
  // which nothing was kept, and the sign-in ends in the 401 below.
  const { nonce, message } = (decrypt(encrypted) ?? {}) as Partial<Record<string, unknown>>;
  // loginNonce kept the HVN ID under the nonce, so a nonce fetched for one ID does not serve
  // another. It is spent here even if the password turns out wrong.
  const isFresh = nonces.take(String(nonce)) === hvnId;
  const person = people.find(({ user }) => user.hvnId === hvnId);
  // For an unknown HVN ID the comparison still runs, against a random id, and the refusal reads
  // the same as for a wrong password.
  const isRight = isSame(String(message), person?.password ?? newId());
  if (!isFresh || !person || !isRight) throw new Refusal(401, 'The HVN ID or the password is not right');
  return person.user;
}

function sendOtp(user: User, session: Session, state: State) {
  // Draws 0 to 999999 and pads it: 42 is sent as "000042".
  const otp = String(randomInt(1e6)).padStart(6, '0');
  const mobileNumber = user.mobileNumber ?? '';
  // Overwrites the former one-time password, so after a resend only the newest is accepted.
  session.signIn = { user, otp };
  state.sendOtp(otp, mobileNumber);
  // "9876543210" is shown as "XXXXXX3210".
  return { maskedMobileNumber: `XXXXXX${mobileNumber.slice(-4)}` };
}

export const auth: OpenHandlers<'auth'> = {
  loginNonce: ({ body, state }) => ({ nonce: state.nonces.keep(body.identifier.value).key }),

  initiateLoginWithHvnId({ body, headers, session, state }) {
    checkCaptcha(headers, state);
    const user = findPerson(body.hvnId, body.password, state);
    session.id ??= newId();
    return sendOtp(user, session, state);
  },

  resendUserVerificationOTP({ session, state }) {
    if (!session.signIn) throw new Refusal(400, 'Please enter your HVN ID and password first');
    return sendOtp(session.signIn.user, session, state);
  },

  /** Whoever knew the session before the sign-in does not know it afterwards. */
  verifyLoginWithHvnId({ body, session }) {
    if (!session.signIn || !isSame(body.otp, session.signIn.otp)) {
      throw new Refusal(400, 'The one-time password is not right');
    }
    const { user } = session.signIn;
    // Clearing signIn makes the one-time password work once. The csrfToken changes too, so a
    // client has to use the new one from here on.
    Object.assign(session, { id: newId(), csrfToken: newId(), user, signIn: undefined });
    return { user };
  },

  loginWithToken: ({ body, session, state }) => ({ redirectUrl: acceptToken(body.token, session, state) }),

  logout({ session }) {
    Object.assign(session, { id: undefined, user: undefined });
    return { success: true };
  },
};

export const captcha: OpenHandlers<'captcha'> = {
  getProblem({ state }) {
    const { answer, svg, png } = drawCaptcha();
    const { key, validUntil } = state.captchas.keep(answer);
    return { captchaSvg: svg, captchaPng: png, problem: key, validUntil };
  },
};

export const csrf: OpenHandlers<'csrf'> = {
  getCSRFToken({ session }) {
    session.id ??= newId();
    // Repeated calls give the same token until a sign-in replaces it.
    session.csrfToken ??= newId();
    return { token: session.csrfToken };
  },
};
