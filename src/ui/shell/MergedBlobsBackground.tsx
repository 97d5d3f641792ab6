import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Ellipse, Svg } from 'react-native-svg';
import { isBigScreen } from '@/core/storage/screenSize';
import { useTheme } from '../theme/ThemeContext';

/** Large soft shapes behind a screen. */
export function MergedBlobsBackground({ hidden = false }: { hidden?: boolean }) {
  const { width } = useWindowDimensions();
  if (hidden) return null;

  const isBig = isBigScreen(width);
  const isWide = width > 1300;
  const scale = isBig ? 1 : 0.8;
  return (
    <Animated.View
      aria-hidden
      entering={FadeIn}
      exiting={FadeOut}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <MergedBlobs
        style={{ top: isBig ? 0 : 200, left: isWide ? -600 : -700, transform: [{ scale }] }}
      />
      <MergedBlobs
        style={{
          top: isBig ? -200 : -600,
          left: isWide ? width - 400 : width - 300,
          transform: [{ rotate: '45deg' }, { scale }],
        }}
      />
    </Animated.View>
  );
}

/** From the upper right to the lower left, as each copy shows only one of its corners. */
const blobs = [
  { color: 'background-accent-color-1', cx: 700, cy: 230, rx: 250, ry: 190, turn: -24 },
  { color: 'background-accent-color-2', cx: 780, cy: 560, rx: 200, ry: 250, turn: 12 },
  { color: 'background-accent-color-3', cx: 490, cy: 720, rx: 250, ry: 200, turn: 20 },
  { color: 'background-accent-color-1', cx: 230, cy: 640, rx: 190, ry: 230, turn: 30 },
] as const;

function MergedBlobs({ style }: { style: ViewStyle }) {
  const theme = useTheme();
  return (
    <Svg width={984} height={961} viewBox="0 0 984 961" style={[styles.blobs, style]}>
      {blobs.map(({ color, turn, ...shape }) => (
        <Ellipse
          key={shape.cx}
          {...shape}
          fill={theme[color]}
          transform={`rotate(${turn} ${shape.cx} ${shape.cy})`}
        />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', pointerEvents: 'none' },
  blobs: { position: 'absolute' },
});
