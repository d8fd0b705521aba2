/*
 * Checks that only a full slug finds a form, and that a name which ordinary objects inherit finds
 * none.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceConfigs } from './catalogue.ts';

test('only the slug of a service finds a form', () => {
  const slugs: string[] = ['application-for-complaints', 'complaints', 'constructor'];
  assert.deepEqual(
    slugs.map((slug) => serviceConfigs[slug] !== undefined),
    [true, false, false],
  );
});
