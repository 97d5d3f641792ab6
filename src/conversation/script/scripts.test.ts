import { mxTrack } from '@/accounts/tracking/tracking';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import {
  platformDocUpdate,
  platformGetDoc,
  platformSetDoc,
  platformWriteAll,
} from '@/core/platform/cloud/database';
import type { AuthUser, UserAccount } from '@/core/records/account';
import type { ChatMessage, ChatMessageAction } from '@/core/records/message';
import { getBoolean } from '@/core/storage/keyValueStore';
import { h, t } from '@/i18n/text';
import { getMessagesFromConversation, hasOpenPreparedTurn } from '../data/messageStore';
import { handleContinueConversation } from './continuePrompt';
import { estimateLevel } from './levelEstimate';
import { mockMessage } from './mockMessage';
import { askForLearnLanguage } from './onboarding';
import { askForConversationLevel, introduceTutor } from './placementLines';
import type { MessageActionsDict, ScriptContext } from './scriptContext';
import { isTutorIntro, tutorWasEnabledDuringIntroReaction } from './tutorIntroduction';

jest.mock('@/core/backend/backend', () => ({ db: 'db' }));
jest.mock('@/core/platform/cloud/app', () => ({ platformDB: () => 'db' }));
jest.mock('@/core/backend/fetchFromAPI', () => ({ fetchFromAPI: jest.fn() }));
jest.mock('@/accounts/tracking/tracking', () => ({
  mxTrack: jest.fn(),
  trackActivity: jest.fn(),
}));
jest.mock('../data/messageStore', () => ({
  ...jest.requireActual('../data/messageStore'),
  deleteTutorMessages: jest.fn().mockResolvedValue(undefined),
  findMessagesAfterTimestamp: jest.fn().mockResolvedValue([{ ref: 'message' }]),
  getMessagesFromConversation: jest.fn(),
  hasOpenPreparedTurn: jest.fn(),
}));
jest.mock('@/core/platform/cloud/database', () => ({
  platformDoc: (_db: unknown, collection: string, id: string) => ({ path: `${collection}/${id}` }),
  platformSetDoc: jest.fn().mockResolvedValue(undefined),
  platformDocUpdate: jest.fn().mockResolvedValue(undefined),
  platformWriteAll: jest.fn().mockResolvedValue(undefined),
  platformGetDoc: jest.fn(),
  platformIncrement: (by: number) => `+${by}`,
  platformServerTimestamp: () => 'now',
}));

const learner = { uid: 'ann' } as AuthUser;

/** A chat screen without the screen: holds the messages and answers as the learner would. */
function openChat(user: AuthUser = learner) {
  let messages: ChatMessage[] = [];
  let actions: MessageActionsDict = {};
  const flags = { isTalkingToTutor: false, isSwitchingDisabled: false, areHelpersHidden: true };
  const context: ScriptContext = {
    user,
    userAccount: { userId: 'ann', mainLanguage: 'frFR', knownLanguage: 'enUS' } as UserAccount,
    transcriptId: 'chat',
    chatMessages: {
      value: [],
      setValue: (list) => {
        messages = list;
      },
      valueRef: {
        get current() {
          return messages;
        },
      },
    },
    messageActionsDict: {
      get current() {
        return actions;
      },
    },
    setMessageActionsDict: (dictionary) => {
      actions = dictionary;
    },
    setTalkingToTutor: (is) => {
      flags.isTalkingToTutor = is;
    },
    setDisablePartnerSwitching: (is) => {
      flags.isSwitchingDisabled = is;
    },
    hideHelpers: (are) => {
      flags.areHelpersHidden = are;
    },
    t,
    h,
  };
  return {
    context,
    flags,
    actions: () => actions,
    newest: () => messages[0] as ChatMessage,
    /** What was said, oldest first, each line cut short. */
    lines: () => messages.map(({ content }) => content.textKnown?.slice(0, 24)).reverse(),
    /** Presses the button with this caption, or gives this answer to the newest question. */
    async answer(answer: string) {
      const elements = (messages[0]?.content.actions ?? []) as ChatMessageAction[];
      const button = elements.find(({ text }) => text === answer);
      const field = elements.find(({ element }) => element !== 'button');
      if (!button && !field) throw new Error(`Nothing takes the answer "${answer}".`);
      (button ?? field)?.action(button ? undefined : answer);
      await jest.runAllTimersAsync();
    },
  };
}

async function post(step: Promise<unknown>) {
  await Promise.all([step, jest.runAllTimersAsync()]);
}

const updates = (path: string) =>
  jest
    .mocked(platformDocUpdate)
    .mock.calls.filter(([reference]) => reference.path === path)
    .map(([, fields]) => fields);

