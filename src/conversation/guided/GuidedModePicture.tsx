import { View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { Icon } from '@/ui/base/Icon';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { CARD_RADIUS } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Left, top, width and height, in hundredths of the picture's width. */
type Box = readonly [number, number, number, number];

/** Where each word lies among the others, and how far it moves to its place in the sentence. */
const words: { box: Box; move?: readonly [number, number] }[] = [
  { box: [54, 140, 22, 12], move: [-46, -21] },
  { box: [20, 156, 30, 12], move: [13, -37] },
  { box: [24, 140, 26, 12], move: [42, -21] },
  { box: [54, 156, 26, 12] },
];

const loop = { animationDuration: 6000, animationIterationCount: 'infinite' } as const;

/** A little film of guided mode: words are put in order, and the sentence is sent. */
export function GuidedModePicture({ height }: { height: number }) {
  const theme = useTheme();
  const isStill = useReducedMotion();
  const width = 0.487 * height;
  const unit = width / 100;
  const shape = ([left, top, across, down]: Box, backgroundColor: string): ViewStyle => ({
    position: 'absolute',
    left: left * unit,
    top: top * unit,
    width: across * unit,
    height: down * unit,
    borderRadius: Math.min(down / 2, 9) * unit,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
  });
  const play = (animationName: CSSAnimationKeyframes) => !isStill && { ...loop, animationName };
  const primary = theme['color-primary-default'];
  const onPrimary = theme['text-alternate-color'];
  const partner = theme['background-accent-color-1'];
  const ink = theme['color-basic-transparent-500'];
  const line = (length: number, color: string) => (
    <View
      style={{ width: length * unit, height: 3 * unit, borderRadius: 9, backgroundColor: color }}
    />
  );

  return (
    <View
      aria-hidden
      style={{
        width,
        height,
        borderRadius: CARD_RADIUS.lg,
        overflow: 'hidden',
        backgroundColor: theme['background-basic-color-3'],
      }}
    >
      <View style={shape([7, 8, 14, 14], theme['accent-color-1-500'])} />
      <View style={shape([25, 13, 30, 4], ink)} />
      <View style={[shape([7, 32, 68, 24], partner), { gap: 4 * unit }]}>
        {line(52, ink)}
        {line(52, ink)}
      </View>
      <Animated.View style={[shape([29, 64, 64, 18], primary), play(sent)]}>
        {line(48, onPrimary)}
      </Animated.View>
      <View style={shape([3, 98, 94, 104], theme['background-basic-color-2'])} />
      <View style={shape([20, 105, 60, 4], theme['background-basic-color-4'])} />
      <View style={shape([20, 105, 24, 4], primary)} />
      <View style={shape([8, 133, 84, 1], ink)} />
      {words.map(({ box, move = [0, 0] }, place) => (
        <Animated.View
          key={box.join()}
          style={[
            shape(box, theme['color-primary-100']),
            play(chosen(place, move[0] * unit, move[1] * unit)),
          ]}
        >
          {line(box[2] - 12, primary)}
        </Animated.View>
      ))}
      <Animated.View style={[shape([41, 176, 18, 18], primary), play(pressed)]}>
        <Icon name="send" pack={iconPackEnum.material} size={9 * unit} color={onPrimary} />
      </Animated.View>
    </View>
  );
}

function chosen(place: number, translateX: number, translateY: number): CSSAnimationKeyframes {
  const lying = { transform: [{ translateX: 0 }, { translateY: 0 }] };
  const placed = { transform: [{ translateX }, { translateY }] };
  const start = 10 + 13 * place;
  return { from: lying, [`${start}%`]: lying, [`${start + 6}%`]: placed, '92%': placed, to: lying };
}

const pressed: CSSAnimationKeyframes = {
  '52%': { transform: [{ scale: 1 }] },
  '56%': { transform: [{ scale: 1.25 }] },
  '60%': { transform: [{ scale: 1 }] },
};

const sent: CSSAnimationKeyframes = {
  from: { opacity: 0 },
  '58%': { opacity: 0 },
  '63%': { opacity: 1 },
  '92%': { opacity: 1 },
  to: { opacity: 0 },
};
