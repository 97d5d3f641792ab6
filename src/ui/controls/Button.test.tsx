import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Button } from './Button';
import { CheckBox } from './CheckBox';

test('a busy button shows a spinner and takes no presses', () => {
  const onPress = jest.fn();
  const { rerender } = render(
    <Button loading onPress={onPress} icon={<View testID="icon" />}>
      Send
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByTestId('icon')).toBeNull();

  rerender(
    <Button onPress={onPress} icon={<View testID="icon" />}>
      Send
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('icon')).toBeTruthy();
});

test("a caller's style wins over the round corners", () => {
  render(<Button style={{ borderRadius: 4 }}>Send</Button>);
  expect(screen.getByRole('button')).toHaveStyle({ borderRadius: 4 });
});

test('a check box is ticked by its label as well, unless that is switched off', () => {
  const onChange = jest.fn();
  const { rerender } = render(
    <CheckBox checked={false} onChange={onChange}>
      Send me news
    </CheckBox>,
  );
  fireEvent.press(screen.getByText('Send me news'));
  expect(onChange).toHaveBeenLastCalledWith(true, false);

  rerender(
    <CheckBox checked neverChange onChange={onChange}>
      Send me news
    </CheckBox>,
  );
  fireEvent.press(screen.getByText('Send me news'));
  expect(onChange).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onChange).toHaveBeenLastCalledWith(false, false);
});
