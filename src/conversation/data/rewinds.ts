import { atom, type PrimitiveAtom, useStore } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

/** Gets a new value for every rewind; only that it changes means something. */
const lastRewindAtom = atom({});

type Announcer = { set: (target: PrimitiveAtom<object>, value: object) => void };

/** Tells the screen that the open conversation has been taken back to an earlier message. */
export const announceRewind = (store: Announcer) => store.set(lastRewindAtom, {});

export function useRewindListener(onRewind: () => void) {
  const store = useStore();
  const tell = useEffectEvent(onRewind);
  useEffect(() => store.sub(lastRewindAtom, () => tell()), [store]);
}
