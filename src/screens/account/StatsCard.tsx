import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Achievement, StreakDotFillType } from '@/core/records/progress';
import { Card } from '@/ui/base/Card';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SkeletonLoading } from '@/ui/progress/SkeletonLoading';
import type { IconPackName } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { AchievementBadge } from './AchievementBadge';
import { STREAK_NUMBER_OF_WEEKS, StreakVisualiser } from './StreakVisualiser';

type Content =
  | { type: 'streak'; value: readonly StreakDotFillType[] }
  | { type: 'badges'; value: readonly Achievement[] };

type Glyph = { iconName: string; iconPack?: IconPackName };

type StatsCardProps = {
  /** A figure or a name. */
  title?: string | number;
  isLoading?: boolean;
  subtitle: string;
  subtitleIcon?: Glyph;
  /** Stands before the subtitle's icon, and is bigger. */
  accessoryLeftSubtitle?: Glyph;
  /** Draws what stands at the card's left. */
  accessoryLeftContent?: () => ReactNode;
  /** Stands above the title. */
  content?: Content;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One thing about the learner, with its name below. */
export function StatsCard(props: StatsCardProps) {
  const { title, isLoading, subtitle, subtitleIcon, accessoryLeftSubtitle } = props;
  const { accessoryLeftContent, content, onPress, style } = props;
  const theme = useTheme();
  const icon = ({ iconName, iconPack }: Glyph, size: 'sm' | 'md') => (
    <Icon name={iconName} pack={iconPack} size={size} color={theme['text-hint-color']} />
  );
  return (
    <Card
      radius="xxl"
      padding="md"
      pressable={onPress !== undefined}
      showPressable
      onPress={onPress}
      style={[styles.card, style]}
    >
      {content?.type === 'streak' && (
        <StreakVisualiser value={content.value} numberOfRows={STREAK_NUMBER_OF_WEEKS} />
      )}
      {content?.type === 'badges' && <Badges achievements={content.value} />}
      <View style={styles.row}>
        {accessoryLeftContent?.()}
        <View style={styles.texts}>
          {isLoading && (
            <SkeletonLoading
              width={40}
              height={30}
              backgroundGradient={theme['background-basic-color-4']}
            />
          )}
          {title !== undefined && (
            <Text category={String(title).length > 10 ? 'h6' : 'h5'} style={styles.text}>
              {title}
            </Text>
          )}
          <View style={styles.subtitle}>
            {accessoryLeftSubtitle && icon(accessoryLeftSubtitle, 'md')}
            {subtitleIcon && icon(subtitleIcon, 'sm')}
            <Text shouldUseFeixen size="lg" color={theme['text-hint-color']} style={styles.text}>
              {subtitle}
            </Text>
          </View>
        </View>
      </View>
    </Card>
  );
}

const Badges = ({ achievements }: { achievements: readonly Achievement[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.badges}
  >
    {achievements.map((achievement) => (
      <AchievementBadge key={achievement.id} achievement={achievement} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  badges: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: SPACER_SIZE.md,
    paddingBottom: SPACER_SIZE.sm,
  },
  card: { marginBottom: 0 },
  row: { flexDirection: 'row', gap: SPACER_SIZE.md },
  texts: { flex: 1, alignItems: 'flex-end' },
  text: { textAlign: 'right' },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
});
