import { checkForUpdate, fetchUpdate } from '../platform/cloud/updates';
import type { AuthUser, UserAccount } from '../records/account';
import { remove } from '../storage/keyValueStore';
import { canAskForAppReview, onFetchUpdateAsync, versionNumberGreaterThan } from './appUpdate';
import {
  chatIsLoadingMessage,
  getLowestActivePackIndex,
  getScoreMessageCount,
  numbersToStreakFillType,
  preventLoadingTrigger,
  reverseDictionary,
} from './chatHelpers';

jest.mock('../platform/cloud/updates');

const toPartner = { from: 'ada', to: 'ai_conversationpartner' };
const toTutor = { from: 'ada', to: 'ai_tutor' };

test.each([
  ['completes the chat', toPartner, 4, 0.8, 5, false, true],
  ['goes to the tutor', toTutor, 4, 0.8, 5, false, false],
  ['leaves one to go', toPartner, 3, 0.6, 5, false, false],
  ['is in a chat without a length', toPartner, 3, 0, 0, false, false],
  ['is the last one without an account', toTutor, 7, 0, 20, true, true],
  ['is the last but one without an account', toTutor, 6, 0, 20, true, false],
])(
  'no reply when the message %s',
  (_, message, count, completion, required, isAnonymous, expected) => {
    const user = { uid: 'ada', isAnonymous } as AuthUser;
    expect(preventLoadingTrigger(message, count, completion, user, required)).toBe(expected);
  },
);

const learnerAt = (activeLevel: string) =>
  ({
    mainLanguage: 'esES',
    skillMetadata: { esES: { activeLevel, lowestActivePackIndex: 3 } },
  }) as unknown as UserAccount;

test('the length of a chat follows the level, that of a placement does not', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const lengths = ['A1', 'A2', 'A3', 'B1', 'B2', 'B3', 'C1', 'unknown'].map((level) =>
    getScoreMessageCount(learnerAt(level), 'noPlacement'),
  );
  expect(lengths).toEqual([5, 5, 8, 8, 12, 12, 5, 5]);
  expect(getScoreMessageCount(learnerAt('B3'), 'newLang')).toBe(7);
  expect(getScoreMessageCount(null)).toBe(5);
});

test('a reply is awaited before the first message and after the learner spoke', () => {
  expect(chatIsLoadingMessage([], 'ada')).toBe(true);
  expect(chatIsLoadingMessage([toPartner, { from: 'ai_tutor' }], 'ada')).toBe(true);
  expect(chatIsLoadingMessage([{ from: 'ai_tutor' }, toPartner], 'ada')).toBe(false);
});

test('look-ups give a default for what is missing', () => {
  expect(getLowestActivePackIndex(learnerAt('A1'), false)).toBe(4);
  expect(getLowestActivePackIndex(null)).toBe(0);
  expect(numbersToStreakFillType([3, 7, 0])).toEqual(['streak', undefined, 'empty']);
  expect(reverseDictionary({ a: 'x', b: 'y' })).toEqual({ x: 'a', y: 'b' });
  expect(() => reverseDictionary({ a: 'x', b: 'x' })).toThrow('Values are not unique');
});

test.each([
  ['2.10.0', '2.9.9', true],
  ['2.7', '2.7.0', false],
  ['2.7.0', '2.7', false],
  ['3', '2.99', true],
  ['2.99', '3', false],
  [undefined, '1', false],
  ['1', undefined, false],
])('version %s is newer than %s: %s', (a, b, expected) => {
  expect(versionNumberGreaterThan(a, b)).toBe(expected);
});

test('a review is asked for three times in 180 days, never twice in a week', () => {
  remove('appReviewDates');
  jest.useFakeTimers();
  const answers = [0, 6, 8, 16, 24, 179, 181].map((day) => {
    jest.setSystemTime(day * 24 * 60 * 60 * 1000 + 1);
    return canAskForAppReview();
  });
  expect(answers).toEqual([true, false, true, true, false, false, true]);
  jest.useRealTimers();
});

test('the check for an update is done before its download, and after a failure', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const steps: unknown[] = [];
  const check = () =>
    onFetchUpdateAsync(
      (isNew) => steps.push(isNew),
      () => steps.push('done'),
    );
  jest.mocked(checkForUpdate).mockResolvedValueOnce(true).mockRejectedValueOnce('offline');
  jest.mocked(fetchUpdate).mockResolvedValueOnce(true);
  await check();
  await check();
  expect(steps).toEqual(['done', true, 'done']);
});
