import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import { deleteConversation } from '@/conversation/data/messageStore';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { SceneBuilderHelper } from './SceneBuilderHelper';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/conversation/data/chatCreation', () => ({ fetchNewCustomChat: jest.fn() }));
jest.mock('@/conversation/data/messageStore', () => ({ deleteConversation: jest.fn() }));

const notice = 'This Scene looks odd, try again.';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (isSafe: boolean) =>
  jest.mocked(fetchNewCustomChat).mockResolvedValue({ isSafe, chatId: 'scene' });
const hasOpened = () => expect(mockNavigate).toHaveBeenCalledTimes(1);

beforeEach(() => {
  mockNavigate.mockClear();
  jest.mocked(deleteConversation).mockReset().mockResolvedValue();
  const account = { knownLanguage: 'enUS', mainLanguage: 'esES' } as UserAccount;
  getDefaultStore().set(userAccountAtom, account);
  render(<SceneBuilderHelper setStartedCustomScene={() => {}} />);
});

test('a refused scene with a chat is deleted, not opened, and the notice stays', async () => {
  answer(false);
  press('Yes');
  press('Shuffle');
  press('Start');
  await screen.findByText(notice);
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(jest.mocked(deleteConversation).mock.calls).toEqual([['scene']]);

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
