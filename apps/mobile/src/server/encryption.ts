import './secure-random';
import { JSEncrypt } from 'jsencrypt';
import { env } from './env.ts';

/** What fits into one block of the server's 1024-bit key beside its padding. */
const MOST_BYTES = 117;

/** Characters beyond 16 bits as JSON escapes: the encryption library would garble them. */
const toJson = (record: object) =>
  JSON.stringify(record).replace(/[\ud800-\udfff]/g, (half) => `\\u${half.charCodeAt(0).toString(16)}`);

export function rsaEncryptPayload(record: object): string {
  const json = toJson(record);
  const encryptor = new JSEncrypt();
  encryptor.setPublicKey(env.CRYPTO_PUBLIC_KEY);
  const encrypted = new TextEncoder().encode(json).length <= MOST_BYTES && encryptor.encrypt(json);
  if (!encrypted) throw new Error('Failed to encrypt payload');
  return encrypted;
}
