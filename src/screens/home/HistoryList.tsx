import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import type { PlatformQueryDocument } from '@/core/platform/cloud/database';
import { SPACER_SIZE } from '@/ui/theme/sizes';

/** `snapToCard` brings an entry to the middle. */
export type HistoryListHandle = { snapToCard: (index: number) => void };

export type HistoryListProps = {
  ref?: Ref<HistoryListHandle>;
  /** Newest first; that one stands at the bottom. */
  entries: PlatformQueryDocument[];
  renderEntry: (entry: PlatformQueryDocument, place: number) => ReactNode;
  /** Stands below the newest entry. */
  end: ReactElement;
  /** Room below the end. */
  paddingBottom: number;
  /** Follows how far the learner has scrolled up. */
  scrollY: Animated.Value;
  /** The oldest entry is near. */
  onEndReached: () => void;
};

/**
 * A list that begins at the bottom. The browser measures its scrolling from there, so nothing moves
 * when older entries are added, and wheel and keys go the right way.
 */
export function HistoryList(props: HistoryListProps) {
  const { entries, renderEntry, end, paddingBottom, scrollY, onEndReached } = props;
  const isMotionReduced = useReducedMotion();
  const list = useKeptPlace();
  /** The height at which the end was reached last; it is reported once for each. */
  const reportedHeight = useRef(0);

  useImperativeHandle(props.ref, () => ({
    snapToCard(index) {
      const content = (list.current as unknown as HTMLElement).firstElementChild;
      // The list's end comes before the entries.
      const card = content?.children[index + 1];
      card?.scrollIntoView({ block: 'center', behavior: isMotionReduced ? 'auto' : 'smooth' });
    },
  }));

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (layoutMeasurement.height === 0) return;
    const scrolled = -contentOffset.y;
    scrollY.setValue(scrolled);
    const rest = contentSize.height - layoutMeasurement.height - scrolled;
    const { height } = contentSize;
    if (rest > layoutMeasurement.height / 2) reportedHeight.current = 0;
    else if (reportedHeight.current !== height) {
      reportedHeight.current = height;
      onEndReached();
    }
  }

  /** A window that shows the whole list never scrolls. */
  function fillWindow() {
    const element = list.current as unknown as HTMLElement | null;
    if (element?.clientHeight && element.scrollHeight <= element.clientHeight) onEndReached();
  }
  // Entries that were drawn ahead of their listener are replaced without a change of size.
  const fillAgain = useEffectEvent(fillWindow);
  useEffect(() => fillAgain(), [entries]);

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      onLayout={fillWindow}
      onContentSizeChange={fillWindow}
      style={styles.list}
      contentContainerStyle={[styles.list, styles.content, { paddingBottom }]}
    >
      {end}
      {entries.map((entry, place) => (
        <View key={entry.id}>{renderEntry(entry, place)}</View>
      ))}
    </ScrollView>
  );
}

/** The browser loses its place in such a list while another screen hides it; this puts it back. */
function useKeptPlace() {
  const list = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const element = list.current as unknown as HTMLElement;
    let place = 0;
    let isHidden = false;
    const remember = () => {
      if (!isHidden && element.clientHeight > 0) place = element.scrollTop;
    };
    const observer = new ResizeObserver(() => {
      if (isHidden) element.scrollTop = place;
      isHidden = element.clientHeight === 0;
    });
    observer.observe(element);
    element.addEventListener('scroll', remember);
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', remember);
    };
  }, []);
  return list;
}

const styles = StyleSheet.create({
  list: { flexDirection: 'column-reverse' },
  content: { paddingTop: SPACER_SIZE.xxl },
});
