import { type Atom, type SetStateAction, useAtomValue, useSetAtom, type WritableAtom } from 'jotai';
import { type RefObject, useLayoutEffect, useRef } from 'react';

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
 * The atom's value, its setter and a reference that already holds a new value when the setter
 * returns, for callbacks and timers that run before the next redraw.
 */
export function useAtomStateRef<Value>(
  atom: WritableAtom<Value, [Value], unknown>,
): [Value, (update: SetStateAction<Value>) => void, RefObject<Value>] {
  const value = useAtomValue(atom) as Value;
  const setValue = useSetAtom(atom);
  const ref = useRef(value);
  useLayoutEffect(() => {
    ref.current = value;
  }, [value]);

  function setState(update: SetStateAction<Value>) {
    const next =
      typeof update === 'function' ? (update as (previous: Value) => Value)(ref.current) : update;
    ref.current = next;
    setValue(next);
  }
  return [value, setState, ref];
}
