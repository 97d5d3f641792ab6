import { View } from 'react-native';
import { PostChatStreakState, type StreakChange } from '../postChatStreakState';
import { BigFlameColorLottie, COLD_OPACITY, SmallFlameBlack, SmallFlameColor } from './flames';

/** How visible the flame of a streak is that today has not joined yet. */
const WAITING_OPACITY = 0.2;

/** False is the streak as it was, true as the conversation leaves it. */
type Moment = { animateHeader: boolean };

const NoStreakToWarmup = ({ animateHeader }: Moment) => (
  <View>
    <SmallFlameBlack targetOpacity={COLD_OPACITY} />
    <SmallFlameColor absolutePosition targetOpacity={animateHeader ? 1 : 0} />
  </View>
);

const NoStreakWarmupToStreak = ({ animateHeader }: Moment) => (
  <BigFlameColorLottie withSmallFlame targetOpacity={animateHeader ? 1 : 0} />
);

const StreakToWarmup = ({ animateHeader }: Moment) => (
  <BigFlameColorLottie
    withSmallFlame
    alwaysKeepSmallFlame
    targetOpacity={animateHeader ? WAITING_OPACITY : 0}
  />
);

const StreakToStreak = ({ animateHeader }: Moment) => (
  <BigFlameColorLottie withSmallFlame targetOpacity={animateHeader ? 1 : WAITING_OPACITY} />
);

const arrangements = {
  [PostChatStreakState.NOTHING_WARMUP]: NoStreakToWarmup,
  [PostChatStreakState.NOTHING_STREAK]: NoStreakWarmupToStreak,
  [PostChatStreakState.STREAK_WARMUP]: StreakToWarmup,
  [PostChatStreakState.STREAK_STREAK]: StreakToStreak,
};

/** A small flame stands for a warm-up, a big burning one for a streak day. */
export function FlameHeader({ state, animateHeader }: Moment & { state?: StreakChange }) {
  const Arrangement = state && arrangements[state];
  return Arrangement ? <Arrangement animateHeader={animateHeader} /> : null;
}
