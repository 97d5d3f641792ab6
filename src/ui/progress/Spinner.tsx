import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useText } from '@/i18n/useText';
import { ICON_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';

const sizes = { small: ICON_SIZE.smd, medium: 28, large: ICON_SIZE.xl };

type SpinnerProps = { size?: keyof typeof sizes; color?: string; style?: StyleProp<ViewStyle> };

/** Shows that something is on its way. */
export function Spinner({ size = 'medium', color, style }: SpinnerProps) {
  const t = useText();
  const theme = useTheme();
  return (
    <ActivityIndicator
      aria-label={t('common.', 'loading')}
      size={sizes[size]}
      color={color ?? theme['color-primary-default']}
      style={style}
    />
  );
}
