/*
 * Plays short scripts of answers against a small form and checks that two different scripts end in
 * the same state. Each case pairs a detour, such as a wrong choice that is put right, with a
 * direct way to the same result. Both scripts follow the same given answers in a session of their
 * own, and what the two sessions hold at the end is compared. The form is wired so that several
 * answers clear or write the same places, which is what makes coming back to an answer hard.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import { has, is } from '../form-kit/conditions.ts';
import { date, declaration, entries, select, text, YES_NO } from '../form-kit/fields.ts';
import { clears, inTurn } from '../form-kit/handlers.ts';
import { lookup, type Registry } from '../form-kit/lookup.ts';
import { amend } from '../form-kit/revise.ts';
import { serviceOf } from '../testing/service-of.ts';
import { FormSession } from './form-session.ts';

const registry: Registry = {
  empty: '',
  failure: 'Failed',
  // The owner names the number asked for, so the records of 1 and 2 can be told apart, while 0
  // takes the path of a failed look-up.
  find: async (_, [number]) => ({ status: number === '0' ? 404 : 200, body: { owner: `of ${number}` } }),
};

/** A choice with these options, whose change clears these answers. */
const choosing = (id: string, options: string, ...cleared: string[]) =>
  select(id, id, Object.fromEntries(options.split(' ').map((each) => [each, each])), { onChange: clears(...cleared) });

/**
 * Several places have more than one writer on purpose: "heirs" is cleared by "court" and "kind",
 * "note" by "tone" and "day", "scan" by "tone" and "proof". An answer may come back there only if
 * the other writer agrees as well.
 */
const service = serviceOf([
  choosing('law', 'old new', 'kind'),
  choosing('court', 'high low', 'heirs'),
  choosing('tone', 'high low', 'note', 'scan'),
  amend([choosing('kind', 'will gift sale', 'proof', 'name', 'place', 'heirs', 'same', 'home')], {
    // Writes inside the list before the handler from above clears the whole list, so one change
    // touches both an entry's answer and the list around it. After "kind=gift kind=will" the first
    // share must be "half" again, not "none".
    kind: ({ onChange }) => ({ onChange: inTurn(({ set }) => set('heirs.0.share', 'none'), onChange) }),
  })[0]!,
  text('reason', 'Reason', { when: is('kind', 'gift'), onChange: clears('title') }),
  text('title', 'Title'),
  choosing('proof', 'passport card', 'scan'),
  text('scan', 'Scan'),
  text('name', 'Name'),
  text('place', 'Place'),
  date('day', 'Day', { onChange: clears('note') }),
  text('temple', 'Temple', { when: ({ here }) => String(here.day ?? '') > '2000' }),
  text('note', 'Note'),
  declaration('seen', 'Seen', { onChange: ({ set }) => set('others.0.name', 'Nobody') }),
  ...lookup({
    numbers: [text('number', 'Number')],
    buttons: [{ id: 'find', registry }],
    results: { owner: text('owner', 'Owner') },
  }),
  entries('heirs', 'Heirs', [choosing('kin', 'son wife', 'share'), text('share', 'Share')]),
  entries('others', 'Others', [text('name', 'Name')]),
  choosing('town', 'hill lake', 'street'),
  text('street', 'Street'),
  declaration('same', 'Same', {
    onChange({ here, set }) {
      // Unticking empties both copies. Only "home" is locked while the box is ticked; "near" stays
      // open, so people can overwrite its copy.
      for (const copy of ['home', 'near']) set(copy, here.same ? here.street : undefined);
    },
  }),
  text('home', 'Home', { disabled: has('same') }),
  text('near', 'Near'),
  select('office', 'Office', YES_NO, { onChange: ({ set }) => set('home', 'Home') }),
]);

/** Does what the words say: "kind=will" answers, "heirs+" adds an entry, "heirs-0" takes one out, "find!" is pressed. */
async function after(deeds: string) {
  // The client has no methods, as the look-up is answered by the registry above. A new session for
  // each script keeps one from remembering another's answers.
  const session = new FormSession(service, {} as ApiClient);
  // The path stops at the first sign and the answer runs to the next blank, so the hyphens in
  // "day=2020-02-03" belong to the date. "kind=" chooses nothing and thereby empties the choice. A
  // press is awaited, or the next deed would come before the record.
  for (const [, path = '', sign, answer = ''] of deeds.matchAll(/([\w.]+)([=+!-])(\S*)/g)) {
    if (sign === '+') session.addEntry(path);
    else if (sign === '-') session.removeEntry(path, Number(answer));
    else if (sign === '!') await session.press(path);
    else if (session.field(path)?.config.options) await session.choose(path, ...(answer ? [answer] : []));
    else session.change(path, ['seen', 'same'].includes(path) ? answer === 'yes' : answer);
  }
  // Errors count too: an answer that comes back must not leave a message behind that the direct
  // way wouldn't show.
  return { answers: session.answers, errors: session.errors };
}

