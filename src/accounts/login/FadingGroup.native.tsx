import type { ViewProps } from 'react-native';
import Animated, { FadeInUp, FadeOutDown } from 'react-native-reanimated';

type FadingGroupProps = Pick<ViewProps, 'style' | 'children'> & { hidden: boolean };

/** Fades in upwards and out downwards, and leaves its room to the keyboard. */
export function FadingGroup({ hidden, style, children }: FadingGroupProps) {
  if (hidden) return null;
  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutDown} style={style}>
      {children}
    </Animated.View>
  );
}
