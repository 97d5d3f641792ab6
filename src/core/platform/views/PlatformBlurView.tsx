import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type PlatformBlurViewProps = {
  style?: StyleProp<ViewStyle>;
  blurType: 'light' | 'dark';
  /** How strongly; 10 makes a text unreadable. */
  blurAmount: number;
  /** Covers the area where the system asks for less transparency. */
  reducedTransparencyFallbackColor: string;
};

const wantsLessTransparency = () =>
  window.matchMedia('(prefers-reduced-transparency: reduce)').matches;

/** Blurs what lies behind it. */
export function PlatformBlurView(props: PlatformBlurViewProps) {
  const { style, blurType, blurAmount, reducedTransparencyFallbackColor } = props;
  const [isOpaque] = useState(wantsLessTransparency);
  const veil = blurType === 'light' ? 'rgba(255, 255, 255, 0.2)' : 'rgba(0, 0, 0, 0.2)';
  const look = isOpaque
    ? { backgroundColor: reducedTransparencyFallbackColor }
    : { backgroundColor: veil, backdropFilter: `blur(${blurAmount}px)` };
  return <View style={[style, look as ViewStyle]} />;
}
