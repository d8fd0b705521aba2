import type { z } from 'zod';

/**
 * A schema that is built when something first reads it. Several hundred record schemas stand behind
 * the contract, and building them all at start-up would cost a cheap phone most of a second.
 */
export function lazy<Schema extends z.ZodType>(build: () => Schema): Schema {
  let built: Schema | undefined;
  const schema = () => (built ??= build());
  return new Proxy({} as Schema, {
    get: (_, key) => Reflect.get(schema(), key),
    has: (_, key) => Reflect.has(schema(), key),
    getPrototypeOf: () => Reflect.getPrototypeOf(schema()),
  });
}
