import { hashString } from '../utils/text';
import { getNumber, getString, remove, set } from './keyValueStore';

const startKeyOf = (key: string) => String(hashString(`${key}expireStart`));

/** Stores a text together with the time, for `getWithExpires`. */
export function setWithExpires(key: string, value: string) {
  set(startKeyOf(key), Date.now());
  set(key, value);
}

/** The stored text, unless it is older than its lifetime; then it is removed. */
export function getWithExpires(key: string, lifetimeMs: number): string | undefined {
  const storedAt = getNumber(startKeyOf(key));
  if (storedAt && Date.now() > storedAt + lifetimeMs) {
    remove(key);
    remove(startKeyOf(key));
    return undefined;
  }
  return getString(key);
}
