import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import type { ApiClient } from '../contract/index.ts';
import { createFormUpdationConfig } from '../form-model/create.ts';
import { calculateAge } from '../form-model/dates.ts';
import type { FieldConfig, FormOperations, FormValues, ServiceConfig } from '../form-model/types.ts';
import { FormSession } from './form-session.ts';
import { answerOf } from './typed.ts';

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

test('whoever types another number during a look-up gets what belongs to it', async () => {
  const session = newSession({ several: yes, families: [{ children: [{ number: '6' }] }] });
  const at = 'families.0.children.0';
  const pressed = session.press(`${at}.find`);
  session.change(`${at}.number`, '7');
  await pressed;
  assert.deepEqual([session.field(`${at}.born`)?.value, session.errors.size], ['2020-01-02', 0]);
});

test('a draft can hold anything in the place of a list', () => {
  for (const families of [{ length: 1e9 }, 'none', null])
    assert.deepEqual(newSession({ several: yes, families } as FormValues).answers.families, []);
});

test('a callback can fill an entry that a person has not added yet', () => {
  const session = newSession();
  session.change('second', 'here');
  assert.deepEqual(session.values.families, [{ children: [] }, { country: 'Veldoria', children: [] }]);
});

const field = (id: string, type: FieldConfig['type'], more?: Partial<FieldConfig>): FieldConfig => ({
  ...{ id, name, type },
  ...more,
});
const choice = (value: string) => ({ value, label: { en: value } });
const is = (id: string, value: string) => (values: FormValues) => (values[id] as typeof yes)?.value === value;
const hiddenUnless = (id: string, value: string) => ({ hidden: (values: FormValues) => !is(id, value)(values) });
const demand = (id: string) => z.any().refine(Boolean, `${id}?`);

/** A place that is fetched by others, which its list waits for. */
const place = (id: string, dependencies: FieldConfig['dependencies'] = [], more?: Partial<FieldConfig>) =>
  field(id, 'async-select', {
    dependencies,
    options: { labelKey: 'name', valueKey: 'name' },
    query: {
      enabled: (given) => Object.values(given).every(Boolean),
      getOptions: async () => ['Hill', 'Lake'].map((name) => ({ name })),
    },
    ...more,
  });

const serviceOf = (fields: FieldConfig[], shape: z.ZodRawShape = {}, defaultValues?: FormValues): ServiceConfig => ({
  validationSchema: z.looseObject(shape),
  formConfig: {
    subforms: [{ id: 'only', name, fields }],
    steps: [{ id: 'only', name, subforms: ['only'] }],
  },
  defaultValues,
});
const open = (service: ServiceConfig, stored?: FormValues) => new FormSession(service, {} as ApiClient, stored);

test('what no longer shows is neither checked nor sent, and is found again', () => {
  const fields = [
    field('way', 'select', { options: [choice('oath'), choice('papers')] }),
    field('oath', 'checkbox', hiddenUnless('way', 'oath')),
    field('witness', 'string', { hidden: ({ oath }) => oath === undefined }),
    field('place', 'string'),
  ];
  const service = serviceOf(fields, { oath: z.literal(true).optional() });
  service.validationSchema = service.validationSchema.refine(({ place }) => place, {
    path: ['place'],
    error: 'Place?',
  });
  const given = { way: choice('oath'), oath: false, witness: 'Asha' };
  const session = open(service, given);
  const missed = () => session.issues().map(({ path }) => path);
  assert.deepEqual(missed(), ['oath'], 'the refused box silences the rule');
  session.change('way', choice('papers'));
  assert.deepEqual([session.answers, missed()], [{ way: choice('papers') }, ['place']]);
  session.change('way', choice('oath'));
  assert.deepEqual(session.answers, given);
});

