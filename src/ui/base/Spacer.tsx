import { View } from 'react-native';
import { type Size, SPACER_SIZE } from '../theme/sizes';

type SpacerProps = {
  /** The height; wins over `height` unless it is 0. */
  size?: Size | number;
  height?: Size | number;
  width?: Size | number;
  /** Draws a line across the middle. */
  showLine?: boolean;
  lineColor?: string;
  lineWidth?: number;
};

const points = (size: Size | number = 0) => (typeof size === 'number' ? size : SPACER_SIZE[size]);

/** An empty box that keeps its neighbours apart. */
export function Spacer({ size, height, width, showLine, ...line }: SpacerProps) {
  const { lineColor = 'gray', lineWidth = 1 } = line;
  return (
    <View
      style={{ width: points(width), height: points(size || height), justifyContent: 'center' }}
    >
      {showLine && (
        <View style={{ width: '100%', height: lineWidth, backgroundColor: lineColor }} />
      )}
    </View>
  );
}
