/*
 * Checks that answers survive what can go wrong around a form: a reload, a failed or slow request,
 * an attempt to leave, taps in quick succession, the browser's back button. The tests open the
 * portal's form directly, without the app around it. They put applications into the state of the
 * running service before the page loads them, and some read the same objects afterwards to see
 * what was stored. The helpers control the timing: goTo waits until the portal is idle, while
 * holdAnswers keeps it waiting on purpose.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Dialog, Page } from 'playwright-core';
import { newApplication } from '../../../local/service/applications.ts';
import { ASHA } from '../../../local/service/data/people.ts';
import { type Phone, signIn } from './phone.ts';

const COMPLAINT = 'application-15';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Gives the object in the service's state itself, not a copy. Tests change it before the page is
 * opened, and what the service writes into it can be read later.
 */
const storedOf = ({ service }: Phone, id: string) => service.state.applications.find((each) => each.id === id)!;

/** Goes to a step of the form by the list of them. */
async function goTo(page: Page, step: string) {
  // The portal ignores a tap while it answers the one before.
  await page.locator('main:not([aria-busy=true])').waitFor();
  await page.getByText(/^Step \d+ of/).click();
  await page.getByRole('listitem').getByRole('button', { name: step }).click();
  // Until the new heading is there, the next action could still reach a field of the step before.
  await page.getByRole('heading', { name: step, level: 1 }).waitFor();
}

/** Closes the page, and thinks better of it when the browser asks. */
async function tryToLeave(page: Page) {
  // Listening starts before the page is closed, since the question comes as an event and closing
  // doesn't wait for it. To dismiss it means to stay, so a test can go on with the same page.
  const question = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  const dialog = await question;
  assert.equal(dialog.type(), 'beforeunload');
  await dialog.dismiss();
}

/** Does something while no answer arrives. Tells what the portal is sent from then on. */
async function holdAnswers(page: Page, act: () => Promise<void>) {
  const sent: string[] = [];
  const line = Promise.withResolvers<void>();
  await page.route('**/form/*', async (route) => {
    // Noted before the wait, so the list holds what was sent even while no answer is let through.
    sent.push(String(route.request().postData()));
    await line.promise;
    await route.continue();
  });
  // The act must not wait for an answer itself, because the line opens only after it is done. The
  // route stays in place and then lets requests through at once, so the returned list keeps
  // growing.
  await act();
  line.resolve();
  return sent;
}

test('a text is kept while it is being typed, and when its page is loaded again at once', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  await page.goto(`form/${COMPLAINT}`);
  await goTo(page, 'Complaint against Inaction');
  const text = page.getByLabel('Detailed Description of the Complaint');
  const typed = 'The office was closed ';
  // Waits for the answer to a request with the whole text. Earlier ones may carry just its
  // beginning, as the keys are pressed one by one.
  const kept = page.waitForResponse((answer) => answer.request().postData()?.includes(typed) === true);
  await text.pressSequentially(typed);
  await kept;
  // The service stores the text without the space at its end, but the field must keep it. If the
  // stored text were put back into the field, the next words would make "closedon Monday".
  assert.equal(storedOf(phone, COMPLAINT).formData.inactionDetailedDescriptionOfComplaint, 'The office was closed');
  await text.pressSequentially('on Monday');
  assert.equal(await text.inputValue(), 'The office was closed on Monday');

  // Nothing waits for the last words to be stored, so they have to outlast the reload by the
  // page's own doing.
  await page.reload();
  // On a busy machine the text can arrive after the page has been drawn.
  await page.reload();
  assert.equal(await text.inputValue(), 'The office was closed on Monday');
});

