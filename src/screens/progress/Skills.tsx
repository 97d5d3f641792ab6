import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLowestActivePackIndex } from '@/core/chat/chatHelpers';
import type { LevelId } from '@/core/records/levels';
import type { SkillProgress } from '@/core/records/progress';
import { userAccountAtom, userAtom } from '@/core/state/appAtoms';
import { getLevelFromUserAccount, getPacksFromLevel } from '@/learning/curriculum';
import { useLiveDocuments } from '@/learning/progress/useLiveDocuments';
import { getSkillsPath } from '@/learning/skillProgress';
import { Spinner } from '@/ui/display/Spinner';
import { ConnectionError } from '@/ui/shell/ConnectionError';
import { appStyles } from '@/ui/theme/appStyles';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { LevelCircle, LevelConnector } from './LevelCircle';
import { SkillListCard } from './SkillListCard';

/** The packs must have been laid out before one can be scrolled to. */
const SCROLL_DELAY = 200;

/** The way through a level, pack by pack. The learner's own level opens at their pack. */
export function Skills({ selectedLevel }: { selectedLevel: LevelId }) {
  const isFocused = useIsFocused();
  const account = useAtomValue(userAccountAtom);
  const user = useAtomValue(userAtom);
  const language = account?.mainLanguage;
  const { documents, isOutOfReach } = useLiveDocuments('skills', {
    path: user && language && getSkillsPath(user.uid, language),
  });
  const list = useRef<ScrollView>(null);
  const heights = useRef<Record<string, number>>({});

  const packs = getPacksFromLevel(selectedLevel);
  const isOwnLevel = selectedLevel === getLevelFromUserAccount(account);
  // Once every skill of the level is mastered, the index lies beyond its packs.
  const target = isOwnLevel ? Math.min(getLowestActivePackIndex(account), packs.length - 1) : 0;
  const isLoaded = documents !== undefined;

  useEffect(() => {
    if (!isFocused || !isLoaded) return;
    const above = packs.slice(0, target).map(({ id }) => id);
    const scroll = () =>
      list.current?.scrollTo({ y: above.reduce((y, id) => y + (heights.current[id] ?? 0), 0) });
    const timer = setTimeout(scroll, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [isFocused, isLoaded, selectedLevel]);

  if (!documents) {
    return isOutOfReach ? <ConnectionError /> : <Spinner size="large" style={styles.loading} />;
  }
  const skills = documents.map((document) => document.data() as SkillProgress);
  const progress = Object.fromEntries(skills.map((skill) => [skill.id, skill.currentProgress]));
  return (
    <ScrollView key={selectedLevel} ref={list} tabIndex={0} contentContainerStyle={styles.content}>
      {packs.map((pack, index) => (
        <View
          key={pack.id}
          onLayout={({ nativeEvent }) => {
            // Browsers report a new size, but not a new place.
            heights.current[pack.id] = nativeEvent.layout.height;
          }}
          style={[styles.pack, appStyles.bigScreenContentWidthSmall]}
        >
          <LevelCircle totalLevels={packs.length} currentLevel={index + 1} />
          <LevelConnector />
          <SkillListCard pack={pack} storedProgress={progress} />
          {index < packs.length - 1 && <LevelConnector />}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: SPACER_SIZE.md },
  pack: { alignItems: 'center', width: '100%', paddingHorizontal: SPACER_SIZE.md },
});
