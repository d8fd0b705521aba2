/*
 * Checks that `cn` flattens strings, arrays and objects, drops null and false entries, and lets
 * `p-4` displace an earlier `p-2`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { cn } from './cn.ts';

test('of two classes that set the same property the later one stays', () => {
  assert.equal(
    cn('p-2 text-base', ['font-medium', { underline: true, hidden: false }], null, 'p-4'),
    'text-base font-medium underline p-4',
  );
  assert.equal(
    cn('text-foreground text-base', 'text-primary-foreground', 'text-lg'),
    'text-primary-foreground text-lg',
  );
});
