import { platformDocUpdate } from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import {
  updateVocabularyProficiency,
  updateVocabularyProgress,
  updateWordProgress,
} from './vocabulary';

jest.mock('@/core/backend/backend', () => ({ authFB: { currentUser: { uid: 'anna' } } }));
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => ({}) }));
jest.mock('@/core/backend/backendUrl', () => ({ getBackendUrl: () => 'https://backend/' }));
jest.mock('@/core/backend/fetchFromAPI', () => ({
  getHTTPBody: async ({ body }: { body: object }) => ({ body: JSON.stringify(body) }),
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: object, path: string, id: string) => `${path}/${id}`,
  platformDocUpdate: jest.fn(async () => {}),
  platformServerTimestamp: () => 'now',
}));

const now = new Date('2024-05-10T12:00Z').getTime();
const DAY_MS = 86_400_000;
const anna = { uid: 'anna' } as AuthUser;
const request = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now });
  jest.spyOn(console, 'error').mockImplementation();
  globalThis.fetch = request;
  request.mockResolvedValue({ ok: true, json: async () => 'answer' });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const at = (time: number) => ({ toMillis: () => time });

test.each<[string, object | undefined, boolean]>([
  ['never', undefined, true],
  ['for another language only', { frFR: at(now) }, true],
  ['a day ago', { deDE: at(now - DAY_MS) }, false],
  ['longer ago', { deDE: at(now - DAY_MS - 1) }, true],
  ['a moment ago, not confirmed yet', { deDE: null }, false],
])('words that were scored %s', async (_case, proficiencyLastUpdated, isDue) => {
  const account = { mainLanguage: 'deDE', proficiencyLastUpdated } as UserAccount;
  await updateVocabularyProficiency(account, 'anna');
  const sent = { body: '{"lang":"deDE"}' };
  const stamp = { 'proficiencyLastUpdated.deDE': 'now' };
  expect(request.mock.calls).toEqual(isDue ? [['https://backend/updateProficiency', sent]] : []);
  expect(jest.mocked(platformDocUpdate).mock.calls).toEqual(
    isDue ? [['userAccount/anna', stamp]] : [],
  );
});

test.each([
  ['refuses, the day counts as done', () => Promise.resolve({ ok: false, status: 500 }), 1],
  ['cannot be reached, the next start asks again', () => Promise.reject(new Error('offline')), 0],
])('when the backend %s', async (_case, answer, stamps) => {
  request.mockImplementation(answer);
  await updateVocabularyProficiency({ mainLanguage: 'deDE' } as UserAccount, 'anna');
  expect(platformDocUpdate).toHaveBeenCalledTimes(stamps);
  expect(console.error).toHaveBeenCalledTimes(1 - stamps);
});

test('reports words to the parser of their language', async () => {
  expect(await updateVocabularyProgress('deDE', [], [], anna)).toBe('answer');
  expect(await updateWordProgress('nbNO', [], anna)).toBe('answer');
  expect(request.mock.calls).toEqual([
    [
      'https://backend/py_vocabParsing_2',
      {
        body: '{"transcript":[],"learnLanguage":"deDE","function":"parseTranscript","favoritedWords":[]}',
      },
    ],
    [
      'https://backend/py_vocabParsing_0',
      { body: '{"words":[],"learnLanguage":"nbNO","function":"updateWordProficiency"}' },
    ],
  ]);
});

test('a refused or endless report fails', async () => {
  request.mockResolvedValue({ ok: false, status: 500 });
  await expect(updateVocabularyProgress('deDE', [], [], anna)).rejects.toThrow(
    /^fetchfromApi to .*_2 failed/,
  );
  expect(await updateWordProgress('deDE', [], anna)).toBeNull();

  request.mockReturnValue(new Promise(() => {}));
  const endless = expect(updateWordProgress('deDE', [], anna)).rejects.toThrow('Request Timeout');
  await jest.advanceTimersByTimeAsync(8000);
  await endless;
});
