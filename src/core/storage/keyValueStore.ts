import { textStore } from './textStore';

type Value = string | number | boolean;

/** Begins what isn't a plain text; a letter for the type follows. Plain texts stay as they are. */
const MARK = '\u0001';

function encode(value: Value): string {
  if (typeof value === 'number') return `${MARK}n${value}`;
  if (typeof value === 'boolean') return `${MARK}b${value}`;
  return value.startsWith(MARK) ? `${MARK}t${value}` : value;
}

function decode(stored: string): Value {
  if (!stored.startsWith(MARK)) return stored;
  const text = stored.slice(2);
  if (stored[1] === 'n') return Number(text);
  return stored[1] === 'b' ? text === 'true' : text;
}

function read(key: string): Value | undefined {
  const stored = textStore.get(key);
  return stored === null ? undefined : decode(stored);
}

/** Stores the value at once. Nothing happens when there is none. */
export function set(key: string, value: Value | null | undefined) {
  if (value === null || value === undefined) return;
  try {
    textStore.set(key, encode(value));
  } catch (error) {
    console.warn(`"${key}" can't be stored on this device.`, error);
  }
}

/** The text under the key; nothing when something else was stored. The other getters do the same. */
export function getString(key: string): string | undefined {
  const value = read(key);
  return typeof value === 'string' ? value : undefined;
}

export function getNumber(key: string): number | undefined {
  const value = read(key);
  return typeof value === 'number' ? value : undefined;
}

/** Also reads the texts "true" and "false", which is how synced states store a boolean. */
export function getBoolean(key: string): boolean | undefined {
  const value = read(key);
  if (typeof value === 'boolean') return value;
  if (value === 'true') return true;
  return value === 'false' ? false : undefined;
}

export const remove = (key: string) => textStore.remove(key);

export const getAllKeys = (): string[] => textStore.keys();
