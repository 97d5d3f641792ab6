import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isMobile } from '@/core/platform/device/device';

/** Has a phone read out a text. Browsers do so by themselves with what comes into a live region. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (!isMobile || !text) return;
    // It waits until the phone has said what was pressed.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
