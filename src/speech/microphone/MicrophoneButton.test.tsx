import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { onInputActionViewPress } from '@/accounts/permissionRequests';
import { permissionResult } from '@/core/platform/permissions/permissionResult';
import { MicrophoneButton } from './MicrophoneButton';

jest.mock('@/accounts/permissionRequests', () => ({
  onInputActionViewPress: jest.fn(),
}));
jest.mock('@/core/platform/permissions/permissions', () => ({
  permissionResult: { GRANTED: 'granted', DENIED: 'denied' },
  platformCheckMicPermission: async () => 'denied',
}));

const asking = jest.mocked(onInputActionViewPress);
const onPressIn = jest.fn();
const onPressOut = jest.fn();

const send = (event: string) =>
  act(async () => fireEvent(screen.getByRole('button', { name: 'Microphone' }), event));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<MicrophoneButton isListening={false} onPressIn={onPressIn} onPressOut={onPressOut} />);
  await act(async () => {});
});

test('a refused microphone is explained, and asked for once a press', async () => {
  asking.mockResolvedValue(permissionResult.DENIED);
  await send('pressIn');
  await send('pressOut');
  expect(asking).toHaveBeenCalledTimes(1);
  expect([onPressIn, onPressOut].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(screen.getByText(/needs access to your microphone/)).toBeTruthy();
});

test('whoever has closed the dialog before the browser is answered is not recorded', async () => {
  let allow = (_state: 'granted') => {};
  const answer = new Promise<'granted'>((resolve) => {
    allow = resolve;
  });
  asking.mockReturnValue(answer);
  await send('pressIn');
  screen.unmount();
  await act(async () => allow(permissionResult.GRANTED));
  expect(onPressIn).not.toHaveBeenCalled();
});

test('of a quick series of presses the first one counts', async () => {
  asking.mockResolvedValue(permissionResult.GRANTED);
  const counts: number[] = [];
  for (const pause of [0, 400, 1200]) {
    await act(async () => jest.advanceTimersByTime(pause));
    await send('pressIn');
    counts.push(onPressIn.mock.calls.length);
  }
  expect(counts).toEqual([1, 1, 2]);
  expect(screen.queryByText(/needs access to your microphone/)).toBeNull();
});
