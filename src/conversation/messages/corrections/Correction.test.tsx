import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { translateText } from '@/core/backend/dataOperations';
import type { UserAccount } from '@/core/records/account';
import type { ChatMessage } from '@/core/records/message';
import { userAccountAtom } from '@/core/state/appAtoms';
import { autoExpandLastSuggestionAtom } from '@/core/state/chatSettingsAtoms';
import { Correction } from './Correction';

jest.mock('@/core/backend/dataOperations', () => ({ translateText: jest.fn() }));
jest.mock('@/speech/playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('@/speech/sounds/soundManager', () => ({ SoundEnums: {}, soundManager: {} }));
jest.mock('@/speech/pronunciation/PronunciationExerciseCard', () => {
  const { Text } = require('react-native');
  return {
    PronunciationExerciseCard: ({ textToPronounce }: { textToPronounce: string }) => (
      <Text>{`Say: ${textToPronounce}`}</Text>
    ),
  };
});

const store = getDefaultStore();
const chatMessage = {
  id: 'idea',
  from: 'ada',
  to: 'ai_conversationpartner',
  content: {
    textLearn: 'es un idea',
    correctionStatus: 'flagged',
    correction: 'Es una idea.',
    explanation: '',
  },
} as ChatMessage;

const view = (isInLastTwoMessages: boolean) => (
  <Correction
    chatMessage={chatMessage}
    isInLastTwoMessages={isInLastTwoMessages}
    onOpened={() => {}}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  store.set(userAccountAtom, { mainLanguage: 'esES', knownLanguage: 'enUS' } as UserAccount);
  store.set(autoExpandLastSuggestionAtom, false);
});

test('who is saying the better sentence goes on when newer messages close its panel', () => {
  store.set(autoExpandLastSuggestionAtom, true);
  render(view(true));
  press('Correct it');
  screen.rerender(view(false));
  expect(screen.getByText('Say: Es una idea.')).toBeTruthy();
});

test('the better sentence is translated once, also when its panel is opened again', async () => {
  jest.mocked(translateText).mockResolvedValue("It's an idea.");
  render(view(true));
  press('Suggestion');
  expect(screen.getByLabelText('Es una idea.')).toBeTruthy();
  await act(async () => press('Translator'));
  expect(screen.getByText("It's an idea.")).toBeTruthy();
  press('Close');
  press('Suggestion');
  expect(screen.getByText("It's an idea.")).toBeTruthy();
  await act(async () => press('Translator'));
  await act(async () => press('Translator'));
  expect(translateText).toHaveBeenCalledTimes(1);
});
