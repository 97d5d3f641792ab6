import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import type { MessageRow } from './messageRows';
import { useDragsIgnored } from './useDragsIgnored';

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
 *
 * Screen readers read out what comes into the list. That is to be what is new, or was asked for, and
 * nothing else. So older rows come into a part of their own, which is off, and each message keeps its
 * text for as long as it shows; what changes beside the text is off too.
 */
export function MessageList({ ref, rows, renderRow, footer, onScroll }: MessageListProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const [shownCount, setShownCount] = useState(ROWS_AT_A_TIME);
  const hasMore = shownCount < rows.length;
  const newsCount = useNewsCount(rows, shownCount);
  useDragsIgnored(scrollView);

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
      <View aria-live="off">
        {rows
          .slice(newsCount, shownCount)
          .reverse()
          .map((row) => (
            <OlderRow key={row.key}>{renderRow(row)}</OlderRow>
          ))}
      </View>
      {rows.slice(0, newsCount).reverse().map(renderRow)}
      {footer}
    </ScrollView>
  );
}

/**
 * How many rows are news: the newest message of those that came first, and all below it. Those that
 * have left the list are none when they come back.
 */
function useNewsCount(rows: MessageRow[], shownCount: number) {
  const [firstNews, setFirstNews] = useState<string>();
  const count = rows.findIndex(({ key }) => key === firstNews) + 1;
  const newest = rows.find(({ message }) => message);
  const first = count > shownCount ? rows[shownCount - 1] : count === 0 ? newest : undefined;
  if (first) setFirstNews(first.key);
  return count || rows.length;
}

/** What changes in it once the learner is there was asked for. */
function OlderRow({ children }: { children: ReactNode }) {
  const [isVisited, setVisited] = useState(false);
  return (
    <View aria-live={isVisited ? 'polite' : undefined} onFocus={() => setVisited(true)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fromBottom: { flexDirection: 'column-reverse' },
  rows: { paddingTop: SPACER_SIZE.sm, paddingBottom: SPACER_SIZE.smd },
});
