import { act, render } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { inputMessageAtom, micIsListeningAtom } from '@/core/state/chatScreenAtoms';
import { ChatInputTooltipWrapper } from './ChatInputTooltipWrapper';

jest.mock('expo-audio', () => ({}));
jest.mock('@/core/backend/backend', () => ({}));
jest.mock('./ChatInput', () => ({ ChatInput: () => null }));

test('the hint that the app listens stays until the first word', () => {
  jest.useFakeTimers();
  const store = getDefaultStore();
  const showHint = jest.fn();
  render(<ChatInputTooltipWrapper setToolTipVisible={showHint} hasFinishFooterAction={false} />);
  act(() => store.set(micIsListeningAtom, 'recognizing'));
  act(() => jest.advanceTimersByTime(10_000));
  expect(showHint.mock.calls).toEqual([[true]]);
  act(() => store.set(inputMessageAtom, 'Hola'));
  expect(showHint).toHaveBeenLastCalledWith(false);
});
