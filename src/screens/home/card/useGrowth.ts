import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

/** How long a past chat takes to open. */
export const GROWTH_DURATION = 300;

/** 0 for a small card, 1 for a big one, and everything between while it grows or shrinks. */
export function useGrowth(isExpanded: boolean): SharedValue<number> {
  const growth = useSharedValue(isExpanded ? 1 : 0);
  useEffect(() => {
    growth.set(withTiming(isExpanded ? 1 : 0, { duration: GROWTH_DURATION }));
  }, [isExpanded]);
  return growth;
}
