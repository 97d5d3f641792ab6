import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ToastHost } from './ToastHost';
import { hideAllToasts, showToast } from './toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => act(hideAllToasts));

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a notice stays while the mouse moves over it, and goes when that rests', () => {
  render(<ToastHost />);
  act(() => showToast({ type: 'info', text1: 'Link copied' }));
  for (const timeStamp of [1, 2, 3]) {
    pass(3000);
    fireEvent(screen.getByText('Link copied'), 'pointerMove', { timeStamp });
  }
  pass(3000);
  expect(screen.getByText('Link copied')).toBeOnTheScreen();
  pass(1000);
  expect(screen.queryByText('Link copied')).toBeNull();
});