test('an upload is seen while it lasts, and nobody leaves it behind unasked', async (t) => {
  const { page } = await signIn(t);
  await page.goto(`form/${COMPLAINT}`);
  await goTo(page, 'Complaint against Inaction');
  const line = await page.context().newCDPSession(page);
  const slowDown = (uploadThroughput: number) =>
    line.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 0,
      downloadThroughput: -1,
      uploadThroughput,
    });
  // At 10,000 bytes a second the file of 1,000,000 bytes would take about 100 seconds, which
  // leaves time to look at the upload. A value of -1 lifts the limit.
  await slowDown(10_000);
  // Just the first request fails. The notice about the connection has to appear for it and be gone
  // again once the upload is under way.
  await page.route('**/form/*', (route) => route.abort(), { times: 1 });
  const paper = { name: 'paper.pdf', mimeType: 'application/pdf', buffer: Buffer.alloc(1_000_000) };
  await page.getByLabel('Upload Supporting Documents').setInputFiles(paper);
  const offline = page.getByText('No connection');
  await offline.waitFor();
  await page.getByText('Uploading').waitFor();
  assert.ok(await offline.isHidden());
  await tryToLeave(page);
  await slowDown(-1);
  await page.getByText('paper.pdf').waitFor();
  assert.ok(await page.getByText('Uploading').isHidden());
});

test("an officer's question is answered from its own step, and nobody leaves the answer behind unasked", async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  const application = storedOf(phone, 'application-13');
  // Takes back the declaration, so that exactly one answer is open when the question is to be
  // answered.
  application.formData = { ...application.formData, declarationOne: undefined };
  await page.goto(`form/clarification/${application.id}`);
  await page.getByLabel('Inactioned Application Id').fill('IS-2026-200414');
  await tryToLeave(page);

  await button(page, 'Send answer').click();
  await page.getByText('One answer needs your attention').waitFor();
  // The number in brackets is how many answers the step still needs. The declaration is on another
  // step than the question, and this button leads there.
  await button(page, 'Declaration (1)').click();
  await page.getByRole('checkbox').press('Space');
  await button(page, 'Send answer').click();
  await page.getByText('Your answer has been sent').waitFor();
  assert.equal(application.formData.inactionApplicationId, 'IS-2026-200414');
  assert.equal(application.status, 'PENDING');
});

test('a registered will is laid over what was changed in it only after a question', async (t) => {
  const phone = await signIn(t);
  const { page, service } = phone;
  // The inner name service is the kind of application and hides the outer one, which is the
  // running service. A completed will is needed for its registration number.
  const will = service.state.applications.find(({ service, completed }) => completed && /for-will/.test(service.slug))!;
  const codicil = newApplication('application-for-codocil-registration', ASHA.user);
  service.state.applications.unshift(codicil);
  await page.goto(`form/${codicil.id}`);
  await page.getByLabel('Who is the designated party').click();
  await button(page, 'Testator').click();
  await page.getByLabel('Registration Number of Previously').fill(will.registrationNumber!);
  await button(page, 'Submit').click();
  await page.getByText('By filling').waitFor();

  await goTo(page, 'Testators Details');
  const address = page.getByLabel('Full Address', { exact: true }).first();
  // Read before it is overwritten, as this is the address that the look-up brought in.
  const registered = await address.inputValue();
  await address.fill('9 Mall Road');
  // The refusal has to come first: it leaves the changed address in place, so the second round
  // still has something to ask about. Accepting then brings the registered address back.
  for (const [answer, expected] of [
    [(question: Dialog) => question.dismiss(), '9 Mall Road'],
    [(question: Dialog) => question.accept(), registered],
  ] as const) {
    await goTo(page, 'Details of Codocil Registration');
    // The listener has to be there before the click, as the question would otherwise be declined
    // by itself.
    page.once('dialog', answer);
    await button(page, 'Submit').click();
    await goTo(page, 'Testators Details');
    assert.equal(await address.inputValue(), expected);
  }
});

test('on a slow line a list that is tapped twice opens once, and nobody types into an entry that is about to move', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  const typeOfComplaint = { value: 'individual', label: { en: 'Complaint against individuals' } };
  const people = ['Asha', 'Kiran', 'Leela'].map((individualName) => ({ individualName }));
  Object.assign(storedOf(phone, COMPLAINT), { formData: { typeOfComplaint, individualDetails: people } });
  await page.goto(`form/${COMPLAINT}`);

  const religion = page.getByLabel('Religion');
  // Both taps fall into the time without an answer. Only one search may have been sent by the time
  // the list is used.
  const sent = await holdAnswers(page, () => religion.dblclick());
  await button(page, 'Hinduism').click();
  await religion.getByText('Hinduism').waitFor();
  assert.equal(sent.filter((body) => body.includes('search')).length, 1);

  await goTo(page, 'Details of Individual');
  const names = page.getByLabel('Full Name of Individual');
  page.once('dialog', (question) => question.accept());
  await holdAnswers(page, async () => {
    await button(page, 'Remove').first().click();
    // The click is meant to fail. While the first entry is being removed, the second is about to
    // become the first, and text typed now could end up with the wrong person.
    await assert.rejects(names.nth(1).click({ timeout: 2000 }));
  });
  // Once the third field is gone, the second belongs to Leela, who was third before. The new name
  // has to land there and leave Kiran alone.
  await names.nth(2).waitFor({ state: 'detached' });
  await names.nth(1).fill('Leela Pant');
  assert.deepEqual(await names.evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).value)), [
    'Kiran',
    'Leela Pant',
  ]);
});

