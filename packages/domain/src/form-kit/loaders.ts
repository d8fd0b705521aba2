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
  keep?(record: Record<string, unknown>): boolean;
}

export async function fetchChoices(loader: Loader, query: Record<string, string | undefined>, api: ApiClient) {
  if (loader.whole && Object.values(query).includes(undefined)) throw new Error(loader.failure);
  const call = api.choices[loader.route] as (call: { query: object }) => Promise<{ status: number; body: unknown }>;
  const answer = await call({ query: { ...loader.fixed, ...query } }).catch((error: unknown) => {
    throw loader.ownErrors ? error : new Error(loader.failure, { cause: error });
  });
  if (answer.status !== 200) throw new Error(loader.failure);
  const records = answer.body as Record<string, unknown>[];
  return loader.keep ? records.filter(loader.keep) : records;
}

export const nationalities = (failure: string): Loader => ({ route: 'getNationalities', failure });
