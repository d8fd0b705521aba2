const INTENT = /^intent:(.*)#Intent;(?:.*;)?scheme=([\w+.-]+);.*$/;

/**
 * Payment pages link to apps by "intent:" addresses, in which they also choose the app, which part of it starts and
 * what it is told. Of these only the link itself is opened, under its own scheme, as if it had been written plainly.
 */
export const plainLink = (url: string) => url.replace(INTENT, '$2:$1');
