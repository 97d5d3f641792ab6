import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Card } from '@/ui/base/Card';
import { BIG_CARD_HEIGHT, BIG_CARD_PADDING, BIG_CARD_WIDTH } from '../card/cardSizes';

/** A surface exactly as large as the card whose place the builder takes. */
export const SceneCard = ({ style, children }: { style?: ViewStyle; children: ReactNode }) => (
  <Card pressable={false} radius="xxl" shadow="sm" style={[styles.card, style]}>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: {
    width: BIG_CARD_WIDTH,
    height: BIG_CARD_HEIGHT,
    marginBottom: 0,
    padding: BIG_CARD_PADDING,
    overflow: 'hidden',
  },
});
