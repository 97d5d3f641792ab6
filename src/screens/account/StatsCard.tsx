import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/ui/base/Card';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { SkeletonLoading } from '@/ui/display/SkeletonLoading';
import type { IconPackName } from '@/ui/theme/iconPacks';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type StatsCardProps = {
  /** A figure or a name. */
  title?: string | number;
  isLoading?: boolean;
  subtitle: string;
  subtitleIcon?: { name: string; pack?: IconPackName };
  /** Stands at the card's left. */
  picture?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands above the title. */
  children?: ReactNode;
};

/** One thing about the learner, with its name below. */
export function StatsCard(props: StatsCardProps) {
  const { title, isLoading, subtitle, subtitleIcon, picture, onPress, style, children } = props;
  const theme = useTheme();
  return (
    <Card
      radius="xxl"
      padding="md"
      pressable={onPress !== undefined}
      showPressable
      onPress={onPress}
      style={[styles.card, style]}
    >
      {children}
      <View style={styles.row}>
        {picture}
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
            {subtitleIcon && <Icon {...subtitleIcon} size="sm" color={theme['text-hint-color']} />}
            <Text shouldUseFeixen size="lg" color={theme['text-hint-color']} style={styles.text}>
              {subtitle}
            </Text>
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 0 },
  row: { flexDirection: 'row', gap: SPACER_SIZE.md },
  texts: { flex: 1, alignItems: 'flex-end' },
  text: { textAlign: 'right' },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm },
});
