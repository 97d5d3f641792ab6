import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { isMobile } from '@/core/platform/device/device';
import { talkingToTutorAtom } from '@/core/state/chatScreenAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { getRandomInteger } from '@/core/utils/random';
import { Text } from '@/ui/base/Text';
import { FONT_SIZE } from '@/ui/theme/sizes';
import { SoundEnums, soundManager } from '../sounds/soundManager';
import { FLIGHT_DURATION, FLIGHT_HEIGHT, flightCurve } from './emojiFlight';

const cheers = ['🎉', '🎊', '🥳', '👍', '🙌', '🤩', '🤗', '👌'];

type EmojiRewardProps = {
  /** How many fly. */
  count: number;
  /** Picks the emoji; all that fly are the same. */
  hashNumber: number;
  emoji?: string[];
  emojiSize?: number;
  soundOn?: boolean;
  /** Rewarded before: nothing moves, and no sound comes. */
  wasAlreadyRewarded?: boolean;
  /** The emoji also stands still at the place where the others start. */
  showOriginEmoji?: boolean;
  onAnimationStart?: () => void;
  onAnimationEnd?: () => void;
  /** Called in place of the reward while the learner talks to the tutor. */
  onDisabledMount?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A few emojis that jump for joy: the answer was right. */
export function EmojiReward(props: EmojiRewardProps) {
  const { count, hashNumber, emoji = cheers, emojiSize = FONT_SIZE.xxl, style } = props;
  const { soundOn = true, wasAlreadyRewarded = false, showOriginEmoji } = props;
  const isWithTutor = useAtomValue(talkingToTutorAtom);
  const [isOver, setOver] = useState(false);
  const chosen = emoji[hashNumber % emoji.length] ?? '';

  const onMount = useEffectEvent(() => {
    if (isWithTutor) props.onDisabledMount?.();
  });
  useEffect(() => onMount(), []);

  const start = () => {
    if (soundOn) soundManager.playSoundByName(SoundEnums.MESSAGE_CORRECT);
    props.onAnimationStart?.();
  };
  const end = () => {
    setOver(true);
    props.onAnimationEnd?.();
  };
  return (
    <View style={style} aria-hidden>
      {showOriginEmoji && <Text size={emojiSize}>{chosen}</Text>}
      {!isOver &&
        !isWithTutor &&
        Array.from({ length: count }, (_, place) => (
          <Emoji
            // biome-ignore lint/suspicious/noArrayIndexKey: they are alike and keep their places
            key={place}
            goesRight={place % 2 === 0}
            isStill={wasAlreadyRewarded}
            onStart={place === 0 ? start : undefined}
            onEnd={place === 0 ? end : undefined}
          >
            <Text size={emojiSize}>{chosen}</Text>
          </Emoji>
        ))}
    </View>
  );
}

type EmojiProps = {
  goesRight: boolean;
  isStill: boolean;
  onStart?: () => void;
  onEnd?: () => void;
  children: ReactNode;
};

/** One of those that fly. */
function Emoji({ goesRight, isStill, onStart, onEnd, children }: EmojiProps) {
  const { width } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const [values] = useState(() => ({
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    opacity: new Animated.Value(1),
    degrees: new Animated.Value(0),
  }));

  const land = useEffectEvent(() => onEnd?.());
  const fly = useEffectEvent(() => {
    if (isStill) return;
    const move = (value: Animated.Value, toValue: number, easing?: (time: number) => number) =>
      Animated.timing(value, {
        toValue: isMotionReduced ? 0 : toValue,
        duration: FLIGHT_DURATION,
        easing,
        useNativeDriver: isMobile,
      });
    const distance = getRandomInteger(20, 101);
    const flight = Animated.parallel([
      move(values.y, FLIGHT_HEIGHT, flightCurve(isBigScreen(width))),
      move(values.x, goesRight ? distance : -distance, Easing.in(Easing.cubic)),
      move(values.degrees, getRandomInteger(-360, 360)),
      Animated.timing(values.opacity, {
        toValue: 0,
        duration: 200,
        delay: FLIGHT_DURATION - 200,
        useNativeDriver: isMobile,
      }),
    ]);
    onStart?.();
    flight.start(({ finished }) => finished && land());
    return () => flight.stop();
  });
  useEffect(() => fly(), []);

  const rotate = values.degrees.interpolate({
    inputRange: [-360, 360],
    outputRange: ['-360deg', '360deg'],
  });
  const transform = [{ translateX: values.x }, { translateY: values.y }, { rotate }];
  return (
    <Animated.View style={[styles.flying, { opacity: values.opacity, transform }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ flying: { position: 'absolute', pointerEvents: 'none' } });
