/*
 * Pins how the parts of an e-KYC address are joined into one text, and which gender codes are
 * understood.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { formatAadhaarAddress, mapAadhaarGender } from './aadhaar.ts';

test('an e-KYC address becomes one line of the parts that it has', () => {
  const whole = {
    house: '12',
    street: 'Mall Road',
    vtc: 'Hilltown',
    lm: 'Clock Tower',
    loc: 'Old Town',
    dist: 'Riverdale',
    state: 'Veldoria',
    pc: '151718',
    po: 'Hilltown',
  };
  assert.equal(
    formatAadhaarAddress(whole),
    '12, Mall Road, Hilltown, PO: Clock Tower, DIST: Riverdale, Veldoria, - 151718',
  );
  // An empty part goes together with its label and comma: no "PO: " is left for the empty lm.
  assert.equal(formatAadhaarAddress({ lm: '', dist: 'Riverdale', pc: '151718' }), 'DIST: Riverdale, - 151718');
  assert.equal(formatAadhaarAddress(null), '');
});

// Codes are case-sensitive: "m" gives no option, just as a missing code does.
test('only the three e-KYC codes name a gender', () => {
  assert.deepEqual(
    ['M', 'F', 'T', 'm', undefined].map((code) => mapAadhaarGender(code)?.value),
    ['male', 'female', 'other', undefined, undefined],
  );
});
