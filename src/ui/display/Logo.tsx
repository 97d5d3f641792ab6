import type { StyleProp, ViewStyle } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import { useTheme } from '../theme/ThemeContext';
import { markColors, markShapes, wordShape } from './logoShapes';

type LogoProps = { height: number; color?: string; style?: StyleProp<ViewStyle> };

const Mark = () => (
  <>
    <Path d={markShapes.bubble} fill={markColors.bubble} />
    <Path d={markShapes.answer} fill={markColors.answer} />
    <Path d={markShapes.letter} fill={markColors.letter} />
  </>
);

/** The sign alone. */
export function LogoMark({ height, style }: Omit<LogoProps, 'color'>) {
  return (
    <Svg viewBox="0 0 64 64" width={height} height={height} style={style} aria-hidden>
      <Mark />
    </Svg>
  );
}

/** The sign's letter alone, in the colour of the texts around it. */
export function LogoLetter({ width, height }: { width: number; height: number }) {
  const theme = useTheme();
  return (
    <Svg viewBox="19 12 16.5 31" width={width} height={height} aria-hidden>
      <Path d={markShapes.letter} fill={theme['text-basic-color']} />
    </Svg>
  );
}

/** The sign and the name beside it. */
export function Logo({ height, color, style }: LogoProps) {
  const theme = useTheme();
  return (
    <Svg
      viewBox="0 0 234 64"
      width={(height * 234) / 64}
      height={height}
      style={style}
      role="img"
      aria-label="Talvora"
    >
      <Mark />
      <G transform="translate(74 14) scale(0.44)">
        <Path d={wordShape} fill={color ?? theme['background-alternative-color-2']} />
      </G>
    </Svg>
  );
}

/** The name alone. */
export function Wordmark({ height, color, style }: LogoProps) {
  const theme = useTheme();
  return (
    <Svg
      viewBox="0 0 360 76"
      width={(height * 360) / 76}
      height={height}
      style={style}
      role="img"
      aria-label="Talvora"
    >
      <Path d={wordShape} fill={color ?? theme['background-alternative-color-2']} />
    </Svg>
  );
}
