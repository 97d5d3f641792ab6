import { type ReactNode, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { WORD_USAGE_LEVEL, type WordUsageLevel } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import type { Word } from '@/learning/progress/words';
import { Text } from '@/ui/base/Text';
import { Spinner } from '@/ui/progress/Spinner';
import { appStyles } from '@/ui/theme/appStyles';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Ghost } from '../home/header/Ghost';
import { Failure } from './Failure';
import { PracticeButton } from './PracticeButton';

/** Scrolling by less is no sign that the learner wants to read on. */
const SCROLL_STEP = 10;

type WordListProps = {
  list: WordUsageLevel;
  /** Missing until the first page is there. */
  words?: Word[];
  /** The next page could not be read. */
  hasFailed: boolean;
  onMoreWanted: () => void;
  renderWord: (word: Word) => ReactNode;
};

/** One list of words as a panel, with the practice button floating over it. */
export function WordList({ list, words, hasFailed, onMoreWanted, renderWord }: WordListProps) {
  const theme = useTheme();
  const [isButtonHidden, setButtonHidden] = useState(false);
  const offset = useRef(0);
  const hasWords = Boolean(words?.length);

  const fadeOut = () => setButtonHidden(true);
  const fadeIn = () => setButtonHidden(false);
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const step = nativeEvent.contentOffset.y - offset.current;
    offset.current = nativeEvent.contentOffset.y;
    if (step > SCROLL_STEP) fadeOut();
    if (step < -SCROLL_STEP) fadeIn();
  }

  const failure = hasFailed ? <Failure onRetry={onMoreWanted} /> : undefined;
  return (
    <View style={styles.view}>
      {words ? (
        <FlatList
          data={words}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <View
              style={[
                { backgroundColor: theme['background-basic-color-0'] },
                index === 0 && styles.first,
                index === words.length - 1 && styles.last,
              ]}
            >
              {renderWord(item)}
            </View>
          )}
          ListEmptyComponent={hasFailed ? undefined : <NoWords list={list} />}
          ListFooterComponent={failure}
          onScroll={follow}
          scrollEventThrottle={16}
          onEndReached={hasWords && !hasFailed ? onMoreWanted : undefined}
          onEndReachedThreshold={0.6}
          windowSize={11}
          contentContainerStyle={[styles.list, appStyles.bigScreenContentWidthSmall]}
        />
      ) : (
        <View style={styles.waiting}>{failure ?? <Spinner size="large" />}</View>
      )}
      <PracticeButton list={list} disabled={!hasWords} isHidden={isButtonHidden} />
    </View>
  );
}

function NoWords({ list }: { list: WordUsageLevel }) {
  const t = useText();
  const isFavorite = list === WORD_USAGE_LEVEL.FAVORITE;
  return (
    <View style={styles.empty}>
      <Ghost />
      <Text size="lg" center>
        {t('screens.progressOverview.', isFavorite ? 'nothingFavorite' : 'nothing')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  waiting: { flex: 1, justifyContent: 'center' },
  // The last word must not lie behind the button.
  list: { alignSelf: 'center', width: '100%', padding: SPACER_SIZE.md, paddingBottom: 90 },
  first: { borderTopLeftRadius: CARD_RADIUS.xl, borderTopRightRadius: CARD_RADIUS.xl },
  last: { borderBottomLeftRadius: CARD_RADIUS.xl, borderBottomRightRadius: CARD_RADIUS.xl },
  empty: { alignItems: 'center', gap: SPACER_SIZE.md, padding: SPACER_SIZE.lg },
});
