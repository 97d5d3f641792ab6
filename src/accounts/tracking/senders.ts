import { fullApiRoutes } from '@/core/backend/apiRoutes';
import { authFB } from '@/core/backend/backend';
import { fetchFromAPI } from '@/core/backend/fetchFromAPI';
import { adPlatforms, analyticsPlatforms } from '@/core/config/constants';
import {
  platformFirebaseLogEvent,
  platformMetaLogEvent,
  platformMetaSetUserId,
  platformMxIdentify,
  platformMxTrack,
  platformSetFirebaseAnalyticsUserId,
} from '@/core/platform/reports/analytics';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { checkObjectTypes } from '@/core/utils/records';

/** Keys of the services that events and profiles go to; no list means every service. */
export type Platforms = string[];
export type EventProperties = Record<string, unknown>;

const PREFIX = 'KLB_';
const withPrefix = (name: string) => (name.startsWith(PREFIX) ? name : PREFIX + name);

export const includes = (platforms: Platforms | undefined, platform: string) =>
  platforms === undefined || platforms.includes(platform);

export const mxTrackBasic = (name: string, properties?: EventProperties) =>
  platformMxTrack(name, properties);

export function analyticsTrack(
  name: string,
  properties?: EventProperties,
  platforms?: Platforms,
): void {
  if (includes(platforms, analyticsPlatforms.MIXPANEL)) mxTrackBasic(withPrefix(name), properties);
}

/** The e-mail service hears only of events that name it. */
export function adTrack(name: string, properties?: EventProperties, platforms?: Platforms): void {
  const event = withPrefix(name);
  if (includes(platforms, adPlatforms.GOOGLE)) {
    platformFirebaseLogEvent(makeEventStringGoogleAnalyticsCompatible(event), properties);
  }
  if (includes(platforms, adPlatforms.META)) platformMetaLogEvent(event, properties);
  if (platforms?.includes(adPlatforms.LOOPS) && isFlat(properties)) {
    inBackground(loopsTrack(event, properties));
  }
}

const isFlat = (properties: EventProperties = {}) =>
  checkObjectTypes(properties, ['string', 'number', 'boolean']);

/** The client of the backend has logged the failure; nobody waits for these requests. */
const inBackground = (request: Promise<unknown>) => void request.catch(() => {});

/** Firebase takes letters, digits and "_", at most 40 of them. */
export function makeEventStringGoogleAnalyticsCompatible(name: string): string {
  return name.replace(/[^A-Za-z0-9_]/g, '_').slice(0, 40);
}

export const mxIdentify = (userId: string) => platformMxIdentify(userId);

export function analyticsIdentify(userId: string, platforms?: Platforms): void {
  if (includes(platforms, analyticsPlatforms.MIXPANEL)) mxIdentify(userId);
}

export function adIdentify(userId: string, platforms?: Platforms): void {
  if (includes(platforms, adPlatforms.META)) platformMetaSetUserId(userId);
  if (includes(platforms, adPlatforms.GOOGLE)) platformSetFirebaseAnalyticsUserId(userId);
}

export async function loopsTrack(eventName: string, properties?: EventProperties) {
  const body = { event: { eventName, ...properties } };
  const user = authFB.currentUser;
  const response = await fetchFromAPI(fullApiRoutes.POST_LOOPS_EVENT, { user, body });
  return response.json();
}

/** Creates or renews the learner's contact in the e-mail service. */
export async function loopsUserUpdate(user: AuthUser, account: UserAccount) {
  const createNew = !account.loops || account.loops.deletedFromLoops === true;
  const body = { user: identityOf(user), userAccount: account, createNew };
  const response = await fetchFromAPI(fullApiRoutes.POST_LOOPS_UPDATE_USER, { user, body });
  return response.json();
}

/** The user object's own JSON form also holds its tokens, which must never leave the device. */
function identityOf(user: AuthUser) {
  const { uid, email, emailVerified, displayName, isAnonymous, metadata } = user;
  return {
    uid,
    email,
    emailVerified,
    displayName,
    isAnonymous,
    providerData: user.providerData.map(({ providerId }) => ({ providerId })),
    metadata: { creationTime: metadata.creationTime, lastSignInTime: metadata.lastSignInTime },
  };
}
