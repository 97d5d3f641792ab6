import { CHAT_HELPER_KEY_IDS, KEYS_STRING } from '@/core/config/dataNames';
import { getAllKeys, remove } from '@/core/storage/keyValueStore';
import { trackForget } from '../tracking/tracking';
import { forgetMails } from '../verification/sentMails';

/** What is about the installation. Every other key of the app belongs to whoever is signed in. */
const deviceKeys: string[] = [
  KEYS_STRING.IS_LOGGED_IN,
  KEYS_STRING.APP_REVIEW_DATES,
  KEYS_STRING.SHOWN_TUTORIAL,
  KEYS_STRING.WAS_ONBOARDING_SHEET_SHOWN,
  KEYS_STRING.WAS_LEGACY_SHEET_SHOWN,
  KEYS_STRING.WAS_REBRANDING_SHEET_SHOWN,
];

const learnerKeys: string[] = Object.values({ ...KEYS_STRING, ...CHAT_HELPER_KEY_IDS })
  .flatMap((keys) => (typeof keys === 'string' ? keys : Object.values(keys)))
  .filter((key) => !deviceKeys.includes(key));

/** A name that ends in "_" stands for all keys that begin with it. */
const isOfLearner = (key: string) =>
  learnerKeys.some((name) => (name.endsWith('_') ? key.startsWith(name) : key === name));

/** Removes what the device has stored of a learner whose sign-in has ended, in whichever way. */
export function forgetLearner() {
  getAllKeys().filter(isOfLearner).forEach(remove);
  forgetMails();
  trackForget();
}
