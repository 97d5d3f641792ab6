import type { AuthUser, UserAccount } from '@/core/records/account';
import {
  checkIfDifferentHash,
  getLoopsBasicProperties,
  getUserAccountServicesLoopsType,
  getUserAccountServicesMixpanelType,
  getUserAccountServicesType,
} from './profile';

const user = {
  uid: 'ada',
  email: 'ada@example.com',
  emailVerified: false,
  displayName: null,
  isAnonymous: false,
  providerData: [{ providerId: 'password' }],
} as unknown as AuthUser;

const account = {
  userId: 'ada',
  knownLanguage: 'deDE',
  mainLanguage: 'enUS',
  lastLoginPlatform: 'web',
  skillMetadata: { enUS: { activeLevel: 'B1', chatsFinished: 2 }, frFR: { chatsFinished: 1 } },
} as unknown as UserAccount;

const profile = {
  KLB_U_FIREBASE_UID: 'ada',
  KLB_U_knownLanguage: 'deDE',
  KLB_U_learnLanguage: 'enUS',
  KLB_U_platform: 'web',
  KLB_U_numberOfChats: 3,
  KLB_U_isAnonymous: false,
  KLB_U_verified: false,
  KLB_U_activeLevel: 'B1',
};

test('the profile holds what is known, in its fixed order', () => {
  // As text, because the order counts.
  expect(JSON.stringify(getUserAccountServicesType(account, user))).toBe(JSON.stringify(profile));
  const anonymous = { ...user, isAnonymous: true, providerData: [] } as unknown as AuthUser;
  expect(getUserAccountServicesType({ userId: 'ada', knownLanguage: 'deDE' }, anonymous)).toEqual({
    KLB_U_FIREBASE_UID: 'ada',
    KLB_U_knownLanguage: 'deDE',
    KLB_U_numberOfChats: 0,
    KLB_U_isAnonymous: true,
    KLB_U_verified: true,
    KLB_U_activeLevel: 'A1',
  });
});

test('remote configuration follows the profile under names of its own', () => {
  const remoteConfig = { title: 'Hi', RC_old: true };
  const set = getUserAccountServicesMixpanelType(account, user, remoteConfig);
  expect(JSON.stringify(set)).toBe(JSON.stringify({ ...profile, RC_title: 'Hi', RC_old: true }));
});

test('the contact comes first for the e-mail service', () => {
  const set = {
    ...getLoopsBasicProperties(user, account),
    ...getUserAccountServicesLoopsType(account, user),
  };
  const keys = Object.keys(JSON.parse(JSON.stringify(set)));
  expect(keys).toEqual([
    'email',
    'subscribed',
    'userGroup',
    'userId',
    ...Object.keys(profile),
    'KLB_U_abTesting',
  ]);
  expect(set.subscribed).toBe(true);
});

test('the same profile has the same hash, another order another one', () => {
  const { hash } = checkIfDifferentHash('meta', { a: 1, b: 2 }, account);
  const informed = { ...account, peopleSetServicesHash: { meta: hash } };
  expect(checkIfDifferentHash('meta', { a: 1, b: 2 }, informed).isDifferent).toBe(false);
  expect(checkIfDifferentHash('meta', { b: 2, a: 1 }, informed).isDifferent).toBe(true);
  expect(checkIfDifferentHash('loops', { a: 1, b: 2 }, informed).isDifferent).toBe(true);
});
