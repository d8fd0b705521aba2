import { contract, type Route } from '@hvn/domain/contract';

const isParameter = (segment: string) => segment.startsWith(':');

/** Literal paths come first: of two routes that fit a request, the one with fewer parameters answers. */
const routes = Object.entries(contract)
  .flatMap(([router, entries]) =>
    Object.entries(entries as Record<string, Route>).map(([name, route]) => {
      const segments = route.path.split('/');
      return { router, name, route, segments, freedom: segments.filter(isParameter).length };
    }),
  )
  .toSorted((one, other) => one.freedom - other.freedom);

export function findRoute(method: string, path: string) {
  const sent = path.split('/');
  const fits = (segments: string[]) =>
    segments.length === sent.length &&
    segments.every((segment, index) => (isParameter(segment) ? sent[index] !== '' : segment === sent[index]));
  const found = routes.find(({ route, segments }) => route.method === method && fits(segments));
  if (!found) return undefined;
  const params = found.segments.flatMap((segment, index) =>
    isParameter(segment) ? [[segment.slice(1), decodeURIComponent(sent[index]!)]] : [],
  );
  return { ...found, params: Object.fromEntries(params) as Record<string, string> };
}
