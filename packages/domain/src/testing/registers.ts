import { z } from 'zod';
import { type ApiClient, contract, type Route } from '../contract/index.ts';
import type { FormValues } from '../form-model/types.ts';
import { placesApi } from './fill-in.ts';
import { pick, type Random, randomNamed } from './random.ts';

/** Texts as registers hold them, not as forms would like them; some have no father, spouse or director to tell of. */
const TOLD = ["Brian O'Neil", 'S/O D. K. Rawat', ' 5, Mall Road', '12', ''];

/** A record as the schema describes it; some registers don't know everything. */
function recordOf(schema: z.ZodType, random: Random, key = ''): unknown {
  if (schema instanceof z.ZodNullable)
    return random() < 0.3 ? null : recordOf(schema.unwrap() as z.ZodType, random, key);
  if (schema instanceof z.ZodOptional) return recordOf(schema.unwrap() as z.ZodType, random, key);
  if (schema instanceof z.ZodArray) return random() < 0.3 ? [] : [recordOf(schema.element as z.ZodType, random, key)];
  if (schema instanceof z.ZodNumber) return 7;
  if (schema instanceof z.ZodEmail) return 'office@deodar.example';
  if (!(schema instanceof z.ZodObject)) return /date/i.test(key) ? '05-01-1990' : pick(random, TOLD);
  const known = Object.entries(schema.shape as Record<string, z.ZodType>).filter(() => random() < 0.9);
  return Object.fromEntries(known.map(([id, inner]) => [id, recordOf(inner, random, id)]));
}

type Registered = (slug: string, random: Random) => Promise<FormValues>;

/**
 * A server with places and registers. It refuses what the contract refuses, such as a number that is too short, and
 * finds the same record by the same number.
 */
export function registersApi(registered: Registered): ApiClient {
  const call =
    (router: string, name: string) =>
    async ({ params = {}, query = {} }: Record<string, Record<string, string>> = {}) => {
      const route = (contract as unknown as Record<string, Record<string, Route>>)[router]![name]!;
      const isAsked = [route.pathParams?.safeParse(params), route.query?.safeParse(query)].every(
        (check) => check?.success !== false,
      );
      if (!isAsked) return { status: 400, body: { error: 'Invalid request' } };
      const found = randomNamed(JSON.stringify([name, params, query]));
      if (name === 'getFormDataByRegistrationNumber')
        return { status: 200, body: await registered(params.slug!, found) };
      return { status: 200, body: recordOf(route.responses[200]!, found) };
    };
  return new Proxy(placesApi, {
    get: (places, router: string) =>
      router === 'choices' ? places.choices : new Proxy({}, { get: (_, name: string) => call(router, name) }),
  });
}
