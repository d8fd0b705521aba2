/*
 * Checks how a service form becomes the form in which a registered record is corrected. The first
 * test compares the derived configuration with its source, field by field. The second runs a real
 * session on such a form, where a change to one open field sets off a callback that also tries to
 * write closed ones.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import type { ApiClient } from '../contract/index.ts';
import { FormSession } from '../form-session/form-session.ts';
import { createFormConfig, createFormUpdationConfig } from './create.ts';
import type { FieldConfig, FormOperations } from './types.ts';

test('the updation form opens the listed fields and closes all others', () => {
  const hidden = () => true;
  const closed = () => false;
  const inner: FieldConfig = { id: 'age', name: { en: 'Age' }, type: 'number', disabled: true };
  const fields: FieldConfig[] = [
    { id: 'religion', name: { en: 'Religion' }, type: 'string', hidden },
    { id: 'children', name: { en: 'Children' }, type: 'object', multiple: true, fields: [inner] },
    { id: 'age', name: { en: 'Age' }, type: 'number' },
  ];
  const subform = { id: 'details', name: { en: 'Details' }, hidden: closed, fields };
  const step = { id: 'first', name: { en: 'First' }, subforms: ['details'], hidden: closed };
  const service = createFormConfig(z.object({}), { subforms: [subform], steps: [step] });

  // The repeated id collapses in a set, and the unknown one matches no field, so neither adds
  // anything or throws.
  const updation = createFormUpdationConfig(service, ['religion', 'children', 'religion', 'unknown']);

  const [treated] = updation.formConfig.subforms;
  assert.deepEqual(
    treated?.fields.map((field) => [field.id, field.hidden, field.disabled]),
    [
      ['religion', false, false],
      ['children', false, false],
      ['age', true, true],
    ],
  );
  // Only fields directly in a subform are opened or closed. This inner age keeps its own
  // `disabled`, though the outer field with the same id is closed.
  assert.deepEqual(treated?.fields[1]?.fields, [inner]);
  assert.equal(treated?.hidden, closed);
  assert.equal(updation.formConfig.steps, service.formConfig.steps);
  // The untouched subforms travel along because `correctionOf` reads the original `hidden` rules
  // from them.
  assert.equal(updation.subforms, service.formConfig.subforms);
  assert.equal(fields[0]?.hidden, hidden, 'the service form itself stays as it is');
  assert.ok(!('defaultValues' in service));
});

test('a correction changes only what it opens, whatever its callbacks write', () => {
  const name = { en: 'Name' };
  // The last of these leaves out name and children. As `setFields` replaces all values, the limit
  // must add the closed answers from `getData`, or they would be lost.
  const changes: ((operations: FormOperations) => void)[] = [
    ({ setField }) => {
      // The first part of a path decides: "children.0.name" is closed because "children" is.
      for (const path of ['name', 'city', 'children.0.name']) setField(path, 'new');
    },
    ({ resetFields }) => resetFields(['name', 'city', 'children']),
    ({ resetSubform }) => resetSubform('all'),
    ({ setFields }) => setFields({ city: 'new' }),
  ];
  for (const onChange of changes) {
    // The callback sits on a field inside a list, so the limit has to reach nested fields too.
    const fields: FieldConfig[] = [
      { id: 'name', name, type: 'string' },
      { id: 'city', name, type: 'string' },
      { id: 'children', name, type: 'object', multiple: true, fields: [{ id: 'name', name, type: 'string' }] },
      { id: 'visits', name, type: 'object', multiple: true, fields: [{ id: 'to', name, type: 'string', onChange }] },
    ];
    const form = { subforms: [{ id: 'all', name, fields }], steps: [{ id: 'all', name, subforms: ['all'] }] };
    const correction = createFormUpdationConfig(createFormConfig(z.object({}), form), ['city', 'visits']);
    const registered = { name: 'Asha', city: 'Hilltown', children: [{ name: 'Ravi' }], visits: [{ to: 'Tara' }] };
    const session = new FormSession(correction, {} as ApiClient, registered);
    session.change('visits.0.to', 'Leela');
    const { city, visits, ...closed } = session.values;
    assert.deepEqual(closed, { name: 'Asha', children: [{ name: 'Ravi' }] });
    // Shows that the callback did run; otherwise the check of the closed answers would pass
    // without testing anything.
    assert.notEqual(city, 'Hilltown');
  }
});
