import type { Account } from '~/services/src/auth/accounts.ts';
import type { Services } from '~/services/src/server.ts';

/** Sends a request to the backend as the app does. */
export async function callBackend(
  { backendPort }: Pick<Services, 'backendPort'>,
  route: string,
  { token = 'null', body, api = 'apiv3' }: { token?: string; body?: unknown; api?: string } = {},
): Promise<{ status: number; answer: Record<string, unknown> }> {
  const [method = '', path = ''] = route.split(' ');
  const prefix = path.startsWith('/v3/') ? `/${api}` : '';
  const address = `http://localhost:${backendPort}/talvora-local/europe-west1${prefix}${path}`;
  const response = await fetch(address, {
    method,
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: typeof body === 'string' || body === undefined ? body : JSON.stringify(body),
  });
  return { status: response.status, answer: await response.json() };
}

/** A learner with an ID token, as after a sign-in. */
export function signUp(
  { accounts }: Services,
  fields: Partial<Account> = {},
): Account & { token: string } {
  const account = accounts.create(fields);
  const provider = fields.email ? 'password' : 'anonymous';
  return { ...account, token: accounts.openSession(account, provider).idToken };
}
