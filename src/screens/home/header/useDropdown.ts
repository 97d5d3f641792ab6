import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isMobile } from '@/core/platform/device/device';

const LIST_MOTION = { duration: isMobile ? 200 : 500 };
const DIM_MOTION = { duration: 200 };

/** A list that opens to the given height, and the shade on what lies behind it. */
export function useDropdown(fullHeight: number) {
  const [isOpen, setIsOpen] = useState(false);
  const [hasOpened, setHasOpened] = useState(false);
  const [restingHeight, setRestingHeight] = useState(0);
  const target = isOpen ? fullHeight : 0;
  const height = useSharedValue(0);
  const darkness = useSharedValue(0);

  useEffect(() => {
    darkness.set(withTiming(isOpen ? 0.3 : 0, DIM_MOTION));
    height.set(
      withTiming(target, LIST_MOTION, (isDone) => isDone && scheduleOnRN(setRestingHeight, target)),
    );
  }, [isOpen, target, height, darkness]);

  const listStyle = useAnimatedStyle(() => ({
    height: height.get(),
    display: height.get() > 0 ? 'flex' : 'none',
  }));
  const dimStyle = useAnimatedStyle(() => ({ opacity: darkness.get() }));

  function openDropdown() {
    setIsOpen(true);
    setHasOpened(true);
    setRestingHeight(0);
  }

  return {
    isOpen,
    /** Until then nobody needs its content. */
    hasOpened,
    isMoving: restingHeight !== target,
    listStyle,
    dimStyle,
    openDropdown,
    closeDropdown: () => setIsOpen(false),
  };
}
