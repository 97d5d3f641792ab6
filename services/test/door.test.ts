/** Odd requests against a process of its own: what ends it can't be caught from within. */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { WebSocket } from 'ws';
import { serveWeb } from '~/scripts/serve-web.mjs';
import { makeTestIdToken, type OutsideIdentity } from '../src/auth/tokens.ts';
import { routes } from '../src/backend/routes.ts';
import { toWav } from '../src/speech/wav.ts';
import { callBackend } from './support/backend.ts';
import { end, type ServicesProcess, startProcess } from './support/process.ts';

const ROOT = 'projects/talvora-local/databases/(default)/documents';
const SIGN_IN = '/identitytoolkit.googleapis.com/v1/accounts:';
/**
 * Written into Ben's account and chat by meet, and searched for in answers to Ann by faultsOf.
 * Plain letters and spaces look the same inside JSON, so a search of the raw text finds it.
 */
const SECRET = 'only Ben knows this';
const languages = { learnLanguage: 'deDE', knownLanguage: 'enUS' };

type Learner = { uid: string; token: string; chatId: string };

let services: ServicesProcess;
let ann: Learner;
let ben: Learner;
/**
 * Ben's two documents as they stood before the first test. Every later check compares with this
 * text, so no test may change his account or chat, not even in a permitted way.
 */
let bensData: string;

/**
 * A string goes out as it stands and anything else as JSON, so a caller can send a form or
 * ready-made text. Error statuses are returned, not thrown; fetch rejects only when the connection
 * fails, as it does once the process has ended.
 */
