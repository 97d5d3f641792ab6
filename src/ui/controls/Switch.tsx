import { Switch as PlatformSwitch, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

type SwitchProps = {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** What it switches, for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** An on/off switch. */
export function Switch({ value, disabled = false, style, ...rest }: SwitchProps) {
  const theme = useTheme();
  const offTrack = theme[disabled ? 'color-switch-off-track-disabled' : 'color-switch-off-track'];
  const onTrack = theme[disabled ? 'color-switch-off-track-disabled' : 'color-switch-on-track'];
  const onThumb = theme[disabled ? 'color-switch-off-thumb-disabled' : 'color-switch-on-thumb'];
  const offThumb = theme[disabled ? 'color-switch-off-thumb-disabled' : 'color-switch-off-thumb'];
  // The browser's switch takes the thumb of the "on" state apart.
  const browserColors = { activeThumbColor: onThumb };
  return (
    <PlatformSwitch
      {...rest}
      {...browserColors}
      value={value}
      disabled={disabled}
      trackColor={{ false: offTrack, true: onTrack }}
      thumbColor={value ? onThumb : offThumb}
      ios_backgroundColor={theme['color-switch-on-track']}
      style={[{ height: 24 }, style]}
    />
  );
}
