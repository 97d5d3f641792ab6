import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { Icon } from '../base/Icon';
import { translucent } from '../theme/palette';
import { BUTTON_HEIGHT, type Size } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import { Button } from './Button';
import { controlKeys } from './controlKeys';

type HorizontalScrollListProps<Item extends { value: string | number }> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  scrollable: boolean;
  buttonSize?: Size;
  /** The item that big screens bring into the middle. */
  initialScrollIndex?: number;
};

/** A row of items that may be wider than the page. Big screens get arrows to scroll it with. */
export function HorizontalScrollList<Item extends { value: string | number }>({
  data,
  renderItem,
  style,
  scrollable,
  buttonSize,
  initialScrollIndex = -1,
}: HorizontalScrollListProps<Item>) {
  const isBig = useIsBigScreen();
  const scroll = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const [isAtStart, setAtStart] = useState(true);
  const [isAtEnd, setAtEnd] = useState(false);
  const [middles, setMiddles] = useState<Record<number, number>>({});
  const hasArrows = isBig && contentWidth > width;

  const center = useEffectEvent(() => {
    const middle = middles[initialScrollIndex];
    if (!isBig || middle === undefined || !width) return;
    scroll.current?.scrollTo({ x: Math.max(0, middle - width / 2) });
  });
  // Another chosen item stays where it was pressed: a second press would hit its neighbour.
  useEffect(() => center(), [isBig, middles, width, contentWidth]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.x;
    setAtStart(contentOffset.x <= 0);
    setAtEnd(contentOffset.x >= contentSize.width - layoutMeasurement.width - 1);
  };
  const scrollBy = (direction: 1 | -1) =>
    scroll.current?.scrollTo({ x: Math.max(0, offset.current + direction * (width - 200)) });

  const { paddingLeft, paddingTop } = StyleSheet.flatten(style) ?? {};
  const arrow = { buttonSize, inset: Number(paddingLeft) || 10, top: Number(paddingTop) || 0 };
  return (
    <View style={styles.holder} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <ScrollView
        ref={scroll}
        horizontal
        role="tablist"
        scrollEnabled={scrollable}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={setContentWidth}
        {...controlKeys}
        style={style}
      >
        {data.map((item, index) => (
          <View
            key={String(item.value)}
            onLayout={({ nativeEvent: { layout } }) =>
              setMiddles((known) => ({ ...known, [index]: layout.x + layout.width / 2 }))
            }
          >
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      {hasArrows && !isAtStart && <Arrow {...arrow} side="left" onPress={() => scrollBy(-1)} />}
      {hasArrows && !isAtEnd && <Arrow {...arrow} side="right" onPress={() => scrollBy(1)} />}
    </View>
  );
}

type ArrowProps = {
  side: 'left' | 'right';
  buttonSize?: Size;
  inset: number;
  top: number;
  onPress: () => void;
};

function Arrow({ side, buttonSize = 'md', inset, top, onPress }: ArrowProps) {
  const theme = useTheme();
  // Such lists lie on the screen's own ground, where a card's colour would show as a patch.
  const surface = theme['background-basic-color-1'];
  const clear = translucent(surface, 0);
  const isLeft = side === 'left';
  return (
    // The keyboard walks through the items themselves, which scrolls as well.
    <View aria-hidden style={[styles.arrow, { [side]: 0 }]}>
      <LinearGradient
        colors={isLeft ? [surface, surface, clear] : [clear, surface, surface]}
        locations={isLeft ? [0, 0.4, 1] : [0, 0.6, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.fade, { [side]: 0 }]}
      />
      <Button
        appearance="outline"
        tabIndex={-1}
        onPress={onPress}
        icon={<Icon name={`chevron-${side}-outline`} color={theme['color-secondary-500']} />}
        style={[
          styles.button,
          { borderColor: theme['border-basic-color-2'], backgroundColor: surface },
          { top, height: BUTTON_HEIGHT[buttonSize], [side]: inset },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { width: '100%' },
  arrow: { position: 'absolute', top: 0, bottom: 0, width: 30, pointerEvents: 'box-none' },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 100, pointerEvents: 'none' },
  button: {
    position: 'absolute',
    width: BUTTON_HEIGHT.xs,
    minWidth: BUTTON_HEIGHT.xs,
    minHeight: 0,
  },
});
