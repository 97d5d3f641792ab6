import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from './Modal';

type Handlers = { canClose?: boolean; onClose?: () => void; onBackdropPress?: () => void };

function renderDialog(handlers: Handlers) {
  const report = jest.fn();
  const dialog = (visible: boolean) => (
    <Modal visible={visible} setModalVisibleAtom={report} title="Sure?" {...handlers}>
      Really sure?
    </Modal>
  );
  const { rerender, unmount } = render(dialog(true));
  return { report, unmount, hide: () => rerender(dialog(false)) };
}

test('tells whether it shows, also when it goes away with its screen', () => {
  const { report, hide, unmount } = renderDialog({});
  expect(report).toHaveBeenLastCalledWith(true);
  hide();
  expect(report).toHaveBeenLastCalledWith(false);
  report.mockClear();
  unmount();
  expect(report).toHaveBeenCalledWith(false);
});

test.each<[string, { canClose?: true; onClose?: true; onBackdropPress?: true }, string?]>([
  ['closes', { canClose: true, onClose: true, onBackdropPress: true }, 'onClose'],
  ['falls back on the backdrop', { canClose: true, onBackdropPress: true }, 'onBackdropPress'],
  ['stays where it cannot be closed', { onClose: true }, undefined],
])('the back button %s', (_, given, expected) => {
  const onClose = jest.fn();
  const onBackdropPress = jest.fn();
  renderDialog({
    canClose: given.canClose,
    onClose: given.onClose && onClose,
    onBackdropPress: given.onBackdropPress && onBackdropPress,
  });

  fireEvent(screen.getByText('Really sure?'), 'requestClose');

  expect(onClose).toHaveBeenCalledTimes(expected === 'onClose' ? 1 : 0);
  expect(onBackdropPress).toHaveBeenCalledTimes(expected === 'onBackdropPress' ? 1 : 0);
});
