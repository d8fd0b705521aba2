/*
 * Tests the portal as a browser would use it: a visitor signs in, loads a page and posts actions
 * to its address, and the tests compare the returned HTML with what the service has stored.
 * Loading must come first, because the portal takes actions only for a page that it has open under
 * the same cookie and path. One service runs for all the tests, so what a test changes in its
 * state is still there for the next.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { moveTo } from '../service/applications.ts';
import { KIRAN } from '../service/data/people.ts';
import { startService } from '../service/service.ts';
import { visit } from '../service/visitor.ts';
import { createPortal } from './portal.ts';

const service = await startService({ portal: createPortal });
after(service.close);

/**
 * Builds what page.js posts. The portal does an action only if its `at` is greater than the last
 * one for the same path, so the default, a running clock, lets each call count, while a fixed
 * number can play a late or repeated one.
 */
const act = (action: string, path: string, value: string, at = performance.now()) => {
  const body = new FormData();
  for (const [key, text] of Object.entries({ do: action, path, at: `${at}`, value })) body.set(key, text);
  return { method: 'POST', body };
};
const answer = (value: string) => act('change', 'typeOfComplaint', value);

test('a draft is filled in on its page, by its own citizen only', async () => {
  const asha = visit(service);
  const api = await asha.signIn();
  const body = { serviceSlug: 'application-for-complaints', isApplyingForTatkal: false };
  const created = await api.form.createOnlineForm({ body });
  assert(created.status === 201);
  const params = { formId: created.body.id };
  const page = `${service.url}/form/${params.formId}?hideAppShell=true`;
  // Asks the API and not the page, to see what has really been stored.
  const chosen = async () => {
    const { body } = await api.form.getForm({ params });
    return (body as { formData: { typeOfComplaint?: { value: string } } }).formData.typeOfComplaint?.value;
  };

  assert.match(await (await asha.request(page)).text(), /Select the type of complaint/);
  assert.match(await (await asha.request(page, answer('individual'))).text(), /Aadhaar Number of Complainant/);
  assert.equal(await chosen(), 'individual');

  // The portal compares this header with the token of the open page before it touches any answer,
  // so the stored choice must stay.
  const forged = { ...answer('complaint-against-registrar'), headers: { 'x-csrf-token': 'guessed' } };
  assert.equal((await asha.request(page, forged)).status, 400);
  const kiran = visit(service);
  await kiran.signIn(KIRAN);
  assert.match(await (await kiran.request(page)).text(), /There is no such application/);
  // Open pages are kept by cookie, so the one that Asha has open doesn't count for anybody else.
  assert.equal((await kiran.request(page, answer('complaint-against-registrar'))).status, 400);
  assert.equal(await chosen(), 'individual');

  // Empties the draft behind the portal's back. A draft is built anew from the stored form at each
  // load, so the old answer must not come back from memory.
  await api.form.updateForm({ params, body: { formData: {} } });
  const reopened = await (await asha.request(page)).text();
  assert.doesNotMatch(reopened, /Aadhaar Number of Complainant/, 'it was changed on another device');
  await asha.request(page, answer('individual'));

  // The address stays the same, but its way takes only DRAFT, so the portal now draws the preview.
  moveTo(service.state.applications.find(({ id }) => id === params.formId)!, 'PENDING');
  const preview = await (await asha.request(page)).text();
  assert.match(preview, /Complaint against individuals/);
  // The text of page.js contains "data-do" as well, so this also fails if a page without a token
  // is given the script.
  assert.doesNotMatch(preview, /data-do/, 'a submitted application is only read');
});

test('a correction of one page says that it will be sent', async () => {
  const asha = visit(service);
  await asha.signIn();
  const will = service.state.applications.find((each) => each.service.slug === 'application-for-will')!;
  moveTo(will, 'UPDATION');
  const page = await (await asha.request(`${service.url}/form/update/${will.id}`)).text();
  // The only step is also the last, so its button bears the text of the way instead of leading on.
  assert.match(page, /data-do="next"[^>]*>Send changes</);
});

