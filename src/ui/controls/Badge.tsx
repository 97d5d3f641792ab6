import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import type { IconPackName } from '../theme/iconPacks';
import { AVATAR_SIZE, BUTTON_HEIGHT, type Size } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { Button, type ButtonProps } from './Button';

const buttonSizes: Partial<Record<Size, ButtonProps['size']>> = {
  na: 'tiny',
  sm: 'small',
  md: 'medium',
  lg: 'large',
  xl: 'giant',
};

type BadgeProps = Omit<ButtonProps, 'size' | 'icon' | 'accessoryLeft' | 'appearance'> & {
  text?: string;
  size?: Size;
  isFilled?: boolean;
  iconName?: string | { name: string; pack?: IconPackName };
  iconColor?: string;
  /** Stands where the icon would. */
  iconComponent?: ReactNode;
  /** Address of a round picture that stands where the icon would. */
  imgUrl?: string;
  /** The colour of the text, whatever the badge's state. */
  fontToForce?: string;
};

/** A pill for tabs and small switches. */
export function Badge(props: BadgeProps) {
  const { text, size, isFilled, iconName, iconColor, iconComponent, imgUrl, ...rest } = props;
  const { fontToForce, children, disabled = false, loading, status, style, ...buttonProps } = rest;
  const theme = useTheme();
  const height = BUTTON_HEIGHT[size ?? 'md'];

  const glyphColor = () => {
    if (disabled) return theme['color-basic-transparent-500'];
    if (iconColor) return iconColor;
    if (isFilled) return theme['text-alternate-color'];
    if (!status || status === 'control') return theme['color-primary-default'];
    return theme[`color-${status}-500`];
  };
  const accessory = () => {
    if (loading) return <View />;
    if (iconName) {
      const icon = typeof iconName === 'string' ? { name: iconName } : iconName;
      return <Icon {...icon} color={glyphColor()} />;
    }
    if (iconComponent) return iconComponent;
    return imgUrl ? <Picture url={imgUrl} isGrey={disabled} /> : undefined;
  };
  const colors = {
    backgroundColor: theme[isFilled ? 'color-primary-default' : 'background-basic-color-1'],
    borderColor: theme['color-primary-default'],
  };
  const forcedLabel = ({ style: textStyle }: { style: object }) => (
    <Text style={[textStyle, { color: fontToForce }]}>{text}</Text>
  );

  return (
    <Button
      {...buttonProps}
      status={status}
      size={size ? (buttonSizes[size] ?? 'small') : 'small'}
      appearance={isFilled ? 'filled' : 'outline'}
      loading={loading}
      disabled={disabled}
      accessoryLeft={accessory()}
      style={[{ borderWidth: 0, height, borderRadius: height }, !disabled && colors, style]}
    >
      {children ?? (fontToForce ? forcedLabel : text)}
    </Button>
  );
}

function Picture({ url, isGrey }: { url: string; isGrey: boolean }) {
  return (
    <View>
      <Image source={{ uri: url }} style={styles.picture} />
      {isGrey && <View style={[styles.picture, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: AVATAR_SIZE.xs, height: AVATAR_SIZE.xs, borderRadius: 100 },
  veil: { position: 'absolute', backgroundColor: 'gray', opacity: 0.7 },
});
