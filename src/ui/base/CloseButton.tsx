import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useText } from '@/i18n/useText';
import { BUTTON_HEIGHT, type Size } from '../theme/sizes';
import { Icon } from './Icon';

type CloseButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  size?: Size;
  color?: string;
  /** Places the square; its side stays that of `size`. */
  style?: StyleProp<ViewStyle>;
};

/** Closes a dialog or a full screen. */
export function CloseButton({ size, color, style, ...pressProps }: CloseButtonProps) {
  const t = useText();
  const side = BUTTON_HEIGHT[size ?? 'md'];
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('common.', 'close')}
      {...pressProps}
      style={[
        { alignItems: 'center', justifyContent: 'center', borderRadius: side / 2 },
        style,
        { width: side, height: side },
      ]}
    >
      <Icon name="close-outline" size={size} color={color} />
    </Pressable>
  );
}
