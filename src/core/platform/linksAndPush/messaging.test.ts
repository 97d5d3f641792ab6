import { deletePushToken, getPushToken } from './messaging';

const mockPhone = { isOnline: true, token: 1 };
jest.mock('@/core/config/nativeServices', () => ({ isInBuild: () => true }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => mockPhone.token,
  async deleteToken() {
    if (!mockPhone.isOnline) throw new Error('offline');
    mockPhone.token += 1;
  },
}));

test("no learner gets an address that still leads to another's messages", async () => {
  await deletePushToken();
  expect([await getPushToken('ada'), await getPushToken('ada')]).toEqual([1, 1]);
  await Promise.all([deletePushToken(), getPushToken('bob')]);
  expect(await getPushToken('bob')).toBe(2);

  mockPhone.isOnline = false;
  await expect(deletePushToken()).rejects.toThrow('offline');
  await expect(getPushToken('cem')).rejects.toThrow('offline');
  mockPhone.isOnline = true;
  expect(await getPushToken('cem')).toBe(3);
});
