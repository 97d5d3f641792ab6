import { platformGetDoc, platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { awaitSkillProgress } from './awaitSkillProgress';

jest.mock('@/core/platform/cloud/database', () => ({
  platformGetDoc: jest.fn(),
  platformOnSnapshotDocument: jest.fn(),
}));
jest.mock('../data/chatRecords', () => ({ getChatDocument: (id: string) => id }));

const skills = [{ id: 'greeting', oldProgress: 0.2, newProgress: 0.6 }];
const earlier = [{ id: 'greeting', oldProgress: 0, newProgress: 0.2 }];

type Look = { chat?: object; fromCache?: boolean } | 'refused';

const toSnapshot = ({ chat, fromCache = false }: Exclude<Look, string>) =>
  ({ exists: Boolean(chat), fromCache, data: () => chat }) as never;

/** The chat is read first, and then, unless that was enough, listened to. */
async function open(first: Look) {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const stopListening = jest.fn();
  const onSettled = jest.fn();
  jest.mocked(platformOnSnapshotDocument).mockReset().mockReturnValue(stopListening);
  jest.mocked(platformGetDoc).mockImplementation(async () => {
    if (first === 'refused') throw new Error(first);
    return toSnapshot(first);
  });
  const end = awaitSkillProgress('chat', onSettled);
  await jest.advanceTimersByTimeAsync(0);
  const [, listener] = jest.mocked(platformOnSnapshotDocument).mock.lastCall ?? [];
  const show = (look: Look) => {
    if (look === 'refused') listener?.error?.(new Error(look));
    else listener?.next(toSnapshot(look));
  };
  return { stopListening, onSettled, end, show };
}

afterEach(() => jest.useRealTimers());

test.each<[string, [Look, ...Look[]], unknown]>([
  ['it is there already', [{ chat: { skillProgress: skills } }], skills],
  ['it comes later', [{ chat: {} }, { chat: {} }, { chat: { skillProgress: skills } }], skills],
  [
    'the device first knows no such chat',
    [{ fromCache: true }, { fromCache: true }, { chat: { skillProgress: skills } }],
    skills,
  ],
  [
    'the device remembers that of an earlier visit',
    [
      { chat: { skillProgress: earlier }, fromCache: true },
      { chat: { skillProgress: earlier }, fromCache: true },
      { chat: { skillProgress: skills } },
    ],
    skills,
  ],
  ['there was nothing to assess', [{ chat: { skillProgress: [] } }], []],
  ['it comes empty', [{ chat: {} }, { chat: { skillProgress: [] } }], undefined],
  ['there is no such chat', [{}, {}], undefined],
  ['the chat is not theirs', ['refused'], undefined],
  ['the chat is theirs no longer', [{ chat: {} }, 'refused'], undefined],
])('the assessment: %s', async (_case, [first, ...looks], expected) => {
  const { show, onSettled } = await open(first);
  looks.forEach(show);
  jest.advanceTimersByTime(9999);
  expect(onSettled.mock.calls).toEqual([expected === undefined ? [] : [expected]]);
});

test('the learner waits ten seconds at most, and not at all once they have left', async () => {
  const patient = await open({ chat: {} });
  patient.show({ chat: {} });
  jest.advanceTimersByTime(9999);
  expect(patient.onSettled).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(patient.onSettled.mock.calls).toEqual([[]]);

  const gone = await open({ chat: {} });
  gone.end();
  jest.advanceTimersByTime(20000);
  expect(gone.onSettled).not.toHaveBeenCalled();
  expect(gone.stopListening).toHaveBeenCalled();
});
