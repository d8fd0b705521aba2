/*
 * Checks the order of the route list, then what serve makes of good and bad requests and replies.
 * The second test calls serve directly with stub handlers, one that replies and one that refuses,
 * so the status shows whether the handler was reached.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { contract, type Route } from '../contract/index.ts';
import { Refusal, routes, serve } from './index.ts';

test('a framework that learns the routes in their order takes each request for the one that it is meant for', () => {
  assert.equal(routes.length, 206);
  for (const { method, path } of routes) {
    // A parameter fits a whole segment, so /a/:id also takes /a/b. Were it listed first, it would
    // be found in place of the path that is written out.
    const fits = (route: Route) => new RegExp(`^${route.path.replace(/:\w+/g, '[^/]+')}$`).test(path);
    assert.equal(routes.find((route) => route.method === method && fits(route))?.path, path);
  }
});

test('a request is checked, and its reply is what the route declares', async () => {
  const { form, notifications, otp } = contract;
  const success = () => ({ success: true, secret: 1 });
  const refuse = () => {
    throw new Refusal(404, 'There is no such draft');
  };
  // Nested 15,000 levels deep, this draft is turned down before the handler runs: the status is
  // 400 and not the 404 of refuse.
  const nested = JSON.parse(`${'{"a":'.repeat(15_000)}1${'}'.repeat(15_000)}`);
  const verification = { otp: '1234567', otpId: '1', reason: 'LOGIN' };
  assert.deepEqual(
    [
      await serve(notifications.markAllAsRead, {}, success),
      await serve(otp.verify, { body: verification }, success),
      (await serve(form.updateForm, { params: { formId: '1' }, body: { formData: nested } }, refuse)).status,
      await serve(form.submitForm, { params: { formId: '1' } }, refuse),
    ],
    [
      { status: 200, body: { success: true } },
      { status: 400, body: { error: 'otp: Invalid otp!' } },
      400,
      { status: 404, body: { error: 'There is no such draft' } },
    ],
  );
  // Nobody who asks can do anything about it.
  const wrong = serve(form.getDraftsCount, {}, () => ({ count: 'many' }) as never);
  await assert.rejects(wrong, { name: 'Error', message: /^The reply to GET \/form\/count\/drafts .* count: / });
});
