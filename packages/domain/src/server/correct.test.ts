/*
 * Runs `correct` and `check` against sample registers and compares what they return, or how they
 * refuse. The first test corrects records while the registers answer; the later ones send accepted
 * answers again once `silent` has taken the registers' place. Together they show which answers
 * stand by themselves and which need a look-up.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { updationServiceConfigs } from '../catalogue.ts';
import type { ApiClient } from '../contract/index.ts';
import type { FormValues } from '../form-model/types.ts';
import { applicationOf } from '../testing/browser.ts';
import { placesApi } from '../testing/fill-in.ts';
import { correctionsOf, register } from '../testing/people.ts';
import { registersApi } from '../testing/registers.ts';
import { marriage } from '../testing/samples/marriage.ts';
import { option } from '../testing/samples/values.ts';
import { check, correct } from './index.ts';

const api = registersApi(register);
/**
 * The round trip through JSON drops keys that are undefined, which a strict `deepEqual` would
 * count as a difference.
 */
const asSent = <Sent>(answers: Sent): Sent => JSON.parse(JSON.stringify(answers));
const FORGED = 'Forged';

test('a correction takes over what it opens, as the person saw it, and nothing else', async () => {
  for (const slug of Object.keys(updationServiceConfigs)) {
    for await (const { registered, corrected, way } of correctionsOf(slug)) {
      // The forged names overwrite or join the corrected answers, yet what is stored has to equal
      // `corrected` without them.
      const sent = asSent({ ...corrected, wifeName: FORGED, womanName: FORGED, testatorName: FORGED, unknown: FORGED });
      const stored = await correct(slug, registered, sent, { api, ekycs: [] });
      assert.deepEqual(asSent(stored), asSent(corrected), `${slug}\n${way.join('\n')}`);
    }
  }
  const slug = 'application-for-registration-of-marriage';
  const { wifeMobileNumber, ...emptied } = marriage;
  const withChild = {
    ...marriage,
    coupleHaveAnyChild: option('yes', 'Yes'),
    couplechildrenDetails: [{}],
  };
  // What is left out is refused, not filled in from the registered `marriage`. So are a child's
  // entry without answers and a made-up religion.
  const cases: [sent: FormValues, message: RegExp][] = [
    [emptied, /^Mobile Number of Wife \(Linked with Aadhaar\): /],
    [withChild, /^Provide the details of child\/children: /],
    [{ ...marriage, wifeReligion: option(FORGED, FORGED) }, /^Details of Wife, Religion: /],
  ];
  for (const [sent, message] of cases)
    await assert.rejects(correct(slug, marriage, sent, { api, ekycs: [] }), { status: 400, message });
});

/** No register knows anything any more. */
const silent = new Proxy(placesApi, {
  // Lists of choices still answer. Every method of any other router resolves to a 404, so a
  // look-up ends without a record but doesn't reject.
  get: (places, router: keyof ApiClient) =>
    router === 'choices' ? places.choices : new Proxy({}, { get: () => async () => ({ status: 404 }) }),
});

test('what was found by a number stands while the number does, whatever the register says now', async () => {
  const slug = 'application-for-registration-of-marriage';
  const child = {
    doesPartyHaveAnyChild: option(
      'yes-born-between-marriage-and-memorandum',
      'Between the date of marriage and the date of submission of memorandum',
    ),
    coupleChildBetweenAdoptOrBorn: option('born', 'Born'),
    selectModeBetweenBornChildDetails: option(
      'by-providing-birth-certificate-number',
      'By Providing Birth Certificate Number',
    ),
    coupleChildBetweenBirthCertificateNo: '1'.repeat(20),
  };
  const found = { coupleChildBornBetweenChildName: 'Tara', coupleChildBornBetweenChildAge: '0 years 3 months' };
  const marriageWith = (children: object) => ({
    ...marriage,
    coupleHaveAnyChild: option('yes', 'Yes'),
    couplechildrenDetails: [children],
  });
  const registered = marriageWith({ ...child, ...found });
  const another = { ...child, coupleChildBetweenBirthCertificateNo: '2'.repeat(20) };
  const childrenIn = async (sent: FormValues) =>
    correct(slug, registered, sent, { api: silent, ekycs: [] }).then((stored) => stored.couplechildrenDetails);

  // The number is the registered one, so name and age stand although `silent` can't find them
  // again.
  assert.deepEqual(await childrenIn(registered), registered.couplechildrenDetails);
  // Twenty twos instead of twenty ones: the entry is stored as sent, and Tara's name and age
  // aren't carried over from the registered one.
  assert.deepEqual(await childrenIn(marriageWith(another)), [another]);
  const message = 'Birth Certificate Number: Failed to fetch registration';
  // Here the former child's name and age are sent beside the new number, so they need a look-up of
  // that number, which fails.
  await assert.rejects(childrenIn(marriageWith({ ...another, ...found })), { status: 400, message });
});

test("the answer to an officer's question is taken although registers have forgotten what they told", async () => {
  for (const slug of ['application-for-codocil-registration', 'provisional-live-in-registration']) {
    const { session } = await applicationOf(slug, 1);
    const accepted = asSent(await check(slug, session.answers, session.known));
    const known = { ...session.known, api: silent };
    // This call and the next differ only in `accepted`: with it the same answers stand, without it
    // they depend on registers that no longer know them.
    assert.deepEqual(asSent(await check(slug, accepted, { ...known, accepted })), accepted);
    await assert.rejects(check(slug, accepted, known), { status: 400, message: /Failed to fetch/ });
  }
});
