/*
 * Tests Application, and the form and preview drawn from it, with a service that runs for the
 * length of the file. A test makes up its fields and rules, lets open build an application from
 * them, and plays the person by calling act with an action, a path and the inputs. It then looks
 * at the stored values, the problems that show, what was sent, or the text of the page. The
 * service and the signed-in client are shared, while answers belong to one application. Within a
 * test the calls build on each other, so their order matters.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { FieldConfig, FieldType, FormValues } from '@hvn/domain';
import { z } from 'zod';
import { startService } from '../service/service.ts';
import { visit } from '../service/visitor.ts';
import type { Inputs } from './answers.ts';
import { Application } from './application.ts';
import { drawForm } from './draw-form.ts';
import { drawPreview } from './draw-preview.ts';

const service = await startService();
after(service.close);
const api = await visit(service).signIn();

const name = { en: 'Name <b>' };
const asha = { value: 'asha', label: { en: 'Asha' } };
const options = [asha, { value: 'kiran', label: { en: 'Kiran' } }];

/**
 * What is passed in more comes last and wins, so a second field in the same form needs its own id
 * there. Without one the path is "answer", which the tests rely on.
 */
const field = (type: FieldType, more?: Partial<FieldConfig>): FieldConfig => ({ id: 'answer', name, type, ...more });

/** An application with these fields in its first step, and a box to tick in its second. */
function open(fields: FieldConfig[], validationSchema: z.ZodObject = z.object()) {
  const sent: FormValues[] = [];
  // Serves as both keep and finish, so sent lists every kept change in order and, last, the
  // finished application. The status must be below 300, or bodyOf would turn the answer into a
  // failure.
  const send = async (_: unknown, __: unknown, values: FormValues) => {
    sent.push(values);
    return { status: 200, body: {} };
  };
  const box = field('checkbox', { id: 'box', label: { en: 'I declare' } });
  const subforms = [
    { id: 'one', name, fields },
    { id: 'two', name, fields: [box] },
  ];
  // A step has the same id as its only subform, so "one" and "two" are what a test passes to name
  // a step.
  const steps = subforms.map(({ id }) => ({ id, name, subforms: [id] }));
  const services = { any: { validationSchema, formConfig: { subforms, steps } } };
  const form = { id: 'x', status: 'DRAFT', service: { slug: 'any', nameEnglish: 'Any' }, formData: {} };
  const way = { services, statuses: [], keep: send, finish: send, button: 'Submit', done: 'Done' };
  return { application: new Application(form, way, api, []), sent };
}

test('what stands in the inputs is stored as each type of field demands', async () => {
  // A time without an offset is read in the zone of the machine, so the expected moment depends on
  // where the test runs. It is the later of the two midnights: on a machine in UTC,
  // 2020-02-03T00:00Z is taken over 2020-02-02T18:30Z.
  const begunHereAndInState = Math.max(Date.parse('2020-02-03T00:00'), Date.parse('2020-02-03T00:00+05:30'));
  const papers = new File(['x'], 'papers.pdf', { type: 'application/pdf' });
  // The server decides the rest of a stored file's description, so only its type is compared.
  const isStored = (kind: string) => (value: unknown) => (value as { mimeType?: string }).mimeType === kind;
  const cases: [FieldConfig, Inputs, unknown][] = [
    [field('string'), ['Mohan'], 'Mohan'],
    [field('string'), [' '], undefined],
    [field('string'), ['5 Mall Road \r\n Hill'], '5 Mall Road Hill'],
    [field('string', { maxLength: 10 }), ['98765 01234 '], '9876501234'],
    [field('string', { multiple: true }), ['Mohan \r\n\r\nSita'], ['Mohan', 'Sita']],
    [field('number'), ['1 00 000'], 100_000],
    [field('year'), ['2020'], 2020],
    [field('date'), ['2020-02-03'], new Date(begunHereAndInState).toISOString()],
    [field('date'), ['0202-02-03'], '0202-02-03'],
    [field('select', { options }), ['asha'], asha],
    [field('radio', { options: () => options }), ['asha'], asha],
    [field('multi-select', { options }), ['asha', 'kiran'], options],
    [field('multi-select', { options }), [], undefined],
    [field('checkbox'), ['yes'], true],
    [field('checkbox'), [], undefined],
    [field('area', { units: ['Acre'] }), ['12', 'Acre'], { value: '12 Acre', label: { en: '12 Acre' } }],
    [field('area', { units: ['Acre'] }), ['12'], undefined],
    [field('file'), [papers], isStored('application/pdf')],
  ];
  for (const [config, inputs, expected] of cases) {
    const { application, sent } = open([config]);
    await application.act('change', 'answer', inputs);
    const { answer } = application.session.values;
    if (typeof expected === 'function') assert(expected(answer), config.type);
    else assert.deepEqual(answer, expected, config.type);
    // act keeps answers only when the session holds a new values object. An input that leaves the
    // answer undefined, such as an area without its unit, must therefore send nothing, and any
    // other exactly one set.
    assert.deepEqual(sent, answer === undefined ? [] : [application.session.values], 'each change is kept');
  }
});