test('a marriage is updated, be it registered here or only acknowledged', async () => {
  const asha = visit(service);
  await asha.signIn();
  for (const slug of ['application-for-registration-of-marriage', 'acknowledgement-of-registered-marriage']) {
    const marriage = service.state.applications.find(
      (each) => each.service.slug === slug && each.status === 'UPDATION',
    )!;
    const page = `${service.url}/form/update/${marriage.id}`;
    const send = async (...sent: Parameters<typeof act>) => (await asha.request(page, act(...sent))).text();

    assert.doesNotMatch(await (await asha.request(page)).text(), /Name of Wife/, 'names stay as they are');
    // Five digits are taken as a change; only "next" complains about them and stays on the step.
    await send('change', 'wifeMobileNumber', '98765');
    assert.match(await send('next', '', 'wife-details'), /Mobile Number must be of 10 digits/);
    await send('change', 'wifeMobileNumber', '9876500000');
    // Every "next" has the empty path, so these count one after another only because the clock has
    // moved on in between.
    for (const step of ['wife-details', 'husband-details']) await send('next', '', step);
    assert.match(await send('next', '', 'children-details'), /Your changes have been sent/);
    // This way has no `keep`: the new number reaches the stored application only with the last
    // step, together with the status.
    assert.deepEqual([marriage.status, marriage.formData.wifeMobileNumber], ['UPDATED', '9876500000']);
  }
});

const FATHER = 'complainantFatherOrHusbandName';

/** A draft of a complaint on its page, with what is stored of it. */
async function openComplaint() {
  const asha = visit(service);
  await asha.signIn();
  // This is the stored object itself and no copy, so the tests can read from it what the portal
  // has saved.
  const draft = service.state.applications.find((each) => each.status === 'DRAFT' && each.formData.typeOfComplaint)!;
  const page = `${service.url}/form/${draft.id}`;
  const load = async () => (await asha.request(page)).text();
  const send = (...sent: Parameters<typeof act>) => asha.request(page, act(...sent));
  // Opens the page, without which the portal would refuse the change below.
  await load();
  await send('change', 'typeOfComplaint', 'individual');
  return { draft, load, send };
}

/** Lets the next request to the service wait for `late`. */
function holdOnce(path: string) {
  const late = Promise.withResolvers<Response>();
  // Tells the test that the request has arrived, so that what it does next surely falls into the
  // wait.
  const asked = Promise.withResolvers<void>();
  service.instead.set(path, () => {
    // Only one request is held; the next one to this path gets its usual answer.
    service.instead.delete(path);
    asked.resolve();
    return late.promise;
  });
  return { asked: asked.promise, late };
}

test('what arrives late or twice changes nothing', async () => {
  const { draft, send } = await openComplaint();
  // A loaded page starts with no times, so 3 is greater than 0 and "Mohan" is stored; 2 is not
  // greater than 3, so "Moh" is dropped.
  await send('type', FATHER, 'Mohan', 3);
  await send('type', FATHER, 'Moh', 2);
  assert.equal(draft.formData[FATHER], 'Mohan');

  // Runs once for each letter, five times in all. The first 5 is greater than 0 and adds an entry;
  // the others are not greater than 5.
  for (const _ of 'twice') await send('add', 'individualDetails', '', 5);
  assert.equal((draft.formData.individualDetails as object[]).length, 1);
});

test('a text that arrives while its page is loaded again is neither missing there nor lost by the next answer', async () => {
  const { draft, load, send } = await openComplaint();
  // Turned into JSON here, before the text is typed, so the answer that comes late is out of date.
  const stored = Response.json(draft);
  const { asked, late } = holdOnce(`/server/form/${draft.id}`);
  const page = load();
  await asked;
  // Changes the values of the application that is still open. The portal notices this once the
  // held answer is there, and asks for the form again.
  await send('type', FATHER, 'Mohan');
  late.resolve(stored);
  assert.match(await page, /Mohan/);
});

test('a page that is loaded again shows what is only just being stored', async () => {
  const { draft, load, send } = await openComplaint();
  const { asked, late } = holdOnce(`/server/form/update/${draft.id}`);
  const sent = send('type', FATHER, 'Ram Singh');
  await asked;
  const page = load();
  // Gives a page that doesn't wait for the storing enough time to be drawn without the text, which
  // the match below would then reveal.
  await Promise.race([page, setTimeout(300)]);
  // The held request never gets to the handler that would store the text, so the test does it.
  Object.assign(draft.formData, { [FATHER]: 'Ram Singh' });
  late.resolve(Response.json(draft));
  assert.match(await page, /Ram Singh/);
  await sent;
});
