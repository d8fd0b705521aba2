/*
 * Walks through the sign-in, from the captcha and the password to the one-time password and the
 * home screen, and through ways in which it can fail. The tests start from `takePhone`, with
 * nobody signed in; `enterPassword` has to come before `enterOtp`. Failures are made in two
 * places: `service.instead` changes what the service answers, while `page.route` steps in at the
 * browser, where a request can be carried out and its answer still be lost. Where time matters,
 * the page's clock is installed before the app is opened and then moved by hand.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Route } from 'playwright-core';
import { KIRAN } from '../../../local/service/data/people.ts';
import { enterOtp, enterPassword, openScreen, type Phone, seen, storedToken, takePhone } from './phone.ts';

/**
 * Without an argument `error` is undefined, which JSON leaves out: the body is `{}`, and the app
 * gets no words to show.
 */
const refuse = (error?: string) => () => Response.json({ error }, { status: 500 });
/**
 * What the app says when it has no message from the service, as after a lost answer.
 */
const FALLBACK = 'Something went wrong. Please try again';

test('without a session the app asks for one, and forgets the last session’s token', async (t) => {
  const { page } = await takePhone(t);
  // Local storage belongs to an address, so a page of the app must be open before the old token
  // can be put there.
  await page.goto('login');
  await page.evaluate(() => localStorage.setItem('csrf', 'old'));
  await page.goto('drafts');
  await page.getByRole('button', { name: 'Login' }).waitFor();
  assert.equal(await storedToken(page), null);
});

test('an empty form is sent nowhere and says what is missing', async (t) => {
  const { page } = await takePhone(t);
  const sent: string[] = [];
  page.on('request', (request) => request.method() === 'POST' && sent.push(request.url()));
  await page.goto('login');
  await page.getByPlaceholder('Captcha').waitFor();
  await page.getByRole('button', { name: 'Login' }).click();
  // Counting starts at 0, so this is the third message: one each for the ID, the password and the
  // captcha.
  await page.getByText('This is required').nth(2).waitFor();
  assert.deepEqual(sent, []);
});

test('a captcha that can not be had at first comes by itself, and moves nothing', async (t) => {
  const { page, service } = await takePhone(t);
  await page.clock.install();
  service.instead.set('/server/captcha/', refuse());
  const refusal = page.waitForResponse(/captcha/);
  await page.goto('login');
  await refusal;
  const login = page.getByRole('button', { name: 'Login' });
  // Sending the empty form first brings up its messages, so that they are already part of the
  // layout that is measured.
  await login.click();
  await page.getByText('This is required').nth(2).waitFor();
  const before = await login.boundingBox();
  service.instead.clear();
  // Nobody taps anything in these five seconds, so the captcha can come only from the app asking
  // again by itself.
  await page.clock.runFor(5000);
  await page.getByPlaceholder('Captcha').waitFor();
  assert.deepEqual(await login.boundingBox(), before);
});

test('a server that never answers is given up after 30 seconds', async (t) => {
  const phone = await takePhone(t);
  const { page, service } = phone;
  // Lets one path hang, and moves the clock only once the request has been seen. If the clock ran
  // first, the 30 seconds could be over before the app had begun to count them. The path is freed
  // at the end so that the next try is answered.
  const giveUpOn = async (path: string, ask: () => Promise<unknown>) => {
    service.instead.set(path, () => new Promise(() => {}));
    const question = page.waitForRequest(`**${path}`);
    await ask();
    await question;
    await page.clock.runFor(30_000);
    service.instead.clear();
  };
  await page.clock.install();

  await giveUpOn('/server/user/me', () => page.goto(''));
  await page.getByRole('button', { name: 'Try again' }).click();
  await giveUpOn('/server/auth/login/nonce', () => enterPassword(phone));
  await page.getByText('Error logging in').waitFor();
  // The form still holds what was typed, so one more tap is enough to get to the one-time
  // password.
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByLabel('OTP').waitFor();
});

