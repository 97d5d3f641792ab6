import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { palette } from '@/ui/theme/palette';
import { createSound, type Sound } from '../sounds/sound';
import { SoundFiles } from '../sounds/soundTables';

export type ConfettiHandle = { congratulate: () => void };

type ConfettiComponentProps = {
  ref?: Ref<ConfettiHandle>;
  /** Without the sound. */
  animationOnly?: boolean;
  /** Without the confetti. */
  audioOnly?: boolean;
  /** Android shows no confetti unless this is set. */
  enableOnAndroid?: boolean;
};

const DURATION = 3200;

/** Lies over a whole screen and, when asked to, lets confetti rain with a fanfare. */
export function ConfettiComponent(props: ConfettiComponentProps) {
  const { ref, animationOnly, audioOnly, enableOnAndroid } = props;
  const [burst, setBurst] = useState(0);
  const isStill = useReducedMotion();
  const fanfare = useRef<Sound>(undefined);

  useEffect(() => {
    if (animationOnly) return;
    const sound = createSound();
    fanfare.current = sound;
    sound.load(SoundFiles.CONVERSATION_OVER).catch((error) => {
      // Closing the screen ends the loading, too.
      if (fanfare.current === sound) console.warn('The fanfare is missing', error);
    });
    return () => {
      fanfare.current = undefined;
      sound.unload();
    };
  }, [animationOnly]);

  useEffect(() => {
    if (burst === 0) return;
    const timer = setTimeout(() => setBurst(0), DURATION);
    return () => clearTimeout(timer);
  }, [burst]);

  useImperativeHandle(ref, () => ({
    congratulate() {
      if (!audioOnly) setBurst((last) => last + 1);
      if (!animationOnly && fanfare.current) playFromStart(fanfare.current);
    },
  }));

  if (Platform.OS === 'android' && !enableOnAndroid) return null;
  return (
    <View style={styles.layer} aria-hidden>
      {burst > 0 && !isStill && <Rain key={burst} />}
    </View>
  );
}

async function playFromStart(sound: Sound) {
  if (!sound.getStatus().isLoaded) return;
  try {
    await sound.seek(0);
    await sound.play();
  } catch (error) {
    console.warn('The fanfare did not play', error);
  }
}

const colors = [
  palette.indigo[400],
  palette.coral[400],
  palette.teal[400],
  palette.honey[400],
  palette.sky[400],
  palette.orchid[400],
];

/** A fraction that differs from piece to piece but stays the same for each. */
const spreadOut = (piece: number, step: number) => (piece * step) % 1;

const pieces = Array.from({ length: 70 }, (_, piece) => ({
  id: piece,
  color: colors[piece % colors.length],
  left: spreadOut(piece, 0.618),
  drift: (spreadOut(piece, 0.37) - 0.5) * 160,
  turns: 1 + Math.round(spreadOut(piece, 0.73) * 3),
  delay: spreadOut(piece, 0.29) * 900,
  isRound: piece % 4 === 0,
}));

function Rain() {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height, width: 0.75 * height }}>
      {pieces.map(({ id, color, left, drift, turns, delay, isRound }) => (
        <Animated.View
          key={id}
          style={[
            styles.piece,
            { left: `${left * 100}%`, backgroundColor: color },
            isRound && styles.round,
            {
              animationName: fall({ height, drift, turns }),
              animationDuration: DURATION - delay,
              animationDelay: delay,
              animationFillMode: 'both',
              animationTimingFunction: 'ease-in',
            },
          ]}
        />
      ))}
    </View>
  );
}

type Fall = { height: number; drift: number; turns: number };

const fall = ({ height, drift, turns }: Fall): CSSAnimationKeyframes => ({
  from: {
    opacity: 1,
    transform: [{ translateX: 0 }, { translateY: -20 }, { rotateX: '0deg' }, { rotate: '0deg' }],
  },
  '80%': { opacity: 1 },
  to: {
    opacity: 0,
    transform: [
      { translateX: drift },
      { translateY: height },
      { rotateX: `${turns * 360}deg` },
      { rotate: `${turns * 180}deg` },
    ],
  },
});

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  piece: { position: 'absolute', top: 0, width: 8, height: 14, borderRadius: 2 },
  round: { height: 9, width: 9, borderRadius: 5 },
});
