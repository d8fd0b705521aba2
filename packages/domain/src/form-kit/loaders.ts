import type { ApiClient } from '../contract/index.ts';

type ChoicesRoute = keyof ApiClient['choices'];

/** How the choices of a field are fetched: a list of the server's master data, by the answers of other fields. */
export interface Loader {
  route: ChoicesRoute;
  /** Query keys and the fields that give their values; the list is fetched again when one of them changes. */
  by?: Record<string, string>;
  /** Query keys with a fixed value. */
  fixed?: Record<string, string>;
  /** Fields whose change fetches the list again although the query does not name them. */
  alsoAfter?: string[];
  /** Fields that must be answered before the list is fetched. */
  needs?: string[];
  /** One of these must be. */
  needsOne?: string[];
  /** Shown when the server does not answer with the list. */
  failure: string;
  /** A request that gets no answer at all fails with its own error instead of `failure`. */
  ownErrors?: boolean;
  /** Fails at once while a field of the query has no answer. */
  whole?: boolean;
  /** Leaves records out; it can ask for the answers that the list depends on. */
  keep?(record: Record<string, unknown>, answerOf: AnswerOf): boolean;
}

type AnswerOf = (id: string) => string | undefined;

export async function fetchChoices(loader: Loader, answerOf: AnswerOf, api: ApiClient) {
  const { by = {}, keep } = loader;
  const query = Object.fromEntries(Object.entries(by).map(([key, id]) => [key, answerOf(id)]));
  if (loader.whole && Object.values(query).includes(undefined)) throw new Error(loader.failure);
  const call = api.choices[loader.route] as (call: { query: object }) => Promise<{ status: number; body: unknown }>;
  const answer = await call({ query: { ...loader.fixed, ...query } }).catch((error: unknown) => {
    throw loader.ownErrors ? error : new Error(loader.failure, { cause: error });
  });
  // The sign-in page of a Wi-Fi answers 200, too.
  if (answer.status !== 200 || !Array.isArray(answer.body)) throw new Error(loader.failure);
  const records = answer.body as Record<string, unknown>[];
  return keep ? records.filter((record) => keep(record, answerOf)) : records;
}

export const nationalities = (failure: string): Loader => ({ route: 'getNationalities', failure });
