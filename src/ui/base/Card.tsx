import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { appStyles } from '../theme/appStyles';
import { translucent } from '../theme/palette';
import {
  CARD_ELEVATION,
  CARD_OFFSET_HEIGHT,
  CARD_PADDING,
  CARD_RADIUS,
  CARD_SHADOW_OPACITY,
  SHADOW_RADIUS,
  type Size,
} from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { pointerOnly } from './pointerOnly';

export type CardProps = Omit<PressableProps, 'style' | 'children'> & {
  shadow?: Size;
  radius?: Size;
  padding?: Size;
  withBorder?: boolean;
  /** Replaces the card's own colour, held or not. */
  backgroundColor?: string;
  /** Darkens the card while it is held. */
  showPressable?: boolean;
  /** False makes a plain surface that ignores presses. */
  pressable?: boolean;
  animatedStyles?: AnimatedStyle<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A surface that holds things that belong together. */
export function Card(props: CardProps) {
  const { shadow = 'na', radius = 'na', padding = 'na', withBorder, backgroundColor } = props;
  const { showPressable, pressable = true, animatedStyles, style, children, ...rest } = props;
  const [isHeld, setHeld] = useState(false);
  const theme = useTheme();

  const surface = isHeld && rest.onPress && showPressable ? 3 : 2;
  const cardStyle: StyleProp<ViewStyle> = [
    shadowStyle(shadow, theme['shadow-color']),
    {
      borderRadius: CARD_RADIUS[radius],
      padding: CARD_PADDING[padding],
      marginBottom: CARD_OFFSET_HEIGHT[shadow] + 4,
      backgroundColor: backgroundColor ?? theme[`background-basic-color-${surface}` as const],
      borderWidth: withBorder ? 1 : 0,
      borderColor: withBorder ? theme['border-basic-color-1'] : 'transparent',
    },
    // A dialog's card takes the focus first, where a ring would only startle.
    !rest.onPress && [appStyles.normalCursor, { outlineWidth: 0 }],
    style,
  ];

  if (!pressable) {
    return (
      <View onLayout={rest.onLayout} style={cardStyle}>
        {children}
      </View>
    );
  }
  const surfaceProps = {
    ...rest,
    // Without a press of its own it still takes touches.
    ...(!rest.onPress && pointerOnly),
    onPressIn: (event: GestureResponderEvent) => {
      setHeld(true);
      rest.onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      setHeld(false);
      rest.onPressOut?.(event);
    },
  };
  const role = rest.onPress ? 'button' : undefined;
  if (!animatedStyles) {
    return (
      <Pressable role={role} {...surfaceProps} style={cardStyle}>
        {children}
      </Pressable>
    );
  }
  return (
    <Animated.View style={[cardStyle, animatedStyles]}>
      <Pressable role={role} {...surfaceProps}>
        {children}
      </Pressable>
    </Animated.View>
  );
}

function shadowStyle(shadow: Size, color: string): ViewStyle {
  if (shadow === 'na') return {};
  if (Platform.OS === 'android') return { elevation: CARD_ELEVATION[shadow], shadowColor: color };
  const shade = translucent(color, CARD_SHADOW_OPACITY[shadow]);
  return { boxShadow: `0px ${CARD_OFFSET_HEIGHT[shadow]}px ${SHADOW_RADIUS[shadow]}px ${shade}` };
}
