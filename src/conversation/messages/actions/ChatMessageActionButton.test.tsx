import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChatMessageActionButton } from './ChatMessageActionButton';

test('a double press answers once; a later one answers again', () => {
  jest.useFakeTimers();
  const action = jest.fn();
  render(<ChatMessageActionButton element={{ element: 'button', text: 'Continue', action }} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  press();
  press();
  expect(action).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(500);
  press();
  expect(action).toHaveBeenCalledTimes(2);
});
