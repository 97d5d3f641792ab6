import { type Atom, type SetStateAction, useAtomValue, useStore, type WritableAtom } from 'jotai';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

/** A reference that holds the atom's value as of the last redraw. */
export function useAtomRef<Value>(atom: Atom<Value>): RefObject<Value> {
  const value = useAtomValue(atom);
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  }, [value]);
  return ref;
}

/**
 * The atom's value, its setter and a reference that always holds the newest value, whoever has set
 * it, for callbacks and timers that run before the next redraw.
 */
export function useAtomStateRef<Value>(
  atom: WritableAtom<Value, [NoInfer<Value>], unknown>,
): [Value, (update: SetStateAction<Value>) => void, { readonly current: Value }] {
  const store = useStore();
  const value = useAtomValue(atom);
  const [ref] = useState(() => ({
    get current() {
      return store.get(atom);
    },
  }));

  function setState(update: SetStateAction<Value>) {
    const next =
      typeof update === 'function' ? (update as (previous: Value) => Value)(ref.current) : update;
    store.set(atom, next);
  }
  return [value, setState, ref];
}
