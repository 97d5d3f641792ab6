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
