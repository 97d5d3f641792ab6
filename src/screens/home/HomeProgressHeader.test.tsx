import { act, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { StreakCard } from '../account/StreakCard';
import { HomeProgressHeader } from './HomeProgressHeader';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('@/speech/sounds/soundManager', () => ({}));

test('header and card let go of a streak that is lost while the app stays open', () => {
  jest.useFakeTimers({ now: new Date('2024-05-08T23:58:30') });
  const monday = new Date('2024-05-06T10:00');
  const lastUpdated = { toDate: () => monday, toMillis: () => monday.getTime() };
  const account = { streak: { current: 17, lastUpdated, streakBuffer: [3] } };
  getDefaultStore().set(userAccountAtom, account as unknown as UserAccount);
  render(
    <>
      <HomeProgressHeader offsetTop={0} maxDropdownHeight={600} />
      <StreakCard />
    </>,
  );
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getAllByText('17')).toHaveLength(2);

  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.queryByText('17')).toBeNull();
  expect(screen.getByRole('button', { name: 'Streak: 0' })).toBeTruthy();
});
