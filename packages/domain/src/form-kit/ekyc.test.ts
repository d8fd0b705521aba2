import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import { asDay, calculateAge } from '../form-model/dates.ts';
import { valueAt } from '../form-model/paths.ts';
import type { AadhaarEkycResult } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import { serviceOf } from '../testing/service-of.ts';
import { aadhaarNumber, identified } from './ekyc.ts';
import { entries, image, text } from './fields.ts';
import { clears, type Editor } from './handlers.ts';

const noServer = {} as ApiClient;

const identity = { name: 'name', birthDate: 'birthDate', age: 'age', gender: 'gender', address: 'address' };

test('e-KYC leaves absent what it cannot tell; without an answer, texts are emptied and the rest is absent', () => {
  const answer = { name: 'Asha', dob: '05-01-1990', gender: 'F', address: { vtc: 'Hilltown' }, advRef: '1' };
  const asha = { name: 'Asha', birthDate: '1990-01-05', age: calculateAge('1990-01-05').year, address: 'Hilltown' };
  const cases: [answer: AadhaarEkycResult | undefined, genderAsOption: boolean, filled: object][] = [
    [answer, false, { ...asha, gender: 'Female' }],
    [answer, true, { ...asha, gender: { value: 'female', label: { en: 'Female' } } }],
    [{ ...answer, gender: 'X' }, false, { ...asha, gender: undefined }],
    [{ ...answer, gender: undefined }, true, { ...asha, gender: undefined }],
    [{ ...answer, dob: undefined }, false, { ...asha, gender: 'Female', birthDate: undefined, age: undefined }],
    [{ ...answer, dob: 'unknown' }, false, { ...asha, gender: 'Female', birthDate: undefined, age: undefined }],
    [undefined, false, { name: '', birthDate: '', age: undefined, gender: '', address: '' }],
    [undefined, true, { name: '', birthDate: '', age: undefined, gender: undefined, address: '' }],
  ];
  for (const [result, genderAsOption, filled] of cases) {
    const answers: Record<string, unknown> = {};
    const editor = {
      here: answers,
      set(id, value) {
        answers[id] = value;
      },
    } as Editor;
    aadhaarNumber('aadhaar', 'Aadhaar', { identity, writeDate: asDay, genderAsOption }).onEkyc!(editor, result);
    assert.deepEqual(answers, filled);
  }
});

test('another person takes along what was given in the name of the one before', () => {
  const ids = { ...identity, aadhaarNumber: 'aadhaarNumber' };
  const fields = [
    entries('witnesses', 'Witnesses', [
      text('kind', 'Kind', { onChange: clears(...Object.values(ids)) }),
      ...identified(ids, 'Witness', {}, { given: ['photo'] }),
      image('photo', 'Photo'),
    ]),
  ];
  const photo = { mimeType: 'image/png' };
  const asha = { name: 'Asha', dob: '05-01-1990', gender: 'F', address: {}, advRef: '1' };
  const namesake = { ...asha, dob: '05-01-1960' };
  const cases: [what: string, then: (AadhaarEkycResult | string | undefined)[], isKept: boolean][] = [
    ['the same person again', [asha], true],
    ['the same person, after the number was taken back', [undefined, asha], true],
    ['somebody else', [namesake], false],
    ['somebody else, after the number was taken back', [undefined, undefined, namesake], false],
    ['the same person, after another answer emptied the identity', ['another kind', asha], true],
    ['somebody else, after another answer emptied the identity', ['another kind', namesake], false],
    ['nobody yet', [undefined], true],
  ];
  for (const [what, then, isKept] of cases) {
    const session = new FormSession(serviceOf([{ id: 'only', name: 'Only', fields }]), noServer, {
      witnesses: [{}, {}],
    });
    session.change('witnesses.1.photo', photo);
    for (const each of [asha, ...then]) {
      if (typeof each === 'string') session.change('witnesses.1.kind', each);
      else session.verifyAadhaar('witnesses.1.aadhaarNumber', '', each);
    }
    assert.equal(valueAt(session.values, 'witnesses.1.photo'), isKept ? photo : undefined, what);
  }
});
