import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { isMobile } from '@/core/platform/device/device';
import { isBigScreen } from '@/core/storage/screenSize';
import type { ChatProps } from '../useLeaving';

/**
 * A tablet that is held upright turns the chat, and then keeps it so until it closes: going by the
 * width alone, it would turn back as soon as it is wide, and so on without end.
 */
export function useSidewaysTablet({ navigation }: Pick<ChatProps, 'navigation'>) {
  const { width } = useWindowDimensions();
  const [isTablet] = useState(isMobile && isBigScreen(width));
  useLayoutEffect(() => {
    if (isTablet) navigation.setOptions({ orientation: 'landscape' });
  }, [isTablet, navigation]);
}
