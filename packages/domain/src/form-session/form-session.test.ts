import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import type { ApiClient } from '../contract/index.ts';
import type { FieldConfig, FormValues } from '../form-model/types.ts';
import { FormSession } from './form-session.ts';

const name = { en: 'Name' };
const yes = { value: 'yes', label: { en: 'Yes' } };
const no = { value: 'no', label: { en: 'No' } };

/** Families with their children: a list inside a list, with a look-up and a choice that depends on another answer. */
const child: FieldConfig[] = [
  { id: 'number', name, type: 'string', onChange: (form, entry) => form.resetFields([`${entry}.born`]) },
  {
    id: 'find',
    name,
    type: 'action',
    async queryFn(values, _, entry) {
      const [, family, , index] = entry!.split('.').map(Number);
      const found = (values.families as { children: FormValues[] }[])[family!]?.children[index!]?.number;
      if (found !== '7') throw new Error('Failed to fetch birth');
      return '2020-01-02';
    },
    onQuerySuccess: (form, born, entry) => form.setField(`${entry}.born`, born),
    onQueryError: (form, { message }, entry) => form.setError(`${entry}.number`, { message }),
  },
  { id: 'born', name, type: 'date', disabled: true },
];
const family: FieldConfig[] = [
  {
    id: 'state',
    name,
    type: 'async-combobox',
    options: { labelKey: 'nameEnglish', valueKey: 'uid' },
    query: { getOptions: async () => [{ uid: 'ST1', nameEnglish: 'Veldoria' }] },
    onChange: (form, entry) => form.resetFields([`${entry}.district`, `${entry}.nowhere`]),
  },
  {
    id: 'district',
    name,
    type: 'async-select',
    hidden: (values, entry) => !(form(values).families[Number(entry!.split('.')[1])] as FormValues)?.state,
    dependencies: [(entry) => `${entry}.state`],
    options: { labelKey: 'nameEnglish', valueKey: 'id' },
    query: {
      enabled: (given, entry) => Boolean(given[`${entry}.state`]),
      async getOptions(given, _, entry) {
        requests.push(given);
        return [{ id: 5, nameEnglish: `District of ${(given[`${entry}.state`] as typeof yes).label.en}` }];
      },
    },
  },
  { id: 'children', name, type: 'object', multiple: true, fields: child },
];
const form = (values: FormValues) => values as { families: unknown[] };
let requests: unknown[] = [];

const fields: FieldConfig[] = [
  {
    id: 'several',
    name,
    type: 'radio',
    options: [yes, no],
    onChange(operations) {
      operations.resetSubform('families');
      operations.resetFields(['several families', 'unknown.0.id', 'country']);
      operations.setField('note', operations.getData().country);
    },
  },
  { id: 'country', name, type: 'string' },
  { id: 'note', name, type: 'string', onChange: () => assert.fail('only a person runs onChange') },
  { id: 'age', name, type: 'number' },
  { id: 'second', name, type: 'string', onChange: (form) => form.setField('families.1.country', 'Veldoria') },
];

const newSession = (stored?: FormValues) => {
  requests = [];
  return new FormSession(
    {
      validationSchema: z.object({ families: z.array(z.object({ state: z.any().refine(Boolean, 'State?') })) }),
      formConfig: {
        subforms: [
          { id: 'head', name, fields },
          {
            id: 'families',
            name,
            fields: [{ id: 'families', name, type: 'object', multiple: true, fields: family }],
            hidden: (values) => (values.several as typeof yes)?.value !== 'yes',
          },
        ],
        steps: [{ id: 'all', name, subforms: ['head', 'families'] }],
      },
      defaultValues: { country: 'Veldoria' },
    },
    {} as ApiClient,
    stored,
  );
};

test('a change stores what a form stores, and a reset brings the start back', async () => {
  const session = newSession();
  assert.deepEqual(session.values, { country: 'Veldoria', families: [] });

  session.change('age', '41');
  session.change('country', '');
  assert.deepEqual(session.values, { age: 41, families: [] });

  await session.choose('several', 'yes');
  session.addEntry('families');
  await session.choose('several', 'no');
  assert.deepEqual(session.values, {
    age: 41,
    several: no,
    country: 'Veldoria',
    families: [],
    note: 'Veldoria',
  });
  assert.throws(() => session.addEntry('families'), /not shown/);
});

test('entries of a list inside a list have their own answers, look-ups and errors', async () => {
  const session = newSession({ several: yes });
  for (const list of ['families', 'families', 'families.1.children', 'families.1.children']) session.addEntry(list);
  const at = 'families.1.children.1';

  session.change(`${at}.number`, '6');
  await session.press(`${at}.find`);
  assert.deepEqual([...session.errors], [[`${at}.number`, 'Failed to fetch birth']]);

  session.change(`${at}.number`, '7');
  assert.equal(session.errors.size, 0);
  await session.press(`${at}.find`);
  assert.throws(() => session.change(`${at}.born`, '2021-01-01'), /disabled/);
  session.removeEntry('families.1.children', 0);
  session.removeEntry('families', 0);
  assert.deepEqual(session.values.families, [{ children: [{ number: '7', born: '2020-01-02' }] }]);
  assert.deepEqual(session.issues(), [{ path: 'families.0.state', message: 'State?' }]);
});

test('choices are fetched once for each value of their dependencies', async () => {
  const session = newSession({ several: yes, families: [{}] });
  assert.equal(session.field('families.0.district'), undefined);
  await session.choose('families.0.state', 'ST1');
  await session.choose('families.0.district', '5');
  await session.options('families.0.district');

  const state = { value: 'ST1', label: { en: 'Veldoria' } };
  assert.deepEqual(requests, [{ 'families.0.state': state }]);
  const district = { value: '5', label: { en: 'District of Veldoria' } };
  assert.deepEqual(session.values.families, [{ state, district, children: [] }]);
  await session.choose('families.0.state');
  assert.deepEqual(session.values.families, [{ children: [] }]);
});

test('a callback can fill an entry that a person has not added yet', () => {
  const session = newSession();
  session.change('second', 'here');
  assert.deepEqual(session.values.families, [{ children: [] }, { country: 'Veldoria', children: [] }]);
});
