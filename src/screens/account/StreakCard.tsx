import { useAtomValue } from 'jotai';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useToday } from '@/core/utils/useToday';
import { useText } from '@/i18n/useText';
import { getStreakRow, verifyStreak } from '@/learning/streakRules';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { WEEK } from '../streak/streakDays';
import { StatsCard } from './StatsCard';
import { STREAK_NUMBER_OF_WEEKS } from './StreakVisualiser';

/** The daily streak, with a calendar of the last weeks. */
export function StreakCard() {
  const t = useText();
  const userAccount = useAtomValue(userAccountAtom);
  const today = useToday();
  const days = getStreakRow(userAccount?.streak, STREAK_NUMBER_OF_WEEKS * WEEK, today);
  return (
    <StatsCard
      content={{ type: 'streak', value: days }}
      title={verifyStreak(userAccount, today)?.current ?? 0}
      subtitle={t('screens.account.statsCardSubtitles.', 'streak')}
      subtitleIcon={{ iconName: 'local-fire-department', iconPack: iconPackEnum.material }}
    />
  );
}
