/*
 * Plays the phone app and the browser for tests. Everything that a visitor sends goes through one
 * request function, which adds the kept cookie and CSRF token and stores the cookie that comes
 * back, so consecutive calls share a session. Signing in builds on entering the password and then
 * stores the CSRF token for later calls.
 */
import { constants, createPublicKey, publicEncrypt } from 'node:crypto';
import { contract, createClient } from '@hvn/domain/contract';
import { ASHA, type Person } from './data/people.ts';
import { publicKey } from './keys.ts';
import type { Service } from './service.ts';

/** As the phone app encrypts what only the service may read. */
export function encrypt(record: unknown): string {
  const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' });
  // This padding is random, so one record gives another text each time. It also takes 11 bytes of
  // the key's length, and a record too long for the rest throws.
  const options = { key, padding: constants.RSA_PKCS1_PADDING };
  return publicEncrypt(options, Buffer.from(JSON.stringify(record))).toString('base64');
}

/** One phone or browser for tests: it keeps its session's cookie and its CSRF token. */
export function visit(service: Service) {
  // Tests read and overwrite this very object, so it must be changed in place and never replaced.
  const kept = { cookie: '', 'x-csrf-token': '' };

  async function request(url: string, init: RequestInit = {}) {
    // A call's own headers win over the kept ones. They have to be a plain object, since spreading
    // a Headers instance yields nothing.
    const headers = { ...kept, ...(init.headers as Record<string, string>) };
    const answer = await fetch(url, { redirect: 'manual', ...init, headers });
    // Keeps "session=abc" of "session=abc; Path=/; HttpOnly". A cookie that is being cleared
    // leaves "session=", in which the service finds no id.
    for (const cookie of answer.headers.getSetCookie()) kept.cookie = cookie.split(';')[0]!;
    return answer;
  }
  const api = createClient(contract, { baseUrl: service.apiUrl, request });

  async function enterPassword(hvnId: string, password: string) {
    const nonce = await api.auth.loginNonce({ body: { identifier: { type: 'hvnid', value: hvnId } } });
    const captcha = await api.captcha.getProblem();
    if (nonce.status !== 200 || captcha.status !== 200) throw new Error('No sign-in can begin');
    const { problem } = captcha.body;
    return api.auth.initiateLoginWithHvnId({
      body: { hvnId, password: encrypt({ nonce: nonce.body.nonce, message: password }) },
      headers: { 'captcha-problem': problem, 'captcha-solution': service.captchaAnswer(problem) },
    });
  }

  // The CSRF token is fetched last, when the session is signed in. The OTP is the newest of the
  // whole service, so two visitors must not sign in at the same time.
  async function signIn({ user, password }: Person = ASHA) {
    await enterPassword(user.hvnId, password);
    const verified = await api.auth.verifyLoginWithHvnId({ body: { otp: service.lastOtp } });
    const csrf = await api.csrf.getCSRFToken();
    if (verified.status !== 200 || csrf.status !== 200) throw new Error(`${user.name} can't sign in`);
    kept['x-csrf-token'] = csrf.body.token;
    return api;
  }

  return { api, request, kept, enterPassword, signIn };
}