test('an amount with a blank in it keeps its unit on the page', async () => {
  const { application } = open([field('area', { units: ['Acre', 'Sq. m'] })]);
  // Amount and unit are joined into the one text "1 000 Sq. m". Both have a blank inside, so
  // neither the first nor the last blank tells where the unit begins; the page has to go by the
  // known units.
  await application.act('change', 'answer', ['1 000', 'Sq. m']);
  assert.match((await drawForm(application)).text, /value="1 000".*<option selected>Sq\. m</s);
});

test('of namesakes as many are ticked as were chosen, and each can be unticked', async () => {
  // This makes three boxes with the value "asha" and one with "kiran". Choosing "asha" once must
  // tick one of the three, not all of them.
  const { application } = open([field('multi-select', { options: () => [asha, ...options, asha] })]);
  for (const [chosen, ticked] of [
    [['asha'], 'asha'],
    [['asha', 'kiran'], 'asha kiran'],
    [['asha', 'asha', 'kiran'], 'asha asha kiran'],
    [['kiran'], 'kiran'],
  ] as const) {
    // The application stays the same through the loop, so the last case also shows that ticks from
    // the case before are gone.
    await application.act('change', 'answer', [...chosen]);
    const boxes = (await drawForm(application)).text.matchAll(/value="(\w+)" checked/g);
    assert.equal([...boxes].map(([, value]) => value).join(' '), ticked);
  }
});

test('a verified Aadhaar number shows only its end, and can be taken back', async () => {
  const names: unknown[] = [];
  const { application } = open([field('aadhaar-ekyc', { onSuccess: (_, result) => names.push(result?.name) })]);
  // Two digits fail the contract's own check before any request goes out, and act puts the message
  // at the field instead of throwing.
  await application.act('verify', 'answer', ['12']);
  assert.equal(application.session.errors.get('answer'), 'Invalid aadhar number');
  await application.act('verify', 'answer', ['123412341234']);
  const { maskedAadhaar } = application.session.values.answer as { maskedAadhaar: string };
  assert.equal(maskedAadhaar, 'XXXXXXXX1234');
  // No input counts as an empty number, which takes the verified one back.
  await application.act('verify', 'answer', []);
  assert.equal(application.session.values.answer, undefined);
  // The first name is compared with itself, so this line proves that onSuccess ran just twice, not
  // for the refused number, and that taking back passed no result. The next line checks the name.
  assert.deepEqual(names, [names[0], undefined]);
  assert.equal(typeof names[0], 'string');
});

