import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { markColors, markShapes } from '@/ui/display/logoShapes';
import { DrawingLayer } from './DrawingLayer';

const viewBox = '0 0 64 64';

/** The app's sign, as a conversation: one bubble speaks, the other answers. */
export function AnimatedMark({ size, delay = 200 }: { size: number; delay?: number }) {
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <DrawingLayer viewBox={viewBox} entrance="pop" origin="10% 88%" delay={delay}>
        <Path d={markShapes.bubble} fill={markColors.bubble} />
      </DrawingLayer>
      <DrawingLayer viewBox={viewBox} entrance="rise" delay={delay + 350}>
        <Path d={markShapes.letter} fill={markColors.letter} />
      </DrawingLayer>
      <DrawingLayer viewBox={viewBox} entrance="pop" origin="96% 93%" delay={delay + 750}>
        <Path d={markShapes.answer} fill={markColors.answer} />
      </DrawingLayer>
    </View>
  );
}