test('another entry leaves what the others hold, also what does not show', () => {
  const inner = [field('owner', 'string'), field('rent', 'string', { hidden: () => true })];
  const session = open(serviceOf([field('homes', 'object', { multiple: true, fields: inner })]), {
    homes: [{ owner: 'Asha', rent: '500' }],
  });
  session.addEntry('homes');
  session.change('homes.1.owner', 'Ravi');
  session.removeEntry('homes', 1);
  assert.deepEqual(session.values, { homes: [{ owner: 'Asha', rent: '500' }] });
});

test('answers that hide each other come to an end, always the same', () => {
  const unlessAnswered = (id: string, other: string) =>
    field(id, 'string', { hidden: (values) => Boolean(values[other]) });
  const cases: [FieldConfig[], shown: string][] = [
    [[unlessAnswered('a', 'b'), unlessAnswered('b', 'a')], 'b'],
    [[unlessAnswered('b', 'a'), unlessAnswered('a', 'b')], 'a'],
    // What is hidden by c hides nothing itself.
    [[unlessAnswered('a', 'b'), unlessAnswered('b', 'c'), field('c', 'string')], 'a c'],
    [[unlessAnswered('a', 'a'), field('b', 'string')], 'b'],
  ];
  for (const [fields, shown] of cases) {
    const { answers, steps } = open(serviceOf(fields), { a: 'a', b: 'b', c: 'c' });
    const paths = steps[0]!.subforms[0]!.fields.map(({ path }) => path);
    assert.deepEqual([paths.join(' '), paths.map((id) => answers[id]).join(' ')], [shown, shown]);
  }
});

test('what is emptied where nobody sees it is not sent, and a list begins where it shows', () => {
  const list = (id: string, more?: Partial<FieldConfig>) =>
    field(id, 'object', { multiple: true, fields: [field('name', 'string'), field('age', 'number')], ...more });
  const fields = [
    field('never', 'string', { hidden: true }),
    field('written', 'string', { hidden: true }),
    field('locked', 'string', { disabled: true }),
    list('registered', { disabled: true }),
    list('heirs'),
    list('others', { hidden: () => true }),
  ];
  const stored = {
    never: '',
    written: 'x',
    locked: '',
    registered: [{ name: '', age: null }, { name: 'Asha' }],
    gone: null,
  };
  const session = open(serviceOf(fields, { heirs: z.array(z.any()).min(1, 'Heirs?') }), stored);
  assert.deepEqual(session.answers, { written: 'x', locked: '', registered: [{}, { name: 'Asha' }], heirs: [] });
  assert.deepEqual(session.issues(), [{ path: 'heirs', message: 'Heirs?' }]);
});

test('another town takes along the ward that was fetched by it, the same town does not', () => {
  const fields = [
    place('state'),
    place('town', ['state'], { onChange: (form) => form.setField('note', form.getField('ward') ?? 'no ward') }),
    place('ward', ['town']),
    field('note', 'string'),
    field('heirs', 'object', {
      multiple: true,
      fields: [field('name', 'string'), place('area', ['heirs']), place('street', [(entry) => `${entry}.area`])],
    }),
  ];
  const heir = { area: choice('Hill'), street: choice('Hill') };
  const session = open(serviceOf(fields), {
    ...{ state: choice('Hill'), town: choice('Hill'), ward: choice('Hill'), heirs: [heir, heir] },
  });
  session.change('town', choice('Hill'));
  assert.deepEqual(session.values.ward, choice('Hill'));
  session.change('town', choice('Lake'));
  assert.deepEqual([session.values.ward, session.values.note], [undefined, 'no ward'], 'before the handler runs');
  session.change('ward', choice('Hill'));
  session.change('state', choice('Lake'));
  assert.deepEqual([session.values.town, session.values.ward], [undefined, undefined], 'level by level');

  session.addEntry('heirs');
  session.change('heirs.0.name', 'Asha');
  session.change('heirs.1.area', choice('Lake'));
  assert.deepEqual(session.values.heirs, [{ ...heir, name: 'Asha' }, { area: choice('Lake') }, {}]);
});

