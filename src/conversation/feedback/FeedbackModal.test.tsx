import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { trackActivity } from '@/accounts/tracking/tracking';
import { createFirebaseEntry } from '@/core/backend/dataOperations';
import type { AuthUser } from '@/core/records/account';
import { userAtom } from '@/core/state/appAtoms';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { getString } from '@/core/storage/keyValueStore';
import { FeedbackModal } from './FeedbackModal';

jest.mock('@/core/backend/dataOperations');
jest.mock('@/accounts/tracking/tracking');

const store = getDefaultStore();
const onClose = jest.fn();
const ada = { uid: 'ada', isAnonymous: false } as AuthUser;
const like = () => screen.getByPlaceholderText('I appreciate that...');
const submit = () => screen.getByRole('button', { name: 'Submit' });
const hasThanks = () => screen.queryByText(/^(Thanks|We)/) !== null;
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

function answer() {
  fireEvent.changeText(like(), 'the tutor');
  fireEvent.press(screen.getByRole('radio', { name: 'Somewhat disappointed' }));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.set(userAtom, ada);
  jest.mocked(createFirebaseEntry).mockResolvedValue('1');
});
afterEach(() => jest.useRealTimers());

test('a text and a choice are sent, and the dialog thanks before it closes', async () => {
  render(<FeedbackModal visible showThanks submitOnCloseTimeout={2000} onClose={onClose} />);
  expect(submit()).toBeDisabled();
  fireEvent.changeText(like(), ' ');
  expect(submit()).toBeDisabled();
  answer();
  fireEvent.press(submit());
  await pass(0);
  const entry = { like: 'the tutor', dislike: '', misc: { howSad: 'Somewhat sad' } };
  const [sent, user, collection] = jest.mocked(createFirebaseEntry).mock.calls[0] ?? [];
  expect(sent).toMatchObject(entry);
  expect(trackActivity).toHaveBeenCalledTimes(1);
  expect(sent?.misc).not.toHaveProperty('transcriptId');
  expect([user, collection]).toEqual([ada, 'userFeedback']);

  expect(hasThanks()).toBe(true);
  expect(like()).toHaveDisplayValue('the tutor');
  expect(submit()).toBeDisabled();
  await pass(2000);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(like()).toHaveDisplayValue('');
});

test('feedback that waits for a connection holds nobody up, and is gone from the form', async () => {
  jest.mocked(createFirebaseEntry).mockReturnValue(new Promise(() => {}));
  const form = <FeedbackModal visible showThanks submitOnCloseTimeout={2000} onClose={onClose} />;
  const { unmount } = render(form);
  answer();
  fireEvent.press(submit());
  await pass(100);
  unmount();
  render(form);
  expect(like()).toHaveDisplayValue('');
  answer();
  fireEvent.press(submit());
  await pass(2000);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect([getString('like'), getString('dislike')]).toEqual([undefined, undefined]);
});

test('within a chat the form keeps what was typed, and is empty right after sending', async () => {
  store.set(transcriptIdAtom, 'chat1');
  store.set(userAtom, { ...ada, isAnonymous: true });
  const form = <FeedbackModal visible nonModal showThanks onClose={onClose} />;
  const { unmount } = render(form);
  answer();
  unmount();
  render(form);
  expect(like()).toHaveDisplayValue('the tutor');
  fireEvent.press(submit());
  await pass(0);
  const misc = expect.objectContaining({ transcriptId: 'chat1' });
  expect(jest.mocked(createFirebaseEntry).mock.calls[0]?.[0]).toMatchObject({ misc });
  expect(like()).toHaveDisplayValue('');
  await pass(5900);
  expect(hasThanks()).toBe(true);
  await pass(100);
  expect(hasThanks()).toBe(false);
});
