import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStore } from 'jotai';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { safeGoHome } from '@/core/navigation/navigationHelpers';
import type { PostChatParams, RouteParams } from '@/core/navigation/routeParams';
import { ConversationRoutes } from '@/core/navigation/routes';
import { userAccountAtom } from '@/core/state/appAtoms';
import { isBigScreen } from '@/core/storage/screenSize';
import { useSavedRouteParams } from '@/core/storage/useSavedRouteParams';
import { useText } from '@/i18n/useText';
import { getStreakRow } from '@/learning/streakRules';
import { Text } from '@/ui/base/Text';
import { Spinner } from '@/ui/progress/Spinner';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { Trophies } from './AnimatedTrophy';
import type { SkillChange } from './awaitSkillProgress';
import { CelebrationFrame } from './CelebrationFrame';
import { Heading } from './Heading';
import { LoadingText } from './LoadingText';
import { SkillCards } from './SkillCards';
import { countTrophies } from './skillSequence';
import { useSkillProgress } from './useSkillProgress';
import { useSkillSequence } from './useSkillSequence';

const WEEK = 7;
const noSkills: SkillChange[] = [];

/** After a conversation: how far it has brought the learner. */
export function PostChat({ route, navigation }: NativeStackScreenProps<RouteParams, 'postChat'>) {
  const t = useText();
  const { width, height } = useWindowDimensions();
  const store = useStore();
  const { chatId, mostRecentFillTypeAtChatStart: todayAtStart } =
    useSavedRouteParams<PostChatParams>(route) ?? {};
  const { skills, hasFailed } = useSkillProgress(chatId);
  const { step, onCardEnded } = useSkillSequence(skills ?? noSkills);
  const trophies = countTrophies(step, skills ?? noSkills);
  const isLoading = !skills && !hasFailed;

  const isLastScreen = todayAtStart === 'streak';
  function onFinish() {
    if (isLastScreen) return safeGoHome(navigation, route);
    const days = getStreakRow(store.get(userAccountAtom)?.streak, WEEK);
    // Taking this screen's place also ends its sounds.
    navigation.replace(ConversationRoutes.PostChatStreak, {
      pastFillTypes: days.slice(0, -1),
      mostRecentFillType: todayAtStart,
    });
  }

  // The heading makes room for the first trophy.
  const trophySize = Math.min(200, 0.4 * width);
  const hasTrophies = trophies > 0;
  const headingStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(hasTrophies ? 0 : height / 4, { duration: 500 }) }],
  }));
  return (
    <CelebrationFrame
      buttonText={t('screens.postChat.', isLastScreen ? 'finish' : 'continue')}
      disabled={isLoading}
      onPress={onFinish}
    >
      <View style={[styles.news, { minHeight: 0.4 * height, paddingBottom: trophySize }]}>
        <Animated.View aria-live="polite" style={[styles.heading, headingStyle]}>
          {isLoading && <LoadingText />}
          {isLoading && <Spinner size="large" />}
          {skills && <Heading>{t('screens.postChat.', 'title')}</Heading>}
          {hasFailed && <Heading>{t('screens.postChat.', 'error')}</Heading>}
          {hasFailed && <Text center>{t('screens.postChat.', 'errorDesc')}</Text>}
        </Animated.View>
        <Trophies trophiesCount={trophies} sizeLarge={trophySize} />
      </View>
      <View style={[styles.cards, isBigScreen(width) && styles.bigCards]}>
        {skills && <SkillCards skills={skills} step={step} onCardEnded={onCardEnded} />}
      </View>
    </CelebrationFrame>
  );
}

const styles = StyleSheet.create({
  // Fireworks go off before the cards.
  news: { zIndex: 1 },
  heading: { alignItems: 'center', gap: SPACER_SIZE.lg, padding: SPACER_SIZE.md },
  cards: { alignSelf: 'center', width: '100%', maxWidth: 700, padding: SPACER_SIZE.md },
  // A mastered skill grows with the window.
  bigCards: { paddingTop: SPACER_SIZE.xxxl },
});
