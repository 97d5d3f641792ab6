import { useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { WORD_USAGE_LEVEL, type WordUsageLevel } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { useWordList } from '@/learning/progress/useWordList';
import type { Word } from '@/learning/progress/words';
import { Text } from '@/ui/base/Text';
import { showToast } from '@/ui/dialogs/toast';
import { Spinner } from '@/ui/display/Spinner';
import { ConnectionError } from '@/ui/shell/ConnectionError';
import { appStyles } from '@/ui/theme/appStyles';
import { CARD_RADIUS, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { Ghost } from '../home/header/Ghost';
import { PracticeButton } from './PracticeButton';
import { WordCard } from './WordCard';
import { WordElementModal } from './WordElementModal';

/** Scrolling by less is no sign that the learner wants to read on. */
const SCROLL_STEP = 10;

/** The words that the learner has met, with a way to practise them. */
export function Vocabulary({ vocabProficiencyTab: list }: { vocabProficiencyTab: WordUsageLevel }) {
  const t = useText();
  const theme = useTheme();
  const { words, isOutOfReach, readMore, setFavorite } = useWordList(list);
  const [openWord, setOpenWord] = useState<Word>();
  const [isWordOpen, setWordOpen] = useState(false);
  const [listReadOn, setListReadOn] = useState<WordUsageLevel>();
  const offset = useRef(0);

  /** The list follows the database by itself, the dialog keeps its word whatever list it is in. */
  const showMark = (id: string, favorite: boolean) =>
    setOpenWord((word) => (word?.id === id ? { ...word, favorite } : word));

  async function favoriteToggle({ id, favorite = false }: Word) {
    showMark(id, !favorite);
    try {
      await setFavorite(id, !favorite);
    } catch (error) {
      console.error('The mark could not be stored:', error);
      showMark(id, favorite);
      showToast({ type: 'error', text1: t('common.', 'error') });
    }
  }

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const step = nativeEvent.contentOffset.y - offset.current;
    offset.current = nativeEvent.contentOffset.y;
    if (Math.abs(step) > SCROLL_STEP) setListReadOn(step > 0 ? list : undefined);
  }

  if (!words && isOutOfReach) return <ConnectionError />;
  return (
    <View style={styles.view}>
      {words ? (
        <FlatList
          key={list}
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
              <WordCard
                word={item}
                favoriteToggle={() => favoriteToggle(item)}
                onPress={() => {
                  setOpenWord(item);
                  setWordOpen(true);
                }}
              />
            </View>
          )}
          ListEmptyComponent={<NoWords list={list} />}
          onScroll={follow}
          scrollEventThrottle={16}
          onEndReached={readMore}
          onEndReachedThreshold={0.6}
          contentContainerStyle={[styles.list, appStyles.bigScreenContentWidthSmall]}
        />
      ) : (
        <Spinner size="large" style={styles.view} />
      )}
      <PracticeButton list={list} disabled={!words?.length} isHidden={listReadOn === list} />
      {openWord && (
        <WordElementModal
          visible={isWordOpen}
          word={openWord}
          onClose={() => setWordOpen(false)}
          favoriteToggle={() => favoriteToggle(openWord)}
        />
      )}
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
  // The last word must not lie behind the button.
  list: { alignSelf: 'center', width: '100%', padding: SPACER_SIZE.md, paddingBottom: 90 },
  first: { borderTopLeftRadius: CARD_RADIUS.xl, borderTopRightRadius: CARD_RADIUS.xl },
  last: { borderBottomLeftRadius: CARD_RADIUS.xl, borderBottomRightRadius: CARD_RADIUS.xl },
  empty: { alignItems: 'center', gap: SPACER_SIZE.md, padding: SPACER_SIZE.lg },
});
