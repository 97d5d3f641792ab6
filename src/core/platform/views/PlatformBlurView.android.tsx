import { View } from 'react-native';
import type { PlatformBlurViewProps } from './PlatformBlurView';

/** Android only blurs what it is told of beforehand; covering hides as well. */
export const PlatformBlurView = (props: PlatformBlurViewProps) => (
  <View style={[props.style, { backgroundColor: props.reducedTransparencyFallbackColor }]} />
);
