import { readAccount } from './account';
import { readChat } from './chat';
import { readMessage } from './message';
import { reportOddRecordsTo } from './reading';

const report = jest.fn();
reportOddRecordsTo(report);
beforeEach(() => report.mockClear());

let documents = 0;
const stored = (data: object) => ({ id: `d${++documents}`, data: () => data });
const now = { seconds: 1, toMillis: () => 1000 };
const message = {
  from: 'ana',
  to: 'ai_tutor',
  content: { textLearn: 'Hola' },
  createdAt: now,
  updatedAt: now,
  totalMsgsAtGeneration: 3,
  isUnsafe: false,
};

test('a sound document stays as it is, with unknown fields and unconfirmed times', () => {
  const account = {
    termsAcceptedDate: null,
    streak: { current: 2, longest: 3, lastUpdated: null, frozen: true },
    proficiencyLastUpdated: { esES: null, frFR: now },
    loops: { didGetWelcomeEmail: true },
  };
  const chat = { userIds: ['ana'], conversationHandling: { prompt: 'p', description: { a: 'b' } } };
  const pending = { ...message, createdAt: null, content: { textKnown: '', words: [1] } };
  const document = stored(pending);

  expect(readAccount(stored(account))).toStrictEqual(account);
  expect(readChat(stored(chat))).toStrictEqual(chat);
  expect(readMessage(document)).toStrictEqual({ ...pending, id: document.id });
  expect(readMessage(stored({ dummy: true }))).toBeUndefined();
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['content', { textLearn: 12, textKnown: {} }, { textLearn: '12' }],
  ['content', { actions: [null, 'Yes'] }, { actions: ['Yes'] }],
  ['createdAt', 'yesterday', null],
  ['totalMsgsAtGeneration', '7', 7],
  ['exerciseData', { type: 'dance', data: { extraWords: 'el' } }, { data: {} }],
])('a message with %s %j is read with %j', (field, value, expected) => {
  const document = stored({ ...message, [field]: value });
  expect(readMessage(document)).toStrictEqual({ ...message, id: document.id, [field]: expected });
  expect(report).toHaveBeenCalledTimes(1);
});

test.each([undefined, 'Hola'])(
  'a message with the content %j is left out and reported',
  (content) => {
    expect(readMessage(stored({ ...message, content }))).toBeUndefined();
    expect(report).toHaveBeenCalledTimes(1);
  },
);

test('an odd account keeps all that is sound', () => {
  const skill = { currentProgress: 0.5, lastUsedInConversation: 1 };
  const account = readAccount(
    stored({
      score: '12',
      streak: { current: 2, lastUpdated: 'today', streakBuffer: [1, null, 3] },
      skillMetadata: {
        esES: { activeLevel: 'C1', activeSkills: { a: null, b: skill } },
        frFR: null,
      },
    }),
  );
  expect(account).toStrictEqual({
    score: 12,
    streak: { current: 2, longest: 0, streakBuffer: [1, 0, 3] },
    skillMetadata: { esES: expect.objectContaining({ activeLevel: 'B3', chatsFinished: 0 }) },
  });
  expect(account?.skillMetadata?.esES?.activeSkills).toEqual({ b: skill });
  expect(report.mock.calls[0]?.[0].message).toMatch(/skillMetadata\.esES\.activeSkills\.a\b/);
});

test('an odd chat is reported once, by its fields and without their values', () => {
  const task = { taskText: 'Greet', achieved: false };
  const document = stored({ userIds: [], created: 'a secret', tasks: [task, null] });
  readChat(document);
  expect(readChat(document)).toStrictEqual({
    userIds: [],
    tasks: [task, { taskText: '', achieved: false }],
  });
  expect(report.mock.calls).toEqual([
    [new Error(`The chat ${document.id} has odd fields: created, tasks.1`)],
  ]);
});
