import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { LogoMark, Wordmark } from '@/ui/display/Logo';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AnimatedMark } from '../AnimatedMark';

/** Milliseconds from the first showing. The film starts under the empty picture, which hides its cut. */
const FILM_STARTS = 900;
const FILM_SHOWS = 1300;
const FILM_ENDS = 3100;

/** The new sign and name: first an empty tile, then a short film in which they come, then at rest. */
export function RebrandingPicture({ side }: { side: number }) {
  const [time, setTime] = useState(useReducedMotion() ? FILM_ENDS : 0);

  useEffect(() => {
    const next = [FILM_STARTS, FILM_SHOWS, FILM_ENDS].find((step) => step > time);
    if (next === undefined) return;
    const timer = setTimeout(() => setTime(next), next - time);
    return () => clearTimeout(timer);
  }, [time]);

  const name = <Wordmark height={side * 0.13} />;
  return (
    <View aria-hidden style={{ width: side, height: side }}>
      <Tile>
        <LogoMark height={side / 2} />
        {name}
      </Tile>
      {time >= FILM_STARTS && time < FILM_ENDS && (
        <Tile>
          <AnimatedMark size={side / 2} delay={FILM_SHOWS - FILM_STARTS} />
          <Animated.View style={film.name}>{name}</Animated.View>
        </Tile>
      )}
      {time < FILM_SHOWS && <Tile />}
    </View>
  );
}

function Tile({ children }: { children?: ReactNode }) {
  const backgroundColor = useTheme()['background-basic-color-5'];
  return <View style={[styles.tile, { backgroundColor }]}>{children}</View>;
}

const styles = StyleSheet.create({
  tile: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 8,
  },
});

const film = css.create({
  name: {
    animationName: { from: { opacity: 0, transform: [{ translateY: 12 }] } },
    animationDelay: 1500,
    animationDuration: 500,
    animationFillMode: 'backwards',
    animationTimingFunction: 'ease-out',
  },
});
