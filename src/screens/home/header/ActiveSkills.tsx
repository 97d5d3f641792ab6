import { useAtomValue } from 'jotai';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { getLevelFromUserAccount } from '@/learning/curriculum';
import { SkillProgressCard } from '@/learning/SkillProgressCard';
import { skillLook } from '@/learning/skillLook';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Ghost } from './Ghost';
import { getActiveSkills } from './packProgress';

/** What the learner is working towards, skill by skill. */
export function ActiveSkills({ isMoving }: { isMoving: boolean }) {
  const t = useText();
  const theme = useTheme();
  const account = useAtomValue(userAccountAtom);
  const category = useIsBigScreen() ? 'h4' : 'h5';
  const skills = getActiveSkills(account);

  if (skills.length === 0) {
    return (
      <View style={styles.empty}>
        <Text category={category} shouldUseFeixen center>
          {t('components.headerBars.homeProgressHeader.', 'nothingToSee')}
        </Text>
        <Text size="lg" center color={theme['color-primary-default']}>
          {t('components.headerBars.homeProgressHeader.', 'nothingToSeeDesc')}
        </Text>
        <Ghost />
      </View>
    );
  }
  return (
    <ScrollView
      bounces={false}
      // A bar would come and go while the list opens.
      showsVerticalScrollIndicator={!isMoving}
      style={
        !isMoving && {
          scrollbarWidth: 'thin',
          scrollbarColor: `${theme['color-basic-default']} transparent`,
        }
      }
      contentContainerStyle={styles.list}
    >
      <Text category={category} shouldUseFeixen center style={styles.title}>
        {t('components.headerBars.homeProgressHeader.', 'workingTowards')}
      </Text>
      {skills.map(({ id, progress }, place) => (
        <SkillProgressCard
          key={id}
          {...skillLook(id, t)}
          progress={progress}
          level={getLevelFromUserAccount(account)}
          style={{ marginBottom: place < skills.length - 1 ? SPACER_SIZE.sm : 0 }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: 'space-evenly', paddingHorizontal: SPACER_SIZE.md },
  title: { marginTop: SPACER_SIZE.lg, marginBottom: SPACER_SIZE.md },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.md,
    padding: SPACER_SIZE.md,
  },
});
