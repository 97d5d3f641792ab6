import { Pressable, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { HitLayer } from '../base/HitLayer';
import { useTheme } from '../theme/ThemeContext';
import { controlKeys } from './controlKeys';
import { type SwitchProps, switchColors } from './switchLook';

/** An on/off switch. */
export function Switch({
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  style,
}: SwitchProps) {
  const theme = useTheme();
  const transitionDuration = useReducedMotion() ? '0s' : '0.15s';
  const { track, thumb } = switchColors({ value, disabled }, theme);
  return (
    <Pressable
      {...controlKeys}
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.track, { backgroundColor: track, transitionDuration }, style]}
    >
      <HitLayer slop={7} />
      <View
        style={[
          styles.thumb,
          { backgroundColor: thumb, transitionDuration },
          value && { transform: [{ translateX: 18 }] },
        ]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 44, height: 26, padding: 3, borderRadius: 13, flexShrink: 0 },
  thumb: { width: 20, height: 20, borderRadius: 10 },
});
