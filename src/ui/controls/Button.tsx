import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { HitLayer, hitSlopFor } from '../base/HitLayer';
import { Text } from '../base/Text';
import { Spinner } from '../progress/Spinner';
import { fontFamilies } from '../theme/fonts';
import { BUTTON_HEIGHT, FONT_SIZE, ICON_SIZE } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { type ButtonAppearance, type ButtonStatus, buttonLook } from './buttonLook';

const sizes = {
  tiny: { height: BUTTON_HEIGHT.xs, fontSize: FONT_SIZE.sm, padding: 10 },
  small: { height: BUTTON_HEIGHT.sm, fontSize: FONT_SIZE.smd, padding: 14 },
  medium: { height: BUTTON_HEIGHT.md, fontSize: FONT_SIZE.md, padding: 18 },
  large: { height: BUTTON_HEIGHT.lg, fontSize: FONT_SIZE.lg, padding: 22 },
  giant: { height: BUTTON_HEIGHT.xl, fontSize: FONT_SIZE.xl, padding: 26 },
};

/** An element, or a function that draws it in the button's style. */
type Accessory = ReactNode | ((props: { style: ViewStyle }) => ReactNode);

export type ButtonProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  /** "secondary" stands on the second accent colour. */
  appearance?: ButtonAppearance;
  status?: ButtonStatus;
  size?: keyof typeof sizes;
  /** Shows a spinner and takes no presses. */
  loading?: boolean;
  disabled?: boolean;
  /** False gives slightly rounded corners in place of a pill. */
  isRound?: boolean;
  icon?: ReactNode;
  /** Stands in for the spinner and the icon. */
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  style?: StyleProp<ViewStyle>;
  /** A text, an element, or a function that gets the label's text style. */
  children?: ReactNode | ((props: { style: TextStyle }) => ReactNode);
};

/** The button of every screen. */
export function Button(props: ButtonProps) {
  const { appearance = 'filled', status = 'primary', size = 'medium', loading, ...rest } = props;
  const { disabled = false, isRound = true, icon, accessoryLeft, accessoryRight, ...outer } = rest;
  const { style, children, ...pressProps } = outer;
  const theme = useTheme();
  const { height, fontSize, padding } = sizes[size];
  const left = accessoryLeft ?? (loading ? LoadingIndicator(appearance) : icon);
  const hasLabel = children !== undefined && children !== null && children !== '';
  const slop = hitSlopFor(StyleSheet.flatten(style)?.height === undefined ? height : 40);

  const look = (isActive: boolean) => buttonLook({ appearance, status, disabled, isActive }, theme);
  const { color } = look(false);
  const labelStyle: TextStyle = {
    color,
    fontSize,
    textAlign: 'center',
    fontFamily: fontFamilies.interBold,
  };

  return (
    <Pressable
      role="button"
      aria-busy={loading}
      dataSet={{ labelled: hasLabel }}
      hitSlop={slop}
      {...pressProps}
      disabled={disabled || loading}
      style={(state) => [
        styles.button,
        { minHeight: height, minWidth: height, paddingHorizontal: hasLabel ? padding : 4 },
        look(state.pressed || ('hovered' in state && state.hovered === true)).box,
        loading && styles.loading,
        { borderRadius: isRound ? 100 : 8 },
        style,
      ]}
    >
      <HitLayer slop={slop} />
      {draw(left, { style: styles.accessory })}
      {typeof children === 'string' || typeof children === 'number' ? (
        <Text style={[styles.label, size !== 'tiny' && styles.roomy, labelStyle]}>{children}</Text>
      ) : (
        draw(children, { style: labelStyle })
      )}
      {draw(accessoryRight, { style: styles.accessory })}
    </Pressable>
  );
}

function draw<Props>(content: ReactNode | ((props: Props) => ReactNode), props: Props) {
  return typeof content === 'function' ? content(props) : content;
}

/** The spinner of a busy button, in the colour of its label. */
export function LoadingIndicator(appearance: ButtonAppearance) {
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <LabelSpinner isOnColor={appearance === 'filled' || appearance === 'primary'} />
    </View>
  );
}

function LabelSpinner({ isOnColor }: { isOnColor: boolean }) {
  const theme = useTheme();
  const color = theme[isOnColor ? 'text-alternate-color' : 'text-basic-color'];
  return <Spinner size="small" color={color} />;
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
  },
  label: { flexShrink: 1 },
  // Keeps a label of two lines off the edges; one line fits into the height with it.
  roomy: { marginVertical: 4 },
  accessory: { width: ICON_SIZE.smd, height: ICON_SIZE.smd },
  loading: { opacity: 0.7 },
});
