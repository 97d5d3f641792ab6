import assert from 'node:assert/strict';
import { once } from 'node:events';
import { request } from 'node:http';
import { after, before, test } from 'node:test';
import { fullApiRoutes } from '@/core/backend/apiRoutes.ts';
import { routes } from '../src/backend/routes.ts';
import { type Services, startServices } from '../src/server.ts';
import { callBackend, signUp } from './support/backend.ts';

let services: Services;
let token: string;

before(async () => {
  services = await startServices({ dataFile: ':memory:' });
  token = signUp(services).token;
});

after(() => services.stop());

const names = Object.keys(routes);
const openToAll = ['POST /v3/chatUtil/fairyDust', 'POST /v3/user/obliviate'];
const large = `{"text":"${'x'.repeat(50 * 1024 * 1024)}"}`;

/** Sends the same to all these routes; gives those that don't refuse it with this status and a sentence. */
async function withoutRefusal(
  among: string[],
  status: number,
  options: { token?: string; body?: string },
): Promise<string[]> {
  const others = [];
  for (const name of among) {
    const { status: actual, answer } = await callBackend(services, name, options);
    const { message = '' } = (answer.error ?? {}) as { message?: string };
    if (actual !== status || !message.endsWith('.')) others.push(name);
  }
  return others;
}

test('the backend has every route that the app knows', () => {
  const known = Object.keys(fullApiRoutes).filter((name) => !name.startsWith('/'));
  const missing = known.filter((name) => {
    const [method] = name.split('_');
    return !names.includes(`${method} ${fullApiRoutes[name as keyof typeof fullApiRoutes]}`);
  });
  assert.ok(known.length > 20);
  assert.deepEqual(missing, []);
});

test('every protected route refuses callers without a valid token', async () => {
  const [header, claims] = token.split('.');
  for (const bad of [undefined, 'null', 'x.y.z', `${header}.${claims}.AAAA`]) {
    assert.deepEqual(await withoutRefusal(names, 401, { token: bad }), openToAll);
  }
});

test('a body that is no JSON object is refused; a body of 50 MB too', async () => {
  const withBody = names.filter((name) => !name.startsWith('GET'));
  for (const body of ['{"a":', '[1]', '"text"']) {
    assert.deepEqual(await withoutRefusal(withBody, 400, { token, body }), []);
  }
  const route = 'POST /v3/user/account';
  assert.equal((await callBackend(services, route, { token, body: large })).status, 413);
  assert.equal((await callBackend(services, route, { token })).status, 400);
});

/** A request just as written, also with what `fetch` would mend. */
function send(
  path: string,
  { method = 'GET', headers = {}, body = '' }: { method?: string; headers?: object; body?: string },
): Promise<number | undefined> {
  return new Promise((resolve, reject) => {
    const options = { port: services.port, path, method, headers: { ...headers } };
    request(options, (response) => {
      response.resume().on('end', () => resolve(response.statusCode));
    })
      .on('error', reject)
      .end(body);
  });
}

test('a stream that ends while a request for it is arriving takes nothing more', async () => {
  const path = '/google.firestore.v1.Firestore/Listen/channel?VER=8';
  const address = `http://localhost:${services.port}${path}`;
  const opened = await (await fetch(address, { method: 'POST', body: 'count=0' })).text();
  const stream = `&SID=${/"c","([^"]+)"/.exec(opened)?.[1]}`;
  const late = request(address + stream, { method: 'POST', headers: { Expect: '100-continue' } });
  late.flushHeaders();
  await once(late, 'continue');
  await fetch(`${address + stream}&TYPE=terminate`);
  late.end('count=1&ofs=0&req0___data__={"removeTarget":1}');
  const [response] = await once(late, 'response');
  assert.equal(response.resume().statusCode, 400);
});

test('documents, sign-in and pages answer nonsense with a refusal and go on', async () => {
  const documents = '/v1/projects/talvora-local/databases/(default)/documents';
  const name = `${documents.slice(4)}/userAccount/x`;
  const stream = '/google.firestore.v1.Firestore/Write/channel?VER=8';
  const post = (body: string, headers = {}) => ({ method: 'POST', body, headers });
  const asLearner = { authorization: `Bearer ${token}` };
  const cases: [string, number, string, Parameters<typeof send>[1]][] = [
    ['no token', 403, `${documents}:batchGet`, post(`{"documents":["${name}"]}`)],
    ['bad token', 401, `${documents}:batchGet`, post('{}', { authorization: 'Bearer x.y.z' })],
    ['no JSON', 400, `${documents}:commit`, post('{"writes"', asLearner)],
    ['50 MB', 413, `${documents}:commit`, post(large, asLearner)],
    ['"/" in an id', 400, `${documents}:commit`, post(`{"writes":[{"delete":"${name}/y"}]}`)],
    ['unknown call', 501, `${documents}:constructor`, post('{}')],
    ['stream: no JSON', 400, stream, post('count=1&ofs=0&req0___data__={')],
    ['stream: no object', 400, stream, post('count=1&ofs=0&req0___data__=5')],
    ['stream: 50 MB', 413, stream, post(large)],
    ['sign-in: unknown call', 400, '/identitytoolkit.googleapis.com/v1/accounts:x', post('{}')],
    ['unreadable address', 400, '/v0/b/a/o/%E0%A4%A', {}],
    ['no address', 404, '//', {}],
    ['foreign page', 403, '/remoteConfig', { headers: { origin: 'https://example.com' } }],
    ['foreign name for this machine', 403, '/outbox', { headers: { host: 'example.com:8082' } }],
    [
      'sign-in for a foreign page',
      400,
      '/test-sign-in?provider=google.com&redirect_uri=https://example.com',
      {},
    ],
    [
      'sign-in for a script',
      400,
      '/test-sign-in?provider=google.com&redirect_uri=javascript:alert(1)',
      {},
    ],
    ['still there', 200, '/remoteConfig', { headers: { origin: 'http://localhost:8081' } }],
  ];
  const results = [];
  for (const [title, , path, options] of cases) results.push([title, await send(path, options)]);
  assert.deepEqual(
    results,
    cases.map(([title, status]) => [title, status]),
  );
});