test('a refused password brings a new captcha and keeps what was typed', async (t) => {
  const phone = await takePhone(t);
  const { page } = phone;
  await page.goto('login');
  // The first captcha is dealt with before the wait begins, so that its loading cannot be taken
  // for the new one.
  await phone.answerCaptcha();
  const newCaptcha = page.waitForResponse(/captcha/);
  await enterPassword(phone, { ...KIRAN, password: 'wrong' });
  await page.getByText('Error logging in').waitFor();
  await page.getByText('The HVN ID or the password is not right').waitFor();
  await newCaptcha;

  assert.equal(await page.getByPlaceholder('HVN ID').inputValue(), KIRAN.user.hvnId);
  assert.equal(await page.getByPlaceholder('Password').inputValue(), 'wrong');
  assert.notEqual(await page.getByPlaceholder('Captcha').inputValue(), '');
});

test('a password too long to encrypt is a failed sign-in, not a crash', async (t) => {
  const phone = await takePhone(t);
  await phone.page.goto('login');
  // The encryption itself fails at 120 characters, so there is no answer from the service to quote
  // and the fallback has to appear.
  await enterPassword(phone, { ...KIRAN, password: 'x'.repeat(120) });
  await phone.page.getByText(FALLBACK).waitFor();
});

test('a citizen signs in with a one-time password and is on the home screen at once', async (t) => {
  const phone = await takePhone(t);
  const { page, service } = phone;
  await page.goto('login');
  await enterPassword(phone, KIRAN);
  await page.getByText(`+91-XXXXXX${KIRAN.user.mobileNumber.slice(-4)}`).waitFor();

  const code = page.getByLabel('OTP');
  // Matches only when the field has the focus, which nobody has given it: the app has to do that.
  await code.and(page.locator(':focus')).waitFor();
  // A whole message is put in, as when it is pasted. It holds two numbers, 1800123456 and 482913,
  // and the field must keep only the second, which has six digits.
  await code.fill('For help call 1800123456. Your HVN OTP is 482913');
  assert.equal(await code.inputValue(), '482913');
  const refused = page.waitForRequest(/verify/);
  await mistype(phone);
  assert.deepEqual((await refused).postDataJSON(), { otp: '12' });
  // A refused code is emptied when nobody has touched it since; a later test covers the code that
  // has been corrected meanwhile.
  assert.equal(await code.inputValue(), '');

  // The sign-in has told who is there: no screen may wait for the same answer again.
  service.instead.set('/server/user/me', () => new Promise(() => {}));
  await enterOtp(phone);
  await page.getByRole('button', { name: 'Menu' }).waitFor();
  assert.ok(await storedToken(page));
});

/** In one moment: the screen shows nothing in between. */
const twice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    // Both clicks run in one go inside the page, so the app cannot redraw or disable the button
    // between them. Two clicks by Playwright would leave it time to.
    element.click();
    element.click();
  });

/** By the keyboard, which hides the button. */
const twiceByKey = (button: Locator) =>
  button.evaluate(() => {
    // The keys go to the field that has the focus; the button only serves to get into the page.
    // The events bubble so that a handler further up, such as one on the form, hears them.
    const field = document.activeElement!;
    for (let time = 0; time < 2; time++) {
      field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
    }
  });

test('a double tap signs in once', async (t) => {
  for (const [where, press] of Object.entries({ 'on the button': twice, 'on the keyboard': twiceByKey })) {
    await t.test(where, async (t) => {
      const phone = await takePhone(t);
      const { page } = phone;
      const sent: string[] = [];
      page.on('request', (request) => request.method() === 'POST' && sent.push(new URL(request.url()).pathname));
      await page.goto('login');
      await enterPassword(phone, KIRAN, press);
      await enterOtp(phone, press);
      await page.getByRole('button', { name: 'Menu' }).waitFor();
      // A path that was posted twice makes the list longer than its set: `[a, b, b]` against `[a,
      // b]`. The sign-in may therefore post to each path once only.
      assert.deepEqual(sent, [...new Set(sent)]);
    });
  }
});

