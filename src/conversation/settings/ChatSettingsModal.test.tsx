import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { transcriptIdAtom } from '@/core/state/chatScreenAtoms';
import { autoSubmitAtom, resetStorageAtom } from '@/core/state/chatSettingsAtoms';
import { updateFirestoreTranscript } from '../data/chatRecords';
import { ChatSettingsModal } from './ChatSettingsModal';

jest.mock('../data/chatRecords');

const store = getDefaultStore();
const toggle = (name: string) => screen.getByLabelText(name);
const flip = (name: string) => fireEvent(toggle(name), 'valueChange', !toggle(name).props.value);

function open(mainLanguage = 'esES', autoSubmitDisabled = false) {
  store.set(userAccountAtom, { mainLanguage } as UserAccount);
  const handlers = { onClose: jest.fn(), setKeyboardShortcutsModalVisible: jest.fn() };
  render(<ChatSettingsModal visible={{ value: true }} {...{ autoSubmitDisabled, ...handlers }} />);
}

beforeEach(() => {
  store.set(resetStorageAtom);
  store.set(transcriptIdAtom, 'chat');
  jest.clearAllMocks();
});

test('corrections and automatic recording exclude each other, and the chat hears of it', () => {
  open();
  const names = ['Always Show Correction', 'Auto Recording'] as const;
  const values = () => names.map((name) => toggle(name).props.value);
  flip(names[0]);
  expect(values()).toEqual([true, false]);
  flip(names[1]);
  expect(values()).toEqual([false, true]);
  flip(names[1]);
  expect(values()).toEqual([false, false]);
  act(() => store.set(transcriptIdAtom, ''));
  flip(names[0]);
  expect(jest.mocked(updateFirestoreTranscript).mock.calls).toEqual([
    [{ correctionBeforeMessage: true }, 'chat'],
    [{ correctionBeforeMessage: false }, 'chat'],
  ]);
});

test('pronunciation is for other alphabets, and waits while no text is shown', () => {
  open();
  expect(screen.queryByLabelText('Show Pronunciation')).toBeNull();
  screen.unmount();
  open('jaJP');
  flip('Show Pronunciation');
  flip('Audio Only Mode');
  expect(toggle('Show Pronunciation').props).toMatchObject({ disabled: true, value: true });
});

test('the time of silence shows while it is dragged, and is stored when it is let go', () => {
  open();
  const slider = screen.getByLabelText('Auto Submit');
  const finger = (pageX: number, locationX: number) => ({
    nativeEvent: { pageX, pageY: 0, locationX, timestamp: pageX },
  });
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 122 } } });
  fireEvent(slider, 'startShouldSetResponderCapture', finger(30, 11));
  fireEvent(slider, 'responderGrant', finger(30, 11));
  // It has strayed to something else, whose edge Android counts from.
  fireEvent(slider, 'responderMove', finger(30 + 60, 5));
  expect(screen.getByText(/automatically 3s\s+after/)).toBeOnTheScreen();
  expect(store.get(autoSubmitAtom)).toBe(0);
  fireEvent(slider, 'responderTerminate', finger(30 + 60, 5));
  expect(store.get(autoSubmitAtom)).toBe(3);

  screen.unmount();
  open('esES', true);
  expect(screen.getByLabelText('Auto Submit')).toBeDisabled();
});
