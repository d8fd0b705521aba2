import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceOf } from '../testing/service-of.ts';
import { formWatcher } from '../testing/watched-form.ts';
import { address } from './address.ts';
import { entries } from './fields.ts';

/** The address of a list entry, each level's id being its name; its wards are typed. */
const levels = [
  ...(['state', 'district', 'tehsil', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...([
    'nagarPalika',
    'nagarNigam',
    'wardNumber',
    'municipalWardNumber',
    'cantonmentBoard',
    'pinCode',
    'fullAddress',
  ] as const),
];
const { formConfig } = serviceOf([
  {
    id: 'people',
    name: 'People',
    fields: [
      entries(
        'people',
        'People',
        address({
          ids: Object.fromEntries(levels.map((level) => [level, level])),
          levels: { district: { clearsTo: undefined }, area: { clearsTo: 'village' } },
        }),
      ),
    ],
  },
]);
const [people] = formConfig.subforms;

test('a changed level clears what was fetched by it, and what else the form asks for, in its own entry', () => {
  const watch = formWatcher(formConfig.subforms);
  const bodies = 'nagarPalika nagarNigam wardNumber municipalWardNumber';
  const cases: [changed: string, cleared: string][] = [
    ['state', levels.slice(1).join(' ')],
    ['district', `tehsil block gramPanchayat village ${bodies} cantonmentBoard`],
    ['area', `block gramPanchayat village municipalArea ${bodies}`],
    ['block', 'gramPanchayat village'],
    ['municipalArea', bodies],
    ['nagarNigam', 'wardNumber municipalWardNumber'],
    ['village', ''],
  ];
  for (const [changed, cleared] of cases) {
    const form = watch({}, assert.fail);
    const field = people!.fields[0]!.fields!.find(({ id }) => id === changed);
    field!.onChange?.(form.operations, 'people.1');
    const expected = cleared.split(' ').flatMap((id) => (id ? `people.1.${id}` : []));
    assert.deepEqual([...form.written].sort(), expected.sort(), changed);
  }
});
