import AsyncStorage from '@react-native-async-storage/async-storage';
import { atom, type SetStateAction, type WritableAtom } from 'jotai';
import { RESET } from 'jotai/utils';

export type AtomStorage = {
  getItem: <Value>(key: string, initialValue: Value) => Promise<Value>;
  setItem: <Value>(key: string, value: Value) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
};

export type PersistedAtom<Value> = WritableAtom<
  Value,
  [SetStateAction<Value> | typeof RESET],
  void
>;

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
export const atomStorage: AtomStorage = {
  async getItem<Value>(key: string, initialValue: Value) {
    try {
      const stored = await AsyncStorage.getItem(key);
      return stored ? ((decode(stored) ?? initialValue) as Value) : initialValue;
    } catch (error) {
      console.warn(`The stored value of "${key}" can't be read; its default is used.`, error);
      return initialValue;
    }
  },
  setItem: (key, value) => AsyncStorage.setItem(key, JSON.stringify(value)),
  removeItem: (key) => AsyncStorage.removeItem(key),
};

/**
 * An atom that is kept on the device. It holds its default until the stored value has been read
 * and never makes a screen wait. What is set in the meantime wins over what was stored.
 */
export function syncAtomWithStorage<Value>(
  key: string,
  initialValue: Value,
  storage: AtomStorage = atomStorage,
): PersistedAtom<Value> {
  const cellAtom = atom({ value: initialValue, isKnown: false });

  cellAtom.onMount = (setCell) => {
    storage.getItem(key, initialValue).then((value) => {
      setCell((cell) => (cell.isKnown ? cell : { value, isKnown: true }));
    });
  };

  return atom(
    (get) => get(cellAtom).value,
    (get, set, update) => {
      const value = nextValue(update, get(cellAtom).value, initialValue);
      set(cellAtom, { value, isKnown: true });
      storage.setItem(key, value).catch((error) => {
        console.warn(`"${key}" can't be stored; it holds until the app closes.`, error);
      });
    },
  );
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
