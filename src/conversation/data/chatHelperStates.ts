import { CHAT_HELPER_KEY_IDS, KEYS_STRING } from '@/core/config/dataNames';
import { getAllKeys, remove } from '@/core/storage/keyValueStore';

/** Forgets what the chat helpers kept for one visit to one chat, and the translated words. */
export function clearChatHelperStates() {
  const helperKeys: string[] = Object.values(CHAT_HELPER_KEY_IDS).flatMap((keys) =>
    typeof keys === 'string' ? keys : Object.values(keys),
  );
  const translationKeys = getAllKeys().filter((key) =>
    key.includes(KEYS_STRING.LITERAL_TRANSLATION_PREFIX),
  );
  for (const key of [...helperKeys, ...translationKeys]) remove(key);
}