test('a step is left when nothing is wrong in it, and the form is sent when nothing is wrong at all', async () => {
  // No field has the path "hidden". Such a problem does not wait for a field to be checked, but it
  // shows only once the last step has been tried.
  const schema = z.object({ box: z.literal(true, 'Tick it'), hidden: z.any().refine(Boolean, 'Ask for it') });
  const { application, sent } = open([field('string', { required: true })], schema);
  const shown = async () => {
    const { step } = application.progress;
    const problems = application.problems.map(({ path, message }) => [path, message]);
    return { step: step.config.id, problems };
  };
  assert.deepEqual(await shown(), { step: 'one', problems: [] });
  await application.act('next', '', ['one']);
  assert.deepEqual(await shown(), { step: 'one', problems: [['answer', 'This is required']] });

  await application.act('change', 'answer', ['<script>']);
  assert.doesNotMatch((await drawForm(application)).text, /<script>|<b>/);
  // The second press still names step "one" when the person is already in "two", so it is ignored.
  // Otherwise it would count as a try to send, and "Tick it" would show at once.
  for (const press of ['one', 'one']) await application.act('next', '', [press]);
  assert.deepEqual(await shown(), { step: 'two', problems: [] });

  await application.act('next', '', ['two']);
  const problems = [
    ['box', 'Tick it'],
    ['hidden', 'Ask for it'],
  ];
  assert.deepEqual(await shown(), { step: 'two', problems });

  // There is no field to answer this through, so the value is set directly on the session.
  application.session.values = { ...application.session.values, hidden: 1 };
  await application.act('change', 'box', ['yes']);
  await application.act('next', '', ['two']);
  assert(application.isFinished);
  assert.deepEqual(sent.at(-1), { answer: '<script>', hidden: 1, box: true });
});

test('what goes with the name of a verified person is asked again at once', async () => {
  // The callback runs on a verification and also when the number is taken back, so consent is
  // cleared both times.
  const number = field('aadhaar-ekyc', { required: true, onSuccess: ({ resetFields }) => resetFields(['consent']) });
  const { application } = open([number, field('checkbox', { id: 'consent', required: true })]);
  const missed = async (action: string, path: string, ...inputs: Inputs) => {
    await application.act(action, path, inputs);
    return application.problems.map(({ path }) => path);
  };
  // Consent was still empty before this first verification, so nothing was lost and nothing is
  // told.
  assert.deepEqual(await missed('verify', 'answer', '123412341234'), []);
  assert.deepEqual(await missed('change', 'consent', 'yes'), []);
  // Now consent had a value that the callback cleared, so it is told without a press on "next".
  // The number is empty and required too, but the field just acted on is left out.
  assert.deepEqual(await missed('verify', 'answer'), ['consent']);
});

test('what an answer opens again is missed only after the next try to go on', async () => {
  const reason = field('string', { id: 'reason', required: true, hidden: ({ answer }) => answer !== true });
  const { application } = open([field('checkbox'), reason]);
  const missed = async (action: string, ...inputs: Inputs) => {
    await application.act(action, 'answer', inputs);
    return application.problems.length;
  };
  const tick = () => missed('change', 'yes');
  const goOn = () => missed('next', 'one');
  // The array is filled from left to right, so this is one story: ticking opens the reason, going
  // on tells that it is missing, and unticking closes it. Closing also forgets that it was
  // checked, so the second tick tells nothing until the next try.
  assert.deepEqual([await tick(), await goOn(), await missed('change'), await tick(), await goOn()], [0, 1, 0, 0, 1]);
});

test('a date that was typed in vain holds up who goes on, until it is mended or emptied', async () => {
  const { application } = open([field('date')]);
  const stepAfter = async (day: string) => {
    await application.act('change', 'answer', [day]);
    await application.act('next', '', ['one']);
    return application.progress.step.config.id;
  };
  // Both days go into the same application. The year 90 keeps the person in step "one"; emptying
  // the field, which is not required, lets them through to "two".
  assert.deepEqual([await stepAfter('0090-04-05'), await stepAfter('')], ['one', 'two']);
});

