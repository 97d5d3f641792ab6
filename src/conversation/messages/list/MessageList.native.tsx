import { useImperativeHandle, useRef } from 'react';
import { FlatList, Platform } from 'react-native';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { MessageListProps } from './MessageList';
import type { MessageRow } from './messageRows';

/** A list that stands at its bottom. What is being read stays in place when a message comes. */
export function MessageList({ ref, rows, renderRow, footer, onScroll }: MessageListProps) {
  const list = useRef<FlatList<MessageRow>>(null);
  useImperativeHandle(ref, () => ({
    scrollToBottom: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  return (
    <FlatList
      ref={list}
      inverted
      data={rows}
      renderItem={({ item }) => renderRow(item)}
      initialNumToRender={12}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 60 }}
      ListHeaderComponent={footer}
      // The list is upside down.
      contentContainerStyle={{ paddingTop: SPACER_SIZE.smd, paddingBottom: SPACER_SIZE.sm }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'ios' ? 'interactive' : 'none'}
      onScroll={onScroll}
    />
  );
}