async function post(path: string, body: unknown, token?: string) {
  const response = await fetch(`http://localhost:${services.port}${path}`, {
    method: 'POST',
    headers: token ? { Authorization: `Bearer ${token}` } : {},
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  return { status: response.status, text: await response.text() };
}

const commit = (writes: object[], token?: string) => post(`/v1/${ROOT}:commit`, { writes }, token);

/**
 * The mask lists just the given fields, so the write merges them in and the rest of the document
 * stays. With no fields the mask is empty too.
 */
const change = (path: string, fields: object) => ({
  update: { name: `${ROOT}/${path}`, fields },
  updateMask: { fieldPaths: Object.keys(fields) },
});

/**
 * Signs up without an email, then lets the backend make the account and a chat before the note is
 * merged into both. The note marks whose data it is when it turns up in an answer.
 */
async function meet(note: string): Promise<Learner> {
  const { localId: uid, idToken: token } = JSON.parse((await post(`${SIGN_IN}signUp`, {})).text);
  const account = { knownLanguage: 'enUS', mainLanguage: 'deDE' };
  await callBackend(services, 'POST /v3/user/account', { token, body: account });
  const made = await callBackend(services, 'POST /v3/chat/magicWoods', { token, body: languages });
  const chatId = String(made.answer.response);
  const paths = [`userAccount/${uid}`, `chatsNBT/${chatId}`];
  await commit(
    paths.map((path) => change(path, { note: { stringValue: note } })),
    token,
  );
  return { uid, token, chatId };
}

/**
 * Keeps only the found part of each entry, because the read time beside it differs from one call
 * to the next. A document that is gone turns into null in the text, and so shows up as a
 * difference.
 */
async function readBen(): Promise<string> {
  const documents = [`${ROOT}/userAccount/${ben.uid}`, `${ROOT}/chatsNBT/${ben.chatId}`];
  const { text } = await post(`/v1/${ROOT}:batchGet`, { documents }, ben.token);
  return JSON.stringify(JSON.parse(text).map(({ found }: { found: object }) => found));
}

async function assertUnharmed(): Promise<void> {
  // Without this, a note that was never stored would let two equal but meaningless texts pass the
  // next check.
  assert.ok(bensData.includes(SECRET));
  assert.equal(await readBen(), bensData);
  // Matches the indented "at" lines of a stack trace. Ordinary lines of the log are allowed, but
  // an error that was caught and printed with its stack fails the test even if the process lives
  // on.
  assert.doesNotMatch(services.output(), /^\s+at /m, 'no error that nobody expected');
}

before(async () => {
  services = await startProcess({ DATA_FILE: ':memory:' });
  [ann, ben] = [await meet('Ann’s'), await meet(SECRET)];
  // Has to come after both calls of meet, since readBen needs Ben's uid, token and chatId, and the
  // note must already be in place.
  bensData = await readBen();
});

after(() => end(services.child, 'SIGTERM'));

/**
 * At least one value of each JSON kind, and some that are odd within their kind: a name that every
 * plain object inherits, and a string with a slash, a null character and half a surrogate pair.
 * JSON.stringify escapes that half, so it reaches the server intact.
 */
const oddValues = [true, 5, -1.5, null, [], [true], {}, 'constructor', 'a/b\u0000\ud800'];
/**
 * typeof gives "object" for lists too, so they get a kind of their own. It also gives "object" for
 * null, which is why spoil looks at null separately.
 */
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** The body with one part exchanged, for each part and each odd value. */
function* spoil(body: unknown, place = ''): Generator<[string, unknown, boolean]> {
  // For { a: 1 } this gives 9 values in place of the whole body, then 9 bodies with another a,
  // titled like ".a = true". Of the latter 6 count as a wrong type: 5 and -1.5 are numbers as
  // well, and null is left open.
  for (const odd of oddValues) {
    // null is never marked as a wrong type, so a call may either refuse it or take it for a
    // missing value.
    yield [`${place} = ${JSON.stringify(odd)}`, odd, odd !== null && kindOf(odd) !== kindOf(body)];
  }
  // Ends the recursion at plain values. Without it null would throw in Object.entries, and a
  // string would be taken apart into its characters.
  if (typeof body !== 'object' || body === null) return;
  for (const [key, member] of Object.entries(body)) {
    for (const [title, odd, isWrongType] of spoil(member, `${place}.${key}`)) {
      // Each level puts the spoilt member into a fresh copy, so the sound body, whose parts
      // several bodies share, stays sound for the next round. Assigning by key works for lists as
      // well, whose keys are their indexes.
      yield [title, Object.assign(structuredClone(body), { [key]: odd }), isWrongType];
    }
  }
}

/**
 * Gets the body as JSON text. The text it returns must be JSON whenever the status is 400, because
 * faultsOf parses it then.
 */
type Send = (body: string) => Promise<{ status: number; text: string }>;

/** What goes wrong when a sound body is spoilt: a wrong type must be refused, and nothing may break. */
async function faultsOf(name: string, body: object, send: Send): Promise<string[]> {
  const faults = [];
  // Faults are gathered instead of asserted one by one, so a failed run shows every place that
  // went wrong at once.
  for (const [title, spoilt, isWrongType] of spoil(body)) {
    const { status, text } = await send(JSON.stringify(spoilt));
    // A refusal counts only with status 400 and a message that ends as a sentence does. The status
    // is tested first, so other answers need not be JSON.
    const isRefused = status === 400 && JSON.parse(text).error.message.endsWith('.');
    // Status 500 and Ben's secret are faults whatever was sent. Any other status is fine for an
    // odd value of the right kind, as it may well be acceptable.
    const isFault = status === 500 || text.includes(SECRET) || (isWrongType && !isRefused);
    if (isFault) faults.push(`${name} ${title}: ${status}`);
  }
  return faults;
}

/**
 * A function and not a constant, because ann is only set once the before hook has run.
 */
function databaseBodies(): Record<string, object> {
  const field = { fieldPath: 'userIds' };
  const value = { stringValue: ann.uid };
  const filters = [
    { fieldFilter: { field, op: 'ARRAY_CONTAINS', value } },
    { unaryFilter: { field, op: 'IS_NOT_NULL' } },
  ];
  const structuredQuery = {
    from: [{ collectionId: 'chatsNBT' }],
    where: { compositeFilter: { op: 'AND', filters } },
    orderBy: [{ field, direction: 'ASCENDING' }],
    startAt: { values: [value], before: true },
    offset: 0,
    limit: 3,
  };
  const name = `${ROOT}/userProgress/${ann.uid}`;
  const values = [
    value,
    { booleanValue: true },
    { timestampValue: '2024-05-06T10:00:00Z' },
    { bytesValue: 'AAAA' },
    { referenceValue: name },
    { geoPointValue: { latitude: 1, longitude: 2 } },
  ];
  // The map holds a list that holds one value of each kind above, so spoil also reaches the parts
  // deep inside a document, not just the frame of the write.
  const write = {
    update: { name, fields: { a: { mapValue: { fields: { b: { arrayValue: { values } } } } } } },
    updateMask: { fieldPaths: ['a'] },
    updateTransforms: [
      { fieldPath: 'b', increment: { doubleValue: 1 } },
      { fieldPath: 'c', appendMissingElements: { values: [value] } },
    ],
  };
  const verify = { verify: name, currentDocument: { exists: true } };
  const aggregations = [{ alias: 'a', sum: { field } }];
  return {
    batchGet: { documents: [name] },
    commit: { writes: [write, verify, { delete: name }] },
    runQuery: { structuredQuery },
    runAggregationQuery: { structuredAggregationQuery: { structuredQuery, aggregations } },
  };
}

test('wrong types in any part of a call to the database', async () => {
  for (const [call, body] of Object.entries(databaseBodies())) {
    // Ann is signed in, so it is not for want of a token that Ben's data stays out of the answers.
    // The text may also be an object, since the sound body below is sent unserialized.
    const send = (text: unknown) => post(`/v1/${ROOT}:${call}`, text, ann.token);
    // The sound body has to be accepted first; otherwise the refusals that follow could have some
    // other cause than the spoilt part.
    assert.equal((await send(body)).status, 200, call);
    assert.deepEqual(await faultsOf(call, body, send), []);
  }
  await assertUnharmed();
});

test('wrong types in any part of a call to the sign-in, or of a test token', async () => {
  // A learner of its own gives the token, because an odd but acceptable display name may really be
  // stored, and that should not fall on Ann or Ben.
  const { token: idToken } = await meet('');
  const email = 'cy@example.com';
  const bodies = {
    signUp: { email, password: 'short', idToken },
    signInWithPassword: { email, password: 'secret1' },
    signInWithIdp: { postBody: 'providerId=google.com', autoCreate: true },
    lookup: { idToken },
    update: { idToken, displayName: 'Cy', photoUrl: 'x', deleteProvider: ['google.com'] },
    createAuthUri: { identifier: email },
    sendOobCode: { requestType: 'PASSWORD_RESET', email },
    resetPassword: { oobCode: 'x', newPassword: 'secret1' },
    delete: { idToken },
  };
  for (const [call, body] of Object.entries(bodies)) {
    assert.deepEqual(await faultsOf(call, body, (text) => post(SIGN_IN + call, text)), []);
  }
  // Here the oddity sits inside the token and not in the body, so faultsOf can't place it. A new
  // token is made for each spoilt identity, and the request around it stays sound.
  for (const [title, identity, isWrongType] of spoil({ sub: 'cy', email, name: 'Cy' })) {
    const postBody = `providerId=google.com&id_token=${makeTestIdToken(identity as OutsideIdentity)}`;
    const { status } = await post(`${SIGN_IN}signInWithIdp`, { postBody });
    assert.ok(status === 400 || (status === 200 && !isWrongType), `${title}: ${status}`);
  }
  await assertUnharmed();
});

/**
 * Pairs and not an object, since some paths come more than once and a later key would replace an
 * earlier one. One body names Ben's chat under Ann's token, so a leak of its note would be noticed
 * by faultsOf.
 */
function backendBodies(): [string, object][] {
  const text = 'Ich habe Zeit.';
  const messages = [{ from: ann.uid, content: { textLearn: text } }];
  const level = { conversationLevel: 'A1', isGuidedConversation: true };
  const task = (llmTask: string, params: object): [string, object] => [
    '/v3/llm/magic3',
    { llmTask, do: { params: { ...languages, ...params } } },
  ];
  const mail = { email: 'ann@example.com', knownLanguage: 'enUS' };
  const linkData = { route: 'chat', conversationId: ann.chatId };
  const parser = { learnLanguage: 'deDE' };
  return [
    ['/v3/chat/magicWoods', { ...languages, ...level, cleanUnfinishedConversations: false }],
    ['/v3/chat/exploringWorlds', languages],
    [
      '/v3/chat/customScene',
      {
        ...level,
        creationLearnLanguage: 'deDE',
        creationKnownLanguage: 'enUS',
        customSceneElements: { about: 'chess', location: 'a park' },
      },
    ],
    ['/v3/chat/oldAdventure', { chatId: ben.chatId }],
    [
      '/v3/chat/transcriptExport',
      { sceneId: ann.chatId, knownLanguage: 'enUS', chatMessages: messages },
    ],
    ['/v3/chatUtil/tts', { accent: 'deDE', text: 'Ja', speakingRate: 1, ssmlGender: 'MALE' }],
    ['/v3/chatUtil/fairyDust', { toTranslate: 'Zeit', sourceLang: 'deDE', targetLang: 'enUS' }],
    ['/v3/chatUtil/barrier', { text, language: 'deDE' }],
    ['/v3/chatUtil/pronunciationHelp', { language: 'ruRU', isSegmented: true, segments: ['да'] }],
    ['/v3/chatUtil/segment', { text, language: 'deDE' }],
    task('generateHint', { latestAIMessage: { content: { textLearn: text } } }),
    task('contextTranslation', { wordToTranslate: 'Zeit' }),
    task('generateExampleSentence', { targetWordLearnLanguage: 'Zeit' }),
    task('generateFillInTheBlanks', { wordToFill: ['Zeit'] }),
    ['/v3/loops/loops/event', { event: { eventName: 'opened' } }],
    [
      '/v3/loops/loops/update',
      {
        user: { providerData: [{ providerId: 'password' }] },
        userAccount: { mainLanguage: 'deDE', skillMetadata: { deDE: { chatsFinished: 1 } } },
      },
    ],
    ['/v3/url/urlShortener', { data: { originalUrl: 'http://localhost/a', linkData } }],
    ['/v3/user/account', { knownLanguage: 'enUS', mainLanguage: 'deDE', isAnonymous: true }],
    ['/v3/user/veritaserum', mail],
    ['/v3/user/obliviate', mail],
    ['/v3/user/sageSmith', {}],
    ['/v3/user/alliance', { code: 'FRIEND' }],
    ['/updateProficiency', { lang: 'deDE' }],
    [
      '/py_vocabParsing_0',
      { ...parser, function: 'parseTranscript', transcript: messages, favoritedWords: ['Zeit'] },
    ],
    [
      '/py_vocabParsing_0',
      {
        ...parser,
        function: 'updateWordProficiency',
        words: [{ word: 'Zeit', exerciseCountIncrease: 1 }],
      },
    ],
  ];
}

test('wrong types in any part of a body for the backend', async () => {
  const bodies = backendBodies();
  // Fails as soon as a POST route has no body in the list above. Names that end in _1 to _5 are
  // passed over: "/py_vocabParsing_2" needs no entry, "/py_vocabParsing_0" does.
  const untried = Object.keys(routes).filter(
    (name) => /^POST (?!.*_[1-5]$)/.test(name) && !bodies.some(([path]) => name === `POST ${path}`),
  );
  assert.deepEqual(untried, []);
  for (const [path, body] of bodies) {
    const send = async (sent: unknown) => {
      const options = { token: ann.token, body: sent };
      const { status, answer } = await callBackend(services, `POST ${path}`, options);
      // The answer is turned back into text, as faultsOf searches and parses text.
      return { status, text: JSON.stringify(answer) };
    };
    // Only 400 is ruled out: a sound body may still meet another status, but it must not be
    // refused for its form.
    assert.notEqual((await send(body)).status, 400, path);
    assert.deepEqual(await faultsOf(path, body, send), []);
  }
  await assertUnharmed();
});

test('what could be read in two ways, or is beyond the limits, is refused and not stored', async () => {
  // Hides the shared ann, so that the writes below aim at the chat of a fresh learner whose note
  // is known.
  const ann = await meet('Ann’s');
  const own = `chatsNBT/${ann.chatId}`;
  // Ann's uid by one type and a list with Ben's by the other. A check that read the first and a
  // store that kept the second would disagree on who is in the chat.
  const both = { stringValue: ann.uid, arrayValue: { values: [{ stringValue: ben.uid }] } };
  // Wraps a null in as many maps as depth says: nest(1) is one map with a null in its field a, and
  // nest(21) has 21 maps around it.
  const nest = (depth: number): object =>
    depth === 0 ? { nullValue: null } : { mapValue: { fields: { a: nest(depth - 1) } } };
  const texts = (count: number) => ({ values: Array(count).fill({ stringValue: 'x' }) });
  // Two operations in one write. If only the harmless verify were checked but the update carried
  // out, Ben's account would be replaced by an empty document, which assertUnharmed would show.
  const probe = {
    update: { name: `${ROOT}/userAccount/${ben.uid}` },
    verify: `${ROOT}/settings/misc`,
  };
  // Some rows lie just past a limit: nineteen nines exceed 9223372036854775807, the greatest
  // 64-bit integer, and an id of 1501 characters is one over what Firestore allows.
  const writes: Record<string, object> = {
    'two types': change(own, { userIds: { arrayValue: { values: [both] } } }),
    'no type': change(own, { x: { mapValue: { fields: { y: {} } } } }),
    'no value': change(own, { x: { mapValue: { fields: { y: null } } } }),
    'an unknown type': change(own, { x: { constructor: 'y' } }),
    'no whole number': change(own, { x: { integerValue: '1.5' } }),
    'too great a number': change(own, { x: { integerValue: '9'.repeat(19) } }),
    'no time': change(own, { x: { timestampValue: '2024-13-45T10:00:00Z' } }),
    'too deep': change(own, { x: nest(21) }),
    'far too deep': change(own, { x: nest(1000) }),
    'a long message': change(`${own}/messages/m`, { x: { stringValue: 'a '.repeat(30_000) } }),
    'a long id': change(`${own}/messages/${'m'.repeat(1501)}`, {}),
    'a write that also verifies': { ...probe, currentDocument: { exists: true } },
    'many values for a list': {
      ...change(own, {}),
      updateTransforms: [{ fieldPath: 'userIds', appendMissingElements: texts(101) }],
    },
  };
  // A sound write that goes ahead of each bad one. A commit is all or nothing, so the refusal of
  // the second must undo the first as well.
  const mark = change(own, { mark: { stringValue: 'stored' } });
  for (const [title, write] of Object.entries(writes)) {
    assert.equal((await commit([mark, write], ann.token)).status, 400, title);
  }
  const { text } = await post(`/v1/${ROOT}:batchGet`, { documents: [`${ROOT}/${own}`] }, ann.token);
  // The note proves that the chat was really read, and the missing mark that no refused commit
  // left a part behind.
  assert.ok(text.includes('Ann’s') && !text.includes('stored'));

  const field = { fieldPath: 'x' };
  const among = (op: string, count: number) => ({
    fieldFilter: { field, op, value: { arrayValue: texts(count) } },
  });
  const anyOf = (filters: object[]) => ({ compositeFilter: { op: 'OR', filters } });
  // With EQUAL a list is a single value to compare, so 31 entries pass, while the other operators
  // stop at 30. The second row holds 3 × 30 = 90 values and passes; the last adds 11 equalities to
  // 90, which makes 101, and is refused although no list is too long.
  const filters: [number, object][] = [
    [200, among('EQUAL', 31)],
    [200, anyOf([among('IN', 30), among('NOT_IN', 30), among('ARRAY_CONTAINS_ANY', 30)])],
    ...['IN', 'NOT_IN', 'ARRAY_CONTAINS_ANY'].map((op): [number, object] => [400, among(op, 31)]),
    [400, anyOf([anyOf(Array(3).fill(among('IN', 30))), anyOf(Array(11).fill(among('EQUAL', 1)))])],
  ];
  for (const [status, where] of filters) {
    const structuredQuery = { from: [{ collectionId: 'achievements' }], where };
    const address = `/v1/${ROOT}/userProgress/${ann.uid}:runQuery`;
    const answer = await post(address, { structuredQuery }, ann.token);
    assert.equal(answer.status, status, JSON.stringify(where).slice(0, 100));
  }

  const refusals: [string, object][] = [
    ['barrier', { text: 'a '.repeat(10_000) }],
    ['tts', { accent: 'deDE', ssml: '<speak>a<break time="99999s"/>b</speak>' }],
  ];
  for (const [name, body] of refusals) {
    const options = { token: ann.token, body };
    assert.equal((await callBackend(services, `POST /v3/chatUtil/${name}`, options)).status, 400);
  }
  await assertUnharmed();
});

test('odd messages in a stream are answered with a refusal', async () => {
  const target = { targetId: 2, documents: { documents: [`${ROOT}/settings/misc`] } };
  const streams = {
    Listen: { addTarget: target },
    Write: { writes: [{ verify: `${ROOT}/settings/misc` }] },
  };
  for (const [kind, message] of Object.entries(streams)) {
    const address = `/google.firestore.v1.Firestore/${kind}/channel?VER=8`;
    for (const [title, spoilt, isWrongType] of spoil(message)) {
      // On a Write stream the first message is the handshake, so an empty one goes ahead and the
      // spoilt one comes second.
      const sent = [...(kind === 'Write' ? [{}] : []), spoilt];
      const form = sent.map(
        (one, at) => `req${at}___data__=${encodeURIComponent(JSON.stringify(one))}`,
      );
      const opened = await post(address, form.join('&'));
      // A refusal may come at once, when the channel is opened. Otherwise the session's id is
      // taken from the answer, and the refusal is looked for in what the channel sends back.
      if (opened.status === 400) continue;
      const session = /"c","([^"]+)"/.exec(opened.text)?.[1];
      const back = await fetch(`http://localhost:${services.port}${address}&SID=${session}&CI=1`);
      // 400 is the HTTP status and 3 the gRPC code for an invalid argument; either will do, if the
      // message ends with a full stop.
      const isRefused = /"code":(400|3),"message":".*\."/.test(await back.text());
      assert.ok(isRefused || !isWrongType, `${kind} ${title}`);
    }
    for (const query of ['AID=x', 'TO=-1', 'TO=0', 'CI=x']) {
      assert.equal((await post(`${address}&${query}`, '')).status, 400, query);
    }
  }
  await assertUnharmed();
});

