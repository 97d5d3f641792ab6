import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SkillProgressCard } from './SkillProgressCard';

type Props = ComponentProps<typeof SkillProgressCard>;

const onEnd = jest.fn();
const card = (props: Props) => (
  <SkillProgressCard description="Greeting" onProgressAnimationEnded={onEnd} {...props} />
);

/** Nothing runs before the card has been laid out. */
function show(props: Props) {
  render(card(props));
  const layout = { nativeEvent: { layout: { width: 300, height: 64 } } };
  fireEvent(screen.getByText('Greeting'), 'layout', layout);
  fireEvent(screen.getByLabelText('Greeting'), 'layout', layout);
}
/** The bar tells screen readers the percentage, so the text is hidden from them. */
const text = (words: string) => screen.queryByText(words, { includeHiddenElements: true });
/** In small steps, so that each end of an animation can start the next one in time. */
async function pass(milliseconds: number) {
  for (let time = 0; time < milliseconds; time += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  onEnd.mockClear();
});

test.each([
  [undefined, '0%'],
  [0.29, '28%'],
  [0.999, '99%'],
  [1, '100%'],
])('a skill at %s shows %s', (progress, expected) => {
  show({ progress });
  expect(text(expected)).toBeOnTheScreen();
});

test('the first card reports once that it has reached its new progress', async () => {
  const place = { index: 0, oldProgress: 0.4, newProgress: 0.7, animationDuration: 1500 };
  show({ ...place, progress: 0.4 });
  screen.rerender(card({ ...place, progress: 0.7 }));
  await pass(2000);
  expect(text('70%')).toBeOnTheScreen();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a mastered skill is celebrated on the first card only, and to the end', async () => {
  const place = { oldProgress: 0.4, newProgress: 1, progress: 1 };
  show({ ...place, index: 2, showMastered: true });
  expect(text('Mastered')).toBeNull();
  screen.unmount();

  show({ ...place, index: 0, showMastered: true });
  expect(text('Mastered')).toBeOnTheScreen();
  await pass(1000);
  screen.rerender(card({ ...place, index: 0, showMastered: false }));
  await pass(3400);
  expect(text('Mastered')).toBeOnTheScreen();
  onEnd.mockClear();
  await pass(400);
  expect(text('Mastered')).toBeNull();
  expect(onEnd).toHaveBeenCalledTimes(1);
});
