import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { clamp } from '../../core/utils/numbers';
import { calculateIndex, dragOffset } from './carousel/settle';
import { useBrowserControls } from './carousel/useBrowserControls';

/** Where the finger is, how far it has gone, and how fast it went last. */
type Drag = { x: number; y: number; time: number; dx: number; dy: number; vx: number };

type CarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (entry: {
    item: Item;
    itemIndex: number;
    itemCount: number;
    /** The item at rest. */
    currentIndex: number;
    /** The position between the items, which follows the finger. */
    animatedValue: Animated.AnimatedDivision<number>;
  }) => ReactNode;
  extractKey: (item: Item, index: number) => string;
  /** From the start of one item to that of the next. */
  itemWidth: number;
  /** Room before the item at rest. */
  contentOffset?: number;
  index?: number;
  onIndexChange?: (index: number) => void;
  /** By how much a drag counts as longer than it is. */
  threshold?: number;
  /** Whether a fast release skips items. */
  useVelocityForIndex?: boolean;
  onGestureStart?: (drag: Drag) => void;
  onGestureRelease?: () => void;
  shouldCapture?: (drag: Drag) => boolean;
  /** Whether another element may take over the finger. */
  shouldRelease?: () => boolean;
  style?: StyleProp<ViewStyle>;
};

/** Leaves small movements to the buttons, and those up and down to the list around the row. */
const isSideways = ({ dx, dy }: Drag) => Math.abs(dx) > 5 && Math.abs(dx) > Math.abs(dy);

/** A finger that has rested for so long, in milliseconds, throws nothing. */
const REST = 80;

/** A row of equally wide items, which always comes to rest with one of them in its place. */
export function Carousel<Item>({
  data,
  renderItem,
  extractKey,
  itemWidth,
  contentOffset = 0,
  index = 0,
  onIndexChange,
  threshold = 0,
  useVelocityForIndex = true,
  onGestureStart,
  onGestureRelease,
  shouldCapture = isSideways,
  shouldRelease = () => false,
  style,
}: CarouselProps<Item>) {
  const { width } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const [shownIndex, setShownIndex] = useState(index);
  const [offset] = useState(() => new Animated.Value(index * itemWidth));
  const drag = useRef<Drag>({ x: 0, y: 0, time: 0, dx: 0, dy: 0, vx: 0 });
  /** Where the row was when the finger took it. */
  const takenAt = useRef(0);
  const keys = data.map(extractKey);
  const shownKey = useRef(keys[index]);

  function slideTo(target: number) {
    Animated.timing(offset, {
      toValue: target * itemWidth,
      duration: isMotionReduced ? 0 : 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }

  function rest(target: number) {
    const next = clamp(target, 0, data.length - 1);
    shownKey.current = keys[next];
    setShownIndex(next);
    slideTo(next);
    onIndexChange?.(next);
  }

  useLayoutEffect(() => {
    const previousKey = shownKey.current;
    if (previousKey === keys[index] && shownIndex === index) return;
    shownKey.current = keys[index];
    setShownIndex(index);
    // An item that only got another number, or took the place of one that is gone, doesn't move.
    const isInPlace = previousKey === keys[index] || !keys.includes(previousKey ?? '');
    if (isInPlace) offset.setValue(index * itemWidth);
    else slideTo(index);
  });

  function follow({ nativeEvent }: GestureResponderEvent): Drag {
    const { pageX, pageY, timestamp } = nativeEvent;
    const { x, y, time, dx, dy } = drag.current;
    if (timestamp === time) return drag.current;
    drag.current = {
      x: pageX,
      y: pageY,
      time: timestamp,
      dx: dx + pageX - x,
      dy: dy + pageY - y,
      vx: (pageX - x) / (timestamp - time),
    };
    return drag.current;
  }

  function release({ nativeEvent }: GestureResponderEvent) {
    const { dx, vx, time } = drag.current;
    const hasRested = nativeEvent.timestamp - time > REST;
    const next = calculateIndex(
      { offset: takenAt.current - dx, dx, vx: hasRested ? 0 : vx },
      { itemWidth, itemCount: data.length, threshold, useVelocityForIndex },
    );
    rest(next);
    onGestureRelease?.();
  }

  const frame = useBrowserControls(shownIndex, rest);

  return (
    <View
      ref={frame}
      style={[styles.frame, { width }, style]}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
        drag.current = { x, y, time, dx: 0, dy: 0, vx: 0 };
        return false;
      }}
      onMoveShouldSetResponderCapture={(event) => shouldCapture(follow(event))}
      onResponderGrant={() => {
        takenAt.current = shownIndex * itemWidth;
        offset.stopAnimation((current) => {
          takenAt.current = current;
        });
        onGestureStart?.(drag.current);
      }}
      onResponderMove={(event) => {
        const { dx } = follow(event);
        offset.setValue(dragOffset(takenAt.current - dx, (data.length - 1) * itemWidth));
      }}
      onResponderTerminationRequest={shouldRelease}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <Animated.View
        style={[
          styles.row,
          {
            paddingHorizontal: contentOffset,
            transform: [{ translateX: Animated.multiply(offset, -1) }],
          },
        ]}
      >
        {data.map((item, itemIndex) => (
          <View key={keys[itemIndex]} style={{ width: itemWidth }}>
            {renderItem({
              item,
              itemIndex,
              itemCount: data.length,
              currentIndex: shownIndex,
              animatedValue: Animated.divide(offset, itemWidth),
            })}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser scrolls the list around the row; everything else is left to the row itself.
  frame: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' },
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
});
