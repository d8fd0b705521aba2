import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { standIn } from '../../stand-in.ts';
import { isRefusal, succeeded } from './succeeded.ts';

const getItemAsync = mock.fn(async (): Promise<string | null> => null);
standIn('expo-secure-store', { getItemAsync, setItemAsync: mock.fn(), deleteItemAsync: mock.fn() });
const { client } = await import('./client.ts');

test('a request carries the token that is stored at that moment', async (t) => {
  const fetch = t.mock.method(globalThis, 'fetch', async () => Response.json({}));
  // A stored token, none, and one that can't be decrypted. readItem turns the last failure into
  // null, so the request still goes out, without the header.
  const stored = [
    async () => 'token-1',
    async () => null,
    async () => {
      throw new Error('Could not decrypt');
    },
  ];
  for (const read of stored) {
    getItemAsync.mock.mockImplementation(read);
    await client.user.getCurrentUser();
  }
  const sent = fetch.mock.calls.map(({ arguments: [, init] }) => new Headers(init?.headers).get('x-csrf-token'));
  assert.deepEqual(sent, ['token-1', null, null]);
});

test('a slow answer may take minutes, but nobody waits for one that stops coming', async (t) => {
  t.mock.timers.enable({ apis: ['setTimeout'] });
  // Makes a fetch whose body takes 20 seconds of mocked time for each read. Three pieces and the
  // close take 80 seconds, yet no gap reaches the limit of 30, as each piece starts the timer
  // again. An unfinished body lets 40 seconds pass after its last piece, and the timer fires.
  const inPieces = (pieces: string[], isWhole: boolean) => async (_: unknown, init?: RequestInit) => {
    const source: UnderlyingDefaultSource<Uint8Array> = {
      // A real fetch breaks off its body when the signal aborts; this source has to do so itself.
      start: (controller) => init!.signal!.addEventListener('abort', () => controller.error(new Error('Given up'))),
      pull(controller) {
        t.mock.timers.tick(20_000);
        const piece = pieces.shift();
        if (piece) controller.enqueue(new TextEncoder().encode(piece));
        else if (isWhole) controller.close();
        else t.mock.timers.tick(20_000);
      },
    };
    // With a mark of 0 nothing is pulled before the reader asks, so the clock moves only during a
    // read.
    return new Response(new ReadableStream(source, { highWaterMark: 0 }));
  };
  const fetch = t.mock.method(globalThis, 'fetch', inPieces(['{"id"', ':"7"', '}'], true));
  assert.deepEqual((await client.user.getCurrentUser()).body, { id: '7' });
  fetch.mock.mockImplementation(inPieces(['{"id"', ':"7"'], false));
  await assert.rejects(client.user.getCurrentUser(), { message: 'Given up' });
});

test('answers from 200 to 299 succeed, all others are the error that is reported', async () => {
  for (const status of [200, 201, 204]) await succeeded(Promise.resolve({ status, body: 1 }));
  for (const status of [304, 400, 500]) {
    const answer = { status, body: { error: 'No such form' } };
    await assert.rejects(succeeded(Promise.resolve(answer)), answer);
  }
  // A body that is a plain string counts as a gateway's page, even with status 200.
  await assert.rejects(succeeded(Promise.resolve({ status: 200, body: '<h1>Closed for maintenance</h1>' })));
});

test('a refusal is an answer that says no, not a failure on the way', () => {
  for (const status of [400, 401, 403, 404]) assert.ok(isRefusal({ status }), String(status));
  // 401 is decided before the body is looked at, so a text body doesn't matter here as it does for
  // 403.
  assert.ok(isRefusal({ status: 401, body: 'Unauthorized' }));
  const page = { status: 403, body: '<h1>Forbidden</h1>' };
  for (const failure of [{ status: 429 }, { status: 502 }, page, new TypeError('fetch failed')])
    assert.ok(!isRefusal(failure));
});