test('an entry that holds answers goes after a question, an empty one at once, and neither takes the next one with it', async (t) => {
  const phone = await signIn(t);
  const { page } = phone;
  const typeOfComplaint = { value: 'individual', label: { en: 'Complaint against individuals' } };
  const people = [{ individualName: 'Asha' }, {}, {}, { individualName: 'Kiran' }];
  Object.assign(storedOf(phone, COMPLAINT), { formData: { typeOfComplaint, individualDetails: people } });
  await page.goto(`form/${COMPLAINT}`);
  await goTo(page, 'Details of Individual');
  const names = page.getByLabel('Full Name of Individual');
  const remove = button(page, 'Remove');
  const left = async () => {
    await page.locator('main:not([aria-busy=true])').waitFor();
    return names.evaluateAll((inputs) => inputs.map((input) => (input as HTMLInputElement).value));
  };
  // Without an answer to it, a question is declined.
  await remove.first().click();
  assert.deepEqual(await left(), ['Asha', '', '', 'Kiran']);
  page.once('dialog', (question) => question.accept());
  // The second tap comes when the next entry may have moved up under the pointer. It must not
  // remove that one too, so four entries become three and not two. The question is accepted once.
  await remove.first().dblclick({ delay: 100 });
  assert.deepEqual(await left(), ['', '', 'Kiran']);
  // An empty entry goes without a question, and here too the second tap must take nothing more
  // with it.
  await remove.first().dblclick({ delay: 100 });
  assert.deepEqual(await left(), ['', 'Kiran']);

  // The name is typed while the portal can't answer yet. The entry must count as filled all the
  // same, so a question comes, is declined for lack of a listener, and the entry stays.
  await holdAnswers(page, async () => {
    await names.first().fill('Leela');
    await remove.first().click();
  });
  assert.deepEqual(await left(), ['Leela', 'Kiran']);
});

test('the browser goes back and forward by steps, closes an open list first, and sends what is being typed', async (t) => {
  const { page, service } = await signIn(t);
  const will = newApplication('application-for-will', ASHA.user);
  const chosen = (value: string) => ({ value, label: { en: value } });
  // The empty object within shareInCompany is one entry without answers. It makes the field for
  // the number of shares appear.
  will.formData = {
    registrationType: chosen('filling-out-a-detailed-form'),
    doesTheTestatorHasAnyMovableEstate: chosen('yes'),
    movableEstate: [{ movablePropertyCategory: chosen('share-in-company'), shareInCompany: [{}] }],
  };
  service.state.applications.unshift(will);
  await page.goto(`form/${will.id}`);
  await goTo(page, 'Details of Movable Estate');
  const step = (name: string) => page.getByRole('heading', { name, level: 1 }).waitFor();

  await page.getByLabel('Category of Movable Property').click();
  await page.getByRole('dialog').waitFor();
  // The first step back only closes the list. The field for the shares on the same step can still
  // be used afterwards.
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const shares = page.getByLabel('Shares Owned by the Testator');
  await shares.pressSequentially('250');
  // Going back at once must send the number that was just typed, although no answer arrives
  // meanwhile. The void drops the result of goBack, as the helper expects an act that returns
  // nothing.
  const sent = await holdAnswers(page, async () => void (await page.goBack()));
  await step('Details of Immovable Estate');
  assert.match(sent[0]!, /companySharesOwned/);
  await page.goForward();
  await step('Details of Movable Estate');
  assert.equal(await shares.inputValue(), '250');
});
