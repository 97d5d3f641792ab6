import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { modalVisibleAtom } from '@/core/state/appAtoms';
import { Modal } from './Modal';

type Handlers = { canClose?: boolean; onClose?: () => void; onBackdropPress?: () => void };

const dialog = (visible: boolean, handlers: Handlers = {}) => (
  <Modal visible={visible} title="Sure?" {...handlers}>
    Really sure?
  </Modal>
);
const isOneOpen = () => getDefaultStore().get(modalVisibleAtom);

test('counts as open while it shows, whatever closed ones come and go beside it', () => {
  const open = render(dialog(true));
  expect(isOneOpen()).toBe(true);
  const closed = render(dialog(false));
  closed.unmount();
  expect(isOneOpen()).toBe(true);
  open.rerender(dialog(false));
  expect(isOneOpen()).toBe(false);
  open.rerender(dialog(true));
  open.unmount();
  expect(isOneOpen()).toBe(false);
});

test.each<[string, { canClose?: true; onClose?: true; onBackdropPress?: true }, string?]>([
  ['closes', { canClose: true, onClose: true, onBackdropPress: true }, 'onClose'],
  ['falls back on the backdrop', { canClose: true, onBackdropPress: true }, 'onBackdropPress'],
  ['stays where it cannot be closed', { onClose: true }, undefined],
])('the back button %s', (_, given, expected) => {
  const onClose = jest.fn();
  const onBackdropPress = jest.fn();
  render(
    dialog(true, {
      canClose: given.canClose,
      onClose: given.onClose && onClose,
      onBackdropPress: given.onBackdropPress && onBackdropPress,
    }),
  );

  fireEvent(screen.getByText('Really sure?'), 'requestClose');

  expect(onClose).toHaveBeenCalledTimes(expected === 'onClose' ? 1 : 0);
  expect(onBackdropPress).toHaveBeenCalledTimes(expected === 'onBackdropPress' ? 1 : 0);
});
