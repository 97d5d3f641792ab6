import { Platform, View } from 'react-native';

/** The smallest side that a finger hits with ease. */
const COMFORTABLE_SIDE = 40;

/** How far the touchable area of a small control reaches beyond it. */
export const hitSlopFor = (side: number) => Math.max(0, (COMFORTABLE_SIDE - side) / 2);

/** Browsers know no hit slop: there an invisible layer inside the control widens it. */
export function HitLayer({ slop }: { slop: number }) {
  if (Platform.OS !== 'web' || slop <= 0) return null;
  return (
    <View style={{ position: 'absolute', top: -slop, right: -slop, bottom: -slop, left: -slop }} />
  );
}
