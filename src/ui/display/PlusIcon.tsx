import { View } from 'react-native';

type PlusIconProps = {
  size: number;
  color: string;
  /** The thickness of its bars as a fraction of the size. */
  thicknessRatio?: number;
};

/** A plus sign of two round bars. */
export function PlusIcon({ size, color, thicknessRatio = 0.1 }: PlusIconProps) {
  const bar = {
    position: 'absolute',
    backgroundColor: color,
    borderRadius: size / 2,
  } as const;
  const thickness = size * thicknessRatio;
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View style={[bar, { width: thickness, height: size }]} />
      <View style={[bar, { width: size, height: thickness }]} />
    </View>
  );
}
