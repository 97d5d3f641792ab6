import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { fetchNewCustomChat } from '@/conversation/data/chatCreation';
import { deleteConversation } from '@/conversation/data/messageStore';
import type { UserAccount } from '@/core/records/account';
import { openDialogsAtom, userAccountAtom } from '@/core/state/appAtoms';
import { SceneBuilderHelper } from './SceneBuilderHelper';

const mockNavigate = jest.fn();
const mockIsFocused = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate, isFocused: mockIsFocused }),
}));
jest.mock('@/conversation/data/chatCreation', () => ({ fetchNewCustomChat: jest.fn() }));
jest.mock('@/conversation/data/messageStore', () => ({ deleteConversation: jest.fn() }));

const notice = 'This Scene looks odd, try again.';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (isSafe: boolean) =>
  jest.mocked(fetchNewCustomChat).mockResolvedValue({ isSafe, chatId: 'scene' });
const hasOpened = () => expect(mockNavigate).toHaveBeenCalledTimes(1);
const setStartedCustomScene = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused.mockReturnValue(true);
  jest.mocked(deleteConversation).mockReset().mockResolvedValue();
  const account = { knownLanguage: 'enUS', mainLanguage: 'esES' } as UserAccount;
  getDefaultStore().set(userAccountAtom, account);
  getDefaultStore().set(openDialogsAtom, 0);
  render(<SceneBuilderHelper setStartedCustomScene={setStartedCustomScene} />);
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

test.each([
  ['on another screen', () => mockIsFocused.mockReturnValue(false)],
  ['in a dialog', () => getDefaultStore().set(openDialogsAtom, 1)],
])('a scene that is ready when the learner is %s stays among the chats', async (_, leave) => {
  answer(true);
  press('No');
  act(leave);
  await waitFor(() => expect(setStartedCustomScene).toHaveBeenCalledWith(false));
  expect(mockNavigate).not.toHaveBeenCalled();
});
