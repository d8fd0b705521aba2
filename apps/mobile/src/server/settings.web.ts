/** In the page that the app is served with, so that one build runs at any address. */
export const settings: unknown = JSON.parse(document.getElementById('settings')?.textContent || '{}');
