/*
 * Runs plainLink on sample addresses and compares whole strings, then times it on inputs of about
 * a million characters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { plainLink } from './plain-link.ts';

test('of a link to a chosen app only the link is left', () => {
  const payment = '//pay?pa=hvn@bank&am=50.00&tn=Fee%20%231';
  // In the third case "scheme=" follows a dot, not a semicolon, so it names no scheme and the
  // address comes back whole.
  const cases = {
    [`intent:${payment}#Intent;scheme=upi;package=com.example.pay;end`]: `upi:${payment}`,
    [`intent:${payment}#Intent;component=in.veldoria.hvn/.Main;S.url=x;scheme=upi;end;`]: `upi:${payment}`,
    [`intent:${payment}#Intent;S.scheme=tel;end`]: `intent:${payment}#Intent;S.scheme=tel;end`,
    [`upi:${payment}`]: `upi:${payment}`,
    'tel:1800': 'tel:1800',
  };
  for (const [link, plain] of Object.entries(cases)) assert.equal(plainLink(link), plain);
});

test('a link of a megabyte does not hold the phone up', () => {
  // The processor's own time, because others may keep it busy.
  const begun = process.cpuUsage();
  for (const part of ['#Intent;', ';', ';scheme=', 'scheme=a#Intent;']) {
    plainLink(`intent:#Intent;${part.repeat(1e6 / part.length)}`);
  }
  // cpuUsage counts microseconds, so the four long inputs together get one second.
  assert(process.cpuUsage(begun).user < 1_000_000);
});
