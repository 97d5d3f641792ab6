import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/ui/base/Card';
import { BIG_CARD_HEIGHT, BIG_CARD_PADDING, BIG_CARD_WIDTH } from '../card/cardSizes';

/** A surface exactly as large as the card whose place the builder takes. */
export const SceneCard = ({ children }: { children: ReactNode }) => (
  <Card pressable={false} radius="xxl" shadow="sm" style={styles.card}>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: {
    width: BIG_CARD_WIDTH,
    height: BIG_CARD_HEIGHT,
    padding: BIG_CARD_PADDING,
    overflow: 'hidden',
  },
});