const chatWrites = () => updates('chatsNBT/chat');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a line of the tutor keeps its buttons here and only their captions in the database', async () => {
  const chat = openChat();
  const action = jest.fn();
  await post(
    mockMessage({
      ...chat.context,
      content: { textKnown: 'Sure?' },
      from: 'ai_tutor',
      to: 'ann',
      actions: [
        { element: 'button', text: 'Yes', action },
        { element: 'languageSelect', selectedLanguage: 'frFR', action },
      ],
    }),
  );
  const { id } = chat.newest();
  expect(id).toMatch(/^ai_tutor_\d+$/);
  const stored = {
    id,
    from: 'ai_tutor',
    to: 'ann',
    content: { type: 'ann', textKnown: 'Sure?', actions: ['Yes', ''] },
    createdAt: 'now',
    updatedAt: 'now',
    totalMsgsAtGeneration: 0,
    isUnsafe: false,
    isMockMessage: true,
  };
  expect(platformSetDoc).toHaveBeenCalledWith({ path: `chatsNBT/chat/messages/${id}` }, stored);
  const { createdAt, updatedAt, ...handedOver } = stored;
  const elements = [
    { element: 'button', text: 'Yes' },
    { element: 'languageSelect', selectedLanguage: 'frFR' },
  ];
  expect(chatWrites()).toEqual([
    {
      lastEditedBy: 'clientSide',
      lastSender: 'ai_tutor',
      currentReceiver: 'ann',
      messageState: 'loaded',
      temporaryTranscriptMessages: [
        { ...handedOver, content: { ...handedOver.content, actions: elements } },
      ],
    },
  ]);

  expect(chat.actions()[id]?.actions).toEqual(chat.newest().content.actions);
  await chat.answer('Yes');
  expect(action).toHaveBeenCalledTimes(1);
  expect(chat.flags).toMatchObject({ isTalkingToTutor: true, isSwitchingDisabled: true });
});

test.each([
  ['', { useRandomDelay: false }, 0],
  ['x'.repeat(20), {}, 1080],
  ['x'.repeat(500), {}, 3600],
  ['', {}, 3000],
  ['x'.repeat(500), { randomDelayAddition: -1500 }, 2100],
  ['x', { randomDelayAddition: -1500 }, 0],
])('a line is typed before it shows: %#', async (textKnown, options, delay) => {
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const chat = openChat();
  const line = { content: { textKnown }, from: 'ai_tutor', to: 'ann', onlyUpdateLocalState: true };
  const start = Date.now();
  const posting = mockMessage({ ...chat.context, ...line, useRandomDelay: true, ...options });
  expect(chat.newest()).toBeUndefined();
  await post(posting);
  expect(chat.newest()).toBeDefined();
  expect(Date.now() - start).toBe(delay);
  expect(platformSetDoc).not.toHaveBeenCalled();
});

test('the onboarding asks until two languages are known, then hands over to the partner', async () => {
  jest.mocked(platformGetDoc).mockResolvedValue({
    data: () => ({
      aiGender: 'FEMALE',
      conversationHandling: {
        isCustomConversation: true,
        description: { name: 'Emma', about: 'A park' },
      },
    }),
  } as never);
  const chat = openChat();
  const setFreeMode = jest.fn();
  const setShowPronunciation = jest.fn();
  await post(askForLearnLanguage({ ...chat.context, setFreeMode, setShowPronunciation }));
  await chat.answer('enUS');
  await chat.answer('enUS');
  await chat.answer('elGR');
  await chat.answer('No');
  await chat.answer('Sounds good!');
  expect(chat.lines()).toEqual([
    'Hi, what language do you',
    '🇺🇸 English',
    'And what language do you',
    '🇺🇸 English',
    'And what language do you',
    '🇬🇷 Greek',
    'Have you practiced speak',
    'No',
    "Perfect! Let's start wit",
    'Sounds good!',
  ]);
  expect(setFreeMode).toHaveBeenCalledWith(false);
  expect(setShowPronunciation.mock.calls).toEqual([[false]]);
  expect(updates('userAccount/ann').at(-1)).toEqual({ knownLanguage: 'elGR' });
  const writes = chatWrites();
  const description = { name: expect.stringMatching(/^[A-Z]\w+$/), about: 'A park' };
  const conversationHandling = expect.objectContaining({ description });
  expect(writes).toContainEqual(
    expect.objectContaining({
      learnLanguage: 'enUS',
      knownLanguage: 'elGR',
      conversationHandling,
    }),
  );
  expect(writes).toContainEqual(expect.objectContaining({ isLastUserMessagePredefined: true }));
  expect(writes.at(-1)).toMatchObject({
    lastSender: 'ann',
    currentReceiver: 'ai_conversationpartner',
    messageState: 'loading',
    'numberOfMessages.ann': 5,
    'numberOfMessages.total': 10,
  });
  expect(chat.newest().to).toBe('ai_tutor');
  expect(chat.flags).toEqual({
    isTalkingToTutor: false,
    isSwitchingDisabled: false,
    areHelpersHidden: false,
  });
});