test('who goes back to an answer finds no ward of another town', () => {
  const clearsWard = { onChange: (form: FormOperations) => form.resetFields(['ward']) };
  const fields = [place('town'), place('area', [], clearsWard), place('ward', ['town'])];
  for (const answers of [
    'town=Hill area=Hill ward=Hill area=Lake town=Lake area=Hill',
    'town=Lake town=Hill area=Lake area=Hill ward=Hill area=Lake town=Lake area=Hill',
  ]) {
    const session = open(serviceOf(fields));
    for (const [path = '', name = ''] of answers.split(' ').map((each) => each.split('=')))
      session.change(path, choice(name));
    assert.deepEqual(session.answers, { town: choice('Lake'), area: choice('Hill') }, answers);
  }
});

test('whoever puts a place right finds all that lay in it, though they have chosen among others since', () => {
  const clears = (...ids: string[]) => ({ onChange: (form: FormOperations) => form.resetFields(ids) });
  const fields = [place('town', [], clears('area', 'street')), place('area', ['town'], clears('street'))];
  const session = open(serviceOf([...fields, field('street', 'string')]));
  const right = { town: choice('Hill'), area: choice('Hilltop'), street: '1 Mall Road' };
  const wrong = { town: choice('Lake'), area: choice('Lakeside') };
  for (const answers of [right, wrong, { town: right.town }])
    for (const [path, answer] of Object.entries(answers)) session.change(path, answer);
  assert.deepEqual(session.answers, right);
});

test('who has overlooked a choice loses no text that they have told below it', () => {
  const fields = [
    field('way', 'select', {
      options: [yes, no],
      onChange: (form) => form.resetFields(['name', 'photo', 'told', 'town', 'consent', 'button', 'found']),
    }),
    field('name', 'string'),
    field('photo', 'image'),
    field('told', 'select', { options: [yes], disabled: true }),
    place('town'),
    field('consent', 'checkbox'),
    field('button', 'action'),
    field('found', 'image'),
  ];
  const record = { button: ['found'], found: { mimeType: 'image/png' } };
  const given = { name: 'Asha', photo: { mimeType: 'image/png' }, told: yes };
  const session = open(serviceOf(fields), { ...given, ...record, town: choice('Hill'), consent: true });
  session.change('way', yes);
  assert.deepEqual(session.answers, { way: yes, ...given });
  session.change('way', no);
  assert.deepEqual(session.answers, { way: no });
});

test('what an overlooked choice locks is told anew, and an age goes with its birth date', () => {
  const isYes = (answers: FormValues) => (answers.way as typeof yes | undefined)?.value === 'yes';
  const fields = [
    field('way', 'select', { options: [yes, no], onChange: (form) => form.resetFields(['born', 'age']) }),
    field('born', 'date', { age: 'age', disabled: isYes, onChange: (form) => form.setField('age', 36) }),
    field('age', 'number', { disabled: true }),
  ];
  for (const [way, left] of [
    [yes, {}],
    [no, { born: answerOf(fields[1]!, '1990-01-05'), age: 36 }],
  ] as const) {
    const session = open(serviceOf(fields));
    session.change('born', '1990-01-05');
    session.change('way', way);
    assert.deepEqual(session.answers, { way, ...left });
  }
});

test('what an answer has locked stands again with that answer, whatever was told there since', () => {
  const fields = [
    field('way', 'select', { options: [yes, no], onChange: (form) => form.resetFields(['office', 'party']) }),
    field('office', 'select', { options: [yes, no], onChange: (form) => form.resetFields(['party', 'country']) }),
    field('party', 'select', { options: [yes], onChange: (form) => form.setField('country', 'Veldoria') }),
    field('country', 'string', { disabled: ({ party }) => Boolean(party) }),
  ];
  for (const wrong of [['way'], ['office'], ['way', 'office']]) {
    const session = open(serviceOf(fields));
    for (const path of ['way', 'office', 'party']) session.change(path, yes);
    for (const path of wrong) session.change(path, no);
    session.change('country', 'Nepal');
    for (const path of wrong) session.change(path, yes);
    assert.deepEqual(session.answers, { way: yes, office: yes, party: yes, country: 'Veldoria' }, `${wrong}`);
  }
});

