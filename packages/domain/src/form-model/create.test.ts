import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { createFormConfig, createFormUpdationConfig } from './create.ts';
import type { FieldConfig } from './types.ts';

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
  assert.equal(treated?.fields[1]?.fields?.[0], inner);
  assert.equal(treated?.hidden, closed);
  assert.equal(updation.formConfig.steps, service.formConfig.steps);
  assert.equal(updation.subforms, service.formConfig.subforms);
  assert.equal(fields[0]?.hidden, hidden, 'the service form itself stays as it is');
  assert.ok(!('defaultValues' in service));
});
