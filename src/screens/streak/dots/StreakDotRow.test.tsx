import { act, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { StreakDotFillType } from '@/core/records/progress';
import { soundManager } from '@/speech/sounds/soundManager';
import { StreakDotRow } from './StreakDotRow';

jest.mock('@/speech/sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName: jest.fn() },
}));

type Props = Partial<ComponentProps<typeof StreakDotRow>>;

test.each<[StreakDotFillType, StreakDotFillType, Props, endsAt: number[], soundsAt: number[]]>([
  ['warmup', 'streak', {}, [1600], [800]],
  ['warmup', 'streak', { noSound: true }, [1600], []],
  ['warmup', 'streak', { noAnimation: true }, [0], []],
  ['empty', 'warmup', {}, [400], []],
  ['saved', 'empty', {}, [800], []],
  ['streak', 'streak', {}, [], []],
])('today goes from %s to %s with %j', async (before, after, props, endsAt, soundsAt) => {
  jest.useFakeTimers();
  const start = Date.now();
  const [ends, sounds]: [number[], number[]] = [[], []];
  const note = (times: number[]) => async () => {
    times.push(Math.round((Date.now() - start) / 200) * 200);
  };
  jest.mocked(soundManager.playSoundByName).mockImplementation(note(sounds));
  const row = (today: StreakDotFillType) => (
    <StreakDotRow {...props} fillTypes={['streak', today]} onLastDotAnimationEnd={note(ends)} />
  );

  render(row(before)).rerender(row(after));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect({ ends, sounds }).toEqual({ ends: endsAt, sounds: soundsAt });
});
