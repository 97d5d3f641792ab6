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
import { includes, loopsUserUpdate, type Platforms } from './senders';

export type RemoteConfig = Record<string, ProfileValue>;

/** By service, the hash of the last profile that this device had for it. */
const ownHashes = new Map<string, number>();

/**
 * Whether a service has yet to hear of these properties from here. Each device of a learner has a profile
 * of its own, so one speaks only when its own has changed: they would correct each other without end.
 */
function checkIfNews(...profile: Parameters<typeof checkIfDifferentHash>) {
  const [service] = profile;
  const { isDifferent, hash } = checkIfDifferentHash(...profile);
  const hasChanged = ownHashes.get(service) !== hash;
  ownHashes.set(service, hash);
  return { isNews: isDifferent && hasChanged, hash };
}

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
  const { isNews, hash } = checkIfNews(analyticsPlatforms.MIXPANEL, properties, account);
  if (!isNews) return;
  people.set(properties);
  updateHashFrontend(analyticsPlatforms.MIXPANEL, hash, user);
}

export function adPeopleSet(account: UserAccount, user: AuthUser, platforms?: Platforms): void {
  if (includes(platforms, adPlatforms.GOOGLE)) firebasePeopleSet(account, user);
  if (includes(platforms, adPlatforms.LOOPS)) loopsPeopleSet(account, user);
}

function firebasePeopleSet(account: UserAccount, user: AuthUser): void {
  const properties = makeObjectContainOnlyStrings(getUserAccountServicesType(account, user));
  const { isNews, hash } = checkIfNews(adPlatforms.GOOGLE, properties, account);
  if (!isNews) return;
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
  const { isNews, hash } = checkIfNews(adPlatforms.LOOPS, properties, account);
  if (!isNews) return;
  // What was lost on the way goes out again, and so does what an earlier, slower request may have replaced.
  const forget = () => ownHashes.delete(adPlatforms.LOOPS);
  const keepIfLatest = () => ownHashes.get(adPlatforms.LOOPS) === hash || forget();
  loopsUserUpdate(user, account).then(keepIfLatest, forget);
}

/** Remembers what a service was last sent, without touching what the others were sent. */
export function updateHashFrontend(service: string, hash: number, user: AuthUser): void {
  updateUserAccount({ [`peopleSetServicesHash.${service}`]: hash }, user).catch((error) =>
    console.warn('The hash of a sent profile was not stored', error),
  );
}
