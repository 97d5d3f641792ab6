import { useEffect } from 'react';
import { View } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import { HeardText } from '@/ui/base/HeardText';

export type EnteredScreen = { key: string; name: string };

/**
 * Tells whoever listens which screen has come. What had the focus went with the screen before: the next
 * key leads to the top of the new one. Phones do both by themselves.
 */
export function ScreenName({ screen }: { screen?: EnteredScreen }) {
  useEffect(() => {
    if (isWeb && screen) moveFocus(document.getElementById(screen.key));
  }, [screen]);
  return <HeardText aria-live="polite">{screen?.name}</HeardText>;
}

/** Stands at the top of each screen, and shows nothing: neither does the ring of the focus. */
export const ScreenTop = ({ routeKey }: { routeKey: string }) =>
  isWeb && <View nativeID={routeKey} style={{ position: 'absolute', outlineWidth: 0 }} />;

function moveFocus(top: HTMLElement | null) {
  // A field of the screen may have taken it already.
  if (!top || top.parentElement?.contains(document.activeElement)) return;
  top.tabIndex = -1;
  top.focus({ preventScroll: true });
}
