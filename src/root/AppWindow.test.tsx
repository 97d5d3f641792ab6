import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Platform, Text } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AppWindow } from './AppWindow';

const frame = { x: 0, y: 0, width: 400, height: 800 };
const insets = { top: 24, bottom: 48, left: 0, right: 0 };

test.each([
  // Android's height is without the system's bar.
  ['android', 'Did', { screenY: 500, width: 400, height: 252 }, 300, 0],
  ['ios', 'Will', { screenY: 500, width: 400, height: 300 }, 300, 0],
  ['ios', 'Will', { screenY: 200, width: 320, height: 260 }, 0, 48],
] as const)(
  '%s: the app ends above a keyboard %s show at %j',
  (system, when, keys, cover, inset) => {
    jest.replaceProperty(Platform, 'OS', system);
    const tell = (event: string) =>
      act(() => DeviceEventEmitter.emit(`keyboard${when}${event}`, { endCoordinates: keys }));
    const expectRoom = (marginBottom: number, bottom: number) => {
      expect(screen.getByTestId('appWindow')).toHaveStyle({ marginBottom });
      expect(screen.getByText(`inset ${bottom}`)).toBeOnTheScreen();
    };
    render(
      <SafeAreaFrameContext value={frame}>
        <SafeAreaInsetsContext value={insets}>
          <AppWindow>
            <SafeAreaInsetsContext.Consumer>
              {(left) => <Text>inset {left?.bottom}</Text>}
            </SafeAreaInsetsContext.Consumer>
          </AppWindow>
        </SafeAreaInsetsContext>
      </SafeAreaFrameContext>,
    );

    tell('Show');
    expectRoom(cover, inset);
    tell('Hide');
    expectRoom(0, 48);
  },
);

test("Android doesn't tell where the keyboard is after a turn of the phone, so it is put away", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest
    .spyOn(Keyboard, 'dismiss')
    .mockImplementation(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  const app = (size: object) => (
    <SafeAreaFrameContext value={{ ...frame, ...size }}>
      <SafeAreaInsetsContext value={insets}>
        <AppWindow>{null}</AppWindow>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
  render(app({ width: 800, height: 400 }));
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 170 } }));
  expect(screen.getByTestId('appWindow')).toHaveStyle({ marginBottom: 230 });

  screen.rerender(app({ width: 400, height: 800 }));
  expect(screen.getByTestId('appWindow')).toHaveStyle({ marginBottom: 0 });
});
