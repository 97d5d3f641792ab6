import {
  platformEnableFirebaseAnalytics,
  platformEnableMixpanel,
  platformForgetAnalyticsUser,
  platformInitMeta,
  platformMxTrack,
} from '@/core/platform/reports/analytics';
import type { AuthUser, UserAccount } from '@/core/records/account';
import { flattenForMixpanel } from '@/core/utils/records';
import { adPeopleSet, analyticsPeopleSet, type RemoteConfig } from './people';
import { sendRecord, storeTrackData, type TrackingRecord, trackStoredEvents } from './queue';
import { adIdentify, analyticsIdentify, type EventProperties, type Platforms } from './senders';

const PROFILE_DELAY = 5000;

/** Until the services listen, what they are handed only waits in memory, and is lost with the page. */
let areServicesListening = false;

/**
 * Reports a usage event. With a legal state other than 0 (terms accepted) the event waits in the
 * queue; so does whatever a service could not take.
 */
export function trackActivity(record: TrackingRecord, legalState = 0): void {
  const unsent = legalState === 0 ? sendRecord(record) : record;
  if (unsent) storeTrackData(unsent);
  else if (areServicesListening) trackStoredEvents();
}

/** Sends one event straight to the product analytics, under its own name. */
export function mxTrack({
  event,
  properties = {},
}: {
  event: string;
  properties?: EventProperties;
}): void {
  platformMxTrack(event, flattenForMixpanel(properties));
}

export function trackIdentify(userId: string, platforms?: Platforms): void {
  analyticsIdentify(userId);
  adIdentify(userId, platforms);
}

let profileTimer: ReturnType<typeof setTimeout> | undefined;

/**
 * Sends the learner's profile once the account has been quiet for five seconds, unless the returned
 * function is called before.
 */
export function trackPeopleSet(
  account: UserAccount,
  user: AuthUser,
  platforms?: Platforms,
  remoteConfig?: RemoteConfig,
): () => void {
  clearTimeout(profileTimer);
  const timer = setTimeout(() => {
    analyticsPeopleSet(account, user, undefined, remoteConfig);
    adPeopleSet(account, user, platforms);
  }, PROFILE_DELAY);
  profileTimer = timer;
  return () => clearTimeout(timer);
}

/** Switches the analytics services on, once the learner has accepted the terms. */
export async function trackEnable(): Promise<void> {
  const services = [
    platformInitMeta(),
    platformEnableMixpanel(),
    platformEnableFirebaseAnalytics(),
  ];
  const [, hasMixpanel] = await Promise.all(services);
  // What waits for the terms is for the product analytics; a blocked advertiser holds nothing up.
  if (!hasMixpanel) return;
  areServicesListening = true;
  trackStoredEvents();
}

/** Switches the services off for a learner who leaves, until the next one has accepted the terms. */
export function trackForget(): void {
  areServicesListening = false;
  platformForgetAnalyticsUser();
}
