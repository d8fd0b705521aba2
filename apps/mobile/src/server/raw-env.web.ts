/** In the page that the app is served with, so that one build runs at any address. */
export const rawEnv: unknown = JSON.parse(document.getElementById('settings')?.textContent || '{}');
