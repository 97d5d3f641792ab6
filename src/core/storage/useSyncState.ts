import { useState } from 'react';
import { isJsonString } from '../utils/text';
import { getString, set } from './keyValueStore';

/**
 * A state that survives a restart: it starts with what the device holds under the key. Two
 * components on the same key keep separate states; one sees the other's value when it is created
 * anew.
 */
export function useSyncState<Value>(
  initialValue: Value,
  key: string,
  itemFilter?: (item: Value extends (infer Item)[] ? Item : never) => boolean,
): [Value, (value: Value) => void] {
  const [value, setValue] = useState<Value>(() => readStored<Value>(key) ?? initialValue);

  function setHookState(newValue: Value) {
    const kept =
      itemFilter && Array.isArray(newValue) ? (newValue.filter(itemFilter) as Value) : newValue;
    setValue(kept);
    set(key, JSON.stringify(kept));
  }
  return [value, setHookState];
}

/** What was not stored as JSON comes back as the text that it is. */
function readStored<Value>(key: string): Value | undefined {
  const text = getString(key);
  if (text === undefined) return undefined;
  return (isJsonString(text) ? JSON.parse(text) : text) as Value;
}
