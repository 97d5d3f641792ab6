import { BlurView } from 'expo-blur';
import type { PlatformBlurViewProps } from './PlatformBlurView';

/** The system itself covers the area where less transparency is wanted. */
export const PlatformBlurView = ({ style, blurType, blurAmount }: PlatformBlurViewProps) => (
  <BlurView style={style} tint={blurType} intensity={Math.min(blurAmount * 5, 100)} />
);
