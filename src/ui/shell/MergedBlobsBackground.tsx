import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { isBigScreen } from '../../core/storage/screenSize';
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

function MergedBlobs({ style }: { style: ViewStyle }) {
  const theme = useTheme();
  return (
    <Svg width={984} height={961} viewBox="0 0 984 961" style={[styles.blobs, style]}>
      <Path
        fill={theme['background-accent-color-1']}
        d="M94 371C58 214 180 61 344 32c158-28 322 55 351 213 29 156-73 314-229 352C306 636 130 527 94 371Z"
      />
      <Path
        fill={theme['background-accent-color-2']}
        d="M402 396c47-151 229-219 379-160 142 56 216 225 166 370-50 144-213 215-356 167-148-49-236-228-189-377Z"
      />
      <Path
        fill={theme['background-accent-color-3']}
        d="M142 690c-12-141 118-256 259-250 136 6 251 122 245 258-6 134-122 241-256 236-131-5-237-113-248-244Z"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', pointerEvents: 'none' },
  blobs: { position: 'absolute' },
});
