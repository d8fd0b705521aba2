const START = 'intent:';
const END = '#Intent;';

/**
 * Payment pages link to apps by "intent:" addresses, in which they also choose the app, which part of it starts and
 * what it is told. Of these only the link itself is opened, under its own scheme, as if it had been written plainly.
 */
export function plainLink(url: string) {
  const end = url.lastIndexOf(END);
  if (!url.startsWith(START) || end < 0) return url;
  const [, scheme] = /;scheme=([\w+.-]+);/.exec(url.slice(end)) ?? [];
  return scheme ? `${scheme}:${url.slice(START.length, end)}` : url;
}
