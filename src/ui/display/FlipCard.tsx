import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { Card } from '../base/Card';
import type { Size } from '../theme/sizes';
import { ReanimatedFlip } from './ReanimatedFlip';

export type FlipCardHandle = {
  flipCard: () => void;
  /** True shows the back. */
  flipCardTo: (flipped: boolean) => void;
};

type FlipCardProps = {
  ref?: Ref<FlipCardHandle>;
  frontElement: ReactNode;
  backElement: ReactNode;
  /** Lays both faces on cards that turn when they are pressed. */
  isCard?: boolean;
  startFlipped?: boolean;
  shadowSize?: Size;
  /** Told whether the back shows now. */
  onFlip?: (flipped: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** A card with two sides. */
export function FlipCard({
  ref,
  frontElement,
  backElement,
  isCard = true,
  startFlipped = false,
  shadowSize = 'md',
  onFlip,
  style,
}: FlipCardProps) {
  const [isFlipped, setFlipped] = useState(startFlipped);
  // Two turns asked for before the next drawing both count.
  const current = useRef(startFlipped);

  const flipCardTo = (flipped: boolean) => {
    current.current = flipped;
    setFlipped(flipped);
    onFlip?.(flipped);
  };
  const flipCard = () => flipCardTo(!current.current);
  useImperativeHandle(ref, () => ({ flipCard, flipCardTo }));

  const face = (element: ReactNode) => {
    if (!isCard) return element;
    return (
      <Card
        withBorder
        shadow={shadowSize}
        radius="lg"
        padding="md"
        onPress={flipCard}
        style={styles.card}
      >
        {element}
      </Card>
    );
  };
  return (
    <Animated.View entering={SlideInRight} exiting={SlideOutRight} style={[styles.fill, style]}>
      <ReanimatedFlip
        side={isFlipped ? 0 : 1}
        front={face(frontElement)}
        back={face(backElement)}
        style={styles.fill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  card: { flexGrow: 1, width: '100%' },
});