/**
 * Returns only when the refusal is on the screen, so a caller knows that the service has judged a
 * code. It needs the screen for the one-time password and stays on it.
 */
async function mistype({ page }: Phone) {
  await page.getByLabel('OTP').fill('12');
  await page.getByRole('button', { name: 'Verify' }).click();
  await page.getByText('The one-time password is not right').waitFor();
}

test('a one-time password that is corrected while the first one is looked at stays', async (t) => {
  const phone = await takePhone(t);
  const { page } = phone;
  const late = Promise.withResolvers<void>();
  await page.goto('login');
  await enterPassword(phone);
  // Holds the first code back until `late` is resolved, which leaves time to type another one
  // before the refusal arrives.
  await page.route('**/citizen-login/verify', (route) => late.promise.then(() => route.continue()));
  const code = page.getByLabel('OTP');
  await code.fill('12');
  await page.getByRole('button', { name: 'Verify' }).click();
  await code.fill('123');
  late.resolve();
  await page.getByText('The one-time password is not right').waitFor();
  // The refusal was about `12`, so it must not empty the field that now holds `123`.
  assert.equal(await code.inputValue(), '123');
});

test('a right one-time password is good for another try when the rest of the sign-in got lost', async (t) => {
  const token = '**/csrf/token';
  const answer = '**/citizen-login/verify';
  // `then` is the button that shows where the second try ends: Menu on the home screen, Login back
  // at the password.
  const losses: [what: string, path: string, isSessionLost: boolean, then: string][] = [
    ['the token for changes', token, false, 'Menu'],
    ['what the answer says', answer, false, 'Menu'],
    // Only the password can open another one.
    ['the whole answer, with the session', answer, true, 'Login'],
  ];
  for (const [what, path, isSessionLost, then] of losses) {
    await t.test(what, async (t) => {
      const phone = await takePhone(t);
      const { page, service } = phone;
      await page.goto('login');
      await enterPassword(phone);
      await page.route(path, async (route) => {
        // `route.fetch` shares its cookies with the browser, so a session opened by the answer
        // would be kept although the answer is dropped. Putting the earlier cookies back loses the
        // session as well.
        const before = await page.context().cookies();
        await route.fetch();
        if (isSessionLost) await page.context().addCookies(before);
        await route.abort();
      });
      await enterOtp(phone);
      await page.getByText('Error verifying OTP').waitFor();
      await page.getByText(FALLBACK).waitFor();
      // The code was not refused, only its answer was lost, so it has to stay in the field for
      // another try.
      assert.equal(await page.getByLabel('OTP').inputValue(), service.lastOtp);
      await page.unroute(path);
      // With the session gone, a wrong code must still be called wrong and leave the person here.
      // Only the right one then leads back to the password.
      if (isSessionLost) await mistype(phone);
      await enterOtp(phone);
      await page.getByRole('button', { name: then }).waitFor();
      // A token may be stored only where the session has survived, which is the case in the first
      // two losses.
      assert.equal(Boolean(await storedToken(page)), !isSessionLost);
    });
  }
});