describe('a chat that is opened again', () => {
  const stored = [
    { from: 'ann', to: 'ai_conversationpartner', content: { correctionStatus: 'corrected' } },
    { from: 'ai_conversationpartner', to: 'ann', content: {} },
    { from: 'ann', to: 'ai_conversationpartner', content: { correctionStatus: 'failed' } },
  ];
  const docs = stored.map((message, id) => ({ id: String(id), data: () => message }));

  async function reopen(isGuided = false) {
    const chat = openChat();
    const setConversationSetupDone = jest.fn();
    const setRewardedMessages = jest.fn();
    const nSentMsgsOnContinueRef = { current: 0 };
    const isOpen = jest.fn(() => true);
    const own = { isOpen, setConversationSetupDone, setRewardedMessages, nSentMsgsOnContinueRef };
    const settings = { ...own, isGuided, chatInputRef: { current: null } };
    await post(handleContinueConversation({ ...chat.context, ...settings }));
    expect(platformSetDoc).not.toHaveBeenCalled();
    return { ...chat, ...own };
  }

  test('goes on, with the answer that was still due', async () => {
    const chat = await reopen();
    jest.spyOn(console, 'error').mockImplementation();
    jest.mocked(getMessagesFromConversation).mockRejectedValueOnce(new Error('no network'));
    await chat.answer('Continue');
    expect(chat.flags.isSwitchingDisabled).toBe(true);

    jest.mocked(getMessagesFromConversation).mockResolvedValue({ snapshot: { docs } } as never);
    await chat.answer('Continue');
    expect(chat.context.chatMessages.valueRef.current).toMatchObject(
      stored.map((message, id) => ({ ...message, id: String(id) })),
    );
    expect(chatWrites()).toEqual([
      { messageState: 'loading', lastSender: 'ann', lastEditedBy: 'clientSide' },
    ]);
    expect(chat.nSentMsgsOnContinueRef.current).toBe(2);
    expect(chat.setRewardedMessages).toHaveBeenCalledWith(['0']);
    expect(chat.setConversationSetupDone.mock.calls).toEqual([[true]]);
    expect(chat.flags).toEqual({
      isTalkingToTutor: false,
      isSwitchingDisabled: false,
      areHelpersHidden: false,
    });
  });

  test.each([
    ['goes on with its prepared turn', true, 0],
    ['asks for the answer when no turn is prepared', false, 1],
  ])('in guided mode %s', async (_, hasTurn, handOvers) => {
    const chat = await reopen(true);
    jest.mocked(getMessagesFromConversation).mockResolvedValue({ snapshot: { docs } } as never);
    jest.mocked(hasOpenPreparedTurn).mockResolvedValue(hasTurn);
    await chat.answer('Continue');
    expect(chatWrites()).toHaveLength(handOvers);
  });

  test('starts anew, once, and in one step', async () => {
    const chat = await reopen();
    const [resume, startAnew] = chat.newest().content.actions as ChatMessageAction[];
    startAnew?.action();
    resume?.action();
    await jest.runAllTimersAsync();
    expect(getMessagesFromConversation).not.toHaveBeenCalled();
    expect(chat.newest()).toBeUndefined();
    const fields = {
      lastEditedBy: 'clientSide',
      lastSender: 'ann',
      messageState: 'loading',
      temporaryTranscriptMessages: [],
      numberOfMessages: { total: 0, ann: 0, ai_conversationpartner: 0 },
      waitingForLLM: { counter: 0, lastAmountPredefinedMessages: 0 },
    };
    const steps = [{ ref: 'message' }, { ref: { path: 'chatsNBT/chat' }, fields }];
    expect(jest.mocked(platformWriteAll).mock.calls).toEqual([[steps]]);
  });

  test('keeps everything when the learner leaves before it has started anew', async () => {
    const chat = await reopen();
    const [, startAnew] = chat.newest().content.actions as ChatMessageAction[];
    startAnew?.action();
    chat.isOpen.mockReturnValue(false);
    await jest.runAllTimersAsync();
    expect(platformWriteAll).not.toHaveBeenCalled();
  });
});

