import type { Auth } from 'firebase/auth';
import * as device from '@/core/platform/device/device';
import type { AuthUser } from '@/core/records/account';
import { followAuth } from './useAuthState';

jest.mock('@/core/platform/device/device', () => ({ __esModule: true, isMobile: false }));

/** Starts the app for someone who was signed in, and tells what is published and asked for from then on. */
async function start(user: Partial<AuthUser>, tokenClaims: object = {}) {
  const published: unknown[] = [];
  const reload = jest.fn();
  const getIdToken = jest.fn(async () => '');
  const getIdTokenResult = async () => ({ claims: tokenClaims });
  let report = (_user: object) => {};
  const auth = {
    onIdTokenChanged: (listener: typeof report) => {
      report = listener;
    },
  };
  followAuth(auth as unknown as Auth, (seen) => {
    if (!seen) return published.push('nobody');
    const standing = seen.emailVerified ? 'confirmed' : 'signed up';
    published.push(seen.isAnonymous ? 'anonymous' : standing);
  });
  const current = { isAnonymous: false, ...user, reload, getIdToken, getIdTokenResult };
  const change = async (fields: Partial<AuthUser>) => report(Object.assign(current, fields));
  await change({});
  const signIn = async (other: Partial<AuthUser>) => report({ ...current, ...other });
  return { published, change, signIn, reload, getIdToken };
}

test.each([
  ['only one from before the address was confirmed', {}, [[true]]],
  ['no other', { email_verified: true }, []],
])('of the tokens at a start %s is renewed: it cuts the database off', async (_, claims, asked) => {
  const { reload, getIdToken } = await start({ emailVerified: true }, claims);
  expect(reload).not.toHaveBeenCalled();
  expect(getIdToken.mock.calls).toEqual(asked);
});

test.each([
  { place: 'browser', isMobile: false, changes: ['signed up'] },
  { place: 'phone', isMobile: true, changes: ['signed up', 'confirmed'] },
])('on a $place each of $changes is published once, and no new token', async (row) => {
  jest.replaceProperty(device, 'isMobile', row.isMobile);
  const { published, change } = await start({ isAnonymous: true, emailVerified: false });
  await change({});
  await change({ isAnonymous: false });
  await change({});
  await change({ emailVerified: true });
  await change({});
  expect(published).toEqual(['anonymous', ...row.changes]);
});

test('between two learners there is nobody: no screen of the first acts for the second', async () => {
  const { published, signIn } = await start({ uid: 'ada' });
  await signIn({ uid: 'bob', isAnonymous: true });
  expect(published).toEqual(['signed up', 'nobody', 'anonymous']);
});
