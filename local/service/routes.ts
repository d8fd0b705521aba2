/*
 * Finds the contract's route for a method and path, and gives its router, name and decoded
 * parameters.
 */
import { contract, type Route } from '@hvn/domain/contract';
import { routes } from '@hvn/domain/server';

const isParameter = (segment: string) => segment.startsWith(':');

/**
 * Keyed by the route object itself, so a route is found again only if both imports share the same
 * objects.
 */
const names = new Map(
  Object.entries(contract).flatMap(([router, entries]) =>
    Object.entries<Route>(entries).map(([name, route]) => [route, { router, name }] as const),
  ),
);

export function findRoute(method: string, path: string) {
  const sent = path.split('/');
  const fits = (segments: string[]) =>
    segments.length === sent.length &&
    segments.every((segment, index) => (isParameter(segment) ? sent[index] !== '' : segment === sent[index]));
  const route = routes.find((each) => each.method === method && fits(each.path.split('/')));
  if (!route) return undefined;
  // Decoding comes after splitting, so "a%2Fb" stays one parameter, "a/b". A malformed escape
  // throws a URIError, which startService answers with 400.
  const params = route.path
    .split('/')
    .flatMap((segment, index) =>
      isParameter(segment) ? [[segment.slice(1), decodeURIComponent(sent[index]!)] as const] : [],
    );
  return { ...names.get(route)!, route, params: Object.fromEntries(params) };
}