test('an address that is copied level by level from the top arrives as a whole', () => {
  const levels = ['state', 'town', 'ward'];
  const address = (prefix: string) =>
    levels.map((level, index) => place(prefix + level, index > 0 ? [prefix + levels[index - 1]] : []));
  const same = field('same', 'checkbox', {
    onChange(form) {
      if (!form.getField('same')) form.resetFields(levels);
      else for (const level of levels) form.setField(level, form.getField(`present-${level}`));
    },
  });
  const service = serviceOf([...address('present-'), same, ...address('')], {}, { state: choice('Home') });
  let session = open(service, {
    ...Object.fromEntries(levels.map((level) => [`present-${level}`, choice(`${level} now`)])),
    ...Object.fromEntries(levels.map((level) => [level, choice(`${level} before`)])),
  });
  const permanent = () => levels.map((level) => (session.values[level] as typeof yes)?.value);
  session.change('same', true);
  assert.deepEqual(permanent(), ['state now', 'town now', 'ward now']);
  session.change('present-ward', choice('another'));
  session = open(service, session.values);
  session.change('same', false);
  assert.deepEqual(permanent(), ['Home', undefined, undefined], 'a reset restores the default');
});

test('what a ticked box has copied follows its source, and what was chosen beside it stays', () => {
  const same = field('same', 'checkbox', {
    onChange(form) {
      for (const id of ['state', 'street']) form.setField(id, form.getField('same') ? form.getField(`now-${id}`) : '');
    },
  });
  const fields = [place('now-state'), field('now-street', 'string'), same, place('state'), place('ward', ['state'])];
  const session = open(serviceOf([...fields, field('street', 'string')]), {
    ...{ 'now-state': choice('Hill'), 'now-street': '1 Mall Road' },
  });
  session.change('same', true);
  session.change('ward', choice('Lake'));
  const copied = () => ['state', 'ward', 'street'].map((id) => session.values[id]);
  session.change('now-street', '2 Mall Road');
  assert.deepEqual(copied(), [choice('Hill'), choice('Lake'), '2 Mall Road']);
  session.change('now-state', choice('Lake'));
  assert.deepEqual(copied(), [choice('Lake'), undefined, '2 Mall Road']);
  session.change('same', false);
  session.change('now-street', '3 Mall Road');
  assert.equal(session.values.street, '');
});

test('what a ticked box locks is its copy, unless another answer has decided it', () => {
  const isSame = ({ same }: FormValues) => same === true;
  const same = field('same', 'checkbox', {
    onChange(form) {
      for (const id of ['state', 'town'])
        form.setField(id, form.getField('same') ? form.getField(`now-${id}`) : undefined);
    },
  });
  const clears = field('clears', 'string', { onChange: (form) => form.resetFields(['state', 'town']) });
  const office = field('office', 'string', { onChange: (form) => form.setField('state', choice('Home')) });
  const locked = { disabled: isSame };
  const fields = [field('now-state', 'string'), field('now-town', 'string'), same, clears, office];
  const now = { 'now-state': choice('Hill'), 'now-town': 'Hilltop' };
  const copies = [field('state', 'string', locked), field('town', 'string', locked), field('phone', 'string')];
  const service = serviceOf([...fields, ...copies]);
  const session = open(service, now);
  const permanent = () => [session.values.same, session.values.state, session.values.town];
  session.change('same', true);
  session.change('clears', 'x');
  assert.deepEqual(permanent(), [true, choice('Hill'), 'Hilltop']);
  session.change('office', 'x');
  assert.deepEqual(permanent(), [false, choice('Home'), undefined]);

  const storedWithoutSource = open(service, { same: true, state: choice('Hill'), town: 'Hilltop' });
  storedWithoutSource.change('phone', '9876543210');
  assert.equal(storedWithoutSource.values.town, 'Hilltop');
});

