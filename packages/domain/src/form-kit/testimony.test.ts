/*
 * Checks which answers a form takes back when the person who gave them, or the words that a
 * recording repeats, are no longer the same. One form with a testator and a list of witnesses is
 * filled in afresh for each case, then changed through its session. What counts is the set of
 * watched paths that hold nothing afterwards. The photo hangs on the testator, a witness's consent
 * on that witness, and a video on the text that it reads out, which names both.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { valueAt } from '../form-model/paths.ts';
import type { FormSession } from '../form-session/form-session.ts';
import { applicationFor, fillIn } from '../testing/fill-in.ts';
import { serviceOf } from '../testing/service-of.ts';
import { identified } from './ekyc.ts';
import { button, checkbox, entries, image, recording, text } from './fields.ts';
import { clears } from './handlers.ts';

const idsOf = (who: string) => ({
  aadhaarNumber: `${who}Number`,
  name: `${who}Name`,
  birthDate: `${who}BirthDate`,
  age: `${who}Age`,
  gender: `${who}Gender`,
  address: `${who}Address`,
});
const testator = idsOf('testator');
const witness = idsOf('witness');
/**
 * Must differ from the photo that the copy button writes: an answer that is still the same after
 * the change would be taken for the former testator's and reset.
 */
const photo = { mimeType: 'image/png' };

const form = serviceOf([
  {
    id: 'will',
    name: 'Will',
    fields: [
      ...identified(testator, 'Testator', {}, { given: ['photo'] }),
      image('photo', 'Photo'),
      text('witnessOf', 'Witness of', { onChange: clears(...Object.values(testator)) }),
      button('copy', 'Another will', 'Copy', ({ set }) => {
        // Only the name is written here, without an e-KYC. That is enough to change both the
        // testator's ground and the statement of every video.
        set(testator.name, 'Imran');
        set('photo', { mimeType: 'image/jpeg' });
      }),
      entries('witnesses', 'Witnesses', [
        checkbox('consent', 'Consent', 'I agree'),
        ...identified(witness, 'Witness', {}, { given: ['consent'] }),
        text('phone', 'Phone'),
        recording('video', ({ form, here }) => `I am ${here[witness.name]} and know ${form[testator.name]}`),
      ]),
    ],
  },
]);

/**
 * All paths that the will below fills and that a change might empty. The first witness has neither
 * consent nor phone there, so those two are watched for the second witness alone.
 */
const GIVEN = ['photo', 'witnesses.0.video', ...['consent', 'phone', 'video'].map((id) => `witnesses.1.${id}`)];
const will = {
  testatorNumber: { name: 'Asha' },
  photo,
  witnesses: [
    { witnessNumber: { name: 'Ravi' }, video: 'recorded' },
    { consent: true, witnessNumber: { name: 'Leela' }, phone: '98765', video: 'recorded' },
  ],
};

type Change = (session: FormSession) => unknown;
const verify = (path: string, name: string): Change => {
  return (session) => fillIn(session, { [path]: { name } });
};

test('what was given in a name goes with the name, and a recording when it would say something else', async () => {
  const recorded = ['witnesses.0.video', 'witnesses.1.video'];
  // A namesake with another birth date loses the photo, since name and birth date are compared,
  // but the videos say the name alone and stay. The phone stays with another witness because no
  // `given` lists it. Consent that is ticked while nobody is identified has no ground to lose, so
  // it outlasts the e-KYC that follows. When the first witness leaves, the second moves to index 0
  // with the video, and only the paths under witnesses.1 are empty.
  const cases: [what: string, changes: Change[], gone: string[]][] = [
    ['the same testator again', [verify('testatorNumber', 'Asha')], []],
    ['another testator', [verify('testatorNumber', 'Imran')], ['photo', ...recorded]],
    ['no testator', [(session) => session.verifyAadhaar('testatorNumber')], ['photo', ...recorded]],
    ['another answer empties the name', [(session) => session.change('witnessOf', 'Tara')], ['photo', ...recorded]],
    ['another will brings its own photo', [(session) => session.press('copy')], recorded],
    ['a namesake', [(session) => fillIn(session, { testatorNumber: { dob: '05-01-1960' } })], ['photo']],
    ['another witness', [verify('witnesses.1.witnessNumber', 'Tara')], ['witnesses.1.consent', 'witnesses.1.video']],
    [
      'another witness, who agrees before the e-KYC',
      [
        (session) => session.verifyAadhaar('witnesses.1.witnessNumber'),
        (session) => session.change('witnesses.1.consent', true),
        verify('witnesses.1.witnessNumber', 'Tara'),
      ],
      ['witnesses.1.video'],
    ],
    ['a witness leaves', [(session) => session.removeEntry('witnesses', 0)], GIVEN.slice(2)],
  ];
  for (const [what, changes, gone] of cases) {
    const session = await applicationFor(form, will);
    // The changes have to run one after another: the consent case depends on the tick coming after
    // the old identity is gone and before the new one.
    for (const change of changes) await change(session);
    // Keeps the order of GIVEN, so the expected paths of a case must be listed in that order too.
    const lost = GIVEN.filter((path) => !valueAt(session.values, path));
    assert.deepEqual(lost, gone, what);
  }
});
