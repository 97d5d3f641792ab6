import { fetchProjectValues } from './projectValues';

jest.mock('expo-crypto', () => ({ getRandomBytes: (n: number) => new Uint8Array(n).fill(255) }));

test('a phone stays one installation until the service has forgotten it', async () => {
  const secrets = new Map<string, string>();
  let registrations = 0;
  globalThis.fetch = (async (address: string, request: RequestInit) => {
    const body = JSON.parse(String(request.body));
    if (address.endsWith('/installations')) {
      expect(body.fid).toMatch(/^[cdef][\w-]{21}$/);
      const refreshToken = `secret${++registrations}`;
      secrets.set(`FIS_v2 ${refreshToken}`, body.fid);
      return Response.json({ refreshToken, authToken: { token: 'first' } });
    }
    if (address.endsWith(':fetch')) {
      return Response.json({ entries: { token: body.app_instance_id_token } });
    }
    const id = secrets.get(new Headers(request.headers).get('Authorization') ?? '');
    const isKnown = address.endsWith(`/${id}/authTokens:generate`);
    return Response.json({ token: 'renewed' }, { status: isKnown ? 200 : 401 });
  }) as typeof fetch;

  expect(await fetchProjectValues()).toEqual({ token: 'first' });
  expect(await fetchProjectValues()).toEqual({ token: 'renewed' });
  secrets.clear();
  expect(await fetchProjectValues()).toEqual({ token: 'first' });
  expect(await fetchProjectValues()).toEqual({ token: 'renewed' });
  expect(registrations).toBe(2);
});
