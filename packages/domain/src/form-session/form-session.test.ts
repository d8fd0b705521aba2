/*
 * These tests drive a FormSession as a page would, by typing, choosing, pressing, uploading and
 * changing lists, and read the outcome from its steps, problems and answers. Each test calls
 * open() for its own session of one applicant with three children. The server behind it leaves
 * every question pending until the test answers it, so a test can change the form between a
 * question and its answer. Much of what is tested is that order: late results must follow their
 * entry, not the path it had when they were asked for.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../contract/index.ts';
import { has } from '../form-kit/conditions.ts';
import { entries, type Field, file, serverSelect, text } from '../form-kit/fields.ts';
import { lookup, type Registry } from '../form-kit/lookup.ts';
import { serviceOf } from '../testing/service-of.ts';
import { FormSession } from './form-session.ts';
import { fieldsOf } from './shown-form.ts';
import { textOf } from './text-of.ts';

/** A server that answers when it is told to. */
function slowServer() {
  const asked: PromiseWithResolvers<{ status: number; body: unknown }>[] = [];
  // Both routes share this one queue, so questions are answered in the order they were put,
  // whatever they ask for.
  const ask = () => {
    asked.push(Promise.withResolvers());
    return asked.at(-1)!.promise;
  };
  return {
    asked,
    api: { choices: { getStates: ask }, crs: { getBirthDetails: ask } } as unknown as ApiClient,
    /** Answers the oldest question. */
    async answer(body: unknown, status = 200) {
      asked.shift()!.resolve({ status, body });
      // Promise callbacks run before setImmediate fires, so the session has dealt with the answer
      // once this resolves.
      await new Promise((resolve) => setImmediate(resolve));
    },
  };
}

const registry: Registry = {
  empty: 'Number is required',
  failure: 'Failed to fetch',
  find: (api) => api.crs.getBirthDetails({} as never) as never,
};
/**
 * Used both at the top level and inside each child, so every field exists as "name" and as
 * "children.0.name".
 */
const person: Field[] = [
  text('name', 'Name'),
  file('paper', 'Paper', { when: has('name') }),
  { id: 'aadhaar', name: 'Aadhaar', type: 'aadhaar-ekyc' },
  ...lookup({
    numbers: [text('number', 'Number')],
    buttons: [{ id: 'find', registry }],
    results: { mother: text('mother', 'Mother') },
  }),
  serverSelect('state', 'State', { route: 'getStates', failure: 'No states' }),
];
/**
 * The handler overwrites the answer just typed, so the typed text and the kept answer differ.
 */
const inCapitals = text('pan', 'PAN', { onChange: ({ here, set }) => set('pan', String(here.pan).toUpperCase()) });

function open() {
  const server = slowServer();
  const children = ['Asha', 'Ravi', 'Kiran'].map((name) => ({ name }));
  const session = new FormSession(
    serviceOf([...person, inCapitals, entries('children', 'Children', person)]),
    server.api,
    { name: 'Lata', children },
  );
  // Looked up afresh on each call, because a field found before a change keeps its old state. A
  // field that doesn't show gives undefined.
  const field = (path: string) => fieldsOf(session.steps).find((each) => each.path === path)!;
  return { server, session, field, texts: (...paths: string[]) => paths.map((path) => textOf(field(path))) };
}

test('what somebody is typing stands as they type it, in their own entry, while the answer says the same', () => {
  const { session, texts } = open();
  session.change('name', 'Asha  R ');
  session.change('children.0.name', 'Asha ');
  session.change('children.1.name', 'Ravi ');
  session.change('pan', 'abcde1234f');
  assert.deepEqual(texts('name', 'children.0.name', 'children.1.name', 'pan'), [
    'Asha  R ',
    'Asha ',
    'Ravi ',
    'ABCDE1234F',
  ]);
  // Only the space at the end is dropped from the kept answer; the two inside stay.
  assert.equal(session.values.name, 'Asha  R');
  session.removeEntry('children', 0);
  // Ravi's trailing space moves with him from index 1 to 0, since typed text is kept by the
  // entry's identity and not by its path.
  assert.deepEqual(texts('children.0.name', 'children.1.name'), ['Ravi ', 'Kiran']);
});

test('after each change a page is told of other steps, and what it has drawn never changes', () => {
  const { session, field } = open();
  const drawn: unknown[] = [];
  const stop = session.subscribe(() => drawn.push(session.steps));
  const [before, list] = [session.steps, field('children')];
  // Between changes the same object is given back.
  assert.equal(session.steps, before);
  session.change('name', 'A');
  session.change('name', 'A ');
  session.removeEntry('children', 0);
  // The first steps and one set for each of three changes make 4. "A " counts too, though the
  // answer is still "A".
  assert.equal(new Set([before, ...drawn]).size, 4);
  assert.deepEqual([list.entries.length, field('children').keys], [3, list.keys.slice(1)]);
  stop();
  session.change('name', 'B');
  assert.equal(drawn.length, 3);
});

