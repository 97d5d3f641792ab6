import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** "Skill 100% Mastered", over the content of a skill's card. */
export function MasteredOverlay({ style }: { style: AnimatedStyle<ViewStyle> }) {
  const t = useText();
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const wordSize = width < 380 ? 16 : 20;
  const color = theme['color-primary-default'];
  return (
    <Animated.View
      role="status"
      style={[styles.overlay, { backgroundColor: theme['background-basic-color-0'] }, style]}
    >
      <Text size={wordSize} weight="bold" color={color}>
        {t('components.SkillProgressCard.', 'skill')}
      </Text>
      <Text category={isBigScreen(width) ? 'h2' : 'h4'} weight="bold" color={color}>
        100%
      </Text>
      <Text size={wordSize} weight="bold" color={color}>
        {t('components.SkillProgressCard.', 'mastered')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: -SPACER_SIZE.sm,
    right: 0,
    bottom: -SPACER_SIZE.sm,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACER_SIZE.sm,
  },
});
