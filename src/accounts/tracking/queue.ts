import { adPlatforms } from '@/core/config/constants';
import { getAllKeys, getString, remove, set } from '@/core/storage/keyValueStore';
import { adTrack, analyticsTrack, type EventProperties, type Platforms } from './senders';

/** One usage event, as screens report it and as it waits in the queue. */
export type TrackingRecord = {
  /** Goes to the product analytics. */
  mixpanel: boolean;
  /** Goes to the advertising and marketing services. */
  ads: boolean;
  event: string;
  properties?: EventProperties;
  /** Limits the advertising services; without it Firebase Analytics and Meta get the event. */
  trackingPlatform?: Platforms;
};

const KEPT_BEFORE_A_STORE = 20;
const REPLAY_WINDOW = 3600;

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Keys read "trackData_<seconds>"; further events of the same second end in "_1", "_2" and so on. */
export const QUEUE_PREFIX = 'trackData_';
const queueKeys = () => getAllKeys().filter((key) => key.includes('trackData'));
const timeOf = (key: string) => Number(key.split('_')[1]);
const placeInSecond = (key: string) => Number(key.split('_')[2] ?? 0);

const oldestFirst = (a: string, b: string) =>
  timeOf(a) - timeOf(b) || placeInSecond(a) - placeInSecond(b);

export function storeTrackData(record: TrackingRecord): void {
  const keys = queueKeys();
  const surplus = Math.max(keys.length - KEPT_BEFORE_A_STORE, 0);
  keys.sort(oldestFirst).slice(0, surplus).forEach(remove);
  set(freeKey(keys), JSON.stringify(record));
}

function freeKey(taken: string[]): string {
  const first = `${QUEUE_PREFIX}${nowInSeconds()}`;
  let key = first;
  for (let place = 1; taken.includes(key); place++) key = `${first}_${place}`;
  return key;
}

/**
 * Sends a record to its services one by one. What a service could not take comes back as a record
 * of its own, so that a later attempt repeats nothing.
 */
export function sendRecord(record: TrackingRecord): TrackingRecord | undefined {
  const { event, properties } = record;
  const mixpanel = record.mixpanel && !isSent(() => analyticsTrack(event, properties));
  const services = record.trackingPlatform ?? [adPlatforms.GOOGLE, adPlatforms.META];
  const failed = record.ads
    ? services.filter((service) => !isSent(() => adTrack(event, properties, [service])))
    : [];
  if (!mixpanel && failed.length === 0) return undefined;
  return { ...record, mixpanel, ads: failed.length > 0, trackingPlatform: failed };
}

function isSent(send: () => void): boolean {
  try {
    send();
    return true;
  } catch (error) {
    console.warn('An event could not be sent', error);
    return false;
  }
}

/** Sends what waited for less than an hour and forgets the rest. */
export function trackStoredEvents(): void {
  const now = nowInSeconds();
  for (const key of queueKeys()) {
    const record = now - timeOf(key) < REPLAY_WINDOW ? readRecord(key) : undefined;
    const unsent = record && sendRecord(record);
    if (unsent) set(key, JSON.stringify(unsent));
    else remove(key);
  }
}

function readRecord(key: string): TrackingRecord | undefined {
  try {
    const record = JSON.parse(getString(key) ?? '');
    return typeof record?.event === 'string' ? record : undefined;
  } catch {
    return undefined;
  }
}
