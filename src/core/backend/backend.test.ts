import { processFlags } from '../config/flags';
import type { AuthUser } from '../records/account';
import { fullApiRoutes, userAPIEndpoints } from './apiRoutes';
import { authFB } from './backend';
import { deleteAllUserDataInCollection, getTTS, translateText } from './dataOperations';
import { fetchFromAPI } from './fetchFromAPI';

jest.mock('./backend', () => ({ authFB: { currentUser: null }, db: {} }));

const signIn = (user: object | null) => Object.assign(authFB, { currentUser: user });

const leaver = { getIdToken: async () => 'of the leaver' } as AuthUser;

const fetchMock = jest.fn();
const sent = () => {
  const [address, request] = fetchMock.mock.lastCall;
  return { address, ...request, body: request.body && JSON.parse(request.body) };
};

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  globalThis.fetch = fetchMock.mockReset().mockResolvedValue(Response.json({}));
  processFlags.useDevApi = false;
  signIn({ getIdToken: async () => 'token' });
});

test('routes', () => {
  expect(fullApiRoutes.POST_CHAT_UTIL_CREATE_TTS).toBe('/v3/chatUtil/tts');
  expect(fullApiRoutes.GET_LOOPS_SUBSCRIPTION_STATUS).toBe('/v3/loops/loops/subscription');
  expect(fullApiRoutes['/v3/user/account']).toBe('DELETE_USER_ACCOUNT');
  expect(userAPIEndpoints['/account']).toBe('DELETE_ACCOUNT');
});

describe('a request', () => {
  const headers = { 'Content-Type': 'application/json', Authorization: 'Bearer token' };

  test('goes to the backend in the name of who is signed in', async () => {
    await fetchFromAPI(fullApiRoutes.POST_LLM_REQUEST, { body: { task: 'a' } });
    expect(sent()).toEqual({
      address: 'http://localhost:5003/talvora-local/europe-west1/apiv3/v3/llm/magic3',
      method: 'POST',
      headers,
      body: { task: 'a' },
    });

    processFlags.useDevApi = true;
    await fetchFromAPI(fullApiRoutes.GET_CHAT_UTIL_STT_TOKEN, { method: 'GET' });
    expect(sent().address).toMatch(/\/apiv3dev\/v3\/chatUtil\/speechToken$/);
    expect(sent()).toMatchObject({ method: 'GET', headers, body: undefined });
  });

  test('carries the token of whom it names, or of who was signed in when it was made', async () => {
    const request = fetchFromAPI(fullApiRoutes.POST_LLM_REQUEST);
    signIn(null);
    await request;
    expect(sent().headers.Authorization).toBe('Bearer token');
    await fetchFromAPI(fullApiRoutes.POST_USER_RESET_PASSWORD);
    expect(sent().headers.Authorization).toBe('Bearer null');

    await deleteAllUserDataInCollection(leaver);
    expect(sent().headers.Authorization).toBe('Bearer of the leaver');
  });

  test('fails unless the answer is a success', async () => {
    fetchMock.mockResolvedValueOnce(new Response(null, { status: 204 }));
    await expect(fetchFromAPI('/v3/llm/a')).resolves.toHaveProperty('status', 204);
    fetchMock.mockResolvedValueOnce(new Response('', { status: 500 }));
    await expect(fetchFromAPI('/v3/llm/a')).rejects.toThrow(
      /^fetchfromApi to \/v3\/llm\/a failed\. See firebase functions logs\.\nResponse: .*500/,
    );
    fetchMock.mockRejectedValueOnce(new TypeError('no network'));
    await expect(fetchFromAPI('/v3/llm/a')).rejects.toThrow('no network');
  });
});

test('a refused deletion of the account is a failure', async () => {
  fetchMock.mockResolvedValueOnce(new Response('', { status: 403 }));
  await expect(deleteAllUserDataInCollection(leaver)).rejects.toThrow('/v3/user/account failed');
});

describe('speech', () => {
  const pause = '<break time="300ms"/>';

  test('at the normal speed is the text without emoji', async () => {
    fetchMock.mockResolvedValueOnce(Response.json({ url: 'u', fileName: 'f', more: 1 }));
    await expect(getTTS('Hi 😀', 'enUS', 'normal', 'FEMALE', 7)).resolves.toEqual({
      url: 'u',
      fileName: 'f',
    });
    expect(sent().body).toEqual({
      accent: 'enUS',
      speakingRate: 0.9,
      voiceSessionHash: 7,
      text: 'Hi ',
      ssmlGender: 'FEMALE',
    });
  });

  test.each([
    ['one two three', `one${pause}two${pause}three`],
    ['two  gaps', `two${pause}${pause}gaps`],
    ['Tom & Jerry </speak>', `Tom${pause}&amp;${pause}Jerry${pause}&lt;/speak&gt;`],
    ['😀', ''],
  ])('at the slow speed pauses after each word: %s', async (text, inside) => {
    await getTTS(text, 'enUS', 'slow');
    expect(sent().body).toEqual({
      accent: 'enUS',
      speakingRate: 0.6,
      ssml: `<speak>${inside}</speak>`,
    });
  });

  test('that fails is told apart from audio', async () => {
    fetchMock.mockResolvedValueOnce(new Response('', { status: 500 }));
    await expect(getTTS('Hi', 'enUS', 'fast')).resolves.toBe(1);
  });
});

describe('translation', () => {
  test('asks with the context in front', async () => {
    fetchMock.mockResolvedValueOnce(Response.json({ translation: 'Bank' }));
    await expect(translateText('bank', 'enUS', 'deDE', 'the river')).resolves.toBe('Bank');
    expect(sent().body).toEqual({
      toTranslate: 'the river\nbank',
      targetLang: 'deDE',
      sourceLang: 'enUS',
    });
  });

  test.each([
    ['text', 'enUS', 'enUS'],
    ['text', undefined, 'enUS'],
    [' ', 'enUS', 'enUS'],
    [' ', 'deDE', 'enUS'],
  ])('needs no request for %j from %s to %s', async (text, source, target) => {
    await expect(translateText(text, source, target)).resolves.toBe(text);
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test('that fails is a failure', async () => {
    fetchMock.mockRejectedValueOnce(new TypeError('no network'));
    await expect(translateText('text', 'deDE', 'enUS')).rejects.toThrow('no network');
  });
});
