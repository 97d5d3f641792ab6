import { randomBytes } from 'node:crypto';
import type { ServerResponse } from 'node:http';

const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (sign) => escapes[sign] ?? sign);

const style = `
  :root { color-scheme: light dark; --ground: #fcf9f5; --card: #fff; --line: #dbd9d5;
    --text: #26242a; --quiet: #56545b; --link: #4640be; --button: #5a58df }
  @media (prefers-color-scheme: dark) { :root { --ground: #14161f; --card: #1d202e;
    --line: #32374a; --text: #f0f2f9; --quiet: #adb2c8; --link: #b6bffe } }
  * { box-sizing: border-box }
  body { margin: 0; padding: 24px 16px; background: var(--ground); color: var(--text);
    font: 16px/1.5 system-ui, sans-serif }
  main { max-width: 560px; margin: 0 auto }
  h1 { font-size: 24px; line-height: 1.25; margin: 0 0 8px }
  h2 { font-size: 18px; margin: 0 }
  p { margin: 8px 0 }
  .quiet { color: var(--quiet) }
  .card { background: var(--card); border: 1px solid var(--line); border-radius: 16px;
    padding: 16px; margin: 16px 0; overflow-wrap: anywhere }
  a { color: var(--link) }
  label { display: block; margin: 12px 0 }
  input { display: block; width: 100%; margin-top: 4px; padding: 10px 12px; font: inherit;
    color: inherit; background: var(--ground); border: 1px solid var(--quiet); border-radius: 10px }
  button, .button { display: inline-block; min-height: 44px; padding: 9px 20px; font: inherit;
    font-weight: 600; color: #fff; background: var(--button); border: 0; border-radius: 22px;
    text-decoration: none; cursor: pointer }
  button:disabled { opacity: .6 }
  :focus-visible { outline: 3px solid var(--link); outline-offset: 2px }`;

/** Answers with a page of the services. `body` is HTML; `script` runs at its end. */
export function sendPage(
  res: ServerResponse,
  page: { title: string; body: string; script?: string; status?: number },
): void {
  const { title, body, script = '', status = 200 } = page;
  const nonce = randomBytes(16).toString('base64');
  res.writeHead(status, {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
    'Referrer-Policy': 'no-referrer',
    'Content-Security-Policy':
      `default-src 'none'; connect-src 'self'; frame-ancestors 'none'; base-uri 'none'; ` +
      `style-src 'nonce-${nonce}'; script-src 'nonce-${nonce}'`,
  });
  res.end(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style nonce="${nonce}">${style}</style>
<main>
<h1>${escapeHtml(title)}</h1>
${body}
</main>
${script && `<script nonce="${nonce}">${script}</script>`}
</html>
`);
}
