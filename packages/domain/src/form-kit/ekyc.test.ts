/*
 * Checks what a verified Aadhaar number writes into the fields beside it, and when it takes away a
 * photo given before. `formOf` builds a small service for this, and the tests fill it in with
 * variations of `asha`. Within a session each step builds on the answers left by the one before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { asDay, calculateAge } from '../form-model/dates.ts';
import type { AadhaarEkycResult, FormValues } from '../form-model/types.ts';
import { applicationFor, fillIn } from '../testing/fill-in.ts';
import { issuesIn } from '../testing/issues.ts';
import { serviceOf } from '../testing/service-of.ts';
import { identified } from './ekyc.ts';
import { select, text, YES_NO } from './fields.ts';
import { clears } from './handlers.ts';
import { demands } from './rules.ts';

const ids = {
  aadhaarNumber: 'aadhaarNumber',
  ...{ name: 'name', birthDate: 'birthDate', age: 'age', gender: 'gender', address: 'address' },
};
/**
 * Each told field carries a demand, so a result without issues shows that its blanks were let
 * through.
 */
const needed = { needed: 'An answer is needed' };
const formOf = (genderAsOption: boolean) => {
  const differences = { name: needed, birthDate: needed, age: needed, gender: needed, address: needed };
  const fields = identified(ids, 'Somebody', differences, { given: ['photo'], writeDate: asDay, genderAsOption });
  // The later spread replaces type and options but keeps `disabled`, `needed` and `told`. The
  // options are empty, so the gender that e-KYC sets is not among those offered and must still
  // raise no issue.
  const told = genderAsOption
    ? fields.map((field) => (field.id === 'gender' ? { ...field, ...select('gender', 'Gender', {}) } : field))
    : fields;
  const way = select('way', 'Way', YES_NO, { onChange: clears('name', 'photo') });
  return serviceOf([way, ...told, text('photo', 'Photo')], { asks: [demands(told)] });
};

const asha: AadhaarEkycResult = { name: 'Asha', dob: '05-01-1990', gender: 'F', address: { vtc: 'Hill' }, advRef: '1' };

test('what an e-KYC does not know stays empty, and nobody is asked for it', async () => {
  // The age is calculated, since a written number would go stale as time passes.
  const known = { name: 'Asha', birthDate: '1990-01-05', age: calculateAge('1990-01-05').year, address: 'Hill' };
  // Each case overrides parts of `asha`. A bare year such as '1958' becomes '1958-01-01', while an
  // unreadable date leaves both date and age ''. An unknown gender is '' as a text but null as an
  // option.
  const cases: [answer: Partial<AadhaarEkycResult>, genderAsOption: boolean, told: FormValues][] = [
    [{}, false, { ...known, gender: 'Female' }],
    [{}, true, { ...known, gender: { value: 'female', label: { en: 'Female' } } }],
    [{ gender: 'X' }, false, { ...known, gender: '' }],
    [{ gender: undefined }, true, { ...known, gender: null }],
    [
      { dob: '1958' },
      false,
      { ...known, birthDate: '1958-01-01', age: calculateAge('1958-01-01').year, gender: 'Female' },
    ],
    [{ dob: 'unknown', address: {} }, false, { name: 'Asha', birthDate: '', age: '', gender: 'Female', address: '' }],
  ];
  for (const [answer, genderAsOption, told] of cases) {
    const service = formOf(genderAsOption);
    // An explicit `gender: undefined` overrides the 'F' of `asha` here.
    const { answers } = await applicationFor(service, { aadhaarNumber: { ...asha, ...answer } });
    const { aadhaarNumber, ...filled } = answers;
    assert.deepEqual(filled, told);
    assert.deepEqual(issuesIn(service.validationSchema, answers), [], JSON.stringify(answer));
    // Whoever types '' there has verified nobody.
    assert.notDeepEqual(issuesIn(service.validationSchema, { ...told, name: '' }), []);
  }
});

test('what was given in the name of one person goes when another one is verified', async () => {
  const session = await applicationFor(formOf(false), { aadhaarNumber: asha, photo: 'of Asha' });
  // The name is still 'Asha', so nothing is cleared although `advRef` differs; 'Ravi' below does
  // clear the photo.
  await fillIn(session, { aadhaarNumber: { ...asha, advRef: '2' } });
  assert.equal(session.values.photo, 'of Asha');
  await fillIn(session, { aadhaarNumber: { ...asha, name: 'Ravi', advRef: '3' } });
  assert.equal(session.values.photo, undefined);
});

test('what was given in the name of one person does not come back under another one', async () => {
  const session = await applicationFor(formOf(false), { way: 'yes', aadhaarNumber: asha, photo: 'of Asha' });
  // Changing `way` clears name and photo through its own handler, so changing it back must not
  // restore the photo.
  await fillIn(session, { way: 'no', aadhaarNumber: { ...asha, name: 'Ravi', advRef: '2' } });
  await fillIn(session, { way: 'yes' });
  assert.equal(session.values.photo, undefined);
});

test('where another answer has emptied the name, only recordings are known to be of the person before', async () => {
  const session = await applicationFor(formOf(false), { aadhaarNumber: asha });
  for (const [photo, left] of [
    [{ mimeType: 'video/webm' }, undefined],
    [{ mimeType: 'image/png' }, { mimeType: 'image/png' }],
  ]) {
    // Values are set directly, past the handlers, to have a photo beside a missing name. Doing it
    // in each round also removes the 'Ravi' that the round before wrote.
    session.values = { ...session.values, name: undefined, photo };
    await fillIn(session, { aadhaarNumber: { ...asha, name: 'Ravi' } });
    assert.deepEqual(session.values.photo, left);
  }
});
