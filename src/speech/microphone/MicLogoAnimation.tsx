import { type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { isMobile } from '@/core/platform/device/device';
import { markShapes } from '@/ui/display/logoShapes';
import { palette } from '@/ui/theme/palette';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { ThemeContext, useTheme } from '@/ui/theme/ThemeContext';
import { MicrophonePicture } from './MicrophonePicture';
import { getStyles } from './microphoneStyles';

/** At frame 0 the microphone rests, at 30 the logo stands in its place, at 62 it listens. */
const LOGO_FRAME = 30;
const LAST_FRAME = 62;
const FRAME_MS = 12;

/** The answering bubble stands out against the button, which is dark by day and light by night. */
const answerColors = { light: palette.coral[300], dark: palette.coral[500] };

type MicLogoAnimationProps = {
  isListening: boolean;
  /** Plays the way into listening, or out of it. Else the picture stands still. */
  isRunning: boolean;
  /** Of the microphone at rest. */
  color: string;
  onEnd: () => void;
};

/** The microphone turns into our logo, whose bubble opens out into the listening button. */
export function MicLogoAnimation({ isListening, isRunning, color, onEnd }: MicLogoAnimationProps) {
  const theme = useTheme();
  const themeName = use(ThemeContext).theme;
  const isStill = useReducedMotion();
  const [frame] = useState(() => new Animated.Value(isRunning && !isListening ? LOGO_FRAME : 0));

  const end = useEffectEvent(onEnd);
  const toggleMicLogoAnimation = useEffectEvent(() => {
    const [from, to] = isListening ? [0, LAST_FRAME] : [LOGO_FRAME, 0];
    frame.setValue(isRunning ? from : to);
    if (!isRunning) return;
    const run = Animated.timing(frame, {
      toValue: to,
      duration: isStill ? 0 : Math.abs(to - from) * FRAME_MS,
      easing: Easing.linear,
      useNativeDriver: isMobile,
    });
    run.start(({ finished }) => finished && end());
    return () => run.stop();
  });
  useEffect(() => toggleMicLogoAnimation(), [isListening, isRunning]);

  const paper = theme['background-basic-color-1'];
  return (
    // At rest the button's own colour shows, which tells when it is hovered or disabled.
    <View style={[getStyles(theme).logoAnimation, !isRunning && styles.resting]}>
      <Layer frame={frame} scales={{ 0: 1, 4: 1.1, 12: 0 }}>
        <MicrophonePicture color={color} />
      </Layer>
      {isRunning && (
        <>
          <Layer frame={frame} scales={{ 8: 0, 18: 1.1, 23: 1, 40: 1, 54: 2.6 }}>
            <MarkPart d={markShapes.bubble} fill={paper} />
          </Layer>
          <Layer frame={frame} scales={{ 12: 0, 21: 1.1, 25: 1, 38: 1, 46: 0 }}>
            <MarkPart d={markShapes.letter} fill={theme['color-primary-default']} />
          </Layer>
          <Layer frame={frame} scales={{ 18: 0, 26: 1.1, 30: 1, 38: 1, 46: 0 }}>
            <MarkPart d={markShapes.answer} fill={answerColors[themeName]} />
          </Layer>
          <Layer frame={frame} scales={{ 46: 0, 57: 1.1, 62: 1 }}>
            <MicrophonePicture color={theme['background-alternative-color-2']} />
          </Layer>
        </>
      )}
    </View>
  );
}

type LayerProps = {
  frame: Animated.Value;
  /** Its size at some frames; it glides between them. */
  scales: Record<number, number>;
  children: ReactNode;
};

function Layer({ frame, scales, children }: LayerProps) {
  const scale = frame.interpolate({
    inputRange: Object.keys(scales).map(Number),
    outputRange: Object.values(scales),
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.layer, { transform: [{ scale }] }]}>{children}</Animated.View>
  );
}

const MarkPart = (path: { d: string; fill: string }) => (
  <Svg viewBox="0 0 64 64" width={ICON_SIZE.lg} height={ICON_SIZE.lg} aria-hidden>
    <Path {...path} />
  </Svg>
);

const styles = StyleSheet.create({
  resting: { backgroundColor: 'transparent' },
  // The field lies a little lower than the button and to its right; the drawing is in the middle.
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 2,
    bottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