test('a ward that was chosen beside a locked copy stays when something else is put right', () => {
  const same = field('same', 'checkbox', { onChange: (form) => form.setField('state', form.getField('now-state')) });
  const fields = [place('now-state'), same, place('state', [], { disabled: true }), place('ward', ['state'])];
  const session = open(serviceOf([...fields, field('phone', 'string')]), {
    ...{ same: true, 'now-state': choice('Hill'), state: choice('Hill'), phone: '1' },
  });
  session.change('phone', '2');
  session.change('now-state', choice('Lake'));
  session.change('ward', choice('Lake'));
  session.change('phone', '1');
  assert.deepEqual([session.values.state, session.values.ward], [choice('Lake'), choice('Lake')]);
});

test('an application that was sent is opened again with the defaults that were hidden, and not with others', () => {
  const fields = [
    field('way', 'select', { options: [choice('report'), choice('extract')] }),
    field('state', 'string', { disabled: true, ...hiddenUnless('way', 'extract') }),
    field('note', 'string'),
  ];
  const service = serviceOf(fields, {}, { state: 'Veldoria', note: 'none' });
  const session = open(service, { way: choice('report') });
  session.change('way', choice('extract'));
  assert.deepEqual(session.answers, { way: choice('extract'), state: 'Veldoria' });
});

test('what the rules say is told at once, though a later answer silences them', () => {
  const fields = [field('number', 'string'), field('owner', 'string', { disabled: true }), field('email', 'string')];
  const service = serviceOf([...fields, field('consent', 'checkbox')], { consent: z.literal(true) });
  service.validationSchema = service.validationSchema.superRefine((answers, context) => {
    for (const path of ['number', 'owner', 'hidden']) {
      if (!answers[path] || answers[path] === 'wrong') context.addIssue({ code: 'custom', path: [path], message: '' });
    }
  });
  const told = (answers: FormValues) =>
    open(service, answers)
      .issues()
      .map(({ path }) => path);
  assert.deepEqual(told({}), ['consent', 'number', 'owner']);
  assert.deepEqual(told({ number: 'wrong', owner: 'Prakash' }), ['consent', 'number']);
  assert.deepEqual(told({ number: 'T-1', owner: 'Prakash' }), ['consent']);
  assert.deepEqual(told({ consent: true }), ['number', 'owner', 'hidden']);
});

test('what is no longer offered must be chosen again, but for locked answers', async () => {
  const options = ({ heirs }: FormValues) => (heirs as string[]).map(choice);
  const of = (id: string, more?: Partial<FieldConfig>) => field(id, 'multi-select', { options, ...more });
  const heirs = ['Asha', 'Ravi'];
  const chosen = heirs.map(choice);
  const session = open(
    serviceOf([field('heirs', 'string', { multiple: true }), of('house'), of('told', { disabled: true })]),
    { heirs, house: chosen, told: chosen },
  );
  const told = () => session.problems().map(({ path }) => path);
  assert.deepEqual(told(), []);
  session.change('heirs', ['Asha']);
  assert.deepEqual(told(), ['house']);
  assert.deepEqual(await session.options('house'), chosen, 'the box can be unticked');
  await session.choose('house', 'Asha');
  assert.deepEqual([told(), await session.options('house')], [[], [choice('Asha')]]);
});

