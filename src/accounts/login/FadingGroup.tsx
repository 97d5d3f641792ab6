import { StyleSheet, View, type ViewProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

type FadingGroupProps = Pick<ViewProps, 'style' | 'children'> & { hidden: boolean };

/**
 * Fades in upwards and out downwards. In a browser it keeps its room, so that the form stands still,
 * and is never taken out: the copy that would fade in its stead lies over the button next to it.
 */
export function FadingGroup({ hidden, style, children }: FadingGroupProps) {
  const transitionDuration = useReducedMotion() ? '0s' : '0.2s';
  return (
    <View inert={hidden} style={[{ transitionDuration }, hidden && styles.hidden, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, transform: [{ translateY: 25 }] },
});
