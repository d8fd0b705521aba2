/*
 * Tests downloadCertificate on real files, in a temporary folder that takes the place of the
 * phone's storage. The native modules are replaced through standIn, and fetch by a mock that
 * answers with a tiny whole PDF unless a test sets another answer for one call. The tests share
 * the folder and the mocks, so each uses certificate numbers of its own.
 */
import assert from 'node:assert/strict';
import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, beforeEach, mock, test } from 'node:test';
import { standIn } from '../../stand-in.ts';
import type { Certificate } from './use-certificates.ts';

const phone = mkdtempSync(join(tmpdir(), 'phone-'));
after(() => rmSync(phone, { recursive: true }));
const [cache, documents] = [join(phone, 'cache'), join(phone, 'documents')];
for (const folder of [cache, documents]) mkdirSync(folder);

/** Like the phone's, it resolves ".." in a name. */
class File {
  path: string;
  constructor(...parts: string[]) {
    this.path = join(...parts);
  }
  writeSync(content: ArrayBuffer) {
    writeFileSync(this.path, new Uint8Array(content));
  }
  get size() {
    return statSync(this.path).size;
  }
  /**
   * Replaces a file that is already at the target, and follows the move, so that contentUri then
   * names the new place.
   */
  moveSync({ path }: File) {
    renameSync(this.path, path);
    this.path = path;
  }
  get contentUri() {
    return `content:/${this.path}`;
  }
}
const getItemAsync = mock.fn(async (): Promise<string | null> => 'token-1');
const startActivityAsync = mock.fn(async (_action: string, _intent: object) => ({}));
standIn('expo-secure-store', { getItemAsync, setItemAsync: mock.fn(), deleteItemAsync: mock.fn() });
standIn('expo-file-system', { File, Paths: { cache, document: documents } });
standIn('expo-intent-launcher', { startActivityAsync });
standIn('react-native', { AppState: { addEventListener: mock.fn() } });
/**
 * A static import would be loaded before the calls of standIn above and get the real modules.
 */
const { downloadCertificate } = await import('./download-certificate.ts');

/**
 * Makes a new Response for each call, since a body can be read only once.
 */
const fetch = mock.method(globalThis, 'fetch', async () => new Response('%PDF-1 %%EOF'));
/**
 * The cast is enough because downloadCertificate reads only these two fields.
 */
const certificate = (applicationId: string) => ({ id: 'form-1', applicationId }) as Certificate;
beforeEach(() => fetch.mock.resetCalls());

test('a certificate is kept under its number, and shown by an app that may read it', async () => {
  await downloadCertificate(certificate('MR-2026-1'));
  // The second download has the same number but other content, so the check of the file shows that
  // the newer one replaced the older.
  fetch.mock.mockImplementationOnce(async () => new Response('%PDF-2 %%EOF'));
  await downloadCertificate(certificate('MR-2026-1'));

  const [address, { headers }] = fetch.mock.calls[0]!.arguments as unknown as [string, RequestInit];
  assert.equal(address, 'https://hvn.example/server/certificate/download/form-1');
  assert.deepEqual(headers, { 'x-csrf-token': 'token-1' });
  const path = join(documents, 'MR-2026-1.pdf');
  assert.equal(readFileSync(path, 'utf8'), '%PDF-2 %%EOF');
  // Index 1 is the second download above. The calls of startActivityAsync are never cleared, so
  // this test has to stay ahead of the others that download.
  assert.deepEqual(startActivityAsync.mock.calls[1]?.arguments, [
    'android.intent.action.VIEW',
    { data: `content:/${path}`, type: 'application/pdf', flags: 1 },
  ]);
});

test("a number can't lead out of the documents", async () => {
  // Each of the three numbers must add one entry to the folder itself. Joined as it stands,
  // "../../MR/1" would lead two folders up, and the count would fall short.
  const before = readdirSync(documents).length;
  for (const number of ['../../MR/1', '..', '..\\MR']) await downloadCertificate(certificate(number));
  assert.equal(readdirSync(documents).length, before + 3);
});

test('a phone without an app for PDFs keeps the file and says nothing', async () => {
  startActivityAsync.mock.mockImplementationOnce(async () => {
    throw new Error('No Activity found to handle Intent');
  });
  await downloadCertificate(certificate('WR-1'));
  assert.ok(readdirSync(documents).includes('WR-1.pdf'));
});

test('a download that fails leaves the earlier file as it was', async (t) => {
  await downloadCertificate(certificate('WR-2'));
  // Checks the rejection and then that the file still holds the first content. The subtests share
  // that file, and most answer with "%PDF-2" or something else that would show if it were
  // overwritten.
  const fails = async (expected: object) => {
    await assert.rejects(downloadCertificate(certificate('WR-2')), expected);
    assert.equal(readFileSync(join(documents, 'WR-2.pdf'), 'utf8'), '%PDF-1 %%EOF');
  };

  await t.test('refused by the server, whose words reach the person', async () => {
    fetch.mock.mockImplementationOnce(async () => Response.json({ error: 'No such certificate' }, { status: 404 }));
    // Only the listed property is compared, and the thrown value needn't be an Error.
    await fails({ body: { error: 'No such certificate' } });
  });
  await t.test('a page in its place', async () => {
    fetch.mock.mockImplementationOnce(async () => new Response('<h1>Closed for maintenance</h1>'));
    await fails(Error);
  });
  await t.test('broken off, with the mark of an end further up', async () => {
    // The 12 characters are followed by 1024 spaces, so the last kilobyte is all spaces and the
    // end mark lies just before it.
    fetch.mock.mockImplementationOnce(async () => new Response(`%PDF-2 %%EOF${' '.repeat(1024)}`));
    await fails(Error);
  });
  await t.test('not begun after 30 seconds', async (t) => {
    // Has to come before the download, which then sets its timer on the mocked clock.
    // AbortSignal.timeout doesn't use setTimeout and isn't moved by it.
    t.mock.timers.enable({ apis: ['setTimeout'] });
    fetch.mock.mockImplementationOnce(async (_?: unknown, init?: RequestInit) => {
      // The clock jumps within fetch because the timer is set just before the request and cleared
      // once the answer begins. If the signal weren't aborted by then, the whole PDF below would
      // be accepted and the test would fail.
      t.mock.timers.tick(30_000);
      init!.signal!.throwIfAborted();
      return new Response('%PDF-2 %%EOF');
    });
    await fails({ name: 'AbortError' });
  });
  await t.test('without a token nothing is asked', async () => {
    getItemAsync.mock.mockImplementationOnce(async () => null);
    // The count below is to cover this download alone.
    fetch.mock.resetCalls();
    await fails(Error);
    assert.equal(fetch.mock.callCount(), 0);
  });
  await t.test('on a full phone', async (t) => {
    // Leaves an empty file behind and throws, so the earlier certificate survives only if it isn't
    // the file being written to.
    t.mock.method(File.prototype, 'writeSync', function (this: File) {
      writeFileSync(this.path, '');
      throw new Error('No space left on device');
    });
    await fails({ message: 'No space left on device' });
  });
  await t.test('on a phone that writes half of it without a word', async (t) => {
    // Nothing is thrown here, so the file itself has to give it away: 4 bytes where the answer had
    // 12.
    t.mock.method(File.prototype, 'writeSync', function (this: File) {
      writeFileSync(this.path, '%PDF');
    });
    await fails({ message: 'There is no room for the certificate' });
  });
});
