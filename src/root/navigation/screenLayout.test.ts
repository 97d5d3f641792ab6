import { getTabNavigationBarHeight, orientationOf, tabBarPadding } from './screenLayout';

jest.mock('@/core/platform/device/device', () => ({ __esModule: true, isWeb: true }));

test.each([
  [767, 'portrait', 'portrait'],
  [768, 'landscape', 'all'],
  [1024, 'landscape', 'all'],
  [1025, 'all', 'all'],
])('at %s points a chat may be held %s, other screens %s', (width, chat, other) => {
  expect(orientationOf('chat', width)).toBe(chat);
  expect(orientationOf('other', width)).toBe(other);
});

const place = { width: 390, bottomInset: 0, browserOS: 'unknown', platform: 'web' };

test.each([
  ['phone', {}, 55],
  ['iPhone with a home bar', { platform: 'ios', bottomInset: 34 }, 69],
  ['Android with three buttons', { platform: 'android', bottomInset: 48 }, 103],
  ['header bar', { width: 1200 }, 0],
  ['unknown width', { width: 0 }, 0],
])('height of the tabs: %s', (_, difference, expected) => {
  expect(getTabNavigationBarHeight({ ...place, ...difference })).toBe(expected);
});

test.each([
  ['phone', { bottomInset: 34 }, [0, 8, 22]],
  ['phone browser', { bottomInset: 34, browserOS: 'iOS' }, [0, 8, 38]],
  ['Android with three buttons', { platform: 'android', bottomInset: 48 }, [0, 8, 56]],
  ['tablet', { width: 1000, bottomInset: 20 }, [200, 8, 28]],
  ['header bar', { width: 1200, bottomInset: 20 }, [0, 0, 0]],
])('padding of the tabs: %s', (_, difference, [side, top, bottom]) => {
  expect(tabBarPadding({ ...place, ...difference })).toEqual({
    paddingLeft: side,
    paddingRight: side,
    paddingTop: top,
    paddingBottom: bottom,
  });
});
