/*
 * Runs the sign-in, the CSRF check and the opening of portal pages against a real service over
 * HTTP, with visitors that keep their cookies like browsers. All tests share that one service, so
 * its applications, used tokens and last OTP outlive each test; a test therefore compares with
 * values that it read itself beforehand. The tests also reach into the service's memory, for the
 * OTP, the captcha's answer and the list of applications, which no visitor could learn from an
 * answer.
 */
import assert from 'node:assert/strict';
import { after, mock, test } from 'node:test';
import { ASHA, KIRAN } from './data/people.ts';
import { startService } from './service.ts';
import { encrypt, visit } from './visitor.ts';

const service = await startService();
// The method is handed over detached from its object, so close can't rely on "this".
after(service.close);

const { hvnId } = ASHA.user;

test('a citizen signs in with password, captcha and one-time password, and out again', async () => {
  const visitor = visit(service);
  const { api, kept } = visitor;
  assert.equal((await api.user.getCurrentUser()).status, 401);

  const begun = await visitor.enterPassword(hvnId, ASHA.password);
  assert.deepEqual([begun.status, begun.body], [200, { maskedMobileNumber: 'XXXXXX1234' }]);
  // Kept before the resend replaces it. With a digit appended, 123456 becomes 1234560, which can't
  // equal a code of six digits even if both codes happen to be the same. The later success shows
  // that a wrong code doesn't end the waiting sign-in.
  const firstOtp = service.lastOtp;
  assert.equal((await api.auth.resendUserVerificationOTP()).status, 200);
  assert.match(service.lastOtp, /^\d{6}$/);
  assert.equal((await api.auth.verifyLoginWithHvnId({ body: { otp: `${firstOtp}0` } })).status, 400);
  assert.equal((await api.user.getCurrentUser()).status, 401);

  const before = kept.cookie;
  const verified = await api.auth.verifyLoginWithHvnId({ body: { otp: service.lastOtp } });
  const current = await api.user.getCurrentUser();
  // A plain assert, because it also narrows both answers to their 200 type; the bodies below would
  // not type-check without it.
  assert(verified.status === 200 && current.status === 200);
  assert.equal(current.body.hvnId, hvnId);
  assert.deepEqual(verified.body.user, current.body);
  assert.notEqual(kept.cookie, before, 'whoever knew the session before the sign-in must not know it afterwards');

  // The logout may change the kept cookie, so the old one is put back: the 401 then proves that
  // the service itself has forgotten the session, not just the browser.
  const signedIn = kept.cookie;
  assert.equal((await api.auth.logout()).status, 200);
  kept.cookie = signedIn;
  assert.equal((await api.user.getCurrentUser()).status, 401);
});

test('a sign-in is refused when any of its parts is wrong, old or used', async () => {
  const { api } = visit(service);
  // Nonce and captcha work once, so every attempt needs its own set. The nonce is returned as well
  // because a case may have to encrypt another password with it.
  async function prepare() {
    const nonce = await api.auth.loginNonce({ body: { identifier: { type: 'hvnid', value: hvnId } } });
    const captcha = await api.captcha.getProblem();
    assert(nonce.status === 200 && captcha.status === 200);
    const { problem } = captcha.body;
    const password = encrypt({ nonce: nonce.body.nonce, message: ASHA.password });
    return { nonce: nonce.body.nonce, password, problem, solution: service.captchaAnswer(problem), hvnId };
  }
  type Prepared = Awaited<ReturnType<typeof prepare>>;
  const send = ({ hvnId, password, problem, solution }: Prepared) =>
    api.auth.initiateLoginWithHvnId({
      body: { hvnId, password },
      headers: { 'CAPTCHA-PROBLEM': problem, 'CAPTCHA-SOLUTION': solution },
    });

  // Does two jobs: it shows that the captcha's answer may come in small letters, and it uses up a
  // nonce and a captcha for the cases "before" below.
  const used = await prepare();
  assert.equal((await send({ ...used, solution: used.solution.toLowerCase() })).status, 200);

  // Each case gives only the parts that it spoils; the rest stays fresh, so nothing else can
  // explain the refusal. The "encrypted nonsense" decrypts well but holds JSON null, so the
  // service can't count on finding an object.
  const cases: Record<string, (fresh: Prepared) => Partial<Prepared>> = {
    'wrong captcha answer': () => ({ solution: 'WRONG' }),
    'captcha answered before': () => ({ problem: used.problem, solution: used.solution }),
    'no captcha': () => ({ problem: '', solution: '' }),
    'nonce used before': () => ({ password: used.password }),
    'wrong password': ({ nonce }) => ({ password: encrypt({ nonce, message: 'wrong' }) }),
    "another person's HVN ID": () => ({ hvnId: KIRAN.user.hvnId }),
    'unknown HVN ID': () => ({ hvnId: 'HVN99999' }),
    'password in clear': () => ({ password: ASHA.password }),
    'random bytes': () => ({ password: Buffer.alloc(128, 7).toString('base64') }),
    'encrypted nonsense': () => ({ password: encrypt(null) }),
  };
  // Read after the successful attempt above; the comparison at the end shows that none of the
  // refused ones sent an OTP.
  const { lastOtp } = service;
  for (const [name, change] of Object.entries(cases)) {
    const fresh = await prepare();
    const { status, body } = await send({ ...fresh, ...change(fresh) });
    assert(status === 400 || status === 401, name);
    assert.equal(typeof (body as { error: string }).error, 'string', name);
  }
  // Prepared by the real clock and sent 660,000 ms, or 11 minutes, later by the mocked one, so the
  // order matters. Only Date is mocked; the timers that the network needs run on.
  const late = await prepare();
  mock.timers.enable({ apis: ['Date'], now: Date.now() + 11 * 60 * 1000 });
  assert.equal((await send(late)).status, 400);
  mock.timers.reset();
  assert.equal(service.lastOtp, lastOtp);
});

