import {
  type ReactElement,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { MessageRow } from './messageRows';

export type MessageListHandle = { scrollToBottom: () => void };

export type MessageListProps = {
  ref?: Ref<MessageListHandle>;
  /** From the bottom upwards. */
  rows: MessageRow[];
  renderRow: (row: MessageRow) => ReactElement;
  /** Stands below the rows. */
  footer?: ReactElement;
  onScroll: () => void;
};

const ROWS_AT_A_TIME = 12;

/**
 * A list that stands at its bottom. Older rows are added above, where they move nothing, once the
 * learner gets near them. The browser itself keeps what is being read in place.
 */
export function MessageList({ ref, rows, renderRow, footer, onScroll }: MessageListProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const [shownCount, setShownCount] = useState(ROWS_AT_A_TIME);
  const hasMore = shownCount < rows.length;

  const showMore = () => {
    const scroller = scrollView.current as unknown as HTMLElement | null;
    if (!scroller || !hasMore) return;
    // At the bottom the offset is 0, above it is negative.
    const heightAbove = scroller.scrollHeight - scroller.clientHeight + scroller.scrollTop;
    if (heightAbove < scroller.clientHeight) setShownCount(shownCount + ROWS_AT_A_TIME);
  };
  useLayoutEffect(showMore, [shownCount, hasMore]);
  useImperativeHandle(ref, () => ({
    scrollToBottom: () => scrollView.current?.scrollTo({ y: 0, animated: false }),
  }));

  return (
    <ScrollView
      ref={scrollView}
      role="log"
      onScroll={() => {
        showMore();
        onScroll();
      }}
      scrollEventThrottle={16}
      style={styles.fromBottom}
      contentContainerStyle={styles.rows}
    >
      {rows.slice(0, shownCount).reverse().map(renderRow)}
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fromBottom: { flexDirection: 'column-reverse' },
  rows: { paddingTop: SPACER_SIZE.sm, paddingBottom: SPACER_SIZE.smd },
});
