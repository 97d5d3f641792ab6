import { accountProvider } from '@/core/config/dataNames';
import type { AuthUser, UserAccount } from '@/core/records/account';
import {
  getAccountProvider,
  getConversationLevel,
  getTotalNumberOfChats,
} from '@/core/utils/account';
import { removeAllUndefinedProperties } from '@/core/utils/records';
import { hashString } from '@/core/utils/text';

export type ProfileValue = string | number | boolean | null | undefined;
type ProfileProperties = Record<string, ProfileValue>;

/** What the analytics services know of a learner. The order of the properties counts for the hash. */
export function getUserAccountServicesType(
  account: UserAccount,
  user: AuthUser,
): ProfileProperties {
  const signsInByEmail = getAccountProvider(user) === accountProvider.EMAIL;
  const properties: ProfileProperties = {
    KLB_U_FIREBASE_UID: user.uid,
    KLB_U_knownLanguage: account.knownLanguage,
    KLB_U_learnLanguage: account.mainLanguage,
    KLB_U_platform: account.lastLoginPlatform,
    KLB_U_numberOfChats: getTotalNumberOfChats(account),
    KLB_U_lastOpened: account.lastOpened?.seconds,
    KLB_U_isAnonymous: user.isAnonymous,
    KLB_U_verified: signsInByEmail ? user.emailVerified : true,
    KLB_U_activeLevel: getConversationLevel(account),
  };
  return removeAllUndefinedProperties(properties);
}

/** The profile, followed by the values of the remote configuration under names of their own. */
export function getUserAccountServicesMixpanelType(
  account: UserAccount,
  user: AuthUser,
  remoteConfig: Record<string, ProfileValue> = {},
): ProfileProperties {
  const named = Object.entries(remoteConfig).map(([key, value]) => [
    key.startsWith('RC_') ? key : `RC_${key}`,
    value,
  ]);
  return removeAllUndefinedProperties({
    ...getUserAccountServicesType(account, user),
    ...Object.fromEntries(named),
  });
}

export function getUserAccountServicesLoopsType(
  account: UserAccount,
  user: AuthUser,
): ProfileProperties {
  return {
    ...getUserAccountServicesType(account, user),
    KLB_U_abTesting: hashString(user.uid) % 10,
    subscribed: isSubscribed(account),
  };
}

/** The fields that make up the learner's contact in the e-mail service. */
export function getLoopsBasicProperties(user: AuthUser, account: UserAccount): ProfileProperties {
  return {
    email: user.email,
    firstName: user.displayName ?? undefined,
    subscribed: isSubscribed(account),
    userGroup: account.mainLanguage,
    userId: user.uid,
  };
}

/** Learners get the newsletter until they say no. */
function isSubscribed(account: UserAccount): boolean {
  const choice = account.loops?.subscribedToNewsletter;
  return choice === undefined || choice === true;
}

/** Whether a service has yet to hear of these properties. */
export function checkIfDifferentHash(
  service: string,
  properties: ProfileProperties,
  account: UserAccount,
): { isDifferent: boolean; hash: number } {
  const hash = hashString(JSON.stringify(properties));
  return { isDifferent: account.peopleSetServicesHash?.[service] !== hash, hash };
}
