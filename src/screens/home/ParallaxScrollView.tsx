import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { isBigScreen } from '@/core/storage/screenSize';
import { Blob, blobs } from './background/Blob';
import { randomSvgPlacer, reachOfBands } from './background/placeShapes';

const windowHeight = Dimensions.get('window').height;
const BAND_HEIGHT = 2 * windowHeight;

type ParallaxScrollViewProps = {
  /** How far the list in front has been scrolled up. */
  scrollY: Animated.Value;
  /** How many times faster than the background the list moves. */
  speed?: number;
};

/** Soft shapes far behind a list. There are always more of them further up. */
export function ParallaxScrollView({ scrollY, speed = 5 }: ParallaxScrollViewProps) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const isBig = isBigScreen(width);
  const gridSize = isBig ? 300 : 200;

  const placeBand = (band: number) =>
    randomSvgPlacer({
      svgList: blobs,
      width,
      gridSize,
      yStart: -band * BAND_HEIGHT,
      yOffset: BAND_HEIGHT,
      frequency: isBig ? 0.8 : 0.6,
    });
  const [shapes, setShapes] = useState(() => placeBand(0));
  const bands = useRef(1);

  const fill = useEffectEvent(({ value }: { value: number }) => {
    if (value <= reachOfBands(bands.current, BAND_HEIGHT, windowHeight, speed)) return;
    const next = placeBand(bands.current);
    bands.current += 1;
    setShapes((placed) => [...next, ...placed]);
  });
  useEffect(() => {
    const listener = scrollY.addListener((scroll) => fill(scroll));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);

  const translateY = scrollY.interpolate({
    inputRange: [0, speed],
    outputRange: [0, isStill ? 0 : 1],
    extrapolateLeft: 'clamp',
  });
  return (
    <View aria-hidden style={styles.window}>
      <Animated.View style={[styles.band, { transform: [{ translateY }] }]}>
        {shapes.map(({ shape, left, top, rotation, scale }) => (
          <View
            key={`${left}-${top}-${rotation}`}
            style={{
              position: 'absolute',
              left,
              top,
              transform: [{ rotate: `${rotation}deg` }, { scale }],
            }}
          >
            <Blob blob={shape} size={gridSize} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: BAND_HEIGHT },
});
