import {
  deletePushToken,
  getInitialPushMessage,
  getPushToken,
  onPushMessageOpened,
} from './messaging';

const mockPhone = {
  isOnline: true,
  token: 1,
  pressed: null as object | null,
  press: (_message: object) => {},
};
jest.mock('@/core/config/nativeServices', () => ({ isInBuild: () => true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => mockPhone.token,
  async deleteToken() {
    if (!mockPhone.isOnline) throw new Error('offline');
    mockPhone.token += 1;
  },
  // Each press is kept until somebody asks for it, whether or not the app was running.
  onNotificationOpenedApp(_: unknown, listener: (message: object) => void) {
    mockPhone.press = (message) => {
      mockPhone.pressed = message;
      listener(message);
    };
  },
  async getInitialNotification() {
    const { pressed } = mockPhone;
    mockPhone.pressed = null;
    return pressed;
  },
}));

test("no learner gets an address that still leads to another's messages", async () => {
  await deletePushToken();
  expect([await getPushToken('ada'), await getPushToken('ada')]).toEqual([1, 1]);
  const deletion = deletePushToken();
  expect(await getPushToken('ada')).toBe(2);
  await deletion;
  expect(await getPushToken('bob')).toBe(3);

  mockPhone.isOnline = false;
  await expect(deletePushToken()).rejects.toThrow('offline');
  await expect(getPushToken('cem')).rejects.toThrow('offline');
  mockPhone.isOnline = true;
  expect(await getPushToken('cem')).toBe(4);
});

test('a notification opens once: for the learner who pressed it, not for the next one', async () => {
  const opened = jest.fn();
  onPushMessageOpened(opened);
  mockPhone.press({ data: { route: 'chat' } });
  expect(opened).toHaveBeenCalledTimes(1);
  expect(await getInitialPushMessage()).toBeNull();

  mockPhone.pressed = { data: { route: 'home' } };
  expect(await getInitialPushMessage()).toEqual({ data: { route: 'home' } });
});
