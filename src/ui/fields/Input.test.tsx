import { fireEvent, render, screen } from '@testing-library/react-native';
import { Input } from './Input';

const enter = (browser = {}) => ({ nativeEvent: { key: 'Enter', ...browser } });

test.each([
  { field: 'a single line', props: {}, event: 'submitEditing' },
  {
    field: 'lines that lose the focus',
    props: { maxLines: 3, blurOnSubmit: true },
    event: 'submitEditing',
  },
  { field: 'growing lines', props: { maxLines: 3 }, event: 'keyPress' },
])('Enter ends the entry of $field, once', ({ props, event }) => {
  const calls: string[] = [];
  render(
    <Input
      {...props}
      placeholder="text"
      onBlur={() => calls.push('blur')}
      onSubmitEditing={() => calls.push('submit')}
    />,
  );
  const field = screen.getByPlaceholderText('text');
  // The platform reports the key as well as the end of the entry.
  if (event === 'submitEditing') fireEvent(field, 'keyPress', enter());
  fireEvent(field, event, enter());
  expect(calls).toEqual(['blur', 'submit']);
});

test('Enter that accepts a composed word, starts a line or is another key ends nothing', () => {
  const onSubmitEditing = jest.fn();
  render(<Input maxLines={3} placeholder="text" onSubmitEditing={onSubmitEditing} />);
  const field = screen.getByPlaceholderText('text');
  for (const browser of [
    { isComposing: true },
    { keyCode: 229 },
    { shiftKey: true },
    { key: 'a' },
  ]) {
    fireEvent(field, 'keyPress', enter(browser));
  }
  expect(onSubmitEditing).not.toHaveBeenCalled();
});