const SPEECH = '/speech/recognition/interactive/cognitiveservices/v1';

/** Asks for a socket just as written; gives the status of the answer. */
async function askForSocket(port: number, path: string, headers = 'Host: localhost') {
  // A bare socket sends path and headers untouched, where a client library might tidy them up or
  // add its own.
  const socket = connect(port, '127.0.0.1');
  socket.write(
    `GET ${path} HTTP/1.1\r\n${headers}\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n`,
  );
  const [answer] = await once(socket, 'data');
  // Sends a reset instead of an orderly end, so the server meets a connection error on a socket it
  // has just refused. Left unhandled, such an error would end the process.
  socket.resetAndDestroy();
  return Number(String(answer).split(' ')[1]);
}

async function speechAddress(): Promise<string> {
  const route = 'GET /v3/chatUtil/speechToken';
  const { answer } = await callBackend(services, route, { token: ann.token });
  return `${SPEECH}?language=de-DE&Authorization=Bearer%20${answer.token}`;
}

test('odd sockets are refused, also when they are reset then', async () => {
  const { port, backendPort } = services;
  const allowed = await speechAddress();
  // An unknown path gives 404 and a missing token 401. A foreign Host or Origin gives 403 even
  // with a good token. The last row passes all of these and fails with 400, as the request has no
  // WebSocket key.
  const cases: [number, Parameters<typeof askForSocket>][] = [
    [404, [port, '//']],
    [404, [port, '/%']],
    [404, [port, '/outbox']],
    [404, [backendPort, '//']],
    [401, [port, SPEECH]],
    [403, [port, allowed, 'Host: example.com']],
    [403, [port, allowed, 'Host: localhost\r\nOrigin: https://example.com']],
    [400, [port, allowed]],
  ];
  for (const [status, request] of cases) {
    assert.equal(await askForSocket(...request), status, String(request));
  }
  await assertUnharmed();
});

