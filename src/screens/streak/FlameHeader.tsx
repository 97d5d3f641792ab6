import { StyleSheet, View } from 'react-native';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Fading } from '@/ui/display/Fading';
import { Flame } from './Flame';
import type { StreakChange } from './postChatStreakState';
import { STREAK_DOT_ANIMATION_DURATION } from './streakDays';

/** How visible the big flame, the small one and its cold ghost are. */
type Picture = { big: number; small: number; cold: number };

/** The streak as it was, and as the conversation leaves it. */
const pictures: Record<StreakChange, readonly [before: Picture, after: Picture]> = {
  nothingWarmup: [
    { big: 0, small: 0, cold: 0.2 },
    { big: 0, small: 1, cold: 0.2 },
  ],
  nothingStreak: [
    { big: 0, small: 1, cold: 0 },
    { big: 1, small: 0, cold: 0 },
  ],
  streakWarmup: [
    { big: 0, small: 1, cold: 0 },
    { big: 0.2, small: 1, cold: 0 },
  ],
  streakStreak: [
    { big: 0.2, small: 1, cold: 0 },
    { big: 1, small: 0, cold: 0 },
  ],
};

type FlameHeaderProps = { state: StreakChange; animateHeader: boolean };

/** A small flame stands for a warm-up, a big burning one for a streak day. */
export function FlameHeader({ state, animateHeader }: FlameHeaderProps) {
  const isBig = useIsBigScreen();
  const picture = pictures[state][animateHeader ? 1 : 0];
  const smallHeight = isBig ? 144 : 101;
  const bigHeight = isBig ? 266 : 180;
  return (
    <View style={{ width: bigHeight, height: state === 'nothingWarmup' ? smallHeight : bigHeight }}>
      <Fading opacity={picture.big} {...layer}>
        <Flame height={bigHeight} isBurning={picture.big === 1} />
      </Fading>
      <Fading opacity={picture.cold} {...layer}>
        <Flame height={smallHeight} isCold />
      </Fading>
      <Fading opacity={picture.small} {...layer}>
        <Flame height={smallHeight} />
      </Fading>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});

const layer = { duration: 2 * STREAK_DOT_ANIMATION_DURATION, style: styles.layer };
