import { updateUserAccount } from '@/core/backend/dataOperations';
import { adPlatforms, analyticsPlatforms } from '@/core/config/constants';
import {
  platformMxPeople,
  platformSetFirebaseAnalyticsUserProperties,
} from '@/core/platform/reports/analytics';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { makeObjectContainOnlyStrings } from '@/core/utils/records';
import {
  checkIfDifferentHash,
  getLoopsBasicProperties,
  getUserAccountServicesLoopsType,
  getUserAccountServicesMixpanelType,
  getUserAccountServicesType,
  type ProfileValue,
} from './profile';
import { inBackground, includes, loopsUserUpdate, type Platforms } from './senders';

export type RemoteConfig = Record<string, ProfileValue>;

export function analyticsPeopleSet(
  account: UserAccount,
  user: AuthUser,
  platforms?: Platforms,
  remoteConfig?: RemoteConfig,
): void {
  if (includes(platforms, analyticsPlatforms.MIXPANEL)) mxPeopleSet(account, user, remoteConfig);
}

export function mxPeopleSet(account: UserAccount, user: AuthUser, remoteConfig?: RemoteConfig) {
  const people = platformMxPeople();
  if (!people) return;
  const properties = getUserAccountServicesMixpanelType(account, user, remoteConfig);
  const { isDifferent, hash } = checkIfDifferentHash(
    analyticsPlatforms.MIXPANEL,
    properties,
    account,
  );
  if (!isDifferent) return;
  people.set(properties);
  updateHashFrontend(analyticsPlatforms.MIXPANEL, hash, user);
}

export function adPeopleSet(account: UserAccount, user: AuthUser, platforms?: Platforms): void {
  if (includes(platforms, adPlatforms.GOOGLE)) firebasePeopleSet(account, user);
  if (includes(platforms, adPlatforms.LOOPS)) loopsPeopleSet(account, user);
}

function firebasePeopleSet(account: UserAccount, user: AuthUser): void {
  const properties = makeObjectContainOnlyStrings(getUserAccountServicesType(account, user));
  const { isDifferent, hash } = checkIfDifferentHash(adPlatforms.GOOGLE, properties, account);
  if (!isDifferent) return;
  platformSetFirebaseAnalyticsUserProperties(properties);
  updateHashFrontend(adPlatforms.GOOGLE, hash, user);
}

/** Only addresses that their owner has confirmed become contacts. The backend stores the hash. */
function loopsPeopleSet(account: UserAccount, user: AuthUser): void {
  if (!user.email || !user.emailVerified || user.isAnonymous) return;
  const properties = {
    ...getLoopsBasicProperties(user, account),
    ...getUserAccountServicesLoopsType(account, user),
  };
  const { isDifferent } = checkIfDifferentHash(adPlatforms.LOOPS, properties, account);
  if (isDifferent) inBackground(loopsUserUpdate(user, account));
}

/** Remembers what a service was last sent, without touching what the others were sent. */
export function updateHashFrontend(service: string, hash: number, user: AuthUser): void {
  updateUserAccount({ [`peopleSetServicesHash.${service}`]: hash }, user).catch((error) =>
    console.warn('The hash of a sent profile was not stored', error),
  );
}
