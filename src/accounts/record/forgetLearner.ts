import { CHAT_HELPER_KEY_IDS, KEYS_STRING } from '@/core/config/dataNames';
import { getAllKeys, remove } from '@/core/storage/keyValueStore';
import { textStore } from '@/core/storage/textStore';
import { QUEUE_PREFIX } from '../tracking/queue';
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
  KEYS_STRING.PUSH_TOKEN_OWNER,
];

const learnerKeys: string[] = Object.values({
  ...KEYS_STRING,
  ...CHAT_HELPER_KEY_IDS,
  QUEUE_PREFIX,
})
  .flatMap((keys) => (typeof keys === 'string' ? keys : Object.values(keys)))
  .filter((key) => !deviceKeys.includes(key));

/** A name that ends in "_" stands for all keys that begin with it. */
const isOfLearner = (key: string) =>
  learnerKeys.some((name) => (name.endsWith('_') ? key.startsWith(name) : key === name));

/** Gives the function that stores again what a learner has on the device now. */
export function holdLearnersKeys(): () => void {
  const held = getAllKeys()
    .filter(isOfLearner)
    .map((key) => [key, textStore.get(key) ?? ''] as const);
  return () => {
    for (const [key, text] of held) textStore.set(key, text);
  };
}

/** Removes what the device has stored of a learner. */
export function forgetLearner() {
  getAllKeys().filter(isOfLearner).forEach(remove);
  forgetMails();
  trackForget();
}