test('a text that is no number is told at once, and stays to be mended before anybody goes on', async () => {
  for (const [type, typed, mended] of [
    ['number', '50%', '50'],
    ['year', '20l8', '2018'],
  ] as const) {
    const { application } = open([field(type), field('action', { id: 'find', label: { en: 'Find' } })]);
    // The typed text goes into the pattern as it is, so a new case must not contain characters
    // with a meaning in regular expressions. The flag s lets the dots run across line breaks.
    const told = new RegExp(`value="${typed}".*class="problem">.*a number without signs`, 's');
    await application.act('change', 'answer', [typed]);
    assert.match((await drawForm(application)).text, told);
    // A look-up takes away whatever was told before.
    await application.act('press', 'find', []);
    await application.act('next', '', ['one']);
    assert.match((await drawForm(application)).text, told);
    await application.act('change', 'answer', [mended]);
    await application.act('next', '', ['one']);
    assert.deepEqual([application.progress.step.config.id, application.session.values.answer], ['two', Number(mended)]);
  }
});

test('an application is not sent while something is left in an earlier step', async () => {
  const { application } = open([field('string', { required: true, maxLength: 6 })]);
  const press = async (...answer: Inputs) => {
    await application.act('change', 'answer', answer);
    // "go" changes the step without checking anything. Only "next" in the last step checks the
    // fields of all steps, which brings up the problem left behind in step "one".
    await application.act('go', '', ['two']);
    await application.act('next', '', ['two']);
    return application.problems.map(({ message }) => message);
  };
  assert.deepEqual(await press(''), ['This is required']);
  // Blanks do not count towards maxLength: "24800 12" has seven digits and is too long for 6,
  // while "248 001" has six and fits.
  assert.deepEqual(await press('24800 12'), ['At most 6 characters']);
  assert.deepEqual([await press('248 001'), application.isFinished], [[], true]);
});

test('what a look-up should have filled in is missed at its button', async () => {
  const button = field('action', { id: 'find', label: { en: 'Find' } });
  // The person cannot type into a disabled field, so its problem must be told at the button that
  // fills it.
  const found = field('string', { disabled: true, required: true });
  // A message from the schema is shown as it stands; where the schema has none of its own, the
  // text names the button by its label.
  for (const [schema, message] of [
    [z.string('Name is required'), 'Name is required'],
    [z.string(), 'Please press "Find"'],
  ] as const) {
    const { application } = open([button, found], z.object({ answer: schema }));
    await application.act('next', '', ['one']);
    const [problem] = application.problems;
    assert.deepEqual([problem?.path, problem?.message], ['find', message]);
  }
});

test('a missing answer is told before those that it would bring', async () => {
  const gender = z.string('Gender is required');
  // Gender is disabled and comes with the number. In the first two cases both are missing and only
  // the number is told, in the schema's words if it has any; in the third the number is optional,
  // so gender is what remains.
  const cases: [required: boolean, rules: z.ZodRawShape, message: string][] = [
    [true, { gender, answer: z.any().refine(Boolean, 'Number is required') }, 'Number is required'],
    [true, { gender }, 'This is required'],
    [false, { gender }, 'Gender is required'],
  ];
  for (const [required, rules, message] of cases) {
    const fields = [field('aadhaar-ekyc', { required }), field('string', { id: 'gender', disabled: true })];
    const { application } = open(fields, z.object(rules));
    await application.act('next', '', ['one']);
    assert.deepEqual(
      application.problems.map((problem) => problem.message),
      [message],
    );
  }
});

test('what is wrong with a list stands above its entries, where the link to it leads', async () => {
  const list = field('object', { multiple: true, fields: [field('string', { id: 'name' })] });
  const { application } = open([list], z.object({ answer: z.array(z.any()).min(2, 'Name two') }));
  await application.act('add', 'answer', []);
  await application.act('next', '', ['one']);
  // One entry is too few for the rule, whose problem belongs to the list and not to "answer.0".
  // The pattern fixes the order on the page: the list's id, its message, then the first entry.
  assert.match((await drawForm(application)).text, /id="answer".*class="problem">Name two<.*id="answer\.0"/s);
});

