import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { StreakDotFillType } from '@/core/records/progress';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { iconPackEnum } from '@/ui/theme/iconPacks';
import { ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import type { Weekday } from '../streakDays';
import { dotSize, wrapScaleInShowSmall } from './dotSizes';
import { type DotMotion, useDotMotion } from './useDotMotion';

export type StreakDotProps = DotMotion & {
  /** A change moves the dot from one look to the other; a new streak day can be heard as well. */
  filled?: StreakDotFillType;
  fillColor?: string;
  checkColor?: string;
  showSmall?: boolean;
  zIndex?: number;
  /** Names the day below the dot. */
  showWeekday?: Weekday;
};

/** One day of the streak. */
export function StreakDot(props: StreakDotProps) {
  const { filled = 'empty', showSmall, zIndex, showWeekday } = props;
  const t = useText();
  const theme = useTheme();
  const { emptyScale, checkScale, bounceScale } = useDotMotion(filled, props);
  const emptyStyle = useAnimatedStyle(() => ({ transform: [{ scale: emptyScale.get() }] }));
  const checkStyle = useAnimatedStyle(() => ({ transform: [{ scale: checkScale.get() }] }));
  const dotStyle = useAnimatedStyle(() => ({ transform: [{ scale: bounceScale.get() }] }));

  const size = dotSize(showSmall);
  const disc = { width: size, height: size, borderRadius: size };
  const pale = { backgroundColor: theme['color-primary-100'] };
  // Without a ring, only this sets the dot off from its background. Contrast themes always draw it.
  const edgeColor = filled === 'empty' ? theme['border-shape-color'] : 'transparent';
  const edge = { borderWidth: 1, borderColor: edgeColor };
  return (
    <Animated.View style={[styles.dot, { width: size, zIndex }, dotStyle]}>
      <View style={[disc, { backgroundColor: props.fillColor ?? theme['color-primary-500'] }]}>
        <Animated.View style={[disc, pale, edge, emptyStyle]} />
        <Animated.View style={[disc, styles.check, checkStyle]}>
          <Icon
            name="check"
            pack={iconPackEnum.materialCommunity}
            size={wrapScaleInShowSmall(ICON_SIZE.md, showSmall)}
            color={props.checkColor ?? theme['color-primary-100']}
          />
        </Animated.View>
      </View>
      {showWeekday && (
        <Text
          weight="bold"
          center
          style={styles.weekday}
          aria-label={t('helpers.weekdays.', showWeekday)}
        >
          {t('helpers.shortWeekdays.', showWeekday)}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dot: { alignItems: 'center' },
  check: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  // Wide letters reach beyond the dot without moving it.
  weekday: { width: SPACER_SIZE.xxl, marginTop: SPACER_SIZE.xs },
});
