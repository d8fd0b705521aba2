/*
 * Makes random ids, compares texts and keeps values for a short time under such ids. Captchas and
 * sign-in nonces rest on OneTime: read only looks, take also removes.
 */
import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';

export const newId = () => randomBytes(8).toString('hex');

/**
 * timingSafeEqual throws on unequal lengths; digests always have 32 bytes.
 */
const digest = (text: string) => createHash('sha256').update(text).digest();

/** Compares in a time that tells nothing about the texts. */
export const isSame = (one: string, other: string) => timingSafeEqual(digest(one), digest(other));

const LIFETIME = 10 * 60 * 1000;

/** Keeps values that may be taken once, within ten minutes. */
export class OneTime<Value> {
  readonly #kept = new Map<string, { value: Value; validUntil: number }>();

  keep(value: Value) {
    // Nothing else clears out values that were never taken, so each new one sweeps away the
    // expired.
    for (const [key, { validUntil }] of this.#kept) if (validUntil < Date.now()) this.#kept.delete(key);
    const key = newId();
    const validUntil = Date.now() + LIFETIME;
    this.#kept.set(key, { value, validUntil });
    return { key, validUntil };
  }

  read(key: string): Value | undefined {
    const found = this.#kept.get(key);
    return found && found.validUntil >= Date.now() ? found.value : undefined;
  }

  take(key: string): Value | undefined {
    // Read before deleting: an expired value is removed as well, but comes back as undefined.
    const value = this.read(key);
    this.#kept.delete(key);
    return value;
  }
}
