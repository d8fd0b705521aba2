import { constants, createPrivateKey, createPublicKey, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

const folder = new URL('../../.local/', import.meta.url);
const file = new URL('service-key.pem', folder);

/** Made at the first start. Another process may be making one too, so a half-written file must never show. */
function makeKey() {
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const draft = new URL(`service-key-${process.pid}.pem`, folder);
  mkdirSync(folder, { recursive: true });
  writeFileSync(draft, privateKey.export({ type: 'pkcs8', format: 'pem' }), { mode: 0o600 });
  renameSync(draft, file);
}

if (!existsSync(file)) makeKey();
const privateKey = createPrivateKey(readFileSync(file));

/** As the phone app takes it. */
export const publicKey = createPublicKey(privateKey).export({ type: 'spki', format: 'der' }).toString('base64');

/** A text made with another key decrypts to random bytes: what can't be read counts as nothing. */
export function decrypt(text: string): unknown {
  try {
    const bytes = privateDecrypt(
      { key: privateKey, padding: constants.RSA_PKCS1_PADDING },
      Buffer.from(text, 'base64'),
    );
    return JSON.parse(bytes.toString());
  } catch {
    return undefined;
  }
}
