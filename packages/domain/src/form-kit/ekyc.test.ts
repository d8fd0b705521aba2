import assert from 'node:assert/strict';
import { test } from 'node:test';
import { asDay, calculateAge } from '../form-model/dates.ts';
import type { AadhaarEkycResult } from '../form-model/types.ts';
import { applicationFor } from '../testing/fill-in.ts';
import { serviceOf } from '../testing/service-of.ts';
import { aadhaarNumber, identified } from './ekyc.ts';
import type { Editor } from './handlers.ts';

const identity = { name: 'name', birthDate: 'birthDate', age: 'age', gender: 'gender', address: 'address' };
const ids = { ...identity, aadhaarNumber: 'aadhaarNumber' };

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

test('what an e-KYC tells can be stored: nobody could mend it', async () => {
  const service = serviceOf([{ id: 'only', name: 'Only', fields: identified(ids, 'Somebody') }]);
  const { values } = await applicationFor(service, { aadhaarNumber: { address: { vtc: 'Hill\u000btown' } } });
  assert.equal(values.address, 'Hill town');
});
