/*
 * Puts the main part of a page into a whole HTML document, with style and script written inside
 * it, so that neither needs a request of its own. The token decides between two kinds of page.
 * With one, the page gets the meta tag, the dialog and the status lines that page.js looks up as
 * it starts, and page.js itself; without one, only a few lines that rewind the history.
 */
import { readFileSync } from 'node:fs';
import { html, Markup } from './html.ts';

/**
 * Read while the module loads, so a changed file shows only after a restart. Being Markup, the
 * text isn't escaped.
 */
const asset = (name: string) => new Markup(readFileSync(new URL(name, import.meta.url), 'utf8'));
const style = asset('page.css');
const script = asset('page.js');

interface Frame {
  title: string;
  /** The phone app draws its own bar around the page. */
  isBare: boolean;
  /** Goes with everything that the page sends; a page without it only shows. */
  token?: string;
}

export const frame = ({ title, isBare, token }: Frame, main: Markup) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    ${token && html`<meta name="csrf" content="${token}">`}
    <title>${title}</title>
    <link rel="icon" href="data:,">
    <style>${style}</style>
  </head>
  <body>
    ${!isBare && html`<header class="shell">Halvern of Veldoria</header>`}
    <main>${main}</main>
    ${
      token
        ? html`
    <dialog id="search" tabindex="-1">
      <input type="search" class="control" aria-label="Search" placeholder="Search">
      <div></div>
      <button type="button" class="button">Close</button>
    </dialog>
    <p id="offline" role="alert" hidden>No connection. Keep this page open until your last answer has been sent.</p>
    <p id="uploading" role="status" hidden>Uploading. Please keep this page open. <progress></progress></p>
    <script type="module">${script}</script>`
        : // "Back" would lead through the steps of the application that was open here.
          html`
    <script>
      if (history.state) {
        onpopstate = () => location.reload();
        history.go(-history.state);
      }
    </script>`
    }
  </body>
</html>`;
