import { act, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getHeadlineCells } from './headlineCells';
import { StreakNews } from './StreakNews';

jest.mock('@/speech/sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName() {}, stopAllSounds() {} },
}));

async function pass(milliseconds: number) {
  for (let time = 0; time < milliseconds; time += 20) {
    await act(() => jest.advanceTimersByTimeAsync(20));
  }
}

/** The corner's count comes before those of the headline. */
const corner = () => screen.getAllByText(/^\d+$/)[0];

function tell(todayAtStart: 'warmup' | 'saved') {
  jest.useFakeTimers();
  const account = { streak: { current: 6 } } as UserAccount;
  getDefaultStore().set(userAccountAtom, account);
  render(<StreakNews todayAtStart={todayAtStart} pastFillTypes={['streak']} onFinish={() => {}} />);
}

test('a streak day shows its count with the dot; the corner counts when all has moved', async () => {
  tell('warmup');
  await pass(900);
  expect(screen.queryByRole('heading')).toBeNull();
  await pass(200);
  expect(screen.getByLabelText('Day 7 Streak')).toBeTruthy();
  await pass(3100);
  expect(corner()).toHaveTextContent('6');
  await pass(400);
  expect(corner()).toHaveTextContent('7');
  expect(screen.queryByText('6')).toBeNull();
});

test('a warm-up adds no day', async () => {
  tell('saved');
  await pass(5000);
  expect(screen.getByRole('heading', { name: 'Streak Warm-up' })).toBeTruthy();
  expect(corner()).toHaveTextContent('6');
});

test.each([
  [7, 1400, 120, 120],
  [12, 1400, 240, 240],
  [100, 1400, 432, 432],
  [7, 358, 120, 103],
  [12, 358, 158, 84],
  [100, 288, 126, 65],
])('a count of %i in a room of %i', (count, room, number, label) => {
  expect(getHeadlineCells(count, room, 84)).toEqual({ number, label });
});
