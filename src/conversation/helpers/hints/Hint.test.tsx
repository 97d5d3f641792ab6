import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { clearChatHelperStates } from '@/conversation/data/chatHelperStates';
import { askLanguageModel } from '@/core/backend/languageModel';
import type { UserAccount } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import { chatMessagesAtom, inputMessageAtom, transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { Hint } from './Hint';

jest.mock('@/core/backend/languageModel', () => ({ askLanguageModel: jest.fn() }));
jest.mock('@/core/backend/dataOperations', () => ({
  translateText: async (text: string) => `meaning of ${text}`,
}));
jest.mock('@/core/backend/fetchFromAPI', () => ({}));
jest.mock('@/speech/playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('@/speech/pronunciation/PronunciationExerciseCard', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    PronunciationExerciseCard: (props: { textToPronounce: string; onCorrect: () => void }) => (
      <Text onPress={props.onCorrect}>{`read ${props.textToPronounce}`}</Text>
    ),
  };
});

let store: ReturnType<typeof createStore>;
let requests: { resolve: (answer: unknown) => void; reject: (error: Error) => void }[];

beforeEach(() => {
  jest.useFakeTimers();
  clearChatHelperStates();
  store = createStore();
  store.set(userAccountAtom, { mainLanguage: 'jaJP', knownLanguage: 'enUS' } as UserAccount);
  store.set(transcriptIdAtom, 'chat');
  requests = [];
  jest
    .mocked(askLanguageModel)
    .mockImplementation(() => new Promise((resolve, reject) => requests.push({ resolve, reject })));
});

const open = () =>
  render(
    <Provider store={store}>
      <Hint learnLanguage="jaJP" knownLanguage="enUS" />
    </Provider>,
  );
const speak = (from = 'ai_conversationpartner') =>
  act(async () => store.set(chatMessagesAtom, (older) => [{ from } as ChatMessage, ...older]));
const answer = (place: number, ...hints: object[]) =>
  act(async () => requests[place]?.resolve(hints));
const yes = { textLearn: 'はい、そうです。', textKnown: 'Yes, it is.' };
const no = { textLearn: 'いいえ。', textKnown: 'No.' };

test('hints are marked where cut off, get a missing meaning, and near copies are left out', async () => {
  await speak();
  open();
  await answer(
    0,
    { textLearn: 'a', textKnown: 'I like the dogs' },
    { textLearn: 'b', textKnown: 'I like the hogs' },
    { textLearn: 'c', textKnown: 'I like the hair' },
    { textLearn: 'd', textKnown: 'Well, you', finishReason: 'maxTokens' },
    { textLearn: 'e', finishReason: 'maxTokens' },
  );
  const shown = screen.getAllByRole('button', { name: /^Say/ });
  expect(shown.map(({ props }) => props.accessibilityLabel.slice('Say... '.length))).toEqual([
    'I like the dogs',
    'I like the hair',
    'Well, you...',
    'meaning of e...',
  ]);
});

test('hints are asked for when the partner has spoken, not at each opening; the newest win', async () => {
  open();
  expect(screen.getByText('Waiting for response...')).toBeVisible();
  await speak();
  await answer(0);
  await speak('learner');
  screen.unmount();
  open();
  expect(screen.getByText('No hints available.')).toBeVisible();
  expect(requests).toHaveLength(1);

  await speak();
  await speak();
  await answer(2, yes);
  await answer(1, no);
  expect(screen.getByText(yes.textKnown)).toBeVisible();
});

test('a failure is said and can be tried again; a late answer stays out of the next chat', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  await speak();
  open();
  await act(async () => requests[0]?.reject(new Error('offline')));
  expect(screen.getByText(/An error occurred/)).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'More hints' }));

  screen.unmount();
  clearChatHelperStates();
  store.set(transcriptIdAtom, 'next chat');
  open();
  await answer(2, yes);
  await answer(1, no);
  expect(screen.getByText(yes.textKnown)).toBeVisible();
});

test('the hint that was said lands in the input, also when new hints came meanwhile', async () => {
  await speak();
  open();
  await answer(0, yes);
  fireEvent.press(screen.getByRole('button', { name: /^Say/ }));
  await speak();
  await answer(1, no);
  fireEvent.press(screen.getByText(`read ${yes.textLearn}`));
  expect(store.get(inputMessageAtom)).toBe('');
  act(() => jest.advanceTimersByTime(1300));
  expect(store.get(inputMessageAtom)).toBe(yes.textLearn);
  expect(screen.queryByText(/^read/)).toBeNull();
});
