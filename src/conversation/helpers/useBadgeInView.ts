import { useEffect, useEffectEvent, useRef } from 'react';
import type {
  LayoutChangeEvent,
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { useWindowDimensions } from 'react-native';
import type { HelperID } from './helperIDs';

/** So much of the next badge shows, as a sign that the line goes on. */
const PEEK = 40;

/** Scrolls the line of badges as far as it takes to show the chosen one. */
export function useBadgeInView(selected: HelperID | undefined) {
  const { width } = useWindowDimensions();
  const ref = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const places = useRef(new Map<HelperID, LayoutRectangle>());

  const scrollTo = useEffectEvent((helper: HelperID) => {
    const place = places.current.get(helper);
    if (!place) return;
    const least = place.x + place.width + PEEK - width;
    ref.current?.scrollTo({ x: Math.min(Math.max(offset.current, least), place.x - PEEK) });
  });
  useEffect(() => {
    if (selected) scrollTo(selected);
  }, [selected]);

  return {
    lineProps: {
      ref,
      scrollEventThrottle: 50,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = nativeEvent.contentOffset.x;
      },
    },
    onBadgeLayout(helper: HelperID, { nativeEvent }: LayoutChangeEvent) {
      places.current.set(helper, nativeEvent.layout);
    },
  };
}
