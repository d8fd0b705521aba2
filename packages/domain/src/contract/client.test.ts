/*
 * Runs the client on a contract of four routes with `fetch` replaced, so that nothing leaves the
 * process. Each test makes calls, then compares what was recorded as sent or what came back. The
 * record also shows when a call was stopped before sending.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { get, noSchema, ok, post, router } from './builder.ts';
import { createClient } from './client.ts';

const contract = {
  form: router('/form', {
    find: get('/:slug/:registrationNumber', () => ({ responses: ok(z.string()) })),
    list: get('/', () => ({ query: z.object({ status: z.string().optional() }), responses: ok(z.string()) })),
    submit: post('/submit', () => ({ responses: ok(z.string()) })),
    upload: post('/upload', () => ({ body: noSchema, responses: ok(z.string()) })),
  }),
};

/**
 * Each use makes a new client with its own `sent` list, so no test sees another's requests.
 */
function clientAnswering(status: number, body: string) {
  const sent: { url: string; init: RequestInit }[] = [];
  // The base ends in a slash, which the client strips; the expected addresses have a single slash
  // before "form".
  const client = createClient(contract, {
    baseUrl: 'http://host/server/',
    request: async (url, init) => {
      sent.push({ url, init });
      // A response body can be read only once, so each request gets a new one.
      return new Response(body, { status });
    },
  });
  return { client, sent };
}

test('path parameters stay inside their segment', async () => {
  const { client, sent } = clientAnswering(200, '"found"');
  await client.form.find({ params: { slug: 'will', registrationNumber: '../a b/ü?x=1' } });
  assert.equal(sent[0]?.url, 'http://host/server/form/will/..%2Fa%20b%2F%C3%BC%3Fx%3D1');

  // Encoding leaves dots as they are, and a URL parser would resolve a segment of "." or ".."
  // away. An empty value would leave its segment blank.
  for (const registrationNumber of ['', '.', '..']) {
    await assert.rejects(client.form.find({ params: { slug: 'will', registrationNumber } }));
  }
  // Still the one request from above: the refused calls threw before reaching `request`.
  assert.equal(sent.length, 1);
});

test('a call sends only the query values that it has, and an empty record as its body', async () => {
  const { client, sent } = clientAnswering(200, '""');
  await client.form.list({ query: { status: undefined } });
  await client.form.list({ query: { status: 'A&B' } });
  await client.form.submit();
  assert.deepEqual(
    sent.map(({ url, init }) => [url, init.body]),
    [
      ['http://host/server/form/', undefined],
      ['http://host/server/form/?status=A%26B', undefined],
      ['http://host/server/form/submit', '{}'],
    ],
  );
});

test('a form is sent as it is', async () => {
  const { client, sent } = clientAnswering(200, '""');
  const body = new FormData();
  await client.form.upload({ body });
  // No content-type is expected here, because `fetch` writes that header itself, with the boundary
  // between the form's parts.
  assert.deepEqual(sent[0]?.init, { method: 'POST', headers: {}, body });
  // @ts-expect-error A file in a record would arrive as {}.
  await client.form.upload({ body: { file: new File([], 'paper.pdf') } });
});

test('every answer reaches the caller', async () => {
  // A 502 resolves like a 200, and text that isn't JSON comes back unparsed.
  const cases: [number, string, unknown][] = [
    [200, '{"a":1}', { a: 1 }],
    [200, '', undefined],
    [502, '<h1>Bad gateway</h1>', '<h1>Bad gateway</h1>'],
  ];
  for (const [status, text, body] of cases) {
    const answer = await clientAnswering(status, text).client.form.submit();
    assert.deepEqual([answer.status, answer.body], [status, body]);
  }
});
