import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeContext';

type PaginationProps = { totalItems: number; currentIndex: number };

/** A row of dots that marks the current item. */
export function Pagination({ totalItems, currentIndex }: PaginationProps) {
  const theme = useTheme();
  const items = Array.from({ length: totalItems }, (_, item) => item);
  return (
    <View aria-hidden style={styles.row}>
      {items.map((item) => (
        <View
          key={item}
          style={[
            styles.dot,
            {
              backgroundColor:
                theme[item === currentIndex ? 'color-primary-default' : 'color-basic-400'],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 20,
    marginTop: 4,
    marginBottom: 8,
  },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 4 },
});
