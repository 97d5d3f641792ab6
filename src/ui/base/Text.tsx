import { createContext, use } from 'react';
import {
  type GestureResponderEvent,
  Linking,
  Platform,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { appStyles } from '../theme/appStyles';
import { fontWeights } from '../theme/fonts';
import { useTheme } from '../theme/ThemeContext';
import { fontFamilyOf, fontSizeOf, lineHeightOf, type TypeOptions } from '../theme/textStyle';
import type { Status } from '../theme/themes';
import { Pulse } from './Pulse';

export type TextProps = Omit<PlatformTextProps, 'onPress'> &
  TypeOptions & {
    /** Wins over `status`. */
    color?: string;
    status?: Status | 'control';
    italics?: boolean;
    underline?: boolean;
    strikeThrough?: boolean;
    center?: boolean;
    isLink?: boolean;
    /** Where a link leads. */
    href?: string;
    onPress?: (event: GestureResponderEvent) => void;
    /** Grows and shrinks from the start on; `stopPulseAfter` milliseconds end it. */
    shouldPulse?: boolean;
    stopPulseAfter?: number;
    /** Keeps the normal cursor over a text that can be pressed. */
    hidePressable?: boolean;
  };

/** A text inside another one takes over what it doesn't set itself. */
const InsideText = createContext(false);

const isWeb = Platform.OS === 'web';

/** Every text of the app. */
export function Text({ shouldPulse, stopPulseAfter, ...props }: TextProps) {
  if (!shouldPulse) return <PlainText {...props} />;
  return (
    <Pulse stopAfter={stopPulseAfter}>
      <PlainText {...props} />
    </Pulse>
  );
}

function PlainText(props: TextProps) {
  const { category, size, weight, shouldUseFeixen, color, status, style, children, ...rest } =
    props;
  const { italics, underline, strikeThrough, center, isLink, href, hidePressable, ...other } = rest;
  const isInside = use(InsideText);
  const theme = useTheme();

  const type = { category, size, weight, shouldUseFeixen };
  const inheritsType = isInside && Object.values(type).every((value) => value === undefined);
  const inheritsSize = isInside && category === undefined && size === undefined;
  const inheritsColor = isInside && !isLink && color === undefined && status === undefined;
  // A link is told by its line alone.
  const ownColor = isLink && color ? theme['text-basic-color'] : color;
  const { fontSize = fontSizeOf(type), fontFamily = fontFamilyOf(type) } =
    StyleSheet.flatten(style) ?? {};

  const textStyle: TextStyle = {
    ...(!inheritsSize && { fontSize, lineHeight: lineHeightOf(fontSize) }),
    ...(!inheritsType && { fontFamily, fontWeight: fontWeights[fontFamily] }),
    ...(!inheritsColor && { color: ownColor ?? theme[`text-${status ?? 'basic'}-color` as const] }),
    ...((underline || isLink) && { textDecorationLine: 'underline' }),
    ...(strikeThrough && !underline && !isLink && { textDecorationLine: 'line-through' }),
    ...(italics && { fontStyle: 'italic', paddingRight: isWeb ? 3 : undefined }),
    ...(center && { textAlign: 'center' }),
    ...(hidePressable && appStyles.normalCursor),
  };

  const live = other['aria-live'];
  const element = (
    <PlatformText
      allowFontScaling={false}
      // Android knows it by this name; only views translate the other one.
      accessibilityLiveRegion={isWeb || live === 'off' ? undefined : live}
      {...other}
      {...pressProps({ ...props, href: isLink ? href : undefined })}
      style={[textStyle, style]}
    >
      {children}
    </PlatformText>
  );
  return isInside ? element : <InsideText value={true}>{element}</InsideText>;
}

type PressOptions = Pick<TextProps, 'href' | 'onPress' | 'role' | 'hidePressable'>;

/** In browsers a link is a real one, which can be opened in a new tab. */
function pressProps({ href, onPress, role, hidePressable }: PressOptions): PlatformTextProps {
  if (!href && !onPress) return {};
  if (isWeb && href) {
    const hrefAttrs = /^https?:/.test(href) ? { target: 'blank', rel: 'noopener' } : undefined;
    return { role: 'link', onPress, href, hrefAttrs } as PlatformTextProps;
  }
  const press = (event: GestureResponderEvent) => {
    if (href) Linking.openURL(href).catch((error) => console.error('A link did not open', error));
    onPress?.(event);
  };
  const onClick = (event: GestureResponderEvent) => {
    event.stopPropagation();
    press(event);
  };
  // Over a text with `onPress`, react-native-web shows the pointing hand whatever its style says.
  const handler = isWeb && hidePressable ? { onClick, onPress: undefined } : { onPress: press };
  return { role: role ?? (href ? 'link' : 'button'), ...handler };
}
