import { StyleSheet } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { isWeb } from '@/core/platform/device/device';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** A bubble's upper corner points at its speaker. */
export const messageStyles = StyleSheet.create({
  received: { alignSelf: 'flex-start', maxWidth: '90%', borderTopLeftRadius: 0 },
  sent: { minWidth: 150, borderTopRightRadius: 0 },
  /**
   * For a row that may wrap. Phones lay it out a trace narrower than they have measured it, and without
   * some air its last piece wraps.
   */
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', marginRight: isWeb ? 0 : '0.1%' },
  senderName: { alignSelf: 'flex-start', marginLeft: SPACER_SIZE.md, marginBottom: 4 },
});

const appear: CSSAnimationKeyframes = { from: { opacity: 0 }, to: { opacity: 1 } };

/** For what joins a message later. */
export const fadingIn = { animationName: appear, animationDuration: 200 };
