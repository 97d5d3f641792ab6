import {
  STT_SILENCE_TIMEOUT_ADVANCED,
  STT_SILENCE_TIMEOUT_BEGINNER,
  STT_SILENCE_TIMEOUT_INTERMEDIATE,
} from '@/core/config/constants';
import type { CefrLevel } from '@/core/config/dataNames';

const TIMEOUTS: Record<CefrLevel, string> = {
  A1: STT_SILENCE_TIMEOUT_BEGINNER,
  A2: STT_SILENCE_TIMEOUT_BEGINNER,
  A3: STT_SILENCE_TIMEOUT_INTERMEDIATE,
  B1: STT_SILENCE_TIMEOUT_INTERMEDIATE,
  B2: STT_SILENCE_TIMEOUT_ADVANCED,
  B3: STT_SILENCE_TIMEOUT_ADVANCED,
  C1: STT_SILENCE_TIMEOUT_ADVANCED,
  C2: STT_SILENCE_TIMEOUT_ADVANCED,
};

const SHORTEST = 0.1;
const WITHOUT_SETTING = '2500';

const getSTTTimeout = (level: CefrLevel) => TIMEOUTS[level] ?? STT_SILENCE_TIMEOUT_INTERMEDIATE;

/**
 * How long the learner may pause before an utterance counts as over, in milliseconds. Whoever has
 * their speech sent by itself chooses the pause in seconds; for others it goes by their level.
 */
export function getSilenceTimeout(autoSubmit: unknown, level: CefrLevel): string {
  if (typeof autoSubmit !== 'number') return WITHOUT_SETTING;
  if (autoSubmit > 0) return String(Math.round(Math.max(autoSubmit, SHORTEST) * 1000));
  return getSTTTimeout(level);
}
