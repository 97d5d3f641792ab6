import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { AccessibilityInfo } from 'react-native';
import { translateText } from '@/core/backend/dataOperations';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { startRecognition } from '../recognizer';
import { PronunciationExerciseCard } from './PronunciationExerciseCard';

jest.mock('@/core/backend/dataOperations', () => ({ translateText: jest.fn() }));
jest.mock('@/core/backend/fetchFromAPI', () => ({}));
jest.mock('../recognition/audioInput', () => ({ ROOM_MEASUREMENTS: 3 }));
jest.mock('../recognizer', () => ({ startRecognition: jest.fn() }));
jest.mock('../microphone/explainFailure', () => ({}));
jest.mock('../playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('../sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName: jest.fn() },
}));
jest.mock('../TTSButton', () => ({ TTSButton: () => null }));
jest.mock('../microphone/MicrophoneButton', () => {
  const { Pressable } = jest.requireActual('react-native');
  return { MicrophoneButton: (props: object) => <Pressable testID="microphone" {...props} /> };
});

const recognising = jest.mocked(startRecognition);
const translating = jest.mocked(translateText);
const onCorrect = jest.fn();
const setValue = jest.fn();

async function renderCard() {
  recognising.mockReturnValue({ stop: jest.fn(), cancel: jest.fn(), isOn: () => false });
  const store = createStore();
  store.set(userAccountAtom, { mainLanguage: 'deDE', knownLanguage: 'enUS' } as UserAccount);
  render(
    <Provider store={store}>
      <PronunciationExerciseCard
        textToPronounce="Ich mag den [Namen] Hund sehr gern."
        translation={{ value: 'I like the dog.', setValue }}
        onCorrect={onCorrect}
      />
    </Provider>,
  );
  await act(async () => {});
}

const read = () => act(async () => fireEvent(screen.getByTestId('microphone'), 'pressIn'));

/** The service's result, with the same score for each word. */
const hear = (text: string, AccuracyScore: number) =>
  act(async () => {
    const Words = text
      .split(' ')
      .map((Word) => ({ Word, PronunciationAssessment: { AccuracyScore } }));
    recognising.mock.lastCall?.[0].onFinal?.(text, JSON.stringify({ NBest: [{ Words }] }));
  });

async function writeTranslation(text: string) {
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  const field = screen.getByDisplayValue(/./);
  fireEvent.changeText(field, text);
  // On a phone, a tap beside the field leaves its focus there.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Edit' })));
  expect(screen.queryByDisplayValue(text)).toBeNull();
}

beforeEach(() => jest.clearAllMocks());

test('an edited translation gives a new sentence, which is then the one that is judged', async () => {
  await renderCard();
  await read();
  expect(recognising.mock.lastCall?.[0].referenceText).toBe('Ich mag den  Hund sehr gern.');

  translating.mockResolvedValueOnce('Ich mag die Katze.');
  await writeTranslation('I like the cat.');
  expect(translating).toHaveBeenLastCalledWith('I like the cat.', 'enUS', 'deDE');
  expect(setValue.mock.calls).toEqual([['Ich mag die Katze.']]);
  await read();
  expect(recognising.mock.lastCall?.[0].referenceText).toBe('Ich mag die Katze.');
  await hear('Ich mag die Katze', 100);
  expect(screen.getByText('Good job!')).toBeTruthy();
  expect(onCorrect.mock.calls).toEqual([
    ['Ich mag die Katze.', 'I like the cat.', true, 'Ich mag die Katze.'],
  ]);
});

test('an edit that can not be translated leaves the sentence with its own meaning', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderCard();
  translating.mockRejectedValueOnce(new Error('offline'));
  await writeTranslation('I like the cat.');
  expect(screen.getByText('I like the dog.')).toBeTruthy();
  await read();
  await hear('Ich mag den Namen Hund sehr gern', 100);
  expect(onCorrect.mock.calls).toEqual([
    ['Ich mag den [Namen] Hund sehr gern.', 'I like the dog.', false, 'I like the dog.'],
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  expect(screen.getByDisplayValue('I like the cat.')).toBeTruthy();
});

test('who listens hears of each bad reading, and after three the learner may go on', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await renderCard();
  for (const _ of [1, 2, 3]) {
    expect(screen.queryByText('Continue')).toBeNull();
    await read();
    await hear('Ich mag den Namen Hund sehr gern', 20);
  }
  const verdict = 'Almost, try again: Ich mag den Hund sehr gern.';
  expect(announce.mock.calls.map(([text]) => text)).toEqual([
    verdict,
    verdict,
    `${verdict} – Continue`,
  ]);
  fireEvent.press(screen.getByText('Continue'));
  expect(screen.getByText('Skipping...')).toBeTruthy();
  expect(onCorrect).toHaveBeenCalledTimes(1);
});
