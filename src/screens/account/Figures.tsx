import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { AchievementBadge } from './AchievementBadge';
import { StatsCard } from './StatsCard';
import { StreakCard } from './StreakCard';
import type { Stats } from './stats';
import { useStats } from './useStats';

const subtitles = 'screens.account.statsCardSubtitles.';

/** What the learner has reached in the language that they learn now. */
export function Figures() {
  const t = useText();
  const userId = useAtomValue(userAtom)?.uid;
  const learnLanguage = useAtomValue(userAccountAtom)?.mainLanguage;
  const { stats, hasFailed, retry } = useStats(userId, learnLanguage);

  const figure = (name: 'skillsMastered' | 'wordsMastered' | 'wordsUsed') => (
    <StatsCard
      title={stats?.[name] ?? (hasFailed ? '–' : undefined)}
      isLoading={!stats && !hasFailed}
      subtitle={t(subtitles, name)}
      style={styles.figure}
    />
  );
  return (
    <>
      {hasFailed && (
        <View role="alert" style={styles.problem}>
          <Text style={styles.figure}>{t('common.', 'error')}</Text>
          <Button size="small" appearance="outline" onPress={retry}>
            {t('common.', 'tryAgain')}
          </Button>
        </View>
      )}
      <View style={styles.row}>
        {figure('skillsMastered')}
        {figure('wordsMastered')}
      </View>
      <StreakCard />
      <View style={styles.row}>{figure('wordsUsed')}</View>
      {stats && stats.achievements.length > 0 && <AchievementsCard {...stats} />}
    </>
  );
}

function AchievementsCard({ achievements }: Pick<Stats, 'achievements'>) {
  const t = useText();
  return (
    <StatsCard
      subtitle={t(subtitles, 'achievements')}
      subtitleIcon={{ name: 'medal', pack: iconPackEnum.materialCommunity }}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.badges}
      >
        {achievements.map((achievement) => (
          <AchievementBadge key={achievement.id} achievement={achievement} />
        ))}
      </ScrollView>
    </StatsCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACER_SIZE.md },
  figure: { flex: 1 },
  problem: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.md },
  badges: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: SPACER_SIZE.md,
    paddingBottom: SPACER_SIZE.sm,
  },
});
