import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startService } from './service.ts';
import { ASHA } from './state.ts';
import { encrypt, visit } from './visitor.ts';

const service = await startService();
after(service.close);

const { hvnId } = ASHA.user;

async function beginSignIn({ api }: ReturnType<typeof visit>) {
  const nonce = await api.auth.loginNonce({ body: { identifier: { type: 'hvnid', value: hvnId } } });
  const captcha = await api.captcha.getProblem({ query: { imageType: 'png' } });
  assert(nonce.status === 200 && captcha.status === 200);
  const { problem } = captcha.body;
  const right = {
    hvnId,
    nonce: nonce.body.nonce,
    message: ASHA.password,
    problem,
    solution: service.captchaAnswer(problem).toLowerCase(),
  };
  return (given: Partial<typeof right> & { password?: string } = {}) => {
    const { hvnId, nonce, message, problem, solution, password = encrypt({ nonce, message }) } = { ...right, ...given };
    return api.auth.initiateLoginWithHvnId({
      body: { hvnId, password },
      headers: { 'CAPTCHA-PROBLEM': problem, 'CAPTCHA-SOLUTION': solution },
    });
  };
}

test('a citizen signs in with password, captcha and one-time password, and out again', async () => {
  const visitor = visit(service);
  const { api } = visitor;
  assert.equal((await api.user.getCurrentUser()).status, 401);

  const send = await beginSignIn(visitor);
  assert.deepEqual((await send()).body, { maskedMobileNumber: 'XXXXXX1234' });
  const firstOtp = service.lastOtp;
  assert.equal((await api.auth.resendUserVerificationOTP()).status, 200);
  assert.match(service.lastOtp, /^\d{6}$/);
  const wrong = service.lastOtp === '000000' ? '111111' : '000000';
  assert.equal((await api.auth.verifyLoginWithHvnId({ body: { otp: wrong } })).status, 400);
  assert.equal((await api.user.getCurrentUser()).status, 401);

  const before = visitor.kept.cookie;
  const verified = await api.auth.verifyLoginWithHvnId({ body: { otp: service.lastOtp } });
  assert.deepEqual([verified.status, firstOtp.length], [200, 6]);
  assert.notEqual(visitor.kept.cookie, before);
  const current = await api.user.getCurrentUser();
  assert(current.status === 200);
  assert.equal(current.body.name, ASHA.user.name);
  assert(!JSON.stringify([verified.body, current.body]).includes(ASHA.password));

  const signedIn = visitor.kept.cookie;
  assert.equal((await api.auth.logout()).status, 200);
  visitor.kept.cookie = signedIn;
  assert.equal((await api.user.getCurrentUser()).status, 401);
});
