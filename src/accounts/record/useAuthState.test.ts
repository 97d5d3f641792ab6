import type { Auth } from 'firebase/auth';
import { followAuth } from './useAuthState';

jest.mock('@/core/platform/device/device', () => ({ isWeb: true, isMobile: false }));

test('in a browser a visitor who signs up is published once, though no sign-in is reported', async () => {
  const user = { isAnonymous: true, getIdToken: async () => '', reload: async () => reportToken() };
  let reportSignIn = () => {};
  let reportToken = () => {};
  const auth = {
    currentUser: user,
    onAuthStateChanged: (listener: (user: object) => void) => {
      reportSignIn = () => listener(user);
    },
    onIdTokenChanged: (listener: (user: object) => void) => {
      reportToken = () => listener(user);
    },
  };
  const published: unknown[] = [];
  followAuth(auth as unknown as Auth, (current) => published.push(current?.isAnonymous));
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  reportSignIn();
  await settle();
  user.isAnonymous = false;
  reportToken();
  await settle();
  reportToken();
  await settle();
  expect(published).toEqual([true, false]);
});
