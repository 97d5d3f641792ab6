import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { StatsCard } from './StatsCard';
import { StreakCard } from './StreakCard';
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
      <View style={[styles.row, styles.indented]}>{figure('wordsUsed')}</View>
      {stats && stats.achievements.length > 0 && (
        <StatsCard
          content={{ type: 'badges', value: stats.achievements }}
          subtitle={t(subtitles, 'achievements')}
          subtitleIcon={{ iconName: 'medal', iconPack: iconPackEnum.materialCommunity }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACER_SIZE.md },
  indented: { marginLeft: SPACER_SIZE.sm },
  figure: { flex: 1 },
  problem: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.md },
});
