/*
 * Encrypts with rsaEncryptPayload and reads the result back with Node's own crypto, under a key
 * pair made for the run. The public key and the source of randomness are taken up while
 * encryption.ts loads, so all the setup comes before its import.
 */
import assert from 'node:assert/strict';
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { mock, test } from 'node:test';
import { standIn } from '../../stand-in.ts';

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const decrypt = (text: string) =>
  privateDecrypt({ key: privateKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text, 'base64')).toString();

// A phone has no source of randomness but the platform's.
const getRandomValues = mock.fn(crypto.getRandomValues.bind(crypto));
standIn('expo-crypto', { getRandomValues });
const weakSource = mock.method(Math, 'random');
// secure-random.ts sets a global crypto only where there is none, so Node's has to go for the mock
// to be used.
Reflect.deleteProperty(globalThis, 'crypto');
Object.assign(globalThis, { window: globalThis, self: globalThis });
process.env.EXPO_PUBLIC_CRYPTO_PUBLIC_KEY = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
const { rsaEncryptPayload } = await import('./encryption.ts');

test("the server reads what was encrypted, keys in order, whatever people's passwords are made of", () => {
  // The tree lies beyond 16 bits: it travels as two JSON escapes, which JSON.parse joins again.
  for (const message of ['Deodar-42', 'ग़ुलाब-é-"\\', '🌲 deodar']) {
    const json = decrypt(rsaEncryptPayload({ nonce: 'n1', message }));
    assert.deepEqual(Object.entries(JSON.parse(json)), Object.entries({ nonce: 'n1', message }));
  }
});

test('padding comes from the secure source alone', () => {
  assert.notEqual(rsaEncryptPayload({ a: 1 }), rsaEncryptPayload({ a: 1 }));
  assert.equal(weakSource.mock.callCount(), 0);
  assert.ok(getRandomValues.mock.callCount() > 0);
});

test('a text that does not fit into one block is refused, counted in bytes', () => {
  // The frame takes 14 bytes, which leaves 103. The "é" is repeated 52 times, as repeat drops the
  // half of 52.5: few characters, but 104 bytes, one too many.
  const longest = 117 - '{"message":""}'.length;
  assert.equal(JSON.parse(decrypt(rsaEncryptPayload({ message: 'a'.repeat(longest) }))).message.length, longest);
  for (const message of ['a'.repeat(longest + 1), 'é'.repeat(longest / 2 + 1)]) {
    assert.throws(() => rsaEncryptPayload({ message }), { message: 'Failed to encrypt payload' });
  }
});
