import { useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { isWeb } from '@/core/platform/device/device';

type FocusLandingProps = {
  /** Names what stands beside it. */
  content: string;
};

/**
 * Where the keys go on when what stood beside it has gone, and the focus with it. It shows nothing, moves
 * nothing and brings up no keyboard. Phones' own apps find such a place by themselves.
 */
export function FocusLanding({ content }: FocusLandingProps) {
  const place = useRef<ViewInstance>(null);
  useEffect(() => {
    if (!isWeb) return;
    return () => {
      const landing = place.current as unknown as HTMLElement | null;
      const { activeElement, body } = document;
      // What flies out keeps the focus until it is out of sight.
      const isLost = activeElement === body || landing?.parentElement?.contains(activeElement);
      if (!landing || !isLost) return;
      landing.tabIndex = -1;
      landing.focus({ preventScroll: true });
    };
  }, [content]);
  return isWeb && <View ref={place} style={{ position: 'absolute', outlineWidth: 0 }} />;
}
