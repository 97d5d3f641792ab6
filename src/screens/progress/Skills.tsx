import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { getLowestActivePackIndex } from '@/core/chat/chatHelpers';
import type { LevelId } from '@/core/records/levels';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getLevelFromUserAccount, getPacksFromLevel } from '@/learning/curriculum';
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
  const list = useRef<ScrollViewInstance>(null);
  const heights = useRef<Record<string, number>>({});

  const packs = getPacksFromLevel(selectedLevel);
  const isOwnLevel = selectedLevel === getLevelFromUserAccount(account);
  // Once every skill of the level is mastered, the index lies beyond its packs.
  const target = isOwnLevel ? Math.min(getLowestActivePackIndex(account), packs.length - 1) : 0;

  const scroll = useEffectEvent(() => {
    const above = packs.slice(0, target).map(({ id }) => heights.current[id] ?? 0);
    list.current?.scrollTo({ y: above.reduce((sum, height) => sum + height, 0) });
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => scroll(), isOwnLevel ? SCROLL_DELAY : 0);
    return () => clearTimeout(timer);
  }, [isFocused, isOwnLevel]);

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
          <SkillListCard pack={pack} />
          {index < packs.length - 1 && <LevelConnector />}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: SPACER_SIZE.md },
  pack: { alignItems: 'center', width: '100%', paddingHorizontal: SPACER_SIZE.md },
});
