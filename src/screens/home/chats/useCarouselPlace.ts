import { useEffect, useState } from 'react';
import { type CarouselMove, followEntries } from './chatLists';

/** Milliseconds until the carousel moves on to a new chat. */
const SLIDE_DELAY = 350;

/** Which entry of the carousel is in the middle, also while entries come and go. */
export function useCarouselPlace(keys: string[]): [number, (index: number) => void] {
  const [place, setPlace] = useState<CarouselMove & { keys: string[] }>({
    keys,
    ...followEntries([], 0, keys),
  });
  if (keys.join() !== place.keys.join()) {
    setPlace({ keys, ...followEntries(place.keys, place.index, keys) });
  }

  const { slideTo } = place;
  useEffect(() => {
    if (slideTo === undefined) return;
    const timer = setTimeout(() => setPlace({ keys: place.keys, index: slideTo }), SLIDE_DELAY);
    return () => clearTimeout(timer);
  }, [slideTo, place.keys]);

  return [place.index, (index) => setPlace({ keys: place.keys, index })];
}
