import { useSyncExternalStore } from 'react';
import { getString, set } from '@/core/storage/keyValueStore';

const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * A value that a helper keeps for one visit to one chat. It outlives the helper, so that an answer
 * which comes after the helper was closed shows when it is opened again.
 */
export function helperMemory<Value>(key: string, initialValue: Value) {
  let last: { text?: string; value: Value } = { value: initialValue };
  return {
    get(): Value {
      const text = getString(key);
      if (text !== last.text) last = { text, value: text ? JSON.parse(text) : initialValue };
      return last.value;
    },
    set(value: Value) {
      set(key, JSON.stringify(value));
      for (const listener of listeners) listener();
    },
  };
}

export const useHelperMemory = <Value>(memory: { get: () => Value }) =>
  useSyncExternalStore(subscribe, memory.get);
