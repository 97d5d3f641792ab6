import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChatMessageActionButton } from './ChatMessageActionButton';
import { ChatMessageActionGeneralInput } from './ChatMessageActionGeneralInput';

test.each([
  ['a button', ChatMessageActionButton, 'Continue', () => {}],
  [
    'a text',
    ChatMessageActionGeneralInput,
    'send',
    () => fireEvent.changeText(screen.getByPlaceholderText('Name'), 'Ada'),
  ],
])('a double press on %s answers once; a later one answers again', (_, Element, name, prepare) => {
  jest.useFakeTimers();
  const action = jest.fn();
  render(<Element element={{ element: 'button', text: name, inputPlaceholder: 'Name', action }} />);
  prepare();
  const press = () => fireEvent.press(screen.getByRole('button', { name }));
  press();
  press();
  expect(action).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(500);
  press();
  expect(action).toHaveBeenCalledTimes(2);
});