test('an odd message ends its speech socket with a sentence', async () => {
  const head = (path: string) => `Path: ${path}\r\nX-RequestId: 1\r\n`;
  const context = (body: unknown) => `${head('speech.context')}\r\n${JSON.stringify(body)}`;
  // A binary message starts with the length of its headers in two bytes, the high one first. Here
  // that is 0 and 29, so the single low byte is enough.
  const audio = (sound: Buffer) =>
    Buffer.concat([Buffer.from([0, head('audio').length]), Buffer.from(head('audio')), sound]);
  const enrichment = { pronunciationAssessment: { referenceText: 5 } };
  // The two short buffers break the framing: one byte can't hold the length, and 255, 255
  // announces 65535 bytes of headers where one follows.
  const messages = [
    context({ phraseDetection: { enrichment } }),
    context({ phraseDetection: { language: true } }),
    context(null),
    `${head('speech.context')}\r\n{`,
    'no headers',
    Buffer.from([1]),
    Buffer.from([255, 255, 0]),
    audio(toWav(new Int16Array(0), 0)),
  ];
  const address = `ws://localhost:${services.port}${await speechAddress()}`;
  // Each message gets a new socket, because the one before was closed by its answer.
  for (const message of messages) {
    const socket = new WebSocket(address);
    await once(socket, 'open');
    socket.send(message);
    const [code, reason] = await once(socket, 'close');
    // 1007 is the WebSocket code for data that doesn't fit its type. The full stop shows that the
    // reason arrived whole, as a close frame has room for only 123 bytes of it.
    assert.deepEqual([code, String(reason).at(-1)], [1007, '.'], String(message));
  }
  await assertUnharmed();
});

