import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WORD_USAGE_LEVEL } from '@/core/config/constants';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { getLevelFromUserAccount, getLevels } from '@/learning/curriculum';
import { wordLists, wordProficiencyData } from '@/learning/progress/words';
import { Text } from '@/ui/base/Text';
import { TabBar } from '@/ui/controls/TabBar';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { Skills } from './Skills';
import { Vocabulary } from './Vocabulary';

/** What the learner has reached: the skills of each level, and the words they have met. */
export function Progress() {
  const account = useAtomValue(userAccountAtom);
  // Other languages start with their own level, words and translations.
  return <ProgressInLanguage key={`${account?.mainLanguage} ${account?.knownLanguage}`} />;
}

const views = ['skills', 'vocabulary'] as const;

/** The best known words come first, after the favourites. */
const wordTabs = wordLists
  .map((list, value) => ({ value, ...wordProficiencyData[list] }))
  .reverse();

const FIRST_LIST = wordLists.indexOf(WORD_USAGE_LEVEL.MASTERED);

function ProgressInLanguage() {
  const t = useText();
  const { top } = useSafeAreaInsets();
  const isBig = useIsBigScreen();
  const activeLevel = getLevelFromUserAccount(useAtomValue(userAccountAtom));
  const [view, setView] = useState<(typeof views)[number]>('skills');
  const [level, setLevel] = useState(activeLevel);
  const [wordList, setWordList] = useState(FIRST_LIST);
  const wordListRef = useRef(FIRST_LIST);

  function openWordList(next: number) {
    wordListRef.current = next;
    setWordList(next);
  }

  function openView(next: typeof view) {
    setLevel(activeLevel);
    openWordList(FIRST_LIST);
    setView(next);
  }

  const size = isBig ? 'sm' : 'md';
  return (
    <View style={styles.screen}>
      <View
        style={[
          styles.header,
          { paddingTop: top + (isBig ? SPACER_SIZE.sm : 0) },
          appStyles.bigScreenContentWidthSmall,
        ]}
      >
        <Text category="h2" role="heading" style={styles.title}>
          {t('screens.progress.', 'title')}
        </Text>
        <TabBar
          tabs={views.map((value) => ({ value, label: t('screens.progress.tabs.', value) }))}
          activeTab={view}
          onChange={openView}
          size={size}
          style={styles.tabs}
        />
        {view === 'skills' ? (
          <TabBar
            key={view}
            tabs={getLevels().map(({ id }) => ({ value: id, label: t('levels.', `${id}.title`) }))}
            activeTab={level}
            onChange={setLevel}
            size={size}
            scrollable
            style={styles.tabs}
          />
        ) : (
          <TabBar
            key={view}
            tabs={wordTabs.map(({ value, tPath }) => ({
              value,
              label: t('screens.progressOverview.', tPath),
            }))}
            activeTab={wordList}
            onChange={openWordList}
            size={size}
            scrollable
            style={styles.tabs}
          />
        )}
      </View>
      {view === 'skills' ? (
        <Skills selectedLevel={level} />
      ) : (
        <Vocabulary vocabProficiencyTab={wordList} vocabProficiencyTabRef={wordListRef} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    alignSelf: 'center',
    width: '100%',
    gap: SPACER_SIZE.sm,
    paddingBottom: SPACER_SIZE.sm,
  },
  title: { paddingHorizontal: SPACER_SIZE.md },
  tabs: { paddingHorizontal: SPACER_SIZE.md },
});
