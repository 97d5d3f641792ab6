import { platformOnSnapshotDocument } from '@/core/platform/cloud/database';
import { awaitSkillProgress } from './awaitSkillProgress';

jest.mock('@/core/platform/cloud/database', () => ({ platformOnSnapshotDocument: jest.fn() }));
jest.mock('../data/chatRecords', () => ({ getChatDocument: (id: string) => id }));

const skills = [{ id: 'greeting', oldProgress: 0.2, newProgress: 0.6 }];

type Look = { chat?: object; fromCache?: boolean } | 'refused';

function open() {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const stopListening = jest.fn();
  const onSettled = jest.fn();
  jest.mocked(platformOnSnapshotDocument).mockReturnValue(stopListening);
  const end = awaitSkillProgress('chat', onSettled);
  const [, listener] = jest.mocked(platformOnSnapshotDocument).mock.lastCall ?? [];
  const show = (look: Look) => {
    if (look === 'refused') return listener?.error?.(new Error(look));
    const { chat, fromCache = false } = look;
    listener?.next({ exists: Boolean(chat), fromCache, data: () => chat } as never);
  };
  return { stopListening, onSettled, end, show };
}

afterEach(() => jest.useRealTimers());

test.each<[string, Look[], unknown]>([
  ['it is there already', [{ chat: { skillProgress: skills } }], skills],
  ['it comes later', [{ chat: {} }, { chat: { skillProgress: skills } }], skills],
  [
    'the device first knows no such chat',
    [{ fromCache: true }, { chat: { skillProgress: skills } }],
    skills,
  ],
  ['there was nothing to assess', [{ chat: { skillProgress: [] } }], []],
  ['it comes empty', [{ chat: {} }, { chat: { skillProgress: [] } }], undefined],
  ['there is no such chat', [{}], undefined],
  ['the chat is not theirs', ['refused'], undefined],
])('the assessment: %s', (_case, looks, expected) => {
  const { show, onSettled, stopListening } = open();
  looks.forEach(show);
  jest.advanceTimersByTime(20000);
  expect(onSettled.mock.calls).toEqual([expected === undefined ? [] : [expected]]);
  expect(stopListening).toHaveBeenCalled();
});

test('the learner waits ten seconds at most, and not at all once they have left', () => {
  const patient = open();
  patient.show({ chat: {} });
  jest.advanceTimersByTime(9999);
  expect(patient.onSettled).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(patient.onSettled.mock.calls).toEqual([[]]);

  const gone = open();
  gone.end();
  jest.advanceTimersByTime(20000);
  expect(gone.onSettled).not.toHaveBeenCalled();
  expect(gone.stopListening).toHaveBeenCalled();
});