test('an area needs an amount and one of its units, unless it is locked', () => {
  const units = ['Nali', 'Sq. ft', 'Acre', 'Sq. m'];
  const fields = [field('land', 'area', { units }), field('registered', 'area', { units, disabled: true })];
  const session = open(serviceOf(fields), { registered: choice('12') });
  const refused = [{ path: 'land', message: 'Please enter an amount and one of: Nali, Sq. ft, Acre, Sq. m' }];
  for (const [texts, problems] of [
    [['12', 'Nali', '12 Bigha', 'some Acre', '. Acre', '12 Bigha Acre'], refused],
    [['12 Acre', '1.5 Sq. ft', '1,200 Sq. m', '1 000 Sq. m', '.5 Acre', '1/2 Nali', '१२ Nali', ''], []],
  ] as const) {
    for (const text of texts) {
      session.change('land', text);
      assert.deepEqual(session.problems(), problems, text);
      assert.equal(session.errors.size, 0, 'nothing is said while somebody is typing');
    }
  }
});

test('a correction empties nothing that is required and registered, where it still applies', () => {
  const required = { required: true } as const;
  const fields = [
    field('phone', 'string', required),
    field('area', 'select', { options: [choice('village'), choice('town')] }),
    field('village', 'string', { ...required, ...hiddenUnless('area', 'village') }),
    field('street', 'string', required),
  ];
  const service = createFormUpdationConfig(serviceOf(fields), ['phone', 'area', 'village', 'street']);
  const session = open(service, { phone: '98765', area: choice('village'), village: 'Hill' });
  const marked = () => ['phone', 'village', 'street'].filter((path) => session.field(path)?.required);
  assert.deepEqual(marked(), ['phone', 'village']);
  session.change('phone', '');
  session.change('area', choice('town'));
  assert.deepEqual(marked(), ['phone']);
});

test('a correction keeps what it closes, which still decides what shows', () => {
  const fields = [
    field('married', 'select', { options: [yes, no] }),
    field('wives', 'object', { multiple: true, fields: [field('name', 'string')] }),
    place('state'),
    place('town', ['state']),
    field('gender', 'string', { disabled: true }),
    field('children', 'object', {
      multiple: true,
      fields: [
        field('name', 'string', hiddenUnless('married', 'yes')),
        field('school', 'string', hiddenUnless('married', 'no')),
      ],
    }),
  ];
  const registered = { married: yes, state: choice('Hill'), town: choice('Hill'), gender: '' };
  const service = createFormUpdationConfig(serviceOf(fields, { wives: demand('wives') }), ['state', 'children']);
  const session = open(service, { ...registered, children: [{ name: 'Asha', school: 'x' }] });
  session.change('state', choice('Lake'));
  assert.deepEqual(session.answers, { ...registered, state: choice('Lake'), children: [{ name: 'Asha' }] });
  assert.deepEqual(session.issues(), []);
});

test('what is wrong is told where it can be mended', () => {
  const locked = { disabled: true } as const;
  const fields = [
    field('head', 'heading'),
    place('state'),
    place('town', ['state']),
    field('same', 'checkbox'),
    field('area', 'string'),
    field('street', 'string', locked),
    field('number', 'string'),
    field('find', 'action'),
    field('owner', 'string', locked),
    field('born', 'date'),
    field('age', 'number', locked),
    field('proof', 'string', hiddenUnless('area', 'none')),
    field('heirs', 'object', {
      multiple: true,
      fields: [
        field('name', 'string'),
        field('share', 'number', locked),
        field('will', 'string', { hidden: () => true }),
      ],
    }),
    place('village', [], { hidden: () => true }),
    place('city'),
    place('ward', ['village', 'city']),
  ];
  const told = (path: string, stored: FormValues = {}) => open(serviceOf(fields), stored).placeToMend(path)?.field.path;
  const cases: [told: string | undefined, at: string, stored?: FormValues][] = [
    ['area', 'area'],
    ['state', 'head'],
    ['state', 'town'],
    ['town', 'town', { state: choice('Hill') }],
    ['area', 'street'],
    ['same', 'street', { street: '5, Mall Road' }],
    ['find', 'owner'],
    ['number', 'owner', { owner: 'K. Rawat' }],
    ['born', 'age', { age: 7 }],
    ['born', 'proof'],
    ['heirs', 'heirs'],
    ['heirs.1.name', 'heirs.1.share', { heirs: [{}, {}] }],
    ['heirs.0.name', 'heirs.0.will', { heirs: [{}, {}] }],
    ['city', 'ward'],
    [undefined, 'unknown'],
  ];
  for (const [expected, path, stored] of cases) assert.equal(told(path, stored), expected, `${path} ${stored}`);
});