test('the server of the web build refuses odd addresses, and gives parts of a sound', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'talvora-web-'));
  writeFileSync(join(folder, 'index.html'), '<head>app');
  // Ten bytes, each the digit of its own position, so the expected text of a range can be read
  // off: bytes 2-4 are "234".
  writeFileSync(join(folder, 'rise.wav'), '0123456789');
  const web = await serveWeb({ folder });
  // A path without a file gets the index page, also when encoded slashes try to climb out of the
  // folder; fetch leaves %2f as it is. The last range starts at 10, one past the final byte, and
  // gets 416.
  const cases: [path: string, range: string, status: number, text: string][] = [
    ['/%', '', 400, 'The address is not readable.'],
    ['//', '', 200, '<head>app'],
    ['/%00', '', 200, '<head>app'],
    ['/..%2f..%2fetc%2fpasswd', '', 200, '<head>app'],
    ['/rise.wav', '', 200, '0123456789'],
    ['/rise.wav', 'bytes=2-4', 206, '234'],
    ['/rise.wav', 'bytes=7-', 206, '789'],
    ['/rise.wav', 'bytes=-2', 206, '89'],
    ['/rise.wav', 'bytes=10-', 416, ''],
  ];
  for (const [path, range, ...expected] of cases) {
    const response = await fetch(`http://localhost:${web.port}${path}`, { headers: { range } });
    assert.deepEqual([response.status, await response.text()], expected, path + range);
  }
  // On Linux this is a loopback address too, so a server that listened on all addresses would
  // answer here.
  await assert.rejects(fetch(`http://127.0.0.2:${web.port}/`), 'only on this address');
  await web.stop();
  rmSync(folder, { recursive: true });
});

test('records that make no sense to the partner end the work on them, and nothing else', async () => {
  const fields = ['learnLanguage', 'skills', 'tasks', 'temporaryTranscriptMessages', 'topic'];
  for (const field of fields) {
    // A new learner for each field, since the records are spoilt for good and the account is
    // deleted at the end of the round.
    const { token, uid, chatId } = await meet('');
    const odd = { booleanValue: true };
    await commit([change(`userAccount/${uid}`, { streak: odd, skillMetadata: odd })], token);
    for (const state of ['loading', 'giveFeedback', 'doAssessment']) {
      const handOver = { [field]: odd, messageState: { stringValue: state } };
      // The database itself accepts these values, as they are well formed. It is the work started
      // by the new messageState that can't use them.
      assert.equal((await commit([change(`chatsNBT/${chatId}`, handOver)], token)).status, 200);
    }
    assert.equal((await callBackend(services, 'DELETE /v3/user/account', { token })).status, 200);
  }
  // Compares only Ben's documents and, unlike assertUnharmed, doesn't search the output for stack
  // traces.
  assert.equal(await readBen(), bensData);
});
