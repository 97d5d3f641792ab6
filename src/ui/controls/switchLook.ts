import type { StyleProp, ViewStyle } from 'react-native';
import type { Theme } from '../theme/themes';

export type SwitchProps = {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** What it switches, for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export function switchColors(
  { value, disabled }: { value: boolean; disabled: boolean },
  theme: Theme,
) {
  if (disabled) {
    return {
      track: theme['color-switch-off-track-disabled'],
      thumb: theme['color-switch-off-thumb-disabled'],
    };
  }
  return {
    track: theme[value ? 'color-switch-on-track' : 'color-switch-off-track'],
    thumb: theme[value ? 'color-switch-on-thumb' : 'color-switch-off-thumb'],
  };
}