/**
 * The order matters, since an answer clears what hangs on it: "kind" follows "law", "heirs"
 * follows "court" and "kind", and each "share" follows its "kin". "near=B" comes after "same=yes",
 * which would otherwise overwrite it with "A".
 */
const GIVEN = `law=old court=high tone=high title=Ms kind=will proof=passport scan=P name=Asha day=2020-02-03 note=n number=1 find!
  heirs+ heirs.0.kin=son heirs.0.share=half heirs+ heirs.1.kin=son heirs.1.share=rest
  office=no town=hill street=A same=yes near=B`;

/** What somebody does after that, and what comes to the same. */
const CASES: Record<string, [deeds: string, same: string]> = {
  'at once': ['kind=gift kind=will', ''],
  'by a detour': ['kind=gift kind=sale kind=gift kind=will', ''],
  'from no choice': ['kind= kind=will', ''],
  'some questions later': ['kind=gift note=x seen=yes kind=will', 'note=x seen=yes'],
  'after another wrong choice': ['kind=gift kind=will kind=sale kind=will', ''],
  'where the same was told again': ['kind=gift name=Ravi name=Asha kind=will', ''],
  'but not over what was told since': ['kind=gift name=Ravi kind=will', 'name='],
  'not over what was emptied since': ['kind=gift name=Ravi name= kind=will', 'name='],
  'nor over what was put right since': ['name=Ravi kind=gift kind=will', 'name=Ravi'],
  'to a list that was begun again': ['kind=gift heirs+ kind=will', ''],
  'not to one where something was told since': ['kind=gift heirs+ heirs.0.kin=wife kind=will', 'heirs-1 heirs-0'],
  'with the papers of each': ['proof=card scan=C proof=passport proof=card', 'proof=card scan=C'],
  'where another choice was made under the wrong one': ['kind=gift proof=card kind=will', 'proof= scan=P'],
  'before an older wrong tap is put right': ['proof=card kind=gift kind=will proof=passport', ''],
  'after a younger one': ['kind=gift day=2021-02-03 kind=will day=2020-02-03', ''],
  'before an older one that cleared the same': ['day=2021-02-03 tone=low day=2020-02-03 tone=high', ''],
  'but not where another one has cleared it since': ['day=2021-02-03 tone=low day=2020-02-03', 'tone=low'],
  'and forth': ['kind=gift place=Hill reason=ill kind=will kind=gift', 'kind=gift place=Hill reason=ill'],
  'and forth, past another one': ['kind=gift place=Hill kind=sale kind=will kind=gift', 'kind=gift place=Hill'],
  'to a number': ['number=2 find! number=0 find! number=1', ''],
  'not to a day that was being typed': [
    'day=0002-02-03 day=2021-02-03 temple=Hill day=0002-02-03 day=2022-02-03',
    'day=2022-02-03 temple=Hill',
  ],
  'with what ticked boxes copy': ['same=no street=C same=yes', 'street=C near=C'],
  'with copies of what is new': ['kind=gift street=C kind=will', 'street=C near=B'],
  'beside an entry that came and went': ['heirs.0.kin=wife heirs+ heirs-2 heirs.0.kin=son', ''],
  'not to the choice of another entry': ['heirs.0.kin=wife heirs-0 heirs.0.kin=wife', 'heirs-0 heirs.0.kin=wife'],
  'not to an entry in whose place another one stands': [
    'heirs.0.kin=wife court=low heirs+ heirs.0.kin=son',
    'court=low heirs+ heirs.0.kin=son',
  ],
  'not by telling the same again': ['kind=will proof=passport day=2020-02-03 seen=no number=1', ''],
};

test('whoever goes back to an answer finds what went with it, unless something else was told there since', async () => {
  // An empty second script means that the detour must change nothing. With "kind=gift name=Ravi
  // kind=will" the last step clears "Ravi", and "Asha" stays away because another name was told
  // since, hence "name=".
  for (const [how, [deeds, same]] of Object.entries(CASES))
    assert.deepEqual(await after(`${GIVEN} ${deeds}`), await after(`${GIVEN} ${same}`), how);
});
