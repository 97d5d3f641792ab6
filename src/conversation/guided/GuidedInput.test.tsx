import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { translateText } from '@/core/backend/dataOperations';
import type { UserAccount } from '@/core/records/account';
import type { ChatMessage, ExerciseData } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, mendedMessageAtom } from '@/core/state/chatScreenAtoms';
import { freeModeAtom } from '@/core/state/chatSettingsAtoms';
import { getMediaVolume } from '@/speech/mediaVolume';
import { loadTTS, playTextToSpeech, stopAllTTS } from '@/speech/playback';
import { sendMessage } from '../input/sentMessage';
import { GuidedInput } from './GuidedInput';

jest.mock('@/core/backend/dataOperations', () => ({ translateText: jest.fn() }));
jest.mock('@/speech/mediaVolume', () => ({ getMediaVolume: jest.fn() }));
jest.mock('@/speech/playback', () => ({
  loadTTS: jest.fn(),
  playTextToSpeech: jest.fn(),
  stopAllTTS: jest.fn(),
}));
jest.mock('@/speech/sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName: jest.fn() },
}));
jest.mock('../input/sentMessage', () => ({ sendMessage: jest.fn() }));
jest.mock('@/speech/pronunciation/PronunciationExerciseCard', () => {
  const { Button } = require('react-native');
  return {
    PronunciationExerciseCard: ({ translation, onCorrect }: Props) => (
      <Button title={`Read: ${translation.value}`} onPress={onCorrect} />
    ),
  };
});

type Props = { translation: { value?: string }; onCorrect: () => void };

const store = getDefaultStore();
const message = (id: string, from: string, fields = {}) =>
  ({ id, from, to: 'ada', content: {}, totalMsgsAtGeneration: 0, ...fields }) as ChatMessage;
const greeting = message('greeting', 'ai_conversationpartner');
const turn = (id: string, exerciseData?: ExerciseData) =>
  message(id, 'ada', {
    content: { textLearn: 'Soy Ada.', textKnown: `means ${id}` },
    exerciseData,
  });
const shuffle = turn('one', {
  type: 'shuffle',
  data: { answerSentenceWords: ['Soy', 'Ada.'], extraWords: ['es'] },
});
const cloze = turn('two', {
  type: 'cloze',
  data: { sentence: '_ Ada.', answer: 'Soy', incorrectOptions: ['Es'] },
});

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const sent = () => jest.mocked(sendMessage).mock.calls.map(([, { id }]) => id);
const shows = (text: string) => screen.queryByText(text) !== null;
const offer = (next: ChatMessage) => screen.rerender(<GuidedInput preparedTurn={next} />);
async function press(...names: string[]) {
  for (const name of names) fireEvent.press(screen.getByRole('button', { name }));
  await pass(0);
}
async function start(first: ChatMessage) {
  render(<GuidedInput preparedTurn={first} />);
  await pass(2000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.set(userAccountAtom, { mainLanguage: 'esES', knownLanguage: 'enUS' } as UserAccount);
  store.set(chatMessagesAtom, [greeting]);
  store.set(freeModeAtom, false);
  jest.mocked(getMediaVolume).mockResolvedValue(1);
  jest.mocked(loadTTS).mockImplementation(async (sentence, _, speech) => {
    speech.current = { sentence, url: 'speech' };
  });
  jest.mocked(sendMessage).mockImplementation((_, said) => {
    store.set(chatMessagesAtom, (messages) => [said, ...messages]);
  });
});
afterEach(() => jest.useRealTimers());

test('an exercise waits for the partner, and two seconds for each turn', async () => {
  store.set(chatMessagesAtom, [message('question', 'ai_tutor')]);
  await start(shuffle);
  expect(screen.toJSON()).toBeNull();

  act(() => store.set(chatMessagesAtom, [greeting]));
  await pass(1500);
  offer(cloze);
  await pass(1999);
  expect(shows('Thinking...')).toBe(true);
  await pass(1);
  expect([shows('means one'), shows('means two')]).toEqual([false, true]);
});

test('who has answered freely, or mends a message, gets no exercise until the partner has replied', async () => {
  const answer = message('own words', 'ada');
  store.set(chatMessagesAtom, [answer, greeting]);
  await start(shuffle);
  expect(shows('Thinking...')).toBe(true);

  act(() => store.set(chatMessagesAtom, [{ ...greeting, id: 'reply' }, answer, greeting]));
  offer(cloze);
  await pass(2000);
  expect(shows('means two')).toBe(true);
  act(() => store.set(mendedMessageAtom, answer));
  expect(shows('means two')).toBe(false);
  act(() => store.set(mendedMessageAtom, null));
});

test('words in order are sent once, after their speech, and never offered again', async () => {
  await start(shuffle);
  await press('Soy', 'Ada.', 'Submit');
  expect(shows('Correct!')).toBe(true);
  expect(sent()).toEqual([]);
  await press('Submit');
  act(() => jest.mocked(playTextToSpeech).mock.calls[0]?.[1]?.());
  await pass(20_000);
  expect(sent()).toEqual(['one']);
  expect(store.get(chatMessagesAtom)[0]?.totalMsgsAtGeneration).toBe(1);

  screen.unmount();
  await start(shuffle);
  expect(shows('Thinking...')).toBe(true);
});

test.each([
  ['a silent phone', 0.05, 500],
  ['speech that never ends', 1, 10_000],
])('with %s the sentence is sent all the same', async (_, volume, time) => {
  jest.mocked(getMediaVolume).mockResolvedValue(volume);
  await start(shuffle);
  await press('Soy', 'Ada.', 'Submit');
  await pass(time - 1);
  expect(sent()).toEqual([]);
  await pass(1);
  expect(sent()).toEqual(['one']);
});

test('the third check brings hints, which lead to the sentence', async () => {
  await start(shuffle);
  await press('es', 'Submit', 'Submit');
  expect([shows('Try again!'), shows('Get hint')]).toEqual([true, false]);
  await press('Submit', 'Get hint', 'Get hint');
  expect(shows('Construct the sentence')).toBe(true);
  await press('Submit');
  expect(shows('Correct!')).toBe(true);
});

test('what was solved is sent, also when a newer turn is on its way', async () => {
  await start(cloze);
  offer(shuffle);
  await press('Soy');
  await pass(500);
  expect(sent()).toEqual(['two']);
  expect(stopAllTTS).not.toHaveBeenCalled();
  act(() => store.set(chatMessagesAtom, (said) => [{ ...greeting, id: 'reply' }, ...said]));
  await pass(2000);
  expect(shows('means one')).toBe(true);
});

test('a turn without exercise or meaning is translated and read aloud', async () => {
  jest.mocked(translateText).mockResolvedValue('I am Ada.');
  await start(message('three', 'ada', { content: { textLearn: 'Soy Ada.' } }));
  expect(jest.mocked(translateText).mock.calls).toEqual([['Soy Ada.', 'esES', 'enUS']]);
  await press('Read: I am Ada.');
  expect(sent()).toEqual([]);
  await pass(1000);
  expect(store.get(chatMessagesAtom)[0]?.exerciseData).toEqual({ type: 'pronounce' });
});

test.each([
  ['an unknown exercise', turn('four', { type: 'free' })],
  ['an exercise without its words', turn('five', { type: 'shuffle' })],
  ['a turn that never comes', undefined],
])('from %s the learner gets to free mode', async (_, preparedTurn) => {
  render(<GuidedInput preparedTurn={preparedTurn} />);
  await pass(8000);
  await press('Speak freely');
  expect(store.get(freeModeAtom)).toBe(true);
});