test('what changes anything needs the CSRF token of the session', async () => {
  const visitor = visit(service);
  const api = await visitor.signIn();
  // Asking again must give the token that signIn has kept: it belongs to the session and isn't
  // renewed by each reading.
  const again = await api.csrf.getCSRFToken();
  assert.deepEqual(again.body, { token: visitor.kept['x-csrf-token'] });

  // The token given here wins over the kept one, because the visitor's request spreads the call's
  // own headers last. That is how even an empty token gets sent.
  const create = (token: string) =>
    api.form.createOnlineForm({
      body: { serviceSlug: 'application-for-complaints', isApplyingForTatkal: false },
      headers: { 'x-csrf-token': token },
    });
  // Takes the number, not the array, since the service may change that same array.
  const { length } = service.state.applications;
  for (const token of ['', 'guessed']) assert.equal((await create(token)).status, 403);
  assert.equal(service.state.applications.length, length);
  assert.equal((await create(visitor.kept['x-csrf-token'])).status, 201);
});

test('a portal page opens by token: once, and only for the person who is signed in', async () => {
  const asha = visit(service);
  await asha.signIn();
  const redirectTo = 'form/application-1?hideAppShell=true';
  // The visitor doesn't follow redirects, so an accepted token shows as the location and a refused
  // one as its status.
  const open = async ({ request }: typeof asha, token: string) => {
    const answer = await request(`${service.url}/login-with-token?token=${token}`);
    return answer.headers.get('location') ?? answer.status;
  };
  // The padding is random, so each encryption of the same record differs, and repeating it soon
  // yields a plus sign. In an unescaped address that plus arrives as a blank, which acceptToken
  // has to turn back.
  const tokenWithPlus = () => {
    for (;;) {
      const token = encrypt({ userId: 'asha', redirectTo });
      if (token.includes('+')) return token;
    }
  };

  // The order counts: the refusals for a stranger and for the wrong person must leave the token
  // unused, so that Asha can still open the page. After that it is spent, even when written
  // differently with a blank at its end.
  const token = tokenWithPlus();
  const kiran = visit(service);
  assert.equal(await open(kiran, token), 401);
  await kiran.signIn(KIRAN);
  assert.equal(await open(kiran, token), 401);
  assert.equal(await open(asha, token), `/${redirectTo}`);
  assert.equal(await open(asha, token), 401);
  assert.equal(await open(asha, encodeURIComponent(`${token} `)), 401);

  // Person and token are right here, so only the page can be refused: 400, not 401. The second and
  // third resolve to another host, as a URL reads a backslash like a slash; "form/../signup"
  // resolves to "/signup", which isn't among the app's pages.
  for (const foreign of [
    'https://example.org/form/1',
    '//example.org/form/1',
    '/\\example.org/form/1',
    'server/file/x',
    'form/../signup',
  ]) {
    assert.equal(await open(asha, encrypt({ userId: 'asha', redirectTo: foreign })), 400, foreign);
  }
});
