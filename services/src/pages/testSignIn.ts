import type { IncomingMessage, ServerResponse } from 'node:http';
import * as v from 'valibot';
import { makeTestIdToken, sha256 } from '../auth/tokens.ts';
import { check, Name } from '../wire/check.ts';
import { isOwnPage, ServiceError } from '../wire/http.ts';
import { escapeHtml, sendPage } from './page.ts';

const providers = { 'google.com': 'Google', 'apple.com': 'Apple' };

const Question = v.object({
  provider: v.picklist(['google.com', 'apple.com']),
  redirect_uri: v.pipe(Name, v.regex(/^[!-~]+$/, 'This is no address')),
});

const people = [
  { name: 'Ada Example', email: 'ada@example.com' },
  { name: 'Ben Example', email: 'ben@example.com' },
];

/** An installed app is called back under a scheme of its own, such as "app.talvora:". */
const isAppScheme = (address: string): boolean =>
  /^(exps?|talvora|[a-z][\w-]*(\.[\w-]+)+):/.test(address);

/**
 * Stands in for the page on which Google or Apple asks who is signing in, and is called the same way:
 * the answer goes to `redirect_uri`, with the token behind "#".
 */
export function sendTestSignIn(
  req: IncomingMessage,
  res: ServerResponse,
  query: URLSearchParams,
): void {
  const { provider, redirect_uri: target } = check(Question, Object.fromEntries(query));
  const name = providers[provider];
  if (!isOwnPage(target, req) && !isAppScheme(target)) {
    throw new ServiceError('INVALID_ARGUMENT', 'redirect_uri is no page of this machine.');
  }
  const back = (answer: Record<string, string>): string =>
    `${target}#${new URLSearchParams({ ...answer, state: query.get('state') ?? '' })}`;

  const email = query.get('email')?.trim().toLowerCase();
  if (email) {
    const idToken = makeTestIdToken({
      sub: sha256(`${provider} ${email}`).slice(0, 24),
      email,
      email_verified: true,
      name: query.get('name')?.trim() || undefined,
      // Only Apple's tokens are checked against the text that the app has kept.
      ...(provider === 'apple.com' && { nonce: query.get('nonce') ?? '' }),
    });
    res.writeHead(303, { Location: back({ id_token: idToken }), 'Cache-Control': 'no-store' });
    res.end();
    return;
  }

  const asPerson = (person: Record<string, string>): string =>
    escapeHtml(`?${new URLSearchParams({ ...Object.fromEntries(query), ...person })}`);
  const hidden = [...query].map(
    ([key, value]) =>
      `<input type="hidden" name="${escapeHtml(key)}" value="${escapeHtml(value)}">`,
  );
  sendPage(res, {
    title: 'Who is signing in?',
    body: `<p>This is <strong>not ${name}</strong>. Talvora runs on this machine only, so you choose a
test person here. No real account is used.</p>
<div class="card">
${people.map((person) => `<p><a class="button" href="${asPerson(person)}">${person.name}</a></p>`).join('\n')}
</div>
<form class="card">
${hidden.join('\n')}
<label>Another name<input name="name" autocomplete="off"></label>
<label>Another address<input name="email" type="email" required autocomplete="off"></label>
<button>Sign in</button>
</form>
<p><a href="${escapeHtml(back({ error: 'access_denied' }))}">Cancel</a></p>`,
  });
}
