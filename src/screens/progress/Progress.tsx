import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WORD_USAGE_LEVEL, type WordUsageLevel } from '@/core/config/constants';
import { userAccountAtom } from '@/core/state/appAtoms';
import { useIsBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { getLevelFromUserAccount, getLevels } from '@/learning/curriculum';
import { Text } from '@/ui/base/Text';
import { TabBar } from '@/ui/controls/TabBar';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { Skills } from './Skills';
import { Vocabulary } from './Vocabulary';

/** What the learner has reached: the skills of each level, and the words they have met. */
export function Progress() {
  const account = useAtomValue(userAccountAtom);
  // Another language starts with its own level and words.
  return <ProgressInLanguage key={account?.mainLanguage} />;
}

const views = ['skills', 'vocabulary'] as const;

/** The best known words come first, after the favourites. */
const wordLists = Object.values(WORD_USAGE_LEVEL).reverse();

function ProgressInLanguage() {
  const t = useText();
  const { top } = useSafeAreaInsets();
  const isBig = useIsBigScreen();
  const activeLevel = getLevelFromUserAccount(useAtomValue(userAccountAtom));
  const [view, setView] = useState<(typeof views)[number]>('skills');
  const [level, setLevel] = useState(activeLevel);
  const [wordList, setWordList] = useState<WordUsageLevel>(WORD_USAGE_LEVEL.MASTERED);

  function openView(next: typeof view) {
    setLevel(activeLevel);
    setWordList(WORD_USAGE_LEVEL.MASTERED);
    setView(next);
  }

  const size = isBig ? 'sm' : 'md';
  return (
    <View style={styles.screen}>
      <View
        style={[
          styles.header,
          { paddingTop: top + SPACER_SIZE.sm },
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
            tabs={wordLists.map((value) => ({
              value,
              label: t('screens.progressOverview.proficiencyLevels.', value),
            }))}
            activeTab={wordList}
            onChange={setWordList}
            size={size}
            scrollable
            style={styles.tabs}
          />
        )}
      </View>
      {view === 'skills' ? (
        <Skills selectedLevel={level} />
      ) : (
        <Vocabulary vocabProficiencyTab={wordList} />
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
