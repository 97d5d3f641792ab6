import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import {
  Animated,
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { hashString } from '@/core/utils/text';
import { RANDOM_GRADIENTS } from './gradients';

type GradientImageProps = {
  imageUrl?: string;
  /** Picks the gradient that stands in for a missing picture. */
  pseudoRandomGradientId?: number;
  /** Picks it where no number is given: the same value always gets the same one. */
  hashValue?: unknown;
  onPress?: () => void;
  accessibilityLabel?: string;
  /** How dark the veil over the picture is, 0 to 1. */
  animatedOpacity?: Animated.Value | Animated.AnimatedInterpolation<number>;
  style?: StyleProp<ViewStyle>;
};

/** A picture, or a gradient where there is none. */
export function GradientImage({
  imageUrl,
  pseudoRandomGradientId,
  hashValue,
  onPress,
  accessibilityLabel,
  animatedOpacity,
  style,
}: GradientImageProps) {
  const [hashed] = useState(() =>
    hashValue === undefined ? 0 : hashString(JSON.stringify(hashValue)) % RANDOM_GRADIENTS.length,
  );
  const gradient = RANDOM_GRADIENTS[pseudoRandomGradientId ?? hashed] ?? RANDOM_GRADIENTS[0];
  const content = (
    <>
      {imageUrl ? (
        <Image source={{ uri: imageUrl }} aria-label={accessibilityLabel} style={styles.fill} />
      ) : (
        gradient && <LinearGradient {...gradient} style={styles.fill} />
      )}
      {animatedOpacity && (
        <Animated.View style={[styles.fill, styles.veil, { opacity: animatedOpacity }]} />
      )}
    </>
  );
  if (!onPress) return <View style={[styles.box, style]}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={[styles.box, style]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.2)', pointerEvents: 'none' },
});