test('choices come once the server has given them, the same for all entries; a failing list is left alone for a while', async (t) => {
  // Only setTimeout is mocked: the server's answer() needs a real setImmediate to end.
  t.mock.timers.enable({ apis: ['setTimeout'] });
  const { server, session, field } = open();
  const choices = () => ['children.0.state', 'children.1.state'].map((path) => session.choices(field(path))?.length);
  assert.deepEqual([choices(), choices(), server.asked.length], [[undefined, undefined], [undefined, undefined], 1]);
  await server.answer([], 500);
  // choices() runs before the length is read, so 0 shows that asking again after the failure sent
  // nothing.
  assert.deepEqual(
    [choices(), server.asked.length, field('children.1.state').error],
    [[undefined, undefined], 0, 'No states'],
  );
  t.mock.timers.tick(10_000);
  assert.deepEqual([choices(), field('children.1.state').error], [[undefined, undefined], undefined]);
  await server.answer([{ nameEnglish: 'Veldoria', uid: 'ST34' }]);
  assert.deepEqual([choices(), server.asked.length], [[1, 1], 0]);
});

test('what ends late lands where it belongs by then, or nowhere, and nothing is sent before', async () => {
  const { server, session, field } = open();
  const ended = Array.from({ length: 5 }, () => Promise.withResolvers<object>());
  for (const [index, path] of ['children.0.paper', 'children.2.paper', 'children.2.paper', 'paper'].entries())
    session.change(path, ended[index]!.promise);
  session.verifyAadhaar('children.1.aadhaar', '9999', ended[4]!.promise as Promise<never>);
  session.change('children.2.number', '7');
  // Not awaited here, for it ends only after the server has answered below.
  const pressed = session.press('children.2.find');
  session.removeEntry('children', 0);
  session.change('name', '');
  const waitsFor = () =>
    session.problems(session.steps).flatMap(({ path, message }) => (/^Please wait/.test(message) ? path : []));
  // Removing the first child moved the others down by one. Its own upload is gone, and the
  // top-level paper is hidden without a name.
  assert.deepEqual(waitsFor(), ['children.0.aadhaar', 'children.1.paper']);
  for (const [index, { resolve }] of ended.entries()) resolve({ id: String(index), advRef: 'A' });
  await server.answer({ mother: 'Leela' });
  // The answers changed after the button was pressed, so the first result is dropped and the
  // look-up asks once more.
  await server.answer({ mother: 'Leela' });
  await pressed;
  // Kiran keeps paper "2", because the second upload for the same field replaced "1".
  assert.deepEqual(session.answers.children, [
    { name: 'Ravi', aadhaar: { maskedAadhaar: 'XXXXXXXX9999', advRef: 'A' } },
    { name: 'Kiran', number: '7', mother: 'Leela', paper: { id: '2', advRef: 'A' } },
  ]);
  assert.deepEqual([field('paper'), waitsFor()], [undefined, []]);
});

test('what ends late does not land in a new entry where another answer has emptied the list', async () => {
  const { session } = open();
  const paper = Promise.withResolvers<object>();
  session.change('children.0.paper', paper.promise);
  // This bypasses removeEntry, so the session isn't told that the entry went. The new entry then
  // stands at children.0 again, where the path alone can't tell it from the old one.
  session.values = { ...session.values, children: [] };
  session.addEntry('children');
  session.change('children.0.name', 'Mohan');
  paper.resolve({ id: '1' });
  await new Promise((resolve) => setImmediate(resolve));
  assert.deepEqual(session.answers.children, [{ name: 'Mohan' }]);
});

test('a failed look-up or upload is told beside it, and leaves what is told elsewhere', async () => {
  const { server, session, field } = open();
  for (const path of ['number', 'children.0.number']) {
    session.change(path, '1');
    const pressed = session.press(path.replace('number', 'find'));
    await server.answer({}, 404);
    await pressed;
  }
  session.change('children.1.paper', Promise.reject(new Error('Too large')));
  await new Promise((resolve) => setImmediate(resolve));
  // Read only at the end, so an error wiped by a later failure would be noticed.
  const errors = ['number', 'children.0.number', 'children.1.paper'].map((path) => field(path).error);
  assert.deepEqual(errors, ['Failed to fetch', 'Failed to fetch', 'Too large']);
});