describe('the end of the placement', () => {
  const affiliates: Record<string, object> = {
    GOOD: { status: 'ann-lee' },
    BAD: { status: 'invalid' },
  };

  beforeEach(() => {
    jest.mocked(fetchFromAPI).mockImplementation(async (_route, options) => {
      const { code = '' } = (options?.body ?? {}) as { code?: string };
      if (code === 'SLOW') await new Promise((resolve) => setTimeout(resolve, 3100));
      if (code === 'NAMELESS') return Response.json({});
      return Response.json(affiliates[code] ?? affiliates.GOOD);
    });
  });

  test.each([
    {
      kind: 'a learner of another language confirms the level',
      options: { levelOnly: true },
      answers: ['Sounds good!'],
      outcome: ['A3'],
    },
    {
      kind: 'a learner of another language chooses a level',
      options: { levelOnly: true },
      answers: ['No', 'B1'],
      outcome: ['B1'],
    },
    {
      kind: 'a new learner is asked for source and name',
      answers: ['Sounds good!', 'google', 'Ann'],
      outcome: ['A3', 'Ann'],
    },
    {
      kind: 'whose name is known is not asked for it',
      options: { tempUserName: 'Ann' },
      answers: ['Sounds good!', 'referral', 'GOOD'],
      outcome: ['A3'],
    },
    {
      kind: 'a code that is not refused is valid, whoever it belongs to',
      options: { tempUserName: 'Ann' },
      answers: ['Sounds good!', 'referral', 'NAMELESS'],
      outcome: ['A3'],
    },
    {
      kind: 'without a valid code in time the learner may skip it',
      options: { user: { uid: 'ann', displayName: 'Ann' } as AuthUser },
      answers: ['Sounds good!', 'referral', 'BAD', 'SLOW', 'Skip'],
      outcome: ['A3'],
    },
  ])('$kind', async ({ options, answers, outcome }) => {
    const chat = openChat();
    const onUserSettingsDefined = jest.fn();
    const settings = { conversationLevelEstimate: 'A3', onUserSettingsDefined } as const;
    await post(askForConversationLevel({ ...chat.context, ...settings, ...options }));
    expect(chatWrites().at(-1)).toMatchObject({ messageState: 'correctButDontRespond' });
    for (const answer of answers) {
      expect(onUserSettingsDefined).not.toHaveBeenCalled();
      await chat.answer(answer);
    }
    expect(onUserSettingsDefined.mock.calls).toEqual([outcome]);
    expect(mxTrack).toHaveBeenCalledWith({
      event: 'KLB_placement_level_estimation',
      properties: {
        acceptedGivenLevel: answers[0] !== 'No',
        estimatedLevel: 'A3',
        chosenLevel: outcome[0],
        learnLanguage: 'frFR',
      },
    });
  });

  test.each([
    ['an estimate comes at once', { conversationLevelEstimate: 'A3' }, [1, 1]],
    ['a delayed one is typed first', { conversationLevelEstimate: 'A3', delay: true }, [0, 1]],
    ['the choice of all levels never waits', { noEstimate: true, delay: true }, [1, 1]],
    ['with neither, nothing is asked', {}, [0, 0]],
  ] as const)('%s', async (_, options, [atOnce, inTheEnd]) => {
    const chat = openChat();
    askForConversationLevel({ ...chat.context, onUserSettingsDefined() {}, ...options });
    await jest.advanceTimersByTimeAsync(100);
    expect(chat.lines()).toHaveLength(atOnce);
    await jest.runAllTimersAsync();
    expect(chat.lines()).toHaveLength(inTheEnd);
  });

  test('the tutor introduces itself, then the chat closes', async () => {
    const chat = openChat();
    const finalAction = jest.fn(() => expect(chat.lines()).toHaveLength(3));
    await post(introduceTutor({ ...chat.context, tutorName: 'Nora', finalAction }));
    expect(chat.lines()[0]).toBe("It's great to meet you, ");
    expect(finalAction).toHaveBeenCalledTimes(1);
  });

  test.each([
    [[], 'A1'],
    [['C2'], 'B3'],
    [['A2', 'B1', 'A1'], 'A3'],
    [['A1', 'A1', 'B3', 'B3'], 'B1'],
    [['A1', 'B1'], 'A2'],
  ])('estimates %j make %s', (estimates, level) => {
    expect(estimateLevel(estimates)).toBe(level);
  });
});

test('a learner who finds the tutor during its introduction is praised, on this device only', async () => {
  const chat = openChat();
  const beginning = () => isTutorIntro(chat.context.chatMessages.valueRef.current);
  await post(tutorWasEnabledDuringIntroReaction(chat.context));
  expect(beginning()).toBe(2);
  await chat.answer('👍');
  expect(chat.newest()).toMatchObject({ from: 'ann', content: { textKnown: 'Great!' } });
  expect(beginning()).toBe(1);
  expect(getBoolean('introducedTutor')).toBe(true);
  expect(platformSetDoc).not.toHaveBeenCalled();

  const toPartner = { from: 'ann', to: 'ai_conversationpartner' };
  expect(isTutorIntro([toPartner, ...Array(4).fill(chat.newest())])).toBe(0);
  expect(isTutorIntro([toPartner, ...Array(5).fill(chat.newest())])).toBe(1);
});