test('an answer to a question that no longer shows is missed once the application is to be sent', async () => {
  const proof = field('string', { id: 'proof', hidden: ({ box }) => box !== true });
  const { application } = open([field('string'), proof], z.object({ proof: z.string('Proof is required') }));
  const missedAfter = async (step: string) => {
    await application.act('next', '', [step]);
    return application.problems.map(({ path }) => path);
  };
  // The proof is hidden until the box in step "two" is ticked, so step "one" can be left without
  // it. On the try to send it is still missing, and with no field of its own on the page it is
  // told at "answer".
  assert.deepEqual([await missedAfter('one'), await missedAfter('two')], [[], ['answer']]);
  await application.act('change', 'box', ['yes']);
  // Ticking the box has opened the proof in the earlier step, so the same problem now stands at
  // its own field.
  assert.deepEqual(await missedAfter('two'), ['proof']);
});

test('the preview shows answers, and not what a button has noted', () => {
  const { application } = open([field('string'), field('action', { id: 'find', label: { en: 'Find' } })]);
  application.session.values = { answer: 'Asha', find: ['wifeName'] };
  const { text } = drawPreview('Any', application.session.steps);
  assert.match(text, /Asha/);
  assert.doesNotMatch(text, /wifeName|Find/);
});

test('what another answer has forgotten is an open question again, and nothing to read', async () => {
  const types: FieldType[] = ['string', 'number', 'date', 'select', 'file', 'aadhaar-ekyc'];
  const forgotten = types.map((id) => field(id, { id }));
  // The answers are set to null, not removed, so the pages must treat null as empty for each of
  // these types, or the word itself would be printed.
  const forgets = field('checkbox', { onChange: ({ setField }) => types.map((id) => setField(id, null)) });
  const { application } = open([forgets, ...forgotten, field('string', { id: 'short', maxLength: 10 })]);
  application.session.values = { short: null };
  await application.act('change', 'answer', ['yes']);
  const pages = [await drawForm(application), drawPreview('Any', application.session.steps)];
  for (const { text } of pages) assert.doesNotMatch(text, /null/);
});

test('entries that ask nothing can be neither added nor removed', async () => {
  const told = field('string', { disabled: true });
  const cases: [more: FieldConfig, buttons: string[]][] = [
    [field('action', { id: 'find', label: { en: 'Find' } }), []],
    [field('string', { id: 'own' }), ['add', 'remove', 'add']],
  ];
  for (const [more, buttons] of cases) {
    const { application } = open([field('object', { multiple: true, fields: [told, more] })]);
    const found = [];
    // The list is drawn once empty and once with one entry, and the buttons of both pages are put
    // in a row. For the entry with a field of its own that gives "add" from the first page, then
    // "remove" and "add" from the second.
    for (const answer of [[], [{}]]) {
      application.session.values = { answer };
      found.push(...(await drawForm(application)).text.matchAll(/data-do="(add|remove)"/g));
    }
    assert.deepEqual(
      found.map(([, button]) => button),
      buttons,
    );
  }
});

test('a number that is still being typed does not take away what was found by the old one', async () => {
  const forgets = field('string', { onChange: ({ resetFields }) => resetFields(['found']) });
  const { application } = open([forgets, field('string', { id: 'found' })]);
  application.session.values = { answer: '12', found: 'Mohan' };
  // While typing, a field that has an onChange is not entered at all, so "Mohan" stays. The
  // "change" that follows enters the same text, runs the callback and clears what was found.
  for (const [action, found] of [['type', 'Mohan'] as const, ['change', undefined] as const]) {
    await application.act(action, 'answer', ['1']);
    assert.equal(application.session.values.found, found);
  }
});
