import { atom, type SetStateAction, type WritableAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { getString, remove, set } from '../storage/keyValueStore';

type PersistedAtom<Value> = WritableAtom<Value, [SetStateAction<Value> | typeof RESET], void>;

/** Texts that look like a number or a boolean come back as one. */
function decode(stored: string): unknown {
  const value: unknown = JSON.parse(stored);
  if (typeof value !== 'string') return value;
  if (value === 'true') return true;
  if (value === 'false') return false;
  const number = Number(value);
  return Number.isNaN(number) ? value : number;
}

/** The device's store as persisted atoms use it. What can't be read counts as never stored. */
export const atomStorage = {
  getItem<Value>(key: string, initialValue: Value): Value {
    const stored = getString(key);
    if (!stored) return initialValue;
    try {
      return (decode(stored) ?? initialValue) as Value;
    } catch (error) {
      console.warn(`The stored value of "${key}" can't be read; its default is used.`, error);
      return initialValue;
    }
  },
  setItem: <Value>(key: string, value: Value) => set(key, JSON.stringify(value)),
  removeItem: (key: string) => remove(key),
};

/** Grows when another tab has filled the store for the next learner. */
const storeVersionAtom = atom(0);

/** Has the atoms read the store anew, as a start does. */
export const readStoreAgainAtom = atom(null, (_get, set) =>
  set(storeVersionAtom, (version) => version + 1),
);

/**
 * An atom that is kept on the device. The store answers at once, so that the first reader already
 * sees the stored value and no screen waits for it.
 */
export function syncAtomWithStorage<Value>(
  key: string,
  initialValue: Value,
  storage = atomStorage,
): PersistedAtom<Value> {
  const writtenAtom = atom<{ value: Value; version: number } | null>(null);

  const valueAtom: PersistedAtom<Value> = atom(
    (get) => {
      const version = get(storeVersionAtom);
      const written = get(writtenAtom);
      return written?.version === version ? written.value : storage.getItem(key, initialValue);
    },
    (get, set, update) => {
      const value = nextValue(update, get(valueAtom), initialValue);
      set(writtenAtom, { value, version: get(storeVersionAtom) });
      storage.setItem(key, value);
    },
  );
  return valueAtom;
}

function nextValue<Value>(
  update: SetStateAction<Value> | typeof RESET,
  current: Value,
  initialValue: Value,
): Value {
  if (update === RESET) return initialValue;
  return typeof update === 'function'
    ? (update as (previous: Value) => Value)(current)
    : (update as Value);
}
