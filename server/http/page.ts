/*
 * Wraps a title and a fragment of content into a whole HTML document and gives it back as an
 * `Answer` with status 200. The stylesheet is built once, when the module loads, and goes into the
 * head of each document, so the content can use its elements and classes without styles of its
 * own. `page` does not add `tell`: content whose scripts call `tell(record)` has to include that
 * fragment ahead of the call, and once only, since a second `const tell` in one document is a
 * syntax error.
 */
import { html } from 'hono/html';
import { Answer } from './answer';

/**
 * Made with `html` because a plain string put into the page template would be escaped. Both colour
 * schemes share all the rules below and differ only in the custom properties: a colour added to
 * the first `:root` keeps its light value in the dark unless the second one sets it too. `--main`
 * turns pale in the dark, so `--on-main` turns dark with it.
 */
const style = html`
  <style>
    :root {
      color-scheme: light dark;
      --page: #f4f4f4; --card: #fff; --text: #25262d; --soft: #6b6d78; --main: #2c3271; --on-main: #fff;
    }
    @media (prefers-color-scheme: dark) {
      :root { --page: #121212; --card: #232323; --text: #fff; --soft: #b8b8b8; --main: #8fb8ff; --on-main: #10131f; }
    }
    body { margin: 0; padding: 32px 16px; background: var(--page); color: var(--text); font: 16px/1.5 system-ui, sans-serif; }
    main { max-width: 560px; margin: auto; }
    h1 { margin: 0; font-size: 28px; line-height: 1.2; }
    h2 { margin: 20px 0 4px; font-size: 20px; }
    a { color: inherit; }
    small, time, .soft { color: var(--soft); }
    article { margin-top: 20px; padding: 24px; border-radius: 16px; background: var(--card); box-shadow: 0 1px 3px #0002; overflow-wrap: anywhere; }
    header { display: flex; align-items: center; gap: 12px; }
    header p { flex: 1; margin: 0; line-height: 1.3; }
    .face { display: grid; place-items: center; width: 40px; height: 40px; border-radius: 50%; background: var(--main); color: var(--on-main); font-weight: 700; }
    .button { display: inline-block; margin: 8px 0; padding: 12px 24px; border: 0; border-radius: 24px; background: var(--main); color: var(--on-main); font: inherit; font-weight: 600; text-decoration: none; cursor: pointer; }
    .button:focus-visible { outline: 3px solid var(--soft); outline-offset: 2px; }
    .wide { display: block; width: 100%; border-radius: 16px; }
  </style>
`;

/** A page in the platform's own look. Values in an `html` template are escaped by it. */
export const page = (title: string, content: ReturnType<typeof html>) =>
  new Answer(
    200,
    String(html`<!doctype html>
      <html lang="en">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>${title}</title>
          ${style}
        </head>
        <body>
          <main>${content}</main>
        </body>
      </html>`),
    { 'content-type': 'text/html; charset=utf-8' },
  );

/**
 * Texts to the app around the page. A page in a frame has no bridge of the phone's web view.
 * The app reads plain texts, so records go as JSON.
 */
export const tell = html`
  <script>
    const tell = (record) => {
      const text = JSON.stringify(record);
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
      else window.parent.postMessage(text, '*');
    };
  </script>
`;
