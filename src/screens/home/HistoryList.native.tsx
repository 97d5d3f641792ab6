import { useImperativeHandle, useRef } from 'react';
import { Animated, type FlatList } from 'react-native';
import type { PlatformQueryDocument } from '@/core/platform/cloud/database';
import { useFieldInView } from '@/ui/keyboard/useFieldInView';
import { useKeyboardHeight } from '@/ui/keyboard/useRoom';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { HistoryListProps } from './HistoryList';

/** A list that begins at the bottom. It is drawn upside down, so its ends are swapped. */
export function HistoryList(props: HistoryListProps) {
  const { entries, renderEntry, end, paddingBottom, scrollY, onEndReached } = props;
  const list = useRef<FlatList<PlatformQueryDocument>>(null);
  const hasKeyboard = useKeyboardHeight() > 0;
  // For the scene builder.
  const fieldInView = useFieldInView(() => list.current?.getNativeScrollRef(), {
    isInverted: true,
  });

  useImperativeHandle(props.ref, () => ({
    snapToCard: (index) => list.current?.scrollToIndex({ index, viewPosition: 0.5 }),
  }));

  return (
    <Animated.FlatList
      ref={list}
      inverted
      keyboardShouldPersistTaps="handled"
      {...fieldInView}
      // Android looks for what has the focus as if nothing were upside down, and at each letter loses a
      // tall card's field. Without its keyboard that helps those who go on by keys or by ear.
      scrollsChildToFocus={!hasKeyboard}
      data={entries}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index: place }) => <>{renderEntry(item, place)}</>}
      ListHeaderComponent={end}
      showsVerticalScrollIndicator={false}
      bounces={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        listener: fieldInView.onScroll,
      })}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      // An entry that was pressed is on the screen, so its place is known.
      onScrollToIndexFailed={() => {}}
      contentContainerStyle={{ paddingTop: paddingBottom, paddingBottom: SPACER_SIZE.xxl }}
    />
  );
}
