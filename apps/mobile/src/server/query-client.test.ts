import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { QueryObserver } from '@tanstack/react-query';
import { standIn } from '../../stand-in.ts';

let turn = (_state: string) => {};
const addEventListener = (_: string, listener: typeof turn) => {
  turn = listener;
  return { remove() {} };
};
standIn('expo-secure-store', { getItemAsync: async () => null, setItemAsync: mock.fn(), deleteItemAsync: mock.fn() });
standIn('react-native', { AppState: { addEventListener } });
const { queryClient } = await import('./query-client.ts');
const { client } = await import('./client.ts');

test('back in the app, a list that hangs is asked for anew, but not one that keeps coming', async (t) => {
  // Resolves with the stream's controller once the reader asks for a piece.
  let listening = Promise.withResolvers<ReadableStreamDefaultController>();
  const fetch = t.mock.method(globalThis, 'fetch', async (_: unknown, init?: RequestInit) => {
    const source: UnderlyingDefaultSource = {
      start: (line) => init!.signal!.addEventListener('abort', () => line.error()),
      pull: (line) => listening.resolve(line),
    };
    return new Response(new ReadableStream(source, { highWaterMark: 0 }));
  });
  const queryFn = ({ signal }: { signal: AbortSignal }) => client.form.getForms({ signal });
  // Only a mounted client hears from the focus manager.
  queryClient.mount();
  t.after(() => queryClient.unmount());
  t.after(new QueryObserver(queryClient, { queryKey: ['list'], queryFn }).subscribe(() => {}));

  const line = await listening.promise;
  turn('background');
  // Renewed before the piece is sent, because the next read would otherwise resolve a promise that
  // is already settled.
  listening = Promise.withResolvers();
  line.enqueue(new TextEncoder().encode('['));
  await listening.promise;
  turn('active');
  // Lets waiting promise callbacks run before the calls are counted.
  await new Promise(setImmediate);
  assert.equal(fetch.mock.callCount(), 1);
  turn('background');
  turn('active');
  await new Promise(setImmediate);
  assert.equal(fetch.mock.callCount(), 2);
});
