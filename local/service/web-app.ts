/*
 * Answers each request with a file of the build or, failing that, with index.html, into which it
 * writes the settings that the app reads. The addresses among them come from the request itself,
 * so one build works under any origin.
 */
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { publicKey } from './keys.ts';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Serves the phone app's web build; any address that isn't one of its files is a screen of the app. */
export function serveApp(folder: string, apiPath: string) {
  // Listed once at the start: files added later aren't found. Names without an extension, such as
  // folders, are left out and lead to index.html.
  const files = new Set(readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => extname(name)));

  return async function answer(request: Request): Promise<Response> {
    const { pathname, origin } = new URL(request.url);
    const path = decodeURIComponent(pathname.slice(1));
    // Only a listed name is ever read, so a path with ".." in it gets index.html too.
    const name = files.has(path) ? path : 'index.html';
    const headers = { 'content-type': TYPES[extname(name)] ?? 'application/octet-stream' };
    const content = await readFile(join(folder, name));
    if (name !== 'index.html') return new Response(new Uint8Array(content), { headers });

    const settings = { API_BASE_URL: origin + apiPath, CLIENT_URL: origin, CRYPTO_PUBLIC_KEY: publicKey };
    const script = `<script type="application/json" id="settings">${JSON.stringify(settings)}</script>`;
    return new Response(content.toString().replace('</head>', `${script}</head>`), { headers });
  };
}
