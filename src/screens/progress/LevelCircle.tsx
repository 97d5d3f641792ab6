import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/base/Text';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

const DOT = SPACER_SIZE.md / 3;

type LevelCircleProps = {
  /** How many packs the level has. */
  totalLevels: number;
  /** Which of them this is, counted from 1. */
  currentLevel: number;
};

/** A station on the way through a level. */
export function LevelCircle({ totalLevels, currentLevel }: LevelCircleProps) {
  const theme = useTheme();
  const colorOf = (dot: number) =>
    theme[dot < currentLevel ? 'color-primary-default' : 'color-basic-disabled'];
  return (
    <View
      aria-hidden
      style={[styles.circle, { backgroundColor: theme['background-basic-color-2'] }]}
    >
      <Text category="h6" shouldUseFeixen>
        {currentLevel}
      </Text>
      <View style={styles.dots}>
        {Array.from({ length: totalLevels }, (_, dot) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          <View key={dot} style={[styles.dot, { backgroundColor: colorOf(dot) }]} />
        ))}
      </View>
    </View>
  );
}

/** Joins the stations and their cards to one way. */
export function LevelConnector() {
  const theme = useTheme();
  return <View style={[styles.connector, { backgroundColor: theme['color-primary-default'] }]} />;
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SPACER_SIZE.xxxl,
    height: SPACER_SIZE.xxxl,
    borderRadius: SPACER_SIZE.xxxl,
  },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT },
  connector: { width: 4, height: SPACER_SIZE.md },
});
