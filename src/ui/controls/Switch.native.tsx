import { Switch as PlatformSwitch } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { type SwitchProps, switchColors } from './switchLook';

/** An on/off switch. */
export function Switch({ value, disabled = false, ...rest }: SwitchProps) {
  const theme = useTheme();
  const { track, thumb } = switchColors({ value, disabled }, theme);
  return (
    <PlatformSwitch
      {...rest}
      value={value}
      disabled={disabled}
      trackColor={{ false: track, true: track }}
      thumbColor={thumb}
      ios_backgroundColor={track}
    />
  );
}
