import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertShakeWrapper } from '../rewards/AlertShakeWrapper';
import { FillInTheBlanksCard } from './FillInTheBlanksCard';

jest.mock('../playback', () => ({ stopAllTTS: jest.fn() }));
jest.mock('../sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName: jest.fn() },
}));
jest.mock('../rewards/AlertShakeWrapper', () => ({
  AlertShakeWrapper: ({ children }: { children: unknown }) => children,
}));

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Presses an option, and another one too late. Gives what the owner hears, and when. */
function choose(option: string, shouldSpeak: boolean) {
  jest.useFakeTimers({ now: 0 });
  const heard: string[] = [];
  const hear = (name: string) => (value?: unknown) =>
    heard.push(`${Date.now()} ${name}(${value ?? ''})`);
  render(
    <FillInTheBlanksCard
      sentence="I _ home."
      answer="go"
      options={['go', 'goes', 'goes']}
      sentenceTranslationComplete=""
      cardWidth={300}
      tryNumber={1}
      shouldPlayTTS={{ value: shouldSpeak, setValue: jest.fn() }}
      onCorrect={hear('correct')}
      onIncorrect={hear('incorrect')}
      onFlyOut={hear('flyOut')}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: option }));
  fireEvent.press(screen.getByRole('button', { name: 'goes' }));
  return heard;
}

test.each([
  [false, ['1000 flyOut()', '1000 correct(1)']],
  [true, ['500 correct(1)', '1500 flyOut()']],
])('a right answer, with speech on: %s', async (shouldSpeak, expected) => {
  const heard = choose('go', shouldSpeak);
  await pass(3000);
  expect(heard).toEqual(expected);
});

test('a wrong answer is handed back after its shake, however long that takes', async () => {
  const heard = choose('goes', true);
  await pass(2000);
  const shaking = screen
    .UNSAFE_getAllByType(AlertShakeWrapper)
    .find(({ props }) => props.animateCondition);
  act(() => shaking?.props.onAnimationEnd());
  await pass(1000);
  expect(heard).toEqual(['0 incorrect()', '2500 flyOut(true)']);
});
