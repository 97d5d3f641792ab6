import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { clamp } from '@/core/utils/numbers';
import { type Drag, useDrag } from '@/ui/controls/useDrag';
import { useRoom } from '@/ui/keyboard/useRoom';
import { calculateIndex, dragOffset } from './carousel/settle';
import { useBrowserControls } from './carousel/useBrowserControls';

type CarouselProps<Item> = {
  data?: readonly Item[];
  renderItem?: (entry: {
    item: Item;
    itemIndex: number;
    itemCount: number;
    /** The item at rest. */
    currentIndex: number;
    /** The position between the items, which follows the finger. */
    animatedValue: Animated.AnimatedDivision;
  }) => ReactNode;
  extractKey?: (item: Item, index: number) => string;
  /** From the start of one item to that of the next. The screen's width unless given. */
  itemWidth?: number;
  /** Room before the item at rest, and at both ends of the row. */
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
  shouldRelease?: () => boolean;
  /** The row's end is near. It is told anew when the number of items changes. */
  onEndReached?: () => void;
  /** How near, in widths of the carousel. */
  onEndReachedThreshold?: number;
  /** Phones can move the row apart from the script, but then only in its transform and opacity. */
  useNativeDriver?: boolean;
  /** Of the frame, of the window in it, and of the row that slides behind that. */
  style?: StyleProp<ViewStyle>;
  flatListStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const hasMovedSideways = ({ dx }: Drag) => Math.abs(dx) > 1;
const placeAsKey = (_item: unknown, place: number) => String(place);

/** A row of equally wide items, which always comes to rest with one of them in its place. */
export function Carousel<Item>({
  data = [],
  renderItem,
  extractKey = placeAsKey,
  itemWidth: givenItemWidth,
  contentOffset = 0,
  index = 0,
  onIndexChange,
  threshold = 0,
  useVelocityForIndex = true,
  onGestureStart,
  onGestureRelease,
  shouldCapture = hasMovedSideways,
  shouldRelease = () => false,
  onEndReached,
  onEndReachedThreshold = 0.9,
  useNativeDriver = true,
  style,
  flatListStyle,
  contentContainerStyle,
}: CarouselProps<Item>) {
  const { width } = useRoom();
  const itemWidth = givenItemWidth ?? width;
  const isMotionReduced = useReducedMotion();
  const [shownIndex, setShownIndex] = useState(index);
  const [offset] = useState(() => new Animated.Value(index * itemWidth));
  /** Where the row was when the finger took it. */
  const takenAt = useRef(0);
  const keys = data.map(extractKey);
  const shownKey = useRef(keys[index]);

  function slideTo(target: number) {
    Animated.timing(offset, {
      toValue: target * itemWidth,
      duration: isMotionReduced ? 0 : 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: useNativeDriver && Platform.OS !== 'web',
    }).start();
  }

  function goTo(target: number) {
    const next = clamp(target, 0, Math.max(data.length - 1, 0));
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

  const place = useEffectEvent((step: number) => offset.setValue(shownIndex * step));
  useLayoutEffect(() => place(itemWidth), [itemWidth]);

  const { width: ownWidth } = StyleSheet.flatten(style) ?? {};
  const visible = typeof ownWidth === 'number' ? ownWidth : width;
  const hidden = 2 * contentOffset + (data.length - shownIndex) * itemWidth - visible;
  const isNearEnd = hidden <= onEndReachedThreshold * visible;
  const reportEnd = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (isNearEnd && data.length > 0) reportEnd();
  }, [isNearEnd, data.length]);

  const { hasDragged, dragHandlers } = useDrag({
    shouldCapture,
    shouldRelease,
    onStart(drag) {
      takenAt.current = shownIndex * itemWidth;
      offset.stopAnimation((current) => {
        takenAt.current = current;
      });
      onGestureStart?.(drag);
    },
    onMove({ dx }) {
      offset.setValue(dragOffset(takenAt.current - dx, (data.length - 1) * itemWidth));
    },
    onEnd({ dx, vx }) {
      const measures = { itemWidth, itemCount: data.length, threshold, useVelocityForIndex };
      goTo(calculateIndex({ offset: takenAt.current - dx, dx, vx }, measures));
      onGestureRelease?.();
    },
  });
  const frame = useBrowserControls({ index: shownIndex, goTo, hasDragged });

  const translateX = Animated.multiply(offset, -1);
  const animatedValue = Animated.divide(offset, itemWidth);
  return (
    <View style={[{ width }, style]}>
      <View ref={frame} testID="carousel" style={[styles.frame, flatListStyle]} {...dragHandlers}>
        <Animated.View
          style={[
            styles.row,
            { paddingHorizontal: contentOffset, transform: [{ translateX }] },
            contentContainerStyle,
          ]}
        >
          {data.map((item, itemIndex) => (
            <View key={keys[itemIndex]} style={{ width: itemWidth }}>
              {renderItem?.({
                item,
                itemIndex,
                itemCount: data.length,
                currentIndex: shownIndex,
                animatedValue,
              })}
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The browser scrolls the list around the row; everything else is left to the row itself.
  frame: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' },
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
});