test('whoever goes back gives up a sign-in that hangs, and somebody else can sign in', async (t) => {
  const verification = '**/citizen-login/verify';
  for (const [what, path] of [
    ['the answer', verification],
    ['the question whether the try before has counted', '**/user/me'],
  ] as const) {
    await t.test(what, async (t) => {
      const phone = await takePhone(t);
      const { page } = phone;
      const late = Promise.withResolvers<void>();
      await page.goto('login');
      await enterPassword(phone);
      // The app asks who is there only after a try whose outcome it does not know. One lost
      // verification brings it to that point before the question is made to hang.
      if (path !== verification) {
        await page.route(verification, (route) => route.abort(), { times: 1 });
        await enterOtp(phone);
        await page.getByText(FALLBACK).waitFor();
      }
      // The service does its work at once and only the delivery waits, so what arrives late is a
      // real answer about the first person.
      const answerLate = async (route: Route) => {
        const response = await route.fetch();
        await late.promise;
        await route.fulfill({ response });
      };
      // Only the first request is held back; the sign-in of the next person must get through on
      // the same path.
      await page.route(path, answerLate, { times: 1 });
      const asked = page.waitForRequest(path);
      await enterOtp(phone);
      await asked;
      await page.getByRole('button', { name: 'Back' }).click();
      await enterPassword(phone, KIRAN);
      await enterOtp(phone);
      await seen(page, 'No drafts found').waitFor();
      // Let go only when the second person is in. If the app still listened to the sign-in that
      // was given up, the Drafts screen would now show the first person's drafts.
      late.resolve();
      await openScreen(page, 'Drafts');
      await seen(page, 'No drafts found').waitFor();
    });
  }
});

test('a server that does not say who is there leaves the one-time password to be tried', async (t) => {
  const phone = await takePhone(t);
  const { page, service } = phone;
  await page.goto('login');
  await enterPassword(phone);
  // The app can find out neither whether the code has counted nor who is signed in. As the
  // verification is dropped before it reaches the service, the code has not been used yet.
  service.instead.set('/server/user/me', refuse());
  await page.route('**/citizen-login/verify', (route) => route.abort());
  await enterOtp(phone);
  await page.getByText(FALLBACK).waitFor();
  // Only the verification is let through again. Who is there is still not answered, so the sign-in
  // has to succeed on the verification alone.
  await page.unroute('**/citizen-login/verify');
  await mistype(phone);
  await enterOtp(phone);
  await page.getByRole('button', { name: 'Menu' }).waitFor();
});

test('another one-time password can be had every 30 seconds, until one could not be sent', async (t) => {
  const phone = await takePhone(t);
  const { page, service } = phone;
  await page.clock.install();
  await page.goto('login');
  await page.getByPlaceholder('Captcha').waitFor();
  // From here on no second passes by itself, however busy the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await enterPassword(phone);
  const resend = page.getByRole('button', { name: 'Resend' });
  await page.getByText('Resend in 30 seconds').waitFor();
  // 29 of the 30 seconds pass, which leaves 1, and the button must still be disabled. The last
  // second follows on its own, so that a countdown ending too early is noticed.
  await page.clock.runFor(29_000);
  await page.getByText('Resend in 1 seconds').waitFor();
  assert.ok(await resend.isDisabled());
  await page.clock.runFor(1000);
  await page.getByText(/^Resend $/).waitFor();

  const first = service.lastOtp;
  await resend.click();
  await page.getByText('Resend in 30 seconds').waitFor();
  await page.getByText('OTP sent successfully!').waitFor();
  // A new code shows that the service was really asked, and that the message on the screen is not
  // all that happened.
  assert.notEqual(service.lastOtp, first);

  // The phone's clock is set back while it counts.
  await page.clock.setSystemTime(Date.now() - 3_600_000);
  // The clock now stands about an hour earlier. A countdown worked out from the time of day would
  // show some 3600 seconds more, while this one has to stay between 28 and 30.
  await page.clock.runFor(2000);
  await page.getByText(/^Resend in (28|29|30) seconds$/).waitFor();
  await page.clock.runFor(30_000);
  service.instead.set('/server/auth/citizen-login/resend', refuse('Too many messages'));
  await resend.click();
  await page.getByText('Too many messages').waitFor();
  // Twice the usual wait passes and the button stays disabled: after a failed sending no new
  // countdown sets it free.
  await page.clock.runFor(60_000);
  assert.ok(await resend.isDisabled());

  // Going back is the way out of that. The ID is kept to save typing, while the password has to be
  // entered again.
  await page.getByRole('button', { name: 'Back' }).click();
  assert.equal(await page.getByPlaceholder('HVN ID').inputValue(), 'HVN10001');
  assert.equal(await page.getByPlaceholder('Password').inputValue(), '');
});
