import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { getStreakRow, verifyStreak } from '@/learning/streakRules';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { useTheme } from '@/ui/theme/ThemeContext';
import { StatsCard } from './StatsCard';
import { StreakVisualiser } from './StreakVisualiser';

const FOUR_WEEKS = 28;

/** The daily streak, with a calendar of the last four weeks. */
export function StreakCard() {
  const t = useText();
  const theme = useTheme();
  const isFocused = useIsFocused();
  const userAccount = useAtomValue(userAccountAtom);
  const [today, setToday] = useState(() => new Date());

  // The tab can stay open over midnight.
  useEffect(() => {
    if (isFocused) setToday(new Date());
  }, [isFocused]);

  return (
    <StatsCard
      title={verifyStreak(userAccount)?.current ?? 0}
      subtitle={t('screens.account.statsCardSubtitles.', 'streak')}
      subtitleIcon={{ name: 'local-fire-department', pack: iconPackEnum.material }}
    >
      <StreakVisualiser
        value={getStreakRow(userAccount?.streak, FOUR_WEEKS, today)}
        endDate={today}
        fillColor={theme[`${getAccentColorFromUserAccount(userAccount)}-500`]}
      />
    </StatsCard>
  );
}
