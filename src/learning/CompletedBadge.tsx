import { View } from 'react-native';
import type { LevelId } from '@/core/records/levels';
import { Icon } from '@/ui/base/Icon';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { useTheme } from '@/ui/theme/ThemeContext';
import { getAccentColorFromLevel } from './curriculum';

type CompletedBadgeProps = { completed: boolean; level: LevelId };

/** A check mark in the corner of a card whose skill is mastered, in the colour of its level. */
export function CompletedBadge({ completed, level }: CompletedBadgeProps) {
  const theme = useTheme();
  if (!completed) return null;
  return (
    <View
      style={{
        position: 'absolute',
        top: 0,
        right: 0,
        padding: 2,
        borderRadius: 100,
        backgroundColor: theme[`${getAccentColorFromLevel(level)}-600` as const],
      }}
    >
      <Icon name="done" pack={iconPackEnum.material} color={theme['color-primary-500']} />
    </View>
  );
}
