import { StyleSheet, View } from 'react-native';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type ChatHistoryConnectorProps = {
  height?: number;
  /** Leads on with dots in place of a bar. */
  isLast?: boolean;
  /** Rounds the upper end. */
  isRound?: boolean;
  color?: string;
};

const WIDTH = 8;

/** Joins the cards of two conversations that followed each other. */
export function ChatHistoryConnector(props: ChatHistoryConnectorProps) {
  const { height = SPACER_SIZE.xl, isLast = false, isRound = false, color } = props;
  const theme = useTheme();
  if (isLast) return <DotConnector color={color} />;
  const radius = isRound ? WIDTH : 0;
  return (
    <View
      style={{
        alignSelf: 'center',
        width: WIDTH,
        height,
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
        backgroundColor: color ?? theme['color-primary-default'],
      }}
    />
  );
}

type DotConnectorProps = { color?: string; numberOfDots?: number };

export function DotConnector({ color, numberOfDots = 3 }: DotConnectorProps) {
  const theme = useTheme();
  const backgroundColor = color ?? theme['color-primary-default'];
  const dots = Array.from({ length: numberOfDots }, (_, dot) => dot);
  return (
    <View style={styles.dots}>
      {dots.map((dot) => (
        <View key={dot} style={[styles.dot, { backgroundColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { alignItems: 'center', justifyContent: 'space-between', marginVertical: 4 },
  dot: { width: WIDTH, height: WIDTH, marginVertical: 4, borderRadius: WIDTH / 2 },
});
