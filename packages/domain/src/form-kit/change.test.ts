/*
 * Fills in a small form of two subforms in each portal of PORTALS and checks at several points
 * which messages stand open. One answer, lives, resets the address and clears the e-mail, and
 * another opens a demanded list. All steps share one session, so each builds on what the steps
 * before it left.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import type { ApiClient } from '../contract/index.ts';
import { PORTALS } from '../testing/portals.ts';
import { is } from './conditions.ts';
import { choices, entries, radio, select, text, YES_NO } from './fields.ts';
import { fixed } from './fixed.ts';
import { clears, resetsSubforms } from './handlers.ts';
import { serviceForm } from './service-form.ts';

const [home, abroad] = choices({ home: 'Home', abroad: 'Abroad' });

/**
 * The e-mail and PIN code are optional yet have formats, so a wrong answer is refused while an
 * erased one must pass. The language has a default that a reset must bring back.
 */
const form = serviceForm(() => ({
  subforms: [
    {
      id: 'person',
      name: 'Person',
      fields: [
        radio('lives', 'Lives', [home!, abroad!], { onChange: [resetsSubforms('address'), clears('email')] }),
        text('email', 'E-mail', { optional: true }),
        select('hasChildren', 'Children?', YES_NO),
        entries('children', 'Children', [text('child', 'Name', { needed: 'Name?' })], {
          when: is('hasChildren', 'yes'),
          needed: 'Who?',
        }),
      ],
    },
    {
      id: 'address',
      name: 'Address',
      fields: [
        select('state', 'State', [home!, abroad!], {
          when: is('lives', 'home'),
          needed: 'State?',
          ...fixed('state', home!),
        }),
        text('language', 'Language', { needed: 'Language?' }),
        text('pinCode', 'PIN Code', { when: is('lives', 'home'), optional: true }),
      ],
    },
  ],
  steps: [{ id: 'all', name: 'All', subforms: ['person', 'address'] }],
  formats: [
    [z.email('E-mail address?'), ['email']],
    [z.string().regex(/^\d{6}$/, 'Six digits?'), ['pinCode']],
  ],
  defaults: { language: 'Hindi' },
}));

for (const [name, Portal] of Object.entries(PORTALS)) {
  test(`a form can be finished in a portal that ${name}`, async () => {
    // No field of this form calls the API, so an empty client will do.
    const session = new Portal(form(), {} as ApiClient);
    const issues = () => session.issues().map(({ message }) => message);

    await session.choose('lives', 'home');
    session.change('email', 'asha');
    session.change('pinCode', '12');
    assert.deepEqual(issues(), ['E-mail address?', 'Six digits?']);
    session.change('email', '');
    session.change('pinCode', '');
    assert.deepEqual(issues(), [], 'optional answers can be erased');

    // Leaves a refused PIN code behind on purpose: moving abroad hides its field, where nobody
    // could mend it.
    session.change('pinCode', '12');
    await session.choose('lives', 'abroad');
    assert.deepEqual(issues(), [], 'a reset leaves nothing that is refused, and the defaults');
    await session.choose('lives', 'home');
    // The test never enters a state or language: one comes from fixed, the other from the
    // defaults.
    assert.deepEqual([issues(), session.values.state, session.values.language], [[], home, 'Hindi']);

    await session.choose('hasChildren', 'yes');
    assert.deepEqual(issues(), ['Who?'], 'an untouched list is asked for');
    session.addEntry('children');
    assert.deepEqual(issues(), ['Name?']);
    // Leaves the list empty but still demanded, so only hiding it with "no" can silence the
    // message.
    session.removeEntry('children', 0);
    await session.choose('hasChildren', 'no');
    assert.deepEqual(issues(), []);
  });
}
