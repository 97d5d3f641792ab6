import { useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { hexToRgba } from '@/core/utils/color';
import { type IconPackName, otherGlyphNames } from '../theme/iconPacks';
import { glyphs } from '../theme/packs/glyphs';
import { ICON_SIZE, type Size } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import type { Theme } from '../theme/themes';
import { HitLayer, hitSlopFor } from './HitLayer';

type IconLook = {
  color?: string;
  /** A plain glyph, one on a filled disc, or one in a ring. */
  appearance?: 'ghost' | 'filled' | 'outline';
  disabled?: boolean;
  /** Greys the glyph, whatever its colour. */
  hint?: boolean;
};

export type IconProps = Omit<PressableProps, 'style' | 'children' | 'disabled' | 'hitSlop'> &
  IconLook & {
    name: string;
    /** Without one, the glyph is an Eva icon. */
    pack?: IconPackName;
    size?: Size | number | { width: number; height: number };
    hitSlop?: number;
    /** Shows a square behind the icon while it is pressed. */
    showPressable?: boolean;
    pressableBackground?: string;
    style?: StyleProp<ViewStyle>;
  };

/** A glyph. With a press handler it is a button, whose name `accessibilityLabel` gives. */
export function Icon(props: IconProps) {
  const { name, pack, size, color, appearance, disabled, hint, style, ...pressProps } = props;
  const [isPressed, setPressed] = useState(false);
  const theme = useTheme();
  const box = boxOf(size);
  const look = { color, appearance, disabled, hint };
  const isPressable = !!(pressProps.onPress || pressProps.onPressIn || pressProps.onPressOut);

  const glyph = (
    <View aria-hidden style={[style, box, discStyle(look, theme)]}>
      <Glyph
        name={name}
        pack={pack}
        size={Math.min(box.width, box.height)}
        color={glyphColor(look, theme, isPressed)}
      />
    </View>
  );
  if (!isPressable) return glyph;
  return (
    <PressArea
      accessibilityLabel={spokenName(name)}
      {...pressProps}
      disabled={disabled}
      side={box.height}
      isPressed={isPressed}
      setPressed={setPressed}
    >
      {glyph}
    </PressArea>
  );
}

function Glyph({ pack, name, ...look }: { name: string; pack?: IconPackName } & GlyphLook) {
  const PackGlyph = glyphs[pack ?? 'eva'];
  return <PackGlyph name={otherGlyphNames[pack ?? 'eva']?.[name] ?? name} {...look} />;
}

type GlyphLook = { size: number; color: string };

type PressAreaProps = Omit<PressableProps, 'style' | 'hitSlop'> &
  Pick<IconProps, 'hitSlop' | 'showPressable' | 'pressableBackground'> & {
    side: number;
    isPressed: boolean;
    setPressed: (isPressed: boolean) => void;
  };

function PressArea(props: PressAreaProps) {
  const { side, isPressed, setPressed, showPressable, pressableBackground, ...rest } = props;
  const { hitSlop = hitSlopFor(side), children, ...pressProps } = rest;
  const square: ViewStyle = {
    width: side + 6,
    height: side + 6,
    padding: 4,
    borderRadius: 4,
    backgroundColor: isPressed ? (pressableBackground ?? 'rgba(0,0,0,0.15)') : 'transparent',
  };
  return (
    <Pressable
      role="button"
      {...pressProps}
      hitSlop={hitSlop}
      onPressIn={(event: GestureResponderEvent) => {
        setPressed(true);
        pressProps.onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        setPressed(false);
        pressProps.onPressOut?.(event);
      }}
      style={[{ alignItems: 'center', justifyContent: 'center' }, showPressable && square]}
    >
      <HitLayer slop={hitSlop} />
      {children as React.ReactNode}
    </Pressable>
  );
}

function boxOf(size: IconProps['size']) {
  if (typeof size === 'object') return size;
  const side = typeof size === 'number' ? size || ICON_SIZE.md : ICON_SIZE[size ?? 'md'];
  return { width: side, height: side };
}

function glyphColor(look: IconLook, theme: Theme, isPressed: boolean): string {
  const color = restingColor(look, theme);
  const isHex = /^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(color);
  return isPressed && isHex ? hexToRgba(color, 0.8) : color;
}

function restingColor({ color, appearance, disabled, hint }: IconLook, theme: Theme): string {
  if (hint) return theme['color-basic-500'];
  if (color) return color;
  if (appearance === 'filled') return theme['color-basic-100'];
  return theme[disabled ? 'color-basic-500' : 'color-primary-default'];
}

function discStyle(look: IconLook, theme: Theme): ViewStyle {
  const { appearance = 'ghost', disabled } = look;
  const disc: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
  if (appearance === 'ghost') return disc;
  if (appearance === 'outline') {
    return { ...disc, borderRadius: 100, borderWidth: 1, borderColor: restingColor(look, theme) };
  }
  const backgroundColor = theme[disabled ? 'color-basic-500' : 'color-primary-500'];
  return { ...disc, borderRadius: 100, backgroundColor };
}

/** The glyph's own name stands in for a missing one. */
const spokenName = (name: string) => name.replace(/-outline$/, '').replaceAll('-', ' ');
