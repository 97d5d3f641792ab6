import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useText } from '@/i18n/useText';
import { getLevelFromUserAccount, type Pack } from '@/learning/curriculum';
import { countMastered, getPackSkills } from '@/learning/progress/packSkills';
import { useStoredProgress } from '@/learning/progress/useStoredProgress';
import { SkillProgressCard } from '@/learning/SkillProgressCard';
import { skillLook } from '@/learning/skillLook';
import { Card } from '@/ui/base/Card';
import { Text } from '@/ui/base/Text';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** A pack with its skills, and how many of them are mastered. */
export function SkillListCard({ pack }: { pack: Pack }) {
  const t = useText();
  const theme = useTheme();
  const account = useAtomValue(userAccountAtom);
  const entry = account?.skillMetadata?.[account.mainLanguage ?? ''];
  const stored = useStoredProgress(pack);
  const skills = getPackSkills(pack, stored ?? {}, entry?.activeSkills);
  const isInActiveLevel = getLevelFromUserAccount(account) === pack.level;
  // Alone in a second line, the pack's number would look like a count.
  const title = t('packs.', `${pack.id}.title`).replace(/ (?=\d+$)/, '\u00a0');

  return (
    <Card pressable={false} radius="xl" style={styles.card}>
      <View style={styles.header}>
        <Text
          category="h5"
          role="heading"
          shouldUseFeixen
          color={theme[isInActiveLevel ? 'text-basic-color' : 'text-disabled-color']}
          style={styles.title}
        >
          {title}
        </Text>
        <Text color={theme['text-hint-color']}>
          <Text
            category="h5"
            color={theme[isInActiveLevel ? 'text-basic-color' : 'text-hint-color']}
          >
            {stored ? countMastered(skills) : 0}
          </Text>
          /{skills.length}
        </Text>
      </View>
      {/* Unseen while they load, the skills keep their room: the list scrolls by these heights. */}
      <View aria-hidden={!stored} style={!stored && styles.unseen}>
        {skills.map(({ id, progress }) => (
          <SkillProgressCard
            key={id}
            {...skillLook(id, t)}
            progress={progress}
            level={pack.level}
            style={styles.skill}
          />
        ))}
      </View>
      {!stored && <Spinner style={styles.loading} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', marginBottom: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: SPACER_SIZE.sm,
    padding: SPACER_SIZE.md,
    paddingBottom: 0,
  },
  unseen: { opacity: 0 },
  loading: { position: 'absolute', top: 2 * SPACER_SIZE.xxxl, alignSelf: 'center' },
  title: { flexShrink: 1 },
  skill: { marginBottom: 0, paddingVertical: SPACER_SIZE.smd },
});