test('a number that nobody has looked up is asked for, and one that leads to nothing holds nobody up', async () => {
  const find = field('find', 'action', {
    label: { en: 'Submit' },
    queryFn: async ({ number }) => (number === '7' ? 'Tara' : Promise.reject(new Error('Failed'))),
    onQuerySuccess: (form, found) => form.setField('child', found),
    onQueryError: (form, { message }) => form.setError('number', { message }),
  });
  const number = field('number', 'string', { onChange: (form) => form.resetFields(['child']) });
  const session = open(serviceOf([number, find, field('child', 'string', { disabled: true })]));
  const told = () => session.problems(session.steps).map(({ path, message }) => `${path}: ${message}`);
  const toldAfter = async (number: string, press?: 'press') => {
    session.change('number', number);
    if (press) await session.press('find');
    return told();
  };
  const forgotten = ['find: Please press "Submit"'];
  assert.deepEqual([told(), await toldAfter('7'), await toldAfter('7', 'press')], [[], forgotten, []]);
  assert.deepEqual(
    [await toldAfter('6'), await toldAfter('6', 'press'), await toldAfter('8')],
    [forgotten, [], forgotten],
  );
});

test('a verified number whose name another answer has taken away is to be verified again', () => {
  const number = field('number', 'aadhaar-ekyc', {
    onSuccess: (form, found) => form.setField('name', found?.name),
  });
  const clears = field('way', 'string', { onChange: (form) => form.resetFields(['name']) });
  const service = serviceOf([clears, number, field('name', 'string', { disabled: true })], { name: demand('name') });
  const session = open(service);
  const told = () => session.problems().map(({ message }) => message);
  assert.deepEqual(told(), ['name?']);
  session.verifyAadhaar('number', '1', { name: 'Asha', address: {}, advRef: '1' });
  assert.deepEqual(told(), []);
  session.change('way', 'singly');
  assert.deepEqual(told(), ['Please verify this Aadhaar number again']);
});

test('people grow older while a draft lies, and not in what was accepted', () => {
  const child = [field('born', 'date', { age: 'age' }), field('age', 'string', { disabled: true })];
  const fields = [...child, field('children', 'object', { multiple: true, fields: child })];
  const inYears = (years: number) => new Date(new Date().getFullYear() + years, 0, 1).toISOString();
  const stored = (own: unknown, ofChild: string) => ({
    ...{ born: inYears(-20), age: own },
    children: [
      { born: inYears(-3), age: ofChild },
      { born: inYears(-3), age: 'three' },
    ],
  });
  const draft = stored(18, '1 year 2 months');
  const today = stored(20, calculateAge(inYears(-3)).month());
  assert.deepEqual(open(serviceOf(fields), draft).answers, today);
  const accepted = new FormSession(serviceOf(fields), {} as ApiClient, draft, { isAccepted: true });
  assert.deepEqual(accepted.answers, draft);
});

test('who has no birth date, or is still to be born, has no age', () => {
  const fields = [field('born', 'date', { age: 'age' }), field('age', 'number', { disabled: true })];
  const born = new Date(new Date().getFullYear() + 6, 0, 1).toISOString();
  const session = open(serviceOf(fields), { born, age: -6 });
  assert.deepEqual(session.answers, { born });
  assert.deepEqual(session.problems(), [{ path: 'born', message: 'Please enter this date again' }]);
  assert.deepEqual(open(serviceOf(fields), { age: 0 }).answers, {});
});
