import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { SceneBuilderHelper } from './SceneBuilderHelper';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/conversation/data/chatCreation', () => ({ fetchNewCustomChat: jest.fn() }));

const notice = 'This Scene looks odd, try again.';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (isSafe: boolean) =>
  jest.mocked(fetchNewCustomChat).mockResolvedValue({ isSafe, chatId: 'scene' });
const hasOpened = () => expect(mockNavigate).toHaveBeenCalledTimes(1);

beforeEach(() => {
  mockNavigate.mockClear();
  const account = { knownLanguage: 'enUS', mainLanguage: 'esES' } as UserAccount;
  getDefaultStore().set(userAccountAtom, account);
  render(<SceneBuilderHelper setStartedCustomScene={() => {}} />);
});

test('a refused scene is not opened although it has a chat, and the notice stays', async () => {
  answer(false);
  press('Yes');
  press('Shuffle');
  press('Start');
  await screen.findByText(notice);
  expect(mockNavigate).not.toHaveBeenCalled();

  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  jest.mocked(fetchNewCustomChat).mockRejectedValue(new Error('offline'));
  press('Start');
  await screen.findByText(/^An error occurred/);
  expect(screen.getByText(notice)).toBeTruthy();

  press('Back');
  press('Yes');
  answer(true);
  press('Start');
  await waitFor(hasOpened);
  expect(screen.getByText(notice)).toBeTruthy();
});

test('a prepared scene needs no verdict', async () => {
  answer(false);
  press('No');
  await waitFor(hasOpened);
});
